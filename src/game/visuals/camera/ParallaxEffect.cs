namespace LanternsBelow;

/// <summary>Moves a decoration with the camera, so that it looks far away or very near.</summary>
public sealed class ParallaxEffect : Component
{
    public Vector2 offsetFactor; // how much of the camera's way it follows, on each axis
    public bool isLocalPosition;

    Vector2 basePosition, baseLocalPosition;

    protected override void FirstFrame() // not in Wake: a room places its things after that
    {
        basePosition = Position;
        baseLocalPosition = Object.LocalPosition;
    }

    protected override void LateFrame()
    {
        if (Camera.Main is not { } camera) return;
        var offset = (basePosition - camera.Position) * offsetFactor;
        if (isLocalPosition) Object.LocalPosition = baseLocalPosition + offset;
        else Position = basePosition + offset;
    }
}
