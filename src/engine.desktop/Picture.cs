using StbImageSharp;

namespace Engine.Desktop;

/// <summary>Pixels in memory: their colours and, in two bytes each, which way they look and how much they glow.</summary>
sealed record Picture(int Width, int Height, byte[] Colours, ushort[] Shapes)
{
    static readonly ushort Flat = Shape(128, 128, 0);

    /// <summary>What looks straight ahead, as all that no lamp shines on.</summary>
    public Picture(int width, int height, byte[] colours) : this(width, height, colours, new ushort[width * height]) => Array.Fill(Shapes, Flat);

    /// <param name="path">below the content, without its ending; a light map may lie beside it</param>
    public static Picture Read(string path)
    {
        var colours = Decode(path + ".png");
        if (!File.Exists(Assets.FullPath(path + ".light.png"))) return new(colours.Width, colours.Height, colours.Data);
        var light = Decode(path + ".light.png");
        if ((light.Width, light.Height) != (colours.Width, colours.Height)) throw new InvalidDataException("its light map has another size");
        var shapes = new ushort[light.Width * light.Height];
        for (int i = 0; i < shapes.Length; i++) shapes[i] = Shape(light.Data[4 * i], light.Data[4 * i + 1], light.Data[4 * i + 2]);
        return new(colours.Width, colours.Height, colours.Data, shapes);
    }

    /// <summary>What stands in for a picture that is not there. It is meant to be seen.</summary>
    public static Picture Checkers(int size)
    {
        ReadOnlySpan<byte> pink = [255, 0, 200, 255], dark = [40, 0, 40, 255];
        var colours = new byte[4 * size * size];
        for (int i = 0; i < size * size; i++) ((i / size / 8 + i % size / 8) % 2 == 0 ? pink : dark).CopyTo(colours.AsSpan(4 * i));
        return new(size, size, colours);
    }

    static ImageResult Decode(string file) => ImageResult.FromMemory(File.ReadAllBytes(Assets.FullPath(file)), ColorComponents.RedGreenBlueAlpha);

    /// <summary>The way from -15 to 15 about 16, so that "straight ahead" is exact; the shader knows.</summary>
    static ushort Shape(int x, int y, int glow)
    {
        static int Small(int way) => (int)MathF.Round((way - 127.5f) / 127.5f * 15 * 0.999f) + 16;
        return (ushort)(Small(x) << 11 | Small(y) << 6 | glow >> 3);
    }
}
