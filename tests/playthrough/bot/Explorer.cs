using LanternsBelow;

/// <summary>Explores a quiet room: takes and uses what is there, then goes to the nearest door that leads to something new; at last, out of the zone.</summary>
sealed class Explorer(Journal journal)
{
    const int Patience = 360, PatienceForATile = 30; // frames that one goal may take, and more for each tile on the way
    const int BoredAfter = 600; // frames without a goal until he tries everything again
    const int TriesOfAThing = 2;
    const int TriesOfATalkingWall = 6;
    const int QuestionsOfADoor = 3; // that he answers, before he gives it up

    /// <summary>The offset of things that hang on the upper wall from the floor below them.</summary>
    static readonly Vector2 hung = new(0, 1);

    readonly Walker walker = new();

    /// <summary>How often the hero has tried a thing or a door.</summary>
    readonly Dictionary<object, int> tries = [];

    /// <summary>Doors that asked for an item that the hero lacks. They are kept when the game is left and continued.</summary>
    readonly HashSet<(int Zones, Vector2 Place)> refused = [];

    Component? goal; // the thing or door to which the hero goes
    Room? goalRoom;
    int framesSpent, patience; // frames for this goal: up to now, and at most
    int framesIdle; // without a goal
    int questions; // that doors have asked
    int timesLocked; // how often he wanted to go through a door while all were locked

    /// <summary>The thing that the use key would use now.</summary>
    static IInteractiveItem? Selected => PlayerTriggerInteractiveObjects.currentSelectItem;

    /// <summary>Forgets all things, since another zone has others.</summary>
    public void Forget()
    {
        tries.Clear();
        goal = null;
    }

    /// <summary>Lets the hero try everything again.</summary>
    void TryAllAgain()
    {
        tries.Clear();
        refused.Clear();
    }

    /// <summary>Returns the direction to walk in.</summary>
    public Vector2 Explore(UnitPlayer hero, Room room, KeyPresser keys)
    {
        if (goal == null || IsDone(goal) || room != goalRoom) ChooseGoal(hero, room);
        if (goal is Door && room.isBlockedDoorInRoom && framesSpent > 60) // looks for other things to do
        {
            goal = null;
            timesLocked++;
            if (timesLocked % 10 == 0) TryAllAgain(); // also what may have cost too much money
        }
        if (goal == null)
        {
            framesIdle++;
            if (framesIdle % BoredAfter == 0) TryAllAgain();
            return default;
        }
        if (SceneCache.All<ReedBlind>().Exists(it => it.isDown)) // a blind is in the way, and opens by itself after a while
        {
            framesSpent = 0;
            return default;
        }
        framesSpent++;
        if (framesSpent > patience)
        {
            GiveUp(goal, hero, room);
            goal = null;
            return default;
        }
        if (walker.IsLost && framesSpent > 60) keys.Press(Key.Space, pause: 60);
        return goal switch
        {
            Door door => GoThrough(door, hero, keys),
            IInteractiveItem thing => Use(thing, hero, keys),
            _ => GoOut(goal, hero, room),
        };
    }

    /// <summary>Tells whether a goal is gone, or there is nothing left to do with it.</summary>
    static bool IsDone(Component goal) => goal.IsDestroyed || goal is IInteractiveItem thing && (!goal.IsRunning || thing.isActivate && goal is not Door);

    void ChooseGoal(UnitPlayer hero, Room room)
    {
        SceneCache.Forget();
        goal = FindThing(hero, room) ?? FindDoor(room);
        bool isArdenvellAsking = SceneCache.Find<ArdenvellSecret>() != null;
        if (goal == null && !isArdenvellAsking) goal = FindExit(room);
        goalRoom = room;
        framesSpent = 0;
        patience = Patience + (int)(PatienceForATile * Vector2.Distance(hero.Position, goal?.Position ?? hero.Position));
    }

