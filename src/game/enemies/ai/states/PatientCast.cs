namespace LanternsBelow;

/// <summary>Casts like one who takes his time between spells, and never at somebody who stands before him.</summary>
public sealed class PatientCast(UnitEnemy enemy, float chanceToCast, float minTimeBetweenSpells, float minCastRange, SceneObject? glow,
    Template? enemyTeleport = null)
    : CommonMageCast(enemy, chanceToCast, glow)
{
    double lastCastTime;

    protected override Template? Flash => enemyTeleport;

    public override bool isCanTransition =>
        base.isCanTransition && enemy.GetDistanceToPlayer() >= minCastRange && Time.Now > lastCastTime + minTimeBetweenSpells;

    public override void Start()
    {
        lastCastTime = Time.Now;
        base.Start();
    }
}
