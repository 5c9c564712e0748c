using Microsoft.Xna.Framework.Graphics;
using StbImageSharp;

namespace Engine.Desktop;

/// <summary>
/// The sheets, side by side on a few large textures, so that a room is drawn with few calls. A sheet is read in the background as soon as a
/// template names it, and is put on a page when there is time, or when it is first drawn.
/// </summary>
sealed class Pages(GraphicsDevice device)
{
    /// <summary>A sheet in memory: its colours and, in two bytes each, which way its pixels look and how much they glow.</summary>
    sealed record Picture(int Width, int Height, byte[] Colours, ushort[] Shapes);

    sealed class Entry
    {
        /// <summary>Until it is on its page.</summary>
        public Task<Picture>? Reading { get; set; }
        public Page? Page { get; set; }
        public int X { get; set; }
        public int Y { get; set; }
        public bool IsMissing { get; set; }
    }

    /// <summary>A pair of textures, filled with shelves of sheets.</summary>
    internal sealed class Page(GraphicsDevice device, int size)
    {
        readonly List<(int Top, int Height, int Used)> shelves = [];

        public int Size => size;
        public Texture2D Colours { get; } = new(device, size, size);
        public Texture2D Shapes { get; } = new(device, size, size, false, SurfaceFormat.Bgr565);

        /// <summary>A place on the lowest shelf that is high enough and not much higher, or on a new one.</summary>
        public (int X, int Y)? Reserve(int width, int height)
        {
            int best = -1;
            for (int i = 0; i < shelves.Count; i++)
                if (shelves[i].Height >= height && shelves[i].Height < 1.5f * height + 16 && shelves[i].Used + width <= size && (best < 0 || shelves[i].Height < shelves[best].Height)) best = i;
            if (best < 0)
            {
                int top = shelves.Sum(it => it.Height);
                if (top + height > size || width > size) return null;
                best = shelves.Count;
                shelves.Add((top, height, 0));
            }
            var shelf = shelves[best];
            shelves[best] = shelf with { Used = shelf.Used + width };
            return (shelf.Used, shelf.Top);
        }
    }

    const int PageSize = 2048, MostPages = 6;

    readonly Dictionary<string, Entry> entries = [];
    readonly List<Page> pages = [];
    Entry? dot;
    int seen;
    string scene = "";

    /// <summary>One white pixel.</summary>
    public (Page Page, Vector4 Source) Dot
    {
        get
        {
            if (dot != null) return (dot.Page!, new Vector4(dot.X + 1, dot.Y + 1, 1, 1) / dot.Page!.Size);
            dot = new() { Reading = Task.FromResult(new Picture(3, 3, [.. Enumerable.Repeat((byte)255, 4 * 9)], [.. Enumerable.Repeat(Shape(128, 128, 0), 9)])) };
            Put("", dot);
            return Dot;
        }
    }

    /// <summary>Where a sprite is now: its page, and its rectangle there from 0 to 1.</summary>
    public (Page Page, Vector4 Source) Find(Sprite sprite)
    {
        var entry = Enter(sprite.Sheet);
        if (entry.Page == null) Put(sprite.Sheet, entry);
        var source = entry.IsMissing ? new Vector4(entry.X, entry.Y, Placeholder, Placeholder)
            : new(entry.X + sprite.X, entry.Y + sprite.Y, sprite.Width, sprite.Height);
        return (entry.Page!, source / entry.Page!.Size);
    }

    /// <summary>Once a frame: reads what templates have named since, and puts one sheet that has been read on its page.</summary>
    public void Prepare()
    {
        if (scene != Scene.Name && pages.Count >= MostPages) Forget();
        scene = Scene.Name;
        var wanted = Sheet.Names;
        for (; seen < wanted.Count; seen++) Enter(wanted[seen]);
        if (seen > wanted.Count) seen = 0;
        foreach (var (name, entry) in entries)
            if (entry is { Page: null, Reading.IsCompleted: true })
            {
                Put(name, entry);
                return;
            }
    }

