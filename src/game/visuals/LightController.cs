namespace LanternsBelow;

/// <summary>A low light that shows the relief of things around it, switched on by developers only.</summary>
public sealed class LightController : Component
{
    protected override void Frame() => Get<Lamp>()?.Enabled = Config.isEnebleNormalMap;
}

/// <summary>A lamp that fades with the animation above it.</summary>
public sealed class DyingLight : Component
{
    Lamp lamp = null!;
    Animator animator = null!;

    protected override void Wake()
    {
        lamp = Get<Lamp>()!;
        animator = Object.GetAbove<Animator>()!;
    }
    protected override void LateFrame() => lamp.Intensity = 1 - animator.Progress * animator.Progress;
}
