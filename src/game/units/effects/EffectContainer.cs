namespace LanternsBelow;

/// <summary>One effect of an item, a trap or a bundle: when it acts, and how it is made.</summary>
public sealed class EffectContainer
{
    public EffectActivationType activationType;
    public PassiveEffectType passiveEffectType;
    public PassiveEffectFactory passiveEffectFactory = new();
    public SpecialEffectType type;
    public EffectFactory effectFactory = new();

    /// <summary>Whoever is stronger makes worse wounds, but does not daze or slow for longer.</summary>
    public void Strengthen(float times)
    {
        if (type is SpecialEffectType.Damage or SpecialEffectType.Bleeding) effectFactory.value *= times;
    }
}
