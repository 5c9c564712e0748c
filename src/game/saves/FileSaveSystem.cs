namespace LanternsBelow;

/// <summary>Three files in the folder "Save". A disk that refuses is named in the log and never stops the game.</summary>
public abstract class FileSaveSystem : ISaveSystem
{
    public const string PATH_SAVE_FOLDER = "Save/";
    public const string USER_SETTING_FILE_NAME = "UserSetting.conf", USER_PROGRESS_FILE_NAME = "UserProgress.qev", USER_STORY_FILE_NAME = "UserStory.qev";

    public string GetUserSettingTextData() => GetDataOfFile(USER_SETTING_FILE_NAME);
    public string GetUserProgressTextData() => GetDataOfFile(USER_PROGRESS_FILE_NAME);
    public string GetUserStoryTextData() => GetDataOfFile(USER_STORY_FILE_NAME);

    /// <summary>Reads a whole file. If there never was one, makes an empty one.</summary>
    string GetDataOfFile(string fileName)
    {
        if (Files.Load(PATH_SAVE_FOLDER + fileName) is { } text) return text;
        if (GetFormerTextData(fileName) == "") SaveDataToFile(fileName, "");
        return "";
    }

    public string GetFormerTextData(string fileName) => Files.LoadFormer(PATH_SAVE_FOLDER + fileName) ?? "";

    public void SaveUserSettingTextData(string data) => SaveDataToFile(USER_SETTING_FILE_NAME, data);
    public void SaveUserProgressTextData(string data) => SaveDataToFile(USER_PROGRESS_FILE_NAME, data);
    public void SaveUserStoryTextData(string data) => SaveDataToFile(USER_STORY_FILE_NAME, data);

    static void SaveDataToFile(string fileName, string data) => Files.Save(PATH_SAVE_FOLDER + fileName, data);

    public void KeepUnreadable(params string[] fileNames)
    {
        string[] kept = [.. fileNames.Select(it => Files.SetAside(PATH_SAVE_FOLDER + it)).OfType<string>()];
        if (kept.Length > 0) Log.Error($"{string.Join(" and ", fileNames)} cannot be read, or not as one save. Kept as {string.Join(" and ", kept)}");
    }

    public void KeepForgotten()
    {
        foreach (string name in (string[])[USER_PROGRESS_FILE_NAME, USER_STORY_FILE_NAME]) Files.SetAside(PATH_SAVE_FOLDER + name, "forgotten");
    }
}

/// <summary>For computers. Phones have a class of their own, but it does the same.</summary>
public sealed class WinFileSaveSystem : FileSaveSystem;

public sealed class AndroidFileSaveSystem : FileSaveSystem;
