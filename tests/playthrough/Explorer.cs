using LanternsBelow;

/// <summary>Explores a quiet room: takes and uses what is there, then goes to the nearest door that leads to something new; at last, out of the zone.</summary>
sealed class Explorer(Journal journal)
{
    const int Patience = 360; // frames that one thing may take
    const int PatienceForATile = 30; // frames more for each tile on the way
    const int Questions = 3; // how often he answers the question of a door
    const int Boredom = 600; // frames without an aim until he tries everything again
    const int Courtesy = 6; // how often he uses a wall that talks before he gives it up

    /// <summary>The offset of things that hang on the upper wall from the floor below them.</summary>
    static readonly Vector2 Hung = new(0, 1);

    readonly Walker walker = new();
    readonly Dictionary<object, int> tries = [];

    /// <summary>Doors that asked for an item that the hero lacks. They are kept when the game is left and continued.</summary>
    readonly HashSet<(int Zones, Vector2 Place)> refused = [];
    object? aim; // the thing or door to which the hero goes
    Room? here;
    int spent, patience; // frames for this aim: up to now, and at most
    int asked; // how often a door has asked for an item
    int idle; // frames without an aim
    int shut; // how often a door was shut that he wanted to go through

    /// <summary>Forgets all things, since another zone has others.</summary>
    public void Forget()
    {
        tries.Clear();
        aim = null;
    }

    /// <summary>Returns the direction to walk in.</summary>
    public Vector2 Explore(UnitPlayer hero, Room room, Fingers fingers)
    {
        if (aim == null || IsDone(aim) || room != here)
        {
            Sight.LookAgain();
            aim = Thing(hero, room) ?? (object?)Way(room) ?? (Sight.Find<ArdenvellSecret>() == null ? Exit(room) : null); // no way out while Ardenvell is about to ask a question
            here = room;
            spent = 0;
            patience = Patience + (int)(PatienceForATile * Vector2.Distance(hero.Position, (aim as Component)?.Position ?? hero.Position));
        }
        if (aim is Door && room.isBlockedDoorInRoom && spent > 60) // all doors are kept shut: looks for other things to do
        {
            aim = null;
            shut++;
            if (shut % 10 == 0) LookAgain(); // tries again what may have cost too much money
        }
        if (aim == null)
        {
            idle++;
            if (idle % Boredom == 0) LookAgain();
            return default;
        }
        if (Sight.All<ReedBlind>().Exists(it => it.isDown)) // a blind opens by itself after a while
        {
            spent = 0;
            return default;
        }
        spent++;
        if (spent > patience)
        {
            GiveUp(aim, hero, room);
            aim = null;
            return default;
        }
        if (walker.IsLost && spent > 60) fingers.Press(Key.Space, pause: 60);
        return aim switch
        {
            Door way => Through(way, hero, fingers),
            IInteractiveItem thing => Use(thing, hero, fingers),
            SaveRoomLegendaryPortal door when spent % 240 > 120 => walker.To(door.Position - new Vector2(0, 3), hero.Position), // steps back, to be asked again
            SaveRoomLegendaryPortal door => walker.To(door.portalFX.Position, hero.Position),
            // steps back, to enter anew
            PortalExit way when spent % 240 > 200 => walker.To(way.Position + new Vector2(way.Position.X > room.center.X ? -2.5f : 2.5f, 0), hero.Position),
            Component exit => walker.To(exit.Position, hero.Position),
            _ => default,
        };
    }

    /// <summary>Tells whether it is gone, or there is nothing left to do with it.</summary>
    static bool IsDone(object aim) =>
        aim is Component { IsDestroyed: true } or IInteractiveItem and (Component { IsRunning: false } or not Door and IInteractiveItem { isActivate: true });

    /// <summary>Gives a thing up for now. The second time, it goes into the journal.</summary>
    void GiveUp(object aim, UnitPlayer hero, Room room)
    {
        int times = tries.GetValueOrDefault(aim) + 1;
        if (aim is ExitFromZone && times == 1) LookAgain(); // the way out is shut: something else may open it
        tries[aim] = times;
        if (times == 2)
            journal.Trouble($"{(walker.IsLost ? "no way leads to" : "cannot reach")} {Name(aim)} at {((Component)aim).Position - room.Position} in {room.roomName}, "
                + $"hero at {hero.Position - room.Position}{(aim is Door { state: var state } ? $", it is {state}" : "")}, "
                + $"before him is {(Chosen is { } item ? Name(item) : "nothing")}");
    }

    /// <summary>Lets the hero try everything again.</summary>
    void LookAgain()
    {
        tries.Clear();
        refused.Clear();
    }

    /// <summary>The thing that the use key would use now.</summary>
    static IInteractiveItem? Chosen => PlayerTriggerInteractiveObjects.currentSelectItem;

    static string Name(object it) => it is Component { Object.Name: var name } ? name : it.ToString()!;

    IInteractiveItem? Thing(UnitPlayer hero, Room room) => Sight.All<IInteractiveItem>()
        .Where(it => it is Component { IsRunning: true } and not Door && !it.isActivate && IsWithin(room, it) && IsWorthTrying(it, hero))
        .MinBy(it => Vector2.Distance(it.position, hero.Position));

    static bool IsWithin(Room room, IInteractiveItem it) =>
        room.IsPointWithinRoom(it.position) || it is QuestCloseObject or Immured && room.IsPointWithinRoom(it.position - Hung);

