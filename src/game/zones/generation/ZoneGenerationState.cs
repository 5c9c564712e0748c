namespace LanternsBelow.ZoneGeneration;

/// <summary>Rooms to leave out when a pass asks for those planned so far.</summary>
[Flags]
public enum ExcludeRooms { None = 0, Extra = 1, ZeroLayer = 2, SecretAttached = 4, NoDuplicates = 8, Final = 16, MainPath = 32 }

/// <summary>The plan of a zone: its rooms and corridors, and what may still be added. Steps of the main path can be taken back.</summary>
public sealed partial class ZoneGenerationState
{
    const int MaxSmallRollbacksBeforeLarge = 100;
    const int RoomsUntilCalm = 100; // rooms planned without a step back, after which small steps back are counted anew
    const int LargeRollbackPart = 3; // a large step back takes away this part of the path: a third

    public List<RoomDisposition> rooms { get; private set; } = [];
    public List<CorridorDisposition> corridors { get; private set; } = [];
    public RoomConfigSet mainPathRoomConfigSet { get; private set; }
    public RoomConfigSet secretRoomConfigSet { get; private set; }
    public int planned0LayerRoomsCounter, plannedExtraRoomsCounter, plannedSecretRoomsCounter;
    public readonly int pathRoomsCount; // how many rooms the main path is to have

    /// <summary>Lines for the log about how planning went. Those of steps that were taken back, or of a seed that gave no zone, are dropped.</summary>
    public readonly List<(Action<string> Log, string Text)> report = [];

    public int rollbackCounter { get; private set; }
    public int largeRollbackCounter { get; private set; }

    readonly Stack<ZoneGenerationSnapshot> snapshots = [];
    int beforeLargeRollBackCounter; // small steps back since the last large one
    int beforeRollbackRoomAddCounter; // rooms planned since the last step back

    sealed record ZoneGenerationSnapshot(RoomDisposition[] rooms, CorridorDisposition[] corridors, RoomConfigSet mainPathRoomConfigSet,
        RoomConfigSet secretRoomConfigSet, int planned0LayerRoomsCounter, int plannedExtraRoomsCounter, int plannedSecretRoomsCounter, int reportLines);

    public ZoneGenerationState(RoomConfig[] commonRoomConfigs, RoomConfig[] secretRoomConfigs, int pathRoomsCount, int desiredZeroLayerRoomCount)
    {
        this.pathRoomsCount = pathRoomsCount;
        mainPathRoomConfigSet = new(commonRoomConfigs, desiredZeroLayerRoomCount);
        mainPathRoomConfigSet.GetOptimalMainPathRoomCountForLayers(pathRoomsCount, text => report.Add((Log.Message, text)));
        secretRoomConfigSet = new(secretRoomConfigs);
    }

    public Room? firstRoom => rooms.Count > 0 ? rooms[0].room : null;
    public bool hasFinalRoom => rooms.Exists(it => it.config.type == RoomType.Final);
    public RoomDisposition lastMainPathRoom => rooms.FindLast(it => it.assignment == RoomAssignment.MainPath)!;
    public int mainPathCommonRoomsCount => rooms.Count(it => it.assignment == RoomAssignment.MainPath && it.config.type == RoomType.Common);

    public RoomDisposition AddRoom(RoomCoord pos, RoomConfig config, RoomAssignment assignment)
    {
        config.Check();
        RoomDisposition room = new(pos, config, assignment);
        rooms.Add(room);
        if (assignment != RoomAssignment.MainPath) return room;
        beforeRollbackRoomAddCounter++;
        if (beforeRollbackRoomAddCounter > RoomsUntilCalm) beforeLargeRollBackCounter = 0;
        return room;
    }

    /// <summary>Adds a corridor, which takes the place of the space that was kept free for it.</summary>
    public void AddCorridor(CorridorDisposition corridor)
    {
        int kept = corridors.FindIndex(it => it.assignment == CorridorAssignment.Temporal && StartsAt(it, corridor.prevRoomDoor));
        if (kept >= 0) corridors.RemoveAt(kept);
        corridors.Add(corridor);
    }

    public void AddSpecialCorridors(CorridorDisposition[] added) => corridors.AddRange(added);
    public void DeleteAllTempCorridors() => corridors.RemoveAll(it => it.assignment == CorridorAssignment.Temporal);

    public bool IsRoomPlanned(RoomConfig config) => rooms.Exists(it => it.config == config);

