using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>The altar on which the Witch lies, and the places around it that her scene needs: see <see cref="WitchUnlock"/>.</summary>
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

        /// <summary>The shadow of the Night Hunter, a boss who flies above. He comes down when the hero steps on it.</summary>
        Shadow = new("Graveyard/WitchUnlockReturn", it =>
        {
            it.Add(new CircleCollider { Radius = 2.2f, IsTrigger = true });
            it.Add<WitchUnlockNightHunterReturnCollider>();
        }),

        /// <summary>What is there in later runs, once the Witch has joined the heroes: a dent in the moss, a chest, and the hunter.</summary>
        EmptyAltar = new("Graveyard/EmptyAltar", it =>
        {
            it.BeSpot();
            it.UsedOnce(Line(Texts.DentInTheMossHerSize));
            Chest.Rare.Instantiate(new(-2.3f, -0.3f), parent: it);
            it.Add(new CheckUnlockHero { heroType = HeroType.Witch, OnLock = () => it.Active = false });
            it.Add(new EnterToRoomEventTrigger { delay = 1.2f, OnEnterRoom = CallHunter });

            void CallHunter()
            {
                if (it.GetAbove<Room>()!.enemiesContainer.GetBelow<NightHunter>() is not { isDead: false } hunter) return;
                hunter.ReturnToRoom();
                hunter.ShowHealth();
            }
        });
}

/// <summary>The altar on which the Witch lies. It shows the camera where to look, and blocks the way only once she has got up.</summary>
public sealed class WitchUnlockAltar : Component
{
    public SceneObject cameraMagnet => Object.Find("CameraMagnet")!;

    public void EnableCollider() => Get<BoxCollider>()!.Enabled = true;
}

/// <summary>Keeps enemies and the hero off the foot of the steps until she has come down.</summary>
public sealed class WitchUnlockCollider : Component
{
    public void Enable() => Set(true);
    public void Disable() => Set(false);

    void Set(bool isThere)
    {
        Object.Active = isThere;
        ZoneManager.instance?.AdjustNavMaps();
    }
}

/// <summary>The hunter's shadow, which circles on the floor. Once it is armed, the first step under it calls him.</summary>
public sealed class WitchUnlockNightHunterReturnCollider : Component
{
    const float CircleRadius = 1.6f; // tiles
    const float DegreesPerSecond = 70;

    public Action? callback; // called at that step; null until it is armed
    public bool isTriggered;

    SpriteRenderer wings = null!;

    protected override void Wake()
    {
        wings = Object.AddChild("Wings").Add(new SpriteRenderer
        {
            Sprite = Sheet.Load("world/effects").Sprites["shadow"], Colour = new(0, 0, 0, 0.65f), SortingLayer = Sorting.Floor, Order = 110, Enabled = false,
        });
        wings.Object.LocalScale = new(4, 2.4f);
    }

    public void SetColliderCallback(Action callback) // arms it
    {
        this.callback = callback;
        isTriggered = false;
        wings.Enabled = true;
    }

    protected override void Frame() => wings.Object.LocalPosition = AngleHelper.GetPos(default, (float)Time.Now * DegreesPerSecond % 360, CircleRadius);

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (isTriggered || callback == null || Feet.Of(other) is not UnitPlayer) return;
        isTriggered = true;
        wings.Enabled = false;
        callback();
    }
}
