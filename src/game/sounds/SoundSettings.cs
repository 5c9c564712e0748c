namespace LanternsBelow.Options;

/// <summary>The volume sliders, from 0 to 1.</summary>
public sealed class SoundSettingData
{
    public float volume = 0.5f, music = 1, sfx = 1, environment = 1;

    public static SoundSettingData GetDeffultSetting() => new();

    public SoundSettingData Clone() => (SoundSettingData)MemberwiseClone();
}

/// <summary>The sound options in force: a copy of the profile's record, so that leaving without saving can bring that one back.</summary>
public static class SoundSettingController
{
    static bool isInit;

    public static event Action<SoundSettingData>? OnChangesoundSetting;

    public static SoundSettingData? currentSetting { get; private set; }

    public static void Initialize()
    {
        if (isInit) return;
        isInit = true;
        RestoreAndAppendSaveSetting();
    }

    public static void LoadSetting() => currentSetting = UserProfileController.profile?.setting.soundSettingdata.Clone();

    public static void AppendCurrentSetting()
    {
        if (currentSetting != null) OnChangesoundSetting?.Invoke(currentSetting);
    }

    public static void RestoreAndAppendSaveSetting()
    {
        LoadSetting();
        AppendCurrentSetting();
    }

    /// <summary>Puts the sliders back to where they were at first: heard at once, but not saved.</summary>
    public static void ResetToDefulSetting()
    {
        currentSetting = SoundSettingData.GetDeffultSetting();
        AppendCurrentSetting();
    }

    public static void SaveCurrentSetting()
    {
        if (currentSetting == null || UserProfileController.profile is not { } profile) return;
        profile.setting.soundSettingdata = currentSetting.Clone();
        SaveSystem.SaveSettingData(profile.setting);
    }
}
