namespace LanternsBelow;

/// <summary>The numbers of an enemy, who looks further while the hero hides.</summary>
public sealed class EnemyStatsManager(EnemyStats baseEnemyStats, List<DamageResist> baseDamageResists) : UnitStatsManager(baseEnemyStats, baseDamageResists)
{
    public float sightIncrWhenHidden, sightOverrideFromSpawner;

    public float SightModified => Math.Max(0, sightIncrWhenHidden + Math.Max(GetStatTotalValue(UnitStat.Sight), sightOverrideFromSpawner));

    public void RestoreHealth() => PushHealthToLimit();
}
