using System.Diagnostics;

namespace LanternsBelow.ZoneGeneration;

/// <summary>Thrown when a seed gives no sound zone.</summary>
public sealed class ZonePlanException(string message) : Exception(message);

/// <summary>What the last step of planning was: a try at a room of the main path, the end of a pass, or the end of all.</summary>
public enum PlanStep { Room, Pass, End }

/// <summary>
/// Plans a zone from its configuration and a seed, without building anything: first the main path, from the first room to the final one; then the extra and the
/// secret rooms beside it; then more corridors between them. Rooms have layers: the main path goes through them from 1 on, and rooms of layer 0 may stand
/// anywhere. A saved zone is planned again from its seed, so a seed must always give the same zone: on each machine, and after each change of this code.
/// </summary>
public sealed partial class ZonePlanner
{
    public readonly ZoneGenerationState state; // the plan so far

    readonly ZoneConfig zone;
    readonly int seed;
    readonly RoomConfig? preserved; // a room that is built already, around which the zone is planned anew; null in a new zone
    readonly RoomConfig[] rooms; // all others that may be planned
    readonly RoomConfig[] finalRoomConfigs; // those that may end the main path, in the order in which they are tried

    // how many rooms are wanted
    readonly int pathRoomsCount; // on the main path, between the first and the final one
    readonly int extraRoomsCount, secretRoomsCount; // beside it
    readonly int zeroLayerRoomsCount; // of layer 0, wherever they stand

    readonly IEnumerator<PlanStep> steps;
    readonly Stopwatch clock = new(); // for the log

    /// <param name="visitedSecretRooms">no longer secret, so not planned again</param>
    ZonePlanner(ZoneConfig zone, int seed, RoomConfig? preserved, string[] visitedSecretRooms)
    {
        this.zone = zone;
        this.seed = seed;
        this.preserved = preserved;
        var namedByDoors = zone.rooms.SelectMany(it => it.doorAreas).Select(it => it.obligRoomName).ToHashSet(); // they come only behind those doors
        rooms = Array.FindAll(zone.rooms, it => !it.isDisabled && !namedByDoors.Contains(it.id)
            && it.roomName != preserved?.roomName && !visitedSecretRooms.Contains(it.id));
        state = new(GetRoomConfigsOfType(RoomType.Common), GetRoomConfigsOfType(RoomType.Secret), zone.RandPathRoomsCount, zone.zeroLayerRooms);
        pathRoomsCount = state.pathRoomsCount;
        extraRoomsCount = zone.RandExtraRoomsCount;
        secretRoomsCount = zone.RandSecretRoomsCount;
        // at least one room of its type, or the preserved one would have no place
        if (preserved?.type == RoomType.Common && pathRoomsCount + extraRoomsCount == 0) pathRoomsCount = 1;
        if (preserved?.type == RoomType.Secret) secretRoomsCount = Math.Max(1, secretRoomsCount);
        finalRoomConfigs = [.. GetRoomConfigsOfType(RoomType.Final).Shuffled().OrderByDescending(it => it == preserved)]; // the preserved one first
        zeroLayerRoomsCount = Math.Max(zone.zeroLayerRooms, state.mainPathRoomConfigSet.oblig0LayerRoomCount);
        steps = PlanZone().GetEnumerator();
    }

    RoomConfig[] GetRoomConfigsOfType(RoomType type)
    {
        var found = rooms.Where(it => it.type == type);
        return preserved?.type == type && !isPreservedDeadEnd ? [preserved, .. found] : [.. found];
    }

    /// <summary>Whether the preserved room has a single door. As no path leads through it, it has to wait until all others are planned.</summary>
    bool isPreservedDeadEnd => preserved is { type: RoomType.Common } && preserved.doorAreas.Count(it => !it.isDecorative && !it.isReserved) < 2;

    /// <summary>Makes a planner. The caller plans step by step, by <see cref="Next"/> with the same dice.</summary>
    public static ZonePlanner Begin(ZoneConfig zone, int seed, OwnDice dice, RoomConfig? preserved = null, string[]? visitedSecretRooms = null) =>
        dice.Run(() => new ZonePlanner(zone, seed, preserved, visitedSecretRooms ?? []));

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
        bool isGoingOn = dice.Run(steps.MoveNext);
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
        foreach (var step in PlanMainPath()) yield return step;
        yield return PlanStep.Pass;
        Action[] passes = [PlanSecretRoomsPass0, PlanExtraRooms, PlanSecretRoomsPass1, ObligRoomsCheck, ConnectExtraRooms, AttachPreservedRoom];
        foreach (var pass in passes)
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

    /// <summary>The rooms that must be in the zone.</summary>
    RoomConfig[] obligRooms => Array.FindAll(rooms, RoomConfigSet.IsOblig);

    /// <summary>The rooms of some kind that must be in the zone, and are not planned yet.</summary>
    RoomConfig[] FindMissingRooms(Predicate<RoomConfig> isOfKind) => Array.FindAll(obligRooms, it => isOfKind(it) && !state.IsRoomPlanned(it));

    /// <summary>Throws if a room is missing that must be in the zone, or that a door names.</summary>
    void ObligRoomsCheck()
    {
        var namedByDoors = state.rooms.SelectMany(it => it.config.doorAreas).Select(it => it.obligRoom).OfType<RoomConfig>();
        RoomConfig[] missing = [.. FindMissingRooms(_ => true).Union(namedByDoors.Where(it => !state.IsRoomPlanned(it)))];
        if (missing.Length > 0)
            throw new ZonePlanException($"Some obligatory rooms for zone '{zone.Id}' could not be built. Seed {seed}. List of "
                + $"missing rooms: {ListRoomNames(missing)}");
        string names = obligRooms.Length > 0 ? ": " + ListRoomNames(obligRooms) : ".";
        Tell(Log.Message, $"All obligatory rooms ({obligRooms.Length}) successfully built{names}");
        TellTime("Finished planning extra and secret rooms");
    }

    static string ListRoomNames(RoomConfig[] rooms) => string.Join(", ", rooms.Select(it => it.roomName));

    /// <summary>Keeps a line for the log. It is written only if this plan is built: a seed may also be given up.</summary>
    void Tell(Action<string> log, string text) => state.report.Add((log, text));

    /// <summary>Tells the log what was done, and the time that it has taken since the last line.</summary>
    void TellTime(string done)
    {
        Tell(Log.Message, TookLog.Line(done, clock));
        clock.Restart();
    }
}
