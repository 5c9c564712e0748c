namespace LanternsBelow;

/// <summary>Draws the particles of its object on another layer than their template.</summary>
public sealed class SetLayer : Component
{
    public int layer, order;

    protected override void FirstFrame()
    {
        if (Get<Particles>() is { } particles)
        {
            particles.SortingLayer = layer;
            particles.Order = order;
        }
    }
}

/// <summary>Destroys its object when its particles are gone.</summary>
public sealed class ParticleKiller : Component
{
    protected override void FirstFrame()
    {
        if (Get<Particles>() is { } particles) After(2 * particles.Duration, Object.Destroy); // while it makes them, and as long again for the last ones
    }
}
