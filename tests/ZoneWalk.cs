using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.ZoneGeneration;

/// <summary>Goes through whole zones as a player does: fights, opens a door, walks through it.</summary>
public abstract class ZoneWalk : FreshWorld
{
    protected static Room Here => Room;

    protected static void Start(string zone, int seed)
    {
        ZoneGenerator.useSeed = seed;
        Play(zone);
    }

    /// <summary>Returns the first door on the shortest way to such a room.</summary>
    protected static Door? WayTo(Predicate<Room> isWanted)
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

    /// <summary>Answers an open dialog with the first answer, and closes open pages.</summary>
    protected static void Answer()
    {
        while (IsTalking) EventDialogManager.UseAnswer(EventDialogManager.currentDialog!.answers[0]);
        if (Time.Scale > 0 || GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.UnlockInfo) return;
        GameplayUIManager.Inst.ShowUIElement(GamePlayUI.battleScreen); // closes a page of the help
        GamePlayStateManager.Inst!.SetPause(false);
        GamePlayStateManager.Inst.EnableInput();
    }

    /// <summary>Closes the page of the Register, which opens by itself.</summary>
    protected static void TurnPage()
    {
        for (int i = 0; i < 600 && GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.UnlockInfo; i++) Steps(1, i % 30 == 29 ? Hands.Holding(default, Key.Enter) : default);
    }

    protected static void Clear()
    {
        Hero.isInvulnerable = true;
        Steps(40); // gives late enemies time to come in
        Answer();
        foreach (var peaceful in Here.Object.AllBelow<EnemySpot>()) peaceful.AttackPlayer();
        Here.Object.GetBelow<MiGoInDisguise>()?.Call("Finish");
        for (int i = 0; i < 20 && (Here.isLiveMonsters || Here.isBlockedDoorInRoom); i++) // enemies may come out of bodies
        {
            foreach (var enemy in Here.enemyList.ToArray()) enemy.Die();
            foreach (var barrier in Here.Object.AllBelow<LanternsBelow.Barrier>()) barrier.Get<Struck>()!.OnStruck(new(DamageType.Physical, 1));
            if (Here.Object.GetBelow<Audition>() is { isBlocked: true }) Here.Object.GetBelow<Struck>()!.OnStruck(new(DamageType.Physical, 40));
            Steps(60);
        }
        foreach (var riddle in Here.Object.AllBelow<DoorBlocker>()) riddle.isBlocked = false; // riddles have tests of their own
        Here.CheckComplete();
        Steps(60);
        Answer(); // pages of the help open after a fight
        for (int i = 0; i < 1800 && GamePlayStateManager.Inst!.getInputState == InputCharacterState.Disable; i++) // waits for the end of a scene
        {
            Steps(1);
            if (Time.Scale == 0) Answer();
            TurnPage();
        }
    }

    protected static Key WayThrough(Door door) =>
        door.props.orientation switch { DoorOrientation.Top => Key.W, DoorOrientation.Bottom => Key.S, DoorOrientation.Left => Key.A, _ => Key.D };

    protected static void GoThrough(Door door)
    {
        var from = Here;
        Hero.Position = door.GetPlayerPosition();
        Steps(2);
        if (Here.isLiveMonsters || Here.isBlockedDoorInRoom) Clear(); // some fights begin when the hero comes near
        if (door is not StoneDoor { firstOpened: false, gameEvent: null }) // a stone door without an event cannot be used before its switch
            Assert.That(door.isActivate, Is.EqualTo(door.state == DoorState.Open), $"{door.Object.Name} of {from.roomName} is {door.state}");
        for (int tries = 0; tries < 3 && Here == from; tries++)
        {
            if (tries > 0) Clear(); // the last try has opened a dialog or started a fight
            Hero.Position = door.GetPlayerPosition();
            if (door is StoneDoor asking) asking.HardOpen(); // opened by force, without the thing that the door asks for
            else door.Use(Hero);
            for (int i = 0; i < 120 && Here == from; i++) Scene.Step(Hands.Holding(default, WayThrough(door)));
        }
        Assert.That(Here, Is.EqualTo(door.connectedDoor!.props.room), $"the {door.props.orientation} door of {from.roomName} is {door.state}, the hero at "
            + $"{Hero.Position - from.Position}, {GameplayUIManager.Inst!.currentActiveelement}, {GamePlayStateManager.Inst!.getInputState}, "
            + $"{string.Join(", ", from.enemyList.Select(it => it.Object.Name))}");
        Steps(40);
        Assert.That(Here.IsPointWithinRoom(Hero.Position), $"{Hero.Position - Here.Position} in {Here.roomName}");
    }

    protected static StoryData BeginStory(string zone = "Catacombs_Detective", HeroType hero = HeroType.Detective)
    {
        Play();
        StoryData story = new() { heroType = hero, caseData = new() { zoneList = new() { chaptersAmount = 4, cacheCurrentZone = zone } } };
        UserProfileController.profile!.story = story;
        StoryController.ContinueStory();
        UntilPlayBegins();
        return story;
    }
}
