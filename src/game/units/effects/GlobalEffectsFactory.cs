namespace LanternsBelow;

/// <summary>Makes the copy of a bundle that acts on a unit.</summary>
public static class GlobalEffectsFactory
{
    public static GlobalEffectsContainer GetGlobalEffect(GlobalEffectsContainer template)
    {
        var copy = template.name switch
        {
            GlobalEffectName.Smoke => new SmokeEffect(),
            GlobalEffectName.Parasite => new ParasiteEffect(),
            _ => new GlobalEffectsContainer(),
        };
        (copy.effects, copy.name, copy.duration) = (template.effects, template.name, template.duration);
        (copy.isCanBeCancelled, copy.isPassive) = (template.isCanBeCancelled, template.isPassive);
        return copy;
    }
}
