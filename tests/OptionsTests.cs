using LanternsBelow;
using LanternsBelow.Localization;
using LanternsBelow.Options;

/// <summary>Changes on the pages of the options, and what is saved of them.</summary>
public sealed class OptionsTests : FreshWorld
{
    static void OpenOptions()
    {
        MenuTests.OpenMenu();
        MainMenuManager.Instance!.ShowUIElement(MainMenuUI.Options);
    }

    /// <summary>Presses a key until this line is chosen, or the name of this page in the row above all pages.</summary>
    static void PressUntil(Key key, int text)
    {
        string wanted = LocalizationManager.GetText(text);
        for (int presses = 0; Selection.Current?.Object.GetBelow<Label>()?.Text != wanted; presses++)
        {
            Assert.That(presses, Is.LessThan(9), $"{key} leads to {wanted}");
            Press(key);
        }
    }

    static SoundSettingData Heard => SoundSettingController.currentSetting!;
    static SoundSettingData Saved => SaveSystem.GetSettingData().soundSettingdata;

    [TestCase(Key.Enter, 0.9f, TestName = "{m}: a yes saves the change")]
    [TestCase(Key.Space, 1, TestName = "{m}: a no takes the change back")]
    public void WhoLeavesWithChangesIsAsked(Key answer, float expected)
    {
        OpenOptions();
        PressUntil(Key.D, Texts.Sound);
        PressUntil(Key.S, Texts.Music);
        Press(Key.A, Key.A);
        Assert.That(Heard.music, Is.EqualTo(0.9f));
        Assert.That(Saved.music, Is.EqualTo(1));

        Press(Key.Escape, answer, Key.Escape, Key.Escape); // out of the page, where the question comes, and out of the options
        SaveSystem.SaveSettingData(UserProfileController.profile!.setting); // any later save writes the settings too
        Assert.That(Heard.music, Is.EqualTo(expected));
        Assert.That(Saved.music, Is.EqualTo(expected));

        Steps(2);
        Assert.That(Selection.Current?.Object.GetAbove<UIMainMenuScreen>(), Is.Not.Null, "the main menu is open again");
    }

    [Test]
    public void EnterSavesTheChangesAndSpaceResetsThePage()
    {
        OpenOptions();
        PressUntil(Key.D, Texts.Sound);
        PressUntil(Key.S, Texts.Surroundings);
        Press(Key.S, Key.A); // the first key does nothing, since this is the last slider
        Assert.That(Heard.environment, Is.EqualTo(0.95f));
        Assert.That(Saved.environment, Is.EqualTo(1));

        Press(Key.Enter);
        Assert.That(Heard.environment, Is.EqualTo(0.95f));
        Assert.That(Saved.environment, Is.EqualTo(0.95f));

        Press(Key.Space);
        Assert.That(Heard.environment, Is.EqualTo(1));
        Assert.That(Saved.environment, Is.EqualTo(0.95f));
    }

