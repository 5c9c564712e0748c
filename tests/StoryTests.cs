using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;
using LanternsBelow.ZoneGeneration;

/// <summary>A whole story: how it is saved and continued, and what leads from one chapter to the next.</summary>
public sealed partial class StoryTests : FreshWorld
{
    [SetUp]
    public void OnDisk() => Files.Folder = Folder;

    static StoryData Story => UserProfileController.profile!.story!;
    static Inventory Pockets => Hero.inventory;

    /// <summary>Begins a story in this chapter, with the hero whose name the zone has.</summary>
    static void Begin(string zone = "Catacombs_Detective", GameDifficultyType difficulty = GameDifficultyType.Normal)
    {
        Play();
        UntilPlayBegins();
        var hero = Array.Find(Enum.GetValues<HeroType>(), it => zone.Contains($"_{it}", StringComparison.Ordinal)); // the Detective where the zone names none
        PlayStory(hero, new() { chaptersAmount = 4, cacheCurrentZone = zone }, difficulty);
    }

    /// <summary>Ends the program and starts it again, so that only its files are left.</summary>
    void QuitAndContinue()
    {
        StartAgain();
        Files.Folder = Folder;
        Play();
        Assert.That(StoryController.isCanContinue);

        StoryController.ContinueStory();
        UntilPlayBegins();
    }

    /// <param name="health">how much more of it the hero has than on Normal; energy likewise</param>
    /// <param name="strength">how many times as hard as on Normal he is struck</param>
    [TestCase(GameDifficultyType.Easy, 3, 3, 1)]
    [TestCase(GameDifficultyType.Normal, 0, 0, 1)]
    [TestCase(GameDifficultyType.Hard, -2, -3, 1.1f)]
    public void ADifficultyChangesWhatTheHeroCanBearAndHowHardHeIsStruck(GameDifficultyType difficulty, float health, float energy, float strength)
    {
        Begin(difficulty: difficulty);
        var enemy = Room.AddEnemy(NewCultistMelee.Template, Room.center);
        Assert.That(Hero.playerStatsManager.healthLimit.Value - Hero.baseStats.healthLimit, Is.EqualTo(health));
        Assert.That(Hero.playerStatsManager.energyLimit.Value - Hero.baseStats.energyLimit, Is.EqualTo(energy));
        Assert.That(enemy.strength / Zone.zoneConfig.enemyDamage, Is.EqualTo(strength).Within(0.001f));
    }

    [Test]
    public void ThereIsNoSilenceBetweenTwoZones()
    {
        Begin();
        LoadingScreen.ShowScreen(fadeInCallback: null);
        Seconds(1);
        var heard = AudioSource.Playing.Where(it => Mixer.Gain(it) > 0.1f);
        Assert.That(heard.Select(it => it.Clip!.Path), Is.EqualTo(new[] { "backgrounds/fireplace" }));
    }

    [Test]
    public void QuittingAndStartingAgainContinuesTheStory()
    {
        Begin();
        Pockets.money = 70;
        Give("Chocolate");
        GameAchievemntsController.data.SetIntValue("seen", 1); // something that the story remembers
        var others = Array.Find(Zone.zoneConfig.zonePossibleMonsters, it => it != ZoneGenerator.Instance!.possibleEnemies)!;
        Tale.ChangeEnemies(others.name).Run();
        Hero.GetEffectManager().SetEffect(GlobalBundles.Get(GlobalEffectName.DagonCurse).GetCopy());
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        int seed = Story.caseData.zoneSaveData!.seed;
        var rooms = Zone.roomCatalog.Select(it => (it.roomName, it.Position)).ToArray();
        Pockets.money = 5000; // earned after the last save, so lost

        QuitAndContinue();
        Assert.That(ZoneGenerator.Instance!.randomSeed, Is.EqualTo(seed));
        Assert.That(Pockets.money, Is.EqualTo(70));
        Assert.That(GameAchievemntsController.data.GetIntValue("seen"), Is.EqualTo(1));
        Assert.That(Zone.roomCatalog.Select(it => (it.roomName, it.Position)), Is.EqualTo(rooms));
        Assert.That(ZoneGenerator.Instance.possibleEnemies!.name, Is.EqualTo(others.name));
        Assert.That(Pockets.allItems.Find(it => it.isOccupied)?.item!.data!.Id, Is.EqualTo("Chocolate"));
    }

