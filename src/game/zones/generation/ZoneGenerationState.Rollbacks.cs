namespace LanternsBelow.ZoneGeneration;

/// <summary>Takes rooms of the main path back where it has got stuck: by a small rollback the last one, by a large one the last third of the path.</summary>
public sealed partial class ZoneGenerationState
{
    const int MaxSmallRollbacksBeforeLarge = 100;
    const int RoomsUntilCalm = 100; // rooms planned without a rollback, after which the small ones are counted anew
    const int LargeRollbackPart = 3; // the part of the path that a large one takes back: a third

    public int rollbackCounter { get; private set; } // small and large ones
    public int largeRollbackCounter { get; private set; }

    readonly Stack<ZoneGenerationSnapshot> snapshots = []; // one for each room of the main path
    int beforeLargeRollBackCounter; // small rollbacks since the last large one
    int beforeRollbackRoomAddCounter; // rooms of the main path planned since the last rollback

    sealed record ZoneGenerationSnapshot(RoomDisposition[] rooms, CorridorDisposition[] corridors, RoomConfigSet mainPathRoomConfigSet,
        RoomConfigSet secretRoomConfigSet, int planned0LayerRoomsCounter, int plannedExtraRoomsCounter, int plannedSecretRoomsCounter, int reportLines);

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

    void CountForRollbacks()
    {
        beforeRollbackRoomAddCounter++;
        if (beforeRollbackRoomAddCounter > RoomsUntilCalm) beforeLargeRollBackCounter = 0;
    }

    /// <summary>Makes a small rollback, or, after many of them in vain, a large one. False when nothing is left to take back.</summary>
    public bool RollBack()
    {
        beforeRollbackRoomAddCounter = 0;
        if (snapshots.Count < 2) return false;
        bool isLarge = beforeLargeRollBackCounter >= MaxSmallRollbacksBeforeLarge && snapshots.Count >= LargeRollbackPart;
        int taken = isLarge ? snapshots.Count / LargeRollbackPart : 1;
        beforeLargeRollBackCounter = isLarge ? 0 : beforeLargeRollBackCounter + 1;
        if (isLarge) largeRollbackCounter++;
        rollbackCounter++;
        for (int i = 0; i < taken; i++) snapshots.Pop();
        RestoreSnapshot(snapshots.Peek());
        return true;
    }
}
