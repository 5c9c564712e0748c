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

    readonly List<(int First, float Width)> lines = [];
    (string Text, Font Font, float Width, bool Wraps, float Align, float Spacing) laidOut;

    // Only used while the text is broken into lines. Letters are known by their place in the list
    Vector2 pen; // where the next letter will stand
    int before; // what the letter before it is; 0 for none, or a space
    int lineStart; // the letter that begins the present line
    float lineEnd; // how far that line reaches
    bool isWrapped; // whether it goes on from the one before
    int breakAt; // the letter before which it can be broken
    float breakStart, breakEnd; // where that letter stands, and how far the line reaches without it

    public List<Letter> Letters { get; } = [];
    public float Width { get; private set; }
    public int LineCount => lines.Count;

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
        lineEnd = breakStart = breakEnd = 0;
        lineStart = breakAt = before = 0;
        isWrapped = false;
        for (int i = 0; i < text.Length;)
        {
            if (text[i] == '<' && ReadMark(text, ref i)) continue;
            Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out int length);
            i += length;
            if (rune.Value == '\r') continue;
            if (rune.Value == '\n') EndLine();
            else if (rune.Value is ' ' or '\u00A0' or '\t') AddSpace(rune.Value);
            else
            {
                Add(rune.Value);
                if (laidOut.Wraps && lineEnd > width && breakAt > lineStart) Wrap();
            }
        }
        FinishParagraph();
    }

    void EndLine()
    {
        FinishParagraph();
        pen = new(0, pen.Y + LineHeight);
        before = 0;
        lineStart = breakAt = Letters.Count;
        lineEnd = 0;
    }

    void AddSpace(int letter)
    {
        pen.X += laidOut.Font.Space * Canvas.Pixel * (letter == '\t' ? 4 : 1);
        if (letter != '\u00A0' && before is < '0' or > '9') BreakHere(); // a number stays with its unit
        before = 0;
    }

    /// <summary>Notes that the next letter may begin a line.</summary>
    void BreakHere()
    {
        breakAt = Letters.Count;
        breakStart = pen.X;
        breakEnd = lineEnd;
    }

    void Add(int letter)
    {
        var font = laidOut.Font;
        var found = font.Find(letter, out var glyph);
        float size = Canvas.Pixel, advance = glyph.Advance * Canvas.Pixel, gap = font.Gap * Canvas.Pixel;
        if (found == null)
        {
            size = MathF.Round(font.Capitals * ChineseSize);
            advance = InstalledFont.Chinese!.GetAdvance(letter, size);
            gap = 0;
        }
        bool isByChinese = InstalledFont.IsFor(letter) || InstalledFont.IsFor(before); // there are no spaces between these
        if (isByChinese && MayBeginLine(letter)) BreakHere();
        if (found == font) pen.X += font.GetKerning(before, letter) * Canvas.Pixel;
        Letters.Add(new(found, glyph, letter, pen, size, colours.Count > 0 ? colours[^1] : null));
        pen.X += advance;
        lineEnd = pen.X - gap;
        before = letter;
    }

    static bool MayBeginLine(int letter) => !NeverFirst.Contains((char)letter);

    /// <summary>Breaks the present line: what follows its last break goes to the next one.</summary>
    void Wrap()
    {
        lines.Add((lineStart, breakEnd));
        isWrapped = true;
        pen = new(pen.X - breakStart, pen.Y + LineHeight);
        for (int moved = breakAt; moved < Letters.Count; moved++) Letters[moved] = Letters[moved] with { At = new(Letters[moved].At.X - breakStart, pen.Y) };
        lineStart = breakAt;
        lineEnd -= breakStart;
    }

    /// <summary>Ends the last line of a paragraph. If a Chinese letter is alone there, the one before joins it, unless that may not begin a line.</summary>
    void FinishParagraph()
    {
        int last = Letters.Count - 1;
        if (last > lineStart && !MayBeginLine(Letters[last].Code)) last--; // a full stop after the letter does not count
        bool isAlone = isWrapped && last == lineStart && InstalledFont.IsFor(Letters[last].Code);
        if (isAlone && InstalledFont.IsFor(Letters[last - 1].Code) && MayBeginLine(Letters[last - 1].Code)) FetchLetter();
        lines.Add((lineStart, lineEnd));
        isWrapped = false;
    }

    /// <summary>Moves the last letter of the line before to the beginning of this one.</summary>
    void FetchLetter()
    {
        var (startBefore, endBefore) = lines[^1];
        float place = Letters[lineStart - 1].At.X, width = endBefore - place;
        lines[^1] = (startBefore, place);
        for (int i = lineStart; i < Letters.Count; i++) Letters[i] = Letters[i] with { At = Letters[i].At + new Vector2(width, 0) };
        lineStart--;
        Letters[lineStart] = Letters[lineStart] with { At = new(0, pen.Y) };
        lineEnd += width;
    }

    /// <summary>Makes centred lines about equally long: it finds the least width that needs no further line.</summary>
    void Balance(float width)
    {
        int count = lines.Count;
        for (float narrow = 0; width - narrow > Canvas.Pixel;)
        {
            float middle = (narrow + width) / 2;
            Break(middle);
            if (lines.Count > count) narrow = middle;
            else width = middle;
        }
        Break(width);
    }

    /// <summary>Moves each line to the right by its part of the free width: 0.5 centres it.</summary>
    void Align(float width, float align)
    {
        for (int line = 0; line < lines.Count; line++)
        {
            float shift = MathF.Floor((width - lines[line].Width) * align / Canvas.Pixel) * Canvas.Pixel;
            int next = line + 1 < lines.Count ? lines[line + 1].First : Letters.Count;
            for (int i = lines[line].First; i < next; i++)
                Letters[i] = Letters[i] with { At = Letters[i].At + new Vector2(shift, 0) };
        }
    }
}
