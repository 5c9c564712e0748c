using System.Diagnostics;

namespace LanternsBelow.ZoneGeneration;

/// <summary>A seed gives no sound zone.</summary>
public sealed class ZonePlanException(string message) : Exception(message);

/// <summary>
/// Plans a zone from its configuration and a seed, without building anything: first the main path, from the first to the final room,
/// with steps back where it gets stuck; then what hangs off it; then corridors that close loops. Every choice is a throw of the dice,
/// and all is whole numbers, so a seed gives the same zone wherever it is planned.
/// </summary>
public sealed partial class ZonePlanner
{
    const int MaxRollbacks = 2000;

    public readonly ZoneGenerationState state;

    readonly ZoneConfig zone;

    /// <summary>All that may be planned, and a room that stands already and has to be among them.</summary>
    readonly RoomConfig[] rooms;
    readonly RoomConfig? preserved;
    readonly int seed, pathRoomsCount, extraRoomsCount, secretRoomsCount, zeroLayerRoomsCount;
    readonly RoomConfig[] finalRoomConfigs;
    readonly Stopwatch clock = Stopwatch.StartNew();

    ZonePlanner(ZoneConfig zone, int seed, RoomConfig? preserved, string[] leftOut)
    {
        Rng.Seed(seed);
        (this.zone, this.seed, this.preserved) = (zone, seed, preserved);
        rooms = [.. zone.rooms.Where(it => it.roomName != preserved?.roomName && !leftOut.Contains(it.id))];
        (pathRoomsCount, extraRoomsCount, secretRoomsCount) = (zone.RandPathRoomsCount, zone.RandExtraRoomsCount, zone.RandSecretRoomsCount);
        if (preserved?.type == RoomType.Common && pathRoomsCount + extraRoomsCount == 0) pathRoomsCount = 1;
        if (preserved?.type == RoomType.Secret) secretRoomsCount = Math.Max(1, secretRoomsCount);
        state = new(OfType(RoomType.Common), OfType(RoomType.Secret), pathRoomsCount);
        zeroLayerRoomsCount = Math.Max(zone.zeroLayerRooms, state.mainPathRoomConfigSet.oblig0LayerRoomCount);
        finalRoomConfigs = OfType(RoomType.Final);
        finalRoomConfigs.Shuffle();
        finalRoomConfigs = [.. finalRoomConfigs.OrderBy(it => it != preserved)];
    }

    /// <summary>Throws a <see cref="ZonePlanException"/> if the seed is an unlucky one. The dice of the running game are not touched.</summary>
    /// <param name="preserved">a room that stands already: the new zone grows around it</param>
    /// <param name="leftOut">rooms that are not planned again</param>
    public static ZoneGenerationState Plan(ZoneConfig zone, int seed, RoomConfig? preserved = null, string[]? leftOut = null)
    {
        ulong others = Rng.State;
        try
        {
            ZonePlanner planner = new(zone, seed, preserved, leftOut ?? []);
            planner.Plan();
            return planner.state;
        }
        finally
        {
            Rng.State = others;
        }
    }

    bool isMainPathComplete => state.mainPathCommonRoomsCount >= pathRoomsCount && rooms.All(it => !IsObligatory(it) || it.layer == 0 || it.type != RoomType.Common || state.IsRoomPlanned(it));

    static bool IsObligatory(RoomConfig config) => !config.isDisabled && RoomConfigSet.IsOblig(config);

    RoomConfig[] OfType(RoomType type)
    {
        var found = rooms.Where(it => it.type == type && !it.isDisabled);
        return preserved?.type == type && !isDeadEnd ? [preserved, .. found] : [.. found];
    }

    /// <summary>No path leads through a preserved room with one door, so it has to wait until all others are planned.</summary>
    bool isDeadEnd => preserved is { type: RoomType.Common } && preserved.doorAreas.Count(it => !it.isDecorative && !it.isReserved) < 2;

