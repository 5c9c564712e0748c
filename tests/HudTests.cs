using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>The play screen, and how the screens of a zone follow each other.</summary>
public sealed class HudTests : FreshWorld
{
    internal static T Hud<T>() where T : Component => Scene.Find<T>()!;

    [TestCase(6, 6, 6, 1, TestName = "{m}: a full cylinder")]
    [TestCase(6, 2, 2, 1, TestName = "{m}: two left of six")]
    [TestCase(6, 0, 0, 1, TestName = "{m}: an empty cylinder")]
    [TestCase(30, 15, 5, 1, TestName = "{m}: half a drum: each picture stands for three")]
    [TestCase(30, 14, 5, 2f / 3, TestName = "{m}: one of three is gone from the last picture")]
    public void CartridgesAreCounted(int magazine, int left, int pictures, float lastOne)
    {
        Play();
        var gun = Hero.rangedWeapon!.parameters;
        gun.magazineSize = magazine;
        gun.currentAmmoCount = left;
        var counter = Hud<RegularAmmoCounter>();
        counter.SetNewAmmo();
        var shown = counter.group.AllBelow<Image>().Where(it => it.Enabled && !it.IsGrey).ToArray();
        Assert.That(shown, Has.Length.EqualTo(pictures));
        Assert.That(counter.digits.Text, Is.EqualTo($"{left}/{magazine}"));
        if (shown.Length > 0) Assert.That(shown.Min(it => it.Rect.Scale.Y), Is.EqualTo(lastOne).Within(0.01f));
    }

    [Test]
    public void PanelsKeepToTheSafeAreaOfTheScreen()
    {
        Canvas.SafeArea = new(new(120, 60), new(1800, 1080));
        Play();
        foreach (var area in (Bounds[])[Hud<UIMindView>().Get<Rect>()!.Area, Hud<WeaponWindowManager>().Get<Rect>()!.Area])
        {
            Assert.That(ClampToSafeArea(area.Min), Is.EqualTo(area.Min));
            Assert.That(ClampToSafeArea(area.Max), Is.EqualTo(area.Max));
        }

        static Vector2 ClampToSafeArea(Vector2 place) => Vector2.Clamp(place, Canvas.SafeArea.Min, Canvas.SafeArea.Max);
    }

    /// <param name="percents">how full the mind is, one after the other</param>
    [TestCase(0, 100)]
    [TestCase(0, 84)]
    [TestCase(3, 50)]
    [TestCase(5, 1)]
    [TestCase(0, 1, 100, TestName = "{m}: from 1 percent back to full")]
    public void ThePictureOfTheMindHasSixLevels(int expected, params int[] percents)
    {
        PlayAlone();
        var stats = Hero.playerStatsManager;
        foreach (int percent in percents)
        {
            stats.AddStatValue(UnitStat.Mind, stats.mindLimit.Value * percent / 100 - stats.mind.Value);
            Steps(100);
        }
        Assert.That(Hud<UIMindView>().curMadnessLevel, Is.EqualTo(expected));
    }

    /// <summary>The edges of the screen redden and the gamepad trembles for a moment, but only when health is lost.</summary>
    [Test]
    public void ABlowIsSeenAndFelt()
    {
        PlayAlone();
        Change(health: -3);
        Assert.That(IsScreenRed);
        Assert.That(Devices.Rumble, Is.Positive);
        Change(health: 3);
        Assert.That(IsScreenRed, Is.False);
        Assert.That(Devices.Rumble, Is.Not.Positive);

        static void Change(float health)
        {
            Seconds(1);
            Hero.playerStatsManager.ChangeHealthValue(health);
            Steps(2);
        }
    }

    static bool IsScreenRed => Hud<UIDangerView>().edges[0].Enabled;

    static void TheScreenStaysClear()
    {
        for (int i = 0; i < 5; i++)
        {
            Steps(1);
            Assert.That(IsScreenRed, Is.False);
        }
    }

    [Test]
    public void AZoneDoesNotBeginWithAWound()
    {
        Play();
        Assert.That(IsScreenRed, Is.False);
        TheScreenStaysClear();
    }

