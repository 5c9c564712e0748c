using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>A rectangle of a page, from 0 to 1: left, top, width, height.</summary>
readonly record struct Piece(Page Page, Vector4 Source)
{
    /// <summary>From 0 to 1 of this one.</summary>
    public Piece Part(float left, float top, float width, float height) =>
        this with { Source = new(Source.X + Source.Z * left, Source.Y + Source.W * top, Source.Z * width, Source.W * height) };
}

/// <summary>
/// All pictures and letters, side by side on a few large textures, so that a room takes few draw calls, and so does the interface. A sheet is read in
/// the background as soon as a template names it, and is put on a page when there is time, or when it is first drawn.
/// </summary>
sealed class Pages(GraphicsDevice device)
{
    /// <summary>Where a picture lies.</summary>
    sealed record Place(Page Page, Vector2 Corner, bool IsMissing = false)
    {
        public Piece Cut(int x, int y, int width, int height) =>
            new(Page, (IsMissing ? new(Corner, Placeholder, Placeholder) : new Vector4(Corner.X + x, Corner.Y + y, width, height)) / Page.Extent);
    }

    /// <summary>A picture that is read in the background, or at once by whoever cannot wait.</summary>
    sealed class Entry
    {
        public Entry(string path)
        {
            Picture = new(() => Desktop.Picture.Read(path));
            Reading = reader.StartNew(() => { _ = Picture?.Value; });
        }

        /// <summary>Until it has a place.</summary>
        public Lazy<Picture>? Picture { get; set; }
        public Place? Place { get; set; }
        public Task Reading { get; }
    }

    const int Width = 2048, Height = 1152, Placeholder = 32;

    // PERF: one picture after the other, since reading takes several times their memory
    static readonly TaskFactory reader = new(new ConcurrentExclusiveSchedulerPair().ExclusiveScheduler);

    readonly Dictionary<string, Entry> sheets = [], cuts = [];
    readonly Dictionary<(int Letter, int Size), (Piece Piece, Vector4 Area)> letters = [];
    readonly List<Page> pages = [];
    Piece? dot;
    int scene;
    bool isSettled;

    /// <summary>One white pixel.</summary>
    public Piece Dot => dot ??= Put(new(3, 3, [.. Enumerable.Repeat((byte)255, 4 * 9)])).Cut(1, 1, 1, 1);

    public Piece Find(Sprite sprite) => Find(sheets, "pictures", sprite.Sheet).Cut(sprite.X, sprite.Y, sprite.Width, sprite.Height);

    public Piece Find(Font cut, in Glyph glyph) => Find(cuts, "fonts", cut.Name).Cut(glyph.X, glyph.Y, glyph.Width, glyph.Height);

    /// <summary>A letter of an installed font, and its place in pixels from the start of its line, y down from the baseline: left, top, width, height.</summary>
    public (Piece Piece, Vector4 Area) Find(int letter, int size)
    {
        if (letters.TryGetValue((letter, size), out var found)) return found;
        var (opacity, left, top, width, height) = InstalledFont.Chinese!.Draw(letter, size);
        var piece = opacity.Length == 0 ? Dot : Put(new(width, height, [.. opacity.SelectMany(it => new byte[] { 255, 255, 255, it })])).Cut(0, 0, width, height);
        return letters[(letter, size)] = (piece, new(left, top, width, height));
    }

    /// <summary>Once a frame: begins to read what templates have named since, and puts on their pages what has been read.</summary>
    public void Prepare()
    {
        if (scene != Scene.Number) Forget();
        foreach (string sheet in Sheet.Wanted) Read(sheets, "pictures", sheet);
        Sheet.Wanted.Clear();
        bool isReading = false;
        foreach (var (sheet, entry) in sheets)
        {
            if (entry.Reading.IsCompleted) Find(sheets, "pictures", sheet);
            isReading |= entry.Place == null;
        }
        if (isReading || isSettled) return;
        isSettled = true;
        GC.Collect(); // reading left much behind, and the old scene too
    }

    static Entry Read(Dictionary<string, Entry> known, string folder, string name) =>
        known.TryGetValue(name, out var entry) ? entry : known[name] = new($"{folder}/{name}");

    Place Find(Dictionary<string, Entry> all, string folder, string name)
    {
        var entry = Read(all, folder, name);
        if (entry.Place is { } known) return known;
        try
        {
            entry.Place = Put(entry.Picture!.Value);
        }
        catch (Exception e)
        {
            Log.Error($"The picture {Assets.FullPath($"{folder}/{name}.png")} cannot be read: {e.Message}");
            entry.Place = Put(Picture.Checkers(Placeholder)) with { IsMissing = true };
        }
        entry.Picture = null;
        return entry.Place;
    }

    Place Put(Picture picture)
    {
        foreach (var page in pages)
            if (page.Put(picture) is { } corner) return new(page, corner);
        pages.Add(new(device, Math.Max(Width, picture.Width), Math.Max(Height, picture.Height)));
        return Put(picture);
    }

    /// <summary>The pictures of the last scene make room for those of the next.</summary>
    void Forget()
    {
        (scene, isSettled) = (Scene.Number, false);
        foreach (var sheet in sheets.Values) sheet.Picture = null; // what was not read yet never will be
        foreach (var page in pages) page.Dispose();
        pages.Clear();
        sheets.Clear();
        cuts.Clear();
        letters.Clear();
        dot = null;
    }
}
