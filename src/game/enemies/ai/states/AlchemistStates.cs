namespace LanternsBelow;

/// <summary>Runs at the hero, and stops for whatever else may be done to him on the way.</summary>
public sealed class ThrowerChase(UnitEnemy enemy, ThrowUniversalState.ThrowProps throwProps, PatientCast cast) : CommonInterruptedChase(enemy)
{
    protected override bool IsInterrupted() =>
        enemy.IsPlayerInShootArea() || throwProps.IsInRange(enemy) && enemy.CanHitPlayer() || cast.isCanTransition || base.IsInterrupted();
}

/// <summary>The spells of one who takes his time between them, and casts at nobody who stands before him.</summary>
public sealed class PatientCast(UnitEnemy enemy, float chanceToCast, float minTimeBetweenSpells, float minCastRange, SceneObject? glow, Template? enemyTeleport = null)
    : CommonMageCast(enemy, chanceToCast, glow)
{
    double lastCastTime;

    public override bool isCanTransition => base.isCanTransition && enemy.GetDistanceToPlayer() >= minCastRange && Time.Now > lastCastTime + minTimeBetweenSpells;

    public override void Start()
    {
        lastCastTime = Time.Now;
        base.Start();
    }

    protected override void Cast(Vector2 castPosition)
    {
        base.Cast(castPosition);
        if (enemyTeleport != null) EnemyTeleportationViewEffect.Show(enemyTeleport, castPosition);
    }
}
