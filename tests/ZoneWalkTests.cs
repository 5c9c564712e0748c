using LanternsBelow;
using LanternsBelow.ZoneGeneration;

/// <summary>Goes through whole zones as a player does: fights, opens a door, walks through it.</summary>
public sealed class ZoneWalkTests : FreshWorld
{
    static Room Here => ZoneManager.instance!.actualRoom!;
    static UnitPlayer Hero => PlayerManager.instancePlayer!;

    static void Start(string zone, int seed)
    {
        ZoneGenerator.useSeed = seed;
        Play(zone);
    }

    /// <summary>The first door of a shortest way to a room.</summary>
    static Door? WayTo(Predicate<Room> isWanted)
    {
        Dictionary<Room, Door?> firstDoors = new() { [Here] = null };
        Queue<Room> next = new([Here]);
        while (next.TryDequeue(out var room))
        {
            if (room != Here && isWanted(room)) return firstDoors[room];
            foreach (var door in room.allDoors)
                if (door.connectedDoor is { } end && firstDoors.TryAdd(end.props.room, firstDoors[room] ?? door)) next.Enqueue(end.props.room);
        }
        return null;
    }

    static void Clear()
    {
        Hero.isInvulnerable = true;
        Steps(40); // whoever wants to come, comes
        foreach (var enemy in Here.enemyList.ToArray()) enemy.Die();
        Steps(60);
    }

    static void GoThrough(Door door)
    {
        var from = Here;
        Assert.That(door.isActivate, Is.EqualTo(door.state == DoorState.Open), $"{door.Object.Name} of {from.roomName} is {door.state}");
        Hero.Position = door.GetPlayerPosition();
        door.Use(Hero);
        Key way = door.props.orientation switch { DoorOrientation.Top => Key.W, DoorOrientation.Bottom => Key.S, DoorOrientation.Left => Key.A, _ => Key.D };
        for (int i = 0; i < 120 && Here == from; i++) Scene.Step(Hands.Holding(default, way));
        Assert.That(Here, Is.EqualTo(door.connectedDoor!.props.room), $"the {door.props.orientation} door of {from.roomName}");
        Steps(40);
        Assert.That(Here.IsPointWithinRoom(Hero.Position), $"{Hero.Position - Here.Position} in {Here.roomName}");
    }

    [Test]
    public void EveryRoomOfAZoneIsReachedThroughItsDoors([Values(1, 2, 3)] int seed)
    {
        Start("Catacombs_Detective", seed);
        for (; WayTo(it => !it.isVisited) is { } door; GoThrough(door))
        {
            Steps(10);
            if (Here.isLiveMonsters) Assert.That(Here.allDoors.Select(it => it.state), Is.All.AnyOf(DoorState.MagicallyClosed, DoorState.SecretMagicallyClosed));
            Clear();
        }
        Assert.That(ZoneManager.instance!.roomCatalog.Select(it => it.isVisited), Is.All.True);
    }
}