    bool IsAttachedSecretRooms(RoomDisposition parent) => LeadsTo(parent, it => it.type == RoomType.Secret);
    public bool IsAttachedZeroLayerCommonRooms(RoomDisposition parent) => LeadsTo(parent, it => it is { layer: 0, type: RoomType.Common });

    bool LeadsTo(RoomDisposition parent, Predicate<RoomConfig> isWanted) =>
        corridors.Exists(it => it.assignment == CorridorAssignment.Straight && it.prevRoomDoor.roomDisposition == parent
            && isWanted(it.newRoomDoor!.roomDisposition.config));

    bool IsDoorUsed(RoomDisposition room, DoorArea area) => corridors.Exists(it => it.Uses(room, area));

    public IEnumerable<DoorArea> GetUsedDoorAreas(RoomDisposition room) => room.config.doorAreas.Where(it => IsDoorUsed(room, it));
    public IEnumerable<DoorArea> GetUnusedDoorAreas(RoomDisposition room) => room.config.doorAreas.Where(it => !it.isDecorative && !IsDoorUsed(room, it));
    public DoorArea[] GetUnusedObligatoryDoors(RoomDisposition room) =>
        [.. GetUnusedDoorAreas(room).Where(it => it.isObligatory || it.obligState != DoorState.None)];

    /// <summary>The planned rooms that others may be joined to, shuffled: not secret ones, nor those behind a certain door, which may have a lock.</summary>
    public RoomDisposition[] GetRooms(ExcludeRooms without) =>
        rooms.Where(it => it.config.type != RoomType.Secret && it.assignment != RoomAssignment.Special
            && !(without.HasFlag(ExcludeRooms.Extra) && it.assignment != RoomAssignment.MainPath)
            && !(without.HasFlag(ExcludeRooms.ZeroLayer) && it.assignedLayer == 0)
            && !(without.HasFlag(ExcludeRooms.SecretAttached) && IsAttachedSecretRooms(it))
            && !(without.HasFlag(ExcludeRooms.NoDuplicates) && it.config.noDuplicates)
            && !(without.HasFlag(ExcludeRooms.Final) && it.config.type == RoomType.Final)
            && !(without.HasFlag(ExcludeRooms.MainPath) && it.assignment == RoomAssignment.MainPath)).Shuffled();

    /// <summary>The common rooms of the main path, those of the last layer first, and shuffled within each.</summary>
    public RoomDisposition[] GetRoomsSortedByLayer()
    {
        var path = rooms.Where(it => it is { assignment: RoomAssignment.MainPath, config.type: RoomType.Common, assignedLayer: not 0 });
        var layers = path.GroupBy(it => it.assignedLayer).Select(layer => layer.Shuffled());
        return [.. layers.OrderByDescending(it => it[0].assignedLayer).SelectMany(it => it)];
    }

    // Steps of the main path

    public void TakeSnapshot() => snapshots.Push(new([.. rooms], [.. corridors], mainPathRoomConfigSet.TakeSnapshot(), secretRoomConfigSet.TakeSnapshot(),
        planned0LayerRoomsCounter, plannedExtraRoomsCounter, plannedSecretRoomsCounter, report.Count));

    void RestoreSnapshot(ZoneGenerationSnapshot old)
    {
        rooms = [.. old.rooms];
        corridors = [.. old.corridors];
        mainPathRoomConfigSet = old.mainPathRoomConfigSet.TakeSnapshot();
        secretRoomConfigSet = old.secretRoomConfigSet.TakeSnapshot();
        planned0LayerRoomsCounter = old.planned0LayerRoomsCounter;
        plannedExtraRoomsCounter = old.plannedExtraRoomsCounter;
        plannedSecretRoomsCounter = old.plannedSecretRoomsCounter;
        report.RemoveRange(old.reportLines, report.Count - old.reportLines);
    }

    public void DeleteSnapshots() => snapshots.Clear();

    /// <summary>Takes the last step back, or, after many in vain, the last third of the path. False when there is nothing left to take back.</summary>
    public bool RollBack()
    {
        beforeRollbackRoomAddCounter = 0;
        if (snapshots.Count < 2) return false;
        bool isLarge = beforeLargeRollBackCounter >= MaxSmallRollbacksBeforeLarge && snapshots.Count >= LargeRollbackPart;
        int steps = isLarge ? snapshots.Count / LargeRollbackPart : 1;
        beforeLargeRollBackCounter = isLarge ? 0 : beforeLargeRollBackCounter + 1;
        if (isLarge) largeRollbackCounter++;
        rollbackCounter++;
        for (int i = 0; i < steps; i++) snapshots.Pop();
        RestoreSnapshot(snapshots.Peek());
        return true;
    }
}
