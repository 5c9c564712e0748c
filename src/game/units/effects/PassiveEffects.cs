namespace LanternsBelow;

public enum PassiveEffectType
{
    None, ModifyStat, TrapsImmune, ShopDiscount, BleedingImmune, StunImmune, FreezeImmune, BrokenLegImmune, BrokenArmImmune, InnerBleedingImmune,
}

/// <summary>What a worn thing does by being worn. It is never begun: whoever wants to know asks the wearer.</summary>
public interface IPassiveEffect
{
    PassiveEffectType GetPassiveEffectType();
    void ExecuteEffect(Unit target);
}

public abstract class PassiveEffect : IPassiveEffect
{
    public virtual PassiveEffectType GetPassiveEffectType() => PassiveEffectType.None;
    public virtual void ExecuteEffect(Unit target) { }
}

public sealed class PassiveModifyStat : PassiveEffect
{
    public UnitStat stat;
    public float value;

    public override PassiveEffectType GetPassiveEffectType() => PassiveEffectType.ModifyStat;
}

/// <summary>Percent off when buying and more when selling, for both currencies.</summary>
public sealed class ShopDiscount : PassiveEffect
{
    public int moneyDiscountAmount, moneyOverchargeAmount, intelligenceDiscountAmount, intelligenceOverchargeAmount;

    public override PassiveEffectType GetPassiveEffectType() => PassiveEffectType.ShopDiscount;
}

public sealed class TrapsImmune : PassiveEffect
{
    public override PassiveEffectType GetPassiveEffectType() => PassiveEffectType.TrapsImmune;
}

public sealed class BleedingImmune : PassiveEffect
{
    public override PassiveEffectType GetPassiveEffectType() => PassiveEffectType.BleedingImmune;
}

public sealed class StunImmune : PassiveEffect
{
    public override PassiveEffectType GetPassiveEffectType() => PassiveEffectType.StunImmune;
}

public sealed class FreezeImmune : PassiveEffect
{
    public override PassiveEffectType GetPassiveEffectType() => PassiveEffectType.FreezeImmune;
}

public sealed class BrokenLegImmune : PassiveEffect
{
    public override PassiveEffectType GetPassiveEffectType() => PassiveEffectType.BrokenLegImmune;
}

public sealed class BrokenArmImmune : PassiveEffect
{
    public override PassiveEffectType GetPassiveEffectType() => PassiveEffectType.BrokenArmImmune;
}

public sealed class InnerBleedingImmune : PassiveEffect
{
    public override PassiveEffectType GetPassiveEffectType() => PassiveEffectType.InnerBleedingImmune;
}
