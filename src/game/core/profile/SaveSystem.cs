namespace LanternsBelow;

/// <summary>Reads and writes the profile: settings, progress over all stories, and the running story, each as one file.</summary>
public static class SaveSystem
{
    /// <summary>No honest save comes near it.</summary>
    const int LongestText = 1 << 20;

    public static ISaveSystem saveSystem = new WinFileSaveSystem();

    public static UserProfileData GetUserProfile() => new() { setting = GetSettingData(), globalHeroProgress = GetGlobalHeroProgress(), story = GetStoryData() };

    public static SettingData GetSettingData()
    {
        if (Read<SettingData>(saveSystem.GetUserSettingTextData(), FileSaveSystem.USER_SETTING_FILE_NAME) is not { } data) return UserProfileData.GetDefaultSetting();
        Log.Message($"Getting JSON data from UserSetting.conf file. Language setting is: {data.language}");
        return data;
    }

    public static GlobalPlayerProgress GetGlobalHeroProgress()
    {
        if (Read<GlobalPlayerProgress>(saveSystem.GetUserProgressTextData(), FileSaveSystem.USER_PROGRESS_FILE_NAME) is not { } progress)
            return UserProfileData.GetDefoultGlobalHeroProgress();
        progress.BringUpToDate();
        return progress;
    }

    public static StoryData? GetStoryData() => Read<StoryData>(saveSystem.GetUserStoryTextData(), FileSaveSystem.USER_STORY_FILE_NAME);

    /// <summary>Together: what a hero has just taken from the shelf is missing in one file and stands in another.</summary>
    public static void SaveAllProfile(UserProfileData profile) => Files.SaveTogether(() =>
    {
        SaveSettingData(profile.setting);
        SaveGlobalHeroProgress(profile);
        SaveStoryData(profile.story, isCheckNull: true);
    });

    public static void SaveSettingData(SettingData data) => saveSystem.SaveUserSettingTextData(Json.Write(data));
    public static void SaveGlobalHeroProgress(GlobalPlayerProgress? progress) => saveSystem.SaveUserProgressTextData(Json.Write(progress));
    public static void SaveGlobalHeroProgress(UserProfileData profile) => SaveGlobalHeroProgress(profile.globalHeroProgress);

    /// <summary>No story is an empty file, or, when asked to check, the file as it was.</summary>
    public static void SaveStoryData(StoryData? data, bool isCheckNull)
    {
        if (data != null || !isCheckNull) saveSystem.SaveUserStoryTextData(data == null ? "" : Json.Write(data));
    }

    /// <summary>Everything from the beginning, but for the settings.</summary>
    public static void ResetGlobalAndUserProgress()
    {
        if (UserProfileController.profile is not { } profile) return;
        SaveSettingData(profile.setting);
        SaveGlobalHeroProgress(UserProfileData.GetDefoultGlobalHeroProgress());
        SaveStoryData(null, isCheckNull: false);
        UserProfileController.Initialize();
    }

    static T? Read<T>(string text, string fileName) where T : class, new()
    {
        if (text == "") return null;
        if (text.Length <= LongestText && Json.TryRead<T>(text, out var record)) return record;
        saveSystem.KeepUnreadable(fileName);
        return null;
    }
}
