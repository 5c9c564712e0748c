using System.Diagnostics;
using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>A rectangle of an atlas, from 0 to 1: left, top, width, height.</summary>
readonly record struct Piece(Atlas Atlas, Vector4 Source)
{
    /// <summary>A part of this piece, from 0 to 1 of its sides.</summary>
    public Piece Part(float left, float top, float width, float height) =>
        this with { Source = new(Source.X + Source.Z * left, Source.Y + Source.W * top, Source.Z * width, Source.W * height) };
}

/// <summary>
/// All pictures and letters, side by side on a few large textures, so that a room takes few draw calls, and so does the interface. A sheet is read in
/// the background as soon as a template names it, and is put on an atlas when there is time, or when it is first drawn. Each scene has atlases of its
/// own; until they are filled, pictures are also drawn from those of the last scene.
/// </summary>
sealed class Atlases(GraphicsDevice device)
{
    /// <summary>Where a picture lies on an atlas.</summary>
    /// <param name="IsMissing">whether a placeholder lies there, which stands for every part of the picture</param>
    sealed record Place(Atlas Atlas, Vector2 Corner, bool IsMissing = false)
    {
        /// <summary>A part of the picture, in its pixels.</summary>
        public Piece Cut(int x, int y, int width, int height)
        {
            Vector4 pixels = IsMissing ? new(Corner, Placeholder, Placeholder) : new(Corner.X + x, Corner.Y + y, width, height);
            return new(Atlas, pixels / Atlas.Extent);
        }
    }

    /// <summary>A picture that is read in the background, or at once if it has to be drawn before that.</summary>
    sealed class Entry(string path)
    {
        public string Path { get; } = path;

        /// <summary>The picture in memory, until it has a place on an atlas.</summary>
        public Lazy<Picture>? Picture { get; set; } = new(() => Desktop.Picture.Read(path));
        public Place? Place { get; set; }
        public bool IsRead => reading is { IsCompleted: true };

        Task? reading;

        public void Read() => reading ??= reader.StartNew(() => { _ = Picture?.Value; });
    }

    const int Width = 2048, Height = 2048; // pixels of an atlas, unless a picture is larger
    const int Placeholder = 32; // pixels of each side of the picture that stands for a missing one
    const int Ahead = 2; // pictures that are read already and have no place yet: more would take much memory
    const double Patience = 6; // milliseconds of each frame in which pictures may be put on atlases
    const double CoveredPatience = 50; // milliseconds behind a loading screen, where a slow graphics card draws few frames

    // PERF: one picture after the other, since reading takes several times their memory
    static readonly TaskFactory reader = new(new ConcurrentExclusiveSchedulerPair().ExclusiveScheduler);

    readonly Dictionary<string, Entry> sheets = [], fonts = []; // the pictures that this scene has asked for, by name
    readonly Dictionary<(int Letter, int Size), (Piece Piece, Vector2 Corner, Vector2 Size)> letters = [];
    readonly List<Entry> waiting = []; // those of them that have no place on an atlas yet
    readonly List<Atlas> atlases = [], formerAtlases = []; // of this scene, and of the last one
    readonly Dictionary<string, Place> former = []; // places on the last scene's atlases, by path
    readonly HashSet<Atlas> formerInUse = []; // former atlases from which this frame was drawn
    Piece? dot; // see Dot
    int scene; // the number of the one that all this belongs to
    bool isFilling; // until all pictures of a new scene have their places

    public bool IsReady => waiting.Count == 0 && Sheet.Wanted.Count == 0; // whether all that templates have named has its place
    public Piece Dot => dot ??= Put(new Picture(3, 3, _ => uint.MaxValue)).Cut(1, 1, 1, 1); // one white pixel

    /// <summary>Tells whether a sprite can be drawn at once. If not, begins to read it, for one of the next frames.</summary>
    public bool Has(Sprite sprite)
    {
        var entry = GetEntry(sheets, "pictures", sprite.Sheet);
        return entry.Place != null || former.ContainsKey(entry.Path);
    }

    public Piece Find(Sprite sprite) => Find(sheets, "pictures", sprite.Sheet).Cut(sprite.X, sprite.Y, sprite.Width, sprite.Height);

    public Piece Find(Font font, in Glyph glyph) => Find(fonts, "fonts", font.Name).Cut(glyph.X, glyph.Y, glyph.Width, glyph.Height);

    /// <summary>Finds a letter of an installed font, and where it lies from the start of its line, in pixels, y down.</summary>
    public (Piece Piece, Vector2 Corner, Vector2 Size) Find(int letter, int size)
    {
        if (letters.TryGetValue((letter, size), out var found)) return found;
        var (opacity, left, top, width, height) = InstalledFont.Chinese!.Draw(letter, size);
        var piece = opacity.Length == 0 ? Dot : Put(new Picture(width + 2, height + 2, ColourAt)).Cut(1, 1, width, height);
        return letters[(letter, size)] = (piece, new(left, top), new(width, height));

        // white, with a transparent edge of one pixel, or a letter that is shrunk would show a line of its neighbour
        uint ColourAt(int i)
        {
            const uint White = 0xffffff;
            var (y, x) = Math.DivRem(i, width + 2);
            bool isEdge = x == 0 || x > width || y == 0 || y > height;
            return isEdge ? White : (uint)opacity[(y - 1) * width + x - 1] << 24 | White;
        }
    }

