namespace LanternsBelow;

/// <summary>Reads and writes the profile: settings, progress over all stories, and the running story, each as one file.</summary>
public static class SaveSystem
{
    /// <summary>No honest save comes near it.</summary>
    const int LongestText = 1 << 20;

    public static ISaveSystem saveSystem = new WinFileSaveSystem();

    /// <summary>Neither a file nor what it was before can be read: what stood in it is lost, and the player has to know why.</summary>
    public static string? lostFile { get; set; }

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

    public static StoryData? GetStoryData() => Read<StoryData>(saveSystem.GetUserStoryTextData(), FileSaveSystem.USER_STORY_FILE_NAME, it => it.heroType != HeroType.None);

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
        saveSystem.KeepForgotten();
        SaveSettingData(profile.setting);
        SaveGlobalHeroProgress(UserProfileData.GetDefoultGlobalHeroProgress());
        SaveStoryData(null, isCheckNull: false);
        UserProfileController.Initialize();
    }

    /// <summary>The record in the text; if nobody can make sense of it, what it was one save before.</summary>
    static T? Read<T>(string text, string fileName, Predicate<T>? isSound = null) where T : class, new()
    {
        if (text == "") return null;
        if (Parse(text) is { } record) return record;
        if (Parse(saveSystem.KeepUnreadable(fileName)) is { } former) return former;
        lostFile = fileName;
        return null;

        T? Parse(string words) => words.Length <= LongestText && Json.TryRead<T>(words, out var found) && isSound?.Invoke(found) != false ? found : null;
    }
}
