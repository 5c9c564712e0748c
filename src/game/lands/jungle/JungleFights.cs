using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things in the jungle's fights: logs that roll, arms in the water, a net to hide under, eggs, and a whistle.</summary>
public static class JungleFights
{
    public static readonly Template
        LogRun = new("Jungle/LogRun", it =>
        {
            JungleProps.LogRun.Extend(it);
            var log = it.AddChild("Log", LanternsBelow.LogRun.Start);
            var pictures = Enumerable.Range(0, 4).Select(i => StoryThings.Picture($"jungle/log_{i}")).ToArray();
            log.Add(new SpriteRenderer { Sprite = pictures[0], SortingLayer = Sorting.Player });
            log.Add(new SpriteOrder { isStatic = false });
            log.Add(new Flickering { pictures = pictures, order = [3, 2, 1, 0], picturesPerSecond = 14 });
            log.Active = false;
            Rolls rolls = new()
            {
                speed = 6.5f, half = new(0.9f, 0.35f), effects = [EffectWords.Read("Physical 6"), EffectWords.Read("Push 300")],
                sounds = AudioClip.LoadTakes("effects/log_roll"), beginsAnew = true,
            };
            it.Add(new LogRun { log = log.Add(rolls) });
        }),

        /// <summary>Makes the stacks of the room let go of their logs in turn, one every two seconds.</summary>
        Logs = new("Jungle/Logs", it => it.Add(new Rhythm { beat = 2, rest = 1.4f, warning = Frogs.LeadTime, leads = trap => trap is LogRun })),

        /// <summary>An arm by the water that holds a unit there for some seconds. Meanwhile other units can pass.</summary>
        WaterArms = new("Jungle/WaterArms", it =>
        {
            Hazards.TentacleTrap.Extend(it);
            it.Get<TentacleTrap>()!.holds = 4; // seconds
        }),

        /// <summary>A bed under a net, where no insect sees the hero. The net does not stop shots.</summary>
        NetBed = new("Jungle/NetBed", it =>
        {
            it.Add(new SpriteRenderer { Sprite = StoryThings.Picture("jungle/net_bed"), SortingLayer = Sorting.Floor, Order = 95 });
            it.Add(new BoxCollider { Size = new(2, 1.1f), Offset = new(0, 0.25f), IsTrigger = true });
            it.Add<Furniture>();
            it.AddThing("Net", "jungle/net_front", at: new(0, -0.32f));
            it.Add<NetBed>();
        }),

        /// <summary>The oldest egg, which has honey in it. If the hero reaches in before the other eggs are gone, all of them hatch.</summary>
        OldestEgg = new("Jungle/OldestEgg", it =>
        {
            it.BeUsable(JungleProps.OldestEgg);
            it.Add(new MiniQuestHelper { templateName = "OldestEgg" });
            var brood = it.Add<Brood>();
            var honey = All(Line(Texts.NobodyLeftToMind), Sound("effects/pick_up"), Drop(items: "Honeycomb"), it.Finish());
            var early = All(Line(Texts.OthersWereListening), Do(brood.HatchAll));
            it.Asks(Talk(Texts.OldestEgg, "", Texts.GreyWarmAndItHumsInTune, Answer(Texts.ReachIn, Do(() => (brood.areEggsGone ? honey : early).Run(brood))),
                Answer(Texts.LeaveIt)));
        }),

        /// <summary>Three more enemies who come over the ship's bow during the fight. Silent frogs and a splash announce them.</summary>
        Boarders = new("Jungle/Boarders", it => it.Add(new Latecomers
        {
            beginsWithin = 30, warning = Frogs.LeadTime, coming = [new(when: 8, ZoogFighter.Template, new(-9, 0.4f), new(-8, -0.8f), new(-7, 0.6f))],
            OnWarn = _ =>
            {
                Frogs.Hush(it.GetAbove<Room>()!);
                SoundManager.PlayAt("effects/splash", it.Position - new Vector2(9, 0));
            },
        })),

        SteamWhistle = new("Jungle/SteamWhistle", it =>
        {
            it.BeUsable(JungleProps.SteamWhistle, isOnMap: false);
            var remark = Line(JungleLines.ByHero(Texts.OneNoteAndTheWholeMarsh, Texts.ItComesWhenItIsWhistledFor));
            it.Add(new SteamWhistle { remark = it.FirstTime("FirstWhistle", Later(2.4f, remark)) });
        });
}

/// <summary>Hides the hero from insects while he stands in the bed, even if he attacks.</summary>
public sealed class NetBed : Component
{
    const float HideTime = 0.2f;

    double hiddenUntil;

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (Feet.Of(other) is not UnitPlayer hero) return;
        if (Time.Now > hiddenUntil) SoundManager.PlayAt("effects/touch_cloth", Position);
        hiddenUntil = Time.Now + HideTime;
        hero.Hide("net", HideTime, it => it is Insects, evenAfterAttack: true);
        hero.mainSprite.ShowsThrough = 0; // no outline is drawn over the net
    }

    protected override void Frame()
    {
        if (Time.Now >= hiddenUntil) ShowHero();
    }

    protected override void SwitchedOff() => ShowHero();

    void ShowHero()
    {
        if (hiddenUntil > 0) PlayerManager.instancePlayer?.mainSprite.ShowsThrough = UnitParts.ShowsThrough;
        hiddenUntil = 0;
    }
}
