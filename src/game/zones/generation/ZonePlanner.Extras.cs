namespace LanternsBelow.ZoneGeneration;

/// <summary>Plans the rooms beside the main path: side rooms, secret ones, and obligatory ones that are still missing.</summary>
public sealed partial class ZonePlanner
{
    const int MaxTries = 10, MaxHelperRooms = 20;

    RoomConfig[] obligRooms => [.. rooms.Where(RoomConfigSet.IsOblig)];

    RoomConfig[] FindMissingRooms(Predicate<RoomConfig> isMeant) => [.. obligRooms.Where(it => isMeant(it) && !state.IsRoomPlanned(it))];

    int CountExtraObligRoomsNotBuilt() => FindMissingRooms(it => it is { layer: 0, type: RoomType.Common or RoomType.Secret }).Length;

    int CountSecretRoomsToBuild() => Math.Max(secretRoomsCount - state.plannedSecretRoomsCounter, FindMissingRooms(it => it.type == RoomType.Secret).Length);

    void PlanSecretRoomsPass0()
    {
        int wanted = CountSecretRoomsToBuild();
        if (wanted == 0) return;
        Tell(Log.Message, $"Need to plan {wanted} secret rooms of total {secretRoomsCount}.");
        Tell(Log.Message, $"Planning secret rooms. Pass 0. Planned {TryPlanSecretRooms()} rooms.");
    }

    /// <summary>Plans secret rooms: at most one beside each room, and none beside the first.</summary>
    int TryPlanSecretRooms()
    {
        int wanted = CountSecretRoomsToBuild(), planned = 0;
        if (wanted == 0) return 0;
        foreach (var room in state.GetRooms(ExcludeRooms.SecretAttached | ExcludeRooms.Final).Where(it => it.config.type != RoomType.First))
            foreach (var door in SelectUnusedDoorsSortedByPriority(room))
                if (AttachSecretRoom(room, door) != null)
                {
                    planned++;
                    if (state.plannedSecretRoomsCounter >= wanted) return planned; // counts earlier ones too, so some may be left to the next pass
                    break;
                }
        return planned;
    }

    /// <summary>Plans secret rooms. Where no more fit, side rooms make new walls to hide them behind.</summary>
    void PlanSecretRoomsPass1()
    {
        if (CountSecretRoomsToBuild() > 0)
        {
            int planned = 0;
            for (int round = 0; round < MaxHelperRooms && CountSecretRoomsToBuild() > 0; round++)
            {
                if (round > 0 && !PlanHelperExtraRoom()) break;
                planned += TryPlanSecretRooms();
            }
            Tell(Log.Message, $"Planning secret rooms. Pass 1. Planned {planned} rooms.");
        }
        int missing = CountSecretRoomsToBuild();
        if (missing > 0) Tell(Log.Error, $"Not all secret rooms could be built. {missing} remaining.");
        else Tell(Log.Message, $"The desired number of secret rooms ({secretRoomsCount}) built.");
    }

    bool PlanHelperExtraRoom() => PlanExtraRoomsAt(state.GetRooms(ExcludeRooms.None), ExtraRoomAttachMode.AnyLayer, 1) > 0;

    void PlanExtraRooms()
    {
        var set = state.mainPathRoomConfigSet;
        int zeroLayerWanted = Math.Max(0, zeroLayerRoomsCount - state.planned0LayerRoomsCounter),
            wanted = Math.Max(extraRoomsCount - state.plannedExtraRoomsCounter, zeroLayerWanted);
        if (wanted <= 0 && CountExtraObligRoomsNotBuilt() == 0) return;
        Tell(Log.Message,
            $"Need to plan {extraRoomsCount} extra rooms, and the remaining {zeroLayerWanted} 0-layer rooms, which means "
                + $"we need {wanted} extra rooms in total");
        set.AddRoomsToZeroLayer(FindMissingRooms(it => it.type == RoomType.Secret)); // obligatory secret rooms may also be planned as side rooms

        PlanZeroLayerExtraRooms();
        for (int pass = 0; pass < 3; pass++) PlanRemainingExtraRooms(pass);
        RepeatUntilDone(pass: 3);
        if (!RepeatUntilDone(pass: 4))
            Tell(Log.Error,
                "PlanExtraRooms: Max Number Of Tries Exceeded. "
                + $"Planned count of 0-layer rooms reached: {state.planned0LayerRoomsCounter >= zeroLayerRoomsCount}. "
                + $"All 0-layer obligatory rooms built: {CountExtraObligRoomsNotBuilt() == 0}. 0-layer rooms available: {set.AvailZeroLevelRoomCount > 0}");

        int built = state.planned0LayerRoomsCounter;
        if (built < set.oblig0LayerRoomCount) Tell(Log.Error, $"Unable to build all the obligatory 0-layer rooms specified in zone settings. {built} built.");
        else if (built < zeroLayerRoomsCount)
            Tell(Log.Warning, $"Unable to build the specified number of 0-layer extra rooms using zone settings. {built} built");
        Tell(Log.Message, $"Planned {state.plannedExtraRoomsCounter} extra rooms in total");

        // each try takes the rooms in another order
        bool RepeatUntilDone(int pass)
        {
            for (int i = 0; i < MaxTries; i++)
            {
                PlanRemainingExtraRooms(pass);
                bool isZeroLayerBuilt = state.planned0LayerRoomsCounter >= zeroLayerRoomsCount && CountExtraObligRoomsNotBuilt() == 0;
                if (isZeroLayerBuilt || set.AvailZeroLevelRoomCount == 0) return true;
            }
            return false;
        }
    }