    [TestCase("Mansion_Detective_prolog")]
    [TestCase("Catacombs_Detective")]
    [TestCase("Mansion_Professor_prolog")]
    [TestCase("Mansion_Thief_prolog")]
    [TestCase("Catacombs_Ghoul_prolog")]
    [TestCase("Graveyard_Detective")]
    [TestCase("Graveyard_Witch_prolog")]
    public void WhatWasDoneStaysDoneInEveryRoom(string zone)
    {
        Begin(zone);
        foreach (var room in Zone.roomCatalog) room.isVisited = true;
        foreach (var it in Things()) it.FinishAll();
        foreach (var it in Boxes()) it.SaveZoneProgress();
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();

        QuitAndContinue();
        Assert.That(Things(), Is.Not.Empty);
        Assert.That(Things().Where(IsToBeDoneAgain).Select(it => it.questKey), Is.Empty);
        Assert.That(Boxes().Where(it => !it.isActivate || !it.Get<UseRoomObjectEventTrigger>()!.isUsed), Is.Empty);

        static bool IsToBeDoneAgain(QuestStatusHelper it) => !it.isActivate || it.Get<RoomObjectTrigger>() is { isUsed: false, isReusable: false };

        static IEnumerable<DisposableStorage> Boxes() => Zone.roomCatalog.SelectMany(it => it.Object.AllBelow<DisposableStorage>(inactiveToo: true)).ToArray();
        static IEnumerable<QuestStatusHelper> Things() => Zone.roomCatalog.SelectMany(it => it.Object.AllBelow<QuestStatusHelper>(inactiveToo: true)).ToArray();
    }

    /// <summary>The toe tag opens something in this zone, and the night-light something in another one.</summary>
    [Test]
    public void KeysForAZoneThatIsOverAreTakenFromTheHero()
    {
        Begin();
        foreach (string thing in (string[])["Toe Tag", "Night-light"]) Give(thing);
        GamePlayStateManager.Inst!.ZoneCompleted(NextZoneType.Save);
        UntilPlayBegins();
        Assert.That(Pockets.allItems.FindAll(it => it.isOccupied).ConvertAll(it => it.item!.data!.Id), Is.EqualTo(["Night-light"]));
    }

