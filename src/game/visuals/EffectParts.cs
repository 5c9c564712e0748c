namespace LanternsBelow;

/// <summary>Switches its object off after a while, so that its pool can use it again.</summary>
public sealed class DisableObject : Component
{
    public float timeToDisable = 1;

    float counter;

    protected override void SwitchedOn() => counter = 0;

    protected override void Frame()
    {
        counter += Time.Delta;
        if (counter > timeToDisable) Object.Active = false;
    }
}

/// <summary>Draws the particles of its object elsewhere than their template says.</summary>
public sealed class SetLayer : Component
{
    public int layer, order;

    protected override void FirstFrame()
    {
        if (Get<Particles>() is { } particles) (particles.SortingLayer, particles.Order) = (layer, order);
    }
}

/// <summary>Ends its object when its particles are gone.</summary>
public sealed class ParticleKiller : Component
{
    protected override void FirstFrame()
    {
        if (Get<Particles>() is { } particles) After(2 * particles.Duration, Object.Destroy);
    }
}
