namespace LanternsBelow.ZoneGeneration;

/// <summary>Rooms to leave out when a pass asks for those planned so far.</summary>
[Flags]
public enum ExcludeRooms { None = 0, Extra = 1, ZeroLayer = 2, SecretAttached = 4, NoDuplicates = 8, Final = 16, MainPath = 32 }

/// <summary>The plan of a zone: its rooms and corridors, and what may still be added. Steps of the main path can be taken back.</summary>
public sealed class ZoneGenerationState
{
    const int SmallRollbacksBeforeLarge = 100, LargeRollbackPart = 3;

    public List<RoomDisposition> rooms { get; private set; } = [];
    public List<CorridorDisposition> corridors { get; private set; } = [];
    public RoomConfigSet mainPathRoomConfigSet { get; private set; }
    public RoomConfigSet secretRoomConfigSet { get; private set; }
    public int planned0LayerRoomsCounter, plannedExtraRoomsCounter, plannedSecretRoomsCounter;

    public int rollbackCounter { get; private set; }
    public int largeRollbackCounter { get; private set; }

    readonly Stack<Snapshot> snapshots = [];
    int smallRollbacks, addedSinceRollback;

    sealed record Snapshot(RoomDisposition[] Rooms, CorridorDisposition[] Corridors, RoomConfigSet MainPath, RoomConfigSet Secret, int ZeroLayer, int Extra, int Secrets);

    public ZoneGenerationState(RoomConfig[] commonRooms, RoomConfig[] secretRooms, int pathRoomsCount)
    {
        mainPathRoomConfigSet = new(commonRooms);
        mainPathRoomConfigSet.PlanMainPath(pathRoomsCount);
        secretRoomConfigSet = new(secretRooms);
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
        if (assignment == RoomAssignment.MainPath && ++addedSinceRollback > SmallRollbacksBeforeLarge) smallRollbacks = 0;
        return room;
    }

    /// <summary>A corridor takes the place of the space that was kept free for it.</summary>
    public void AddCorridor(CorridorDisposition corridor)
    {
        var (room, area) = (corridor.prevRoomDoor.roomDisposition, corridor.prevRoomDoor.area);
        int kept = corridors.FindIndex(it => it.assignment == CorridorAssignment.Temporal && it.prevRoomDoor.roomDisposition == room && it.prevRoomDoor.area == area);
        if (kept >= 0) corridors.RemoveAt(kept);
        corridors.Add(corridor);
    }

    public void DeleteAllTempCorridors() => corridors.RemoveAll(it => it.assignment == CorridorAssignment.Temporal);

    public bool IsRoomPlanned(RoomConfig config) => rooms.Exists(it => it.config == config);

    public bool IsAttachedSecretRooms(RoomDisposition parent) => LeadsTo(parent, it => it.type == RoomType.Secret);
    public bool IsAttachedZeroLayerCommonRooms(RoomDisposition parent) => LeadsTo(parent, it => it is { layer: 0, type: RoomType.Common });

    bool LeadsTo(RoomDisposition parent, Predicate<RoomConfig> isWanted) =>
        corridors.Exists(it => it.assignment == CorridorAssignment.Straight && it.prevRoomDoor.roomDisposition == parent && isWanted(it.newRoomDoor!.roomDisposition.config));

    public bool IsDoorUsed(RoomDisposition room, DoorArea area)
    {
        foreach (var corridor in corridors)
            if (corridor.Uses(room, area)) return true;
        return false;
    }

    public IEnumerable<DoorArea> GetUsedDoorAreas(RoomDisposition room) => room.config.doorAreas.Where(it => IsDoorUsed(room, it));
    /// <summary>What planning has taken, line by line.</summary>
    public readonly List<string> report = [];

    public IEnumerable<DoorArea> GetUnusedDoorAreas(RoomDisposition room) => room.config.doorAreas.Where(it => !it.isDecorative && !IsDoorUsed(room, it));

    /// <summary>The planned rooms without the secret ones, shuffled.</summary>
    public RoomDisposition[] GetRooms(ExcludeRooms e)
    {
        bool Has(ExcludeRooms flag) => (e & flag) != 0;
        RoomDisposition[] found = [.. rooms.Where(it => it.config.type != RoomType.Secret
            && !(Has(ExcludeRooms.Extra) && it.assignment != RoomAssignment.MainPath)
            && !(Has(ExcludeRooms.ZeroLayer) && it.assignedLayer == 0)
            && !(Has(ExcludeRooms.SecretAttached) && IsAttachedSecretRooms(it))
            && !(Has(ExcludeRooms.NoDuplicates) && it.config.noDuplicates)
            && !(Has(ExcludeRooms.Final) && it.config.type == RoomType.Final)
            && !(Has(ExcludeRooms.MainPath) && it.assignment == RoomAssignment.MainPath))];
        found.Shuffle();
        return found;
    }

