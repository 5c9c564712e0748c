namespace LanternsBelow;

/// <summary>The pictures of effects that show more than a clip over the unit.</summary>
public sealed class SpecialEffectsHolder : Component
{
    public Template? freezeEffectAnimation, stunEffectAnimation, loseMindEffectAnimation, gainMindEffectAnimation;

    public static SpecialEffectsHolder? Instance => field.Living() ?? (field = Scene.Find<SpecialEffectsHolder>());
}
