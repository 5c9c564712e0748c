using System.Text;

namespace Engine;

/// <summary>
/// The player's own files: whole texts by name. Without a folder they live in memory, as in tests. A disk that refuses is named in
/// the log, and the game goes on.
/// </summary>
public static class Files
{
    static Dictionary<string, string> inMemory = [];

    public static string? Folder { get; set; }

    /// <summary>Null when there is no such file, or none that can be read.</summary>
    public static string? Load(string name)
    {
        if (Folder == null) return inMemory.GetValueOrDefault(name);
        try
        {
            string path = Path.Combine(Folder, name);
            return File.Exists(path) ? File.ReadAllText(path) : null;
        }
        catch (Exception e) when (IsRefusal(e))
        {
            Log.Warning($"{name} cannot be read: {e.Message}");
            return null;
        }
    }

    /// <summary>Writes beside the old file and then renames, so that there is always a whole one. False when the disk refuses.</summary>
    public static bool Save(string name, string text)
    {
        if (Folder == null)
        {
            inMemory[name] = text;
            return true;
        }
        try
        {
            string path = Path.Combine(Folder, name), beside = path + ".new";
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            using (var file = File.Create(beside))
            {
                file.Write(Encoding.UTF8.GetBytes(text));
                file.Flush(flushToDisk: true);
            }
            File.Move(beside, path, overwrite: true);
            return true;
        }
        catch (Exception e) when (IsRefusal(e))
        {
            Log.Warning($"{name} cannot be saved: {e.Message}");
            return false;
        }
    }

    public static void Delete(string name)
    {
        inMemory.Remove(name);
        if (Folder == null) return;
        try
        {
            File.Delete(Path.Combine(Folder, name));
        }
        catch (Exception e) when (IsRefusal(e))
        {
            Log.Warning($"{name} cannot be removed: {e.Message}");
        }
    }

    static bool IsRefusal(Exception e) => e is IOException or UnauthorizedAccessException or NotSupportedException or ArgumentException;
}
