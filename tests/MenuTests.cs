using LanternsBelow;
using LanternsBelow.Localization;
using LanternsBelow.Options;

/// <summary>The menu: the way to the first room, and back.</summary>
public sealed class MenuTests : FreshWorld
{
    /// <summary>What the player's hands do with the button that confirms.</summary>
    static Hands Holding(string device, bool isDown) => device switch
    {
        "Enter" => isDown ? Hands.Holding(default, Key.Enter) : default,
        "gamepad" => HoldingPad(isDown ? [Pad.Action1] : []),
        _ => MouseAt(Selection.Current is { } chosen ? chosen.Get<Rect>()!.Centre : default, isDown ? [Key.MouseLeft] : []),
    };

    /// <summary>Opens the main menu, and skips the title cards and the opening.</summary>
    internal static void OpenMenu()
    {
        GameInitializer.InitGame();
        Game.state = GameState.Play;
        Scene.Load("MainMenu");
        Seconds(1);
    }

    [Test]
    public void TheMenuSaysThatTheDiskTakesNoSaves()
    {
        Files.Folder = Folder;
        Directory.CreateDirectory(Path.Combine(Folder, "preferences.json.new")); // where the disk would write first
        OpenMenu();
        Seconds(1);
        Assert.That(UIErrorWindow.instance!.message.Text, Is.EqualTo(LocalizationManager.GetText(Texts.YourProgressCannotBeSaved)));
        log.Clear();
    }

    [TestCase("Enter")]
    [TestCase("gamepad")]
    [TestCase("mouse")]
    public void OneButtonLeadsFromTheIconToTheFirstRoom(string device)
    {
        Scene.Load("MainMenu");
        const int FortySeconds = 40 * 60;
        for (int i = 0; i < FortySeconds && GamePlayStateManager.Inst is not { isInitialize: true }; i++) Steps(1, Holding(device, isDown: i % 40 == 0));
        Assert.That(GamePlayStateManager.Inst?.isInitialize, Is.True);
        Assert.That(StoryController.currentStory?.caseData.zoneList.currentChapter, Is.EqualTo(-1));
    }

    /// <summary>In a new checkout, pictures of enemies are drawn while the menu is open. Keys that are pressed meanwhile must not load the zone twice.</summary>
    [Test]
    public void TheFirstZoneWaitsUntilItsCreaturesAreDrawn()
    {
        Scene.IsNextReady = () => false;
        Scene.Load("MainMenu");
        for (int i = 0; i < 3000; i++) Steps(1, (i % 40) switch { 0 => Hands.Holding(default, Key.Enter), 20 => Hands.Holding(default, Key.Escape), _ => default });
        Assert.That(Scene.Name, Is.EqualTo("MainMenu"));
        Scene.IsNextReady = () => true;
        UntilPlayBegins();
        Assert.That(StoryController.currentStory?.caseData.zoneList.currentChapter, Is.EqualTo(-1));
    }

    /// <summary>What the hero has found since the last save is lost, and must not lie in the storage of the next hero.</summary>
    [Test]
    public void WhatWasFoundSinceTheLastSaveIsLostInTheMenu()
    {
        Play();
        PlayStory(HeroType.Detective, new() { chaptersAmount = 4, cacheCurrentZone = "Catacombs_Detective" });
        Hero.inventory.money = 500;
        GamePlayStateManager.Inst!.ReturnMainMenu();
        Steps(5);
        Assert.That(PlayerInventoryManager.GetCurrentHeroInventory().money, Is.Zero);
    }

    /// <summary>The hero burns while the screen fades: the fire must not kill him before he is out.</summary>
    [Test]
    public void AHeroWhoLeavesABurningFightForTheMenuDoesNotDieOnTheWay()
    {
        Play();
        var hero = Hero;
        hero.SetEffect(new Damage(DamageType.Fire, 50) { duration = 9, isPeriodic = true }, hero.Position);
        hero.playerStatsManager.ChangeHealthValue(1000);
        Steps(50);
        Press(Key.Escape);
        UIGameCommonButtons.ReturnMainMenu();
        Seconds(1);
        Assert.That(Scene.Name, Is.EqualTo("MainMenu"));
    }

    [Test]
    public void TheOpeningEndsByItself()
    {
        Scene.Load("MainMenu");
        int seconds = 0;
        for (; Selection.Current == null && seconds < 90; seconds++) Seconds(1);
        Assert.That(seconds, Is.InRange(30, 60));
    }

