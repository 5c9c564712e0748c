namespace LanternsBelow.ZoneGeneration;

/// <summary>Attaches single rooms: those that a door needs, extra and secret ones, and a preserved one.</summary>
public sealed partial class ZonePlanner
{
    /// <summary>Which extra rooms may be attached: those of the parent's layer, those of layer 0, or all.</summary>
    enum ExtraRoomAttachMode { MatchLayer, ZeroLayer, AnyLayer }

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

    /// <summary>Attaches the room that a door names.</summary>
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
        state.plannedSecretRoomsCounter++;
        return Commit(place, RoomAssignment.Secret, assignedLayer: 0);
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
        int layer = mode == ExtraRoomAttachMode.AnyLayer ? 0 : place.config.layer; // a room of any layer stands in for one of layer 0
        if (place.config.type == RoomType.Secret) // an obligatory one: PlanExtraRooms adds those that are missing
        {
            state.plannedSecretRoomsCounter++;
            return Commit(place, RoomAssignment.Secret, layer);
        }
        state.plannedExtraRoomsCounter++;
        if (layer == 0) state.planned0LayerRoomsCounter++;
        return Commit(place, RoomAssignment.Extra, layer);
    }

    static bool IsTempCorridors(CorridorDisposition[] corridors) => Array.Exists(corridors, it => it.assignment == CorridorAssignment.Temporal);

    /// <summary>Notes a used room in both sets: an obligatory one may be in both, but is planned once.</summary>
    void MarkNonMainPathRoomAsUsed(RoomConfig config)
    {
        state.mainPathRoomConfigSet.MarkNonMainPathRoomAsUsed(config);
        state.secretRoomConfigSet.MarkNonMainPathRoomAsUsed(config);
    }

    /// <summary>Attaches the preserved room to any other if the plan lacks it; to the final one only if it fits nowhere else.</summary>
    void AttachPreservedRoom()
    {
        if (preserved == null || state.IsRoomPlanned(preserved)) return;
        foreach (var parent in state.GetRooms(ExcludeRooms.Final).Concat(state.rooms.Where(it => it.config.type == RoomType.Final)).ToArray())
        {
            if (FindPlaceBehind(parent, [preserved], retriesStuckDoors: true) is not { } place) continue;
            FillObligatoryDoors(ContinuePath(place, preserved.layer));
            FillObligatoryDoors(parent);
            state.DeleteAllTempCorridors();
            return;
        }
        throw new ZonePlanException("Could not attach preserved room. Quitting.");
    }
}