    /// <summary>Plans side rooms of layer 0 beside the main path, the deepest part first.</summary>
    void PlanZeroLayerExtraRooms()
    {
        int wanted = zeroLayerRoomsCount - state.planned0LayerRoomsCounter;
        if (wanted <= 0) return;
        var path = state.GetRoomsSortedByLayer();
        if (path.Length == 0) return;
        int planned = PlanExtraRoomsAt(path.Where(it => !state.IsAttachedZeroLayerCommonRooms(it)), ExtraRoomAttachMode.ZeroLayer, wanted);
        Tell(Log.Message, $"Planning 0-layer extra rooms. {planned} planned");
    }

    /// <summary>Plans side rooms that are still missing. Each pass, from 0 to 4, is less strict about which room may stand beside which.</summary>
    void PlanRemainingExtraRooms(int pass)
    {
        var (without, mode) = pass switch
        {
            0 => (ExcludeRooms.Extra, ExtraRoomAttachMode.MatchLayer),
            1 => (ExcludeRooms.None, ExtraRoomAttachMode.MatchLayer),
            2 => (ExcludeRooms.ZeroLayer, ExtraRoomAttachMode.ZeroLayer),
            3 => (ExcludeRooms.None, ExtraRoomAttachMode.ZeroLayer),
            _ => (ExcludeRooms.None, ExtraRoomAttachMode.AnyLayer),
        };
        int missing = mode == ExtraRoomAttachMode.MatchLayer ? extraRoomsCount - state.plannedExtraRoomsCounter
            : zeroLayerRoomsCount - state.planned0LayerRoomsCounter;
        int wanted = Math.Max(missing, CountExtraObligRoomsNotBuilt());
        if (wanted > 0)
            Tell(Log.Message, $"Planning remaining extra rooms, pass {pass}. Planned {PlanExtraRoomsAt(state.GetRooms(without), mode, wanted)} rooms");
    }

    /// <summary>Plans side rooms, at most one for each of the rooms, and counts them.</summary>
    int PlanExtraRoomsAt(IEnumerable<RoomDisposition> rooms, ExtraRoomAttachMode mode, int wanted)
    {
        int count = 0;
        foreach (var room in rooms)
        {
            foreach (var door in SelectUnusedDoorsSortedByPriority(room))
                if (AttachExtraRoom(room, door, mode, mustBeTerminal: false) is { } added)
                {
                    count++;
                    FillObligatoryDoors(added);
                    break;
                }
            if (count >= wanted) break;
        }
        return count;
    }

    /// <summary>Attaches the preserved room to any other if the plan lacks it; to the final one only if it fits nowhere else.</summary>
    void AttachPreservedRoom()
    {
        if (preserved == null || state.IsRoomPlanned(preserved)) return;
        foreach (var parent in state.GetRooms(ExcludeRooms.Final).Concat(state.rooms.Where(it => it.config.type == RoomType.Final)).ToArray())
        {
            if (FindNext(parent, [preserved], noRollbacks: true) is not { } place) continue;
            FillObligatoryDoors(Commit(place, RoomAssignment.MainPath, preserved.layer));
            FillObligatoryDoors(parent);
            state.DeleteAllTempCorridors();
            return;
        }
        throw new ZonePlanException("Could not attach preserved room. Quitting.");
    }

    /// <summary>Throws if an obligatory room is missing, or one that a door area names.</summary>
    void ObligRoomsCheck()
    {
        var named = state.rooms.SelectMany(it => it.config.doorAreas).Select(it => it.obligRoom).OfType<RoomConfig>().Where(it => !state.IsRoomPlanned(it));
        RoomConfig[] missing = [.. FindMissingRooms(_ => true).Union(named)];
        if (missing.Length > 0)
            throw new ZonePlanException($"Some obligatory rooms for zone '{zone.Id}' could not be built. Seed {seed}. List of "
                + $"missing rooms: {ListRoomNames(missing)}");
        Tell(Log.Message, $"All obligatory rooms ({obligRooms.Length}) successfully built{(obligRooms.Length > 0 ? ": " + ListRoomNames(obligRooms) : ".")}");
        TellTime("Finished planning extra and secret rooms");
    }

    static string ListRoomNames(RoomConfig[] rooms) => string.Join(", ", rooms.Select(it => it.roomName));
}
