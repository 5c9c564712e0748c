namespace LanternsBelow;

/// <summary>
/// The stats of a unit. Each has a main value, which hits and healing change for good, and a modifier, which the effects manager sets in every frame. The total
/// value is their sum within the limits of the stat. Other files: changes, and damage.
/// </summary>
public partial class UnitStatsManager
{
    public event Action OnGetDamage = () => { }; // the health has sunk
    public event Action OnGetPhysicalDamage = () => { }; // such damage is felt, even if the resistance to blows leaves nothing of it; not raised for heroes
    public event Action OnDamageFromRangedAttack = () => { }; // the same for shots
    public event Action OnDie = () => { };

    public string unitName = "";
    public ReasonDeath reasonDeath = new(DeathReasons.Wounds);

    // What the unit was made with: one of the three
    public readonly BasePlayerStats? basePlayerStats;
    [UnusedButFixed] public readonly EnemyStats? baseEnemyStats;
    [UnusedButFixed] public readonly ItemStats? itemStats;

    // The stats, in the order of UnitStat
    readonly float[] currentStatValues = new float[UnitStatHelper.StatCount]; // the main values
    readonly float[] statValueModifiers = new float[UnitStatHelper.StatCount];
    readonly UnitStatContainer[] containers = new UnitStatContainer[UnitStatHelper.StatCount]; // for those who read a stat and want to know when it changes

    // Resistances, in percent
    public readonly List<DamageResist> allDamageResists; // the unit's own, without items and effects
    readonly int meleeResist; // against blows, besides the one against their type of damage
    float damageResistModifier; // added to each, except that against blows

    bool IsHero => basePlayerStats != null;
    float LowestSpeed => IsHero ? 1 : 0; // a hero can always move

    public UnitStatContainer health => containers[(int)UnitStat.Health];
    public UnitStatContainer healthLimit => containers[(int)UnitStat.HealthLimit];
    public UnitStatContainer healthRegeneration => containers[(int)UnitStat.HealthRegeneration];
    public UnitStatContainer energy => containers[(int)UnitStat.Energy];
    public UnitStatContainer energyLimit => containers[(int)UnitStat.EnergyLimit];
    public UnitStatContainer energyRegeneration => containers[(int)UnitStat.EnergyRegeneration];
    public UnitStatContainer mind => containers[(int)UnitStat.Mind];
    public UnitStatContainer mindLimit => containers[(int)UnitStat.MindLimit];
    public UnitStatContainer mindRegeneration => containers[(int)UnitStat.MindRegeneration];
    public UnitStatContainer movementSpeed => containers[(int)UnitStat.MovementSpeed];
    public UnitStatContainer movementSpeedCoefficient => containers[(int)UnitStat.MovementSpeedCoefficient];
    public UnitStatContainer sight => containers[(int)UnitStat.Sight];

    public UnitStatsManager(BasePlayerStats basePlayerStats, List<DamageResist> baseDamageResists) : this(baseDamageResists)
    {
        this.basePlayerStats = basePlayerStats;
        ResetPlayerStats();
        GlobalTime.onSecondPassed += Regenerate;
    }

    public UnitStatsManager(EnemyStats baseEnemyStats, List<DamageResist> baseDamageResists) : this(baseDamageResists)
    {
        this.baseEnemyStats = baseEnemyStats;
        SetStatValue(UnitStat.Health, baseEnemyStats.health);
        SetStatValue(UnitStat.HealthLimit, baseEnemyStats.health);
        SetStatValue(UnitStat.MovementSpeed, baseEnemyStats.movementSpeed);
        SetStatValue(UnitStat.MovementSpeedCoefficient, 1);
        SetStatValue(UnitStat.Sight, baseEnemyStats.sight);
    }

    public UnitStatsManager(ItemStats itemStats, List<DamageResist> baseDamageResists, int meleeResist) : this(baseDamageResists)
    {
        this.itemStats = itemStats;
        this.meleeResist = meleeResist;
        SetStatValue(UnitStat.Health, itemStats.health);
        SetStatValue(UnitStat.HealthLimit, itemStats.health);
    }

    UnitStatsManager(List<DamageResist> baseDamageResists)
    {
        allDamageResists = baseDamageResists;
        for (int i = 0; i < containers.Length; i++) containers[i] = new(this, (UnitStat)i);
    }

