namespace LanternsBelow;

/// <summary>All that a unit can be measured by. The seven resistances stand in the order of the damage types.</summary>
public enum UnitStat
{
    None = -1, Health, HealthLimit, HealthRegeneration, Energy, EnergyLimit, EnergyRegeneration, Mind, MindLimit, Armor,
    MovementSpeed, MovementSpeedCoefficient, MeleeAtkDamage, MeleeAtkSpeed, MeleeAtkRange,
    RangedAtkDamage, RangedAtkSpeed, RangedAtkRange, RangedReloadSpeed, ProjectileSpeed, AOEDamage, Sight,
    PhysicalResist, AcidResist, FireResist, PoisonResist, MentalResist, ElectricalResist, FrostResist, MindRegeneration,
}

/// <summary>Counts the stats that a unit has.</summary>
public static class UnitStatHelper
{
    public const int StatCount = (int)UnitStat.MindRegeneration + 1;
}

/// <summary>What hurt a unit last, and so what it dies of.</summary>
public struct ReasonDeath(DeathReasons reason)
{
    public DeathReasons reason = reason;

    public ReasonDeath(DamageType type) : this((DeathReasons)type) { }
}

/// <summary>The numbers of an enemy. Bodies that cannot be shot are hit in their hit box only.</summary>
public sealed record EnemyStats(int health, float movementSpeed, float sight, bool noDmgOnPhysColHit = true);

/// <summary>The health of a thing that can be broken.</summary>
public sealed record ItemStats(int health);

/// <summary>One stat as others see it, for bars and gauges.</summary>
public sealed class UnitStatContainer(UnitStatsManager manager, UnitStat type)
{
    public event Action<float>? OnChange;

    public float Value => manager.GetStatTotalValue(type, false);
    public float ValueUnclamped => manager.GetStatTotalValue(type, true);
    public float ValueUnmodified => manager.GetStatMainValue(type);
    public UnitStat StatType => type;

    public void Refresh() => OnChange?.Invoke(Value);
}
