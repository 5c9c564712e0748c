using LanternsBelow;

/// <summary>Decides in each frame which keys to press: to use an open screen, to fight, or else to explore.</summary>
sealed class Player(Plan plan, Journal journal)
{
    /// <summary>Keys that open a screen. The bot presses one now and then.</summary>
    static readonly Key[] Curiosity = [Key.I, Key.Tab, Key.Escape, Key.F1];

    readonly Random dice = new(plan.Seed);
    readonly Fingers fingers = new();
    readonly Walker walker = new();
    Reader reader = new(plan, new(plan.Seed)) { Continues = plan.Continues };
    readonly Fighter fighter = new(new(plan.Seed), plan.IsHuman);
    readonly Explorer explorer = new(journal);
    readonly Strategy strategy = new(new(plan.Seed), plan.IsHuman);
    readonly Pockets pockets = new();
    readonly Habit? habit = plan.Manner == null ? null : new(plan.Manner);
    readonly Trick? trick = plan.Trick == null ? null : new(plan.Trick);
    ZoneManager? zone;
    int resumedAt; // the number of rooms seen when the game was continued last
    int nightFrames; // how long the hero has been in a night

    public bool IsInPlay => GamePlayStateManager.Inst is { isInitialize: true, getInputState: InputCharacterState.Enable } && Reader.Shown == GamePlayUI.battleScreen;

    /// <summary>The dry well, if it is open and the hero has a night-light for it, else null.</summary>
    public static SaveRoomSecretPortal? WellWithALight => Sight.Find<SaveRoomSecretPortal>() is { isCanTeleporting: true } well
        && PlayerManager.instancePlayer!.inventory.allItems.Exists(it => it.item?.data?.Id == Pockets.Light) ? well : null;

    /// <summary>Whether the hero is in the hub with only the last door left. In a whole story, whether he has gone through it and the credits are over.</summary>
    public bool IsAtTheEnd =>
        plan.IsStory ? reader.HasSeenCredits : IsInPlay && StoryController.isLastChapter && ZoneManager.instance?.zoneConfig.Id == ZonesManager.getSaveZone?.name;

    /// <summary>Whether it is time to leave the game and continue: in a quiet room, some rooms after the last time.</summary>
    public bool WantsToResume
    {
        get
        {
            if (plan.Resume == 0 || !IsInPlay || journal.RoomsSeen - resumedAt < plan.Resume) return false;
            if (zone is not { actualRoom: { isComplete: true, isBlockedDoorInRoom: false } } || PlayerManager.instancePlayer!.isDead) return false;
            return (ZonesManager.IsCommonZone(zone.zoneConfig.Id) || zone.zoneConfig.isSaveZone) && Sight.Find<SleepersNight>() == null;
        }
    }

    /// <summary>Whether to leave the game now: once, half a minute into a sleeper's night, which then begins anew.</summary>
    public bool WalksOut => plan.Resume + plan.Leave > 0 && nightFrames == 30 * 60;

    /// <summary>Begins anew after the game was left.</summary>
    public void Continue()
    {
        nightFrames++;
        reader = new(plan, dice) { Continues = true };
        resumedAt = journal.RoomsSeen + 1;
        zone = null;
    }

    public Hands Act()
    {
        fingers.Step();
        var hands = !IsInPlay ? Read() : Play(PlayerManager.instancePlayer!);
        if (fingers.Down is { } key) hands = Add(hands, key);
        if (plan.HasGamepad) return Gamepad.Hold(hands, IsInPlay);
        return plan.HasTouchScreen ? TouchScreen.Hold(hands, IsInPlay) : hands;
    }

    /// <summary>Handles an open screen, or the menu.</summary>
    Hands Read()
    {
        if (zone != null && Scene.Name == "MainMenu")
        {
            reader.HasPlayed = true;
            reader.Continues = Scene.Find<UIMainMenuScreen>() is { continueButton.Object.Active: true };
            zone = null;
        }
        reader.Read(fingers);
        return Walker.Walk(default);
    }

    Hands Play(UnitPlayer hero)
    {
        if (zone != ZoneManager.instance)
        {
            zone = ZoneManager.instance!;
            explorer.Forget();
            if (plan.IsOutfitted && !zone.zoneConfig.isSaveZone) Outfit.Equip(hero.heroType, plan.Chapter, new(plan.Seed));
        }
        if (plan.IsStory) pockets.Sort(hero, zone!.actualRoom!);
        if (plan.IsImmortal) UnitPlayer.debugInvulnerability = true;
        var room = zone!.actualRoom!;
        if (hero.isDead) return default;
        if (Sight.Find<SleepersNight>() != null)
        {
            nightFrames++;
            return strategy.Act(hero, room);
        }
        if (Sight.Find<Audition>() is { isSeenThrough: true } && Strike(hero, room) is { } end) return end;
        if (Sight.All<WitchUnlockNightHunterReturnCollider>().Find(it => it is { callback: not null, isTriggered: false } && room.IsPointWithinRoom(it.Position)) is { } shadow)
            return Walker.Walk(walker.To(shadow.Position, hero.Position)); // stepping under the shadow calls the enemy who casts it
        if (habit != null && room.enemyList.Exists(it => !it.isDead && it.damageReciever.Enabled && Fighter.IsSeen(it, hero.Position))) return habit.Fight(hero, room);
        trick?.Use(hero, room, fingers);
        if (fighter.Fight(hero, room, fingers) is { } hands) return hands;
        if (Strike(hero, room) is { } blow) return blow;
        if (plan.SeeksTilly && WellWithALight is { } well)
        {
            if (well.playerIsEnterCollider) fingers.Press(Key.I, pause: 60);
            return Walker.Walk(walker.To(well.Position, hero.Position));
        }
        if (plan.IsStory && journal.Frame % 300 == 0) Fighter.TryHeal(hero, below: 0.6f, fingers); // the next room may be the master's
        if (dice.Next(1500) == 0) fingers.Press(Curiosity[dice.Next(Curiosity.Length)]);
        return Walker.Walk(explorer.Explore(hero, room, fingers));
    }

    /// <summary>Strikes what must be struck before the doors open, or returns null.</summary>
    Hands? Strike(UnitPlayer hero, Room room)
    {
        if (!room.isBlockedDoorInRoom || Sight.All<Struck>().FirstOrDefault(it => it.isWanted) is not { } target) return null;
        bool isThere = Vector2.Distance(hero.Position, target.Position) < (hero.defaultRangedParams == null ? 1.2f : 4);
        if (!isThere) return Walker.Walk(walker.To(target.Position, hero.Position));
        return Hands.Holding(Camera.Main!.ToPixel(target.Position + new Vector2(0, 0.6f)), Fighter.Trigger(journal.Frame));
    }

    /// <summary>Holds one key more.</summary>
    public static Hands Add(Hands hands, Key key)
    {
        var pressed = Hands.Holding(hands.Pointer, key);
        return hands with { LowKeys = hands.LowKeys | pressed.LowKeys, HighKeys = hands.HighKeys | pressed.HighKeys };
    }
}
