namespace LanternsBelow;

/// <summary>What belongs to no other page.</summary>
public sealed class UIGameOptionsWindow : UIOptionLines
{
    public static UIGameOptionsWindow Build(SceneObject page, UIGammaSettingScreen gammaScreen, UIControlsView controls, bool isOptionInGameplay)
    {
        var window = new UIGameOptionsWindow();
        window.BuildLines(page, 72);
        window.buttonsGroup.isEnter = true;
        window.list.AddEntry(635, () => window.root.OpenOption(controls, true));
        window.list.AddEntry(633, () =>
        {
            gammaScreen.grapicsWindow = null;
            window.root.OpenOption(gammaScreen, false);
        });
        if (!isOptionInGameplay) window.list.AddEntry(638, () => UIICloudChecker.CheckSave(window.root.popup));
        if (!isOptionInGameplay) window.list.AddEntry(636, () => window.root.popup.Ask(637, isYes => { if (isYes) ResetSave(); }));
        if (ContactButtons.HasAddress && !isOptionInGameplay) window.list.AddEntry(698, page.Add<ContactButtons>().SenAmail);
        return window;
    }

    /// <summary>The menu begins anew, with nothing but the settings.</summary>
    static void ResetSave()
    {
        SaveSystem.ResetGlobalAndUserProgress();
        SceneLoader.LoadMainMenu();
    }
}

/// <summary>All actions on one page, with the keys or buttons of the device in the player's hands.</summary>
public sealed class UIControlsView : UIOptionTemplate
{
    public SceneObject grid = null!;
    public DesciptionKey backButtonDescription = new(ActionDescriptionInputType.Back, 7);

    public static UIControlsView Build(SceneObject page)
    {
        var grid = page.AddElement("Controls", Panels.Pixels(14, 38, 332, 144));
        grid.Add(new Grid { Cell = new(440, 52), Spacing = new(4, 8), Columns = 3 });
        return page.Add(new UIControlsView { grid = grid });
    }

    public override void Show()
    {
        Object.Active = true;
        Hide(false);
        UIDescriptionInputPanel.instance?.ShowDescriptionsKey(backButtonDescription);
        Keys.OnBack += CloseCurrentOption;
        GlobalInputManager.OnChangeInputDevice += Fill;
        Fill(GlobalInputManager.currentInputDeviceType);
    }

    public override void Hide(bool isDisableOject)
    {
        UIDescriptionInputPanel.instance?.HideDescriptions(backButtonDescription);
        Keys.OnBack -= CloseCurrentOption;
        GlobalInputManager.OnChangeInputDevice -= Fill;
        if (isDisableOject) Object.Active = false;
    }

    protected override void Destroyed() => Hide(false);

    void Fill(InputDeviceType device)
    {
        foreach (var old in grid.Children.ToArray()) old.Destroy();
        var keys = GlobalInputManager.playerActions;
        foreach (var action in keys.Actions)
        {
            if (keys.isIgnorSettingKeys(action) && action != keys.escape) continue;
            var row = grid.AddElement(action.Name, new() { Size = new(440, 52) });
            row.Add(new Row { Spacing = 16, Align = new(0, 0.5f) });
            row.AddKeyCap(new(), InputActionKeyName.GetCap(device, action));
            row.AddWords(LocalizationInterface.GetLocIdActionInputName(action.Name), new() { Size = new(0, Font.Text.Capitals), FitsWidth = true }, Tone.Second);
        }
    }
}
