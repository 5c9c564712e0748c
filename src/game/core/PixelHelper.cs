namespace LanternsBelow;

/// <summary>The grid of pixels on which the world is drawn.</summary>
public static class PixelHelper
{
    public const float pixelSizeOfUnit = 1f / Config.pixelsPerUnit;

    public static Vector2 SnapToPixel(Vector2 pos) => Vector2.Round(pos * Config.pixelsPerUnit) * pixelSizeOfUnit;
}
