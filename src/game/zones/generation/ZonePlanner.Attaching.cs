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
            RoomDisposition? attached;
            if (area.obligRoom is { } named) attached = AttachRoom(room, area, named);
            else if (area.obligState == DoorState.Secret) attached = AttachSecretRoom(room, area);
            else attached = AttachExtraRoom(room, area, ExtraRoomAttachMode.MatchLayer, mustBeTerminal: true);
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

    /// <summary>Attaches an extra room. Null if none fits behind that door.</summary>
    /// <param name="mustBeTerminal">whether the room may have no doors of its own that need yet another room</param>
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
        if (mustBeTerminal) places = places.Where(it => !IsTempCorridors(it.otherCorridors));
        if (places.FirstOrDefault() is not { } place) return null;
        MarkNonMainPathRoomAsUsed(place.config);
        int layer = mode == ExtraRoomAttachMode.AnyLayer ? 0 : place.config.layer; // a room of any layer stands in for one of layer 0
        if (place.config.type == RoomType.Secret) // PlanExtraRooms has put the secret rooms that must be in the zone among the candidates
        {
            state.plannedSecretRoomsCounter++;
            return Commit(place, RoomAssignment.Secret, layer);
        }
        state.plannedExtraRoomsCounter++;
        if (layer == 0) state.planned0LayerRoomsCounter++;
        return Commit(place, RoomAssignment.Extra, layer);
    }

    /// <summary>Tells whether one of the corridors keeps tiles free for another room.</summary>
    static bool IsTempCorridors(CorridorDisposition[] corridors) => Array.Exists(corridors, it => it.assignment == CorridorAssignment.Temporal);

    /// <summary>Notes a used room in both sets: a secret one that must be in the zone may be in both, but is planned once.</summary>
    void MarkNonMainPathRoomAsUsed(RoomConfig config)
    {
        state.mainPathRoomConfigSet.MarkNonMainPathRoomAsUsed(config);
        state.secretRoomConfigSet.MarkNonMainPathRoomAsUsed(config);
    }

    /// <summary>Attaches the preserved room to another one if it is not in the plan yet; to the final one only if it fits nowhere else.</summary>
    void AttachPreservedRoom()
    {
        if (preserved == null || state.IsRoomPlanned(preserved)) return;
        var finalRooms = state.rooms.Where(it => it.config.type == RoomType.Final);
        RoomDisposition[] parents = [.. state.GetRooms(ExcludeRooms.Final), .. finalRooms];
        foreach (var parent in parents)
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