    [Test]
    public void EscapeLeadsToTheMainMenuFromEveryScreen()
    {
        OpenMenu();
        var ui = MainMenuManager.Instance!;
        var home = Selection.Current;
        foreach (string screen in (string[])[MainMenuUI.SelectDifficulty, MainMenuUI.SelectHeroes, MainMenuUI.Options])
        {
            ui.ShowUIElement(screen);
            for (int i = 0; i < 4 && Selection.Current != home; i++)
            {
                Press(Key.Escape);
                Steps(70);
            }
            Assert.That(Selection.Current, Is.SameAs(home), screen);
        }
    }

    [TestCase(300, 150, 120, HeroType.Professor, TestName = "{m}: to the left comes the next one")]
    [TestCase(150, 300, 120, HeroType.Ghoul, TestName = "{m}: to the right comes the one before")]
    [TestCase(150, 300, 260, HeroType.Detective, TestName = "{m}: aslant comes nobody")]
    public void HeroesAreChosenByDragging(float from, float to, float height, HeroType expected)
    {
        OpenMenu();
        MainMenuManager.Instance!.ShowUIElement(MainMenuUI.SelectHeroes);
        Steps(2, Hands.Holding(new(from, 120), Key.MouseLeft));
        Steps(2, Hands.Holding(new(to, height), Key.MouseLeft));
        Seconds(1, Hands.Holding(new(to, height)));
        Assert.That(Scene.All<UISelectHeroesScreen>()[0].selectHero, Is.EqualTo(expected));
    }

    [Test]
    public void ALockedChapterStaysDarkUnderThePointer()
    {
        OpenMenu();
        MainMenuManager.Instance!.ShowUIElement(MainMenuUI.SelectHeroes);
        var chapters = Scene.Find<UISelectHeroesScreen>()!.chapterStories;
        chapters.FillData(ZonesManager.GetDatabaseOfHero(HeroType.Detective));
        Steps(2);
        var entries = chapters.parentChapters.Children;
        Steps(5, MouseAt(entries[1].Get<Rect>()!.Centre));
        Assert.That(Selection.Current?.Object, Is.SameAs(entries[0]));
    }

    /// <param name="isNew">whether another story begins</param>
    /// <param name="frames">from the question to the answer</param>
    [TestCase(false, 0, Key.Enter, TestName = "{m}: two quick presses keep the old story")]
    [TestCase(false, 30, Key.Space, TestName = "{m}: a no keeps the old story")]
    [TestCase(true, 30, Key.Enter, TestName = "{m}: a yes begins another story")]
    public void ANewStoryReplacesTheOldOneOnlyAfterAYes(bool isNew, int frames, Key answer)
    {
        OpenMenu();
        var profile = UserProfileController.profile!;
        ZonesManager.InitZoneDatabase(HeroType.Detective);
        var old = profile.story = StoryBuilder.GetNewStory(profile.globalHeroProgress!.GetHeroesProgress(HeroType.Detective)!);
        MainMenuManager.Instance!.ShowUIElement(MainMenuUI.SelectHeroes);
        Press(Key.E);
        Assert.That(profile.story, Is.EqualTo(old));
        Assert.That(Scene.All<Question>().Count, Is.EqualTo(1));

        Steps(frames);
        Press(answer);
        Seconds(1);
        Assert.That(profile.story != old, Is.EqualTo(isNew));
    }

    [Test]
    public void TwoQuickPressesDoNotResetTheProgress()
    {
        OpenMenu();
        UserProfileController.profile!.globalHeroProgress!.Unlock(HeroType.Witch);
        Game.SaveGame();
        AskToForget(framesToAnswer: 0, Key.Enter);
        AskToForget(framesToAnswer: 30, Key.Space);
        Assert.That(HasWitch());

        AskToForget(framesToAnswer: 30, Key.Enter);
        Assert.That(HasWitch(), Is.False);

        string? former = Files.Load(FileSaveSystem.PATH_SAVE_FOLDER + FileSaveSystem.USER_PROGRESS_FILE_NAME + ".forgotten");
        Assert.That(former?.Length, Is.Positive, "a copy is kept");

        static bool HasWitch() => UserProfileController.profile!.globalHeroProgress!.IsUnlocked(HeroType.Witch);

        static void AskToForget(int framesToAnswer, Key answer)
        {
            MainMenuManager.Instance!.ShowUIElement(MainMenuUI.Options);
            Scene.Find<UIOptionsScreen>()!.tabs.Buttons[1].Click();
            Scene.All<Button>().First(it => it.Object.GetBelow<Label>()?.Text == LocalizationManager.GetText(Texts.ForgetEverything)).Select();
            Steps(2);
            Press(Key.Enter);
            Steps(framesToAnswer);
            Press(answer);
        }
    }

