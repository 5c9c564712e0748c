using LanternsBelow;

/// <summary>Plays the game. Decides in each frame which keys to press: to use an open screen, to fight, or else to explore.</summary>
sealed class Bot(Options options, Journal journal)
{
    const int NightFrames = 30 * 60; // half a minute in a sleeper's night, after which it is left once
    const float CloudedMind = 45; // below it, the hero eats chocolate

    /// <summary>Keys that open a screen. The bot presses one now and then.</summary>
    static readonly Key[] screenKeys = [Key.I, Key.Tab, Key.Escape, Key.F1];

    readonly Random dice = new(options.Seed);
    readonly KeyPresser keys = new();
    readonly Walker walker = new();
    ScreenHandler screens = new(options, new(options.Seed)) { IsContinuing = options.IsContinuing };
    readonly Fighter fighter = new(new(options.Seed), options.IsHuman);
    readonly Explorer explorer = new(journal);
    readonly NightPlayer nightPlayer = new(new(options.Seed), options.IsHuman);
    readonly Manner? manner = options.Manner == null ? null : new(options.Manner);
    readonly Trick? trick = options.Trick == null ? null : new(options.Trick);

    ZoneManager? zone;
    Room? sortedIn; // the last room in which the hero has sorted his items
    int resumedAt; // the number of rooms seen when the game was continued last
    int framesInNight;
    bool hasLeftNight;

    public bool IsInPlay => GamePlayStateManager.Inst is { isInitialize: true, getInputState: InputCharacterState.Enable } && ScreenHandler.Shown == GamePlayUI.battleScreen;

    /// <summary>Whether the hero is in the hub with only the last door left. In a whole story, whether he has gone through it and the credits are over.</summary>
    public bool IsAtTheEnd =>
        options.IsStory ? screens.HasSeenCredits : IsInPlay && StoryController.isLastChapter && ZoneManager.instance?.zoneConfig.Id == ZonesManager.getSaveZone?.name;

    /// <summary>Whether it is time to leave the game and continue: in a quiet room, some rooms after the last time.</summary>
    public bool WantsToResume
    {
        get
        {
            if (options.RoomsUntilResume == 0 || !IsInPlay || journal.RoomsSeen - resumedAt < options.RoomsUntilResume) return false;
            if (zone is not { actualRoom: { isComplete: true, isBlockedDoorInRoom: false } } || PlayerManager.instancePlayer!.isDead) return false;
            return (ZonesManager.IsCommonZone(zone.zoneConfig.Id) || zone.zoneConfig.isSaveZone) && SceneCache.Find<SleepersNight>() == null;
        }
    }

    /// <summary>Whether to leave the game in the middle of a sleeper's night, which then begins anew. That happens once.</summary>
    public bool WalksOutOfTheNight => options.RoomsUntilResume + options.SecondsUntilLeave > 0 && framesInNight >= NightFrames && !hasLeftNight;

    /// <summary>The dry well, if it is open and the hero has a night-light for it, else null.</summary>
    public static SaveRoomSecretPortal? FindOpenWell()
    {
        if (SceneCache.Find<SaveRoomSecretPortal>() is not { isCanTeleporting: true } well) return null;
        return PlayerManager.instancePlayer!.inventory.allItems.Exists(it => it.item?.data?.Id == Trader.NightLight) ? well : null;
    }

    /// <summary>Begins anew after the game was left.</summary>
    public void Continue()
    {
        hasLeftNight = framesInNight >= NightFrames;
        screens = new(options, dice) { IsContinuing = true };
        resumedAt = journal.RoomsSeen + 1;
        zone = null;
    }

    /// <summary>Returns what the hands do in this frame.</summary>
    public Hands Act()
    {
        keys.Step();
        var hands = keys.AddTo(IsInPlay ? Play(PlayerManager.instancePlayer!) : UseScreen());
        if (options.HasGamepad) return Gamepad.Translate(hands, IsInPlay);
        return options.HasTouchScreen ? TouchScreen.Translate(hands, IsInPlay) : hands;
    }

