namespace LanternsBelow.ZoneGeneration;

/// <summary>Changes everything but the room the hero stands in: the rest of the zone is planned and built anew around it.</summary>
public sealed partial class ZoneGenerator
{
    static readonly Vector2 OutOfTheWay = new(-10000, -10000);
    public readonly List<RebuildSaveData> rebuilds = []; // all rebuilds of this zone so far, for the save
    Room? preservedRoom;

    /// <summary>Builds the zone anew around a room, of which only the doors lead elsewhere then. If no seed gives a plan, the zone stays as it is.</summary>
    /// <param name="saved">a rebuild from before the zone was saved, to be repeated; null for a new one</param>
    public void RebuildZone(Room preservedRoom, Action onFinish, RebuildSaveData? saved = null)
    {
        Log.Message("Rebuilding zone");
        var (config, doors) = DescribeAsBuilt(preservedRoom);
        var seenNow = Rooms.Where(it => it is { isVisited: true, roomType: RoomType.Secret }).Select(it => it.conf.id);
        string[] seenSecretRooms = saved?.seenSecretRooms ?? [.. rebuilds.SelectMany(it => it.seenSecretRooms).Union(seenNow)]; // not planned again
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

    void BuildAround(Room preservedRoom, RoomConfig config, Dictionary<DoorArea, Door> doors, ZoneGenerationState plan, Action onFinish)
    {
        preservedRoom.Position = OutOfTheWay;
        foreach (var room in ZoneManager.instance!.roomCatalog)
            if (room != preservedRoom) room.Object.Destroy();
        ZoneManager.instance.RemoveAllRoomsFromCatalogExcept(preservedRoom);
        state = plan;
        this.preservedRoom = preservedRoom;
        preservedRoom.conf = config;
        var place = plan.rooms.Find(it => it.config == config)!;
        place.room = preservedRoom;
        preservedRoom.number = plan.rooms.IndexOf(place) + 1;
        GiveDoors(place, doors);
        BuildRoomsAndCorridors(() =>
        {
            preservedRoom.Position = place.pos.ToVector2();
            CameraManager.Instance?.HardFocusOnPoint(PlayerManager.instancePlayer!.Center);
            onFinish();
        });
    }

    /// <summary>
    /// Describes the preserved room for the new plan, which has to contain it once. Its doors stay where they are, so each gets an area just as wide as itself.
    /// </summary>
    static (RoomConfig, Dictionary<DoorArea, Door>) DescribeAsBuilt(Room room)
    {
        Dictionary<DoorArea, Door> doors = [];
        foreach (var door in room.allDoors) doors[door.props.area.Around(door.props.localPosition, door.props.width)] = door;
        var config = room.conf.WithDoors([.. doors.Keys]);
        config.spawnPriority = int.MaxValue;
        config.noDuplicates = true;
        return (config, doors);
    }

    /// <summary>Gives the room's doors to the new plan. Those that a corridor reaches get their other end later; behind the others is only wall.</summary>
    void GiveDoors(RoomDisposition place, Dictionary<DoorArea, Door> doors)
    {
        place.room.enteredFrom = null;
        foreach (var (area, door) in doors)
        {
            door.props = door.props with { area = area };
            if (area.isDecorative) continue;
            var corridor = state.corridors.Find(it => it.Uses(place, area));
            if (corridor == null)
            {
                door.MakeDecorative();
                continue;
            }
            var end = corridor.doors.First(it => it.roomDisposition == place && it.area == area);
            end.door = door;
            if (corridor.GetOppositeDoor(end).roomDisposition.config.type == RoomType.Secret) door.MakeSecret();
            else if (door.IsSecret() || door.state == DoorState.Decorative) door.Close(DoorState.Closed);
        }
    }
}
