namespace LanternsBelow;

/// <summary>Knows where words may stand on the battle screen: the hero's photograph takes the upper left corner, the map the upper right one.</summary>
static class FreeScreen
{
    /// <summary>The least distance between words and the edges of the screen.</summary>
    public const float Margin = 24;

    /// <summary>The least height for words, above the belt and the weapon.</summary>
    public const float Lowest = 180;

    const float Height = 240; // of both corners
    const float Portrait = 376, Map = 344; // widths of the left and the right corner
    const float SavedHeight = 44; // how much higher the right corner is for the sign "saved", below the map

    static List<Bounds> taken = [];

    public static Bounds LeftCorner => new(new(0, Canvas.Screen.Max.Y - Height), new(Portrait, Canvas.Screen.Max.Y));
    public static Bounds RightCorner => new(Canvas.Screen.Max - new Vector2(Map, Height + SavedHeight), Canvas.Screen.Max);

    /// <summary>The smallest and the largest x for the middle of words with this width and upper edge, clear of what the HUD shows at the top.</summary>
    public static (float Left, float Right) Sides(float width, float top)
    {
        float lowest = Canvas.Screen.Max.Y - Height, left = Margin, right = Canvas.Screen.Max.X - Margin;
        var hud = GameplayUIView.Inst?.screen;
        if (top > lowest)
        {
            left = hud?.effectsPanel.Area is { } effects ? effects.Max.X + Margin : Portrait;
            foreach (var name in (ReadOnlySpan<GaugeName?>)[hud?.healthFlask.name, hud?.vitalityFlask.name, hud?.mindView.name])
                if (name != null) left = Math.Max(left, name.RightEnd + Margin);
            left += Canvas.Pixel; // a pixel more, since words are moved to whole pixels
        }
        if (top > lowest - SavedHeight)
        {
            right = Canvas.Screen.Max.X - Map - Canvas.Pixel;
            // on touch screens, the weapon is at the top too
            if (hud?.weaponWindowManager.Get<Rect>()!.Area is { } weapon && weapon.Min.Y > lowest) right = weapon.Min.X - Margin - Canvas.Pixel;
        }
        return Middles(width, left, right);
    }

    /// <summary>The same for words between two heights, clear also of what the HUD shows further down: tall vials, slots, touch controls.</summary>
    public static (float Left, float Right) Sides(float width, float top, float bottom)
    {
        var (left, right) = Sides(0, top);
        taken.Clear();
        GameplayUIView.Inst?.screen.AddTaken(taken);
        foreach (var it in taken)
        {
            if (it.Min.Y >= top || it.Max.Y <= bottom) continue;
            if (it.Centre.X < Canvas.Screen.Centre.X) left = Math.Max(left, it.Max.X + Margin);
            else right = Math.Min(right, it.Min.X - Margin);
        }
        return Middles(width, left, right);
    }

    /// <summary>Words that are too wide for the free space begin at its left edge.</summary>
    static (float Left, float Right) Middles(float width, float left, float right) => (left + width / 2, Math.Max(left, right - width) + width / 2);
}
