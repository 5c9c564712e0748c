namespace LanternsBelow;

/// <summary>Where words may stand while somebody plays: the upper corners belong to the hero's portrait with the flasks, and to the map.</summary>
static class FreeScreen
{
    /// <summary>From the edges of the screen.</summary>
    public const float Margin = 24;

    const float Height = 240, Portrait = 376, Map = 344;

    public static Bounds LeftCorner => new(new(0, Canvas.Screen.Max.Y - Height), new(Portrait, Canvas.Screen.Max.Y));
    public static Bounds RightCorner => new(Canvas.Screen.Max - new Vector2(Map, Height), Canvas.Screen.Max);

    /// <summary>The least and the greatest place for the middle of what is so wide and ends up there.</summary>
    public static (float Left, float Right) Sides(float width, float top)
    {
        bool isUp = top > Canvas.Screen.Max.Y - Height;
        return (width / 2 + (isUp ? Portrait : Margin), Canvas.Screen.Max.X - width / 2 - (isUp ? Map : Margin));
    }
}
