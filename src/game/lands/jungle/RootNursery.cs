using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>Things of a room with rows of seedlings. If one of them burns, their parent wakes, a strong enemy who looks like a tree.</summary>
public static class RootNursery
{
    public static readonly Template
        /// <summary>A row of seedlings, which shots pass over. They turn their heads to the hero.</summary>
        Seedlings = new("Jungle/Seedlings", it =>
        {
            JungleProps.Seedlings.Extend(it);
            it.Add<Seedlings>();
        }),

        SleepingParent = new("Jungle/SleepingParent", it =>
        {
            JungleProps.SleepingParent.Extend(it);
            Struck.Add(it, _ => it.Get<SleepingParent>()!.Rise());
            it.Add(new SleepingParent { remark = Line(Texts.SomebodyLargeHasSmelled) });
            DarkYoung.Template.Preload();
        }),

        WateringCan = new("Jungle/WateringCan", it =>
        {
            it.BeUsable(JungleProps.WateringCan, area: new(0.9f, 0.8f));
            it.UsedOnce(Sound("effects/splash"), Do(() =>
            {
                foreach (var row in it.GetAbove<Room>()!.Object.AllBelow<Seedlings>()) row.isWatered = true;
            }), Drop(findings: 40), Line(Texts.TheyHaveHadTheirDrink));
        });
}

/// <summary>A row of seedlings with faces that look at the hero, or away from him once he has watered them.</summary>
public sealed class Seedlings : Component
{
    const float SightDistance = 7;

    public bool isWatered;

    SpriteRenderer picture = null!;

    protected override void Wake() => picture = Get<SpriteRenderer>()!;

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is not { } hero || Vector2.Distance(hero.Position, Position) > SightDistance) return;
        bool isHeroLeft = hero.Position.X < Position.X;
        picture.FlipX = isHeroLeft != isWatered; // watered seedlings look away
    }
}

/// <summary>Looks like a tree until a row of seedlings burns or the hero hits it; then it gets up as an enemy.</summary>
public sealed class SleepingParent : Component, ISavedThing, ITrouble
{
    public GamePlayEvent remark = null!;

    RoomProperty[] rows = [];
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
        Later(0.8f, remark).Run(this);
    }

    public void Rise()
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
