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
            bool isOpposite = Along(to.point2) >= Along(from.point1) + size && Along(to.point1) <= Along(from.point2) - size;
            bool isAhead = FarnessOf(to.point1, from.orientation) > FarnessOf(from.point1, from.orientation);
            return isOpposite && isAhead && to.area.IsPair(baseDoor) ? to.point1 : null;
        });

        int Along(RoomCoord place) => from.lineDir == LineDir.Horizontal ? place.x : place.y; // the coordinate that runs along this door's wall
    }

    /// <summary>
    /// Finds doors that a corridor with one bend could enter: ahead of this door, and in a wall that looks towards the line on which the corridor leaves. The
    /// nearest bend is first.
    /// </summary>
    ConnectingDoor[] GetIntersectingDoors(RoomDisposition baseRoom, DoorArea baseDoor)
    {
        var from = DoorDisposition.Of(baseDoor, baseRoom.pos);
        return FindDoors(baseRoom, baseDoor, (target, to) =>
        {
            if (to.lineDir == from.lineDir) return null;
            var (leaves, enters) = (from.orientation, to.orientation);
            // The longest corridor that both areas allow. Out of a right wall and up into a lower one it begins at the lower end of this area, and ends at the
            // right end of the other; its corner is below that end, and as high as the beginning.
            var begin = enters is DoorOrientation.Left or DoorOrientation.Bottom ? from.point1 : from.point2;
            var end = leaves is DoorOrientation.Right or DoorOrientation.Top ? to.point2 : to.point1;
            var corner = from.lineDir == LineDir.Horizontal ? new RoomCoord(begin.x, end.y) : new RoomCoord(end.x, begin.y);
            int firstLeg = FarnessOf(corner, leaves) - FarnessOf(begin, leaves), secondLeg = FarnessOf(corner, enters) - FarnessOf(end, enters);
            // each leg has to pass the whole width of the other door
            bool fits = firstLeg > target.config.GetDoorPassageSize(enters) && secondLeg > baseRoom.config.GetDoorPassageSize(leaves);
            return fits ? corner : null;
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
