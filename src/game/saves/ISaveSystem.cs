namespace LanternsBelow;

/// <summary>Where the three texts of the profile are kept.</summary>
public interface ISaveSystem
{
    string GetUserSettingTextData();
    string GetUserProgressTextData();
    string GetUserStoryTextData();
    void SaveUserSettingTextData(string data);
    void SaveUserProgressTextData(string data);
    void SaveUserStoryTextData(string data);

    /// <summary>Reads what the file was before it was saved last; empty when there is nothing.</summary>
    string GetFormerTextData(string fileName);

    /// <summary>Renames files that cannot be read, since the next save would destroy them.</summary>
    void KeepUnreadable(params string[] fileNames);

    /// <summary>Renames the files of progress and story when the player resets them, in case he wants them back.</summary>
    void KeepForgotten();
}
