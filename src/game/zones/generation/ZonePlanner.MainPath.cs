namespace LanternsBelow.ZoneGeneration;

/// <summary>Plans the main path room by room, from the first to the final one. Where no room fits any more, the last ones are taken back.</summary>
public sealed partial class ZonePlanner
{
    const int MaxRollbacks = 10000; // after so many, the path stays as it is, and gets its final room wherever that fits
    const int MaxSteps = 20000; // after so many planned rooms and rollbacks, the seed is given up

    IEnumerable<PlanStep> PlanMainPath()
    {
        PlanFirstRoom();
        bool hasRoomsBetween = pathRoomsCount > 0 && state.mainPathRoomConfigSet.mainPathRoomCount > 0;
        if (hasRoomsBetween)
        {
            state.TakeSnapshot();
            for (int i = 0; !state.hasFinalRoom && TryPlanMainPathRoom(); i++)
            {
                if (i == MaxSteps) throw new ZonePlanException($"No main path after {i} steps. Still missing: {ListRoomNames(FindMissingRooms(_ => true))}");
                yield return PlanStep.Room;
            }
        }
        if (!state.hasFinalRoom) ForciblyAttachFinalRoom(); // the path has broken off, or has no other rooms
        TellTime($"Planned {state.mainPathCommonRoomsCount} main path rooms");
        Tell(Log.Message, $"There were {state.rollbackCounter} rollbacks ({state.largeRollbackCounter} large)");
        state.DeleteSnapshots();
        state.DeleteAllTempCorridors();
    }

    /// <summary>Plans the first room at (0, 0), and keeps the tiles free before those of its doors that need a room.</summary>
    RoomDisposition PlanFirstRoom()
    {
        var room = state.AddRoom(default, GetRandomFristRoomConfig(), RoomAssignment.MainPath);
        foreach (var area in room.config.GetObligatoryDoors(null))
        {
            var wholeArea = DoorDisposition.Of(area, room.pos, room: room);
            state.AddCorridor(new(wholeArea));
        }
        return room;
    }

    RoomConfig GetRandomFristRoomConfig()
    {
        if (preserved?.type == RoomType.First) return preserved;
        var configs = GetRoomConfigsOfType(RoomType.First);
        if (configs.Length == 0) throw new ZonePlanException("No enabled first room configurations found in current zone config");
        return configs[Rng.Int(0, configs.Length)];
    }

    /// <summary>Whether all common rooms of the path are planned, so that only the final one is missing.</summary>
    bool isMainPathComplete
    {
        get
        {
            bool hasAllObligRooms = FindMissingRooms(it => it is { layer: > 0, type: RoomType.Common }).Length == 0;
            return hasAllObligRooms && state.mainPathCommonRoomsCount >= pathRoomsCount;
        }
    }

    /// <summary>Plans the next room, or takes the last ones back. False if neither is possible, so that the path breaks off here.</summary>
    bool TryPlanMainPathRoom()
    {
        var prev = state.lastMainPathRoom;
        bool isFinal = isMainPathComplete;
        RoomDisposition? next;
        if (isFinal) next = PlanFinalRoom(prev, noRollbacks: false);
        else if (state.mainPathRoomConfigSet.GetCurLayerMainPathRooms() is { } candidates) next = PlanCommonRoomOfMainPath(prev, candidates);
        else
        {
            Tell(Log.Error, "No rooms available! This is not normal and indicates some error. "
                + "RoomConfigSet should have planned the correct number of rooms taken for every layer. Breaking main path.");
            return false;
        }
        if (next == null) return TryRollBack();
        FillObligatoryDoors(prev); // only now: the path itself was to choose its door first
        if (isFinal) FillObligatoryDoors(next);
        else state.TakeSnapshot();
        return true;
    }

    bool TryRollBack()
    {
        bool isAllowed = state.rollbackCounter <= MaxRollbacks;
        if (isAllowed && state.RollBack()) return true;
        Tell(Log.Message, isAllowed ? "No further rollback is possible. Breaking path." : $"More than {MaxRollbacks} rollbacks. Breaking path.");
        return false;
    }

    RoomDisposition? PlanCommonRoomOfMainPath(RoomDisposition prev, RoomConfig[] candidates)
    {
        if (FindPlaceBehind(prev, candidates, retriesStuckDoors: false) is not { } place) return null;
        if (place.config.layer == 0) state.planned0LayerRoomsCounter++;
        state.mainPathRoomConfigSet.MarkMainPathRoomAsUsed(place.config);
        return ContinuePath(place, state.mainPathRoomConfigSet.curLayer);
    }

    /// <param name="noRollbacks">whether nothing is taken back any more, so that every door has to be tried</param>
    RoomDisposition? PlanFinalRoom(RoomDisposition prev, bool noRollbacks) =>
        FindPlaceBehind(prev, finalRoomConfigs, retriesStuckDoors: noRollbacks) is { } place ? ContinuePath(place, assignedLayer: 0) : null;

    /// <summary>Finds a place for one of the candidates behind any free door of a planned room.</summary>
    /// <param name="retriesStuckDoors">whether also behind doors where the path has got stuck before</param>
    Place? FindPlaceBehind(RoomDisposition prev, RoomConfig[] candidates, bool retriesStuckDoors)
    {
        foreach (var area in SelectUnusedDoorsSortedByPriority(prev))
        {
            bool hasGotStuckThere = prev.IsDoorUsed(area); // the path has gone on there, and yet it is free: what was behind it has been taken back
            if (hasGotStuckThere && !retriesStuckDoors) continue;
            if (FindPlaces(candidates, prev, area).FirstOrDefault() is { } place) return place;
        }
        return null;
    }

    /// <summary>Plans a room of the main path, and notes the door that leads there.</summary>
    RoomDisposition ContinuePath(Place place, int assignedLayer)
    {
        var door = place.corridor.prevRoomDoor;
        door.roomDisposition.MarkDoorAsUsed(door.area);
        return Commit(place, RoomAssignment.MainPath, assignedLayer);
    }

    /// <summary>Attaches the final room as late on the path as it fits.</summary>
    void ForciblyAttachFinalRoom()
    {
        for (int i = state.rooms.Count - 1; i >= 0; i--)
            if (state.rooms[i].isOpenToOthers && PlanFinalRoom(state.rooms[i], noRollbacks: true) != null) return;
        throw new ZonePlanException("Final room cannot be attached! Quitting.");
    }
}
