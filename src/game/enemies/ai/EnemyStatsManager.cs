namespace LanternsBelow;

/// <summary>The stats of an enemy. The longer it lies hidden, the further it sees.</summary>
public sealed class EnemyStatsManager(EnemyStats baseEnemyStats, List<DamageResist> baseDamageResists) : UnitStatsManager(baseEnemyStats, baseDamageResists)
{
    public float sightIncrWhenHidden, sightOverrideFromSpawner;

    public float SightModified => Math.Max(0, sightIncrWhenHidden + Math.Max(GetStatTotalValue(UnitStat.Sight), sightOverrideFromSpawner));

    public void RestoreHealth() => PushHealthToLimit();
}
