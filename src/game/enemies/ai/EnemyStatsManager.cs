namespace LanternsBelow;

/// <summary>The stats of an enemy. The longer it lies hidden, the further it sees.</summary>
public sealed class EnemyStatsManager(EnemyStats baseEnemyStats, List<DamageResist> baseDamageResists) : UnitStatsManager(baseEnemyStats, baseDamageResists)
{
    public float sightIncrWhenHidden; // tiles that it sees further since it has lain hidden
    public float sightOverrideFromSpawner; // tiles; only counts if it is more than the enemy's own sight

    public float SightModified => Math.Max(0, sightIncrWhenHidden + Math.Max(GetStatTotalValue(UnitStat.Sight), sightOverrideFromSpawner));

    public void RestoreHealth() => PushHealthToLimit();
}
