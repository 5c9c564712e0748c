namespace LanternsBelow;

/// <summary>
/// The stats of units. The seven resistances are in percent, and in the order of the damage types. RangedReloadSpeed is the number of seconds that a hero
/// saves when he loads a gun.
/// </summary>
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

/// <summary>The causes of a death. The first seven are the damage types.</summary>
public enum DeathReasons { Wounds, Acid, Fire, Poison, Mental, Electrical, Ice, Parasite }

/// <summary>The kind of damage that a unit got last, which is the cause if it dies.</summary>
public struct ReasonDeath(DeathReasons reason)
{
    public DeathReasons reason = reason;

    public ReasonDeath(DamageType type) : this((DeathReasons)type) { }
}

/// <summary>The base stats of an enemy. With noDmgOnPhysColHit, shots hurt it only in its hit box.</summary>
public sealed record EnemyStats(int health, float movementSpeed, float sight, bool noDmgOnPhysColHit = true);

/// <summary>The health of a thing that can be broken.</summary>
public sealed record ItemStats(int health);

/// <summary>One stat for reading, with an event for bars on the screen.</summary>
public sealed class UnitStatContainer(UnitStatsManager manager, UnitStat type)
{
    public event Action<float>? OnChange;

    public float Value => manager.GetStatTotalValue(type); // what counts: with effects and items, and within the limits of the stat
    public float ValueUnclamped => manager.GetStatTotalValue(type, unclamped: true); // the same without the limits
    public float ValueUnmodified => manager.GetStatMainValue(type); // without effects and items
    public UnitStat StatType => type;

    /// <summary>Tells the listeners that the value may have changed.</summary>
    public void Refresh() => OnChange?.Invoke(Value);
}
