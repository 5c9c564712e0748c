namespace LanternsBelow.ZoneGeneration;

/// <summary>Plans corridors between rooms that are joined already, so that a zone has loops: first straight ones, then some with a bend.</summary>
public sealed partial class ZonePlanner
{
    const int MinGap2Corridor = 1; // tiles from each door to the bend

    /// <summary>An area that a corridor could lead to, and how far out the corridor reaches that, or its bend.</summary>
    sealed record ConnectingDoor(RoomDisposition targetRoomDisp, DoorArea targetDoorArea, int intersection);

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

    /// <summary>Gives each free area of an extra room the first corridor that fits.</summary>
    void AddCorridors(Func<RoomDisposition, DoorArea, DoorDisposition[], IEnumerable<CorridorDisposition?>> candidates)
    {
        foreach (var room in state.GetRooms(ExcludeRooms.MainPath))
        {
            if (room.config.dontAttachExtraCorridors) continue;
            foreach (var area in state.GetUnusedDoorAreas(room).Shuffled())
            {
                var corridor = candidates(room, area, GetDoorDispositionSet(area, room)).FirstOrDefault(it => it != null && state.IsCorridorFree(it));
                if (corridor == null) continue;
                corridor.isAdditional = true;
                state.AddCorridor(corridor);
            }
        }
    }

    /// <summary>Finds areas straight in front of this one, the nearest first.</summary>
    ConnectingDoor[] GetConnectingDoors(RoomDisposition baseRoom, DoorArea baseArea)
    {
        var from = DoorDisposition.Of(baseArea, baseRoom.pos);
        var wall = from.lineDir;
        int size = baseRoom.config.GetDoorPassageSize(baseArea.orientation);
        return FindAreas(baseRoom, baseArea, (_, to) =>
        {
            bool isOpposite = to.point2.Along(wall) >= from.point1.Along(wall) + size && to.point1.Along(wall) <= from.point2.Along(wall) - size;
            bool isAhead = to.rect.Reach(from.orientation) > from.rect.Reach(from.orientation);
            return isOpposite && isAhead && to.area.IsPair(baseArea);
        });
    }

    /// <summary>
    /// Finds areas that a corridor with one bend could enter: ahead of this one, and in a wall that looks towards the line on which the corridor leaves. The
    /// nearest bend is first.
    /// </summary>
    ConnectingDoor[] GetIntersectingDoors(RoomDisposition baseRoom, DoorArea baseArea)
    {
        var from = DoorDisposition.Of(baseArea, baseRoom.pos);
        return FindAreas(baseRoom, baseArea, (target, to) =>
        {
            var (leaves, enters) = (from.orientation, to.orientation);
            bool isAroundCorner = to.lineDir != from.lineDir;
            // how long the legs can be at most: each has to pass the whole width of the other door
            int firstLeg = to.rect.Reach(leaves) - from.rect.Reach(leaves);
            int secondLeg = from.rect.Reach(enters) - to.rect.Reach(enters);
            return isAroundCorner && firstLeg > target.config.GetDoorPassageSize(enters) && secondLeg > baseRoom.config.GetDoorPassageSize(leaves);
        });
    }

    /// <summary>Finds the areas that a corridor can reach, among the free ones of all other rooms but secret and final ones.</summary>
    /// <param name="canReach">asked with the other room, and a door as wide as the whole area</param>
    ConnectingDoor[] FindAreas(RoomDisposition baseRoom, DoorArea baseArea, Func<RoomDisposition, DoorDisposition, bool> canReach)
    {
        List<ConnectingDoor> found = [];
        foreach (var room in state.GetRooms(ExcludeRooms.Final))
            if (room != baseRoom && !room.config.dontAttachExtraCorridors)
                foreach (var area in state.GetUnusedDoorAreas(room).Shuffled())
                {
                    var door = DoorDisposition.Of(area, room.pos);
                    if (canReach(room, door)) found.Add(new(room, area, door.rect.Reach(baseArea.orientation)));
                }
        return [.. found.OrderBy(it => it.intersection)];
    }
}
