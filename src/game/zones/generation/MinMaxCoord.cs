namespace LanternsBelow.ZoneGeneration;

/// <summary>A rectangle of tiles in the zone's plane; the maxima are just outside. Whole numbers make a plan the same on every machine.</summary>
public readonly record struct MinMaxCoord(int xMin, int xMax, int yMin, int yMax)
{
    public static readonly MinMaxCoord Empty = new(int.MaxValue, int.MinValue, int.MaxValue, int.MinValue);

    public bool IsEmpty => xMin >= xMax || yMin >= yMax;
    public int width => xMax - xMin;
    public int height => yMax - yMin;
    public int Length(LineDir run) => run == LineDir.Horizontal ? width : height;

    public bool Contains(int x, int y) => x >= xMin && x < xMax && y >= yMin && y < yMax;
    public bool Overlaps(in MinMaxCoord it) => xMin < it.xMax && it.xMin < xMax && yMin < it.yMax && it.yMin < yMax;

    /// <summary>The smallest rectangle around both.</summary>
    public MinMaxCoord Join(in MinMaxCoord it) => new(Math.Min(xMin, it.xMin), Math.Max(xMax, it.xMax), Math.Min(yMin, it.yMin), Math.Max(yMax, it.yMax));

    /// <summary>Makes it larger by so many tiles on each side.</summary>
    public MinMaxCoord Grow(int x, int y) => new(xMin - x, xMax + x, yMin - y, yMax + y);

    /// <summary>Where it ends on one side. A larger number lies farther in that direction: what ends at y = -3 reaches 3 down.</summary>
    public int Reach(DoorOrientation side) => side switch
    {
        DoorOrientation.Top => yMax,
        DoorOrientation.Bottom => -yMin,
        DoorOrientation.Left => -xMin,
        DoorOrientation.Right => xMax,
        _ => throw new ArgumentException("Wrong door orientation"),
    };

    /// <summary>Makes it longer or shorter on one side: see <see cref="Reach"/>.</summary>
    public MinMaxCoord StretchTo(DoorOrientation side, int reach) => side switch
    {
        DoorOrientation.Top => this with { yMax = reach },
        DoorOrientation.Bottom => this with { yMin = -reach },
        DoorOrientation.Left => this with { xMin = -reach },
        DoorOrientation.Right => this with { xMax = reach },
        _ => throw new ArgumentException("Wrong door orientation"),
    };

    /// <summary>Makes it wider by a tile on both sides of a corridor that runs this way.</summary>
    public MinMaxCoord Widen(LineDir run) => run == LineDir.Horizontal ? Grow(0, 1) : Grow(1, 0);
}
