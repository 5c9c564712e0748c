using LanternsBelow;
using LanternsBelow.Localization;
using static HudTests;

/// <summary>How the screens of play open, close and follow each other.</summary>
public sealed class PlayScreenTests : FreshWorld
{
    static void Show(string screen)
    {
        GameplayUIManager.Inst!.ShowUIElement(screen);
        Steps(2);
    }

    /// <summary>A key is bound anew while the screen is closed.</summary>
    [Test]
    public void AScreenShowsNewKeysWhenItOpensAgain()
    {
        Play();
        Show(GamePlayUI.helpScreen);
        Assert.That(KeyForTheWayUp(), Is.EqualTo("W"));

        Show(GamePlayUI.battleScreen);
        GlobalInputManager.playerActions.up.Bindings[0] = Key.U;
        Show(GamePlayUI.helpScreen);
        Assert.That(KeyForTheWayUp(), Is.EqualTo("U"));

        static string KeyForTheWayUp() => Scene.All<UIHelpKeyInputItem>().First(it => it.keyTypes[0] == InputActionType.UpMove).keyNames[0].Text;
    }

    [Test]
    public void APauseBeginsWithItsFirstLineChosenEachTime()
    {
        Play();
        Show(GamePlayUI.pauseScreen);
        var goOn = Selection.Current;
        Press(Key.S);
        Show(GamePlayUI.battleScreen);
        Show(GamePlayUI.pauseScreen);
        Assert.That(Selection.Current, Is.SameAs(goOn));
    }

    [TestCase(false, TestName = "{m}: Escape closes a screen and does nothing else")]
    [TestCase(true, TestName = "{m}: B closes a screen and does nothing else")]
    public void WhatClosesAScreenDoesNothingElse(bool isPad)
    {
        var back = isPad ? HoldingPad(Pad.Action2) : Hands.Holding(default, Key.Escape);
        Play();
        foreach (string screen in (string[])[GamePlayUI.pauseScreen, GamePlayUI.helpScreen, GamePlayUI.InfoBoard, GamePlayUI.ItemUnlockBoard])
        {
            GameplayUIManager.Inst!.ShowUIElement(screen);
            Steps(20);
            Assert.That(GameplayUIManager.Inst.currentActiveelement, Is.EqualTo(screen));
            Assert.That(CanAct, Is.False);

            Steps(1, back);
            Assert.That(GameplayUIManager.Inst.currentActiveelement, Is.EqualTo(GamePlayUI.battleScreen), screen);
            Assert.That(CanAct, Is.False, screen);

            Steps(10, back); // it is still held
            Assert.That(GameplayUIManager.Inst.currentActiveelement, Is.EqualTo(GamePlayUI.battleScreen), screen);
            Assert.That(CanAct, screen);
            Assert.That(Time.Scale, Is.EqualTo(1), screen);
            Steps(2);
        }
    }

    [Test]
    public void AClickOnTheHintForTheWayBackLeavesAScreen()
    {
        Play();
        UnitPlayer.debugInvulnerability = true; // the fight goes on behind some screens
        Leave(GameplayUIManager.Inst!.ShowUIElement, () => GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.battleScreen, GamePlayUI.pauseScreen,
            GamePlayUI.helpScreen, GamePlayUI.InfoBoard,
            GamePlayUI.ItemUnlockBoard, GamePlayUI.UnlockInfo, GamePlayUI.UnlockHero, GamePlayUI.inventoryWindow, GamePlayUI.miniMapScreen, GamePlayUI.Storage);
        Game.state = GameState.Play;
        Scene.Load("MainMenu");
        Seconds(1);
        var home = Selection.Current;
        Leave(MainMenuManager.Instance!.ShowUIElement, () => Selection.Current == home, MainMenuUI.SelectDifficulty, MainMenuUI.Options, MainMenuUI.Achievements);

        static void Leave(Action<string> show, Func<bool> isLeft, params string[] screens)
        {
            foreach (string screen in screens)
            {
                show(screen);
                Steps(70); // screens that open by themselves take no keys for a second
                var hints = UIDescriptionInputPanel.instance!.contentList.AllBelow<UIDescriptionInputKey>();
                var hint = hints.Find(it => it.descriptionKey!.padKey == ActionDescriptionInputType.Back) ?? hints[^1];
                var place = hint.Get<Rect>()!.Centre;
                Click(place);
                Steps(70, MouseAt(place));
                Assert.That(isLeft(), screen);
            }
        }
    }