    Entry Enter(string sheet)
    {
        return entries.TryGetValue(sheet, out var entry) ? entry : entries[sheet] = Begin(sheet);

        static Entry Begin(string sheet) => new() { Reading = Task.Run(() => Read(sheet)) }; // PERF: a lambda up there would make garbage each time
    }

    void Put(string sheet, Entry entry)
    {
        Picture picture;
        try
        {
            picture = entry.Reading!.GetAwaiter().GetResult();
        }
        catch (Exception e)
        {
            Log.Error($"The picture {Assets.FullPath($"pictures/{sheet}.png")} cannot be read: {e.Message}");
            (picture, entry.IsMissing) = (Checkers(), true);
        }
        entry.Reading = null;
        var place = Reserve(picture.Width, picture.Height);
        (entry.Page, entry.X, entry.Y) = place;
        var area = new Microsoft.Xna.Framework.Rectangle(place.X, place.Y, picture.Width, picture.Height);
        place.Page.Colours.SetData(0, area, picture.Colours, 0, picture.Colours.Length);
        place.Page.Shapes.SetData(0, area, picture.Shapes, 0, picture.Shapes.Length);
    }

    (Page Page, int X, int Y) Reserve(int width, int height)
    {
        foreach (var page in pages)
            if (page.Reserve(width, height) is { } place) return (page, place.X, place.Y);
        pages.Add(new(device, Math.Max(PageSize, Math.Max(width, height))));
        return Reserve(width, height);
    }

    /// <summary>The sheets of a scene that has ended make room for those of the next.</summary>
    void Forget()
    {
        foreach (var page in pages)
        {
            page.Colours.Dispose();
            page.Shapes.Dispose();
        }
        pages.Clear();
        dot = null;
        entries.Clear();
        seen = 0;
    }

    static Picture Read(string sheet)
    {
        var colours = Decode($"pictures/{sheet}.png");
        var light = Decode($"pictures/{sheet}.light.png");
        if ((light.Width, light.Height) != (colours.Width, colours.Height)) throw new InvalidDataException("its light map has another size");
        var shapes = new ushort[light.Width * light.Height];
        for (int i = 0; i < shapes.Length; i++) shapes[i] = Shape(light.Data[4 * i], light.Data[4 * i + 1], light.Data[4 * i + 2]);
        return new(colours.Width, colours.Height, colours.Data, shapes);
    }

    static ImageResult Decode(string file) => ImageResult.FromMemory(File.ReadAllBytes(Assets.FullPath(file)), ColorComponents.RedGreenBlueAlpha);

    /// <summary>The way from -15 to 15 about 16, so that "straight ahead" is exact; the shader knows.</summary>
    static ushort Shape(int x, int y, int glow)
    {
        static int Small(int way) => (int)MathF.Round((way - 127.5f) / 127.5f * 15 * 0.999f) + 16;
        return (ushort)(Small(x) << 11 | Small(y) << 6 | glow >> 3);
    }

    const int Placeholder = 32;

    /// <summary>What stands in for a picture that is not there. It is meant to be seen.</summary>
    static Picture Checkers()
    {
        var colours = new byte[4 * Placeholder * Placeholder];
        for (int i = 0; i < colours.Length; i += 4)
        {
            bool isLight = (i / 4 % Placeholder / 8 + i / 4 / Placeholder / 8) % 2 == 0;
            (colours[i], colours[i + 1], colours[i + 2], colours[i + 3]) = isLight ? ((byte)255, (byte)0, (byte)200, (byte)255) : ((byte)40, (byte)0, (byte)40, (byte)255);
        }
        return new(Placeholder, Placeholder, colours, [.. Enumerable.Repeat(Shape(128, 128, 255), Placeholder * Placeholder)]);
    }
}
