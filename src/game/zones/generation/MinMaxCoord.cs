namespace LanternsBelow.ZoneGeneration;

/// <summary>A rectangle of tiles in the zone's plane; the maxima are just outside. Whole numbers make a plan the same on every machine.</summary>
public readonly record struct MinMaxCoord(int xMin, int xMax, int yMin, int yMax)
{
    public static readonly MinMaxCoord Empty = new(int.MaxValue, int.MinValue, int.MaxValue, int.MinValue);

    public bool IsEmpty => xMin >= xMax || yMin >= yMax;
    public int width => xMax - xMin;
    public int height => yMax - yMin;

    public bool Contains(int x, int y) => x >= xMin && x < xMax && y >= yMin && y < yMax;
    public bool Overlaps(in MinMaxCoord it) => xMin < it.xMax && it.xMin < xMax && yMin < it.yMax && it.yMin < yMax;
    public MinMaxCoord Join(in MinMaxCoord it) => new(Math.Min(xMin, it.xMin), Math.Max(xMax, it.xMax), Math.Min(yMin, it.yMin), Math.Max(yMax, it.yMax));
    public MinMaxCoord Grow(int x, int y) => new(xMin - x, xMax + x, yMin - y, yMax + y);

    /// <summary>Makes it wider by a tile on both sides of a corridor that runs this way.</summary>
    public MinMaxCoord Widen(LineDir run) => run == LineDir.Horizontal ? Grow(0, 1) : Grow(1, 0);
}
