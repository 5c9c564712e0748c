namespace LanternsBelow;

/// <summary>Keeps rain, fog or dust in view of the camera.</summary>
public sealed class FollowToCamera : Component
{
    public Vector2 offset;

    protected override void LateFrame()
    {
        if (Camera.Main is { } camera) Position = camera.Position + offset;
    }
}
