using LanternsBelow;

/// <summary>The game on a touch screen, without keys and mouse.</summary>
public sealed class TouchTests : FreshWorld
{
    /// <summary>The sticks and buttons that are drawn on the screen.</summary>
    static TouchButtonSpelManager Glass => Scene.Find<TouchButtonSpelManager>()!;

    static Hands Fingers(params (int Finger, Vector2 Place)[] touches) =>
        new() { Pad = new() { IsThere = true }, Touches = [.. touches.Select(it => new Touch(it.Finger, it.Place / Canvas.Screen.Size * Camera.Picture))] };

    static void PlayWithFingers(HeroType hero = HeroType.Detective)
    {
        HeroTests.PlayAs(hero);
        Steps(2, Fingers((0, Canvas.Screen.Size / 2)));
        Steps(2, Fingers());
    }

    /// <param name="between">the events between two frames: + a finger touches, - it leaves</param>
    /// <param name="frames">how many fingers there are in the frames that follow</param>
    [TestCase("+-", "10", TestName = "{m}: A tap shorter than a frame is seen for one frame")]
    [TestCase("+-+", "21", TestName = "{m}: Two quick taps are two fingers")]
    [TestCase("+", "111", TestName = "{m}: A finger that lies still is still there")]
    public void NoTapIsLost(string between, string frames)
    {
        var fingers = new FingerChanges();
        foreach (char change in between)
            if (change == '+') fingers.Down(7, default);
            else fingers.Up(7);
        Assert.That(string.Concat(frames.Select(_ => fingers.Next()?.Length ?? 0)), Is.EqualTo(frames));
    }

    [Test]
    public void TwoFingersWalkAndShootWhileAThirdOpensTheInventory()
    {
        PlayWithFingers();
        var from = Hero.Position;
        int cartridges = Hero.rangedWeapon!.parameters.currentAmmoCount;
        Vector2 left = Glass.moveStick.rest, right = Glass.shootStick.rest, push = new(70, -70);
        Steps(1, Fingers((0, left), (1, right)));
        Seconds(0.5, Fingers((0, left - push), (1, right + push)));
        Assert.That(Hero.Position.X, Is.LessThan(from.X - 0.5f));
        Assert.That(Hero.Position.Y, Is.GreaterThan(from.Y + 0.5f));
        Assert.That(Hero.rangedWeapon.parameters.currentAmmoCount, Is.LessThan(cartridges));
        Assert.That(Devices.Current, Is.EqualTo(Device.Touch));

        var pockets = Glass.ButtonOf(GlobalInputManager.playerActions.inventory)!.Get<Rect>()!.Centre;
        Steps(2, Fingers((0, left - push), (1, right + push), (2, pockets)));
        Steps(40, Fingers((0, left - push), (1, right + push)));
        Assert.That(GameplayUIManager.Inst!.currentActiveelement, Is.EqualTo(GamePlayUI.inventoryWindow), "the first two fingers touch nothing on the new screen");
        Assert.That(Devices.Current, Is.EqualTo(Device.Touch));
    }

    [TestCase(0f, false, TestName = "{m}: a finger that stays casts it where she looks")]
    [TestCase(0.5f, true, TestName = "{m}: a finger that is drawn down casts it down")]
    public void ADrawnFingerAimsASpell(float tiles, bool isAimed)
    {
        PlayWithFingers(HeroType.Witch);
        Hero.faceDirection = Direction4.Left;
        var from = Hero.Position;
        var button = Glass.ButtonOf(GlobalInputManager.playerActions.spell2)!.Get<Rect>()!.Centre;
        Steps(2, Fingers((0, button)));
        Steps(3, Fingers((0, button + new Vector2(0, -128 * tiles))));
        Assert.That(Hero.Position, Is.EqualTo(from), "the spell is cast when the finger leaves the button");

        Seconds(1.5, Fingers());
        var way = Hero.Position - from;
        Assert.That(way.Length(), Is.GreaterThan(0.5f));

        bool isUpright = MathF.Abs(way.Y) > MathF.Abs(way.X);
        Assert.That(isUpright, Is.EqualTo(isAimed));
    }

    [Test]
    public void ALayoutIsKeptUnlessItIsDamaged()
    {
        var layout = TouchBattleScreenSettingItem.defaultSetting;
        layout.spell2.position = new(50, 60);
        layout.spell2.size = 130;
        TouchBattleScreenSettingItem.SaveSetting(layout);
        var kept = TouchBattleScreenSettingItem.LoadSetting().spell2;
        Assert.That(kept.position, Is.EqualTo(new Vector2(50, 60)));
        Assert.That(kept.size, Is.EqualTo(130));
        Preferences.SetString(TouchBattleScreenSettingItem.saveKey, "{\"spell1\":{}}");
        Assert.That(TouchBattleScreenSettingItem.LoadSetting().use.position, Is.EqualTo(TouchBattleScreenSettingItem.defaultSetting.use.position));
    }

