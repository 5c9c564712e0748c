namespace LanternsBelow;

/// <summary>
/// Reads and writes the profile in three files: settings, progress over all stories, and the story. The last two are always of one save: a checksum of both,
/// the seal, shows whether they are. Saves of older versions have no seal, so only their content can show that they are damaged.
/// </summary>
public static class SaveSystem
{
    /// <summary>The most letters that a file may have. Real saves are much shorter.</summary>
    const int LongestText = 1 << 20;

    const string ProgressFile = FileSaveSystem.USER_PROGRESS_FILE_NAME, StoryFile = FileSaveSystem.USER_STORY_FILE_NAME;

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
        bool isFirstStart = text == "" && former == "";
        if (data == null && !isFirstStart)
        {
            saveSystem.KeepUnreadable(File);
            data = Parse<SettingData>(former); // the settings from before the last save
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

    /// <summary>Reads progress and story, and brings those of an older version up to date.</summary>
    static (GlobalPlayerProgress Progress, StoryData? Story) GetGame()
    {
        SavedGame last = new(saveSystem.GetUserProgressTextData(), saveSystem.GetUserStoryTextData()),
            former = new(saveSystem.GetFormerTextData(ProgressFile), saveSystem.GetFormerTextData(StoryFile));
        savedStory = "";
        if (last.isEmpty && former.isEmpty) return (UserProfileData.GetDefoultGlobalHeroProgress(), null); // the first start
        var (progress, story) = ReadLastWhole(last, former);
        if (story != null) savedStory = Json.Write(story);
        progress?.BringUpToDate();
        return (progress ?? UserProfileData.GetDefoultGlobalHeroProgress(), story);
    }

    /// <summary>Reads the last save or, if that is damaged, the one before it. If both are damaged, it reads what it can of each.</summary>
    static (GlobalPlayerProgress? Progress, StoryData? Story) ReadLastWhole(SavedGame last, SavedGame former)
    {
        bool mustHaveStory = HadStory(last, former);
        var game = Read(last, mustHaveStory);
        if (game.Progress != null) return game;

        saveSystem.KeepUnreadable(ProgressFile, StoryFile);
        game = Read(former, mustHaveStory);
        isFormer = game.Progress != null;
        if (isFormer) return game;

        var progress = Parse<GlobalPlayerProgress>(last.progress) ?? Parse<GlobalPlayerProgress>(former.progress);
        var story = ParseUnsealed(last.story) ?? ParseUnsealed(former.story);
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
    static bool IsBegunAnew(SavedGame last, SavedGame former) => last.seal == Seal.None
        && Parse<GlobalPlayerProgress>(last.progress) is { } now && Parse<GlobalPlayerProgress>(former.progress) is { } before
        && now.timePlayed < before.timePlayed;

    /// <summary>Reads progress and story of one save; nothing if it is not whole.</summary>
    /// <param name="mustHaveStory">whether a save without a seal is damaged if it has no story</param>
    static (GlobalPlayerProgress? Progress, StoryData? Story) Read(SavedGame save, bool mustHaveStory)
    {
        if (save.seal == Seal.Broken) return default;
        bool isSealed = save.seal == Seal.Whole;
        var story = isSealed ? Parse<StoryData>(save.story) : ParseUnsealed(save.story);
        if (story?.heroType == HeroType.None) story = null; // a hero of a newer version: his story would load for ever
        bool isStoryLost = story == null && (isSealed ? save.story != "" : mustHaveStory);
        return isStoryLost ? default : (Parse<GlobalPlayerProgress>(save.progress), story);
    }

    /// <summary>Reads a story without a seal; null if it is damaged: without a hero, or over although it has no chapters or is still in a zone.</summary>
    static StoryData? ParseUnsealed(string text)
    {
        if (Parse<StoryData>(text) is not { heroType: not HeroType.None, caseData: var it } found) return null;
        bool isInZone = it.zoneSaveData != null && it.zoneSaveData.zoneName != "";
        bool isDamaged = it.zoneList.isCompleted && (it.zoneList.chaptersAmount <= 0 || isInZone);
        return isDamaged ? null : found;
    }

    static T? Parse<T>(string text) where T : class, new() => text.Length <= LongestText && Json.TryRead<T>(text, out var found) ? found : null;
}
