namespace LanternsBelow;

public enum PassiveEffectType
{
    None, ModifyStat, TrapsImmune, ShopDiscount, BleedingImmune, StunImmune, FreezeImmune, BrokenLegImmune, BrokenArmImmune, InnerBleedingImmune,
}

/// <summary>The effect of a worn item. It never begins: code that needs it asks the wearer's EffectsManager.</summary>
public interface IPassiveEffect
{
    PassiveEffectType GetPassiveEffectType();
}

/// <summary>A passive effect of some kind.</summary>
public abstract class PassiveEffect(PassiveEffectType type = PassiveEffectType.None) : IPassiveEffect
{
    public PassiveEffectType GetPassiveEffectType() => type;
}

/// <summary>Changes a stat of the wearer.</summary>
public sealed class PassiveModifyStat() : PassiveEffect(PassiveEffectType.ModifyStat)
{
    public UnitStat stat;
    public float value;
}

/// <summary>Discounts when buying and surcharges when selling, in percent, for both currencies.</summary>
public sealed class ShopDiscount() : PassiveEffect(PassiveEffectType.ShopDiscount)
{
    public int moneyDiscountAmount, moneyOverchargeAmount, intelligenceDiscountAmount, intelligenceOverchargeAmount;
}

public sealed class TrapsImmune() : PassiveEffect(PassiveEffectType.TrapsImmune);
public sealed class BleedingImmune() : PassiveEffect(PassiveEffectType.BleedingImmune);
public sealed class StunImmune() : PassiveEffect(PassiveEffectType.StunImmune);
public sealed class FreezeImmune() : PassiveEffect(PassiveEffectType.FreezeImmune);
public sealed class BrokenLegImmune() : PassiveEffect(PassiveEffectType.BrokenLegImmune);
public sealed class BrokenArmImmune() : PassiveEffect(PassiveEffectType.BrokenArmImmune);
public sealed class InnerBleedingImmune() : PassiveEffect(PassiveEffectType.InnerBleedingImmune);
