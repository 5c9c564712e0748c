namespace LanternsBelow;

/// <summary>A low light that brings out the relief of everything around; it burns only when developers want it.</summary>
public sealed class LightController : Component
{
    protected override void Frame() => Get<Lamp>()?.Enabled = Config.isEnebleNormalMap;
}
