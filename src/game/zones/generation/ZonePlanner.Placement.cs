namespace LanternsBelow.ZoneGeneration;

/// <summary>Finds a place for a room behind a door of a planned one, and adds it to the plan there.</summary>
public sealed partial class ZonePlanner
{
    public const int GapBetweenRooms = Config.defaultGapBetweenRooms;

    /// <summary>A place where a room fits, the corridor to it, and the space in front of those of its doors that still need one.</summary>
    sealed record Place(RoomConfig config, RoomCoord pos, CorridorDisposition corridor, CorridorDisposition[] otherCorridors);

    /// <summary>The free doors of a room, first those across the way it was entered, so that paths turn.</summary>
    DoorArea[] SelectUnusedDoorsSortedByPriority(RoomDisposition room)
    {
        DoorArea[] unused = [.. state.GetUnusedDoorAreas(room).Where(it => !it.isReserved && !it.neverUnlocksAfterBattle)];
        DoorGroup[] groups = [.. state.GetUsedDoorAreas(room).Select(it => it.group).Distinct()];
        if (groups is not [var group]) return unused.Shuffled();
        return [.. unused.Where(it => it.group != group).Shuffled(), .. unused.Where(it => it.group == group).Shuffled()];
    }

    /// <summary>Finds a place for each door that one of the candidates could be entered by, if the room fits there.</summary>
    IEnumerable<Place> FindPlaces(RoomConfig[] candidates, RoomDisposition prev, DoorArea prevArea) =>
        (from config in candidates
         from area in config.doorAreas
         where !area.isDecorative && !area.isReserved && area.IsPair(prevArea)
         select FindNewRoomPosition(config, prev, area, prevArea)).OfType<Place>();

    Place? FindNewRoomPosition(RoomConfig config, RoomDisposition prev, DoorArea area, DoorArea prevArea)
    {
        foreach (var door in GetDoorDispositionSet(prevArea, prev))
            if (SlideAway(config, area, prev, door) is { } place) return place;
        return null;
    }

    /// <summary>Every place that a door can have in an area, shuffled.</summary>
    static DoorDisposition[] GetDoorDispositionSet(DoorArea area, RoomDisposition room) => GetDoorDispositionSet(area, room.config, room.pos, room);

    static DoorDisposition[] GetDoorDispositionSet(DoorArea area, RoomConfig config, RoomCoord pos, RoomDisposition? room = null)
    {
        int size = config.GetDoorPassageSize(area.orientation);
        int count = Math.Max(0, area.length - size + 1);
        return Enumerable.Range(0, count).Select(shift => DoorDisposition.Of(area, pos, shift, size, room)).Shuffled();
    }

    /// <summary>
    /// Moves the new room away from a door of the previous one, tile by tile, until it fits. Of its coordinates, "along" runs as the corridor does, and
    /// "across" is the other one. Once a corridor is blocked, a longer one is too.
    /// </summary>
    Place? SlideAway(RoomConfig config, DoorArea area, RoomDisposition prev, DoorDisposition prevDoor)
    {
        var side = prevDoor.orientation;
        bool isCorridorUpright = side is DoorOrientation.Top or DoorOrientation.Bottom;
        int size = isCorridorUpright ? config.area.height : config.area.width;
        int nearest = prev.rect.Reach(side) + GapBetweenRooms;
        int farthest = state.FindTotalMinRect().Reach(side) + GapBetweenRooms; // just beyond everything planned
        DoorArea[] others = [.. config.GetObligatoryDoors(area)];
        foreach (int across in GetNewRoomCrossPositions(prevDoor, area))
            for (int reach = nearest; reach <= farthest; reach++) // where the nearest wall of the new room lies
            {
                int along = side is DoorOrientation.Top or DoorOrientation.Right ? reach : -reach - size; // of the room's lower left corner
                RoomCoord pos = isCorridorUpright ? new(across, along) : new(along, across);
                var corridor = CorridorDisposition.Straight(prevDoor, prevDoor.Across(area, pos));
                if (!state.IsCorridorFree(corridor)) return null;
                if (Array.TrueForAll(others, it => CanLeave(it, config, pos)) && state.CheckRoomPosition(pos, config, prevDoor, GapBetweenRooms))
                    return new(config, pos, corridor, [.. others.Select(it => new CorridorDisposition(DoorDisposition.Of(it, pos)))]);
            }
        return null;
    }

    /// <summary>
    /// Where the new room can stand so that its own area lies opposite the door, shuffled. If the door is at x 10 to 12, and the area at x 3 to 8 of its room,
    /// the room can stand at x 4 to 7.
    /// </summary>
    static int[] GetNewRoomCrossPositions(DoorDisposition prevDoor, DoorArea area)
    {
        var wall = area.lineDir;
        int first = prevDoor.point2.Along(wall) - area.points[1].Along(wall), last = prevDoor.point1.Along(wall) - area.points[0].Along(wall);
        return Enumerable.Range(first, Math.Max(0, last - first + 1)).Shuffled();
    }

    /// <summary>Tells whether the space in front of an area is free, at least for one place of its door.</summary>
    bool CanLeave(DoorArea area, RoomConfig config, RoomCoord pos) =>
        Array.Exists(GetDoorDispositionSet(area, config, pos), it => state.IsCorridorFree(new(it)));

    /// <summary>Adds a room to the plan, with its corridor.</summary>
    RoomDisposition Commit(Place place, RoomAssignment assignment, int assignedLayer)
    {
        var room = state.AddRoom(place.pos, place.config, assignment);
        room.assignedLayer = assignedLayer;
        place.corridor.newRoomDoor!.roomDisposition = room;
        state.AddCorridor(place.corridor);
        foreach (var corridor in place.otherCorridors) corridor.prevRoomDoor.roomDisposition = room;
        state.AddSpecialCorridors(place.otherCorridors);
        return room;
    }
}
