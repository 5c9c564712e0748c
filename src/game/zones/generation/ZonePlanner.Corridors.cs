namespace LanternsBelow.ZoneGeneration;

/// <summary>Plans corridors between rooms that are joined already, so that a zone has loops: first straight ones, then some with a bend.</summary>
public sealed partial class ZonePlanner
{
    const int MinGap2Corridor = 1;

    /// <summary>A door that a corridor could lead to, and where that would reach or bend.</summary>
    sealed record ConnectingDoor(RoomDisposition targetRoomDisp, DoorArea targetDoorArea, RoomCoord intersection);

    void ConnectExtraRooms()
    {
        ConnectExtraRoomsWithStraightCorridors();
        TellTime("Connected extra rooms with straight corridors");
        ConnectExtraRoomsWithBentCorridors();
        TellTime("Connected extra rooms with bent corridors");
    }

    void ConnectExtraRoomsWithStraightCorridors() => AddCorridors((room, area, doors) =>
        from target in GetConnectingDoors(room, area)
        from door in doors
        select CorridorDisposition.GetStraightCorridor(door, target.targetDoorArea, target.targetRoomDisp));

    void ConnectExtraRoomsWithBentCorridors() => AddCorridors((room, area, doors) =>
        from target in GetIntersectingDoors(room, area)
        from door in doors
        from end in GetDoorDispositionSet(target.targetDoorArea, target.targetRoomDisp)
        let corridor = CorridorDisposition.Bent(door, end)
        where corridor.IsBentValid(MinGap2Corridor)
        select corridor);

    /// <summary>Gives each free door of a side room the first corridor that fits.</summary>
    void AddCorridors(Func<RoomDisposition, DoorArea, DoorDisposition[], IEnumerable<CorridorDisposition?>> candidates)
    {
        foreach (var room in state.GetRooms(ExcludeRooms.MainPath))
        {
            if (room.config.dontAttachExtraCorridors) continue;
            foreach (var area in GetUnusedDoorsShuffled(room))
            {
                if (candidates(room, area, GetDoorDispositionSet(area, room)).FirstOrDefault(it => it != null && state.IsCorridorFree(it)) is not { } corridor)
                    continue;
                corridor.isAdditional = true;
                state.AddCorridor(corridor);
            }
        }
    }

    DoorArea[] GetUnusedDoorsShuffled(RoomDisposition room)
    {
        DoorArea[] areas = [.. state.GetUnusedDoorAreas(room)];
        areas.Shuffle();
        return areas;
    }

    /// <summary>Finds doors straight in front of this one, the nearest first.</summary>
    ConnectingDoor[] GetConnectingDoors(RoomDisposition baseRoom, DoorArea baseDoor)
    {
        var from = DoorDisposition.Of(baseDoor, baseRoom.pos);
        int size = baseRoom.config.GetDoorPassageSize(baseDoor.orientation);
        return FindDoors(baseRoom, baseDoor, (_, to) =>
        {
            var (b0, b1, t0, t1) = (from.point1, from.point2, to.point1, to.point2);
            bool overlaps = from.lineDir == LineDir.Horizontal ? t1.x >= b0.x + size && t0.x <= b1.x - size : t1.y >= b0.y + size && t0.y <= b1.y - size;
            bool isAhead = FarnessOf(t0, from.orientation) > FarnessOf(b0, from.orientation);
            return overlaps && isAhead && to.area.IsPair(baseDoor) ? t0 : null;
        });
    }

    /// <summary>
    /// Finds doors that a corridor with one bend could enter: ahead of this door, and in a wall that looks towards the line on which the corridor leaves. The
    /// nearest bend is first.
    /// </summary>
    ConnectingDoor[] GetIntersectingDoors(RoomDisposition baseRoom, DoorArea baseDoor)
    {
        var from = DoorDisposition.Of(baseDoor, baseRoom.pos);
        int own = baseRoom.config.GetDoorPassageSize(baseDoor.orientation);
        return FindDoors(baseRoom, baseDoor, (target, to) =>
        {
            if (to.lineDir == from.lineDir) return null;
            // b0 and b1 are the ends of this door's area, t0 and t1 those of the other. Below: whether a corridor fits, and where it bends
            var (b0, b1, t0, t1, size) = (from.point1, from.point2, to.point1, to.point2, target.config.GetDoorPassageSize(to.orientation));
            var (fits, x, y) = (from.orientation, to.orientation) switch
            {
                (DoorOrientation.Top, DoorOrientation.Left) => (t1.x >= b0.x + own + 1 && t1.y - size >= b0.y + 1, b0.x, t1.y),
                (DoorOrientation.Top, _) => (t1.x <= b1.x - own - 1 && t1.y - size >= b1.y + 1, b1.x, t1.y),
                (DoorOrientation.Bottom, DoorOrientation.Left) => (t0.x >= b0.x + own + 1 && t0.y + size <= b0.y - 1, b0.x, t0.y),
                (DoorOrientation.Bottom, _) => (t0.x <= b1.x - own - 1 && t0.y + size <= b1.y - 1, b1.x, t0.y),
                (DoorOrientation.Left, DoorOrientation.Bottom) => (t0.x + size <= b0.x - 1 && t0.y >= b0.y + own + 1, t0.x, b0.y),
                (DoorOrientation.Left, _) => (t0.x + size <= b1.x - 1 && t0.y <= b1.y - own - 1, t0.x, b1.y),
                (_, DoorOrientation.Bottom) => (t1.x - size >= b0.x + 1 && t1.y >= b0.y + own + 1, t1.x, b0.y),
                _ => (t1.x - size >= b1.x + 1 && t1.y <= b1.y - own - 1, t1.x, b1.y),
            };
            return fits ? new RoomCoord(x, y) : null;
        });
    }

    /// <summary>Finds the doors for which intersect gives a place, among the free ones of all other rooms but secret and final rooms.</summary>
    ConnectingDoor[] FindDoors(RoomDisposition baseRoom, DoorArea baseDoor, Func<RoomDisposition, DoorDisposition, RoomCoord?> intersect)
    {
        List<ConnectingDoor> found = [];
        foreach (var room in state.GetRooms(ExcludeRooms.Final))
            if (room != baseRoom && !room.config.dontAttachExtraCorridors)
                foreach (var area in GetUnusedDoorsShuffled(room))
                    if (intersect(room, DoorDisposition.Of(area, room.pos)) is { } place) found.Add(new(room, area, place));
        return [.. found.OrderBy(it => FarnessOf(it.intersection, baseDoor.orientation))];
    }

    /// <summary>How far a place lies in the direction in which one leaves by a door.</summary>
    static int FarnessOf(RoomCoord place, DoorOrientation door) => door switch
    {
        DoorOrientation.Top => place.y,
        DoorOrientation.Bottom => -place.y,
        DoorOrientation.Left => -place.x,
        _ => place.x,
    };
}
