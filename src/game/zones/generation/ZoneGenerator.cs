using System.Diagnostics;

namespace LanternsBelow.ZoneGeneration;

/// <summary>Builds the present zone: plans it from a seed, then builds one room a frame, connects the doors and decorates, with dice of its own.</summary>
public sealed partial class ZoneGenerator : Component
{
    const int MaxSeeds = 50; // tried before the player is told that there is no way on
    const int PlannedRoomsInAFrame = 50;

    public static ZoneGenerator? Instance { get => field.Living() ?? (field = Scene.Find<ZoneGenerator>()); private set; }

    public int randomSeed { get; private set; } // the seed from which the present zone was planned
    public int firstSeed { get; private set; } // the seed from before any rebuild; with it, a saved zone is built again
    public ZoneGenerationState state { get; private set; } = null!;
    public Room? firstRoom => state?.firstRoom;
    public ZoneMonstersList? possibleEnemies; // the monsters that live in this zone

    OwnDice dice = new(0); // those of the present seed
    string lastFailure = ""; // why the last seed gave no zone

    /// <summary>Plans, then builds, and calls back when the last room is done.</summary>
    public void BuildZone(Action onFinish)
    {
        int? saved = StoryController.GetZoneSaveData(Zone)?.seed;
        randomSeed = useSeed ?? saved ?? Rng.Int(int.MinValue, int.MaxValue);
        Log.Message($"Used {(useSeed != null ? "" : saved != null ? "save " : "random ")}seed: {randomSeed}");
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

    /// <summary>Finds a plan, over many frames, so that the game goes on. If a seed gives none, the next is tried; if 50 do, the plan is null.</summary>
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

    /// <summary>Plans one step further. Null if the seed gives no zone.</summary>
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

    /// <summary>Builds the first listed room alone: with a door in each area, or else with what stands there in place of doors.</summary>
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
        _ = new FrameSeparatedCode(this, Steps()); // one a frame

        IEnumerable<Action> Steps()
        {
            Room.postprocessTime = new();
            var clock = Stopwatch.StartNew();
            for (int i = 0; i < state.rooms.Count; i++)
                if (state.rooms[i].room == null) yield return () => WithOwnDice(() => BuildRoom(state.rooms[i], i + 1)); // else it was preserved
            Log.Message(TookLog.Line("Built rooms", clock));
            clock.Restart();
            yield return () => WithOwnDice(BuildAndConnectDoors);
            Log.Message(TookLog.Line("Built and connected doors", clock));
            foreach (var it in state.rooms)
                if (it.room != preservedRoom) yield return () => WithOwnDice(() => Decorate(it));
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

    public Room BuildRoom(RoomDisposition planned, int number)
    {
        SceneObject it = new($"{planned.config.roomName} ({planned.assignment}) ({number})") { LocalPosition = planned.pos.ToVector2(), Active = false };
        it.SetParent(null);
        planned.room = it.Add<Room>();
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
            if (corridor.doors is not [var first, var second]) continue; // only keeps space free before a door that leads nowhere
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