    /// <summary>Clothes take back the health that they gave, which must not redden the screen.</summary>
    [Test]
    public void TakingOffClothesDoesNotLookLikeAWound()
    {
        PlayAlone();
        Give("Good Waistcoat");
        Steps(2);
        var health = Hero.playerStatsManager.health;
        Hero.playerStatsManager.ChangeHealthValue(3);
        Seconds(1);
        float before = health.Value;
        Hero.inventory.DeleteItem(Hero.inventory.allItems.FindIndex(it => it.isOccupied));
        TheScreenStaysClear();
        Assert.That(health.Value, Is.EqualTo(before - 3));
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

    static void Show(string screen)
    {
        GameplayUIManager.Inst!.ShowUIElement(screen);
        Steps(2);
    }

    /// <summary>Several effects of a kind share a sign, which stays until the last of them is over.</summary>
    [Test]
    public void EffectsOfAKindShareOneSign()
    {
        Play();
        var panel = Hud<UIEffectsPanel>();
        int Shown() => panel.Items.Count(it => it.Object.Active);
        var (first, second) = (Effect("Sight+2~8"), Effect("MovementSpeed+1~8"));
        panel.EffectAdd(first);
        panel.EffectAdd(second);
        panel.EffectAdd(GlobalBundles.Get(GlobalEffectName.DagonCurse).GetCopy());
        Assert.That(Shown(), Is.EqualTo(2));

        panel.EffectRemove(first);
        Assert.That(Shown(), Is.EqualTo(2));

        panel.EffectRemove(second);
        Assert.That(Shown(), Is.EqualTo(1));
    }

    [Test]
    public void TheSignOfAParasiteTellsHowLongTheHeroHasToLive()
    {
        Play();
        PlayerManager.Inst!.parasiteMinDeathTime = PlayerManager.Inst.parasiteMaxDeathTime = 1.5f; // minutes
        Hero.SetEffect(GlobalBundles.Get(GlobalEffectName.Parasite).GetCopy(), default);
        Steps(2);
        Assert.That(IsExplained(), Is.False, "not in a fight, where nobody would read it");

        Room.KillAllEnemies();
        Steps(2);
        Assert.That(IsExplained(), "after the fight");

        Steps(20);
        Assert.That(Clock(), Is.EqualTo("1'"));

        Seconds(40);
        Assert.That(Clock(), Is.EqualTo("49\""));

        Seconds(50);
        Assert.That(Hero.isDead);
        Assert.That(Hero.playerStatsManager.reasonDeath.reason, Is.EqualTo(DeathReasons.Parasite));

        static bool IsExplained() => Scene.All<BubbleScreen>().Exists(it => it.Object.Active && it.textView.Text == LocalizationManager.GetText(Texts.ItSitsUnderTheRibs));
        static string Clock() => Hud<UIEffectsPanel>().Items.Single(it => it.isActive).Object.GetBelow<Label>()!.Text;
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

    [Test]
    public void ATapUsesAnItemOfTheBelt()
    {
        Play();
        Hero.inventory.TryAddItem(Pile("AidKit_Small", 2));
        Hero.playerStatsManager.AddStatValue(UnitStat.Health, -5);
        Hands Finger(Vector2 place) => default(Hands) with { Touches = [new(0, place / Canvas.Screen.Size * Camera.Picture)] };
        Steps(2, Finger(Canvas.Screen.Size / 2));
        Steps(2);
        var belt = Hud<UIEquipPanel>();
        Assert.That(belt.equip.Object.Active, Is.False);
        Assert.That(belt.mobile.slots.Count(it => it.Object.Active), Is.EqualTo(1));

        Steps(2, Finger(belt.mobile.slots[0].Get<Rect>()!.Centre));
        Steps(2);
        Assert.That(belt.mobile.slots[0].itemSlot!.item!.count, Is.EqualTo(1));

        Press(Key.W);
        Assert.That(belt.equip.Object.Active);
        Assert.That(belt.mobile.Object.Active, Is.False);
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
