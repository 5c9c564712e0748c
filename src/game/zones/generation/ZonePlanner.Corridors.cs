namespace LanternsBelow.ZoneGeneration;

/// <summary>
/// Plans more corridors between the extra rooms and others, so that the hero can walk in a circle and need not go back the same way: first straight ones, then
/// some with a bend.
/// </summary>
public sealed partial class ZonePlanner
{
    const int MinGap2Corridor = 1; // tiles that a bent corridor runs straight at each door before it turns

    /// <summary>An area that a corridor could lead to.</summary>
    /// <param name="intersection">where the corridor reaches it, or turns towards it: a coordinate that grows with the length of the corridor</param>
    sealed record ConnectingDoor(RoomDisposition targetRoomDisp, DoorArea targetDoorArea, int intersection);

    void ConnectExtraRooms()
    {
        ConnectExtraRoomsWithStraightCorridors();
        TellTime("Connected extra rooms with straight corridors");
        ConnectExtraRoomsWithBentCorridors();
        TellTime("Connected extra rooms with bent corridors");
    }

    // In these two, "doors" are all places that a door can have in the area where the corridor starts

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

    /// <summary>Gives each free area of each extra room the first corridor that is not barred.</summary>
    /// <param name="candidates">lists the corridors that could start in an area of a room</param>
    void AddCorridors(Func<RoomDisposition, DoorArea, DoorDisposition[], IEnumerable<CorridorDisposition?>> candidates)
    {
        foreach (var room in state.GetRooms(ExcludeRooms.MainPath))
        {
            if (room.config.dontAttachExtraCorridors) continue;
            foreach (var area in state.GetUnusedDoorAreas(room).Shuffled())
            {
                var doors = GetDoorDispositionSet(area, room);
                var corridor = candidates(room, area, doors).FirstOrDefault(it => it != null && state.IsCorridorFree(it));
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
            // both areas have a stretch in common that is as wide as a door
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
            bool isAroundCorner = to.lineDir != from.lineDir;
            // the tiles that each leg can have at most, and those that it needs: it passes the whole width of the other door
            int firstLeg = to.rect.Reach(from.orientation) - from.rect.Reach(from.orientation);
            int secondLeg = from.rect.Reach(to.orientation) - to.rect.Reach(to.orientation);
            int neededForFirst = target.config.GetDoorPassageSize(to.orientation);
            int neededForSecond = baseRoom.config.GetDoorPassageSize(from.orientation);
            return isAroundCorner && firstLeg > neededForFirst && secondLeg > neededForSecond;
        });
    }

    /// <summary>Finds the areas that a corridor can reach, among the free ones of all other rooms but secret and final ones.</summary>
    /// <param name="canReach">asked with the other room, and a door as wide as the whole area</param>
    ConnectingDoor[] FindAreas(RoomDisposition baseRoom, DoorArea baseArea, Func<RoomDisposition, DoorDisposition, bool> canReach)
    {
        List<ConnectingDoor> reachable = [];
        foreach (var room in state.GetRooms(ExcludeRooms.Final))
        {
            if (room == baseRoom || room.config.dontAttachExtraCorridors) continue;
            foreach (var area in state.GetUnusedDoorAreas(room).Shuffled())
            {
                var door = DoorDisposition.Of(area, room.pos);
                if (canReach(room, door)) reachable.Add(new(room, area, door.rect.Reach(baseArea.orientation)));
            }
        }
        return [.. reachable.OrderBy(it => it.intersection)];
    }
}
