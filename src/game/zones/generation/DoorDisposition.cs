namespace LanternsBelow.ZoneGeneration;

/// <summary>A planned door: its lower or left end, the other one, and the stretch of wall it lies in.</summary>
public sealed class DoorDisposition(RoomCoord point1, RoomCoord point2, DoorArea area, RoomDisposition? room = null)
{
    public readonly RoomCoord point1 = point1, point2 = point2;
    public readonly DoorArea area = area;
    public RoomDisposition roomDisposition = room!; // its room; null until that has found a place
    public Door door = null!; // the door that was built from this plan; null before

    public MinMaxCoord rect => new(point1.x, point2.x, point1.y, point2.y); // without any depth
    public DoorOrientation orientation => area.orientation;
    public LineDir lineDir => area.lineDir;
    public int width => point2.Along(lineDir) - point1.Along(lineDir);

    /// <summary>Makes a door in part of an area, or all of it, of a room that stands there.</summary>
    public static DoorDisposition Of(DoorArea area, RoomCoord roomPos, int shift = 0, int? size = null, RoomDisposition? room = null)
    {
        var start = (roomPos + area.points[0]).MovedAlong(area.lineDir, shift);
        return new(start, start.MovedAlong(area.lineDir, size ?? area.length), area, room);
    }

    /// <summary>Makes the door opposite this one, on the line of another room's area.</summary>
    public DoorDisposition Across(DoorArea area, RoomCoord roomPos, RoomDisposition? room = null)
    {
        var line = roomPos + area.points[0];
        return area.lineDir == LineDir.Horizontal
            ? new(point1 with { y = line.y }, point2 with { y = line.y }, area, room)
            : new(point1 with { x = line.x }, point2 with { x = line.x }, area, room);
    }
}
