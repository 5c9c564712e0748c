namespace LanternsBelow.ZoneGeneration;

/// <summary>
/// Plans the extra rooms, which stand beside the main path: some of the same layers as the path beside them, and some of layer 0. They are attached in passes,
/// each of which is less strict about which room may stand beside which.
/// </summary>
public sealed partial class ZonePlanner
{
    const int MaxTries = 10; // how often each of the last two passes is repeated at most

    /// <summary>Counts the rooms of layer 0 that must be in the zone, and are not planned yet.</summary>
    int CountExtraObligRoomsNotBuilt() => FindMissingRooms(it => it is { layer: 0, type: RoomType.Common or RoomType.Secret }).Length;

    void PlanExtraRooms()
    {
        var roomSet = state.mainPathRoomConfigSet; // the rooms that are left to choose from
        int zeroLayerWanted = Math.Max(0, zeroLayerRoomsCount - state.planned0LayerRoomsCounter);
        int wanted = Math.Max(extraRoomsCount - state.plannedExtraRoomsCounter, zeroLayerWanted);
        if (wanted <= 0 && CountExtraObligRoomsNotBuilt() == 0) return;
        Tell(Log.Message,
            $"Need to plan {extraRoomsCount} extra rooms, and the remaining {zeroLayerWanted} 0-layer rooms, which means "
                + $"we need {wanted} extra rooms in total");
        roomSet.AddRoomsToZeroLayer(FindMissingRooms(it => it.type == RoomType.Secret)); // a secret room that must be in the zone may also be an extra room

        PlanZeroLayerExtraRooms();
        for (int pass = 0; pass < 3; pass++) PlanRemainingExtraRooms(pass);
        RepeatUntilDone(pass: 3);
        if (!RepeatUntilDone(pass: 4))
            Tell(Log.Error,
                "PlanExtraRooms: Max Number Of Tries Exceeded. "
                + $"Planned count of 0-layer rooms reached: {state.planned0LayerRoomsCounter >= zeroLayerRoomsCount}. "
                + $"All 0-layer obligatory rooms built: {CountExtraObligRoomsNotBuilt() == 0}. 0-layer rooms available: {roomSet.AvailZeroLevelRoomCount > 0}");

        int planned = state.planned0LayerRoomsCounter;
        if (planned < roomSet.oblig0LayerRoomCount)
            Tell(Log.Error, $"Unable to build all the obligatory 0-layer rooms specified in zone settings. {planned} built.");
        else if (planned < zeroLayerRoomsCount)
            Tell(Log.Warning, $"Unable to build the specified number of 0-layer extra rooms using zone settings. {planned} built");
        Tell(Log.Message, $"Planned {state.plannedExtraRoomsCounter} extra rooms in total");

        // repeats a pass, since each time it takes the rooms in another order; returns whether all rooms of layer 0 are planned, or none are left
        bool RepeatUntilDone(int pass)
        {
            for (int i = 0; i < MaxTries; i++)
            {
                PlanRemainingExtraRooms(pass);
                bool isZeroLayerDone = state.planned0LayerRoomsCounter >= zeroLayerRoomsCount && CountExtraObligRoomsNotBuilt() == 0;
                if (isZeroLayerDone || roomSet.AvailZeroLevelRoomCount == 0) return true;
            }
            return false;
        }
    }

    /// <summary>Plans extra rooms of layer 0 beside the main path, beginning at its end. No room of the path gets a second one.</summary>
    void PlanZeroLayerExtraRooms()
    {
        int wanted = zeroLayerRoomsCount - state.planned0LayerRoomsCounter;
        if (wanted <= 0) return;
        var path = state.GetRoomsSortedByLayer();
        if (path.Length == 0) return;
        int planned = PlanExtraRoomsAt(path.Where(it => !state.IsAttachedZeroLayerCommonRooms(it)), ExtraRoomAttachMode.ZeroLayer, wanted);
        Tell(Log.Message, $"Planning 0-layer extra rooms. {planned} planned");
    }

    /// <summary>Plans extra rooms that are still missing.</summary>
    /// <param name="pass">from 0, the strictest, to 4</param>
    void PlanRemainingExtraRooms(int pass)
    {
        // the planned rooms that get no new room beside them, and which rooms the new ones may be
        var (without, mode) = pass switch
        {
            0 => (ExcludeRooms.Extra, ExtraRoomAttachMode.MatchLayer),
            1 => (ExcludeRooms.None, ExtraRoomAttachMode.MatchLayer),
            2 => (ExcludeRooms.ZeroLayer, ExtraRoomAttachMode.ZeroLayer),
            3 => (ExcludeRooms.None, ExtraRoomAttachMode.ZeroLayer),
            _ => (ExcludeRooms.None, ExtraRoomAttachMode.AnyLayer),
        };
        int missing = mode == ExtraRoomAttachMode.MatchLayer
            ? extraRoomsCount - state.plannedExtraRoomsCounter
            : zeroLayerRoomsCount - state.planned0LayerRoomsCounter;
        int wanted = Math.Max(missing, CountExtraObligRoomsNotBuilt());
        if (wanted <= 0) return;
        int planned = PlanExtraRoomsAt(state.GetRooms(without), mode, wanted);
        Tell(Log.Message, $"Planning remaining extra rooms, pass {pass}. Planned {planned} rooms");
    }

    /// <summary>Plans extra rooms, at most one beside each of these rooms. Returns how many.</summary>
    int PlanExtraRoomsAt(IEnumerable<RoomDisposition> parents, ExtraRoomAttachMode mode, int wanted)
    {
        int planned = 0;
        foreach (var parent in parents)
        {
            if (TryPlanExtraRoomBeside(parent, mode)) planned++;
            if (planned >= wanted) break;
        }
        return planned;
    }

    bool TryPlanExtraRoomBeside(RoomDisposition parent, ExtraRoomAttachMode mode)
    {
        foreach (var area in SelectUnusedDoorsSortedByPriority(parent))
        {
            if (AttachExtraRoom(parent, area, mode, mustBeTerminal: false) is not { } added) continue;
            FillObligatoryDoors(added);
            return true;
        }
        return false;
    }
}
