namespace LanternsBelow;

/// <summary>Clothes on wheels, which roll away from the hero when he hits them, as far as the rail goes, and push all units in their way.</summary>
public sealed class RollingRack : Component
{
    const float RunLength = 4, HalfRail = 2, HalfWidth = 1.4f; // tiles

    public static readonly Template Template = new("Nyarlathotep/RollingRack", it =>
    {
        NyarlathotepProps.RollingRack.Extend(it);
        it.Add(new Rolls
        {
            speed = 8, half = new(1.45f, 0.45f), effects = [EffectWords.Read("Physical 2"), EffectWords.Read("Push 220")],
            sounds = AudioClip.LoadTakes("effects/ropes_run")
        });
        var rack = it.Add(new RollingRack());
        Struck.Add(it, _ => rack.Push());
    });

    float left, right; // how far it can roll

    protected override void FirstFrame()
    {
        var rail = Object.GetAbove<Room>()!.Things("FloorRail").Where(it => MathF.Abs(it.Position.Y - Position.Y) < 0.5f)
            .Select(it => it.Position.X).DefaultIfEmpty(Position.X).ToArray();
        left = Math.Min(Position.X, rail.Min() - HalfRail + HalfWidth);
        right = Math.Max(Position.X, rail.Max() + HalfRail - HalfWidth);
    }

    void Push()
    {
        if (PlayerManager.instancePlayer is not { } hero) return;
        bool isToRight = hero.Position.X < Position.X;
        float free = isToRight ? right - Position.X : Position.X - left;
        Get<Rolls>()!.Roll(new(isToRight ? 1 : -1, 0), Math.Min(RunLength, free));
    }
}

/// <summary>A coat with an enemy in it, who can be told by his reflection in the polished floor.</summary>
public sealed class CoatWearer : Component, ITrouble
{
    public static readonly Template Template = new("Nyarlathotep/CoatWithFeet", it =>
    {
        NyarlathotepProps.WornCoat.Extend(it);
        it.Layer = Layers.Enemy;
        it.AddHitBox();
        var floor = it.Get<SpriteReflection>()!;
        floor.shows = new AnimationSet("creatures/stagehand").Find("Idle")!.Clip.Frames[0][0];
        floor.isFloorReflection = false;
        floor.globalReflection = 0.45f; // more than this floor reflects of others, so that he can be told
        it.Add(new Sleeper { wakesWithin = 1.3f });
        it.Add<CoatWearer>();
    });

    /// <summary>Chooses a common enemy of the zone who fights hand to hand, or a stagehand if there is none.</summary>
    protected override void FirstFrame()
    {
        var zoneEnemies = ZoneGeneration.ZoneGenerator.Instance?.possibleEnemies?.zonePossibleMonsters ?? [];
        Get<Sleeper>()!.enemy = Array.Find(zoneEnemies,
            it => it.Prototype.Get<UnitEnemy>() is { monsterRole: EnemyRole.Common, monsterType: EnemyType.Melee }) ?? PlayhouseEnemies.Stagehand;
    }
}
