namespace LanternsBelow;

/// <summary>Something whose effects act while it is worn.</summary>
public interface IEquippable
{
    EffectContainer[] GetAllEffects();
    int GetEffectsCount();
}
