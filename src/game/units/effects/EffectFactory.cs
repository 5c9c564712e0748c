namespace LanternsBelow;

/// <summary>When an effect of an item acts.</summary>
public enum EffectActivationType { Passive, OnPickUp, OnUse, OnHit }

/// <summary>The description of an effect. <see cref="GetEffect"/> makes a new effect each time.</summary>
public sealed class EffectFactory
{
    public SpecialEffectType effectType;
    public UnitStat stat;
    public DamageType damageType;
    public EffectAnimType effectAnimType;
    public EnemyRace enemyRace = EnemyRace.AnyRace;
    public int duration; // seconds
    public float value;
    public int percent; // by how much a frozen enemy resists less
    public int message; // the number of a text that a change of a stat carries
    public bool isPeriodic, isInstant;
    [NonSerialized] public Unit? from; // the enemy that causes the effect; null if no enemy does

    /// <param name="valueDivider">the number of projectiles among which the value is divided</param>
    public ISpecialEffect? GetEffect(int valueDivider = 1) => effectType switch
    {
        SpecialEffectType.Damage => new Damage(damageType, value / valueDivider)
        {
            race = enemyRace, effectAnimType = effectAnimType, isPeriodic = isPeriodic, duration = duration, from = from,
        },
        SpecialEffectType.ModifyStat => new ModifyStat
        {
            stat = stat, value = value / valueDivider, message = message, duration = duration, effectAnimType = effectAnimType,
            isPeriodic = isPeriodic, isInstant = isInstant,
        },
        SpecialEffectType.Invisibility => new Invisibility { duration = duration },
        SpecialEffectType.Invulnerability => new Invulnerability { duration = duration },
        SpecialEffectType.SafeRoomTeleport => new SafeRoomEscape(),
        SpecialEffectType.Stun => new Stun { effectAnimType = effectAnimType, duration = duration, value = value },
        SpecialEffectType.Push => new Push { value = value / valueDivider },
        SpecialEffectType.Bleeding => new Bleeding { effectAnimType = effectAnimType, duration = duration, value = value },
        SpecialEffectType.Freeze => new Freeze(duration, percent),
        SpecialEffectType.OpenMap => new MapOpener(),
        _ => null,
    };
}

/// <summary>The description of a passive effect. <see cref="GetEffect"/> makes a new one each time.</summary>
public sealed class PassiveEffectFactory
{
    public PassiveEffectType effectType;
    public ShopDiscount shopDiscount = new();
    [UnusedButFixed] public TrapsImmune trapsImmune = new();
    public PassiveModifyStat modifyStat = new();
    [UnusedButFixed] public BleedingImmune bleedingImmune = new();

    public IPassiveEffect? GetEffect() => effectType switch
    {
        PassiveEffectType.ModifyStat => new PassiveModifyStat { stat = modifyStat.stat, value = modifyStat.value },
        PassiveEffectType.ShopDiscount => new ShopDiscount
        {
            moneyDiscountAmount = shopDiscount.moneyDiscountAmount, moneyOverchargeAmount = shopDiscount.moneyOverchargeAmount,
            intelligenceDiscountAmount = shopDiscount.intelligenceDiscountAmount, intelligenceOverchargeAmount = shopDiscount.intelligenceOverchargeAmount,
        },
        PassiveEffectType.TrapsImmune => new TrapsImmune(),
        PassiveEffectType.BleedingImmune => new BleedingImmune(),
        PassiveEffectType.StunImmune => new StunImmune(),
        PassiveEffectType.FreezeImmune => new FreezeImmune(),
        PassiveEffectType.BrokenLegImmune => new BrokenLegImmune(),
        PassiveEffectType.BrokenArmImmune => new BrokenArmImmune(),
        PassiveEffectType.InnerBleedingImmune => new InnerBleedingImmune(),
        _ => null,
    };
}
