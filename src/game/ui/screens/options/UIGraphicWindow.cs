using LanternsBelow.Options;

namespace LanternsBelow;

/// <summary>The page "Picture". Changes are applied at once.</summary>
public sealed class UIGraphicWindow : UISettingsPage
{
    public DropDown resolutions = null!;
    public DropDownInputHandler resolutionDropDown = null!;

    static GraphicSettingData Setting => GraphicsSettingController.currentSetting!;

    public static UIGraphicWindow Build(SceneObject page, UIGammaSettingScreen gammaScreen)
    {
        var window = new UIGraphicWindow();
        window.BuildLines(page, 72);
        window.buttonsGroup.isE = true; // shows the hint for the key of "Use"
        window.AddTick(Texts.FullScreen, () => Setting.isFullScreen, isOn => Setting.isFullScreen = isOn);
        window.AddTick(Texts.VerticalSync, () => Setting.isVSync, isOn => Setting.isVSync = isOn);
        window.resolutions = window.list.AddDropDownEntry(Texts.SizeOfTheWindow, page);
        window.resolutions.Changed += index => window.Apply(() => Setting.TakeResolution(index), isNew: Setting.indexResolution != index);
        window.resolutionDropDown = DropDownInputHandler.Build(window.resolutions);
        window.resolutions.Opened += () => window.OpenOver(window.resolutionDropDown);
        var brightness = window.list.AddEntry(Texts.Brightness, () =>
        {
            gammaScreen.grapicsWindow = window;
            window.OpenOver(gammaScreen);
        });
        brightness.Object.AddWords("▶", Rect.At(new(1, 0.5f), new(-32, 0), new(28, Font.Text.Capitals)), Tone.Brass);
        window.AddButtons(page);
        return window;
    }

    protected override void ViewCurrentSetting()
    {
        base.ViewCurrentSetting();
        resolutions.Options = [.. GraphicsSettingController.resolutions.Select(it => $"{it.Width}×{it.Height}")];
        resolutions.Value = Setting.indexResolution;
    }

    protected override void TrySetting() => GraphicsSettingController.AppendCurrentSetting();
    protected override void TakeDefaults() => GraphicsSettingController.ResetToDefulSetting();
    protected override void SaveCurrentSetting() => GraphicsSettingController.SaveCurrentSetting();
    protected override void RestoreSaved() => GraphicsSettingController.RestoreAndAppendSaveSetting();

    /// <summary>Saves the changes, and opens another page over this one.</summary>
    void OpenOver(UIOptionTemplate page)
    {
        SaveSetting();
        root.OpenOption(page, isDisableOldObject: false);
    }
}
