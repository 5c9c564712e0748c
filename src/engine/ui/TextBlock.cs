using System.Text;

namespace Engine;

/// <summary>A letter in its place: from the upper left corner of the text, y down, in units of the canvas.</summary>
/// <param name="Font">null for a letter of an installed font</param>
/// <param name="Size">of one pixel of the font; for an installed one, the height of the letter</param>
readonly record struct Letter(Font? Font, Glyph Glyph, int Code, Vector2 At, float Size, Colour? Colour);

/// <summary>A text broken into lines, with its colour marks read. Laid out anew only when something about it has changed.</summary>
sealed partial class TextBlock
{
    const string NeverFirst = "，。、；：？！）》」』】…"; // Chinese signs that must not begin a line
    const float ChineseSize = 1.4f; // how high a Chinese letter is, a capital being 1

    readonly List<(int FirstLetter, float Width)> lines = []; // those that are complete
    (string Text, Font Font, float Width, bool Wraps, float Align, float Spacing) laidOut; // what Lay was called with last

    // While the text is broken into lines. A letter is known by its place in Letters, a distance is measured from the left edge
    Vector2 pen; // where the next letter will stand
    int letterBefore; // the sign on the left of the pen; 0 for a space, or at the beginning of a line
    // The present line
    int lineStart; // its first letter
    float lineWidth; // without spaces at its end
    bool isWrapped; // whether it goes on with the paragraph of the line before
    // The last place where that line can be broken
    int nextStart; // the letter that would begin the next line
    float nextStartX; // where that letter stands now
    float widthBefore; // how wide the line would be without it

    public List<Letter> Letters { get; } = [];

    /// <summary>The width of the widest line.</summary>
    public float Width { get; private set; }
    public int LineCount => lines.Count;

    /// <param name="width">the room for each line</param>
    /// <param name="align">where lines lie that are shorter: 0 is left, 0.5 in the middle, 1 right</param>
    /// <param name="spacing">the distance from line to line; 1 is that of the font</param>
    public TextBlock Lay(string text, Font font, float width, bool wraps, float align, float spacing)
    {
        var wanted = (text, font, width, wraps, align, spacing);
        if (wanted == laidOut) return this;
        laidOut = wanted;
        Break(width);
        bool isCentred = align == 0.5f;
        if (wraps && isCentred && lines.Count > 1) Balance(width);
        Width = 0;
        foreach (var line in lines) Width = Math.Max(Width, line.Width);
        if (align > 0) Align(width, align);
        return this;
    }

    float LineHeight => laidOut.Font.LineHeight * laidOut.Spacing;

