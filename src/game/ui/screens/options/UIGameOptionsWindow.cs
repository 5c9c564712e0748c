namespace LanternsBelow;

/// <summary>The page "Game": all options that fit on no other page.</summary>
public sealed class UIGameOptionsWindow : UIOptionLines
{
    SceneObject touchLine = null!; // shown only on touch screens
    SceneObject cloudLine = null!; // shown only if the player has set up a cloud for his saves

    bool isInPlay;

    public static UIGameOptionsWindow Build(SceneObject page, UIGammaSettingScreen gammaScreen, UIControlsView controls, UITouchOptionConfigManager touch,
        bool isOptionInGameplay)
    {
        var window = new UIGameOptionsWindow { isInPlay = isOptionInGameplay };
        window.BuildLines(page, 72);
        window.buttonsGroup.isE = window.buttonsGroup.isEnterToo = true;
        window.list.AddEntry(Texts.Controls, () => window.root.OpenOption(controls, isDisableOldObject: true));
        window.touchLine = window.list.AddEntry(Texts.ControlsForFingers, () => window.root.OpenOption(touch, isDisableOldObject: true)).Object;
        window.list.AddEntry(Texts.Brightness, () =>
        {
            gammaScreen.grapicsWindow = null; // so the page for the brightness saves it by itself
            window.root.OpenOption(gammaScreen, isDisableOldObject: false);
        });
        window.cloudLine = window.list.AddEntry(Texts.StoriesKeptElsewhere, window.LoadFromCloud).Object;
        if (!isOptionInGameplay) window.list.AddEntry(Texts.ForgetEverything, () => window.root.popup.Ask(Texts.ForgetAllHeroesChapters, isYes =>
        {
            if (isYes) ResetSave();
            else window.CloseCurrentOption(); // closes the question, so that the popup, which closes the top page after an answer, closes this one too
        }, isFinal: true));
        if (ContactButtons.HasAddress && !isOptionInGameplay) window.list.AddEntry(Texts.WriteToUs, page.Add<ContactButtons>().SenAmail);
        return window;
    }

    protected override void Frame()
    {
        touchLine.Active = GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch;
        cloudLine.Active = !isInPlay && CloudSaveManager.cloud != null;
    }

    /// <summary>Offers a story from the cloud that was played longer, or says that there is none.</summary>
    void LoadFromCloud()
    {
        if (CloudSaveManager.isHaveSave)
            UIICloudChecker.TryLoadFile(Texts.LongerStoryIsKeptElsewhere, (words, answered) => root.popup.Ask(words, answered, isFinal: true));
        else root.popup.Ask(Texts.LongestStoryIsAlreadyHere, _ => { }, isNotice: true);
    }

    /// <summary>Deletes all progress except the settings, and loads the menu anew.</summary>
    static void ResetSave()
    {
        SaveSystem.ResetGlobalAndUserProgress();
        TutorialController.ForgetSeen(); // the next player may need the help
        SceneLoader.LoadMainMenu();
    }
}

/// <summary>All actions on one page, with the keys or buttons of the present device.</summary>
public sealed class UIControlsView : UIOptionLines
{
    public static UIControlsView Build(SceneObject page)
    {
        var grid = page.AddElement("Controls", Panels.Pixels(14, 38, 332, 144));
        grid.Add(new Grid { Cell = new(440, 52), Spacing = new(4, 8), Columns = 3 });
        var view = new UIControlsView();
        view.BuildLines(page, grid);
        return view;
    }

    public override void Show()
    {
        Fill();
        base.Show();
    }

    /// <summary>Lists the actions anew each time, since the keys and the hero may have changed.</summary>
    void Fill()
    {
        foreach (var old in list.Children.ToArray()) old.Destroy();
        Add(Texts.Walk, InputActionType.UpMove, InputActionType.LeftMove, InputActionType.DownMove, InputActionType.RightMove);
        Add(Texts.AimAndAttack, InputActionType.UpShoot, InputActionType.LeftShoot, InputActionType.DownShoot, InputActionType.RightShoot);
        if (StoryController.currentStory is { heroType: var hero })
            foreach (int i in UITutorialSwitcher.ReadingOrder(hero)) Add(UITutorialSwitcher.AbilitiesOf(hero)[i].Name, InputActionType.Ability1 + i);
        else
            foreach (var ability in (InputActionType[])[InputActionType.Ability1, InputActionType.Ability2, InputActionType.Ability3]) AddAction(ability);
        Add(Texts.Belt, InputActionType.Belt1, InputActionType.Belt2, InputActionType.Belt3, InputActionType.Belt4);
        InputActionType[] others = [InputActionType.Reload, InputActionType.Use, InputActionType.SwapWeapon, InputActionType.Inventory, InputActionType.Map];
        InputActionType[] withoutTouch = [InputActionType.ZoomIn, InputActionType.ZoomOut, InputActionType.Help]; // touch screens have no control for these
        foreach (var action in others) AddAction(action);
        if (GlobalInputManager.currentInputDeviceType != InputDeviceType.Touch)
            foreach (var action in withoutTouch) AddAction(action);
        AddAction(InputActionType.Escape);

        void AddAction(InputActionType action) => Add(LocalizationInterface.GetLocIdActionInputName(action.ToString()), action);
        void Add(int words, params InputActionType[] keys) => UIHelpKeyInputItem.Build(list, words, keys);
    }
}
