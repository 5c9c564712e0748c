namespace LanternsBelow.ZoneGeneration;

/// <summary>Plans the extra rooms, which stand beside the main path: those of its layers, and those of layer 0.</summary>
public sealed partial class ZonePlanner
{
    const int MaxTries = 10; // for each of the last two passes

    int CountExtraObligRoomsNotBuilt() => FindMissingRooms(it => it is { layer: 0, type: RoomType.Common or RoomType.Secret }).Length;

    void PlanExtraRooms()
    {
        var set = state.mainPathRoomConfigSet;
        int zeroLayerWanted = Math.Max(0, zeroLayerRoomsCount - state.planned0LayerRoomsCounter);
        int wanted = Math.Max(extraRoomsCount - state.plannedExtraRoomsCounter, zeroLayerWanted);
        if (wanted <= 0 && CountExtraObligRoomsNotBuilt() == 0) return;
        Tell(Log.Message,
            $"Need to plan {extraRoomsCount} extra rooms, and the remaining {zeroLayerWanted} 0-layer rooms, which means "
                + $"we need {wanted} extra rooms in total");
        set.AddRoomsToZeroLayer(FindMissingRooms(it => it.type == RoomType.Secret)); // obligatory secret rooms may also be planned as extra rooms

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

    /// <summary>Plans extra rooms of layer 0 beside the main path, the deepest part first.</summary>
    void PlanZeroLayerExtraRooms()
    {
        int wanted = zeroLayerRoomsCount - state.planned0LayerRoomsCounter;
        if (wanted <= 0) return;
        var path = state.GetRoomsSortedByLayer();
        if (path.Length == 0) return;
        int planned = PlanExtraRoomsAt(path.Where(it => !state.IsAttachedZeroLayerCommonRooms(it)), ExtraRoomAttachMode.ZeroLayer, wanted);
        Tell(Log.Message, $"Planning 0-layer extra rooms. {planned} planned");
    }

    /// <summary>Plans extra rooms that are still missing. Each pass, from 0 to 4, is less strict about which room may stand beside which.</summary>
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

    /// <summary>Plans extra rooms, at most one beside each of these rooms. Returns how many.</summary>
    int PlanExtraRoomsAt(IEnumerable<RoomDisposition> parents, ExtraRoomAttachMode mode, int wanted)
    {
        int planned = 0;
        foreach (var parent in parents)
        {
            foreach (var area in SelectUnusedDoorsSortedByPriority(parent))
                if (AttachExtraRoom(parent, area, mode, mustBeTerminal: false) is { } added)
                {
                    planned++;
                    FillObligatoryDoors(added);
                    break;
                }
            if (planned >= wanted) break;
        }
        return planned;
    }
}