    /// <summary>Places all letters, and breaks lines that would be wider than this.</summary>
    void Break(float width)
    {
        string text = laidOut.Text;
        Letters.Clear();
        lines.Clear();
        colours.Clear();
        pen = default;
        StartParagraph();
        for (int i = 0; i < text.Length;)
        {
            if (text[i] == '<' && ReadMark(text, ref i)) continue;
            Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out int length);
            i += length;
            int letter = rune.Value;
            if (letter == '\r') continue;
            if (letter == '\n')
            {
                EndParagraph();
                pen = new(0, pen.Y + LineHeight);
                StartParagraph();
            }
            else if (letter is ' ' or '\u00A0' or '\t') AddSpace(letter);
            else
            {
                Add(letter);
                bool canBreak = nextStart > lineStart;
                if (laidOut.Wraps && lineWidth > width && canBreak) BreakLine();
            }
        }
        EndParagraph();
    }

    void StartParagraph()
    {
        lineStart = nextStart = Letters.Count;
        lineWidth = 0;
        letterBefore = 0;
        isWrapped = false;
    }

    void AddSpace(int space)
    {
        pen.X += laidOut.Font.Space * Canvas.Pixel * (space == '\t' ? 4 : 1);
        bool isAfterNumber = letterBefore is >= '0' and <= '9'; // a number stays with its unit
        if (space != '\u00A0' && !isAfterNumber) AllowBreak();
        letterBefore = 0;
    }

    /// <summary>Notes that the next letter may begin a line.</summary>
    void AllowBreak()
    {
        nextStart = Letters.Count;
        nextStartX = pen.X;
        widthBefore = lineWidth;
    }

    void Add(int letter)
    {
        var wanted = laidOut.Font;
        var found = wanted.Find(letter, out var glyph);
        float size = Canvas.Pixel, advance = glyph.Advance * Canvas.Pixel, gap = wanted.Gap * Canvas.Pixel;
        if (found == null) // only an installed font has the letter
        {
            size = MathF.Round(wanted.Capitals * ChineseSize);
            advance = InstalledFont.Chinese!.GetAdvance(letter, size);
            gap = 0;
        }
        // Chinese has no spaces: a line may break before and after each of its letters
        bool isBesideChinese = InstalledFont.IsFor(letter) || InstalledFont.IsFor(letterBefore);
        if (isBesideChinese && MayBeginLine(letter)) AllowBreak();
        if (found == wanted) pen.X += wanted.GetKerning(letterBefore, letter) * Canvas.Pixel; // a letter of another font has no pairs here
        Letters.Add(new(found, glyph, letter, pen, size, colours.Count > 0 ? colours[^1] : null));
        pen.X += advance;
        lineWidth = pen.X - gap;
        letterBefore = letter;
    }

    static bool MayBeginLine(int letter) => !NeverFirst.Contains((char)letter);

    /// <summary>Breaks the present line at the last place where it can be broken. The letters behind that begin the next line.</summary>
    void BreakLine()
    {
        lines.Add((lineStart, widthBefore));
        isWrapped = true;
        pen = new(pen.X - nextStartX, pen.Y + LineHeight);
        for (int i = nextStart; i < Letters.Count; i++) Place(i, new(Letters[i].At.X - nextStartX, pen.Y));
        lineStart = nextStart;
        lineWidth -= nextStartX;
    }

    /// <summary>Completes the last line of a paragraph. If a Chinese letter is alone there, the one before joins it, if it may begin a line.</summary>
    void EndParagraph()
    {
        int last = Letters.Count - 1;
        if (last > lineStart && !MayBeginLine(Letters[last].Code)) last--; // a full stop after the letter does not count
        bool isAlone = isWrapped && last == lineStart && InstalledFont.IsFor(Letters[last].Code);
        if (isAlone && InstalledFont.IsFor(Letters[last - 1].Code) && MayBeginLine(Letters[last - 1].Code)) FetchLetter();
        lines.Add((lineStart, lineWidth));
    }

    /// <summary>Moves the last letter of the line before to the beginning of this one.</summary>
    void FetchLetter()
    {
        var (startBefore, lineWidthBefore) = lines[^1];
        int fetched = lineStart - 1;
        float fetchedX = Letters[fetched].At.X, fetchedWidth = lineWidthBefore - fetchedX;
        lines[^1] = (startBefore, fetchedX);
        for (int i = lineStart; i < Letters.Count; i++) Place(i, Letters[i].At + new Vector2(fetchedWidth, 0));
        Place(fetched, new(0, pen.Y));
        lineStart = fetched;
        lineWidth += fetchedWidth;
    }

    void Place(int letter, Vector2 at) => Letters[letter] = Letters[letter] with { At = at };

    /// <summary>Makes the lines about equally long: it breaks them at the least width that needs no further line.</summary>
    void Balance(float width)
    {
        int count = lines.Count;
        float tooNarrow = 0, wideEnough = width;
        while (wideEnough - tooNarrow > Canvas.Pixel)
        {
            float middle = (tooNarrow + wideEnough) / 2;
            Break(middle);
            if (lines.Count > count) tooNarrow = middle;
            else wideEnough = middle;
        }
        Break(wideEnough);
    }

    /// <summary>Moves each line to the right by this part of the room that it leaves, in whole pixels.</summary>
    void Align(float width, float align)
    {
        for (int line = 0; line < lines.Count; line++)
        {
            float shift = MathF.Floor((width - lines[line].Width) * align / Canvas.Pixel) * Canvas.Pixel;
            int end = line + 1 < lines.Count ? lines[line + 1].FirstLetter : Letters.Count;
            for (int i = lines[line].FirstLetter; i < end; i++) Place(i, Letters[i].At + new Vector2(shift, 0));
        }
    }
}
