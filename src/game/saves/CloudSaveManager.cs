namespace LanternsBelow;

/// <summary>A copy of progress and story for the player's other machines. It is only overwritten by progress that was played at least as long.</summary>
public static class CloudSaveManager
{
    public sealed class SaveFileMeta
    {
        /// <summary>The seconds that were played in all.</summary>
        public long seconds;
        public string deviceName = "";
    }

    public sealed class CloudSaveData
    {
        public SaveFileMeta meta = new();
        public GlobalPlayerProgress globalProgress = new();
        public StoryData story = new();
    }

    const string gameName = "QEV_GAME_2"; // the file's name; under another the copies that players have would not be found

    /// <summary>A folder that some service keeps the same on all machines; null if the player has set up none.</summary>
    public static string? cloud;

    static CloudSaveData? copy;

    /// <summary>Whether there is a copy that was played longer than what is on this machine.</summary>
    public static bool isHaveSave => copy != null && copy.meta.seconds > (UserProfileController.profile?.globalHeroProgress?.timePlayed ?? 0);

    public static void Init()
    {
        string folder = Settings.Get("cloud");
        if (folder != "") cloud = folder;
        if (cloud == null || !Json.TryRead(Files.Load(Path.Combine(cloud, gameName)), out CloudSaveData found)) return;
        found.globalProgress.BringUpToDate();
        copy = found;
    }

    public static void TryLoadSave(Action<SaveFileMeta, GlobalPlayerProgress, StoryData> loaded)
    {
        if (copy != null) loaded(copy.meta, copy.globalProgress, copy.story);
    }

    public static void SaveGame(UserProfileData profile)
    {
        if (cloud == null || profile.globalHeroProgress is not { } progress) return;
        if (isHaveSave) return; // the copy of another machine was played longer, and must not be lost
        copy = new()
        {
            meta = new() { seconds = progress.timePlayed, deviceName = Environment.MachineName }, globalProgress = progress, story = profile.story ?? new(),
        };
        Files.Save(Path.Combine(cloud, gameName), Json.Write(copy));
    }
}
