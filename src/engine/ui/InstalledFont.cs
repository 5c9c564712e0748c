using StbTrueTypeSharp;

namespace Engine;

/// <summary>A font of the player's machine, for the thousands of Chinese letters that the game does not bring along.</summary>
sealed unsafe class InstalledFont
{
    const int Sample = '们'; // in no font that knows Japanese alone

    /// <summary>Parts of the file names of fonts with Chinese letters, the best to read first.</summary>
    static readonly string[] Names =
        ["msyh", "NotoSansCJK", "NotoSansSC", "SourceHanSans", "PingFang", "Hiragino Sans GB", "STHeiti", "Deng", "wqy",
            "DroidSansFallback", "simhei", "simsun", "Songti", "uming", "ukai", "unifont"];

    static readonly Lazy<InstalledFont?> chinese = new(Search);

    readonly StbTrueType.stbtt_fontinfo font;
    readonly Dictionary<int, int> glyphs = []; // for each letter, the number of its picture in the font; 0 if there is none

    /// <summary>The font with Chinese letters, looked for when it is first needed; null when there is none.</summary>
    public static InstalledFont? Chinese => chinese.Value;

    InstalledFont(byte[] file)
    {
        int start;
        fixed (byte* data = file) start = StbTrueType.stbtt_GetFontOffsetForIndex(data, 0); // a file may hold several fonts
        font = StbTrueType.CreateFont(file, Math.Max(0, start)) ?? throw new InvalidDataException("no font");
    }

    /// <summary>Tells whether a letter is Chinese, or a sign of Chinese texts.</summary>
    public static bool IsFor(int letter) =>
        letter is >= 0x2E80 and < 0xD7FF or >= 0xF900 and < 0xFB00 or >= 0xFE30 and < 0xFE50 or >= 0xFF00 and < 0xFFF0 or >= 0x20000;

    public bool Has(int letter) => GetGlyph(letter) != 0;

    /// <param name="size">the height and width of a Chinese letter</param>
    public float GetAdvance(int letter, float size)
    {
        int advance, bearing;
        StbTrueType.stbtt_GetGlyphHMetrics(font, GetGlyph(letter), &advance, &bearing);
        return advance * StbTrueType.stbtt_ScaleForMappingEmToPixels(font, size);
    }

    /// <summary>The opacity of each pixel of a letter, and where it lies from the start of the line, y down from the baseline.</summary>
    public (byte[] Pixels, int X, int Y, int Width, int Height) Draw(int letter, float size)
    {
        float scale = StbTrueType.stbtt_ScaleForMappingEmToPixels(font, size);
        int left, top, right, bottom, glyph = GetGlyph(letter);
        StbTrueType.stbtt_GetGlyphBitmapBox(font, glyph, scale, scale, &left, &top, &right, &bottom);
        int width = right - left, height = bottom - top;
        var pixels = new byte[width * height];
        fixed (byte* first = pixels) // null if there are none
            if (first != null) StbTrueType.stbtt_MakeGlyphBitmap(font, first, width, height, width, scale, scale, glyph);
        return (pixels, left, top, width, height);
    }

    int GetGlyph(int letter) => glyphs.TryGetValue(letter, out int glyph) ? glyph : glyphs[letter] = StbTrueType.stbtt_FindGlyphIndex(font, letter);

    /// <summary>Tries the fonts of the machine in the order of `Names`, until one has Chinese letters.</summary>
    static InstalledFont? Search()
    {
        var options = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        const string FontFiles = "*.?t?"; // *.ttf, *.ttc and *.otf
        var found = Folders().Where(Directory.Exists).SelectMany(it => Directory.EnumerateFiles(it, FontFiles, options));
        string[] files = [.. found.Order(StringComparer.Ordinal)];
        foreach (string name in Names)
            foreach (string file in files)
            {
                if (!Path.GetFileName(file).Contains(name, StringComparison.OrdinalIgnoreCase)) continue;
                try
                {
                    var font = new InstalledFont(File.ReadAllBytes(file));
                    if (font.Has(Sample)) return font;
                }
                catch (Exception e)
                {
                    Log.Message($"{Path.GetFileName(file)} cannot be used: {e.Message}");
                }
            }
        return null;
    }

    /// <summary>Where systems keep their fonts, and where players install their own.</summary>
    static string[] Folders()
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        string local = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData);
        return
        [
            Environment.GetFolderPath(Environment.SpecialFolder.Fonts), Path.Combine(local, "fonts"), Path.Combine(local, "Microsoft/Windows/Fonts"),
            Path.Combine(home, ".fonts"), "/usr/share/fonts", "/usr/local/share/fonts", "/System/Library/Fonts", "/Library/Fonts",
        ];
    }
}