    // What is taken

    /// <summary>The rectangle around all planned rooms.</summary>
    public MinMaxCoord FindTotalMinRect()
    {
        var total = MinMaxCoord.Empty;
        foreach (var room in rooms) total = total.Join(room.rect);
        return total;
    }

    /// <summary>The floor keeps its distance from all others and lies on no corridor, those from the door it is built for excepted.</summary>
    public bool IsRoomFree(RoomCoord pos, RoomConfig config, DoorDisposition skipDoor, int gapBetweenRooms)
    {
        foreach (var room in rooms)
            if (room.config.area.Overlaps(config.area, pos.x - room.pos.x, pos.y - room.pos.y, gapBetweenRooms)) return false;
        foreach (var corridor in corridors)
            if (!StartsAt(corridor, skipDoor))
                foreach (var part in corridor.footprint)
                    if (Overlaps(config, pos, part, 0)) return false;
        return true;
    }

    /// <summary>Nothing lies in its way but the rooms that it joins.</summary>
    public bool IsCorridorFree(CorridorDisposition corridor)
    {
        var (from, start, goal) = (corridor.prevRoomDoor, corridor.prevRoomDoor.roomDisposition, corridor.newRoomDoor?.roomDisposition);
        return corridor.assignment switch
        {
            CorridorAssignment.Bent => IsFree(corridor.rect1, from, start, null) && IsFree(corridor.rect2, from, null, goal),
            CorridorAssignment.Straight => IsFree(corridor.rect, from, start, goal),
            _ => IsFree(ReachOf(corridor), from, start, null),
        };
    }

    bool IsFree(in MinMaxCoord part, DoorDisposition from, RoomDisposition? start, RoomDisposition? goal)
    {
        if (part.IsEmpty) return true;
        foreach (var room in rooms)
            if (room != start && room != goal && Overlaps(room.config, room.pos, part, 1)) return false;
        foreach (var corridor in corridors)
            if (!StartsAt(corridor, from))
                foreach (var other in corridor.footprint)
                    if (other.Overlaps(part)) return false;
        return true;
    }

    /// <summary>From a door to the edge of everything planned: so far a corridor might have to go.</summary>
    MinMaxCoord ReachOf(CorridorDisposition stub)
    {
        var (all, rect) = (FindTotalMinRect(), stub.rect);
        return stub.orientation switch
        {
            DoorOrientation.Top => rect with { yMax = all.yMax },
            DoorOrientation.Bottom => rect with { yMin = all.yMin },
            DoorOrientation.Left => rect with { xMin = all.xMin },
            _ => rect with { xMax = all.xMax },
        };
    }

    static bool Overlaps(RoomConfig config, RoomCoord pos, in MinMaxCoord part, int gap) =>
        config.area.Overlaps(new MinMaxCoord(part.xMin - pos.x, part.xMax - pos.x, part.yMin - pos.y, part.yMax - pos.y), gap);

    static bool StartsAt(CorridorDisposition corridor, DoorDisposition door) =>
        corridor.prevRoomDoor.roomDisposition == door.roomDisposition && corridor.prevRoomDoor.area == door.area;

    // Steps of the main path

    public void TakeSnapshot() => snapshots.Push(new([.. rooms], [.. corridors], mainPathRoomConfigSet.TakeSnapshot(), secretRoomConfigSet.TakeSnapshot(),
        planned0LayerRoomsCounter, plannedExtraRoomsCounter, plannedSecretRoomsCounter));

    public void DeleteSnapshots() => snapshots.Clear();

    /// <summary>Takes the last step back, or, after many in vain, the last third of the path. False when there is nothing left to take back.</summary>
    public bool RollBack()
    {
        addedSinceRollback = 0;
        int steps = smallRollbacks < SmallRollbacksBeforeLarge ? 0 : snapshots.Count / LargeRollbackPart;
        if (steps == 0 && snapshots.Count < 2) return false;
        (smallRollbacks, largeRollbackCounter) = steps == 0 ? (smallRollbacks + 1, largeRollbackCounter) : (0, largeRollbackCounter + 1);
        rollbackCounter++;
        for (int i = 0; i < Math.Max(1, steps); i++) snapshots.Pop();
        Restore(snapshots.Peek());
        return true;
    }

    void Restore(Snapshot old)
    {
        (rooms, corridors) = ([.. old.Rooms], [.. old.Corridors]);
        (mainPathRoomConfigSet, secretRoomConfigSet) = (old.MainPath.TakeSnapshot(), old.Secret.TakeSnapshot());
        (planned0LayerRoomsCounter, plannedExtraRoomsCounter, plannedSecretRoomsCounter) = (old.ZeroLayer, old.Extra, old.Secrets);
    }
}
