namespace LanternsBelow;

/// <summary>One effect of an item, a trap or a bundle: when it acts, and how it is made.</summary>
public sealed class EffectContainer
{
    public EffectActivationType activationType;
    [NameOnly] public PassiveEffectType passiveEffectType;
    public PassiveEffectFactory passiveEffectFactory = new();
    public SpecialEffectType type;
    public EffectFactory effectFactory = new();

    /// <summary>Makes it stronger, as a stronger enemy does: its wounds are worse, but it does not daze or slow for longer.</summary>
    public void Strengthen(float times)
    {
        if (type is SpecialEffectType.Damage or SpecialEffectType.Bleeding) effectFactory.value *= times;
    }
}