    [Test]
    public void ScreensLeaveNoHandlerBehind()
    {
        OpenMenu();
        var ui = MainMenuManager.Instance!;
        int Handlers() => CountHandlers(GlobalInputManager.interfaceActions, typeof(InterfaceActionsKeys)) + CountHandlers(it: null, typeof(GlobalInputManager))
            + CountHandlers(it: null, typeof(EventSystemSelectController));
        int before = Handlers();
        for (int i = 0; i < 100; i++)
            foreach (var screen in ui.elements.ToArray()) ui.ShowUIElement(screen.name);
        ui.ShowUIElement(MainMenuUI.MainMenu);
        Steps(2);
        Assert.That(Handlers(), Is.EqualTo(before));
    }

    /// <summary>After any keys and clicks, Escape leads back to the menu.</summary>
    [Test]
    public void EscapeLeadsOutAfterAnyKeys([Range(1, 4)] int seed)
    {
        Key[] keys = [Key.W, Key.S, Key.A, Key.D, Key.Enter, Key.Escape, Key.Space, Key.E, Key.MouseLeft, Key.Q];
        var random = new Random(seed);
        Vector2 pointer = default;
        OpenMenu();
        for (int i = 0; i < 40; i++)
        {
            for (int frame = 0; frame < 300; frame++)
            {
                if (random.Next(6) == 0) pointer = new(random.Next(480), random.Next(270));
                Steps(1, random.Next(3) == 0 ? Hands.Holding(pointer, keys[random.Next(keys.Length)]) : Hands.Holding(pointer));
            }
            if (Scene.IsQuitAsked) Scene.Load("MainMenu");
            Scene.IsQuitAsked = false;
            int presses = 0;
            for (; !Scene.IsQuitAsked && Where() is not ("MainMenu" or "Battle" or "Die") && presses < 20; presses++)
            {
                Steps(1, Hands.Holding(pointer, Scene.All<Question>().Count > 0 ? Key.Space : Where() is "Dialog" or "UnlockInfo" ? Key.E : Key.Escape));
                Steps(70, Hands.Holding(pointer));
            }
            Assert.That(presses, Is.LessThan(20), $"in round {i}, on {Where()}");
        }
    }

    /// <summary>Returns the name of the open screen, in the menu or in play.</summary>
    static string? Where() =>
        Scene.Name == "MainMenu" ? MainMenuManager.Instance?.elements.Find(it => it.canvases[0]!.Enabled).name : GameplayUIManager.Inst?.currentActiveelement;

    /// <summary>All entries of a menu, in their order, and where each leads.</summary>
    [TestCase(false, "Continue: Catacombs_Detective", "New story: SelectDifficulty", "Options: options", "Achievements: Achievements", "Credits: credits", "Exit: out",
        TestName = "{m}: in the main menu")]
    [TestCase(true, "Go on: Battle", "Options: options", "To the Lower Light: Save_LowerLight", "Try again: Catacombs_Detective", "Main menu: MainMenu", "Exit: out",
        TestName = "{m}: in a pause")]
    public void EachEntryLeadsWhereItSays(bool isPause, params string[] expected)
    {
        List<string> found = [];
        for (int i = 0; i < found.Count + 1; i++)
        {
            StartAgain();
            OpenMenu();
            TutorialController.enable = false;
            UserProfileController.profile!.story = new()
            {
                caseData = new() { zoneList = new() { chaptersAmount = 4, currentChapter = 1, cacheCurrentZone = "Catacombs_Detective" } },
            };
            if (isPause)
            {
                StoryController.ContinueStory();
                UntilPlayBegins();
                Until(() => CanAct, "he can act");
                Press(Key.Escape);
            }
            else Scene.Load("MainMenu");
            Seconds(1);
            var menu = Selection.Current!.Object.Parent!;
            var entries = menu.AllBelow<Button>();
            if (i >= entries.Count) break;
            entries[i].Select();
            Steps(2);
            string name = entries[i].Object.GetBelow<Label>()!.Text;
            Press(Key.Enter);
            Seconds(0.5);
            if (Scene.All<Question>().Count > 0) Press(Key.Enter);
            Seconds(2.5);
            found.Add($"{name}: {Goal()}");
        }
        Assert.That(found, Is.EqualTo(expected));

        static string? Goal()
        {
            if (Scene.IsQuitAsked) return "out";
            if (Scene.Find<UIOptionsScreen>() != null) return "options";
            if (Scene.Find<UICreditsScreen>() != null) return "credits";
            return Where() is { Length: > 0 } screen ? screen : StoryController.currentStory?.caseData.zoneList.currentZone?.name;
        }
    }
}
