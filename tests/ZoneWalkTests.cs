using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.ZoneGeneration;

/// <summary>The ways through a zone, and out of it.</summary>
public sealed partial class ZoneWalkTests : ZoneWalk
{
    /// <param name="rooms">how many new rooms the hero enters between two saves</param>
    /// <param name="isStillUnseen">whether enemies do not see the hero yet when he has walked in</param>
    [TestCase(GameDifficultyType.Easy, 1, true)]
    [TestCase(GameDifficultyType.Normal, 2, false)]
    [TestCase(GameDifficultyType.Hard, 4, false)]
    public void ADifficultyChangesHowOftenTheGameIsSavedAndHowSoonEnemiesSee(GameDifficultyType difficulty, int rooms, bool isStillUnseen)
    {
        BeginStory().gameDifficultyType = difficulty;
        bool wasUnseen = false;
        int entered = 0;
        List<int> saved = []; // how many rooms he had entered at each save
        ZoneManager.OnAutoSaveProgressZone += () => saved.Add(entered);
        while (saved.Count < 2 && entered < 9)
        {
            var door = WayTo(it => !it.isVisited)!;
            bool isNew = !door.connectedDoor!.props.room.isVisited;
            if (isNew) entered++;
            GoThrough(door);
            if (isNew && entered == 1) wasUnseen = Hero.isInvisible;
        }
        Assert.That(saved, Is.EqualTo(new[] { rooms, 2 * rooms }));
        Assert.That(wasUnseen, Is.EqualTo(isStillUnseen));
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
                if (Room.isLiveMonsters) Assert.That(Room.allDoors.Select(it => it.state), Is.All.AnyOf(DoorState.MagicallyClosed, DoorState.SecretMagicallyClosed));
                Clear();
            }
            Assert.That(Zone.roomCatalog.Where(it => !it.isVisited).Select(it => $"{zones[i]}: {it.roomName}"), Is.Empty);
            StartAgain();
        }
    }

    /// <summary>From any room, the rest of the zone can be planned anew, and the hero can reach all of it.</summary>
    [Test]
    public void AZoneIsRebuiltAroundTheRoomOfTheHero([Values("Catacombs_Detective", "Mansion_Detective_prolog")] string zone)
    {
        foreach (var type in Enum.GetValues<RoomType>())
        {
            Start(zone, seed: 3);
            Answer();
            var kept = Zone.roomCatalog.Last(it => it.roomType == type);
            if (kept != Room) Zone.MoveToRoom(kept);
            Clear();
            var place = Hero.Position - kept.Position;
            var chests = kept.GetAllChests().Select(it => (it.Object.LocalPosition, it.moneyAmount)).ToArray();
            var old = Zone.roomCatalog.ToArray();

            ZoneGenerator.useSeed = 8;
            bool isDone = false;
            Zone.RebuildZone(kept, () => isDone = true);
            Until(() => isDone, $"the zone is built around {kept.roomName}", seconds: 5);
            Assert.That(Room, Is.EqualTo(kept));
            Assert.That(old.Where(it => !it.IsDestroyed), Is.EqualTo(new[] { kept }), "all other rooms are gone");
            Assert.That(Vector2.Distance(Hero.Position - kept.Position, place), Is.LessThan(0.1f));
            Assert.That(kept.GetAllChests().Select(it => (it.Object.LocalPosition, it.moneyAmount)), Is.EqualTo(chests));
            for (; WayTo(it => !it.isVisited) is { } door; GoThrough(door)) Clear();
            Assert.That(Zone.roomCatalog.Where(it => !it.isVisited).Select(it => it.roomName), Is.Empty, $"around {kept.roomName}");
            Assert.That(Zone.roomCatalog, Has.Count.GreaterThan(8));
            StartAgain();
        }
    }

    [Test]
    public void OnTheWayToALastRoomLiesAnAidKitWithinReach([Values("Catacombs_Detective", "Jungle_Professor", "Nyarlathotep_Ghoul")] string zone)
    {
        Play(zone);
        Zone.MoveToRoom(Zone.roomCatalog.Single(it => it.allDoors.Exists(door => door.connectedDoor?.props.room.roomType == RoomType.Final)));
        foreach (var other in Room.enemyList.ToArray()) other.Object.Destroy();
        Seconds(1);
        Hero.Position = Room.pickableItemsContainer.Children.Single(it => it.Get<InventoryItem>() is { itemId: "AidKit_Medium" }).Position;
        Steps(3);
        Assert.That(PlayerTriggerInteractiveObjects.currentSelectItem, Is.InstanceOf<InventoryItem>());
    }

    /// <summary>In some rooms a second wave of enemies comes in by another door when half of the first ones are dead.</summary>
    [Test]
    public void ASecondWaveComesInByAFarDoorAndTheDoorsStayShutForIt()
    {
        Play("Catacombs_Detective");
        Hero.isInvulnerable = true;
        foreach (var room in Zone.roomCatalog.Where(it => !it.isVisited).ToArray())
        {
            Zone.MoveToRoom(room);
            if (room.Get<SecondWave>() != null && room.allDoors.Count(it => it.connectedDoor != null) > 2) break;
            Clear();
        }
        Steps(3); // SecondWave counts the enemies in its first frame
        UnitEnemy[] first = [.. Room.enemyList];
        var secret = Room.allDoors.Where(it => it.connectedDoor != null).MaxBy(it => Vector2.Distance(it.GetPlayerPosition(), Hero.Position))!;
        secret.MakeSecret();
        foreach (var enemy in first) enemy.Die();
        Steps(5);
        Assert.That(Room.isBlockedDoorInRoom, "the doors stay shut until the second wave has come");
        Assert.That(Room.allDoors.TrueForAll(it => it.state != DoorState.Open));

        Until(() => Room.enemyList.Count > first.Length || Room.enemyList.Except(first).Any(), "the second wave comes in");
        var nearest = Room.allDoors.Where(it => it.connectedDoor != null).Select(it => it.GetPlayerPosition()).MinBy(it => Vector2.Distance(it, Hero.Position));
        foreach (var door in (Vector2[])[nearest, secret.GetPlayerPosition()])
            Assert.That(Room.enemyList.Except(first).Select(it => Vector2.Distance(it.Position, door)), Has.All.GreaterThan(1.5f),
                "they come in neither by the door nearest to the hero nor by a secret one");
        string[] newcomers = [.. Room.enemyList.Except(first).Select(it => it.Object.Name)];
        Assert.That(newcomers, Has.Length.GreaterThanOrEqualTo(2));
        Assert.That(Zone.zoneConfig.zonePossibleMonsters.Where(it => it != ZoneGenerator.Instance!.possibleEnemies)
            .Any(list => newcomers.All(who => list.zonePossibleMonsters.Any(it => it.Name == who))), "they are of another group than the enemies of this zone");

        Clear();
        Seconds(1);
        Assert.That(Room.isComplete);
    }

    /// <summary>In rooms with many enemies, a part of them comes later, in two groups.</summary>
    [Test]
    public void ManyEnemiesComeInGroups()
    {
        Play("Jungle_Witch");
        Hero.isInvulnerable = true;
        List<int> groups = [];
        foreach (var room in Zone.roomCatalog.Where(it => !it.isVisited).ToArray())
        {
            Zone.MoveToRoom(room);
            if (room.Get<SecondWave>() != null) break;
            Clear();
        }
        Steps(3);
        for (int i = 0; i < 1200 && (Room.isLiveMonsters || Room.isBlockedDoorInRoom); i++)
        {
            KillEnemies();
            Steps(1);
            if (Room.enemyList.Count > 0) groups.Add(Room.enemyList.Count);
        }
        Assert.That(groups, Has.Count.EqualTo(2).And.All.AtMost(6));
        Assert.That(groups.Sum(), Is.AtLeast(7));
    }

    /// <summary>In the cell of a hero who was freed in an earlier story stands his luggage.</summary>
    [Test]
    public void AFreedHeroHasLeftAFullChest([Values] bool isFree)
    {
        GameInitializer.InitGame();
        if (isFree) UserProfileController.profile!.globalHeroProgress!.Unlock(HeroType.Professor);
        Play("Catacombs_Detective");
        Zone.MoveToRoom(Zone.roomCatalog.Find(it => it.conf.id == "catacombs/humming_cell")!);
        var left = Room.roomPropsContainer.Find("ProfessorsLuggage")!;
        Assert.That(left.Active, Is.EqualTo(isFree));
        Assert.That(left.GetBelow<Chest>(inactiveToo: true)!.additionalItems, Is.Not.Empty);
    }

    /// <summary>The peg of the tent opens a door. It appears after the tent has fallen, when the hero may be in another room.</summary>
    [Test]
    public void AThingThatAppearsLaterLiesInItsOwnRoom()
    {
        Start("Desert_Professor", seed: 3);
        Clear();
        var camp = Room;
        camp.Object.AllBelow<RoomObjectTrigger>().Find(it => it.Object.Name == "MessTent")!.Use(Hero);
        Zone.MoveToRoom(Zone.roomCatalog.Find(it => it != camp)!);
        Seconds(2);
        Assert.That(camp.pickableItemsContainer.AllBelow<InventoryItem>(inactiveToo: true).Exists(it => it.itemId == "Tent Peg" && camp.IsPointWithinRoom(it.Position)));
    }

    /// <summary>The whole way through the dentist's rooms, from the door in the morgue to the hub.</summary>
    [Test]
    public void TheDentistsRoomsLeadToTheHub()
    {
        BeginStory("Catacombs_Thief", HeroType.Thief);
        void Enter(string room)
        {
            Zone.MoveToRoom(Zone.roomCatalog.Find(it => it.roomName == room)!);
            Clear();
        }
        Enter("The Dentist's Door");
        var door = Room.Object.GetBelow<LaboratoryDoor>()!;
        Hero.Position = door.Position - new Vector2(0, 1);
        door.Use(Hero);
        Answer();
        for (int i = 0; i < 120 && Hero.Exists(); i++) Scene.Step(Hands.Holding(default, Key.W));
        UntilPlayBegins();
        Assert.That(Zone.zoneConfig.Id, Is.EqualTo("Annex_WaitingRoom"));

        Enter("Voices");
        var machine = Room.Object.GetBelow<BigBrainDeviceMain>()!;
        machine.Use(Hero);
        Answer(); // answers the voice in the machine
        foreach (var part in (BigBrainDevicePart[])[machine.leftPart, machine.rightPart])
        {
            machine.Use(Hero);
            Answer();
            Assert.That(machine.isActivate, Is.False);
            part.OnSuccessfulQuestEvent();
        }
        machine.Use(Hero);
        Answer();
        Assert.That(machine.isActivate);
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.UnlockInfo));

        GameplayUIManager.Inst.ShowUIElement(GamePlayUI.battleScreen);

        Enter("The Surgery");
        Assert.That(Room.exitInstance!.Object.Active);
        Assert.That(Room.isComplete);
    }

    /// <summary>A wound may kill the hero at any moment between two rooms.</summary>
    [Test]
    public void AHeroWhoDiesInADoorwayDiesOnceAndIsRevivedOnlyByACharm([Values(10, 27, 45)] int frames, [Values] bool hasCharm)
    {
        Start("Catacombs_Detective", seed: 3);
        Clear();
        Hero.isInvulnerable = false;
        if (hasCharm) Give("Ankh");
        int deaths = 0;
        Hero.OnDie += () => deaths++;
        var door = Room.allDoors.Find(it => it.CanBeOpened())!;
        door.Use(Hero);
        Room.ExitDoor(door);
        Steps(frames);
        Hero.DebugDie(DamageType.Fire);
        Steps(20);
        Room.ExitDoor(door); // the hero is dead, and his body lies in the open door
        Seconds(10);
        Assert.That(Hero.isDead, Is.EqualTo(!hasCharm));
        Assert.That(deaths, Is.EqualTo(1));
        if (hasCharm)
        {
            Assert.That(CameraManager.Instance!.Enabled, "the camera follows him again");
            Assert.That(Room.IsPointWithinRoom(Hero.Position));
            Assert.That(CanAct);
            Assert.That(Hero.mainSprite.ShowsThrough, Is.EqualTo(UnitParts.ShowsThrough));
        }
        else Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.dieScreen));
    }

    [Test]
    public void ACharmRevivesTheHeroInARoomWithoutEnemies()
    {
        Start("Catacombs_Detective", seed: 3);
        Clear();
        var quiet = Room;
        foreach (var room in Zone.roomCatalog.Where(it => it != quiet).ToArray())
        {
            Zone.MoveToRoom(room);
            room.AddEnemy(Dummy.Template, room.center);
        }
        Give("Ankh");
        Hero.isInvulnerable = false;
        Hero.DebugDie(DamageType.Fire);
        Steps(10);
        Until(() => !Hero.isDead, "he stands up");
        Assert.That(Room.roomName, Is.EqualTo(quiet.roomName));
    }
}
