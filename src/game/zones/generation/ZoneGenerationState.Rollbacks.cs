namespace LanternsBelow.ZoneGeneration;

/// <summary>
/// Takes rooms of the main path back where it has got stuck. A small rollback takes back the last room. If many of them have not helped, a large one takes back
/// the last third of the path.
/// </summary>
public sealed partial class ZoneGenerationState
{
    const int MaxSmallRollbacksBeforeLarge = 100;
    const int RoomsUntilCalm = 100; // after so many rooms without a rollback, small ones are counted from 0 again
    const int LargeRollbackPart = 3; // a large one takes back a third of the path

    public int rollbackCounter { get; private set; } // all rollbacks so far, small and large
    public int largeRollbackCounter { get; private set; }

    readonly Stack<ZoneGenerationSnapshot> snapshots = []; // the plan as it was after each room of the main path
    int beforeLargeRollBackCounter; // small rollbacks since the last large one
    int beforeRollbackRoomAddCounter; // rooms of the main path planned since the last rollback

    /// <summary>A copy of the plan, and of what is still left for it.</summary>
    /// <param name="reportLines">how many lines for the log there were</param>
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
        rollbackCounter++;
        int roomsToTakeBack = 1;
        bool isLarge = beforeLargeRollBackCounter >= MaxSmallRollbacksBeforeLarge && snapshots.Count >= LargeRollbackPart;
        if (isLarge)
        {
            largeRollbackCounter++;
            beforeLargeRollBackCounter = 0;
            roomsToTakeBack = snapshots.Count / LargeRollbackPart;
        }
        else beforeLargeRollBackCounter++;
        for (int i = 0; i < roomsToTakeBack; i++) snapshots.Pop();
        RestoreSnapshot(snapshots.Peek());
        return true;
    }
}
