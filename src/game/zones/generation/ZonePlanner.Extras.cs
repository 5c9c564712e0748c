namespace LanternsBelow.ZoneGeneration;

/// <summary>The rooms that hang off the main path: side rooms, secret ones, and whatever must be there and is not yet.</summary>
public sealed partial class ZonePlanner
{
    const int MaxTries = 10, MaxHelperRooms = 20;

    RoomConfig[] MissingObligatory(Predicate<RoomConfig> isMeant) => [.. rooms.Where(it => IsObligatory(it) && isMeant(it) && !state.IsRoomPlanned(it))];

    bool IsExtraObligRoomsBuilt => MissingObligatory(it => it is { layer: 0, type: RoomType.Common or RoomType.Secret }).Length == 0;

    int CountSecretRoomsToBuild() => Math.Max(secretRoomsCount - state.plannedSecretRoomsCounter, MissingObligatory(it => it.type == RoomType.Secret).Length);

    void PlanSecretRoomsPass0()
    {
        if (CountSecretRoomsToBuild() is not (> 0 and var wanted)) return;
        state.report.Add($"Need to plan {wanted} secret rooms of total {secretRoomsCount}.");
        state.report.Add($"Planning secret rooms. Pass 0. Planned {TryPlanSecretRooms()} rooms.");
    }

    /// <summary>One for each room, until there are enough.</summary>
    int TryPlanSecretRooms()
    {
        int before = state.plannedSecretRoomsCounter;
        foreach (var room in state.GetRooms(ExcludeRooms.SecretAttached | ExcludeRooms.NoDuplicates | ExcludeRooms.Final))
        {
            if (CountSecretRoomsToBuild() <= 0) break;
            foreach (var door in SelectUnusedDoorsSortedByPriority(room))
                if (AttachSecretRoom(room, door) != null) break;
        }
        return state.plannedSecretRoomsCounter - before;
    }

    /// <summary>Where no more fit, side rooms make new walls to hide them behind.</summary>
    void PlanSecretRoomsPass1()
    {
        int planned = 0;
        bool isNeeded = CountSecretRoomsToBuild() > 0;
        for (int round = 0; round < MaxHelperRooms && CountSecretRoomsToBuild() > 0; round++)
        {
            if (round > 0 && !PlanHelperExtraRoom()) break;
            planned += TryPlanSecretRooms();
        }
        if (isNeeded) state.report.Add($"Planning secret rooms. Pass 1. Planned {planned} rooms.");
        state.report.Add(CountSecretRoomsToBuild() is > 0 and var missing ? $"Not all secret rooms could be built. {missing} remaining." : $"The desired number of secret rooms ({secretRoomsCount}) built.");
    }

    bool PlanHelperExtraRoom() => PlanExtraRoomsAt(state.GetRooms(ExcludeRooms.None), ExtraRoomAttachMode.AnyLayer, 1) > 0;

    void PlanExtraRooms()
    {
        int ZeroLayerMissing() => zeroLayerRoomsCount - state.planned0LayerRoomsCounter;
        int ExtraMissing() => extraRoomsCount - state.plannedExtraRoomsCounter;
        if (Math.Max(ZeroLayerMissing(), ExtraMissing()) <= 0 && IsExtraObligRoomsBuilt) return;
        int zeroLayer = Math.Max(0, ZeroLayerMissing());
        state.report.Add($"Need to plan {extraRoomsCount} extra rooms, and the remaining {zeroLayer} 0-layer rooms, which means we need {Math.Max(ExtraMissing(), zeroLayer)} extra rooms in total");
        state.mainPathRoomConfigSet.AddRoomsToZeroLayer(MissingObligatory(it => it.type == RoomType.Secret));
        if (ZeroLayerMissing() > 0) // beside the main path, the deepest part first
            PlanExtraRoomsAt([.. state.GetRooms(ExcludeRooms.Extra | ExcludeRooms.ZeroLayer | ExcludeRooms.Final)
                .Where(it => !state.IsAttachedZeroLayerCommonRooms(it)).OrderByDescending(it => it.assignedLayer)], ExtraRoomAttachMode.ZeroLayer, ZeroLayerMissing());
        PlanExtraRoomsAt(state.GetRooms(ExcludeRooms.Extra | ExcludeRooms.Final), ExtraRoomAttachMode.MatchLayer, ExtraMissing());
        PlanExtraRoomsAt(state.GetRooms(ExcludeRooms.Final), ExtraRoomAttachMode.MatchLayer, ExtraMissing());
        foreach (var mode in (ExtraRoomAttachMode[])[ExtraRoomAttachMode.ZeroLayer, ExtraRoomAttachMode.AnyLayer])
            for (int i = 0; i < MaxTries && (ZeroLayerMissing() > 0 || !IsExtraObligRoomsBuilt) && state.mainPathRoomConfigSet.GetZeroLayerRooms().Length > 0; i++)
                PlanExtraRoomsAt(state.GetRooms(ExcludeRooms.None), mode, Math.Max(1, ZeroLayerMissing()));
        if (ZeroLayerMissing() > 0) state.report.Add($"Unable to build the specified number of 0-layer extra rooms using zone settings. {state.planned0LayerRoomsCounter} built");
        state.report.Add($"Planned {state.plannedExtraRoomsCounter} extra rooms in total");
    }

    /// <summary>At most one for each of the rooms.</summary>
    int PlanExtraRoomsAt(RoomDisposition[] rooms, ExtraRoomAttachMode mode, int wanted)
    {
        int count = 0;
        foreach (var room in rooms)
        {
            if (count >= wanted) break;
            foreach (var door in SelectUnusedDoorsSortedByPriority(room))
                if (AttachExtraRoom(room, door, mode, mustBeTerminal: false) is { } added)
                {
                    count++;
                    FillObligatoryDoors(added);
                    break;
                }
        }
        return count;
    }

    /// <summary>Where the plan has not used it by itself, somewhere; if need be behind the final room.</summary>
    void AttachPreservedRoom()
    {
        if (preserved == null || state.IsRoomPlanned(preserved)) return;
        foreach (var parent in state.GetRooms(ExcludeRooms.Final).Concat(state.rooms.Where(it => it.config.type == RoomType.Final)).ToArray())
            foreach (var door in SelectUnusedDoorsSortedByPriority(parent))
                if (FindPlace(preserved, parent, door) is { } place)
                {
                    parent.usedDoors.Add(door);
                    FillObligatoryDoors(Commit(place, preserved, RoomAssignment.MainPath, preserved.layer));
                    state.DeleteAllTempCorridors();
                    return;
                }
        throw new ZonePlanException("Could not attach preserved room. Quitting.");
    }

    void ObligRoomsCheck()
    {
        if (MissingObligatory(_ => true) is { Length: > 0 } missing)
            throw new ZonePlanException($"Some obligatory rooms for zone '{zone.Id}' could not be built. Seed {seed}. List of missing rooms: {Names(missing)}");
        RoomConfig[] all = [.. rooms.Where(IsObligatory)];
        state.report.Add($"All obligatory rooms ({all.Length}) successfully built{(all.Length > 0 ? ": " + Names(all) : ".")}");

        static string Names(RoomConfig[] rooms) => string.Join(", ", rooms.Select(it => it.roomName));
    }
}
