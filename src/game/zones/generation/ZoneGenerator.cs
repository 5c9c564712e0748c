using System.Diagnostics;

namespace LanternsBelow.ZoneGeneration;

/// <summary>
/// Builds the present zone: plans it from a seed, then builds its rooms, connects their doors, and decorates them. It has dice of its own, so that the same
/// seed always gives the same zone.
/// </summary>
public sealed partial class ZoneGenerator : Component
{
    const int MaxSeeds = 50; // so many seeds are tried before the game gives up and goes back to the menu
    const int PlannedRoomsInAFrame = 50;

    public static ZoneGenerator? Instance { get => field.Living() ?? (field = Scene.Find<ZoneGenerator>()); private set; }

    public int randomSeed { get; private set; } // the seed from which the present zone was planned
    public int firstSeed { get; private set; } // the seed from before any rebuild; with it, a saved zone is built again
    public ZoneGenerationState state { get; private set; } = null!; // the plan of the present zone
    public Room? firstRoom => state?.firstRoom;
    public ZoneMonstersList? possibleEnemies; // the monsters that live in this zone

    OwnDice dice = new(0); // those of the present seed
    string lastFailure = ""; // why the last seed gave no zone

    /// <summary>Plans, then builds, and calls back when the last room is done.</summary>
    public void BuildZone(Action onFinish)
    {
        int? savedSeed = StoryController.GetZoneSaveData(Zone)?.seed;
        randomSeed = useSeed ?? savedSeed ?? Rng.Int(int.MinValue, int.MaxValue);
        string origin = savedSeed != null ? "save " : "random ";
        if (useSeed != null) origin = ""; // the settings name it
        Log.Message($"Used {origin}seed: {randomSeed}");
        StartRoutine(FindPlan(preserved: null, visitedSecretRooms: [], plan =>
        {
            if (plan == null)
            {
                ZoneManager.GiveUp($"No seed gives a zone {Zone.Id}: {lastFailure}");
                return;
            }
            state = plan;
            firstSeed = randomSeed;
            Log.Message($"Building zone: {LocalizationManager.GetEnglishText(Zone.localizationZoneName)} ({Zone.Id}), {state.rooms.Count} rooms");
            BuildRoomsAndCorridors(onFinish);
        }));
    }

    /// <summary>Finds a plan, over many frames, so that the window goes on drawing. If a seed gives no plan, the next one is tried.</summary>
    /// <param name="then">called with the plan, or with null if none of the seeds gives one</param>
    IEnumerator<Wait> FindPlan(RoomConfig? preserved, string[] visitedSecretRooms, Action<ZoneGenerationState?> then)
    {
        int plannedRooms = 0;
        for (int tries = 0; tries < MaxSeeds; tries++, randomSeed++)
        {
            dice = new(randomSeed);
            var planner = ZonePlanner.Begin(Zone, randomSeed, dice, preserved, visitedSecretRooms);
            while (TryNext(planner) is { } step)
            {
                if (step == PlanStep.End)
                {
                    planView?.Destroy();
                    then(planner.state);
                    yield break;
                }
                if (step == PlanStep.Room) plannedRooms++;
                bool isFrameFull = step == PlanStep.Pass || plannedRooms % PlannedRoomsInAFrame == 0;
                if (debugMode)
                {
                    ShowPlan(planner.state);
                    yield return Wait.Seconds(DebugPause);
                }
                else if (isFrameFull) yield return Wait.Frame;
            }
        }
        then(null);
    }

    /// <summary>Plans one step further. Null if it fails: then this seed gives no zone.</summary>
    PlanStep? TryNext(ZonePlanner planner)
    {
        try
        {
            return planner.Next(dice);
        }
        catch (ZonePlanException e)
        {
            lastFailure = e.Message;
            Log.Message($"{Zone.Id}, seed {randomSeed}: {lastFailure}");
        }
        catch (Exception e)
        {
            Log.Exception(e); // only this seed fails: the next one is tried
        }
        return null;
    }