    void Plan()
    {
        var first = PlanFirstRoom();
        if (finalRoomConfigs.Length == 0)
        {
            if (rooms.Length > 1) Log.Warning("Zones having no final room configuration can consist only of the first room. Additional rooms listed in configuration will not be built.");
            FillObligatoryDoors(first);
            state.DeleteAllTempCorridors();
            AttachPreservedRoom();
            return;
        }
        PlanMainPathRooms(first);
        if (!state.hasFinalRoom) ForciblyAttachFinalRoom();
        state.DeleteSnapshots();
        state.DeleteAllTempCorridors();
        Report($"Planned {state.mainPathCommonRoomsCount} main path rooms");
        PlanSecretRoomsPass0();
        PlanExtraRooms();
        PlanSecretRoomsPass1();
        ObligRoomsCheck();
        Report("Finished planning extra and secret rooms");
        ConnectExtraRooms();
        AttachPreservedRoom();
    }

    /// <summary>Told only when the whole plan has come off: an unlucky seed is nobody's business.</summary>
    void Report(string done)
    {
        state.report.Add(TookLog.Line(done, clock));
        clock.Restart();
    }

    RoomDisposition PlanFirstRoom()
    {
        var configs = OfType(RoomType.First);
        if (configs.Length == 0) throw new ZonePlanException("No enabled first room configurations found in current zone config");
        var room = state.AddRoom(default, preserved?.type == RoomType.First ? preserved : configs[Rng.Int(0, configs.Length)], RoomAssignment.MainPath);
        foreach (var area in room.config.GetObligatoryDoors(null)) state.AddCorridor(new(DoorDisposition.Of(area, room.pos, room: room)));
        return room;
    }

    void PlanMainPathRooms(RoomDisposition room)
    {
        if (pathRoomsCount == 0 || !state.mainPathRoomConfigSet.HasMainPathRooms) return;
        state.TakeSnapshot();
        while (state.rollbackCounter < MaxRollbacks)
        {
            bool isLast = isMainPathComplete;
            var next = isLast ? PlanFinalRoom(room, noRollbacks: false) : PlanCommonRoomOfMainPath(room);
            if (next != null)
            {
                FillObligatoryDoors(room);
                if (isLast)
                {
                    FillObligatoryDoors(next);
                    return;
                }
                room = next;
                state.TakeSnapshot();
            }
            else if (state.RollBack()) room = state.lastMainPathRoom;
            else return;
        }
    }

    RoomDisposition? PlanCommonRoomOfMainPath(RoomDisposition prev)
    {
        if (state.mainPathRoomConfigSet.GetCurLayerMainPathRooms() is not { } candidates) return null;
        foreach (var door in SelectUnusedDoorsSortedByPriority(prev))
            if (!prev.usedDoors.Contains(door))
                foreach (var config in candidates)
                    if (FindPlace(config, prev, door) is { } place)
                    {
                        prev.usedDoors.Add(door);
                        int layer = state.mainPathRoomConfigSet.curLayer;
                        state.mainPathRoomConfigSet.MarkMainPathRoomAsUsed(config);
                        if (config.layer == 0) state.planned0LayerRoomsCounter++;
                        return Commit(place, config, RoomAssignment.MainPath, layer);
                    }
        return null;
    }

    /// <param name="noRollbacks">tries also the doors that the path has left through before</param>
    RoomDisposition? PlanFinalRoom(RoomDisposition prev, bool noRollbacks)
    {
        foreach (var door in SelectUnusedDoorsSortedByPriority(prev))
            if (noRollbacks || !prev.usedDoors.Contains(door))
                foreach (var config in finalRoomConfigs)
                    if (FindPlace(config, prev, door) is { } place)
                    {
                        prev.usedDoors.Add(door);
                        return Commit(place, config, RoomAssignment.MainPath, 0);
                    }
        return null;
    }

    /// <summary>As late on the path as it fits.</summary>
    void ForciblyAttachFinalRoom()
    {
        for (int i = state.rooms.Count - 1; i >= 0; i--)
            if (state.rooms[i].config.type != RoomType.Secret && PlanFinalRoom(state.rooms[i], noRollbacks: true) is { } room)
            {
                FillObligatoryDoors(room);
                return;
            }
        throw new ZonePlanException("Final room cannot be attached! Quitting.");
    }
}
