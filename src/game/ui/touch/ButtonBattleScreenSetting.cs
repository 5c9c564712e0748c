namespace LanternsBelow;

/// <summary>
/// Where a control for fingers is and how large, all in percent: places of the screen from its lower left corner, sizes of what it has at first.
/// </summary>
public sealed class ButtonBattleScreenSetting
{
    /// <summary>The middle of the control. The ground of a stick reaches from its corner of the screen to here.</summary>
    public Vector2 position;

    /// <summary>Where a stick stands while nobody touches it.</summary>
    public Vector2 stickPosition;
    public float size = 100;

    public Vector2 Place => OnScreen(position);
    public Vector2 StickPlace => OnScreen(stickPosition);

    /// <summary>Turns percent into a place on the screen, on a whole pixel of the interface.</summary>
    static Vector2 OnScreen(Vector2 percent)
    {
        var pixel = percent / 100 * Canvas.Screen.Size / Canvas.Pixel;
        return new Vector2(MathF.Round(pixel.X), MathF.Round(pixel.Y)) * Canvas.Pixel;
    }
}
