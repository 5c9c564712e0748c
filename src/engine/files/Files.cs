using System.Text;

namespace Engine;

/// <summary>
/// The player's own files: whole texts by name. Without a folder they live in memory, as in tests. A disk that refuses is named in
/// the log, and the game goes on.
/// </summary>
public static class Files
{
    const string Beside = ".new";

    static Dictionary<string, string> inMemory = [];
    static Task writing = Task.CompletedTask;
    static string? refusal;
    static List<(string Name, string Text)>? together;

    public static string? Folder { get; set; }

    /// <summary>Saves one after the other while play goes on: a disk takes longer than a frame. Whoever sets it calls <see cref="Finish"/> at the end.</summary>
    public static bool IsSavingAside { get; set; }

    /// <summary>What was saved last is not on the disk.</summary>
    public static bool IsRefused { get; private set; }

    /// <summary>Null when there is no such file, or none that can be read.</summary>
    public static string? Load(string name)
    {
        if (Folder == null) return inMemory.GetValueOrDefault(name);
        Finish();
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

    /// <summary>
    /// Writes beside the old file and then renames, so that there is always a whole one. False when the disk refuses; while
    /// <see cref="IsSavingAside"/>, that is only said in the log.
    /// </summary>
    public static bool Save(string name, string text)
    {
        if (Folder is not { } folder)
        {
            inMemory[name] = text;
            return true;
        }
        if (together != null)
        {
            together.Add((name, text));
            return true;
        }
        return Save(folder, [(name, text)]);
    }

    /// <summary>What is saved meanwhile belongs together: all of it is on the disk before the first old file gives way, so that a cut hardly ever leaves some old and some new.</summary>
    public static void SaveTogether(Action save)
    {
        var files = together = [];
        try
        {
            save();
        }
        finally
        {
            together = null;
            if (Folder is { } folder && files.Count > 0) Save(folder, files);
        }
    }

    static bool Save(string folder, List<(string Name, string Text)> files)
    {
        if (IsSavingAside) writing = writing.ContinueWith(_ => refusal = WriteAll(folder, files) ?? refusal, TaskScheduler.Default);
        else refusal = WriteAll(folder, files);
        return TellRefusal();
    }

    /// <summary>If one of them is refused, the others are saved all the same.</summary>
    static string? WriteAll(string folder, List<(string Name, string Text)> files)
    {
        string? refused = Write(folder, files);
        if (refused != null && files.Count > 1)
            foreach (var file in files) Write(folder, [file]);
        IsRefused = refused != null;
        return refused;
    }

    /// <summary>Returns when all that was saved is on the disk.</summary>
    public static void Finish()
    {
        writing.Wait();
        TellRefusal();
    }

    static string? Write(string folder, List<(string Name, string Text)> files)
    {
        string name = "";
        try
        {
            foreach (var (each, text) in files)
            {
                string path = Path.Combine(folder, name = each);
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                using var file = File.Create(path + Beside);
                file.Write(Encoding.UTF8.GetBytes(text));
                file.Flush(flushToDisk: true);
            }
            foreach (var (each, _) in files)
            {
                string path = Path.Combine(folder, name = each);
                File.Move(path + Beside, path, overwrite: true);
            }
            return null;
        }
        catch (Exception e) when (IsRefusal(e))
        {
            return $"{name} cannot be saved: {e.Message}";
        }
    }

    // Not where it happens: who listens to the log expects one thread
    static bool TellRefusal()
    {
        if (Interlocked.Exchange(ref refusal, null) is not { } text) return true;
        Log.Warning(text);
        return false;
    }

    /// <summary>For what grows line by line. Nothing is said when the disk refuses: it may be the log itself.</summary>
    public static void Append(string name, string text)
    {
        if (Folder == null) return;
        try
        {
            Directory.CreateDirectory(Folder);
            File.AppendAllText(Path.Combine(Folder, name), text);
        }
        catch (Exception e) when (IsRefusal(e))
        {
            // There is nobody to tell.
        }
    }

    /// <summary>Puts a file that nobody can make sense of out of the way, for whoever can. Null when there is none, or the disk refuses.</summary>
    /// <returns>its new name</returns>
    public static string? SetAside(string name)
    {
        Finish();
        string aside = name + ".unreadable";
        try
        {
            for (int i = 2; Folder == null ? inMemory.ContainsKey(aside) : File.Exists(Path.Combine(Folder, aside)); i++) aside = $"{name}.unreadable{i}";
            if (Folder != null)
            {
                if (!File.Exists(Path.Combine(Folder, name))) return null;
                File.Move(Path.Combine(Folder, name), Path.Combine(Folder, aside));
                return aside;
            }
            if (!inMemory.Remove(name, out string? text)) return null;
            inMemory[aside] = text;
            return aside;
        }
        catch (Exception e) when (IsRefusal(e))
        {
            Log.Warning($"{name} cannot be renamed: {e.Message}");
            return null;
        }
    }

    public static void Delete(string name)
    {
        inMemory.Remove(name);
        if (Folder == null) return;
        Finish();
        try
        {
            string path = Path.Combine(Folder, name);
            if (File.Exists(path)) File.Delete(path); // it complains when there is no folder yet
        }
        catch (Exception e) when (IsRefusal(e))
        {
            Log.Warning($"{name} cannot be removed: {e.Message}");
        }
    }

    static bool IsRefusal(Exception e) => e is IOException or UnauthorizedAccessException or NotSupportedException or ArgumentException;
}