    /// <summary>When all chapters are over, the seller Ardenvell appears in the hub.</summary>
    [Test]
    public void AfterTheLastChapterEarlierOnesCanBePlayedAgain()
    {
        Begin();
        GameAchievemntsController.data.SetIntValue(SaveRoomController.FirstEnterKey, 1); // nobody shows him around the hub
        ComeHomeFromChapter(1);
        Assert.That(Scene.All<SaveRoomArdenvell>(), Is.Empty);

        ComeHomeFromChapter(2);
        Seconds(5); // the hero arrives, and a dialog says that there is no further chapter
        Assert.That(EventDialogManager.currentDialog!.messageId, Is.EqualTo(Texts.ThereIsNoFurtherDown));

        EventDialogManager.UseAnswer(EventDialogManager.currentDialog.answers[0]);
        var seller = Scene.Find<SaveRoomArdenvell>()!;
        Ask();
        var list = Scene.Find<UISelectChapterStory>()!;
        list.CloseWindow();
        Steps(5);
        Assert.That(CanAct);
        Assert.That(seller.dialog.isActivate, Is.False, "he can be asked again");
        Assert.That(Time.Scale, Is.EqualTo(1));

        Ask();
        Story.caseData.zoneList.isConrete = true; // as after a visit to a sleeper's night
        list.SelectZone(0);
        list.Play();
        UntilPlayBegins();
        Assert.That(Zone.zoneConfig.Id, Is.EqualTo("Catacombs_Detective"));
        Assert.That(Story.caseData.zoneList.currentChapter, Is.Zero);
        Assert.That(Story.caseData.zoneList.isConrete, Is.False);

        static void ComeHomeFromChapter(int chapter)
        {
            Story.caseData.zoneList.currentChapter = chapter;
            GamePlayStateManager.Inst!.ZoneCompleted(NextZoneType.Save);
            UntilPlayBegins();
        }

        void Ask()
        {
            seller.dialog.Use(Hero);
            SayTheFirst();
            Seconds(1);
            Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.SelectChapter));
            Assert.That(Time.Scale, Is.Zero);
        }
    }

    [Test]
    public void AHalfTicketLeadsOutOfAChapterByAFightOnATrolleyCar()
    {
        Begin();
        GameAchievemntsController.data.SetIntValue(SaveRoomController.FirstEnterKey, 1);
        UnitPlayer.debugInvulnerability = true;
        Give("Return Half");
        Pockets.UseSlot(Pockets.allItems.FindIndex(it => it.item?.data!.Id == "Return Half"));
        Seconds(4);
        UntilPlayBegins();
        Assert.That(Zone.zoneConfig.Id, Is.EqualTo("Catacombs_LastTrolley"));
        Assert.That(Pockets.allItems.Exists(it => it.isOccupied), Is.False, "the ticket is used up");

        Scene.Find<QuestCloseObject>()!.Use(Hero); // the conductor
        SayTheFirst();
        Assert.That(Scene.All<PortalExit>(), Is.Empty, "the way out comes after the fight");

        for (int second = 0; second < 25; second++)
        {
            Seconds(1);
            KillEnemies();
        }
        Hero.Position = Scene.Find<PortalExit>()!.Position;
        Seconds(4);
        UntilPlayBegins();
        Assert.That(Zone.zoneConfig.Id, Is.EqualTo("Save_LowerLight"));
        Assert.That(Story.caseData.zoneList.currentChapter, Is.Zero);
    }

    [Test]
    public void TheHubIsKeptAsItIsLeft()
    {
        Begin("Save_LowerLight");
        Seconds(15);
        Scene.Find<SaveRoomLever>()!.Use(Hero); // lights the hub
        Seconds(50);
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.Shop);
        Steps(5);
        Pockets.money = 77;
        ItemDroperHelper.DropItem(DataBaseManager.GetItem("Ankh")!, Room, Hero.Position);
        GameplayUIManager.Inst.ShowUIElement(GamePlayUI.battleScreen);
        Steps(5);
        QuitAndContinue();
        Assert.That(SaveRoomController.isLit);
        Assert.That(Scene.Find<SaveRoomLever>()!.isOpen);
        Assert.That(Pockets.money, Is.EqualTo(77));
        Assert.That(Scene.Find<InventoryItem>()?.itemId, Is.EqualTo("Ankh"));
    }

    [Test]
    public void TheLastVictoryEndsTheStory()
    {
        Begin();
        Story.caseData.zoneList.currentChapter = 2;
        GamePlayStateManager.Inst!.FinishBossKill();
        Steps(3);
        Assert.That(Scene.Name, Is.EqualTo(SceneLoader.MainMenu));
        Assert.That(StoryController.isCanContinue, Is.False);
    }

    [Test]
    public void ANewHeroBeginsAndTheOldOneLeavesHisThings()
    {
        Begin();
        Give("Wedding Ring");
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        Game.state = GameState.Play;
        GamePlayStateManager.Inst.ReturnMainMenu();
        Seconds(1);
        Scene.Find<UIMainMenuScreen>()!.newGameButton.Click();
        for (int i = 0; i < 600 && OpenQuestion() == null; i++) Steps(1, i % 30 == 29 ? Hands.Holding(default, Key.Enter) : default);
        OpenQuestion()!.ClickYes(); // the old story may be given up
        UntilPlayBegins();
        Assert.That(Story.caseData.zoneList.currentChapter, Is.EqualTo(-1));
        Assert.That(Pockets.allItems.Exists(it => it.isOccupied), Is.False);
        Assert.That(UserProfileController.profile!.globalHeroProgress!.storage.items.Select(it => it.itemId), Does.Contain("Wedding Ring"));

        static Question? OpenQuestion() => Scene.All<Question>().Find(it => it.IsOpen);
    }

    /// <summary>
    /// After the last victory, the hero chooses between two things to say to a person. There are five such pairs. The person answers, the hero says the last line,
    /// and a book opens only after a pause.
    /// </summary>
    [Test]
    public void WhateverAHeroSaysInTheEndIsAnswered()
    {
        Play();
        RemoveEnemies();
        var ending = Endings.Template.Instantiate(Room.center, Room.Object);
        const int First = 2600, Reply = 50, LastLine = 60; // the number of the first answer, and how much higher those of its two successors are
        foreach (int answer in Enumerable.Range(First, 10))
        {
            var thing = ending.AllBelow<QuestCloseObject>(inactiveToo: true)[(answer - First) / 2];
            thing.closeEvent!.Run(thing);
            Say(answer);
            Assert.That(EventDialogManager.currentDialog!.messageId, Is.EqualTo(answer + Reply));
            Assert.That(EventDialogManager.currentDialog.isOnBlack);
            Say(answer + LastLine);
            Seconds(2);
            Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.battleScreen), "nobody says anything");
            if (answer % 2 == 0) Until(() => GameplayUIManager.Inst.currentActiveelement == GamePlayUI.UnlockInfo, "the book is found");
            else Seconds(2); // this one was found before, so no page opens
            GameplayUIManager.Inst.ShowUIElement(GamePlayUI.battleScreen);
            GamePlayStateManager.Inst!.SetPause(isActive: false);
        }
    }

    [Test]
    public void AnAnswerWithAPriceIsOfferedToAHeroWhoCanPayAndPaidBeforeItActs()
    {
        const int Price = 60, PriceInFindings = 8;
        Begin();
        int moneyWhenItActs = 0, findingsWhenItActs = 0;
        var answer = Tale.Answer(0, Tale.Do(() =>
        {
            moneyWhenItActs = Pockets.money;
            findingsWhenItActs = Pockets.investigate;
        })).Costs(Price, PriceInFindings);
        Assert.That(IsOffered(money: Price - 1, findings: PriceInFindings + 1), Is.False);
        Assert.That(IsOffered(money: Price, findings: PriceInFindings - 1), Is.False);
        Assert.That(IsOffered(money: Price, findings: PriceInFindings));

        EventDialogManager.UseAnswer(answer);
        Assert.That(moneyWhenItActs, Is.Zero);
        Assert.That(findingsWhenItActs, Is.Zero);

        Assert.That(IsOffered(money: Price + 10, findings: PriceInFindings + 2));
        EventDialogManager.UseAnswer(answer);
        Assert.That(moneyWhenItActs, Is.EqualTo(10));
        Assert.That(findingsWhenItActs, Is.EqualTo(2));

        bool IsOffered(int money, int findings)
        {
            Pockets.money = money;
            Pockets.investigate = findings;
            return answer.IsOffered(HeroType.Detective, Pockets);
        }
    }

    [Test]
    public void WhatASaveKeepsIsNeverDelayedAlsoWithinOtherEvents()
    {
        var kept = Tale.Remember("Lamp", "lit");
        foreach (var it in (GamePlayEvent[])[kept, Tale.All(kept), Tale.Any(kept), Tale.InPeace(kept), Tale.Serial("Letters", kept)])
            Assert.That(() => Tale.Later(1, it), Throws.ArgumentException);
    }
}
