namespace LanternsBelow;

/// <summary>Asks the player whether the story in the cloud should replace the one on this machine.</summary>
public static class UIICloudChecker
{
    /// <param name="words">the number of the question; the name of the machine with that story and the time played are written below it</param>
    /// <param name="ask">shows a question, and calls back with the answer</param>
    public static void TryLoadFile(int words, Action<string, Action<bool>> ask) => CloudSaveManager.TryLoadSave((saveFile, progress, story) =>
    {
        Log.Message("Start replicating cloud save data");
        string played = LocalizationManager.GetText(Texts.TimePlayed) + GettimeOfSeconds(saveFile.seconds);
        ask($"{LocalizationManager.GetText(words)}\n{saveFile.deviceName}\n{played}", isYes =>
        {
            if (isYes) LoadSaves(progress, story);
        });
    });

    /// <summary>Writes seconds as hours and minutes.</summary>
    public static string GettimeOfSeconds(long seconds) => $"{seconds / 3600}:{seconds / 60 % 60:00}";

    static void LoadSaves(GlobalPlayerProgress progress, StoryData story)
    {
        UserProfileController.profile!.globalHeroProgress = progress;
        UserProfileController.profile.story = story;
        Game.SaveGame();
        MainMenuManager.Instance!.HideAllElements();
        SceneLoader.LoadMainMenu();
    }
}
