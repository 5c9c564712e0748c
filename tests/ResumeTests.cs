using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;

/// <summary>A zone that was left and resumed is the same as before.</summary>
public sealed class ResumeTests : ZoneWalk
{
    /// <summary>Returns all of a zone that a returning player could notice.</summary>
    static string[] Look() => [.. Zone.roomCatalog.Select(room => string.Join(' ', (string[])
    [
        room.Object.Name, $"{room.Position}", $"{room.isVisited}", string.Join(',', room.GetAllChests().Select(it => $"{it.type}{it.isOpenFake}{it.moneyAmount}")),
        string.Join(',', room.allDoors.Select(it => $"{it.props.localPosition}{it.IsSecret()}")), string.Join(',', room.stainsContainer.Children.Select(it => it.LocalPosition)),
        string.Join(',', room.pickableItemsContainer.Children.Select(it => $"{it.Name}{it.LocalPosition:0.000}")),
        $"{(room.isVisited ? room.enemyList.Count : 0)}",
    ]))];

    /// <summary>Loads the zone again from its save.</summary>
    static void Resume()
    {
        Rng.Seed(5);
        Scene.Load("Gameplay");
        do
        {
            Steps(1);
            Rng.Int(0, 9); // other code draws random numbers too
        }
        while (GamePlayStateManager.Inst is not { isInitialize: true });
    }

