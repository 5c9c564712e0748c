namespace LanternsBelow;

/// <summary>A low light that brings out the relief of everything around; it burns only when developers want it.</summary>
public sealed class LightController : Component
{
    protected override void Frame() => Get<Lamp>()?.Enabled = Config.isEnebleNormalMap;
}

/// <summary>A lamp that dies down with the animation above it.</summary>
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