    /// <summary>Runs a step of building with the zone's own dice. After an exception building goes on, since the player waits for it.</summary>
    public void WithOwnDice(Action step) => dice.Run(() => Log.Guard(step));

    /// <summary>Builds a single room to be looked at.</summary>
    /// <param name="hasDoors">whether it gets a door in each area; else only in those that always have one</param>
    public void BuildRoomTestLevel(Action onFinish, bool hasDoors = true)
    {
        state = new([], [], pathRoomsCount: 0, desiredZeroLayerRoomCount: 0);
        var room = BuildRoom(state.AddRoom(default, Zone.rooms[0], RoomAssignment.MainPath), 1);
        DoorArea[] areas = [.. room.conf.doorAreas.Where(it => !it.isDecorative)];
        foreach (var area in areas.Where(GetsDoor)) room.AddDoor(area);
        room.ReplaceAbsentDoorsWithTemplates(areas.Where(it => !GetsDoor(it)));
        room.PostProcess();
        onFinish();

        bool GetsDoor(DoorArea area) => hasDoors || area.isObligatory;
    }

    void BuildRoomsAndCorridors(Action onFinish)
    {
        foreach (var (log, text) in state.report) log(text);
        _ = new FrameSeparatedCode(this, Steps());

        // each is run in a frame of its own
        IEnumerable<Action> Steps()
        {
            Room.postprocessTime = new();
            var clock = Stopwatch.StartNew();
            for (int i = 0; i < state.rooms.Count; i++)
            {
                bool isBuilt = state.rooms[i].room != null; // the preserved room
                if (!isBuilt) yield return () => WithOwnDice(() => BuildRoom(state.rooms[i], number: i + 1));
            }
            Log.Message(TookLog.Line("Built rooms", clock));
            clock.Restart();
            yield return () => WithOwnDice(BuildAndConnectDoors);
            Log.Message(TookLog.Line("Built and connected doors", clock));
            foreach (var planned in state.rooms)
                if (planned.room != preservedRoom) yield return () => WithOwnDice(() => Decorate(planned));
            var time = Room.postprocessTime;
            Log.Message($"Finished postprocessing rooms. Took: {time.paintings.TotalSeconds:0.000} s for paintings; "
                + $"{time.stains.TotalSeconds:0.000} s for stains; {time.floorObjs.TotalSeconds:0.000} s for floor objects.");
            yield return onFinish;
        }
    }

    void Decorate(RoomDisposition planned)
    {
        planned.room.ReplaceAbsentDoorsWithTemplates(state.GetUnusedDoorAreas(planned));
        planned.room.PostProcess();
    }

    /// <summary>Builds a room, without those doors that lead to other rooms.</summary>
    public Room BuildRoom(RoomDisposition planned, int number)
    {
        string name = $"{planned.config.roomName} ({planned.assignment}) ({number})";
        SceneObject roomObject = new(name) { LocalPosition = planned.pos.ToVector2(), Active = false };
        roomObject.SetParent(null);
        planned.room = roomObject.Add<Room>();
        ZoneManager.instance!.AddRoomToCatalog(planned.room);
        planned.room.Build(planned.config, number);
        foreach (var area in planned.config.doorAreas)
            if (area.isDecorative) planned.room.AddDoor(area).MakeDecorative();
        return planned.room;
    }

    void BuildAndConnectDoors()
    {
        foreach (var corridor in state.corridors)
        {
            if (corridor.doors is not [var first, var second]) continue; // it only keeps tiles free before a door that leads nowhere
            foreach (var end in corridor.doors)
            {
                if (end.door != null) continue; // a preserved room has its doors already
                end.door = end.roomDisposition.room.AddDoor(end.area, end.point1 - end.roomDisposition.pos);
                if (corridor.GetOppositeDoor(end).roomDisposition.config.type == RoomType.Secret) end.door.MakeSecret();
            }
            Door.ConnectDoors(first.door, second.door);
        }
    }
}
