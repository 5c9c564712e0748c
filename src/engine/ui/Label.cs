namespace Engine;

/// <summary>A text in the game's letters, from the top of the capitals down. Colours are marked as "&lt;color=#f5cb50>gold&lt;/color>".</summary>
public sealed class Label : Graphic, IContent
{
    // Each keeps its last layout
    readonly TextBlock block = new(); // the text as it is drawn
    readonly TextBlock line = new(); // without line breaks

    public string Text { get; set => Canvas.Set(ref field, value ?? ""); } = "";
    public Font Font { get; set => Canvas.Set(ref field, value); } = Font.Text;

    public float LineSpacing { get; set => Canvas.Set(ref field, value); } = 1;

    /// <summary>(0, 1) is the upper left corner of the rectangle, (0.5, 0.5) its middle.</summary>
    public Vector2 Align { get; set => Canvas.Set(ref field, value); } = new(0, 1);

    /// <summary>Breaks lines where the rectangle ends.</summary>
    public bool Wraps { get; set => Canvas.Set(ref field, value); } = true;

    /// <summary>Changes to the smaller font for texts if the text does not fit otherwise.</summary>
    public bool ShrinksToFit { get; set => Canvas.Set(ref field, value); }

    /// <summary>The colour of a shadow, one pixel to the right and below, for words that stand over the world.</summary>
    public Colour Shadow { get; set; } = Colour.Clear;

    /// <summary>Draws the shadow on all sides, so that the words can be read on any background.</summary>
    public bool HasOutline { get; set; }

    /// <summary>How many letters are seen yet, when a text appears letter by letter without its lines jumping.</summary>
    public int VisibleLetters { get; set; } = int.MaxValue;

    public int LetterCount => LayOut(out _).Count;

    /// <summary>The width of the text without line breaks.</summary>
    public float PreferredWidth => line.Lay(Text, Font, width: 0, wraps: false, align: 0, LineSpacing).Width;

    /// <summary>The height that the text needs at the present width.</summary>
    public float PreferredHeight => GetPreferredHeight(Rect.Width);

    /// <summary>The height without the space below the last line, for a frame that is drawn closely around the words.</summary>
    public float InkHeight => PreferredHeight - Font.LineHeight + Font.Capitals;

    /// <summary>The width of the longest line.</summary>
    public float InkWidth => Lay(Font, Rect.Width).Width;

    public float GetPreferredHeight(float width) => Text == "" ? 0 : Lay(Font, width).LineCount * Font.LineHeight * LineSpacing;

    /// <summary>The letters as they are drawn.</summary>
    /// <param name="top">how far below the upper edge of the rectangle the text begins</param>
    internal List<Letter> LayOut(out float top)
    {
        var font = Font;
        var room = Rect.Extent;
        var laidOut = Lay(font, room.X);
        bool isTooLarge = laidOut.Width > room.X || Height() > room.Y;
        if (isTooLarge && ShrinksToFit && font != Font.Text)
        {
            font = Font.Text;
            laidOut = Lay(font, room.X);
        }
        top = MathF.Floor((room.Y - Height()) * (1 - Align.Y) / Canvas.Pixel) * Canvas.Pixel;
        return laidOut.Letters;

        float Height() => (laidOut.LineCount - 1) * font.LineHeight * LineSpacing + font.Capitals;
    }

    TextBlock Lay(Font font, float width) => block.Lay(Text, font, width, Wraps, Align.X, LineSpacing);
}
