using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>What the jungle does to people, and what they can make it do to others: logs, nets, eggs, and a whistle.</summary>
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
                speed = 6.5f, half = new(0.9f, 0.35f), effects = [EffectWords.Read("Physical 6"), EffectWords.Read("Push 300")], sounds = AudioClip.LoadTakes("effects/log_roll"),
                beginsAnew = true,
            };
            it.Add(new LogRun { log = log.Add(rolls) });
        }),

        /// <summary>One lane after the other, and the first before the first monkey.</summary>
        Logs = new("Jungle/Logs", it => it.Add(new Rhythm { beat = 2, rest = 1.4f, warning = Frogs.Lead, leads = trap => trap is LogRun })),

        /// <summary>Whoever stands still by the water is taken, and then the next one can pass.</summary>
        WaterArms = new("Jungle/WaterArms", it =>
        {
            Hazards.TentacleTrap.Extend(it);
            it.Get<TentacleTrap>()!.holds = 4;
        }),

        /// <summary>Under the net no wing finds whoever lies there. Bullets were never told.</summary>
        NetBed = new("Jungle/NetBed", it =>
        {
            it.Add(new SpriteRenderer { Sprite = StoryThings.Picture("jungle/net_bed"), SortingLayer = Sorting.Floor, Order = 95 });
            it.Add(new BoxCollider { Size = new(2, 1.1f), Offset = new(0, 0.25f), IsTrigger = true });
            it.Add<Furniture>();
            var net = it.AddChild("Net", new(0, -0.32f));
            net.Add(new SpriteRenderer { Sprite = StoryThings.Picture("jungle/net_front"), SortingLayer = Sorting.Player });
            net.Add<SpriteOrder>();
            it.Add<NetBed>();
        }),

        /// <summary>It hums in tune. The others listen.</summary>
        OldestEgg = new("Jungle/OldestEgg", it =>
        {
            it.BeUsable(JungleProps.OldestEgg);
            it.Add(new MiniQuestHelper { templateName = "OldestEgg" });
            var brood = it.Add<Brood>();
            var honey = All(Line(15725), Sound("effects/pick_up"), Find(items: "Honeycomb"), it.Finish());
            var early = All(Line(15724), Do(brood.HatchAll));
            it.Asks(Talk(15720, "", 15721, Answer(15722, Do(() => (brood.isAlone ? honey : early).Run(brood))), Answer(15723)));
        }),

        /// <summary>Whoever holds the stern hears them come over the bow.</summary>
        Boarders = new("Jungle/Boarders", it => it.Add(new Latecomers
        {
            beginsWithin = 30, warning = Frogs.Lead, coming = [new(8, ZoogFighter.Template, new(-9, 0.4f), new(-8, -0.8f), new(-7, 0.6f))],
            OnWarn = _ =>
            {
                Frogs.Hush(it.GetAbove<Room>()!);
                SoundManager.PlayAt(AudioClip.LoadTakes("effects/splash"), it.Position - new Vector2(9, 0));
            },
        })),

        SteamWhistle = new("Jungle/SteamWhistle", it =>
        {
            it.BeUsable(JungleProps.SteamWhistle, isOnMap: false);
            SteamWhistle whistle = new();
            whistle.remark = it.FirstTime("FirstWhistle", Later(2.4f, Line(JungleLines.ByHero(15320))));
            it.Add(whistle);
        });
}

/// <summary>A stack from which logs run down the room. A rooted trunk stops them, a hollow one does not.</summary>
public sealed class LogRun : Component, ITakesTurns
{
    const float Far = 16;

    public static readonly Vector2 Start = new(0, -0.9f);

    public Rolls log = null!;

    public bool isLed { get; set; }

    bool isFight => Object.GetAbove<Room>() is { isLiveMonsters: true };

    public void Warn()
    {
        if (!isFight) return;
        Frogs.Hush(Object.GetAbove<Room>()!);
        Frogs.Bow(Object.GetAbove<Room>()!, Position, new(0, -Far));
        StartRoutine(Creak());
    }

    public void TakeTurn()
    {
        if (!isFight || log.isRolling) return;
        log.Object.LocalPosition = Start;
        log.Object.Active = true;
        log.Roll(new(0, -1), Far);
    }

    protected override void Wake() => log.OnStop = () =>
    {
        if (!log.Object.IsActiveInScene) return;
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/break_wood"), log.Position);
        Blast.Show(HitEffects.Splinters, log.Position + new Vector2(0, 0.3f));
        log.Object.Active = false;
    };

