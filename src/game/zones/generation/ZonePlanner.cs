using System.Diagnostics;

namespace LanternsBelow.ZoneGeneration;

/// <summary>Thrown when a seed gives no sound zone.</summary>
public sealed class ZonePlanException(string message) : Exception(message);

/// <summary>How far planning is: a room of the main path was tried, a whole pass is over, or everything is.</summary>
public enum PlanStep { Room, Pass, End }

/// <summary>
/// Plans a zone from its configuration and a seed, without building anything: first the main path, with steps back where it gets stuck; then the extra rooms
/// beside it; then corridors that close loops. The main path climbs through the layers of rooms from 1 on; rooms of layer 0 may stand anywhere.
/// With the dice of the seed and whole numbers only, a seed gives the same zone on each machine.
/// </summary>
public sealed partial class ZonePlanner
{
    const int MaxRollbacks = 10000, MaxSteps = 20000; // of the main path; then the seed is given up

    public readonly ZoneGenerationState state;

    readonly ZoneConfig zone;
    readonly int seed;
    readonly RoomConfig? preserved; // a room that is built already and must be in the plan; null for none
    readonly RoomConfig[] rooms; // all others that may be planned
    readonly RoomConfig[] finalRoomConfigs; // one of them ends the main path
    readonly int pathRoomsCount, extraRoomsCount, secretRoomsCount, zeroLayerRoomsCount; // how many are wanted
    readonly IEnumerator<PlanStep> steps;
    readonly Stopwatch clock = new(); // for the log

    /// <param name="visitedSecretRooms">no longer secret, so not planned again</param>
    ZonePlanner(ZoneConfig zone, int seed, RoomConfig? preserved, string[] visitedSecretRooms)
    {
        this.zone = zone;
        this.seed = seed;
        this.preserved = preserved;
        var namedByDoors = zone.rooms.SelectMany(it => it.doorAreas).Select(it => it.obligRoomName).ToHashSet(); // planned together with those doors
        rooms = [.. zone.rooms.Where(it => !it.isDisabled && !namedByDoors.Contains(it.id))
            .Where(it => it.roomName != preserved?.roomName && !visitedSecretRooms.Contains(it.id))];
        state = new(GetRoomConfigsOfType(RoomType.Common), GetRoomConfigsOfType(RoomType.Secret), zone.RandPathRoomsCount, zone.zeroLayerRooms);
        pathRoomsCount = state.pathRoomsCount;
        extraRoomsCount = zone.RandExtraRoomsCount;
        secretRoomsCount = zone.RandSecretRoomsCount;
        // the preserved room needs a place among those of its type
        if (preserved?.type == RoomType.Common && pathRoomsCount + extraRoomsCount == 0) pathRoomsCount = 1;
        if (preserved?.type == RoomType.Secret) secretRoomsCount = Math.Max(1, secretRoomsCount);
        finalRoomConfigs = [.. GetRoomConfigsOfType(RoomType.Final).Shuffled().OrderBy(it => it != preserved)]; // the preserved one first
        zeroLayerRoomsCount = Math.Max(zone.zeroLayerRooms, state.mainPathRoomConfigSet.oblig0LayerRoomCount);
        steps = PlanZone().GetEnumerator();
    }

    public static ZonePlanner Begin(ZoneConfig zone, int seed, OwnDice dice, RoomConfig? preserved = null, string[]? visitedSecretRooms = null) =>
        dice.Throw(() => new ZonePlanner(zone, seed, preserved, visitedSecretRooms ?? []));

    /// <summary>Plans a whole zone at once.</summary>
    public static ZoneGenerationState Plan(ZoneConfig zone, int seed)
    {
        OwnDice dice = new(seed);
        var planner = Begin(zone, seed, dice);
        while (planner.Next(dice) != PlanStep.End) { }
        return planner.state;
    }

    /// <summary>Goes on by a step. Throws a <see cref="ZonePlanException"/> if the seed gives no zone.</summary>
    public PlanStep Next(OwnDice dice)
    {
        clock.Start();
        bool isGoingOn = dice.Throw(steps.MoveNext);
        clock.Stop();
        return isGoingOn ? steps.Current : PlanStep.End;
    }

    IEnumerable<PlanStep> PlanZone()
    {
        if (finalRoomConfigs.Length == 0)
        {
            PlanZoneOfOneRoom();
            yield break;
        }
        PlanFirstRoom();
        bool hasRoomsBetween = pathRoomsCount > 0 && state.mainPathRoomConfigSet.mainPathRoomCount > 0;
        if (hasRoomsBetween)
        {
            state.TakeSnapshot();
            for (int i = 0; !state.hasFinalRoom && TryPlanMainPathRoom(); i++)
            {
                if (i == MaxSteps) throw new ZonePlanException($"No main path after {i} steps. Still missing: {ListRoomNames(FindMissingRooms(_ => true))}");
                yield return PlanStep.Room;
            }
        }
        if (!state.hasFinalRoom) ForciblyAttachFinalRoom();
        TellTime($"Planned {state.mainPathCommonRoomsCount} main path rooms");
        Tell(Log.Message, $"There were {state.rollbackCounter} rollbacks ({state.largeRollbackCounter} large)");
        state.DeleteSnapshots();
        state.DeleteAllTempCorridors();
        yield return PlanStep.Pass;
        foreach (var pass in (Action[])[PlanSecretRoomsPass0, PlanExtraRooms, PlanSecretRoomsPass1, ObligRoomsCheck, ConnectExtraRooms, AttachPreservedRoom])
        {
            pass();
            yield return PlanStep.Pass;
        }
    }

