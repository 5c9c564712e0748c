namespace Art.World;

/// <summary>A scene painter's canvas: paint over paint, in pixels from the upper left corner.</summary>
public sealed class Canvas(int w, int h)
{
    readonly Texel[] paint = new Texel[w * h];

    public Texel this[int x, int y] => x < 0 || y < 0 || x >= w || y >= h ? default : paint[y * w + x];

    /// <summary>Paints where the brush returns a colour.</summary>
    public Canvas Paint(Func<int, int, Texel> brush)
    {
        for (int y = 0; y < h; y++)
            for (int x = 0; x < w; x++)
                if (brush(x, y) is { Ramp: not null } wet) paint[y * w + x] = wet;
        return this;
    }

    /// <summary>Paints like `Paint`, but only on what is painted already.</summary>
    public Canvas Glaze(Func<int, int, Texel, Texel> brush) => Paint((x, y) => this[x, y] is { Ramp: not null } dry ? brush(x, y, dry) : default);

    public Canvas Rect(int x0, int y0, int wide, int high, Ramp ramp, float shade, float height = 0, float glow = 0) =>
        Paint((x, y) => x >= x0 && y >= y0 && x < x0 + wide && y < y0 + high ? new(ramp, shade, height, glow) : default);

    public Canvas Disc(float x0, float y0, float rx, float ry, Ramp ramp, float shade, float height = 0, float glow = 0) =>
        Paint((x, y) => (x - x0) * (x - x0) / (rx * rx) + (y - y0) * (y - y0) / (ry * ry) <= 1 ? new(ramp, shade, height, glow) : default);

    public Canvas Shape(Ramp ramp, float shade, float height, params (float X, float Y)[] corners) => Paint((x, y) => Contains(corners, x, y) ? new(ramp, shade, height) : default);

    public Canvas Erase(Func<int, int, bool> where)
    {
        for (int i = 0; i < paint.Length; i++) if (where(i % w, i / w)) paint[i] = default;
        return this;
    }

    public static bool Contains((float X, float Y)[] corners, float x, float y)
    {
        bool inside = false;
        for (int i = 0, j = corners.Length - 1; i < corners.Length; j = i++)
            if (corners[i].Y > y != corners[j].Y > y && x < (corners[j].X - corners[i].X) * (y - corners[i].Y) / (corners[j].Y - corners[i].Y) + corners[i].X) inside = !inside;
        return inside;
    }

    /// <summary>Returns the picture sawn out of board: its edge is seen on the right, and a line runs around it.</summary>
    public Sprite CutOutOfBoard(int pivotX, int pivotY, int thick = 2)
    {
        var sawn = new Canvas(w, h).Paint((x, y) =>
        {
            if (this[x, y].Ramp != null) return this[x, y];
            for (int i = 1; i <= thick; i++) if (this[x - i, y].Ramp != null) return new(Palette.Leather, i == 1 ? .62f : .34f);
            return default;
        });
        var s = sawn.Done(Surface.Upright, pivotX, pivotY);
        for (int y = 0; y < h; y++)
            for (int x = 0; x < w; x++)
                if (sawn[x, y].Ramp == null && (sawn[x - 1, y].Ramp ?? sawn[x + 1, y].Ramp ?? sawn[x, y - 1].Ramp ?? sawn[x, y + 1].Ramp) is { } next)
                    s.Set(x, y, next.Line, Sprite.PackLight(Surface.Upright, glow: 0));
        return s.Trim();
    }

    public Sprite Done(Vector3 facing, int pivotX, int pivotY) => Surface.Paint(w, h, facing, (x, y) => this[x, y]).PivotAt(pivotX, pivotY);
}