    [Test]
    public void ScreensOfPlayLeaveNoHandlerBehind()
    {
        Play();
        var ui = GameplayUIManager.Inst!;
        ShowAll(1); // some screens build their pages when they are first shown
        int before = Handlers();
        ShowAll(30);
        Assert.That(Handlers(), Is.EqualTo(before));
        Assert.That(CountHandlers(GlobalInputManager.interfaceActions, typeof(InterfaceActionsKeys)), Is.EqualTo(0), "in a fight no screen hears a key");
        Assert.That(CountHandlers(GlobalInputManager.playerActions, typeof(PlayerActionKey)), Is.EqualTo(0));

        void ShowAll(int times)
        {
            for (int i = 0; i < times; i++)
                foreach (var screen in ui.elements.ToArray())
                    if (screen.name != GamePlayUI.dialogWindow) ui.ShowUIElement(screen.name);
            ui.ShowUIElement(GamePlayUI.battleScreen);
            Steps(5);
        }

        static int Handlers() =>
            new object[] { GlobalInputManager.interfaceActions, GamePlayInputHandler.Inst!, Hero.playerStatsManager.health, Hero.inventory,
                Hero.effectsManager }.Sum(it => CountHandlers(it, it.GetType()))
            + new[] { typeof(GlobalInputManager), typeof(EventSystemSelectController), typeof(LocalizationManager), typeof(UIInfoBoardItem) }.Sum(it => CountHandlers(null, it));
    }

    /// <summary>The Register lists all writings that can be found. It names the place of one only after a hero has been there.</summary>
    [Test]
    public void TheRegisterNamesAPlaceOnceAHeroHasBeenThere()
    {
        Play();
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.InfoBoard);
        var board = Hud<UIInfoBoard>();
        string Read(string item)
        {
            board.SelectItem(Array.Find(board.items, it => it.item.Id == item)!);
            return board.infoWindow.story.Text;
        }
        string churchyard = LocalizationManager.GetText(Texts.NobodysChurchyard);
        Assert.That(Read("Order of Service"), Does.Not.Contain(churchyard));

        ZonesDatabase.UnlockZone(ZonesManager.GetDatabaseOfHero(HeroType.Detective).zonesResources[1]);
        Assert.That(Read("Order of Service"), Does.Contain(churchyard));
        Assert.That(Read("Blessings of Dagon"), Does.Not.Contain(churchyard));
    }

    [Test]
    public void TheHelpPlaysAllItsExamplesWhileTheGameStands()
    {
        Play();
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.helpScreen);
        var words = Hud<UIHelpActs>().acts.Select(it => it.Words).ToArray();
        HashSet<Label> lit = [];
        for (int i = 0; i < 600; i++)
        {
            Steps(1);
            lit.UnionWith(words.Where(it => it.Colour == Tone.Chosen));
        }
        Assert.That(lit, Has.Count.EqualTo(words.Length));
        Assert.That(Time.Scale, Is.EqualTo(0));
    }

    /// <summary>Notices open by themselves, also in a fight. Left out are the map, which leaves the world running, and the hub's boards, where nobody fights.</summary>
    [Test]
    public void NoScreenTakesTheInputWhileTheFightGoesOn()
    {
        Play();
        List<string> deadly = []; // screens behind which the hero can be hurt, and not defend himself
        foreach (string screen in GameplayUIManager.Inst!.elements.Select(it => it.name)
            .Except([GamePlayUI.battleScreen, GamePlayUI.dieScreen, GamePlayUI.miniMapScreen, GamePlayUI.InfoBoard, GamePlayUI.ItemUnlockBoard]).ToArray())
        {
            GameplayUIManager.Inst.ShowUIElement(screen);
            Steps(3);
            if (!CanAct && Time.Scale > 0) deadly.Add(screen);
            UIGameCommonButtons.ReturnToButtleScreen();
            Steps(5);
        }
        Assert.That(deadly, Is.Empty);
    }

    /// <summary>The input may be enabled while the page is open, as at the end of a walk through a door.</summary>
    [Test]
    public void TheKeyThatClosesAPageOpensNoOther()
    {
        Play();
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.helpScreen);
        GamePlayStateManager.Inst!.EnableInput();
        Steps(5);
        Steps(4, Hands.Holding(default, Key.Escape));
        Steps(5);
        Assert.That(GameplayUIManager.Inst.currentActiveelement, Is.EqualTo(GamePlayUI.battleScreen));
        Assert.That(CanAct);
    }

    [Test]
    public void AfterDeathTheStoryBeginsAgainAlsoIfThePlayerPressesTheButtonManyTimes([Values] bool isHasty)
    {
        Play();
        Hero.Die();
        Until(() => GameplayUIManager.Inst!.currentActiveelement == GamePlayUI.dieScreen, "the death screen opens");
        var dead = Hero;
        if (isHasty)
        {
            for (int i = 0; i < 90; i++) Steps(1, i % 12 == 0 ? Hands.Holding(default, Key.Enter) : default);
            Assert.That(dead.Exists(), Is.False, "the old scene has ended");
        }
        else
        {
            Seconds(2.5);
            Press(Key.Enter);
        }
        UntilPlayBegins();
        Assert.That(PlayerManager.instancePlayer, Is.Not.Null.And.Not.SameAs(dead));
    }
}
