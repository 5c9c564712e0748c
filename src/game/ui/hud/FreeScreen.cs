namespace LanternsBelow;

/// <summary>Says where words may stand while somebody plays: the upper corners belong to the hero's portrait with the flasks, and to the map.</summary>
static class FreeScreen
{
    /// <summary>How far words stay from the edges of the screen.</summary>
    public const float Margin = 24;

    const float Height = 240, Portrait = 376, Map = 344, SavedHeight = 44;

    public static Bounds LeftCorner => new(new(0, Canvas.Screen.Max.Y - Height), new(Portrait, Canvas.Screen.Max.Y));
    public static Bounds RightCorner => new(Canvas.Screen.Max - new Vector2(Map, Height + SavedHeight), Canvas.Screen.Max); // with the word below the map

    /// <summary>The least and the greatest place for the middle of what is so wide and ends up there: also clear of what acts on the hero, and of the weapon,
    /// which fingers have at the top.</summary>
    public static (float Left, float Right) Sides(float width, float top)
    {
        float lowest = Canvas.Screen.Max.Y - Height, left = Margin, right = Canvas.Screen.Max.X - Margin;
        var hud = GameplayUIView.Inst?.screen;
        if (top > lowest)
        {
            left = hud?.effectsPanel.Area?.Max.X + Margin ?? Portrait;
            if (hud != null)
                left = Math.Max(left, Math.Max(Math.Max(hud.healthFlask.name.End, hud.vitalityFlask.name.End), hud.mindView.name?.End ?? 0) + Margin);
            left += Canvas.Pixel; // places are whole pixels of the interface
        }
        if (top > lowest - SavedHeight)
            right = (hud?.weaponWindowManager.Get<Rect>()!.Area is { } weapon && weapon.Min.Y > lowest ? weapon.Min.X - Margin
                : Canvas.Screen.Max.X - Map) - Canvas.Pixel;
        return (left + width / 2, Math.Max(left, right - width) + width / 2); // it may be too wide for that
    }
}