    bool IsWorthTrying(IInteractiveItem it, UnitPlayer hero)
    {
        var thing = (Component)it;
        if (thing.Get<OnlyWhile>() is { isNow: false }) return false;
        if (it is InventoryItem && hero.inventory.bagItems.TrueForAll(slot => !slot.isFree)) return false;
        if (it is Altar altar && IsCursed(altar) && Sight.All<Altar>().Exists(other => !other.isActivate && !IsCursed(other))) return false; // prefers altars that take nothing
        if (it is ReedBlind) return false; // only useful against an enemy that the bot does not chase
        bool hasTool = it is Immured && hero.inventory.CountOf(Tale.Item("Mason's Hammer")) > 0; // the hero has got the tool that was missing before
        if (!hasTool && tries.GetValueOrDefault(it) >= (it is Immured ? Courtesy : 2)) return false;
        return thing.Object.Parent?.GetAbove<IInteractiveItem>() == null && !IsBehindAGate(thing) && !IsAnotherSleepers(thing);
    }

    static bool IsCursed(Altar altar) => altar.globalEffect() is { isCurse: true };

    /// <summary>Tells whether this is the door or the reading stand of a sleeper whom the hero need not visit any more.</summary>
    static bool IsAnotherSleepers(Component it) =>
        (it.Object.Name == "ReadingStand" || it.Get<SaveRoomLegendaryPortal>() != null) && (StoryController.isLastChapter ? LastDoor != null : Chronicle.SleepersBeaten > 0);

    static SaveRoomLegendaryPortal? LastDoor => Sight.All<SaveRoomLegendaryPortal>().Find(it => it.portalFX.Active && it.zone == ZonesManager.database.zonesResources[^1].name);

    static bool IsBehindAGate(Component it) => it.Object.GetAbove<Ride>() != null && Sight.All<QuestItemWall>().Exists(gate => !gate.isActivate);

    /// <summary>Goes to a thing and uses it. If another thing is selected there, he takes that first, or goes round to the other side.</summary>
    Vector2 Use(IInteractiveItem thing, UnitPlayer hero, Fingers fingers)
    {
        bool isNear = Vector2.Distance(thing.position, hero.Position) < 1.1f;
        bool isOtherTaken = isNear && Chosen is not (null or Door) && tries.GetValueOrDefault(Chosen) < 2;
        if (Chosen != thing && !isOtherTaken)
        {
            bool isHidden = isNear && Chosen != null && thing is not PickableObject;
            return walker.To(isHidden ? hero.Position + Vector2.UnitX * (thing.position.X - Chosen!.position.X) : thing.position, hero.Position);
        }
        if (!fingers.IsFree) return default;
        fingers.Press(Key.E, pause: 40);
        journal.Write($"uses {Name(Chosen!)}");
        if (Chosen is not Door) tries[Chosen!] = tries.GetValueOrDefault(Chosen!) + 1;
        if (Chosen == thing) aim = null;
        return default;
    }

    /// <summary>
    /// Returns the first door on the shortest way, counted in rooms, to a new room or one with enemies. The last room comes after all others, and again when all is done.
    /// </summary>
    Door? Way(Room from)
    {
        bool HasMore(Room it) => !it.isVisited || it.isLiveMonsters;
        Predicate<Room>[] wishes = [it => HasMore(it) && it.roomType != RoomType.Final, HasMore, it => it.roomType == RoomType.Final && it != from];
        foreach (var isWanted in wishes)
        {
            if (isWanted(from)) return null;
            if (FindWay(from, isWanted) is { } door) return door;
        }
        return null;
    }

    Door? FindWay(Room from, Predicate<Room> isWanted)
    {
        Queue<(Room Room, Door? First)> open = new([(from, null)]);
        HashSet<Room> known = [from];
        while (open.TryDequeue(out var at))
        {
            if (isWanted(at.Room)) return at.First;
            foreach (var door in at.Room.allDoors)
            {
                if (!LeadsOn(door) || known.Contains(door.connectedDoor!.props.room)) continue;
                known.Add(door.connectedDoor.props.room);
                open.Enqueue((door.connectedDoor.props.room, at.First ?? door));
            }
        }
        return null;
    }

    bool LeadsOn(Door door)
    {
        if (door.connectedDoor == null || door.state == DoorState.Decorative || door is StoneDoor { firstOpened: false, gameEvent: null }) return false;
        return tries.GetValueOrDefault(door) < 2 && !refused.Contains((journal.ZonesFinished, door.Position));
    }

    Vector2 Through(Door door, UnitPlayer hero, Fingers fingers)
    {
        var (inside, outwards) = (door.GetPlayerPosition(), -AngleHelper.Direction2Vector(door.GetPlayerDirection()));
        var off = hero.Position - inside;
        bool isThere = Math.Abs(off.X * outwards.Y - off.Y * outwards.X) < 0.3f && Vector2.Dot(off, outwards) is > -0.3f and < 3; // before the door, or in it
        if (door is StoneDoor { firstOpened: false } && Chosen == door && fingers.IsFree)
        {
            asked++;
            if (asked % Questions == 0)
            {
                refused.Add((journal.ZonesFinished, door.Position)); // the hero lacks the item, or has given a wrong answer
                aim = null;
                return default;
            }
        }
        if (door.state != DoorState.Open && PlayerTriggerInteractiveObjects.isCanUseItem && Chosen == door) fingers.Press(Key.E, door is StoneDoor ? 40 : 4);
        return isThere ? outwards : walker.To(inside, hero.Position);
    }

    static Component? Exit(Room room) =>
        (StoryController.isLastChapter ? LastDoor : null)
        ?? Sight.All<PortalExit>().Find(it => room.IsPointWithinRoom(it.Position))
        ?? Sight.All<DoorZoneExit>().FirstOrDefault()
        ?? Sight.All<QuestItemWall>().Find(it => !it.isActivate) // a gate that needs an item
        ?? (Component?)Sight.All<QuestCloseObject>().Find(it => it.Object.GetAbove<Ride>() != null); // a boat or another ride
}
