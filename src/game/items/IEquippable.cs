namespace LanternsBelow;

/// <summary>An item whose effects act while it is worn.</summary>
public interface IEquippable
{
    EffectContainer[] GetAllEffects();
    int GetEffectsCount();
}
