namespace Engine;

/// <summary>A sprite, or a plain colour.</summary>
public sealed class Image : Graphic, IContent
{
    public Image() => TakesPointer = true;

    public Sprite? Sprite { get; set => Canvas.Set(ref field, value); }

    /// <summary>Pixels at each side of the sprite that keep their size when the rest is stretched.</summary>
    public int Border { get; set; }

    /// <summary>How much is shown, from 0 to 1.</summary>
    public float Fill { get; set => field = value >= 0 ? Math.Min(value, 1) : 0; } = 1;

    /// <summary>Whether that part is on the left; otherwise it is below.</summary>
    public bool FillsFromLeft { get; set; }

    /// <summary>Draws the sprite as large as the rectangle allows without changing its shape.</summary>
    public bool KeepsShape { get; set; }

    /// <summary>Draws it without its colours, for something that is not available.</summary>
    public bool IsGrey { get; set; }
    public bool IsMirrored { get; set; }

    float IContent.PreferredWidth => (Sprite?.Width ?? 0) * Canvas.Pixel;
    float IContent.GetPreferredHeight(float width) => (Sprite?.Height ?? 0) * Canvas.Pixel;
}
