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
        copy.effects = template.effects;
        copy.name = template.name;
        copy.duration = template.duration;
        copy.isCanBeCancelled = template.isCanBeCancelled;
        copy.isPassive = template.isPassive;
        return copy;
    }
}