    /// <summary>Gives a goal up for now. The second time, it goes into the journal.</summary>
    void GiveUp(Component goal, UnitPlayer hero, Room room)
    {
        int times = tries.GetValueOrDefault(goal) + 1;
        if (goal is ExitFromZone && times == 1) TryAllAgain(); // the way out is shut: something else may open it
        tries[goal] = times;
        if (times == 2)
            journal.Trouble($"{(walker.IsLost ? "no way leads to" : "cannot reach")} {goal.Object.Name} at {goal.Position - room.Position} in {room.roomName}, "
                + $"hero at {hero.Position - room.Position}{(goal is Door door ? $", it is {door.state}" : "")}, "
                + $"before him is {(Selected is { } thing ? Name(thing) : "nothing")}");
    }

    static string Name(IInteractiveItem thing) => ((Component)thing).Object.Name;

    Component? FindThing(UnitPlayer hero, Room room) => (Component?)SceneCache.All<IInteractiveItem>()
        .Where(it => it is Component { IsRunning: true } and not Door && !it.isActivate && IsWithin(room, it) && IsWorthTrying(it, hero))
        .MinBy(it => Vector2.Distance(it.position, hero.Position));

    static bool IsWithin(Room room, IInteractiveItem it) =>
        room.IsPointWithinRoom(it.position) || it is QuestCloseObject or Immured && room.IsPointWithinRoom(it.position - hung);

    bool IsWorthTrying(IInteractiveItem it, UnitPlayer hero)
    {
        var thing = (Component)it;
        if (thing.Get<OnlyWhile>() is { isNow: false }) return false;
        if (it is InventoryItem && hero.inventory.bagItems.TrueForAll(slot => !slot.isFree)) return false;
        if (it is Altar altar && IsCursed(altar) && SceneCache.All<Altar>().Exists(other => !other.isActivate && !IsCursed(other))) return false; // prefers harmless ones
        if (it is ReedBlind) return false; // only useful against an enemy that the bot does not chase
        bool hasTool = it is Immured && hero.inventory.CountOf(Tale.Item("Mason's Hammer")) > 0; // which was missing before
        if (!hasTool && tries.GetValueOrDefault(it) >= (it is Immured ? TriesOfATalkingWall : TriesOfAThing)) return false;
        bool isPartOfAnother = thing.Object.Parent?.GetAbove<IInteractiveItem>() != null;
        return !isPartOfAnother && !IsBehindAGate(thing) && !IsOfAnotherSleeper(thing);
    }

    static bool IsCursed(Altar altar) => altar.globalEffect() is { isCurse: true };

    static bool IsBehindAGate(Component it) => it.Object.GetAbove<Ride>() != null && SceneCache.All<QuestItemWall>().Exists(gate => !gate.isActivate);

    /// <summary>Tells whether this is the door or the reading stand of a sleeper whom the hero need not visit any more.</summary>
    static bool IsOfAnotherSleeper(Component it)
    {
        bool isOfASleeper = it.Object.Name == "ReadingStand" || it.Get<SaveRoomLegendaryPortal>() != null;
        return isOfASleeper && (StoryController.isLastChapter ? FindLastDoor() != null : StoryReport.SleepersBeaten > 0);
    }

    /// <summary>Goes to a thing and uses it. If another thing is selected there, he takes that first, or goes round to the other side.</summary>
    Vector2 Use(IInteractiveItem thing, UnitPlayer hero, KeyPresser keys)
    {
        bool isNear = Vector2.Distance(thing.position, hero.Position) < 1.1f;
        bool takesOther = isNear && Selected is not (null or Door) && tries.GetValueOrDefault(Selected) < TriesOfAThing;
        if (Selected != thing && !takesOther)
        {
            bool isHidden = isNear && Selected != null && thing is not PickableObject;
            return walker.To(isHidden ? hero.Position + Vector2.UnitX * (thing.position.X - Selected!.position.X) : thing.position, hero.Position);
        }
        if (!keys.IsFree) return default;
        keys.Press(Key.E, pause: 40);
        journal.Write($"uses {Name(Selected!)}");
        if (Selected is not Door) tries[Selected!] = tries.GetValueOrDefault(Selected!) + 1;
        if (Selected == thing) goal = null;
        return default;
    }

