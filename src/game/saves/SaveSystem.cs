namespace LanternsBelow;

/// <summary>Reads and writes the profile in three files: settings, progress over all stories, and the story. The last two are always of one save.</summary>
public static class SaveSystem
{
    /// <summary>The most letters that a file may have. Real saves are much shorter.</summary>
    const int LongestText = 1 << 20;

    public static ISaveSystem saveSystem = new WinFileSaveSystem();

    static string savedStory = ""; // the running story as it was read or saved last

    /// <summary>The file that is lost, since neither it nor its copy from before the last save can be read. The menu tells the player.</summary>
    public static string? lostFile { get; set; }

    /// <summary>Whether the last save was damaged, and the one before it was read instead. The menu tells the player.</summary>
    public static bool isFormer { get; set; }

    public static UserProfileData GetUserProfile()
    {
        var setting = GetSettingData();
        var (progress, story) = GetGame();
        return new() { setting = setting, globalHeroProgress = progress, story = story };
    }

    public static SettingData GetSettingData()
    {
        const string File = FileSaveSystem.USER_SETTING_FILE_NAME;
        string text = saveSystem.GetUserSettingTextData(), former = saveSystem.GetFormerTextData(File);
        var data = Parse<SettingData>(text);
        if (data == null && text + former != "")
        {
            saveSystem.KeepUnreadable(File);
            data = Parse<SettingData>(former);
            if (data == null) lostFile = File;
        }
        if (data == null) return UserProfileData.GetDefaultSetting();
        Log.Message($"Getting JSON data from UserSetting.conf file. Language setting is: {data.language}");
        return data;
    }

    public static GlobalPlayerProgress GetGlobalHeroProgress() => GetGame().Progress;
    public static StoryData? GetStoryData() => GetGame().Story;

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

    public static void ResetGlobalAndUserProgress()
    {
        if (UserProfileController.profile is not { } profile) return;
        saveSystem.KeepForgotten();
        SaveAllProfile(new() { setting = profile.setting, globalHeroProgress = UserProfileData.GetDefoultGlobalHeroProgress() });
        UserProfileController.Initialize();
    }

    static void WriteGame(GlobalPlayerProgress? progress)
    {
        var game = SavedGame.Write(progress, savedStory);
        saveSystem.SaveUserProgressTextData(game.progress);
        saveSystem.SaveUserStoryTextData(game.story);
    }

    /// <summary>Reads progress and story from the last undamaged save. If both saves are damaged, it reads what it can of each.</summary>
    static (GlobalPlayerProgress Progress, StoryData? Story) GetGame()
    {
        const string ProgressFile = FileSaveSystem.USER_PROGRESS_FILE_NAME, StoryFile = FileSaveSystem.USER_STORY_FILE_NAME;
        SavedGame last = new(saveSystem.GetUserProgressTextData(), saveSystem.GetUserStoryTextData()),
            former = new(saveSystem.GetFormerTextData(ProgressFile), saveSystem.GetFormerTextData(StoryFile));
        savedStory = "";
        if (last.isEmpty && former.isEmpty) return (UserProfileData.GetDefoultGlobalHeroProgress(), null); // the first start
        // only a seal proves that there was no story; without one, these signs tell that it was lost
        bool mustHaveStory = last.story != "" || last.seal == Seal.Broken || former.story != "" && !IsBegunAnew(last, former);
        var (progress, found) = Read(last, mustHaveStory);
        if (progress == null)
        {
            saveSystem.KeepUnreadable(ProgressFile, StoryFile);
            (progress, found) = Read(former, mustHaveStory);
            isFormer = progress != null;
        }
        if (progress == null)
        {
            progress = Parse<GlobalPlayerProgress>(last.progress) ?? Parse<GlobalPlayerProgress>(former.progress);
            found = ParseUnsealed(last.story) ?? ParseUnsealed(former.story);
            if (progress == null || found == null) lostFile = progress == null ? ProgressFile : StoryFile;
        }
        if (found != null) savedStory = Json.Write(found);
        progress?.BringUpToDate();
        return (progress ?? UserProfileData.GetDefoultGlobalHeroProgress(), found);
    }

    /// <summary>Tells whether the player has reset everything in an older version of the game: the time played is less than before.</summary>
    static bool IsBegunAnew(SavedGame last, SavedGame former) => last.seal == Seal.None
        && Parse<GlobalPlayerProgress>(last.progress) is { } now && Parse<GlobalPlayerProgress>(former.progress) is { } before
        && now.timePlayed < before.timePlayed;

    /// <summary>Reads progress and story of one save; nothing if it is not whole.</summary>
    /// <param name="mustHaveStory">if the save has no seal and no story, that was lost</param>
    static (GlobalPlayerProgress?, StoryData?) Read(SavedGame save, bool mustHaveStory)
    {
        if (save.seal == Seal.Broken) return default;
        bool isSealed = save.seal == Seal.Whole;
        var found = isSealed ? Parse<StoryData>(save.story) : ParseUnsealed(save.story);
        bool isMissing = found == null && (isSealed ? save.story != "" : mustHaveStory);
        return isMissing ? default : (Parse<GlobalPlayerProgress>(save.progress), found);
    }

    /// <summary>Reads a story without a seal. It counts as one if it has a hero, and either is not over or stands between two zones.</summary>
    static StoryData? ParseUnsealed(string text)
    {
        if (Parse<StoryData>(text) is not { heroType: not HeroType.None, caseData: var it } found) return null;
        bool isBetweenZones = it.zoneList.chaptersAmount > 0 && it.zoneSaveData is null or { zoneName: "" };
        return !it.zoneList.isCompleted || isBetweenZones ? found : null;
    }

    static T? Parse<T>(string text) where T : class, new() => text.Length <= LongestText && Json.TryRead<T>(text, out var found) ? found : null;
}
