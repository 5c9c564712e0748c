using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>A large texture, filled with pictures side by side. Its pixels are numbers of paints.</summary>
sealed class Page(GraphicsDevice device, Paints paints, int width, int height) : IDisposable
{
    readonly int[] depths = new int[width]; // how far each column is filled from above

    public Vector4 Extent { get; } = new(width, height, width, height);
    public Paints Paints { get; } = paints.Share();
    public Texture2D Pixels { get; } = new(device, width, height, false, SurfaceFormat.Bgr565); // any format of two bytes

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
        Pixels.SetData(0, new(left, top, picture.Width, picture.Height), picture.Pixels, 0, picture.Count);
        return new(left, top);
    }

    public void Dispose()
    {
        Pixels.Dispose();
        Paints.GiveBack();
    }
}