    /// <summary>Once a frame: begins to read what templates have named since, and puts on their atlases what has been read.</summary>
    public void Prepare()
    {
        if (scene != Scene.Number) BeginScene();
        else if (former.Count > 0) FreeUnusedAtlases();
        if (Sheet.Wanted.Count > 0) AskForWanted();
        if (waiting.Count == 0) return;
        FillAtlases();
        if (waiting.Count > 0 || !isFilling) return;
        isFilling = false;
        former.Clear();
        FreeUnusedAtlases();
        FreedMemory.Collect(); // reading pictures leaves much garbage
    }

    /// <summary>PERF: asks for the large ones first, since small ones fit between them: otherwise a zone takes ten atlases instead of seven.</summary>
    void AskForWanted()
    {
        foreach (string sheet in Sheet.Wanted.OrderByDescending(SizeOf)) GetEntry(sheets, "pictures", sheet);
        Sheet.Wanted.Clear();

        static long SizeOf(string sheet) => new FileInfo(Assets.FullPath($"pictures/{sheet}.png")) is { Exists: true } file ? file.Length : 0;
    }

    /// <summary>Puts waiting pictures on atlases, until there are no more or this frame has no more time for it.</summary>
    void FillAtlases()
    {
        long start = Stopwatch.GetTimestamp();
        bool isCovered = Canvas.Cover != null;
        double patience = isCovered ? CoveredPatience : Patience;
        while (waiting.Count > 0 && Stopwatch.GetElapsedTime(start).TotalMilliseconds < patience)
        {
            ReadNext();
            if (waiting.Find(it => it.IsRead) is { } read) Put(read);
            else if (isCovered) Thread.Sleep(1);
            else break;
        }
        ReadNext(); // goes on until the next frame

        void ReadNext()
        {
            foreach (var entry in waiting.Take(Ahead)) entry.Read();
        }
    }

    /// <summary>Where a picture is now. One that has no place yet, neither here nor on an atlas of the last scene, gets it at once.</summary>
    Place Find(Dictionary<string, Entry> known, string folder, string name)
    {
        var entry = GetEntry(known, folder, name);
        if (entry.Place is { } place) return place;
        if (!former.TryGetValue(entry.Path, out place)) return Put(entry);
        formerInUse.Add(place.Atlas);
        return place;
    }

    /// <summary>The entry of a picture. A new one waits for its place.</summary>
    Entry GetEntry(Dictionary<string, Entry> known, string folder, string name)
    {
        if (known.TryGetValue(name, out var entry)) return entry;
        entry = new($"{folder}/{name}");
        known[name] = entry;
        waiting.Add(entry);
        return entry;
    }

    Place Put(Entry entry)
    {
        waiting.Remove(entry);
        try
        {
            entry.Place = Put(entry.Picture!.Value);
        }
        catch (Exception e)
        {
            Log.Error($"The picture {Assets.FullPath($"{entry.Path}.png")} cannot be read: {e.Message}");
            entry.Place = Put(Picture.Checkers(Placeholder)) with { IsMissing = true };
        }
        entry.Picture = null;
        return entry.Place;
    }

    Place Put(Picture picture)
    {
        using var disposed = picture; // once it is on an atlas
        var atlas = atlases.Find(it => it.HasRoom(picture) && it.Palette.HasRoom(picture)) ?? AddAtlas(picture);
        atlas.Palette.Add(picture);
        return new(atlas, atlas.Put(picture));
    }

    Atlas AddAtlas(Picture picture)
    {
        var palette = atlases.Find(it => it.Palette.HasRoom(picture))?.Palette ?? new(device); // PERF: atlases with one palette are drawn in one call
        Atlas atlas = new(device, palette, Math.Max(Width, picture.Width), Math.Max(Height, picture.Height));
        atlases.Add(atlas);
        return atlas;
    }

    /// <summary>Frees the atlases of the last scene from which nothing was drawn in the last frame.</summary>
    void FreeUnusedAtlases()
    {
        foreach (var atlas in formerAtlases)
            if (!formerInUse.Contains(atlas)) atlas.Dispose();
        foreach (var (path, place) in former)
            if (!formerInUse.Contains(place.Atlas)) former.Remove(path);
        formerAtlases.RemoveAll(it => !formerInUse.Contains(it));
        formerInUse.Clear();
    }

    /// <summary>Forgets all pictures. Those of the last scene are still drawn from its atlases, until the new scene's are filled.</summary>
    void BeginScene()
    {
        isFilling = sheets.Count > 0; // the first scene has no earlier pictures to free
        if (isFilling) FreedMemory.Trim(); // otherwise the last scene's memory would still be taken while this one is built
        scene = Scene.Number;
        foreach (var entry in waiting) entry.Picture = null; // frees what was read and has no place; the rest is never read
        foreach (var entry in sheets.Values.Concat(fonts.Values))
            if (entry.Place != null) former[entry.Path] = entry.Place;
        formerAtlases.AddRange(atlases);
        atlases.Clear();
        waiting.Clear();
        sheets.Clear();
        fonts.Clear();
        letters.Clear();
        dot = null;
    }
}
