namespace LanternsBelow;

/// <summary>A place that all the player's machines share.</summary>
public interface ICloud
{
    string? Load(string name);
    void Save(string name, string text);
}

/// <summary>A folder that some service keeps the same on all machines.</summary>
public sealed class FolderCloud(string folder) : ICloud
{
    public string? Load(string name) => Files.Load(Path.Combine(folder, name));
    public void Save(string name, string text) => Files.Save(Path.Combine(folder, name), text);
}

/// <summary>A copy of progress and story for the player's other machines. Only one that was played longer replaces it.</summary>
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

    const string gameName = "QEV_GAME_2";

    /// <summary>The place that the machines share; null if the player has set up none.</summary>
    public static ICloud? cloud;

    static CloudSaveData? copy;

    /// <summary>Whether there is a copy that was played longer than what is on this machine.</summary>
    public static bool isHaveSave => copy != null && copy.meta.seconds > (UserProfileController.profile?.globalHeroProgress?.timePlayed ?? 0);

    public static void Init()
    {
        string folder = Settings.Get("cloud");
        if (folder != "") cloud = new FolderCloud(folder);
        if (cloud?.Load(gameName) is not { } text || !Json.TryRead(text, out CloudSaveData found)) return;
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
        cloud.Save(gameName, Json.Write(copy));
    }
}