    /// <summary>Gives a hero the stats that he begins with, and as much health, energy and mind as they allow.</summary>
    public void ResetPlayerStats()
    {
        SetPlayerBaseStatsDictionary();
        RefreshAllStats();
        LimitValues();
        PushMainValuesToLimits();
        reasonDeath = new(DeathReasons.Wounds);
    }

    protected void SetPlayerBaseStatsDictionary()
    {
        Array.Clear(currentStatValues);
        var stats = basePlayerStats!;
        SetStatValue(UnitStat.Health, stats.health);
        SetStatValue(UnitStat.HealthLimit, stats.healthLimit);
        SetStatValue(UnitStat.HealthRegeneration, stats.healthRegenration);
        SetStatValue(UnitStat.Energy, stats.energy);
        SetStatValue(UnitStat.EnergyLimit, stats.energyLimit);
        SetStatValue(UnitStat.EnergyRegeneration, stats.energyRegenration);
        SetStatValue(UnitStat.Mind, stats.mind);
        SetStatValue(UnitStat.MindLimit, stats.mindLimit);
        SetStatValue(UnitStat.Armor, stats.armor);
        SetStatValue(UnitStat.MovementSpeed, stats.movementSpeed);
        SetStatValue(UnitStat.MovementSpeedCoefficient, stats.movementSpeedCoefficient);
        SetStatValue(UnitStat.Sight, stats.sight);
        SetStatValue(UnitStat.MeleeAtkDamage, stats.damageBonus);
        SetStatValue(UnitStat.RangedAtkDamage, stats.damageBonus);
    }

    public static bool IsResist(UnitStat stat) => stat is >= UnitStat.PhysicalResist and <= UnitStat.FrostResist;

    public float GetStatMainValue(UnitStat stat) => currentStatValues[(int)stat];
    public float GetStatModifer(UnitStat stat) => statValueModifiers[(int)stat];

    /// <param name="unclamped">whether to leave out the limits of the stat</param>
    public float GetStatTotalValue(UnitStat stat, bool unclamped = false)
    {
        float value = currentStatValues[(int)stat] + statValueModifiers[(int)stat];
        if (IsResist(stat)) value += damageResistModifier;
        return unclamped ? value : ClampValueOnStat(stat, value);
    }

    float ClampValueOnStat(UnitStat stat, float value) => stat switch
    {
        UnitStat.Health => Math.Min(value, GetStatTotalValue(UnitStat.HealthLimit)),
        UnitStat.Energy => Math.Max(0, Math.Min(value, GetStatTotalValue(UnitStat.EnergyLimit))),
        UnitStat.Mind => Math.Min(value, GetStatTotalValue(UnitStat.MindLimit)),
        UnitStat.HealthLimit when IsHero => Math.Max(1, value), // effects that lower the limit must not kill him
        UnitStat.HealthLimit or UnitStat.EnergyLimit or UnitStat.MindLimit or UnitStat.Sight => Math.Max(0, value),
        UnitStat.MovementSpeed => Math.Max(LowestSpeed, value),
        UnitStat.MovementSpeedCoefficient => Math.Clamp(value, 0, 1),
        _ => value,
    };

    /// <summary>Called once a second for a hero. Other units do not regenerate.</summary>
    void Regenerate()
    {
        float healthGain = GainOf(health, healthLimit, healthRegeneration);
        if (healthGain != 0) ChangeHealthValue(healthGain);
        float energyGain = GainOf(energy, energyLimit, energyRegeneration);
        if (energyGain != 0) ChangeEnergyValue(energyGain);
        float mindGain = GainOf(mind, mindLimit, mindRegeneration);
        if (mindGain < 0 && !GamePlayStateManager.IsHeroFree) mindGain = 0; // the mind does not sink during a scene
        if (mindGain != 0) ChangeMindValue(mindGain);
    }

    /// <summary>How much a stat changes in a second. The regeneration may be negative: then the stat sinks.</summary>
    static float GainOf(UnitStatContainer stat, UnitStatContainer limit, UnitStatContainer regeneration)
    {
        bool isFull = stat.Value >= limit.Value;
        return isFull && regeneration.Value >= 0 ? 0 : regeneration.Value;
    }

    public void OnDestroy() => GlobalTime.onSecondPassed -= Regenerate;
}
