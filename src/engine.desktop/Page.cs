using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>A pair of large textures, filled with pictures side by side.</summary>
sealed class Page(GraphicsDevice device, int width, int height) : IDisposable
{
    readonly int[] depths = new int[width]; // how far each column is filled from above

    public Vector4 Extent { get; } = new(width, height, width, height);
    public Texture2D Colours { get; } = new(device, width, height);
    public Texture2D Shapes { get; } = new(device, width, height, false, SurfaceFormat.Bgr565);

    /// <summary>The upper left corner of the highest place that is free; null when there is none.</summary>
    public Vector2? Put(Picture picture)
    {
        var (left, top) = (0, height);
        for (int x = 0; x + picture.Width <= width; x++)
        {
            if (x > 0 && depths[x] == depths[x - 1]) continue; // no better than the place before it
            int depth = 0;
            foreach (int column in depths.AsSpan(x, picture.Width)) depth = Math.Max(depth, column);
            if (depth < top) (left, top) = (x, depth);
        }
        if (top + picture.Height > height) return null;
        depths.AsSpan(left, picture.Width).Fill(top + picture.Height);
        var area = new Microsoft.Xna.Framework.Rectangle(left, top, picture.Width, picture.Height);
        Colours.SetData(0, area, picture.Colours, 0, picture.Colours.Length);
        Shapes.SetData(0, area, picture.Shapes, 0, picture.Shapes.Length);
        return new(left, top);
    }

    public void Dispose()
    {
        Colours.Dispose();
        Shapes.Dispose();
    }
}
