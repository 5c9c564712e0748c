namespace LanternsBelow;

/// <summary>Casts like one who takes his time between spells, and never at somebody who stands before him.</summary>
public sealed class PatientCast(UnitEnemy enemy, float chanceToCast, float minTimeBetweenSpells, float minCastRange, SceneObject? glow,
    Template? enemyTeleport = null)
    : CommonMageCast(enemy, chanceToCast, glow)
{
    double lastCastTime;

    public override bool isCanTransition =>
        base.isCanTransition && enemy.GetDistanceToPlayer() >= minCastRange && Time.Now > lastCastTime + minTimeBetweenSpells;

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
