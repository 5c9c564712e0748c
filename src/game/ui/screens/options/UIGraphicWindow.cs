using LanternsBelow.Options;

namespace LanternsBelow;

/// <summary>How the game fills the screen. Whatever is changed can be seen at once.</summary>
public sealed class UIGraphicWindow : UISettingsPage
{
    public Toggle fullscrenActive = null!, VSyncActive = null!;
    public Stepper resolutions = null!;

    static GraphicSettingData Setting => GraphicsSettingController.currentSetting!;

    public static UIGraphicWindow Build(SceneObject page, UIGammaSettingScreen gammaScreen)
    {
        var window = new UIGraphicWindow();
        window.BuildLines(page, 72);
        window.buttonsGroup.isE = true;
        window.fullscrenActive = window.list.AddTickEntry(630);
        window.VSyncActive = window.list.AddTickEntry(631);
        window.fullscrenActive.Changed += isOn => window.Apply(() => Setting.isFullScreen = isOn, Setting.isFullScreen != isOn);
        window.VSyncActive.Changed += isOn => window.Apply(() => Setting.isVSync = isOn, Setting.isVSync != isOn);
        window.resolutions = Stepper.Build(window.list, 632, index => GraphicsSettingController.resolutions[index] is var it ? $"{it.Width}×{it.Height}" : "",
            index => window.Apply(() => (Setting.indexResolution, Setting.screenWidth, Setting.screenHeight) = (index, GraphicsSettingController.resolutions[index].Width, GraphicsSettingController.resolutions[index].Height), true));
        window.list.AddEntry(633, () => window.root.OpenOption(gammaScreen, false));
        window.AddButtons(page);
        return window;
    }

    protected override void ViewCurrentSetting()
    {
        (fullscrenActive.IsOn, VSyncActive.IsOn) = (Setting.isFullScreen, Setting.isVSync);
        int count = GraphicsSettingController.resolutions.Count;
        resolutions.Show(Math.Clamp(Setting.indexResolution, 0, count - 1), count);
    }

    protected override void TakeDefaults() => GraphicsSettingController.ResetToDefulSetting();
    protected override void SaveCurrentSetting() => GraphicsSettingController.SaveCurrentSetting();
    protected override void RestoreSaved() => GraphicsSettingController.RestoreAndAppendSaveSetting();

    void Apply(Action change, bool isNew)
    {
        if (!isNew) return;
        change();
        GraphicsSettingController.AppendCurrentSetting();
        SetSaveChanges(false);
    }
}
