using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A low row of seedlings with faces that look at the hero, or away from him once he has watered them. Shots and fire break it.</summary>
public sealed class Seedlings : Component
{
    const float SightDistance = 7; // tiles

    public static readonly Template
        Template = new("Jungle/Seedlings", it =>
        {
            JungleProps.Seedlings.Extend(it);
            it.Add<Seedlings>();
        }),

        WateringCan = new("Jungle/WateringCan", it =>
        {
            it.BeUsable(JungleProps.WateringCan, area: new(0.9f, 0.8f));
            it.UsedOnce(Sound("effects/splash"), Do(() => WaterAll(it.GetAbove<Room>()!)), Drop(findings: 40), Line(Texts.TheyHaveHadTheirDrink));
        });

    SpriteRenderer picture = null!;
    bool isWatered;

    static void WaterAll(Room room)
    {
        foreach (var row in room.Object.AllBelow<Seedlings>()) row.isWatered = true;
    }

    protected override void Wake() => picture = Get<SpriteRenderer>()!;

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is not { } hero || Vector2.Distance(hero.Position, Position) > SightDistance) return;
        bool isHeroLeft = hero.Position.X < Position.X;
        picture.FlipX = isWatered ? !isHeroLeft : isHeroLeft;
    }
}

/// <summary>The seedlings' parent. It looks like a tree until a row of them burns or the hero hits it; then it gets up as a strong enemy.</summary>
public sealed class SleepingParent : Component, ISavedThing, ITrouble
{
    public static readonly Template Template = new("Jungle/SleepingParent", it =>
    {
        JungleProps.SleepingParent.Extend(it);
        Struck.Add(it, _ => it.Get<SleepingParent>()!.Rise());
        it.Add<SleepingParent>();
        DarkYoung.Template.Preload();
    });

    RoomProperty[] rows = []; // of seedlings
    bool isUp;
    Room room => Object.GetAbove<Room>()!;

    /// <summary>Saves that the parent was woken, once the fight is over, so that it is not found asleep again.</summary>
    public string[] savedState
    {
        get => isUp && !room.isLiveMonsters ? ["up"] : [];
        set => isUp = value is ["up"];
    }

    protected override void FirstFrame()
    {
        if (isUp) Object.Active = false;
        rows = [.. room.Object.AllBelow<Seedlings>().Select(it => it.Get<RoomProperty>()!)];
    }

    protected override void Frame()
    {
        if (!Array.Exists(rows, it => it.GetEffectManager() != null)) return; // of all effects only fire acts on a thing
        Rise();
        Later(0.8f, Line(Texts.SomebodyLargeHasSmelled)).Run(this);
    }

    void Rise()
    {
        if (isUp) return;
        isUp = true;
        SoundManager.PlayAt("effects/tree_crack", Position);
        CameraManager.Instance?.Shake(force: 1, time: 0.5f);
        room.AddEnemy(DarkYoung.Template, Position - new Vector2(0, 0.4f)).alwaysSeePlayer = true;
        Object.Active = false;
        ZoneManager.instance?.AdjustNavMaps();
    }
}