    protected override void SwitchedOff() => log.Object.Active = false;

    /// <summary>The stack moves before it gives way.</summary>
    IEnumerator<Wait> Creak()
    {
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/creak"), Position);
        var place = Object.LocalPosition;
        for (float t = 0; t < Frogs.Lead; t += Time.Delta)
        {
            Object.LocalPosition = place + PixelHelper.SnapToPixel(new(0.05f * MathF.Sin(40 * t), 0));
            yield return Wait.Frame;
        }
        Object.LocalPosition = place;
    }
}

/// <summary>Hides from wings, whatever is done in it. The net closes over whoever is there.</summary>
public sealed class NetBed : Component
{
    const float Shut = 0.2f;

    double until;

    protected override void ContactBegan(Collider mine, Collider other) => ContactStayed(mine, other);

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (Feet.Of(other) is not UnitPlayer hero) return;
        if (Time.Now > until) SoundManager.PlayAt(AudioClip.LoadTakes("effects/touch_cloth"), Position);
        until = Time.Now + Shut;
        hero.Hide("net", Shut, it => it is Insects, isAnew: true);
        hero.mainSprite.ShowsThrough = 0; // the net hangs before him
    }

    protected override void Frame()
    {
        if (until > 0 && Time.Now >= until) Open();
    }

    protected override void SwitchedOff() => Open();

    void Open()
    {
        if (until > 0) PlayerManager.instancePlayer?.mainSprite.ShowsThrough = UnitParts.ShowsThrough;
        until = 0;
    }
}

/// <summary>
/// Seven eggs that listen. As long as nothing is heard, those who mind them look elsewhere; each of them who runs past an egg wakes it, too.
/// </summary>
public sealed class Brood : Component
{
    const float Quiet = 0.2f, Nearness = 0.9f, Close = 2.4f;

    Room room = null!;
    EggTrap[] eggs = [];
    bool isHeard;

    public bool isAlone => Array.TrueForAll(eggs, it => it.isDead);

    public void HatchAll()
    {
        isHeard = true;
        foreach (var it in eggs)
            if (!it.isDead) it.Burst();
    }

    protected override void FirstFrame()
    {
        room = Object.GetAbove<Room>()!;
        eggs = [.. room.Object.AllBelow<EggTrap>()];
    }

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is not { } hero || !room.isLiveMonsters) return;
        isHeard |= Time.Now - hero.lastBlow < 1 || Array.Exists(eggs, it => it.isDead) || IsSomebodyNear(hero.Position, Close, insectsToo: true);
        if (!isHeard)
        {
            hero.Hide("hush", Quiet);
            return;
        }
        foreach (var egg in eggs)
            if (!egg.isDead && IsSomebodyNear(egg.Position, Nearness, insectsToo: false)) egg.Burst();
    }

    bool IsSomebodyNear(Vector2 place, float reach, bool insectsToo)
    {
        foreach (var it in room.enemyList)
            if (!it.isDead && (insectsToo || it is not Insects) && Vector2.Distance(it.Position, place) < reach) return true;
        return false;
    }
}

/// <summary>One note, and the whole marsh puts its hand up, over both rails. Whoever stands there is taken for a friend.</summary>
public sealed class SteamWhistle : Component, IInteractiveItem
{
    const float Rest = 12, Reach = 1.5f;

    static readonly EffectContainer[] grip = [EffectWords.Read("Physical 8"), EffectWords.Read("Stun 100~2")];

    public GamePlayEvent remark = null!;

    Room room = null!;
    double ready;

    public bool isActivate => Time.Now < ready;

    public void Use(UnitPlayer player)
    {
        ready = Time.Now + Rest;
        this.Outline(false);
        SoundManager.PlayAt(AudioClip.LoadTakes("effects/steam_whistle"), Position);
        Blast.Show(HitEffects.Sparks, Position + new Vector2(0, 1.6f));
        foreach (var rail in room.Things(JungleProps.Scratches.Name).ToArray())
            Arm.Rise(room, rail.Position, () => Grip(rail.Position));
        remark.Run(this);
    }

    protected override void FirstFrame()
    {
        room = Object.GetAbove<Room>()!;
        Arm.Foresee();
    }

    void Grip(Vector2 place)
    {
        if (!room.isLiveMonsters) return; // they only wave
        foreach (var unit in Blast.FindUnits(place, Reach, Layers.Player | Layers.Enemy)) Feet.Harm(unit, grip, place);
    }
}
