namespace LanternsBelow.Options;

/// <summary>The volume sliders, from 0 to 1.</summary>
public sealed class SoundSettingData
{
    public float volume = 0.5f, music = 1, sfx = 1, environment = 1;

    public static SoundSettingData GetDeffultSetting() => new();

    public SoundSettingData Clone() => (SoundSettingData)MemberwiseClone();
}

/// <summary>The present sound options: a copy of those in the profile, which come back if the player leaves without saving.</summary>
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

    /// <summary>Applies the present settings, despite its name.</summary>
    public static void AppendCurrentSetting()
    {
        if (currentSetting != null) OnChangesoundSetting?.Invoke(currentSetting);
    }

    public static void RestoreAndAppendSaveSetting()
    {
        LoadSetting();
        AppendCurrentSetting();
    }

    /// <summary>Sets the sliders to their first values. This is heard at once, but not saved.</summary>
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
