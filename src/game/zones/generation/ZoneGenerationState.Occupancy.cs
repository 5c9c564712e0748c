namespace LanternsBelow.ZoneGeneration;

/// <summary>Tells where a new room or corridor has room: away from the floors of other rooms, and from the tiles of other corridors.</summary>
public sealed partial class ZoneGenerationState
{
    /// <summary>The rectangle around all planned rooms.</summary>
    public MinMaxCoord FindTotalMinRect()
    {
        var total = MinMaxCoord.Empty;
        foreach (var room in rooms) total = total.Join(room.rect);
        return total;
    }

    /// <summary>Tells whether a room fits there: its floor keeps its distance from others, and lies on no corridor.</summary>
    /// <param name="skipDoor">the door behind which the room is to lie: the corridor that keeps tiles free for it does not bar them</param>
    public bool CheckRoomPosition(RoomCoord pos, RoomConfig config, DoorDisposition skipDoor, int gapBetweenRooms)
    {
        foreach (var room in rooms)
            if (room.config.area.Overlaps(config.area, pos.x - room.pos.x, pos.y - room.pos.y, gapBetweenRooms)) return false;
        foreach (var corridor in corridors)
        {
            if (StartsAt(corridor, skipDoor)) continue;
            foreach (var part in corridor.footprint)
                if (Overlaps(config, pos, part, gap: 0)) return false;
        }
        return true;
    }

    /// <summary>Tells whether nothing lies in a corridor's way, until it reaches the wall of the room that it leads to.</summary>
    public bool IsCorridorFree(CorridorDisposition corridor)
    {
        var from = corridor.prevRoomDoor;
        var firstRoom = from.roomDisposition; // it does not bar the leg that begins at its own wall
        switch (corridor.assignment)
        {
            case CorridorAssignment.Straight:
                return IsFree(UpToWall(corridor.rect, corridor.orientation, corridor.newRoomDoor!), from, firstRoom);
            case CorridorAssignment.Bent:
                var secondLeg = UpToWall(corridor.rect2, corridor.secondElbowOrientation, corridor.newRoomDoor!);
                return IsFree(corridor.rect1, from, firstRoom) && IsFree(secondLeg, from, skipRoom: null);
            default:
                return IsFree(corridor.GetMinMaxRectCoord(this), from, firstRoom);
        }
    }

    /// <summary>Tells whether no room, and no corridor from another door, lies on these tiles.</summary>
    bool IsFree(in MinMaxCoord tiles, DoorDisposition skipDoor, RoomDisposition? skipRoom)
    {
        if (tiles.IsEmpty) return true;
        foreach (var room in rooms)
            if (room != skipRoom && Overlaps(room.config, room.pos, tiles, gap: 1)) return false;
        foreach (var corridor in corridors)
        {
            if (StartsAt(corridor, skipDoor)) continue;
            foreach (var taken in corridor.footprint)
                if (taken.Overlaps(tiles)) return false;
        }
        return true;
    }

    /// <summary>Shortens the last leg of a corridor until it no longer touches the room that it leads to. A room that has no place yet cuts nothing.</summary>
    /// <param name="run">the side to which the leg runs</param>
    static MinMaxCoord UpToWall(MinMaxCoord leg, DoorOrientation run, DoorDisposition door)
    {
        if (door.roomDisposition is not { } room) return leg;
        while (!leg.IsEmpty)
        {
            var shorter = leg.StretchTo(run, leg.Reach(run) - 1);
            var lastTiles = leg.StretchTo(door.orientation, -shorter.Reach(run)); // those by which it is shorter
            if (!Overlaps(room.config, room.pos, lastTiles, gap: 1)) break;
            leg = shorter;
        }
        return leg;
    }

    /// <summary>Tells whether the floor of a room that stands at "pos" lies on these tiles, or within the gap of them.</summary>
    static bool Overlaps(RoomConfig config, RoomCoord pos, in MinMaxCoord tiles, int gap)
    {
        MinMaxCoord tilesInRoom = new(tiles.xMin - pos.x, tiles.xMax - pos.x, tiles.yMin - pos.y, tiles.yMax - pos.y);
        return config.area.Overlaps(tilesInRoom, gap);
    }

    static bool StartsAt(CorridorDisposition corridor, DoorDisposition door) =>
        corridor.prevRoomDoor.roomDisposition == door.roomDisposition && corridor.prevRoomDoor.area == door.area;
}
