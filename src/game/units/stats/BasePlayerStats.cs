namespace LanternsBelow;

/// <summary>The numbers that a hero starts with.</summary>
public sealed class BasePlayerStats : DataAsset
{
    public int health, healthLimit, energy, energyLimit;
    public float healthRegenration, energyRegenration; // a second
    public float mind = 100, mindLimit = 100;
    public float armor, damageBonus, aoeDamageBonus;
    public float movementSpeed; // tiles a second
    public float movementSpeedCoefficient = 1;
    public float sight; // tiles

    /// <summary>The first value of a stat; 0 for stats that are not listed here.</summary>
    public float GetValueOfType(UnitStat stat) => stat switch
    {
        UnitStat.Health => health,
        UnitStat.HealthLimit => healthLimit,
        UnitStat.HealthRegeneration => healthRegenration,
        UnitStat.Energy => energy,
        UnitStat.EnergyLimit => energyLimit,
        UnitStat.EnergyRegeneration => energyRegenration,
        UnitStat.Mind => mind,
        UnitStat.MindLimit => mindLimit,
        UnitStat.Armor => armor,
        UnitStat.AOEDamage => aoeDamageBonus,
        UnitStat.Sight => sight,
        _ => 0,
    };

    public BasePlayerStats Clone() => (BasePlayerStats)MemberwiseClone();
}
