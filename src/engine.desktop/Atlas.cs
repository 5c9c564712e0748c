using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>A large texture, filled with pictures side by side. Its pixels are numbers of paints in its palette.</summary>
sealed class Atlas(GraphicsDevice device, Palette palette, int width, int height) : IDisposable
{
    static readonly ushort[] strip = new ushort[1 << 16]; // some rows on their way to the texture. PERF: an array as large as a picture would stay in memory

    readonly int[] depths = new int[width]; // how far each column is filled from above

    public Vector4 Extent { get; } = new(width, height, width, height);
    public Palette Palette { get; } = palette.Share();
    public Texture2D Pixels { get; } = new(device, width, height, false, SurfaceFormat.Bgr565); // any format of two bytes

    public bool HasRoom(Picture picture) => FindPlace(picture).Top + picture.Height <= height;

    /// <summary>Puts a picture into the highest free place, and returns its upper left corner. There must be room, and its paints in the palette.</summary>
    public Vector2 Put(Picture picture)
    {
        var (left, top) = FindPlace(picture);
        depths.AsSpan(left, picture.Width).Fill(top + picture.Height);
        int rows = strip.Length / picture.Width;
        for (int y = 0; y < picture.Height; y += rows)
        {
            var part = picture.Pixels[(y * picture.Width)..Math.Min((y + rows) * picture.Width, picture.Pixels.Length)];
            part.CopyTo(strip);
            Pixels.SetData(0, new(left, top + y, picture.Width, part.Length / picture.Width), strip, 0, part.Length);
        }
        return new(left, top);
    }

    /// <summary>The highest place that is wide enough, and of equal ones the first from the left. It may reach beyond the lower end.</summary>
    (int Left, int Top) FindPlace(Picture picture)
    {
        var (left, top) = (0, height);
        for (int x = 0; x + picture.Width <= width; x++)
        {
            if (x > 0 && depths[x] == depths[x - 1]) continue; // no better than the place before it
            int depth = 0;
            foreach (int column in depths.AsSpan(x, picture.Width)) depth = Math.Max(depth, column);
            if (depth < top)
            {
                left = x;
                top = depth;
            }
        }
        return (left, top);
    }

    public void Dispose()
    {
        Pixels.Dispose();
        Palette.GiveBack();
    }
}
