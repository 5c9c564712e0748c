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

/// <summary>Brightness, set by two lanterns in the dark. It is kept when the player goes back.</summary>
public sealed class UIGammaSettingScreen : UIOptionLines
{
    const float SLIDER_STEP = 5;

    public Slider brightness = null!;

    public static UIGammaSettingScreen Build(SceneObject page)
    {
        var screen = new UIGammaSettingScreen();
        var cover = page.AddImage("Cover", null, Panels.Pixels(6, 32, 348, 152));
        cover.Colour = Tone.Lacquer;
        screen.BuildLines(page);
        screen.brightness = screen.list.AddSliderEntry(633);
        screen.brightness.Step = SLIDER_STEP;
        screen.brightness.Changed += value =>
        {
            if (GraphicsSettingController.currentSetting is not { } setting || setting.brightness == value / 100) return;
            setting.brightness = value / 100;
            GraphicsSettingController.SetCurrentBrightness();
        };
        for (int i = 0; i < 2; i++)
        {
            page.AddImage("Night", null, Panels.Pixels(96 + 96 * i, 72, 72, 56)).Colour = Colour.Black;
            var lantern = page.AddImage("Lantern", Sheet.Load("interface/front").Sprites["lantern"], Panels.Pixels(120 + 96 * i, 82, 24, 36));
            lantern.Colour = i == 0 ? new(0.11f, 0.11f, 0.12f) : new(0.035f, 0.035f, 0.04f);
        }
        var words = page.AddWords(634, Panels.Pixels(30, 140, 300, 19), Tone.Second);
        words.Align = new(0.5f, 1);
        return screen;
    }

    public override void Show()
    {
        brightness.Value = GraphicsSettingController.currentSetting!.brightness * 100;
        base.Show();
    }

    public override void CloseCurrentOption()
    {
        GraphicsSettingController.SaveCurrentSetting();
        base.CloseCurrentOption();
    }
}