    /// <summary>Handles an open screen, or the menu.</summary>
    Hands UseScreen()
    {
        if (zone != null && Scene.Name == "MainMenu")
        {
            screens.HasPlayed = true;
            screens.IsContinuing = Scene.Find<UIMainMenuScreen>() is { continueButton.Object.Active: true };
            zone = null;
        }
        screens.Handle(keys);
        return Walker.Walk(default);
    }

    Hands Play(UnitPlayer hero)
    {
        if (zone != ZoneManager.instance)
        {
            zone = ZoneManager.instance!;
            explorer.Forget();
            if (options.IsOutfitted && !zone.zoneConfig.isSaveZone) Outfit.Give(hero.heroType, options.Chapter, new(options.Seed));
        }
        var room = zone!.actualRoom!;
        if (options.IsStory) SortItems(hero, room);
        if (options.IsImmortal) UnitPlayer.debugInvulnerability = true;
        if (hero.isDead) return default;
        if (SceneCache.Find<SleepersNight>() != null)
        {
            framesInNight++;
            return nightPlayer.Act(hero, room);
        }
        return Fight(hero, room) ?? Strike(hero, room) ?? EnterWell(hero) ?? Explore(hero, room);
    }

    /// <summary>Wears the best items and uses what helps, once in each quiet room.</summary>
    void SortItems(UnitPlayer hero, Room room)
    {
        if (room == sortedIn || room.isLiveMonsters || hero.isDead) return;
        sortedIn = room;
        Wardrobe.WearBest(hero.inventory);
        Medicine.Cure(hero);
        if (hero.playerStatsManager.mind.Value < CloudedMind) Medicine.EatChocolate(hero.inventory);
    }

    /// <summary>Fights, or does what calls or ends the enemies of a room. Returns null if there is no fight.</summary>
    Hands? Fight(UnitPlayer hero, Room room)
    {
        if (SceneCache.Find<Audition>() is { isSeenThrough: true } && Strike(hero, room) is { } end) return end; // enemies come until the box is broken
        var shadow = SceneCache.All<WitchUnlockNightHunterReturnCollider>().Find(it => it is { callback: not null, isTriggered: false } && room.IsPointWithinRoom(it.Position));
        if (shadow != null) return Walker.Walk(walker.To(shadow.Position, hero.Position)); // stepping under the shadow calls the enemy who casts it
        if (manner != null && room.enemyList.Exists(it => !it.isDead && it.damageReciever.Enabled && Aiming.IsSeen(it, hero.Position))) return manner.Fight(hero, room);
        trick?.Use(hero, room, keys);
        return fighter.Fight(hero, room, keys);
    }

    /// <summary>Strikes what must be struck before the doors open. Returns null if there is nothing.</summary>
    Hands? Strike(UnitPlayer hero, Room room)
    {
        if (!room.isBlockedDoorInRoom || SceneCache.All<Struck>().Find(it => it.isWanted) is not { } target) return null;
        bool isThere = Vector2.Distance(hero.Position, target.Position) < (Aiming.HasBlade(hero) ? 1.2f : 4);
        return isThere ? Aiming.Strike(target.Position, journal.Frame) : Walker.Walk(walker.To(target.Position, hero.Position));
    }

    /// <summary>Goes to the well, and opens the inventory there to use a night-light. Returns null if the hero does not want to go down.</summary>
    Hands? EnterWell(UnitPlayer hero)
    {
        if (!options.SeeksTilly || FindOpenWell() is not { } well) return null;
        if (well.playerIsEnterCollider) keys.Press(Key.I, pause: 60);
        return Walker.Walk(walker.To(well.Position, hero.Position));
    }

    Hands Explore(UnitPlayer hero, Room room)
    {
        if (options.IsStory && journal.Frame % 300 == 0) Medicine.TryHeal(hero, below: 0.6f, keys); // the next room may be the boss's
        if (dice.Next(1500) == 0) keys.Press(screenKeys[dice.Next(screenKeys.Length)]);
        return Walker.Walk(explorer.Explore(hero, room, keys));
    }
}
