using LanternsBelow.Options;

namespace LanternsBelow;

/// <summary>The page "Sound".</summary>
public sealed class UISoundWindow : UISettingsPage
{
    const float sliderStep = 5;

    static SoundSettingData Setting => SoundSettingController.currentSetting!;

    public static UISoundWindow Build(SceneObject page)
    {
        var window = new UISoundWindow();
        window.BuildLines(page);
        window.AddSlider(Texts.Everything, sliderStep, () => Setting.volume, value => Setting.volume = value);
        window.AddSlider(Texts.Music, sliderStep, () => Setting.music, value => Setting.music = value);
        window.AddSlider(Texts.EffectsLoudness, sliderStep, () => Setting.sfx, value => Setting.sfx = value);
        window.AddSlider(Texts.Surroundings, sliderStep, () => Setting.environment, value => Setting.environment = value);
        window.AddButtons(page);
        return window;
    }

    /// <summary>Tells whether the page can be left. On phones, the changes are saved without a question.</summary>
    public override bool IsCanHide()
    {
        if (CurrentPlatformTypeHelper.isMobile && isNotSaveChanges) SaveSetting();
        return base.IsCanHide();
    }

    protected override void TrySetting() => SoundSettingController.AppendCurrentSetting();
    protected override void TakeDefaults() => SoundSettingController.ResetToDefulSetting();
    protected override void SaveCurrentSetting() => SoundSettingController.SaveCurrentSetting();
    protected override void RestoreSaved() => SoundSettingController.RestoreAndAppendSaveSetting();
}
