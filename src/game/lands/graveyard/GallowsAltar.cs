using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The altar on which the Witch lies until her guard, the Night Hunter, is dead, and all that the scene of her awakening needs.</summary>
public static class GallowsAltar
{
    public static readonly Template
        Altar = new("Graveyard/WitchUnlockAltar", it =>
        {
            GraveyardProps.WitchAltar.Extend(it);
            it.AddChild("CameraMagnet", new(0, 0.5f));
            it.Add<WitchUnlockAltar>();
            var barrier = it.AddChild("Barrier before the steps", new(0, -1.3f));
            barrier.Layer = Layers.Item;
            barrier.Add(new BoxCollider { Size = new(1.4f, 0.8f) });
            barrier.Add<WitchUnlockCollider>();
            barrier.Active = false;
        }),

        /// <summary>The shadow of the Night Hunter, who flies above. He comes down when the hero steps on it.</summary>
        Shadow = new("Graveyard/WitchUnlockReturn", it =>
        {
            it.Add(new CircleCollider { Radius = 2.2f, IsTrigger = true });
            it.Add<WitchUnlockNightHunterReturnCollider>();
        }),

        Witch = new("Graveyard/WitchUnlock", it =>
        {
            it.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
            it.Add(new SpriteOrder { isStatic = false, sortingOrderTweak = 30 });
            it.Add(new Animator(new("creatures/witchunlock")));
            it.BeUsableWithin(new(1, 1.6f), offset: new(0, 0.6f), isOnMap: false);
            var feet = it.AddChild("FeetCollider");
            feet.Layer = Layers.Item;
            feet.Add(new CircleCollider { Radius = 0.3f, Enabled = false });

            var free = Answer(Texts.YouAreFreeToGoMaam).Word("Unlock");
            // each time that the hero only stares, she says one of these and waits again
            int[] retorts = [Texts.IWasHangedInThisApron, Texts.DoNotGapeSir, Texts.YouHaveShotMyJailer, Texts.WhatYearIsIt, Texts.VeryUglyHat];
            var gape = Answer(Texts.Maam);
            gape.gameEvents = [Any([.. retorts.Select(retort => Talk(Texts.PrudenceWick, "witch", retort, free, gape))])];
            WitchUnlock witch = new()
            {
                dialog = Talk(Texts.PrudenceWick, "witch", Texts.TwoHundredAndThirtyFour, free, gape),
                unlockEvent = Joins(HeroType.Witch, Texts.PrudenceWickIsAwake), runPoint1 = new(0, -2.1f), runPoint2 = new(0, -10)
            };
            it.Add(witch);
            witch.Died = it.MarkDone(restore: witch.Await, "HunterDied");
            witch.Left = it.MarkDone(restore: () =>
            {
                it.Active = false;
                it.Parent!.Find(EmptyAltar!.Name)?.Active = false; // the empty altar appears only in later runs
            }, "WitchLeft");
            it.Add(new CheckUnlockHero { heroType = HeroType.Witch, OnUnlock = () => it.Active = false });
        }),

        /// <summary>What is there in later runs, once the Witch has joined the heroes: a dent in the moss, a chest, and the hunter.</summary>
        EmptyAltar = new("Graveyard/EmptyAltar", it =>
        {
            it.BeSpot();
            it.UsedOnce(Line(Texts.DentInTheMossHerSize));
            Chest.Rare.Instantiate(new(-2.3f, -0.3f), parent: it);
            it.Add(new CheckUnlockHero { heroType = HeroType.Witch, OnLock = () => it.Active = false });
            it.Add(new EnterToRoomEventTrigger
            {
                delay = 1.2f,
                OnEnterRoom = () =>
                {
                    if (it.GetAbove<Room>()!.enemiesContainer.GetBelow<NightHunter>() is not { isDead: false } hunter) return;
                    hunter.ReturnToRoom();
                    hunter.ShowHealth();
                },
            });
        });
}

/// <summary>The altar on which the Witch lies. It shows the camera where to look, and blocks the way only once she has got up.</summary>
public sealed class WitchUnlockAltar : Component
{
    public SceneObject cameraMagnet => Object.Find("CameraMagnet")!;

    public void EnableCollider() => Get<BoxCollider>()!.Enabled = true;
}
