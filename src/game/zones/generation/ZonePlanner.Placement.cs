namespace LanternsBelow.ZoneGeneration;

/// <summary>Finds a place for a room behind a door of a planned one, and adds it to the plan there.</summary>
public sealed partial class ZonePlanner
{
    public const int GapBetweenRooms = Config.defaultGapBetweenRooms; // tiles

    /// <summary>A place where a room fits.</summary>
    /// <param name="corridor">leads to it</param>
    /// <param name="otherCorridors">keep the tiles free before those of its doors that still need a room</param>
    sealed record Place(RoomConfig config, RoomCoord pos, CorridorDisposition corridor, CorridorDisposition[] otherCorridors);

    /// <summary>The free doors of a room, shuffled. If it was entered from below, those in its side walls come first, so that the path turns.</summary>
    DoorArea[] SelectUnusedDoorsSortedByPriority(RoomDisposition room)
    {
        DoorArea[] unused = [.. state.GetUnusedDoorAreas(room).Where(it => !it.isReserved && !it.neverUnlocksAfterBattle)];
        DoorGroup[] usedGroups = [.. state.GetUsedDoorAreas(room).Select(it => it.group).Distinct()];
        if (usedGroups is not [var usedGroup]) return unused.Shuffled();
        var around = unused.Where(it => it.group != usedGroup);
        var straightOn = unused.Where(it => it.group == usedGroup);
        return [.. around.Shuffled(), .. straightOn.Shuffled()];
    }

    /// <summary>
    /// Finds places for the candidates behind a door: one for each of their own doors that they can be entered by. Each is looked for only when it is asked
    /// for, as most callers take the first.
    /// </summary>
    IEnumerable<Place> FindPlaces(RoomConfig[] candidates, RoomDisposition prev, DoorArea prevArea) =>
        (from config in candidates
         from area in config.doorAreas
         where !area.isDecorative && !area.isReserved && area.IsPair(prevArea)
         select FindNewRoomPosition(config, prev, area, prevArea)).OfType<Place>();

    /// <param name="area">the area of the new room that is to lie opposite one of the previous room</param>
    Place? FindNewRoomPosition(RoomConfig config, RoomDisposition prev, DoorArea area, DoorArea prevArea)
    {
        foreach (var prevDoor in GetDoorDispositionSet(prevArea, prev))
            if (SlideAway(config, area, prev, prevDoor) is { } place) return place;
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

    /// <summary>Moves the new room away from a door of the previous one, tile by tile, until it fits.</summary>
    Place? SlideAway(RoomConfig config, DoorArea area, RoomDisposition prev, DoorDisposition prevDoor)
    {
        var side = prevDoor.orientation;
        bool isCorridorUpright = side is DoorOrientation.Top or DoorOrientation.Bottom;
        int size = isCorridorUpright ? config.area.height : config.area.width; // of the new room, in the direction of the corridor
        int nearest = prev.rect.Reach(side) + GapBetweenRooms;
        int farthest = state.FindTotalMinRect().Reach(side) + GapBetweenRooms; // just beyond everything planned
        DoorArea[] otherAreas = [.. config.GetObligatoryDoors(area)]; // each needs free tiles in front of it too
        // The lower left corner of the new room: "along" is its coordinate in the direction of the corridor, "across" the other one
        foreach (int across in GetNewRoomCrossPositions(prevDoor, area))
            for (int reach = nearest; reach <= farthest; reach++) // where the wall lies that the corridor leads to
            {
                int along = side is DoorOrientation.Top or DoorOrientation.Right ? reach : -reach - size;
                RoomCoord pos = isCorridorUpright ? new(across, along) : new(along, across);
                var corridor = CorridorDisposition.Straight(prevDoor, prevDoor.Across(area, pos));
                if (!state.IsCorridorFree(corridor)) return null; // then no longer one is free either
                bool canLeave = Array.TrueForAll(otherAreas, it => CanLeave(it, config, pos));
                if (canLeave && state.CheckRoomPosition(pos, config, prevDoor, GapBetweenRooms))
                    return new(config, pos, corridor, [.. otherAreas.Select(it => new CorridorDisposition(DoorDisposition.Of(it, pos)))]);
            }
        return null;
    }

    /// <summary>
    /// Where the new room can stand so that its area lies opposite the whole door, shuffled. If the door is at x 10 to 12, and the area at x 3 to 8 of its
    /// room, the room can stand at x 4 to 7.
    /// </summary>
    static int[] GetNewRoomCrossPositions(DoorDisposition prevDoor, DoorArea area)
    {
        var wall = area.lineDir;
        int first = prevDoor.point2.Along(wall) - area.points[1].Along(wall);
        int last = prevDoor.point1.Along(wall) - area.points[0].Along(wall);
        return Enumerable.Range(first, Math.Max(0, last - first + 1)).Shuffled();
    }

    /// <summary>Tells whether a corridor could begin in an area: the tiles are free in front of at least one place that its door can have.</summary>
    bool CanLeave(DoorArea area, RoomConfig config, RoomCoord pos) =>
        Array.Exists(GetDoorDispositionSet(area, config, pos), it => state.IsCorridorFree(new(it)));

    /// <summary>Adds a room to the plan, with the corridor to it and those that keep tiles free before its doors.</summary>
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
