namespace LanternsBelow;

/// <summary>One effect of an item, a trap or a bundle: when it acts, and the factory that makes it.</summary>
public sealed class EffectContainer
{
    public EffectActivationType activationType;
    [UnusedButFixed] public PassiveEffectType passiveEffectType;
    public PassiveEffectFactory passiveEffectFactory = new();
    public SpecialEffectType type;
    public EffectFactory effectFactory = new();

    /// <summary>Makes the damage of a stronger enemy's effect higher. Other effects stay the same.</summary>
    public void Strengthen(float times)
    {
        if (type is SpecialEffectType.Damage or SpecialEffectType.Bleeding) effectFactory.value *= times;
    }
}
