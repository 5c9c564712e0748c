using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>A letter in its place: from the upper left corner of the text, y down, in units of the canvas.</summary>
/// <param name="Font">null for a letter of an installed font</param>
/// <param name="Size">of one pixel of the font; for an installed one, the height of the letter</param>
readonly record struct Letter(Font? Font, Glyph Glyph, int Code, Vector2 At, float Size, Colour? Colour);

/// <summary>A text broken into lines, with its colour marks read. Laid out anew only when something about it has changed.</summary>
sealed class TextBlock
{
    const string NeverFirst = "，。、；：？！）》」』】…"; // Chinese signs that must not begin a line
    const float ChineseSize = 1.4f; // how high a Chinese letter is, a capital being 1

    readonly List<(int First, float Width)> lines = [];
    readonly List<Colour> colours = [];
    (string Text, Font Font, float Width, bool Wraps, float Align, float Spacing) laidOut;

    // The next ones are only used while the text is laid out
    Vector2 pen; // where the next letter stands
    int first; // the letter that begins the present line
    float end; // where that line ends
    int breakAt; // the letter before which that line can be broken
    float breakEnd, breakStart; // where the line would end then, and where that letter stands
    int before; // the letter before the next one; 0 for none, or a space
    bool isWrapped; // whether the present line goes on from the one before

    public List<Letter> Letters { get; } = [];
    public float Width { get; private set; }
    public int LineCount => lines.Count;

    public TextBlock Lay(string text, Font font, float width, bool wraps, float align, float spacing)
    {
        var wanted = (text, font, width, wraps, align, spacing);
        if (wanted == laidOut) return this;
        laidOut = wanted;
        Break(width);
        if (wraps && align == 0.5f && lines.Count > 1) Balance(width);
        Width = 0;
        foreach (var line in lines) Width = Math.Max(Width, line.Width);
        if (align > 0) Align(width, align);
        return this;
    }

    float LineHeight => laidOut.Font.LineHeight * laidOut.Spacing;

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

    void Break(float width)
    {
        string text = laidOut.Text;
        Letters.Clear();
        lines.Clear();
        colours.Clear();
        pen = default;
        end = breakEnd = breakStart = 0;
        first = breakAt = before = 0;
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
                if (laidOut.Wraps && end > width && breakAt > first) Wrap();
            }
        }
        FinishParagraph();
    }

    void EndLine()
    {
        FinishParagraph();
        first = Letters.Count;
        breakAt = Letters.Count;
        before = 0;
        end = 0;
        pen = new(0, pen.Y + LineHeight);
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
        breakEnd = end;
        breakStart = pen.X;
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
        if ((InstalledFont.IsFor(letter) || InstalledFont.IsFor(before)) && !NeverFirst.Contains((char)letter)) BreakHere();
        if (found == font) pen.X += font.GetKerning(before, letter) * Canvas.Pixel;
        Letters.Add(new(found, glyph, letter, pen, size, colours.Count > 0 ? colours[^1] : null));
        pen.X += advance;
        end = pen.X - gap;
        before = letter;
    }

    /// <summary>Moves all letters since the last gap to the next line.</summary>
    void Wrap()
    {
        lines.Add((first, breakEnd));
        isWrapped = true;
        pen = new(pen.X - breakStart, pen.Y + LineHeight);
        for (int moved = breakAt; moved < Letters.Count; moved++) Letters[moved] = Letters[moved] with { At = new(Letters[moved].At.X - breakStart, pen.Y) };
        first = breakAt;
        end -= breakStart;
    }

    /// <summary>Ends the last line of a paragraph. If a Chinese letter is alone there, the one before joins it, unless that may not begin a line.</summary>
    void FinishParagraph()
    {
        int last = Letters.Count - 1;
        if (last > first && NeverFirst.Contains((char)Letters[last].Code)) last--; // a full stop after the letter does not count
        bool isAlone = isWrapped && last == first && InstalledFont.IsFor(Letters[first].Code);
        if (isAlone && InstalledFont.IsFor(Letters[first - 1].Code) && !NeverFirst.Contains((char)Letters[first - 1].Code)) FetchLetter();
        lines.Add((first, end));
        isWrapped = false;
    }

    /// <summary>Moves the last letter of the line before to the beginning of this one.</summary>
    void FetchLetter()
    {
        var (start, lineEnd) = lines[^1];
        float place = Letters[first - 1].At.X, width = lineEnd - place;
        lines[^1] = (start, place);
        for (int i = first; i < Letters.Count; i++) Letters[i] = Letters[i] with { At = Letters[i].At + new Vector2(width, 0) };
        first--;
        Letters[first] = Letters[first] with { At = new(0, pen.Y) };
        end += width;
    }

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

    /// <summary>Reads "&lt;color=#ff8800>", "&lt;color=red>" and "&lt;/color>", and leaves out marks for slanted and bold. All else is text.</summary>
    bool ReadMark(string text, ref int at)
    {
        int end = text.IndexOf('>', at);
        if (end < 0) return false;
        var mark = text.AsSpan(at + 1, end - at - 1);
        if (mark is "/color")
        {
            if (colours.Count > 0) colours.RemoveAt(colours.Count - 1);
        }
        else if (mark.StartsWith("color=")) colours.Add(ReadColour(mark[6..].Trim('"')));
        else if (mark is not ("i" or "/i" or "b" or "/b")) return false;
        at = end + 1;
        return true;
    }

    static Colour ReadColour(ReadOnlySpan<char> name)
    {
        if (name.StartsWith("#") && uint.TryParse(name[1..], NumberStyles.HexNumber, null, out uint number))
            return Colour.FromHex(name.Length > 7 ? number >> 8 : number); // the last two of eight digits would be the opacity
        return name switch
        {
            "red" => Colour.FromHex(0xcb4a48),
            "green" => Colour.FromHex(0x9bb04c),
            "blue" => Colour.FromHex(0x5b8fd0),
            "yellow" => Colour.FromHex(0xf5cb50),
            "orange" => Colour.FromHex(0xe8843a),
            "grey" or "gray" => Colour.FromHex(0x8d7a70),
            "black" => Colour.Black,
            _ => Colour.White,
        };
    }
}
