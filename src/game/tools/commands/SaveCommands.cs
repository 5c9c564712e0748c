namespace LanternsBelow.Console;

/// <summary>Console commands for the files of the profile.</summary>
public sealed class SaveCommands : CommandGroup
{
    protected override void AddCommands() =>
        Quoxle.AddCommand("save_clear", "Delete all save", Answers.Always("Clear all save successful", DeleteAllSaveFile));

    /// <summary>Deletes the files. The profile in memory stays, so the next save writes all of them again.</summary>
    public static void DeleteAllSaveFile()
    {
        foreach (string name in (string[])[FileSaveSystem.USER_SETTING_FILE_NAME, FileSaveSystem.USER_PROGRESS_FILE_NAME, FileSaveSystem.USER_STORY_FILE_NAME])
            DeleteFile(name);
    }

    public static void DeleteFile(string name) => Files.Delete(FileSaveSystem.PATH_SAVE_FOLDER + name);
}