    static void SaveAndResume()
    {
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        Resume();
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
                bool isRebuilt = false;
                Zone.RebuildZone(Room, () => isRebuilt = true);
                Until(() => isRebuilt, "the zone is rebuilt", seconds: 5);
            }
            GoThrough(WayTo(it => !it.isVisited)!);
        }
        Clear();
        Tale.ChangeEnemies("Night Shift").Run();
        string[] before = Look();
        int here = Room.number;
        SaveAndResume();
        Assert.That(Room.number, Is.EqualTo(here));
        Assert.That(LanternsBelow.ZoneGeneration.ZoneGenerator.Instance!.possibleEnemies?.name, Is.EqualTo("Night Shift"));
        Assert.That(Look(), Is.EqualTo(before));
    }

    /// <summary>Nobody gets a second reward, or other goods from a seller, by leaving the game.</summary>
    [Test]
    public void AltarsSellersAndStoragesAreAsTheHeroLeftThem([Values("Catacombs_Detective", "Mansion_Detective_prolog")] string zone)
    {
        BeginStory(zone);
        Answer();
        foreach (var room in Zone.roomCatalog.Where(it => it.roomType != RoomType.Final))
        {
            if (room != Room) Zone.MoveToRoom(room);
            Clear();
            room.Object.GetBelow<Altar>()?.Use(Hero);
            foreach (var seller in room.Object.AllBelow<Seller>()) seller.property.GenerateItemsForShop();
            if (room.Object.GetBelow<DisposableStorage>() is { } post) post.isActivate = true;
        }
        static string[] Used() => [.. from room in Zone.roomCatalog
                                      from it in SavedThings.Write(room)
                                      where it.kind != "Door"
                                      select $"{room.roomName}: {it.kind} at {it.place}: {string.Join(", ", it.kept)}",
                                  .. from post in Scene.All<DisposableStorage>(inactiveToo: true) where post.isActivate select "Storage, used"];
        string[] before = Used();
        foreach (var item in Zone.roomCatalog.SelectMany(it => it.GetAllChests()).SelectMany(it => it.additionalItems).ToArray())
        {
            item.Unlock(); // the hero has other things now, which must not change the zone
            Hero.inventory.TryAddItem(new() { data = item });
        }
        Assert.That(before, Has.Some.Contains("Chocolate").And.Some.Match("Altar.*out|Storage.*used"));

        SaveAndResume();
        Assert.That(Used(), Is.EqualTo(before));
    }

    /// <summary>The Sphinx sells an answer, which the hero can hear again later.</summary>
    [Test]
    public void AnAnswerOfTheSphinxIsPaidForOnce()
    {
        Start("Desert_Thief", seed: 1);
        BeginStory("Desert_Thief", HeroType.Thief);
        Zone.MoveToRoom(Zone.roomCatalog.Find(it => it.conf.id == "desert/sphinx")!);
        Seconds(0.5);
        var first = Ask();
        Assert.That(first.inventroyCondition, Is.Not.Null);

        Hero.inventory.investigate = 20;
        EventDialogManager.UseAnswer(first);
        Answer();
        SaveAndResume();
        Assert.That(Ask().inventroyCondition, Is.Null);
        Assert.That(Hero.inventory.investigate, Is.EqualTo(0));

        static AnswerItem Ask()
        {
            Room.Object.AllBelow<IInteractiveItem>().Find(it => it is Component { Object.Name: "Sphinx" })!.Use(Hero);
            return EventDialogManager.currentDialog!.answers[1];
        }
    }

    /// <summary>A fight has shut the door before the save.</summary>
    [Test]
    public void ASecretDoorThatWasFoundIsNoLongerHiddenAfterwards()
    {
        Start("Catacombs_Detective", seed: 3);
        BeginStory();
        var door = Zone.roomCatalog.SelectMany(it => it.allDoors).First(it => it.IsSecret());
        if (door.props.room != Room) Zone.MoveToRoom(door.props.room);
        Clear();
        int secrets = Secrets();
        door.Use(Hero);
        var enemy = Room.AddEnemy(NewCultistRifle.Template, Room.center);
        Assert.That(door.state, Is.EqualTo(DoorState.MagicallyClosed));

        enemy.Die();
        Clear();
        SaveAndResume();
        Assert.That(Secrets(), Is.EqualTo(secrets - 1));

        static int Secrets() => Zone.roomCatalog.SelectMany(it => it.allDoors).Count(it => it.IsSecret());
    }

    [Test]
    public void ABeatenBossDoesNotSitInHisChairAgain()
    {
        BeginStory("Annex_WaitingRoom");
        Zone.MoveToRoom(Zone.roomCatalog.Find(it => it.Object.GetBelow<MiGoInDisguise>(inactiveToo: true) != null)!);
        Clear();
        SaveAndResume();
        Seconds(1);
        Assert.That(Room.Object.GetBelow<MiGoInDisguise>()!.isActivate);
        Assert.That(Room.isLiveMonsters, Is.False);
        Assert.That(Room.isBlockedDoorInRoom, Is.False);
    }

    /// <summary>Who shows a certain ring at the gate ends the feast in another room.</summary>
    [Test]
    public void AFeastThatARingHasEndedIsOverInEveryRoom()
    {
        BeginStory("Graveyard_Detective");
        var gate = Zone.roomCatalog.SelectMany(it => it.Object.AllBelow<FestivalDoor>(inactiveToo: true)).First();
        Zone.MoveToRoom(gate.props.room);
        gate.OnSuccessfulQuestEvent();
        SaveAndResume();
        var fire = Zone.roomCatalog.SelectMany(it => it.Object.AllBelow<FestivalFireController>(inactiveToo: true)).First();
        Assert.That(Zone.objectsStatus.GetStatus(fire, isActive: true), Is.False);
    }

    /// <summary>A thing in a zone, what happens to it, and by what one sees that this has happened.</summary>
    static IEnumerable<TestCaseData> Ends()
    {
        yield return Case("Mansion_Thief_prolog", "MissQuill", it => it.Get<Temptation>()!.Call(Temptation.Honest), IsDoneWith);
        yield return Case("Mansion_Professor_prolog", "Gong", it => it.Get<Struck>()!.OnStruck(new(DamageType.Physical, 1)), IsDoneWith);
        yield return Case("Mansion_Professor_prolog", "GreatResonator", it => it.Get<Resonator>()!.BurnOut(), it => it.Get<Resonator>()!.isActivate);
        yield return Case("Mansion_Professor_prolog", "Resonator", it => it.Get<Struck>()!.SetDamage(new(DamageType.Physical, 6), it.Position), it => it.Get<Resonator>()!.isLit);
        yield return Case("IceCity_Professor", "Carpenter", it => it.Get<RoomProperty>()!.Die(), it => !it.Active);
        yield return Case("IceCity_Professor", "ArdenvellSeller", it => it.GetBelow<StallStore>()!.SetDamage(new(DamageType.Physical, 1), default), it => !it.Active);
        yield return Case("Catacombs_Detective", "ProfessorCell", it => Array.ForEach(it.Get<ProfessorUnlockSwitcherHelper>()!.trueEvents, one => one.Run()),
            it => it.Find("Idle")!.Active);
        yield return Case("Graveyard_Detective", "WidowsSeat", it => it.Find("Candles")!.Get<RoomObjectTrigger>()!.Use(Hero), it => it.Find("Widow")!.Active);
        yield return Case("Graveyard_Witch_prolog", "Trial", it => it.GetBelow<EnemyNPC>()!.SpawnEnemy(),
            it => it.GetBelow<EnemyNPC>(inactiveToo: true) is { Object.Active: false });
        yield return Case("Innsmouth_Detective", "ParasiteEggsTrap", it => it.Get<EggTrap>()!.Burst(), it => !it.Active);
        yield return Case("Desert_Thief", "KingsWalk", it => it.Get<RoomObjectTrigger>()!.Use(Hero), IsDoneWith);
        yield return Case("Desert_Professor", "MineTrap", it => it.Get<MineTrap>()!.Detonate(), it => !it.Active);
        yield return Case("Catacombs_Detective", "KeepersLamp", it => it.Get<RoomObjectTrigger>()!.Use(Hero), it => it.GetBelow<Lamp>()!.Enabled);
        yield return Case("Catacombs_Detective", "RollingGurney", it => it.Get<Rolls>()!.Roll(Vector2.UnitX, 3), it => Vector2.Distance(it.Position, it.Get<Rolls>()!.home) > 1);
        yield return Case("Rlyeh_Professor", "Voices", it =>
        {
            var well = it.Get<SpeakingWell>()!;
            well.isSilent = true;
            well.markSilent.Run();
        }, it => it.GetAbove<Room>()!.Object.GetBelow<Spirit>()?.Get<QuestCloseObject>() is { isOpen: false }); // a singer asks something after the fight

        static bool IsDoneWith(SceneObject it) => !it.Get<RoomItem>()!.isQuestObject;
        static TestCaseData Case(string zone, string thing, Action<SceneObject> ends, Predicate<SceneObject> isOver) =>
            new TestCaseData(zone, thing, ends, isOver).SetArgDisplayNames(zone, thing);
    }

    [TestCaseSource(nameof(Ends))]
    public void WhatHasHappenedToAThingIsNotUndone(string zone, string thing, Action<SceneObject> ends, Predicate<SceneObject> isOver)
    {
        Start(zone, seed: 1);
        BeginStory(zone, HeroType.Professor);
        SceneObject It() => Zone.roomCatalog.SelectMany(it => it.roomPropsContainer.Children).First(it => it.Name == thing);
        if (It().GetAbove<Room>() is var room && room != Room) Zone.MoveToRoom(room!);
        Clear();
        ends(It());
        Clear();
        Seconds(2);
        SaveAndResume();
        Seconds(4);
        Assert.That(isOver(It()));
    }

    [Test]
    public void ASaveBetweenARiddleAndTheOpeningOfItsDoorsShutsNobodyIn()
    {
        Start("Mansion_Professor_prolog", seed: 1);
        BeginStory("Mansion_Professor_prolog", HeroType.Professor);
        Room.Object.AllBelow<Struck>().Find(it => it.isWanted)!.OnStruck(new(DamageType.Physical, 1));
        SaveAndResume();
        Assert.That(Room.isBlockedDoorInRoom, Is.False);
    }

    /// <summary>The six traders of a market have been attacked, and guard a chest.</summary>
    [Test]
    public void AFightForAChestThatWasSavedHalfwayIsStillToBeFought()
    {
        Start("Jungle_Witch", seed: 1);
        BeginStory("Jungle_Witch", HeroType.Witch);
        Zone.MoveToRoom(Zone.roomCatalog.Find(it => it.conf.id == "jungle/zoog_market")!);
        Seconds(0.5);
        Room.Object.GetBelow<EnemySpot>()!.AttackPlayer();
        SaveAndResume();
        Assert.That(Room.Object.AllBelow<EnemyNPC>().Count, Is.EqualTo(6));
        Assert.That(Room.Object.GetBelow<QuestCloseObject>()!.isActivate, Is.False);
    }

    [Test]
    public void AFightThatIsResumedHasItsMusic()
    {
        BeginStory();
        Zone.MoveToRoom(Zone.roomCatalog.First(it => !it.isVisited && it.conf.EnemyCount >= SoundManager.minMonstersConfig));
        SaveAndResume();
        Hero.isInvulnerable = true;
        Steps(200);
        Assert.That(AudioSource.Playing.Select(it => it.Clip!.Path).Where(it => it.StartsWith("music/", StringComparison.Ordinal)), Is.EqualTo(new[] { "music/fight_catacombs" }));
    }

    /// <summary>In a newer version of the game, the same seed makes other rooms.</summary>
    [Test]
    public void AZoneThatANewerGameLacksBeginsAnewAndTheHeroKeepsHisThings()
    {
        var story = BeginStory();
        Zone.MoveToRoom(Zone.roomCatalog[4]);
        Hero.inventory.money = 77;
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        story.caseData.zoneSaveData!.plan[2] = "catacombs/that_is_gone";
        Resume();
        Steps(2);
        Assert.That(Room.number, Is.EqualTo(1));
        Assert.That(Hero.inventory.money, Is.EqualTo(77));
        Assert.That(UIErrorWindow.instance!.message.Text, Is.EqualTo(LocalizationManager.GetText(Texts.ChapterBeginsAgain)));
    }

    /// <summary>A newer version of the game may deal out the small stories to other rooms.</summary>
    [Test]
    public void ADoneStoryStaysDoneInARoomThatTheHeroHasNotSeen()
    {
        BeginStory();
        Story().ActivateQuest();
        SaveAndResume();
        Assert.That(Story().isActivate);

        static QuestStatusHelper Story() => Zone.roomCatalog.Where(it => !it.isVisited).SelectMany(it => it.Things("GameOfChess")).Single().Get<QuestStatusHelper>()!;
    }

    /// <summary>The hero has the stolen thing already, so nothing else would start the fight.</summary>
    [Test]
    public void AFightThatATheftBeganGoesOnAfterASave()
    {
        Start("Desert_Professor", seed: 1);
        BeginStory("Desert_Professor", HeroType.Professor);
        Zone.MoveToRoom(Zone.roomCatalog.Find(it => it.Things("PatientSurveyors").Any())!);
        Seconds(0.5);
        Room.Things("PatientSurveyors").Single().Get<RoomObjectTrigger>()!.Use(Hero);
        Seconds(2);
        SaveAndResume();
        Seconds(0.5);
        Assert.That(Room.enemyList, Has.Count.EqualTo(5));
    }

    /// <summary>One place is far away, and the other is not even a number.</summary>
    [Test]
    public void ThingsThatADamagedFilePutsOutsideLieInTheRoom()
    {
        var story = BeginStory();
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        var saved = story.caseData.zoneSaveData!.rooms.Single(it => it.number == Room.number);
        saved.pickableItems = [.. ((float[])[int.MaxValue, float.NaN]).Select(x => new PickableItemData { amount = 7, itemLocalPosition = new(x, 3, 0) })];
        Resume();
        var money = Room.pickableItemsContainer.Children.Where(it => it.Get<Money>() is { amount: 7 }).Select(it => it.Position).ToArray();
        Assert.That(money, Has.Length.EqualTo(2).And.All.Matches<Vector2>(Room.IsPointWithinRoom));
    }

    /// <summary>The things stand in a room that was never entered. A damaged file may hold any text.</summary>
    [Test]
    public void EachThingReadsItsOwnSaveAndFailsAtNoOtherText()
    {
        Play();
        SceneObject around = new("Never entered") { Active = false };
        around.SetParent(Room.Object);
        var kinds = Assets.Templates.Where(it => it.Prototype.AllBelow<ISavedThing>(inactiveToo: true).Exists(kept => kept is not Door)).ToArray(); // doors need a wall
        Assert.That(kinds, Has.Length.GreaterThan(10));
        foreach (var kind in kinds)
        {
            string[][] written = [.. Kept().Select(it => it.savedState)];
            var again = Kept();
            for (int i = 0; i < written.Length; i++) again[i].savedState = written[i];
            Assert.That(again.Select(it => it.savedState), Is.EqualTo(written), kind.Path);
            foreach (var it in again)
                foreach (string[] words in (string[][])[[], ["?"], ["-1", "x", ""]]) Assert.That(() => it.savedState = words, Throws.Nothing, $"{kind.Path}: {it.GetType().Name}");

            if (again.OfType<LanternsBelow.Barrier>().FirstOrDefault() is { } free)
            {
                free.savedState = ["free"];
                free.Object.SetParent(Room.roomPropsContainer);
                Steps(2);
                Assert.That(free.isBlocked, Is.False, $"{kind.Path} reads its save before it wakes, and must not lose it then");
            }

            List<ISavedThing> Kept() => kind.Instantiate(parent: around).AllBelow<ISavedThing>(inactiveToo: true);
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
        foreach (var chest in Room.GetAllChests()) chest.Use(Hero);
        Seconds(1);
        string[] before = Look();
        int here = Room.number;
        story.caseData.zoneSaveData = ZoneSaveHelper.GetSaveData();

        Resume();
        Assert.That(Room.number, Is.EqualTo(here));
        Assert.That(Room.IsPointWithinRoom(Hero.Position));
        Assert.That(Room.IsPointWithinRoom(Hero.Position + 2 * AngleHelper.Direction2Vector(Hero.faceDirection)), "the hero looks into the room, and not at a wall");
        Assert.That(Look(), Is.EqualTo(before));
        Assert.That(Room.allDoors.Exists(it => it.CanBeOpened() || it.state == DoorState.Open));
    }
}