    /// <summary>The page of the brightness lies over the page "Picture" when the player clicks on "Sound".</summary>
    [TestCase(false, "Sound, Picture", TestName = "{m}: in the menu the next page opens at once, and the page below waits")]
    [TestCase(true, "Picture, Sound", TestName = "{m}: in play the upper page is closed first")]
    public void TheTabsLeadFromPageToPage(bool isPlay, string expected)
    {
        if (isPlay)
        {
            Play();
            GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.pauseScreen);
            PressUntil(Key.S, Texts.Options);
            Press(Key.E);
        }
        else OpenOptions();
        var screen = Scene.Find<UIOptionsScreen>()!;
        var sound = screen.tabs.Buttons[2];
        string Open() => screen.options.First(it => it.Object.Active).Object.Name;
        PressUntil(Key.S, Texts.Brightness);
        Press(Key.E);
        sound.Click();
        string first = Open();
        if (isPlay) sound.Click();
        else Press(Key.Escape);
        Assert.That($"{first}, {Open()}", Is.EqualTo(expected));
    }

    [Test]
    public void BrightnessIsSavedWhenTheSoundPageIsChosen()
    {
        OpenOptions();
        PressUntil(Key.D, Texts.Game);
        PressUntil(Key.S, Texts.Brightness);
        Press(Key.E, Key.D);
        float chosen = Scene.Find<UIGammaSettingScreen>()!.brightness.Value / 100;
        Scene.Find<UIOptionsScreen>()!.tabs.Buttons[2].Click();
        Assert.That(GraphicsSettingController.currentSetting!.brightness, Is.EqualTo(chosen));
        Assert.That(SaveSystem.GetSettingData().graphicSettingData.brightness, Is.EqualTo(chosen));
        Assert.That(chosen, Is.Not.EqualTo(new GraphicSettingData().brightness));
    }

    [Test]
    public void NoKeyIsBoundAfterTheOptionsHaveClosed()
    {
        Play();
        GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.pauseScreen);
        PressUntil(Key.S, Texts.Options);
        Press(Key.E);
        PressUntil(Key.D, Texts.Keys);
        Press(Key.S, Key.E); // asks for a new key for the first action
        var action = GlobalInputManager.playerActions.Actions.First(it => !GlobalInputManager.playerActions.isIgnorSettingKeys(it));
        GameplayUIManager.Inst.ShowUIElement(GamePlayUI.pauseScreen); // as when the player closes the window of the program
        Steps(2);
        Press(Key.K);
        Assert.That(action.Bindings, Has.No.Member((Binding)Key.K));
    }

    [Test]
    public void EnterSavesTheNewKeysAndAsksForNone()
    {
        OpenOptions();
        PressUntil(Key.D, Texts.Keys);
        Press(Key.S, Key.E, Key.K); // the first action gets K
        Steps(3);
        Press(Key.Enter);
        var page = Scene.Find<UIInputOptionsWindow>()!;
        Assert.That(UserProfileController.profile!.setting.keyBindings, Is.EqualTo(GlobalInputManager.playerActions.Save()));
        Assert.That(page.fade.Active, Is.False);
    }

    [Test]
    public void TheOptionsDoNotCloseWhileAnActionHasNoKey()
    {
        OpenOptions();
        var keys = GlobalInputManager.playerActions;
        PressUntil(Key.D, Texts.Keys);
        Press(Key.S, Key.E, Key.R); // the first line, the way up, gets R, and nothing reloads any more
        Assert.That(keys.up.Bindings[0], Is.EqualTo((Binding)Key.R));
        Assert.That(keys.isHasUnbindingKey);

        Press(Key.Escape);
        Assert.That(UserProfileController.profile!.setting.keyBindings, Is.Empty, "nothing was saved");

        Press(Key.E);
        Steps(3);
        Press(Key.E, Key.F5, Key.Escape);
        Assert.That(keys.reload.Bindings[0], Is.EqualTo((Binding)Key.F5));
        Assert.That(UserProfileController.profile.setting.keyBindings, Is.EqualTo(keys.Save()));
    }

    [Test]
    public void AnActionThatLostItsKeyGetsItBackAndTheOtherChangesStay()
    {
        OpenOptions();
        var keys = GlobalInputManager.playerActions;
        PressUntil(Key.D, Texts.Keys);
        Press(Key.S, Key.E, Key.F5); // the first line is the way up
        Steps(3);
        Press(Key.S, Key.E, Key.R); // the second line, the way to the left, gets R, and nothing reloads any more
        Steps(3);
        Press(Key.Escape, Key.Escape);
        Steps(3);
        Press(Key.Space); // asks whether to reset all keys
        Seconds(0.5);
        Press(Key.Space); // answers no
        Steps(3);
        Press(Key.Escape);
        Assert.That(keys.up.Bindings[0], Is.EqualTo((Binding)Key.F5));
        Assert.That(keys.left.Bindings[0], Is.EqualTo((Binding)Key.A));
        Assert.That(keys.reload.Bindings[0], Is.EqualTo((Binding)Key.R));
        Assert.That(UserProfileController.profile!.setting.keyBindings, Is.EqualTo(keys.Save()));
    }

    /// <summary>Left and right change a tick, a slider and a list, and do nothing on a line that opens another page.</summary>
    [Test]
    public void LeftAndRightChangeEachLineOfTheOptionsAndLeaveItChosen([Values] bool isPad)
    {
        OpenOptions();
        var screen = Scene.Find<UIOptionsScreen>()!;
        List<string> faults = [];
        int lines = 0;
        foreach (var page in screen.options.Where(it => it is UIOptionLines or UIInputOptionsWindow))
        {
            screen.StartShow();
            screen.OpenOption(page, isDisableOldObject: false);
            Steps(2);
            foreach (var line in ((page as UIOptionLines)?.list ?? page.Get<UIInputOptionsWindow>()!.scroll.Object).AllBelow<Selectable>())
            {
                line.Select();
                Steps(2);
                float first = ValueOf(line);
                float left = Move(Key.Left, Pad.DPadLeft), right = Move(Key.Right, Pad.DPadRight);
                bool isChanged = left != first || right != first, shouldChange = line is Slider or Toggle or DropDown;
                if (isChanged != shouldChange || Selection.Current != line) faults.Add($"{page.Object.Name}, {line.Object.GetBelow<Label>()?.Text}");
                lines++;

                float Move(Key key, Pad button)
                {
                    Steps(1, isPad ? HoldingPad(button) : Hands.Holding(default, key));
                    Steps(2, isPad ? HoldingPad() : default);
                    return ValueOf(line);
                }
            }
        }
        Assert.That(faults, Is.Empty);
        Assert.That(lines, Is.GreaterThan(30));

        static float ValueOf(Selectable line) => line switch { Slider it => it.Value, Toggle it => it.IsOn ? 1 : 0, DropDown it => it.Value, _ => 0 };
    }

    [Test]
    public void AGamepadSwapsItsButtons()
    {
        MenuTests.OpenMenu();
        var keys = GlobalInputManager.playerActions;
        Binding reload = ButtonOf(keys.reload), use = ButtonOf(keys.use);
        Steps(1, HoldingPad(Pad.DPadUp)); // makes the gamepad the device in use
        Steps(1, HoldingPad());
        GlobalInputManager.ListenForRebindAction(keys.reload);
        Steps(1, HoldingPad(use.Pad));
        Assert.That(ButtonOf(keys.reload), Is.EqualTo(use));
        Assert.That(ButtonOf(keys.use), Is.EqualTo(reload));

        static Binding ButtonOf(InputAction action) => action.Bindings.Find(it => it.IsPad);
    }

    [TestCase(Key.E, 0, TestName = "{m}: a size of the window is chosen from the list")]
    [TestCase(Key.Escape, 1, TestName = "{m}: the list is left as it was")]
    public void TheSizeOfTheWindowIsChosenFromAList(Key end, int expected)
    {
        MenuTests.OpenMenu();
        GraphicsSettingController.currentSetting!.TakeResolution(1);
        MainMenuManager.Instance!.ShowUIElement(MainMenuUI.Options);
        PressUntil(Key.S, Texts.SizeOfTheWindow);
        Press(Key.E);
        var list = Scene.Find<DropDown>()!;
        Assert.That(list.IsOpen);
        Assert.That(list.Entries, Has.Count.EqualTo(2));

        Press(Key.W, end);
        Assert.That(list.IsOpen, Is.False);
        Assert.That(list.Value, Is.EqualTo(expected));
        Assert.That(GraphicsSettingController.currentSetting.indexResolution, Is.EqualTo(expected));
        Assert.That(Selection.Current, Is.EqualTo(list));

        Press(Key.Escape, Key.Enter, Key.Escape, Key.Escape); // a yes to the question about the changes, and out of the options
        Assert.That(Selection.Current?.Object.GetAbove<UIMainMenuScreen>(), Is.Not.Null, "the main menu is open again");
    }
}
