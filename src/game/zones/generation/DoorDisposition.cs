namespace LanternsBelow.ZoneGeneration;

/// <summary>A planned door.</summary>
/// <param name="point1">its lower or left end, in tiles of the zone</param>
/// <param name="point2">its other end</param>
/// <param name="area">the stretch of wall that it lies in</param>
public sealed class DoorDisposition(RoomCoord point1, RoomCoord point2, DoorArea area, RoomDisposition? room = null)
{
    public readonly RoomCoord point1 = point1, point2 = point2;
    public readonly DoorArea area = area;
    public RoomDisposition roomDisposition = room!; // its room; null until that has found a place
    public Door door = null!; // the door that was built from this plan; null before

    public MinMaxCoord rect => new(point1.x, point2.x, point1.y, point2.y); // a line: its width or height is 0
    public DoorOrientation orientation => area.orientation;
    public LineDir lineDir => area.lineDir;
    public int width => point2.Along(lineDir) - point1.Along(lineDir);

    /// <summary>Makes a door in an area of a room that stands, or is to stand, at "roomPos".</summary>
    /// <param name="shift">tiles from the lower or left end of the area</param>
    /// <param name="size">its width in tiles; null for one that takes the whole area</param>
    public static DoorDisposition Of(DoorArea area, RoomCoord roomPos, int shift = 0, int? size = null, RoomDisposition? room = null)
    {
        var start = (roomPos + area.points[0]).MovedAlong(area.lineDir, shift);
        var end = start.MovedAlong(area.lineDir, size ?? area.length);
        return new(start, end, area, room);
    }

    /// <summary>Makes the door opposite this one, in the wall in which another room has that area.</summary>
    public DoorDisposition Across(DoorArea area, RoomCoord roomPos, RoomDisposition? room = null)
    {
        var onWall = roomPos + area.points[0];
        return area.lineDir == LineDir.Horizontal
            ? new(point1 with { y = onWall.y }, point2 with { y = onWall.y }, area, room)
            : new(point1 with { x = onWall.x }, point2 with { x = onWall.x }, area, room);
    }
}
