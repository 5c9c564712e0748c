using LanternsBelow.Options;

namespace LanternsBelow;

/// <summary>Four sliders, heard while they move.</summary>
public sealed class UISoundWindow : UISettingsPage
{
    const float sliderStep = 5;

    public Slider volume = null!, music = null!, sfx = null!, environment = null!;

    static SoundSettingData Setting => SoundSettingController.currentSetting!;

    public static UISoundWindow Build(SceneObject page)
    {
        var window = new UISoundWindow();
        window.BuildLines(page);
        window.buttonsGroup.isEnter = true;
        Slider Add(int name, Func<float> get, Action<float> set)
        {
            var slider = window.list.AddSliderEntry(name);
            slider.Step = sliderStep;
            slider.Changed += value =>
            {
                if (MathF.Round(get() * 100) == value) return;
                set(value / 100);
                SoundSettingController.AppendCurrentSetting();
                window.SetSaveChanges(false);
            };
            return slider;
        }

        window.volume = Add(Texts.Everything, () => Setting.volume, value => Setting.volume = value);
        window.music = Add(Texts.Music, () => Setting.music, value => Setting.music = value);
        window.sfx = Add(Texts.EffectsLoudness, () => Setting.sfx, value => Setting.sfx = value);
        window.environment = Add(Texts.Surroundings, () => Setting.environment, value => Setting.environment = value);
        window.AddButtons(page);
        return window;
    }

    /// <summary>Tells whether the player may go. Who taps his way out of a phone's options is not asked: his changes are kept.</summary>
    public override bool IsCanHide()
    {
        if (CurrentPlatformTypeHelper.isMobile && isNotSaveChanges) SaveSetting();
        return base.IsCanHide();
    }

    protected override void ViewCurrentSetting()
    {
        volume.Value = Setting.volume * 100;
        music.Value = Setting.music * 100;
        sfx.Value = Setting.sfx * 100;
        environment.Value = Setting.environment * 100;
    }

    protected override void TakeDefaults() => SoundSettingController.ResetToDefulSetting();
    protected override void SaveCurrentSetting() => SoundSettingController.SaveCurrentSetting();
    protected override void RestoreSaved() => SoundSettingController.RestoreAndAppendSaveSetting();
}
