using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>A picture in memory: the number of a paint for each pixel. The lower half of a paint is its colour, the upper one facing and glow.</summary>
sealed unsafe class Picture(int width, int height) : IDisposable
{
    /// <summary>
    /// Which way a surface faces, from 0 for one side to 255 for the other, rounded to 31 steps: 8, 16 … 248. So a picture has few paints, and the middle, 128,
    /// is exactly straight ahead.
    /// </summary>
    static readonly uint[] Ways = [.. Enumerable.Range(0, 256).Select(way => (uint)(128 + 8 * (int)MathF.Round((way - 127.5f) / 127.5f * 15)))];
    static readonly uint Flat = Shape(0x8080);

    readonly List<ulong> paints = [];
    readonly Dictionary<ulong, ushort> numbers = []; // of the paints, by which they stand in that list
    // PERF: native memory, since the garbage collector would stop the game for an array, and keep it
    ushort* pixels = (ushort*)NativeMemory.Alloc((nuint)width * (nuint)height, sizeof(ushort));

    // While the pixels are added one by one
    int added; // how many there are
    ulong last; // the paint of the last one

    public int Width { get; } = width;
    public int Height { get; } = height;
    public Span<ushort> Pixels => new(pixels, pixels == null ? 0 : Width * Height); // the paint of each pixel, row by row
    public IReadOnlyList<ulong> Paints => paints;

    /// <param name="colour">of each pixel: red, green, blue and opacity, from the lowest byte up</param>
    public Picture(int width, int height, Func<int, uint> colour) : this(width, height)
    {
        for (int i = 0; i < width * height; i++) Add(colour(i), Flat);
    }

    /// <param name="path">below the content, without its ending; a light map may lie beside it</param>
    public static Picture Read(string path)
    {
        string lightFile = Assets.FullPath(path + ".light.png");
        using var colours = new Png(File.ReadAllBytes(Assets.FullPath(path + ".png")));
        using var light = File.Exists(lightFile) ? new Png(File.ReadAllBytes(lightFile)) : null;
        if (light != null && (light.Width, light.Height) != (colours.Width, colours.Height)) throw new InvalidDataException("its light map has another size");
        var picture = new Picture(colours.Width, colours.Height);
        for (int y = 0; y < colours.Height; y++)
        {
            var row = colours.Next();
            var shapes = light == null ? default : light.Next();
            for (int x = 0; x < row.Length; x++) picture.Add(row[x], light == null ? Flat : Shape(shapes[x]));
        }
        return picture;
    }

    /// <summary>Makes the placeholder for a missing picture, in colours that are easily noticed.</summary>
    public static Picture Checkers(int size) => new(size, size, i => (i / size / 8 + i % size / 8) % 2 == 0 ? 0xffc800ff : 0xff280028);

    ~Picture() => Free(); // frees a picture whose scene ended before it was copied to an atlas

    /// <summary>Frees the memory, once the picture is on an atlas.</summary>
    public void Dispose()
    {
        Free();
        GC.SuppressFinalize(this);
    }

    void Free()
    {
        NativeMemory.Free(pixels);
        pixels = null;
    }

    void Add(uint colour, uint shape)
    {
        ulong paint = colour >> 24 == 0 ? 0 : colour | (ulong)shape << 32; // all transparent pixels share one paint
        if (added > 0 && paint == last) pixels[added] = pixels[added - 1]; // PERF: mostly the same colour goes on
        else if (numbers.TryGetValue(paint, out ushort known)) pixels[added] = known;
        else
        {
            if (paints.Count == Palette.Most) throw new InvalidDataException("it has too many colours");
            pixels[added] = numbers[paint] = (ushort)paints.Count;
            paints.Add(paint);
        }
        last = paint;
        added++;
    }

    /// <summary>Reads a pixel of a light map. In red and green it has which way the surface faces, in blue how much it glows.</summary>
    static uint Shape(uint light)
    {
        uint across = Ways[light & 255], upwards = Ways[light >> 8 & 255];
        uint glow = (light >> 19 & 31) * 255 / 31; // in 32 steps
        return across | upwards << 8 | glow << 16;
    }
}
