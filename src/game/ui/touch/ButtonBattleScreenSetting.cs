namespace LanternsBelow;

/// <summary>The place of a touch control in percent of the screen, from its lower left corner, and its size in percent of the usual size.</summary>
public sealed class ButtonBattleScreenSetting
{
    /// <summary>The middle of a button. For a stick, the inner corner of its area, which begins in a corner of the screen.</summary>
    public Vector2 position;

    /// <summary>The place of a stick while it is not touched.</summary>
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