    void PlanZoneOfOneRoom()
    {
        if (zone.rooms.Length > 1)
            Tell(Log.Warning,
                "Zones having no final room configuration can consist only of the first room. Additional rooms listed in configuration will not be built.");
        FillObligatoryDoors(PlanFirstRoom());
        state.DeleteAllTempCorridors();
        AttachPreservedRoom();
    }

    /// <param name="log">writes the text, as a message or a warning, once this plan is chosen</param>
    void Tell(Action<string> log, string text) => state.report.Add((log, text));

    /// <summary>Tells the log what was done, and the time that it has taken since the last line.</summary>
    void TellTime(string done)
    {
        Tell(Log.Message, TookLog.Line(done, clock));
        clock.Restart();
    }

    /// <summary>Whether a preserved room has one door: no path leads through it, so it has to wait until all others are planned.</summary>
    bool isDeadEnd => preserved is { type: RoomType.Common } && preserved.doorAreas.Count(it => !it.isDecorative && !it.isReserved) < 2;

    RoomConfig[] GetRoomConfigsOfType(RoomType type)
    {
        var found = rooms.Where(it => it.type == type);
        return preserved?.type == type && !isDeadEnd ? [preserved, .. found] : [.. found];
    }

    RoomConfig GetRandomFristRoomConfig()
    {
        if (preserved?.type == RoomType.First) return preserved;
        var configs = GetRoomConfigsOfType(RoomType.First);
        return configs.Length > 0 ? configs[Rng.Int(0, configs.Length)]
            : throw new ZonePlanException("No enabled first room configurations found in current zone config");
    }

    RoomDisposition PlanFirstRoom()
    {
        var room = state.AddRoom(default, GetRandomFristRoomConfig(), RoomAssignment.MainPath);
        foreach (var area in room.config.GetObligatoryDoors(null)) state.AddCorridor(new(DoorDisposition.Of(area, room.pos, room: room)));
        return room;
    }

    bool isMainPathComplete =>
        state.mainPathCommonRoomsCount >= pathRoomsCount && FindMissingRooms(it => it is { layer: > 0, type: RoomType.Common }).Length == 0;

    /// <summary>Plans a room further on the main path, or takes a step back. False when the path breaks off here.</summary>
    bool TryPlanMainPathRoom()
    {
        var prev = state.lastMainPathRoom;
        bool isFinalNext = isMainPathComplete;
        RoomDisposition? next;
        if (isFinalNext) next = PlanFinalRoom(prev, noRollbacks: false);
        else if (state.mainPathRoomConfigSet.GetCurLayerMainPathRooms() is { } candidates) next = PlanCommonRoomOfMainPath(prev, candidates);
        else
        {
            Tell(Log.Error, "No rooms available! This is not normal and indicates some error. "
                + "RoomConfigSet should have planned the correct number of rooms taken for every layer. Breaking main path.");
            return false;
        }
        if (next != null)
        {
            FillObligatoryDoors(prev);
            if (isFinalNext) FillObligatoryDoors(next);
            else state.TakeSnapshot();
            return true;
        }
        if (state.rollbackCounter <= MaxRollbacks && state.RollBack()) return true;
        Tell(Log.Message,
            state.rollbackCounter > MaxRollbacks ? $"More than {MaxRollbacks} rollbacks. Breaking path." : "No further rollback is possible. Breaking path.");
        return false;
    }

    RoomDisposition? PlanCommonRoomOfMainPath(RoomDisposition prev, RoomConfig[] candidates)
    {
        if (FindNext(prev, candidates, noRollbacks: false) is not { } place) return null;
        if (place.config.layer == 0) state.planned0LayerRoomsCounter++;
        state.mainPathRoomConfigSet.MarkMainPathRoomAsUsed(place.config);
        return Commit(place, RoomAssignment.MainPath, state.mainPathRoomConfigSet.curLayer);
    }

    RoomDisposition? PlanFinalRoom(RoomDisposition prev, bool noRollbacks) =>
        FindNext(prev, finalRoomConfigs, noRollbacks) is { } place ? Commit(place, RoomAssignment.MainPath, 0) : null;

    /// <summary>Finds a door of a planned room behind which one of the candidates fits.</summary>
    /// <param name="noRollbacks">whether no more steps are taken back, so that even doors are tried behind which the path has got stuck before</param>
    Place? FindNext(RoomDisposition prev, RoomConfig[] candidates, bool noRollbacks)
    {
        foreach (var door in SelectUnusedDoorsSortedByPriority(prev))
        {
            if (prev.IsDoorUsed(door) && !noRollbacks) continue;
            if (FindPlaces(candidates, prev, door).FirstOrDefault() is not { } place) continue;
            prev.MarkDoorAsUsed(door);
            return place;
        }
        return null;
    }

    /// <summary>Attaches the final room as late on the path as it fits.</summary>
    void ForciblyAttachFinalRoom()
    {
        for (int i = state.rooms.Count - 1; i >= 0; i--)
            if (state.rooms[i] is { config.type: not RoomType.Secret, assignment: not RoomAssignment.Special }
                && PlanFinalRoom(state.rooms[i], noRollbacks: true) != null)
                return;
        throw new ZonePlanException("Final room cannot be attached! Quitting.");
    }
}
