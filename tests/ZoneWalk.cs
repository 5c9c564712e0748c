using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.ZoneGeneration;

/// <summary>Goes through whole zones as a player does: fights, opens a door, walks through it.</summary>
public abstract class ZoneWalk : FreshWorld
{
    /// <summary>Builds the same zone each time, without a story.</summary>
    protected static void Start(string zone, int seed)
    {
        ZoneGenerator.useSeed = seed;
        Play(zone);
    }

    /// <summary>Returns the first door on the shortest way to a room that is wanted, or null if no way leads to one.</summary>
    protected static Door? WayTo(Predicate<Room> isWanted)
    {
        Dictionary<Room, Door?> firstDoors = new() { [Room] = null };
        Queue<Room> next = new([Room]);
        while (next.TryDequeue(out var room))
        {
            if (room != Room && isWanted(room)) return firstDoors[room];
            foreach (var door in room.allDoors)
                if (door.connectedDoor is { } end && firstDoors.TryAdd(end.props.room, firstDoors[room] ?? door)) next.Enqueue(end.props.room);
        }
        return null;
    }

    /// <summary>Answers an open dialog with the first answer, and closes open pages.</summary>
    protected static void Answer()
    {
        while (IsTalking) SayTheFirst();
        if (Time.Scale > 0 || GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.UnlockInfo) return;
        GameplayUIManager.Inst.ShowUIElement(GamePlayUI.battleScreen); // closes a page of the help
        GamePlayStateManager.Inst!.SetPause(isActive: false);
        GamePlayStateManager.Inst.EnableInput();
    }

    /// <summary>Closes the page that tells what was found, which opens by itself.</summary>
    protected static void ClosePage()
    {
        for (int i = 0; i < 600 && GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.UnlockInfo; i++) Steps(1, i % 30 == 29 ? Hands.Holding(default, Key.Enter) : default);
    }

    /// <summary>Wins the fight in the room, ends its scenes, and opens what keeps its doors shut.</summary>
    protected static void Clear()
    {
        Hero.isInvulnerable = true;
        Steps(40); // gives late enemies time to come in
        Answer();
        foreach (var peaceful in Room.Object.AllBelow<EnemySpot>()) peaceful.AttackPlayer();
        Room.Object.GetBelow<MiGoInDisguise>()?.Call("Finish");
        for (int i = 0; i < 20 && (Room.isLiveMonsters || Room.isBlockedDoorInRoom); i++) // enemies may come out of bodies
        {
            KillEnemies();
            foreach (var barrier in Room.Object.AllBelow<LanternsBelow.Barrier>()) barrier.Get<Struck>()!.OnStruck(new(DamageType.Physical, 1));
            if (Room.Object.GetBelow<Audition>() is { isBlocked: true }) Room.Object.GetBelow<Struck>()!.OnStruck(new(DamageType.Physical, 40));
            Seconds(1);
        }
        foreach (var riddle in Room.Object.AllBelow<DoorBlocker>()) riddle.isBlocked = false; // riddles have tests of their own
        Room.CheckComplete();
        Seconds(1);
        Answer(); // pages of the help open after a fight
        for (int i = 0; i < 1800 && !CanAct; i++) // waits for the end of a scene
        {
            Steps(1);
            if (Time.Scale == 0) Answer();
            ClosePage();
        }
    }

    /// <summary>Returns the key that makes the hero walk through a door.</summary>
    protected static Key KeyThrough(Door door) =>
        door.props.orientation switch { DoorOrientation.Top => Key.W, DoorOrientation.Bottom => Key.S, DoorOrientation.Left => Key.A, _ => Key.D };

    protected static void GoThrough(Door door)
    {
        var from = Room;
        Hero.Position = door.GetPlayerPosition();
        Steps(2);
        if (Room.isLiveMonsters || Room.isBlockedDoorInRoom) Clear(); // some fights begin when the hero comes near
        if (door is not StoneDoor { firstOpened: false, gameEvent: null }) // a stone door without an event cannot be used before its switch
            Assert.That(door.isActivate, Is.EqualTo(door.state == DoorState.Open), $"{door.Object.Name} of {from.roomName} is {door.state}");
        for (int tries = 0; tries < 3 && Room == from; tries++)
        {
            if (tries > 0) Clear(); // the last try has opened a dialog or started a fight
            Hero.Position = door.GetPlayerPosition();
            if (door is StoneDoor asking) asking.HardOpen(); // opened by force, without the thing that the door asks for
            else door.Use(Hero);
            for (int i = 0; i < 120 && Room == from; i++) Scene.Step(Hands.Holding(default, KeyThrough(door)));
        }
        Assert.That(Room, Is.EqualTo(door.connectedDoor!.props.room), $"the {door.props.orientation} door of {from.roomName} is {door.state}, the hero at "
            + $"{Hero.Position - from.Position}, {GameplayUIManager.Inst!.currentActiveelement}, {GamePlayStateManager.Inst!.getInputState}, "
            + $"{string.Join(", ", from.enemyList.Select(it => it.Object.Name))}");

        Steps(40);
        Assert.That(Room.IsPointWithinRoom(Hero.Position), $"{Hero.Position - Room.Position} in {Room.roomName}");
    }

    protected static StoryData BeginStory(string zone = "Catacombs_Detective", HeroType hero = HeroType.Detective)
    {
        Play();
        return PlayStory(hero, new() { chaptersAmount = 4, cacheCurrentZone = zone });
    }
}
