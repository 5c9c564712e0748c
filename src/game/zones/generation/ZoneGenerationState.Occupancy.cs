namespace LanternsBelow.ZoneGeneration;

/// <summary>Tells what is taken: the floors of rooms with some distance, and corridors with a tile on both sides.</summary>
public sealed partial class ZoneGenerationState
{
    /// <summary>The rectangle around all planned rooms.</summary>
    public MinMaxCoord FindTotalMinRect()
    {
        var total = MinMaxCoord.Empty;
        foreach (var room in rooms) total = total.Join(room.rect);
        return total;
    }

    /// <summary>Tells whether a room fits there: its floor keeps its distance from others, and lies on no corridor but those of the door it is for.</summary>
    public bool CheckRoomPosition(RoomCoord pos, RoomConfig config, DoorDisposition skipDoor, int gapBetweenRooms)
    {
        foreach (var room in rooms)
            if (room.config.area.Overlaps(config.area, pos.x - room.pos.x, pos.y - room.pos.y, gapBetweenRooms)) return false;
        foreach (var corridor in corridors)
            if (!StartsAt(corridor, skipDoor))
                foreach (var part in corridor.footprint)
                    if (Overlaps(config, pos, part, 0)) return false;
        return true;
    }

    /// <summary>Tells whether nothing lies in a corridor's way, until it reaches the wall of the room that it leads to.</summary>
    public bool IsCorridorFree(CorridorDisposition corridor)
    {
        var from = corridor.prevRoomDoor;
        var start = from.roomDisposition; // does not bar the leg that begins at its own wall
        return corridor.assignment switch
        {
            CorridorAssignment.Straight => IsFree(UpToWall(corridor.rect, corridor.orientation, corridor.newRoomDoor!), from, start),
            CorridorAssignment.Bent => IsFree(corridor.rect1, from, start)
                && IsFree(UpToWall(corridor.rect2, corridor.secondElbowOrientation, corridor.newRoomDoor!), from, skipRoom: null),
            _ => IsFree(corridor.GetMinMaxRectCoord(this), from, start),
        };
    }

    bool IsFree(in MinMaxCoord part, DoorDisposition skipDoor, RoomDisposition? skipRoom)
    {
        if (part.IsEmpty) return true;
        foreach (var room in rooms)
            if (room != skipRoom && Overlaps(room.config, room.pos, part, 1)) return false;
        foreach (var corridor in corridors)
            if (!StartsAt(corridor, skipDoor))
                foreach (var other in corridor.footprint)
                    if (other.Overlaps(part)) return false;
        return true;
    }

    /// <summary>Shortens a part of a corridor until it no longer touches the room that it leads to. While that room has no place, nothing is cut.</summary>
    static MinMaxCoord UpToWall(MinMaxCoord part, DoorOrientation run, DoorDisposition door)
    {
        if (door.roomDisposition is not { } room) return part;
        while (!part.IsEmpty)
        {
            var shorter = part.StretchTo(run, part.Reach(run) - 1);
            var lastTiles = part.StretchTo(door.orientation, -shorter.Reach(run)); // those that are cut off
            if (!Overlaps(room.config, room.pos, lastTiles, gap: 1)) break;
            part = shorter;
        }
        return part;
    }

    static bool Overlaps(RoomConfig config, RoomCoord pos, in MinMaxCoord part, int gap) =>
        config.area.Overlaps(new MinMaxCoord(part.xMin - pos.x, part.xMax - pos.x, part.yMin - pos.y, part.yMax - pos.y), gap);

    static bool StartsAt(CorridorDisposition corridor, DoorDisposition door) =>
        corridor.prevRoomDoor.roomDisposition == door.roomDisposition && corridor.prevRoomDoor.area == door.area;
}
