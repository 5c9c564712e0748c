using LanternsBelow;
using LanternsBelow.GamePlayEvents;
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

    /// <summary>Somebody or something speaks: the hero says the first thing that comes to his mind.</summary>
    static void Answer()
    {
        while (GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.dialogWindow) EventDialogManager.UseAnswer(EventDialogManager.currentDialog!.answers[0]);
        if (Time.Scale > 0 || GameplayUIManager.Inst.currentActiveelement == GamePlayUI.UnlockInfo) return;
        GameplayUIManager.Inst.ShowUIElement(GamePlayUI.battleScreen); // a page of the help
        GamePlayStateManager.Inst!.SetPause(false);
        GamePlayStateManager.Inst.EnableInput();
    }

    /// <summary>Something was entered in the Register, and he has read it.</summary>
    static void TurnPage()
    {
        for (int i = 0; i < 600 && GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.UnlockInfo; i++) Steps(1, i % 30 == 29 ? Hands.Holding(default, Key.Enter) : default);
    }

    static void Clear()
    {
        Hero.isInvulnerable = true;
        Steps(40); // whoever wants to come, comes
        Answer();
        foreach (var peaceful in Here.Object.AllBelow<EnemySpot>()) peaceful.AttackPlayer();
        Here.Object.GetBelow<MiGoInDisguise>()?.Call("Finish");
        for (int i = 0; i < 20 && (Here.isLiveMonsters || Here.isBlockedDoorInRoom); i++) // somebody may come out of a body
        {
            foreach (var enemy in Here.enemyList.ToArray()) enemy.Die();
            foreach (var barrier in Here.Object.AllBelow<LanternsBelow.Barrier>()) barrier.Get<Struck>()!.OnStruck(new(DamageType.Physical, 1));
            if (Here.Object.GetBelow<Audition>() is { isBlocked: true }) Here.Object.GetBelow<Struck>()!.OnStruck(new(DamageType.Physical, 40));
            Steps(60);
        }
        foreach (var riddle in Here.Object.AllBelow<DoorBlocker>()) riddle.isBlocked = false; // there are tests that solve them
        Here.CheckComplete();
        Steps(60);
        Answer(); // the help waits for the end of a fight
        for (int i = 0; i < 1800 && GamePlayStateManager.Inst!.getInputState == InputCharacterState.Disable; i++) // somebody has his scene
        {
            Steps(1);
            if (Time.Scale == 0) Answer();
            TurnPage();
        }
    }

    static Key WayThrough(Door door) => door.props.orientation switch { DoorOrientation.Top => Key.W, DoorOrientation.Bottom => Key.S, DoorOrientation.Left => Key.A, _ => Key.D };

    static void GoThrough(Door door)
    {
        var from = Here;
        Hero.Position = door.GetPlayerPosition();
        Steps(2);
        if (Here.isLiveMonsters || Here.isBlockedDoorInRoom) Clear(); // some begin when he comes near
        if (door is not StoneDoor { firstOpened: false, gameEvent: null }) // that one offers nothing before its key is switched
            Assert.That(door.isActivate, Is.EqualTo(door.state == DoorState.Open), $"{door.Object.Name} of {from.roomName} is {door.state}");
        for (int tries = 0; tries < 3 && Here == from; tries++)
        {
            if (tries > 0) Clear(); // somebody had something to say, or began a fight
            Hero.Position = door.GetPlayerPosition();
            if (door is StoneDoor asking) asking.HardOpen(); // he has what it wants
            else door.Use(Hero);
            for (int i = 0; i < 120 && Here == from; i++) Scene.Step(Hands.Holding(default, WayThrough(door)));
        }
        Assert.That(Here, Is.EqualTo(door.connectedDoor!.props.room), $"the {door.props.orientation} door of {from.roomName} is {door.state}, the hero at "
            + $"{Hero.Position - from.Position}, {GameplayUIManager.Inst!.currentActiveelement}, {GamePlayStateManager.Inst!.getInputState}, "
            + $"{string.Join(", ", from.enemyList.Select(it => it.Object.Name))}");
        Steps(40);
        Assert.That(Here.IsPointWithinRoom(Hero.Position), $"{Hero.Position - Here.Position} in {Here.roomName}");
    }

    [Test]
    public void EveryRoomOfEveryZoneIsReachedThroughItsDoors()
    {
        string[] zones = [.. Assets.LoadAll<ZoneConfig>("Zones").Select(it => it.Id)];
        for (int i = 0; i < zones.Length; i++)
        {
            Start(zones[i], seed: i);
            for (; WayTo(it => !it.isVisited) is { } door; GoThrough(door))
            {
                Steps(10);
                if (Here.isLiveMonsters) Assert.That(Here.allDoors.Select(it => it.state), Is.All.AnyOf(DoorState.MagicallyClosed, DoorState.SecretMagicallyClosed));
                Clear();
            }
            Assert.That(ZoneManager.instance!.roomCatalog.Where(it => !it.isVisited).Select(it => $"{zones[i]}: {it.roomName}"), Is.Empty);
            StartAgain();
        }
    }

    /// <summary>Wherever he stands, the rest of the zone can become another one, and he can walk on through all of it.</summary>
    [Test]
    public void AZoneIsRebuiltAroundTheRoomOfTheHero([Values("Catacombs_Detective", "Mansion_Detective_prolog")] string zone)
    {
        foreach (var type in Enum.GetValues<RoomType>())
        {
            Start(zone, seed: 3);
            Answer();
            var kept = ZoneManager.instance!.roomCatalog.Last(it => it.roomType == type);
            if (kept != Here) ZoneManager.instance.MoveToRoom(kept);
            Clear();
            var (place, chests, old) = (Hero.Position - kept.Position, kept.GetAllChests().Select(it => (it.Object.LocalPosition, it.moneyAmount)).ToArray(),
                ZoneManager.instance.roomCatalog.ToArray());

            ZoneGenerator.useSeed = 8;
            bool isDone = false;
            ZoneManager.instance.RebuildZone(kept, () => isDone = true);
            for (int i = 0; i < 300 && !isDone; i++) Steps(1);
            Assert.That(isDone && Here == kept && old.All(it => it == kept || it.IsDestroyed), $"around {kept.roomName}");
            Assert.That(Vector2.Distance(Hero.Position - kept.Position, place), Is.LessThan(0.1f));
            Assert.That(kept.GetAllChests().Select(it => (it.Object.LocalPosition, it.moneyAmount)), Is.EqualTo(chests));
            for (; WayTo(it => !it.isVisited) is { } door; GoThrough(door)) Clear();
            Assert.That(ZoneManager.instance.roomCatalog.Where(it => !it.isVisited).Select(it => it.roomName), Is.Empty, $"around {kept.roomName}");
            Assert.That(ZoneManager.instance.roomCatalog, Has.Count.GreaterThan(8));
            StartAgain();
        }
    }

    static StoryData BeginStory(string zone = "Catacombs_Detective", HeroType hero = HeroType.Detective)
    {
        Play();
        StoryData story = new() { heroType = hero, caseData = new() { zoneList = new() { chaptersAmount = 4, cacheCurrentZone = zone } } };
        UserProfileController.profile!.story = story;
        StoryController.ContinueStory();
        UntilPlayBegins();
        return story;
    }

    [Test]
    public void OnTheWayToALastRoomLiesAnAidKitWithinReach([Values("Catacombs_Detective", "Jungle_Professor", "Nyarlathotep_Ghoul")] string zone)
    {
        Play(zone);
        ZoneManager.instance!.MoveToRoom(ZoneManager.instance.roomCatalog.Single(it => it.allDoors.Exists(door => door.connectedDoor?.props.room.roomType == RoomType.Final)));
        foreach (var other in Here.enemyList.ToArray()) other.Object.Destroy();
        Steps(60);
        Hero.Position = Here.pickableItemsContainer.Children.Single(it => it.Get<InventoryItem>() is { itemId: "AidKit_Medium" }).Position;
        Steps(3);
        Assert.That(PlayerTriggerInteractiveObjects.currentSelectItem, Is.InstanceOf<InventoryItem>());
    }

    [Test]
    public void WhereAHeroWasFreedBeforeAFullChestIsLeft([Values] bool isFree)
    {
        GameInitializer.InitGame();
        if (isFree) UserProfileController.profile!.globalHeroProgress!.Unlock(HeroType.Professor);
        Play("Catacombs_Detective");
        ZoneManager.instance!.MoveToRoom(ZoneManager.instance.roomCatalog.Find(it => it.conf.id == "catacombs/humming_cell")!);
        var left = Here.roomPropsContainer.Find("ProfessorsLuggage")!;
        Assert.That((left.Active, left.GetBelow<Chest>(inactiveToo: true)!.additionalItems.Count > 0), Is.EqualTo((isFree, true)));
    }

    [Test]
    public void TheFinalRoomLetsTheHeroOutWhenItIsQuietAndNotBefore()
    {
        var zones = BeginStory().caseData.zoneList;
        Room.JumpToBossRoom();
        Hero.isInvulnerable = true;
        Steps(60);
        Assert.That(Here.isLiveMonsters);
        var way = Here.GetPortalCoord();
        void StepIn()
        {
            for (int i = 0; i < 240 && !zones.isSaveZone; i++)
            {
                Hero.Position = way; // through thick and thin
                Steps(1);
            }
        }
        StepIn();
        Assert.That(zones.isSaveZone, Is.False);
        Hero.Position = Here.allDoors[0].GetPlayerPosition();
        Clear();
        Steps(600);
        StepIn();
        Assert.That((zones.isSaveZone, zones.currentChapter), Is.EqualTo((true, 0)));
    }

    [Test]
    public void ADoorLeadsStraightOnToTheNextChapter()
    {
        var zones = BeginStory().caseData.zoneList;
        var door = DoorZoneExit.Template.Instantiate<DoorZoneExit>(Hero.Position, parent: Here.Object);
        Steps(2);
        door.Use(Hero);
        door.Use(Hero);
        for (int i = 0; i < 120; i++) Steps(1);
        Assert.That((zones.currentChapter, zones.isSaveZone, zones.cacheCurrentZone), Is.EqualTo((1, false, "Graveyard_Detective")));
    }

    /// <summary>As far as a player comes on the first evening.</summary>
    [Test]
    public void TheFirstHourLeadsFromTheHouseToTheLowerLightAndOnToTheCatacombs()
    {
        Scene.Load("MainMenu");
        for (int i = 0; i < 2400 && GamePlayStateManager.Inst is not { isInitialize: true }; i++) Steps(1, i % 40 == 0 ? Hands.Holding(default, Key.Enter) : default);
        var zones = StoryController.currentStory!.caseData.zoneList;
        void LeaveBy(Func<PortalExit?> way)
        {
            var left = ZoneManager.instance;
            for (int i = 0; i < 1200 && ZoneManager.instance == left; i++)
            {
                Answer();
                if (way() is { } exit) Hero.Position = exit.Position;
                Steps(1);
            }
            UntilPlayBegins();
        }

        Assert.That(ZoneManager.instance!.zoneConfig.Id, Is.EqualTo("Mansion_Detective_prolog"));
        Steps(120);
        Answer();
        for (; WayTo(it => it.roomType == RoomType.Final) is { } door && Here.roomType != RoomType.Final; GoThrough(door)) Clear();
        Hero.Position = Here.center; // there it wakes
        Steps(60);
        for (int i = 0; i < 900 && GamePlayStateManager.Inst!.getInputState != InputCharacterState.Enable; i++) Steps(1);
        Clear();
        LeaveBy(() => Here.Object.GetBelow<PortalExit>());

        Assert.That((ZoneManager.instance.zoneConfig.Id, zones.isSaveZone), Is.EqualTo(("Save_LowerLight", true)));
        Steps(600);
        Here.Object.GetBelow<SaveRoomLever>()!.Use(Hero);
        Steps(60 * 60); // he is shown around
        Answer();
        Assert.That(GamePlayStateManager.Inst!.getInputState, Is.EqualTo(InputCharacterState.Enable));
        LeaveBy(() => Here.Object.GetBelow<PortalExit>());

        Assert.That((ZoneManager.instance.zoneConfig.Id, zones.currentChapter), Is.EqualTo(("Catacombs_Detective", 0)));
    }

    /// <summary>The door in the morgue opens, somebody in a cylinder is given an ear and a tongue, and the dentist sees the hero out.</summary>
    [Test]
    public void ThereIsAnAppointmentAtTen()
    {
        BeginStory("Catacombs_Thief", HeroType.Thief);
        void Enter(string room)
        {
            ZoneManager.instance!.MoveToRoom(ZoneManager.instance.roomCatalog.Find(it => it.roomName == room)!);
            Clear();
        }
        Enter("The Dentist's Door");
        var door = Here.Object.GetBelow<LaboratoryDoor>()!;
        Hero.Position = door.Position - new Vector2(0, 1);
        door.Use(Hero);
        Answer();
        for (int i = 0; i < 120 && Hero.Exists(); i++) Scene.Step(Hands.Holding(default, Key.W));
        UntilPlayBegins();
        Assert.That(ZoneManager.instance!.zoneConfig.Id, Is.EqualTo("Annex_WaitingRoom"));

        Enter("Voices");
        var machine = Here.Object.GetBelow<BigBrainDeviceMain>()!;
        machine.Use(Hero);
        Answer(); // who is in there?
        foreach (var part in (BigBrainDevicePart[])[machine.leftPart, machine.rightPart])
        {
            machine.Use(Hero);
            Answer();
            Assert.That(machine.isActivate, Is.False);
            part.OnSuccessfulQuestEvent();
        }
        machine.Use(Hero);
        Answer();
        Assert.That((machine.isActivate, GameplayUIManager.Inst!.currentActiveelement), Is.EqualTo((true, GamePlayUI.UnlockInfo)));
        GameplayUIManager.Inst.ShowUIElement(GamePlayUI.battleScreen);

        Enter("The Surgery");
        Assert.That(Here.exitInstance!.Object.Active && Here.isComplete);
    }

    /// <summary>Everything about a zone that a returning player could notice.</summary>
    static string[] Look() => [.. ZoneManager.instance!.roomCatalog.Select(room => string.Join(' ', (string[])
    [
        room.Object.Name, $"{room.Position}", $"{room.isVisited}", string.Join(',', room.GetAllChests().Select(it => $"{it.type}{it.isOpenFake}{it.moneyAmount}")),
        string.Join(',', room.allDoors.Select(it => $"{it.props.localPosition}{it.IsSecret()}")), string.Join(',', room.stainsContainer.Children.Select(it => it.LocalPosition)),
        string.Join(',', room.pickableItemsContainer.Children.Select(it => $"{it.Name}{it.LocalPosition}")),
        $"{(room.isVisited ? room.enemyList.Count : 0)}",
    ]))];

    /// <summary>A wound may kill him at any moment of the way from one room to the next.</summary>
    [Test]
    public void WhoDiesInADoorwayDiesOnceAndOnlyACharmBringsHimBack([Values(10, 27, 45)] int frames, [Values] bool hasCharm)
    {
        Start("Catacombs_Detective", seed: 3);
        Clear();
        Hero.isInvulnerable = false;
        if (hasCharm) ItemActionManager.TryAddItem(new() { data = DataBaseManager.GetItem("Ankh") });
        int deaths = 0;
        Hero.OnDie += () => deaths++;
        var door = Here.allDoors.Find(it => it.CanBeOpened())!;
        door.Use(Hero);
        Here.ExitDoor(door);
        Steps(frames);
        Hero.DebugDie(DamageType.Fire);
        Steps(20);
        Here.ExitDoor(door); // the body lies in the open door
        Steps(600);
        Assert.That((Hero.isDead, deaths, CameraManager.Instance!.Enabled || !hasCharm), Is.EqualTo((!hasCharm, 1, true)));
        if (hasCharm) Assert.That((Here.IsPointWithinRoom(Hero.Position), GamePlayStateManager.Inst!.getInputState), Is.EqualTo((true, InputCharacterState.Enable)));
        else Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.dieScreen));
    }

    [Test]
    public void AZoneThatChangedAroundTheHeroIsResumedAsItIsNow()
    {
        BeginStory();
        for (int i = 0; i < 6; i++)
        {
            Clear();
            if (i is 2 or 4)
            {
                bool isDone = false;
                ZoneManager.instance!.RebuildZone(Here, () => isDone = true);
                for (int k = 0; k < 300 && !isDone; k++) Steps(1);
            }
            GoThrough(WayTo(it => !it.isVisited)!);
        }
        Clear();
        var (before, here) = (Look(), Here.number);
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        Resume();
        Assert.That(Here.number, Is.EqualTo(here));
        Assert.That(Look(), Is.EqualTo(before));
    }

    static void Resume()
    {
        Rng.Seed(5);
        Scene.Load("Gameplay");
        do
        {
            Steps(1);
            Rng.Int(0, 9); // others throw dice too
        }
        while (GamePlayStateManager.Inst is not { isInitialize: true });
    }

    /// <summary>A closed screen gives him his hands back; but on his way out he must not walk through a door as well.</summary>
    [Test]
    public void WhoUsesAReturnTicketInHisInventoryWalksNoFurther()
    {
        Start("Catacombs_Detective", seed: 1);
        Clear();
        GoThrough(WayTo(_ => true)!);
        Clear();
        var (from, door) = (Here, WayTo(it => it.isVisited)!);
        Hero.isInvulnerable = false;
        door.Use(Hero);
        Hero.Position = door.position;
        ItemActionManager.TryAddItem(new() { data = DataBaseManager.GetItem("Return Ticket") });
        UIBattleScreen.OpenInventory();
        Steps(5);
        Hero.inventory.UseBeltSlot(0);
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.battleScreen);
        Steps(35); // the screen begins to grow dark
        Steps(200, Hands.Holding(default, WayThrough(door)));
        Assert.That((Here != from, Hero.currentState is MovePlayer, Hero.isInvulnerable, Hero.mainSprite.Colour.A), Is.EqualTo((true, true, false, 1f)));
    }

    /// <summary>What can be had once cannot be had again by leaving the game, and no seller can be asked for other wares.</summary>
    [Test]
    public void WhatWasChosenBoughtOrUnlockedStaysSo([Values("Catacombs_Detective", "Mansion_Detective_prolog")] string zone)
    {
        BeginStory(zone);
        Answer();
        foreach (var room in ZoneManager.instance!.roomCatalog.Where(it => it.roomType != RoomType.Final))
        {
            if (room != Here) ZoneManager.instance.MoveToRoom(room);
            Clear();
            room.Object.GetBelow<Altar>()?.Use(Hero);
            foreach (var seller in room.Object.AllBelow<Seller>()) seller.property.GenerateItemsForShop();
            if (room.Object.GetBelow<DisposableStorage>() is { } post) post.isActivate = true;
        }
        static string[] Used() =>
            [.. from room in ZoneManager.instance!.roomCatalog from it in KeptThings.Write(room) where it.kind != "Door" select $"{room.roomName}: {it.kind} at {it.place}: "
                + $"{string.Join(", ", it.kept)}"];
        string[] before = Used();
        foreach (var item in ZoneManager.instance.roomCatalog.SelectMany(it => it.GetAllChests()).SelectMany(it => it.additionalItems).ToArray())
        {
            item.Unlock(); // what he has now, and knows, changes nothing any more
            Hero.inventory.TryAddItem(new() { data = item });
        }
        Assert.That(before, Has.Some.Contains("Chocolate").And.Some.Match("Altar.*out|Storage.*used"));
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        Resume();
        Assert.That(Used(), Is.EqualTo(before));
    }

    /// <summary>Whoever builds rooms changes them while others are on their way.</summary>
    [Test]
    public void WhatWasOpenedStaysOpenInARoomThatWasChangedMeanwhile()
    {
        BeginStory("Mansion_Detective_prolog");
        Answer();
        static (string, Vector2)[] Open() =>
            [.. from room in ZoneManager.instance!.roomCatalog from chest in room.GetAllChests() where chest.isOpenFake orderby room.number,
                chest.Position.X select (room.roomName, chest.Position)];
        foreach (var room in ZoneManager.instance!.roomCatalog)
            if (room.GetAllChests() is [.., var last]) last.isOpenFake = true;
        var before = Open();
        Assert.That(before, Has.Length.GreaterThan(4));
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        foreach (var room in ZoneManager.instance.roomCatalog)
            room.conf.roomProps = [new(Chest.Furniture, room.localCenter, 0, Vector2.One), .. room.conf.roomProps, new(Chest.Epic, room.localCenter, 0, Vector2.One)];
        Resume();
        Assert.That(Open(), Is.EqualTo(before));
    }

    /// <summary>Found, shut by a fight, and there it is still.</summary>
    [Test]
    public void ASecretDoorThatWasFoundIsNoWallAfterwards()
    {
        Start("Catacombs_Detective", seed: 3);
        BeginStory();
        var door = ZoneManager.instance!.roomCatalog.SelectMany(it => it.allDoors).First(it => it.IsSecret());
        if (door.props.room != Here) ZoneManager.instance.MoveToRoom(door.props.room);
        Clear();
        int secrets = Secrets();
        door.Use(Hero);
        var enemy = Here.AddEnemy(NewCultistRifle.Template, Here.center);
        Assert.That(door.state, Is.EqualTo(DoorState.MagicallyClosed));
        enemy.Die();
        Clear();
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        Resume();
        Assert.That(Secrets(), Is.EqualTo(secrets - 1));

        static int Secrets() => ZoneManager.instance!.roomCatalog.SelectMany(it => it.allDoors).Count(it => it.IsSecret());
    }

    /// <summary>In a room that was never entered, and from any file.</summary>
    [Test]
    public void WhateverKeepsItsStateReadsWhatItWroteAndBearsAnythingElse()
    {
        Play();
        SceneObject around = new("Never entered") { Active = false };
        around.SetParent(Here.Object);
        var kinds = Assets.Templates.Where(it => it.Prototype.AllBelow<IKept>(inactiveToo: true).Exists(kept => kept is not Door)).ToArray(); // doors have a place in a wall
        Assert.That(kinds, Has.Length.GreaterThan(10));
        foreach (var kind in kinds)
        {
            string[][] written = [.. Kept().Select(it => it.kept)];
            var again = Kept();
            for (int i = 0; i < written.Length; i++) again[i].kept = written[i];
            Assert.That(again.Select(it => it.kept), Is.EqualTo(written), kind.Path);
            foreach (var it in again)
                foreach (string[] words in (string[][])[[], ["?"], ["-1", "x", ""]]) Assert.That(() => it.kept = words, Throws.Nothing, $"{kind.Path}: {it.GetType().Name}");

            if (again.OfType<LanternsBelow.Barrier>().FirstOrDefault() is { } free)
            {
                free.kept = ["free"];
                free.Object.SetParent(Here.roomPropsContainer);
                Steps(2);
                Assert.That(free.isBlocked, Is.False, $"{kind.Path} forgets it when it wakes");
            }

            List<IKept> Kept() => kind.Instantiate(parent: around).AllBelow<IKept>(inactiveToo: true);
        }
    }

    [Test]
    public void AResumedZoneIsWhatItWas([Values(0, 4, 9, 16)] int rooms)
    {
        var story = BeginStory();
        for (int i = 0; i < rooms && WayTo(it => !it.isVisited) is { } door; i++)
        {
            Clear();
            GoThrough(door);
        }
        Clear();
        foreach (var chest in Here.GetAllChests()) chest.Use(Hero);
        Steps(60);
        var (before, here) = (Look(), Here.number);
        story.caseData.zoneSaveData = ZoneSaveHelper.GetSaveData();

        Resume();
        Assert.That((Here.number, Here.IsPointWithinRoom(Hero.Position)), Is.EqualTo((here, true)));
        Assert.That(Look(), Is.EqualTo(before));
        Assert.That(Here.allDoors.Exists(it => it.CanBeOpened() || it.state == DoorState.Open));
    }
}
