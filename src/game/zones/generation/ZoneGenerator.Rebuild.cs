namespace LanternsBelow.ZoneGeneration;

/// <summary>Changes everything but the room that the hero stands in: the rest of the zone is planned and built anew around it.</summary>
public sealed partial class ZoneGenerator
{
    static readonly Vector2 OutOfTheWay = new(-10000, -10000); // where the preserved room is while the others are built

    public readonly List<RebuildSaveData> rebuilds = []; // all rebuilds of this zone so far, for the save
    Room? preservedRoom; // the room that the last rebuild has kept; null in a zone that was never rebuilt

    /// <summary>Builds the zone anew around a room, whose doors lead to other rooms then. If no seed gives a plan, the zone stays as it is.</summary>
    /// <param name="saved">a rebuild from before the zone was saved, to be repeated; null for a new one</param>
    public void RebuildZone(Room preservedRoom, Action onFinish, RebuildSaveData? saved = null)
    {
        Log.Message("Rebuilding zone");
        var (config, doors) = DescribeAsBuilt(preservedRoom);
        // secret rooms that the hero has seen, in this zone or before an earlier rebuild, are not planned again
        var seenHere = Rooms.Where(it => it is { isVisited: true, roomType: RoomType.Secret }).Select(it => it.conf.id);
        string[] seenSecretRooms = saved?.seenSecretRooms ?? [.. rebuilds.SelectMany(it => it.seenSecretRooms).Union(seenHere)];
        int seedBefore = randomSeed;
        randomSeed = saved?.seed ?? useSeed ?? Rng.Int(int.MinValue, int.MaxValue);
        StartRoutine(FindPlan(config, seenSecretRooms, plan =>
        {
            if (plan != null)
            {
                rebuilds.Add(saved ?? new() { seed = randomSeed, preservedRoom = preservedRoom.number, seenSecretRooms = seenSecretRooms });
                BuildAround(preservedRoom, config, doors, plan, onFinish);
                return;
            }
            randomSeed = seedBefore;
            Log.Error($"{preservedRoom.roomName} has no place in a new zone {Zone.Id}: {lastFailure}");
            onFinish();
        }));
    }

    /// <summary>Removes all rooms but one, and builds those of a new plan, which contains that one.</summary>
    void BuildAround(Room preservedRoom, RoomConfig config, Dictionary<DoorArea, Door> doors, ZoneGenerationState plan, Action onFinish)
    {
        preservedRoom.Position = OutOfTheWay;
        foreach (var room in ZoneManager.instance!.roomCatalog)
            if (room != preservedRoom) room.Object.Destroy();
        ZoneManager.instance.RemoveAllRoomsFromCatalogExcept(preservedRoom);
        state = plan;
        this.preservedRoom = preservedRoom;
        preservedRoom.conf = config;
        var planned = plan.rooms.Find(it => it.config == config)!;
        planned.room = preservedRoom;
        preservedRoom.number = plan.rooms.IndexOf(planned) + 1;
        FitDoorsToPlan(planned, doors);
        BuildRoomsAndCorridors(() =>
        {
            preservedRoom.Position = planned.pos.ToVector2();
            CameraManager.Instance?.HardFocusOnPoint(PlayerManager.instancePlayer!.Center);
            onFinish();
        });
    }

    /// <summary>
    /// Describes the preserved room for the new plan, which has to contain it once. Its doors stay where they are, so each gets an area just as wide as itself.
    /// </summary>
    /// <returns>the description, and the doors by these areas</returns>
    static (RoomConfig, Dictionary<DoorArea, Door>) DescribeAsBuilt(Room room)
    {
        Dictionary<DoorArea, Door> doors = [];
        foreach (var door in room.allDoors) doors[door.props.area.Around(door.props.localPosition, door.props.width)] = door;
        var config = room.conf.WithDoors([.. doors.Keys]);
        config.spawnPriority = int.MaxValue;
        config.noDuplicates = true;
        return (config, doors);
    }

    /// <summary>Makes the doors of the preserved room what the new plan wants. They are joined to other rooms later, with all doors.</summary>
    void FitDoorsToPlan(RoomDisposition planned, Dictionary<DoorArea, Door> doors)
    {
        planned.room.enteredFrom = null;
        foreach (var (area, door) in doors)
        {
            door.props = door.props with { area = area };
            if (area.isDecorative) continue;
            var corridor = state.corridors.Find(it => it.Uses(planned, area));
            if (corridor == null)
            {
                door.MakeDecorative(); // no room lies behind it any more
                continue;
            }
            var plannedDoor = corridor.doors.First(it => it.roomDisposition == planned && it.area == area);
            plannedDoor.door = door;
            bool leadsToSecretRoom = corridor.GetOppositeDoor(plannedDoor).roomDisposition.config.type == RoomType.Secret;
            if (leadsToSecretRoom) door.MakeSecret();
            else if (door.IsSecret() || door.state == DoorState.Decorative) door.Close(DoorState.Closed);
        }
    }
}