    /// <summary>The description of a difficulty is shown only while it is chosen.</summary>
    [Test]
    public void TheFirstTapDescribesADifficultyAndTheSecondChoosesIt()
    {
        MenuTests.OpenMenu();
        MainMenuManager.Instance!.ShowUIElement(MainMenuUI.SelectDifficulty);
        Steps(2, Fingers());
        var hard = Scene.Find<UISelectDifficultyScreen>()!.difficultyTypesItem[^1];
        TapHard();
        Assert.That(Selection.Current, Is.SameAs(hard));
        Assert.That(UISelectDifficultyScreen.currentSelectDifficulty, Is.EqualTo(GameDifficultyType.Hard));

        TapHard();
        Assert.That(Selection.Current, Is.Not.SameAs(hard), "another screen is open");

        void TapHard()
        {
            Steps(3, Fingers((0, hard.Get<Rect>()!.Centre)));
            Seconds(1.5, Fingers());
        }
    }

    /// <summary>Opens a page of the options during play.</summary>
    static T Open<T>() where T : UIOptionTemplate
    {
        PlayWithFingers();
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.pauseScreen);
        var options = Scene.Find<UIPause>()!.options;
        options.Object.Active = true;
        options.StartShow();
        var page = options.Object.GetBelow<T>(inactiveToo: true)!;
        options.OpenOption(page);
        Steps(2, Fingers());
        return page;
    }

    [Test]
    public void ATapEndsTheQuestionForANewKey()
    {
        var page = Open<UIInputOptionsWindow>();
        page.Object.AllBelow<OptionInputItem>()[0].Get<Button>()!.Click();
        Steps(2, Fingers());
        Assert.That(page.fade.Active);
        TapBack();
        Assert.That(page.fade.Active, Is.False);
        Assert.That(page.buttons.Active);
    }

    [Test]
    public void OneTapLeadsOutOfTheOptions()
    {
        var page = Open<UILanguageOptionWindow>();
        TapBack();
        Assert.That(page.root.Object.Active, Is.False);
    }

    [Test]
    public void AMessageDoesNotCoverTheSignOfTheWeapon()
    {
        PlayWithFingers(HeroType.Witch);
        GameUIMessages.DisplayText("There is not nearly enough energy left for that.", Colour.White);
        Steps(2, Fingers());
        var message = Scene.All<BubbleScreen>().Find(it => it.Object.Active)!;
        Assert.That(message.Area.Overlaps(GameplayUIView.Inst!.screen.weaponWindowManager.Get<Rect>()!.Area), Is.False);
    }

    /// <summary>The hints for keys alone are not seen, and leave no gap.</summary>
    [Test]
    public void TheWayOutOfThePauseStandsInTheCorner()
    {
        PlayWithFingers();
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.pauseScreen);
        Steps(3, Fingers());
        var hints = UIDescriptionInputPanel.instance!.contentList.AllBelow<UIDescriptionInputKey>();
        var back = hints.Find(it => it.descriptionKey?.key == ActionDescriptionInputType.Back)!.Object.Parent!.Get<Rect>()!;
        Assert.That(back.Area.Max.X, Is.EqualTo(Canvas.Screen.Max.X + UIDescriptionInputPanel.Corner.X).Within(1));
    }

    /// <summary>Taps on the hint that leads out of a screen.</summary>
    static void TapBack()
    {
        var back = UIDescriptionInputPanel.instance!.contentList.AllBelow<UIDescriptionInputKey>()[^1].Get<Rect>()!.Centre;
        Steps(2, Fingers((0, back)));
        Steps(3, Fingers());
    }

    [Test]
    public void AControlCanBeMovedAndEnlargedInTheOptions()
    {
        var page = Open<UITouchOptionConfigManager>();
        var control = page.Object.AllBelow<UITouchSettingElement>().Find(it => it.setting.position == TouchBattleScreenSettingItem.defaultSetting.spell1.position)!;
        var from = control.Get<Rect>()!.Centre;
        Steps(2, Fingers((0, from)));
        Steps(2, Fingers((0, from + new Vector2(-192, 108))));
        Steps(2, Fingers());
        page.size.Value = 140;
        page.applyButton.Click();
        var kept = TouchBattleScreenSettingItem.LoadSetting().spell1;
        Assert.That(Vector2.Distance(kept.position, TouchBattleScreenSettingItem.defaultSetting.spell1.position + new Vector2(-10, 10)), Is.LessThan(0.5f));
        Assert.That(kept.size, Is.EqualTo(140));
        Assert.That(Glass.spells[0].Get<Rect>()!.Scale.X, Is.EqualTo(1.4f), "the controls of play change at once");
    }
}
