using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>A palette for many pictures. A paint is a colour, the way its surface faces, and how much it glows; a pixel is the number of one.</summary>
sealed class Palette(GraphicsDevice device)
{
    public const int Most = Columns * Rows;

    const int Columns = 256, Rows = 256; // the shaders use the same numbers

    readonly Dictionary<ulong, ushort> numbers = []; // of the paints
    readonly uint[] texels = new uint[2 * Most]; // what the texture holds: for each paint its colour, and then its facing and glow
    int uploaded; // how many paints the texture has already
    int atlases; // how many atlases use this palette

    public Texture2D Texture { get; } = new(device, 2 * Columns, Rows);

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
        int firstRow = uploaded / Columns, lastRow = (numbers.Count - 1) / Columns, rows = lastRow - firstRow + 1; // those with new paints
        Texture.SetData(0, new(0, firstRow, 2 * Columns, rows), texels, 2 * Columns * firstRow, 2 * Columns * rows);
        uploaded = numbers.Count;
    }

    /// <summary>The same palette, for one more atlas.</summary>
    public Palette Share()
    {
        atlases++;
        return this;
    }

    /// <summary>To be called when an atlas is freed. The last one frees the palette.</summary>
    public void GiveBack()
    {
        atlases--;
        if (atlases == 0) Texture.Dispose();
    }
}
