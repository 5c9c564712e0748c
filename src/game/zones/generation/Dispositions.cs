namespace LanternsBelow.ZoneGeneration;

/// <summary>The reason for which a room was planned.</summary>
public enum RoomAssignment { MainPath, Extra, Secret, Special }

/// <summary>
/// The kinds of corridors: straight, bent, or the space kept free in front of a door, for a corridor still to come or for a door that only looks like one.
/// </summary>
public enum CorridorAssignment { Straight, Temporal, ZoneEntry, Bent }

public enum BendDir { Positive, Negative }

/// <summary>A rectangle of tiles in the zone's plane; the maxima are just outside. Plans are made of whole numbers, so that they are the same everywhere.</summary>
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

/// <summary>A planned opening in a wall: its lower or left end, the other one, and the stretch of wall it lies in.</summary>
public sealed class DoorDisposition(RoomCoord point1, RoomCoord point2, DoorArea area, RoomDisposition? room = null)
{
    public readonly RoomCoord point1 = point1, point2 = point2;
    public readonly DoorArea area = area;

    /// <summary>The room that it belongs to, which is not known before that has found a place.</summary>
    public RoomDisposition roomDisposition = room!;

    /// <summary>The door that was built of it.</summary>
    public Door door = null!;

    public DoorOrientation orientation => area.orientation;
    public LineDir lineDir => area.lineDir;
    public int width => lineDir == LineDir.Horizontal ? point2.x - point1.x : point2.y - point1.y;

    /// <summary>Makes an opening in part of an area, or all of it, of a room that stands there.</summary>
    public static DoorDisposition Of(DoorArea area, RoomCoord roomPos, int shift = 0, int? size = null, RoomDisposition? room = null)
    {
        RoomCoord Along(int by) => area.lineDir == LineDir.Horizontal ? new(by, 0) : new(0, by);
        var start = roomPos + area.points[0] + Along(shift);
        return new(start, start + Along(size ?? area.length), area, room);
    }

    /// <summary>Makes the opening opposite this one, on the line of another room's area.</summary>
    public DoorDisposition Across(DoorArea area, RoomCoord roomPos, RoomDisposition? room = null)
    {
        var line = roomPos + area.points[0];
        return area.lineDir == LineDir.Horizontal
            ? new(point1 with { y = line.y }, point2 with { y = line.y }, area, room)
            : new(point1 with { x = line.x }, point2 with { x = line.x }, area, room);
    }
}
