namespace LanternsBelow.ZoneGeneration;

/// <summary>Which of the planned rooms GetRooms leaves out. SecretAttached are those to which a secret room is attached already.</summary>
[Flags]
public enum ExcludeRooms { None = 0, Extra = 1, ZeroLayer = 2, SecretAttached = 4, NoDuplicates = 8, Final = 16, MainPath = 32 }

/// <summary>The plan of a zone: its rooms and corridors, and what may still be added.</summary>
public sealed partial class ZoneGenerationState
{
    public List<RoomDisposition> rooms { get; private set; } = [];
    public List<CorridorDisposition> corridors { get; private set; } = [];
    public RoomConfigSet mainPathRoomConfigSet { get; private set; } // the rooms that may still be planned on the main path, and as extra rooms
    public RoomConfigSet secretRoomConfigSet { get; private set; } // the secret rooms that may still be planned
    public int planned0LayerRoomsCounter, plannedExtraRoomsCounter, plannedSecretRoomsCounter; // how many rooms of each kind are planned
    public readonly int pathRoomsCount; // how many common rooms the main path is to have

    /// <summary>Lines for the log about how planning went. Those about rooms that were taken back are dropped.</summary>
    public readonly List<(Action<string> Log, string Text)> report = [];

    public ZoneGenerationState(RoomConfig[] commonRoomConfigs, RoomConfig[] secretRoomConfigs, int pathRoomsCount, int desiredZeroLayerRoomCount)
    {
        this.pathRoomsCount = pathRoomsCount;
        mainPathRoomConfigSet = new(commonRoomConfigs, desiredZeroLayerRoomCount);
        mainPathRoomConfigSet.GetOptimalMainPathRoomCountForLayers(pathRoomsCount, text => report.Add((Log.Message, text)));
        secretRoomConfigSet = new(secretRoomConfigs);
    }

    public RoomDisposition AddRoom(RoomCoord pos, RoomConfig config, RoomAssignment assignment)
    {
        config.Check();
        RoomDisposition room = new(pos, config, assignment);
        rooms.Add(room);
        if (assignment == RoomAssignment.MainPath) CountForRollbacks();
        return room;
    }

    /// <summary>Adds a corridor, which takes the place of the space that was kept free for it.</summary>
    public void AddCorridor(CorridorDisposition corridor)
    {
        int kept = corridors.FindIndex(it => it.assignment == CorridorAssignment.Temporal && StartsAt(it, corridor.prevRoomDoor));
        if (kept >= 0) corridors.RemoveAt(kept);
        corridors.Add(corridor);
    }

    /// <summary>Adds corridors that only keep tiles free.</summary>
    public void AddSpecialCorridors(CorridorDisposition[] added) => corridors.AddRange(added);
    public void DeleteAllTempCorridors() => corridors.RemoveAll(it => it.assignment == CorridorAssignment.Temporal);

    public Room? firstRoom => rooms.Count > 0 ? rooms[0].room : null;
    public bool hasFinalRoom => rooms.Exists(it => it.config.type == RoomType.Final);
    public RoomDisposition lastMainPathRoom => rooms.FindLast(it => it.assignment == RoomAssignment.MainPath)!;
    public int mainPathCommonRoomsCount => rooms.Count(it => it.assignment == RoomAssignment.MainPath && it.config.type == RoomType.Common);
    public bool IsRoomPlanned(RoomConfig config) => rooms.Exists(it => it.config == config);

    /// <summary>Tells whether a secret room is attached to this one.</summary>
    bool IsAttachedSecretRooms(RoomDisposition parent) => HasAttached(parent, it => it.type == RoomType.Secret);
    public bool IsAttachedZeroLayerCommonRooms(RoomDisposition parent) => HasAttached(parent, it => it is { layer: 0, type: RoomType.Common });

    bool HasAttached(RoomDisposition parent, Predicate<RoomConfig> isOfKind) =>
        corridors.Exists(it => it.assignment == CorridorAssignment.Straight && it.prevRoomDoor.roomDisposition == parent
            && isOfKind(it.newRoomDoor!.roomDisposition.config));

    bool HasCorridor(RoomDisposition room, DoorArea area) => corridors.Exists(it => it.Uses(room, area));

    public IEnumerable<DoorArea> GetUsedDoorAreas(RoomDisposition room) => room.config.doorAreas.Where(it => HasCorridor(room, it));
    public IEnumerable<DoorArea> GetUnusedDoorAreas(RoomDisposition room) => room.config.doorAreas.Where(it => !it.isDecorative && !HasCorridor(room, it));
    public DoorArea[] GetUnusedObligatoryDoors(RoomDisposition room) => [.. GetUnusedDoorAreas(room).Where(it => it.needsRoom)];

    /// <summary>The planned rooms that others may be joined to, shuffled.</summary>
    public RoomDisposition[] GetRooms(ExcludeRooms without)
    {
        return rooms.Where(it => it.isOpenToOthers && !IsExcluded(it)).Shuffled();

        bool IsExcluded(RoomDisposition room) =>
            without.HasFlag(ExcludeRooms.Extra) && room.assignment != RoomAssignment.MainPath
            || without.HasFlag(ExcludeRooms.ZeroLayer) && room.assignedLayer == 0
            || without.HasFlag(ExcludeRooms.SecretAttached) && IsAttachedSecretRooms(room)
            || without.HasFlag(ExcludeRooms.NoDuplicates) && room.config.noDuplicates
            || without.HasFlag(ExcludeRooms.Final) && room.config.type == RoomType.Final
            || without.HasFlag(ExcludeRooms.MainPath) && room.assignment == RoomAssignment.MainPath;
    }

    /// <summary>The common rooms of the main path, those of the last layer first, and shuffled within each layer.</summary>
    public RoomDisposition[] GetRoomsSortedByLayer()
    {
        var pathRooms = rooms.Where(it => it is { assignment: RoomAssignment.MainPath, config.type: RoomType.Common, assignedLayer: not 0 });
        var layers = pathRooms.GroupBy(it => it.assignedLayer).Select(layer => layer.Shuffled());
        return [.. layers.OrderByDescending(layer => layer[0].assignedLayer).SelectMany(layer => layer)];
    }
}
