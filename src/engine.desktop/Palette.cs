using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>A palette for many pictures. A paint is a colour, the way its surface faces, and how much it glows; a pixel is the number of one.</summary>
sealed class Palette(GraphicsDevice device)
{
    public const int Most = Columns * Rows;

    const int Columns = 256, Rows = 256; // the shaders use the same numbers

    readonly Dictionary<ulong, ushort> numbers = [];
    readonly uint[] texels = new uint[2 * Most];
    int uploaded; // how many paints the texture has already
    int atlases; // how many atlases use this palette
    public Texture2D Texture { get; } = new(device, 2 * Columns, Rows); // two texels for each paint

    public bool HasRoom(Picture picture) => picture.Paints.Count(it => !numbers.ContainsKey(it)) <= Most - numbers.Count;

    /// <summary>Adds the paints of a picture, and changes its pixels to the numbers used here. The caller has made sure that there is room.</summary>
    public void Add(Picture picture)
    {
        var map = new ushort[picture.Paints.Count];
        for (int i = 0; i < map.Length; i++)
        {
            ulong paint = picture.Paints[i];
            if (numbers.TryGetValue(paint, out map[i])) continue;
            int number = numbers.Count;
            numbers[paint] = map[i] = (ushort)number;
            texels[2 * number] = (uint)paint;
            texels[2 * number + 1] = (uint)(paint >> 32);
        }
        foreach (ref ushort pixel in picture.Pixels) pixel = map[pixel]; // PERF: in place, since the picture's own numbers are not needed any more
        if (numbers.Count == uploaded) return;
        int first = uploaded / Columns, rows = (numbers.Count - 1) / Columns - first + 1;
        Texture.SetData(0, new(0, first, 2 * Columns, rows), texels, 2 * Columns * first, 2 * Columns * rows);
        uploaded = numbers.Count;
    }

    public Palette Share()
    {
        atlases++;
        return this;
    }

    public void GiveBack()
    {
        atlases--;
        if (atlases == 0) Texture.Dispose();
    }
}
