namespace LanternsBelow;

/// <summary>
/// Reads and writes the profile in three files: settings, progress over all stories, and the story. The last two are always of one <see cref="SavedGame"/>. Of
/// each file there is also the former one, from before the last save.
/// </summary>
public static class SaveSystem
{
    const string SettingFile = FileSaveSystem.USER_SETTING_FILE_NAME, ProgressFile = FileSaveSystem.USER_PROGRESS_FILE_NAME,
        StoryFile = FileSaveSystem.USER_STORY_FILE_NAME;

    public static ISaveSystem saveSystem = new WinFileSaveSystem();

    static string savedStory = ""; // the running story as it was read or saved last

    /// <summary>The file that is lost, since neither it nor the former one can be read. The menu tells the player.</summary>
    public static string? lostFile { get; set; }

    /// <summary>Whether the last save was damaged, and the former one was read instead. The menu tells the player.</summary>
    public static bool isFormerRead { get; set; }

    public static UserProfileData GetUserProfile()
    {
        var setting = GetSettingData();
        var (progress, story) = GetGame();
        return new() { setting = setting, globalHeroProgress = progress, story = story };
    }

    public static SettingData GetSettingData()
    {
        string last = saveSystem.GetUserSettingTextData(), former = saveSystem.GetFormerTextData(SettingFile);
        bool isFirstStart = last == "" && former == "";
        if (isFirstStart) return UserProfileData.GetDefaultSetting();
        var data = SavedGame.Parse<SettingData>(last);
        if (data == null)
        {
            saveSystem.KeepUnreadable(SettingFile);
            data = SavedGame.Parse<SettingData>(former);
        }
        if (data == null)
        {
            lostFile = SettingFile;
            return UserProfileData.GetDefaultSetting();
        }
        Log.Message($"Getting JSON data from UserSetting.conf file. Language setting is: {data.language}");
        return data;
    }

    public static GlobalPlayerProgress GetGlobalHeroProgress() => GetGame().Progress;
    [UnusedButFixed] public static StoryData? GetStoryData() => GetGame().Story;

    /// <summary>Reads progress and story, and brings those of an older version up to date.</summary>
    static (GlobalPlayerProgress Progress, StoryData? Story) GetGame()
    {
        SavedGame last = new(saveSystem.GetUserProgressTextData(), saveSystem.GetUserStoryTextData());
        SavedGame former = new(saveSystem.GetFormerTextData(ProgressFile), saveSystem.GetFormerTextData(StoryFile));
        savedStory = "";
        bool isFirstStart = last.isEmpty && former.isEmpty;
        if (isFirstStart) return (UserProfileData.GetDefoultGlobalHeroProgress(), null);
        var (progress, story) = ReadLastWhole(last, former);
        if (story != null) savedStory = Json.Write(story);
        progress?.BringUpToDate();
        return (progress ?? UserProfileData.GetDefoultGlobalHeroProgress(), story);
    }

    /// <summary>Reads the last save or, if that is damaged, the former one. If both are damaged, it reads what it can of each.</summary>
    static (GlobalPlayerProgress? Progress, StoryData? Story) ReadLastWhole(SavedGame last, SavedGame former)
    {
        bool mustHaveStory = HadStory(last, former);
        var found = last.Read(mustHaveStory);
        if (found.Progress != null) return found;

        saveSystem.KeepUnreadable(ProgressFile, StoryFile);
        found = former.Read(mustHaveStory);
        isFormerRead = found.Progress != null;
        if (isFormerRead) return found;

        var progress = last.ReadProgress() ?? former.ReadProgress();
        var story = last.ReadStory() ?? former.ReadStory();
        if (story == null) lostFile = StoryFile;
        if (progress == null) lostFile = ProgressFile;
        return (progress, story);
    }

    /// <summary>Tells whether a story was being played. If so, a save with neither seal nor story has lost it.</summary>
    static bool HadStory(SavedGame last, SavedGame former)
    {
        if (last.story != "") return true;
        if (last.seal == Seal.Broken) return true; // the lost part may have been the story
        return former.story != "" && !IsBegunAnew(last, former);
    }

    /// <summary>Tells whether the player has reset everything in an older version of the game: the time played is less than before.</summary>
    static bool IsBegunAnew(SavedGame last, SavedGame former) =>
        last.seal == Seal.None && last.ReadProgress() is { } now && former.ReadProgress() is { } before && now.timePlayed < before.timePlayed;

    /// <summary>Saves all files as one: an item that the hero has just taken from storage has left one file and stands in another.</summary>
    public static void SaveAllProfile(UserProfileData profile) => Files.SaveTogether(() =>
    {
        SaveSettingData(profile.setting);
        savedStory = profile.story == null ? "" : Json.Write(profile.story);
        WriteGame(profile.globalHeroProgress);
    });

    public static void SaveSettingData(SettingData data) => saveSystem.SaveUserSettingTextData(Json.Write(data));

    /// <summary>Saves the progress over all stories. The running story stays as it was saved last.</summary>
    public static void SaveGlobalHeroProgress(UserProfileData profile) => Files.SaveTogether(() => WriteGame(profile.globalHeroProgress));

    static void WriteGame(GlobalPlayerProgress? progress)
    {
        var game = SavedGame.Write(progress, savedStory);
        saveSystem.SaveUserProgressTextData(game.progress);
        saveSystem.SaveUserStoryTextData(game.story);
    }

    public static void ResetGlobalAndUserProgress()
    {
        if (UserProfileController.profile is not { } profile) return;
        saveSystem.KeepForgotten();
        SaveAllProfile(new() { setting = profile.setting, globalHeroProgress = UserProfileData.GetDefoultGlobalHeroProgress() });
        UserProfileController.Initialize();
    }
}