    /// <summary>
    /// Returns the first door on the shortest way, counted in rooms, to a new room or one with enemies. The last room comes after all others, and again when all is done.
    /// </summary>
    Door? FindDoor(Room from)
    {
        Predicate<Room>[] wishes = [it => HasMore(it) && it.roomType != RoomType.Final, HasMore, it => it.roomType == RoomType.Final && it != from];
        foreach (var isWanted in wishes)
        {
            if (isWanted(from)) return null;
            if (FindDoorTo(isWanted, from) is { } door) return door;
        }
        return null;

        static bool HasMore(Room it) => !it.isVisited || it.isLiveMonsters;
    }

    Door? FindDoorTo(Predicate<Room> isWanted, Room from)
    {
        Queue<(Room Room, Door? First)> open = new([(from, null)]);
        HashSet<Room> known = [from];
        while (open.TryDequeue(out var at))
        {
            if (isWanted(at.Room)) return at.First;
            foreach (var door in at.Room.allDoors)
                if (LeadsOn(door) && known.Add(door.connectedDoor!.props.room)) open.Enqueue((door.connectedDoor.props.room, at.First ?? door));
        }
        return null;
    }

    bool LeadsOn(Door door)
    {
        bool isWall = door.connectedDoor == null || door.state == DoorState.Decorative;
        if (isWall || door is StoneDoor { firstOpened: false, gameEvent: null }) return false; // something else opens it
        return tries.GetValueOrDefault(door) < TriesOfAThing && !refused.Contains((journal.ZonesFinished, door.Position));
    }

    Vector2 GoThrough(Door door, UnitPlayer hero, KeyPresser keys)
    {
        bool isSelected = Selected == door;
        if (isSelected && door is StoneDoor { firstOpened: false } && keys.IsFree)
        {
            questions++;
            if (questions % QuestionsOfADoor == 0)
            {
                refused.Add((journal.ZonesFinished, door.Position)); // the hero lacks the item, or has given a wrong answer
                goal = null;
                return default;
            }
        }
        if (isSelected && door.state != DoorState.Open && PlayerTriggerInteractiveObjects.isCanUseItem) keys.Press(Key.E, door is StoneDoor ? 40 : 4);

        Vector2 before = door.GetPlayerPosition(), outwards = -AngleHelper.Direction2Vector(door.GetPlayerDirection()), off = hero.Position - before;
        bool isInLine = Math.Abs(off.X * outwards.Y - off.Y * outwards.X) < 0.3f;
        bool isAtTheDoor = isInLine && Vector2.Dot(off, outwards) is > -0.3f and < 3; // before it, or in it
        return isAtTheDoor ? outwards : walker.To(before, hero.Position);
    }

    static Component? FindExit(Room room) =>
        (StoryController.isLastChapter ? FindLastDoor() : null)
        ?? SceneCache.All<PortalExit>().Find(it => room.IsPointWithinRoom(it.Position))
        ?? SceneCache.Find<DoorZoneExit>()
        ?? SceneCache.All<QuestItemWall>().Find(it => !it.isActivate) // a gate that needs an item
        ?? (Component?)SceneCache.All<QuestCloseObject>().Find(it => it.Object.GetAbove<Ride>() != null); // a boat or another ride

    /// <summary>Finds the open door to the sleeper's night, which ends this hero's story.</summary>
    static SaveRoomLegendaryPortal? FindLastDoor() =>
        SceneCache.All<SaveRoomLegendaryPortal>().Find(it => it.portalFX.Active && it.zone == ZonesManager.database.zonesResources[^1].name);

    /// <summary>Goes into an exit. Now and then he steps back, to enter anew or to be asked again.</summary>
    Vector2 GoOut(Component exit, UnitPlayer hero, Room room)
    {
        int frame = framesSpent % 240;
        var place = exit switch
        {
            SaveRoomLegendaryPortal door => frame > 120 ? door.Position - new Vector2(0, 3) : door.portalFX.Position,
            PortalExit when frame > 200 => exit.Position + new Vector2(exit.Position.X > room.center.X ? -2.5f : 2.5f, 0),
            _ => exit.Position,
        };
        return walker.To(place, hero.Position);
    }
}
