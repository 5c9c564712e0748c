namespace LanternsBelow.ZoneGeneration;

/// <summary>Attaches a room to a door of a planned one.</summary>
public sealed partial class ZonePlanner
{
    public const int GapBetweenRooms = Config.defaultGapBetweenRooms;

    /// <summary>Which rooms may be attached: those of the parent's layer, those of layer 0, or all.</summary>
    enum ExtraRoomAttachMode { MatchLayer, ZeroLayer, AnyLayer }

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

    /// <summary>Every place that a door can have in an area, shuffled.</summary>
    static DoorDisposition[] GetDoorDispositionSet(DoorArea area, RoomDisposition room) => GetDoorDispositionSet(area, room.config, room.pos, room);

    static DoorDisposition[] GetDoorDispositionSet(DoorArea area, RoomConfig config, RoomCoord pos, RoomDisposition? room = null)
    {
        int size = config.GetDoorPassageSize(area.orientation);
        int count = Math.Max(0, area.length - size + 1);
        return Enumerable.Range(0, count).Select(shift => DoorDisposition.Of(area, pos, shift, size, room)).Shuffled();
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

    /// <summary>
    /// Moves the room away from a door, tile by tile, until it fits. Of its coordinates, "along" runs as the corridor does, and "across" is the other one. Once
    /// a corridor is blocked, a longer one is too.
    /// </summary>
    Place? SlideAway(RoomConfig config, DoorArea area, RoomDisposition prev, DoorDisposition door)
    {
        var side = door.orientation;
        bool isCorridorUpright = area.lineDir == LineDir.Horizontal; // it leaves by an upper or lower wall
        int size = isCorridorUpright ? config.area.height : config.area.width;
        int farthest = state.FindTotalMinRect().Reach(side) + GapBetweenRooms; // just beyond everything planned
        DoorArea[] others = [.. config.GetObligatoryDoors(area)];
        foreach (int across in GetNewRoomCrossPositions(door, area))
            for (int reach = prev.rect.Reach(side) + GapBetweenRooms; reach <= farthest; reach++) // where the nearest wall of the new room lies
            {
                int along = side is DoorOrientation.Top or DoorOrientation.Right ? reach : -reach - size; // of the room's lower left corner
                RoomCoord pos = isCorridorUpright ? new(across, along) : new(along, across);
                var corridor = CorridorDisposition.Straight(door, door.Across(area, pos));
                if (!state.IsCorridorFree(corridor)) return null;
                if (Array.TrueForAll(others, it => CanLeave(it, config, pos)) && state.CheckRoomPosition(pos, config, door, GapBetweenRooms))
                    return new(config, pos, corridor, [.. others.Select(it => new CorridorDisposition(DoorDisposition.Of(it, pos)))]);
            }
        return null;
    }

    /// <summary>
    /// Where the new room can stand so that its own area lies opposite the door, shuffled. If the door is at x 10 to 12, and the area at x 3 to 8 of its room,
    /// the room can stand at x 4 to 7.
    /// </summary>
    static int[] GetNewRoomCrossPositions(DoorDisposition door, DoorArea area)
    {
        var wall = area.lineDir;
        int first = door.point2.Along(wall) - area.points[1].Along(wall), last = door.point1.Along(wall) - area.points[0].Along(wall);
        return Enumerable.Range(first, Math.Max(0, last - first + 1)).Shuffled();
    }

    bool CanLeave(DoorArea area, RoomConfig config, RoomCoord pos) =>
        Array.Exists(GetDoorDispositionSet(area, config, pos), it => state.IsCorridorFree(new(it)));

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

    /// <summary>Notes a used room in both sets: an obligatory one may be in both, but is planned once.</summary>
    void MarkNonMainPathRoomAsUsed(RoomConfig config)
    {
        state.mainPathRoomConfigSet.MarkNonMainPathRoomAsUsed(config);
        state.secretRoomConfigSet.MarkNonMainPathRoomAsUsed(config);
    }

    RoomDisposition? AttachRoom(RoomDisposition parent, DoorArea parentArea, RoomConfig attachedRoom)
    {
        if (FindPlaces([attachedRoom], parent, parentArea).FirstOrDefault() is not { } place) return null;
        MarkNonMainPathRoomAsUsed(attachedRoom);
        return Commit(place, RoomAssignment.Special, attachedRoom.layer);
    }

    RoomDisposition? AttachSecretRoom(RoomDisposition parent, DoorArea parentArea)
    {
        var candidates = state.secretRoomConfigSet.GetSecretRooms(parent.config);
        if (FindPlaces(candidates, parent, parentArea).FirstOrDefault() is not { } place) return null;
        MarkNonMainPathRoomAsUsed(place.config);
        var room = Commit(place, RoomAssignment.Secret, 0);
        FillObligatoryDoors(room);
        state.plannedSecretRoomsCounter++;
        return room;
    }

    /// <param name="mustBeTerminal">the room may have no doors of its own that need yet another room</param>
    RoomDisposition? AttachExtraRoom(RoomDisposition parent, DoorArea parentArea, ExtraRoomAttachMode mode, bool mustBeTerminal)
    {
        var set = state.mainPathRoomConfigSet;
        var candidates = mode switch
        {
            ExtraRoomAttachMode.ZeroLayer => set.GetZeroLayerRooms(),
            ExtraRoomAttachMode.AnyLayer => set.GetAnyLayerRooms(),
            _ => set.GetExtraRooms(parent.config),
        };
        var places = FindPlaces(candidates, parent, parentArea);
        if (places.FirstOrDefault(it => !mustBeTerminal || !IsTempCorridors(it.otherCorridors)) is not { } place) return null;
        MarkNonMainPathRoomAsUsed(place.config);
        bool isSecret = place.config.type == RoomType.Secret;
        var room = Commit(place, isSecret ? RoomAssignment.Secret : RoomAssignment.Extra, mode == ExtraRoomAttachMode.AnyLayer ? 0 : place.config.layer);
        if (isSecret) state.plannedSecretRoomsCounter++;
        else
        {
            state.plannedExtraRoomsCounter++;
            if (room.assignedLayer == 0) state.planned0LayerRoomsCounter++;
        }
        return room;
    }

    static bool IsTempCorridors(CorridorDisposition[] corridors) => Array.Exists(corridors, it => it.assignment == CorridorAssignment.Temporal);

    /// <summary>Plans a room behind every door that must have one, and behind theirs.</summary>
    void FillObligatoryDoors(RoomDisposition room)
    {
        foreach (var area in state.GetUnusedObligatoryDoors(room))
        {
            var attached = area.obligRoom is { } named ? AttachRoom(room, area, named)
                : area.obligState == DoorState.Secret ? AttachSecretRoom(room, area)
                : AttachExtraRoom(room, area, ExtraRoomAttachMode.MatchLayer, mustBeTerminal: true);
            if (attached != null) FillObligatoryDoors(attached);
            else Tell(Log.Warning, $"Cannot use obligatory door ({area.orientation}) by attaching extra room to \"{room.config.roomName}\"");
        }
    }
}
