using System.Text;

namespace Engine;

/// <summary>The player's own files, by name; without a folder they are kept in memory. If the disk refuses, the log says so and the game goes on.</summary>
public static class Files
{
    // A text is written into a new file beside the old one, which the new file then replaces: so there is always a whole one. Of several that are saved
    // together, the first one decides: once it has replaced its old file, the save counts, and the next start of the program replaces the others if need be
    const string NewAlone = ".new", NewFirst = ".first", NewOther = ".next"; // what is added to the names of new files
    const string Former = ".old"; // and to that of the copy that keeps what stood in the file before the last save

    static Dictionary<string, string> inMemory = []; // the texts of files by their names, if there is no folder
    static FileStream? guard; // an open file, which locks the folder
    static List<(string Name, string Text)>? together; // what SaveTogether has collected; null outside of it
    static Task writing = Task.CompletedTask; // all saves in the background, one after the other
    static string? refusal; // why the last save has failed, until the log is told
    static HashSet<string> refused = []; // the files whose last save has failed

    /// <summary>Where the files are; null keeps them in memory. The game asks <see cref="TryGuard"/> before it reads or saves anything there.</summary>
    public static string? Folder { get; set; }

    /// <summary>Whether files are written in the background: a disk takes longer than a frame. <see cref="Finish"/> waits for the last one.</summary>
    public static bool IsSavingInBackground { get; set; }

    /// <summary>Whether the last save of some file has failed.</summary>
    public static bool IsRefused => refused.Count > 0;
    public static bool IsSaving => !writing.IsCompleted;

    /// <summary>Reads a file; null when there is none, or none that can be read.</summary>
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

    /// <summary>Reads what stood in the file before it was saved last, for when the file is damaged.</summary>
    public static string? LoadFormer(string name) => Load(name + Former);

    /// <summary>Locks the folder, and finishes a save that was cut off. False if another running copy has it: each would undo the other's saves.</summary>
    public static bool TryGuard()
    {
        const int Linux = 11, Mac = 35, Windows = unchecked((int)0x80070020); // their errors for a file that another program has locked
        if (Folder == null) return true;
        try
        {
            Directory.CreateDirectory(Folder);
            guard = new(Path.Combine(Folder, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception e) when (IsRefusal(e))
        {
            return e.HResult is not (Linux or Mac or Windows); // false only if another running game holds the lock
        }
        try
        {
            FinishLastSave(Folder);
        }
        catch (Exception e) when (IsRefusal(e))
        {
            Log.Warning($"What was saved last is not whole: {e.Message}");
        }
        return true;
    }

    /// <summary>Saves a file. False if the disk refuses; in the background, only the log says so.</summary>
    public static bool Save(string name, string text)
    {
        if (Folder is not { } folder)
        {
            if (inMemory.TryGetValue(name, out string? former)) inMemory[name + Former] = former;
            inMemory[name] = text;
            return true;
        }
        if (together == null) return Save(folder, [(name, text)]);
        together.Add((name, text));
        return true;
    }

    /// <summary>Saves several files as one: either all of them replace the old ones or none does, even if the program is cut off or the disk refuses.</summary>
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
        }
        if (Folder is { } folder && files.Count > 0) Save(folder, files);
    }

    static bool Save(string folder, List<(string Name, string Text)> files)
    {
        if (IsSavingInBackground) writing = writing.ContinueWith(_ => refusal = Write(folder, files) ?? refusal, TaskScheduler.Default);
        else refusal = Write(folder, files);
        return LogRefusal();
    }

    /// <summary>Returns when all that was saved is on the disk.</summary>
    public static void Finish()
    {
        writing.Wait();
        LogRefusal();
    }

    /// <summary>Writes the files, and returns why that has failed; null if it has not.</summary>
    static string? Write(string folder, List<(string Name, string Text)> files)
    {
        string name = ""; // of the file that is written, for the message
        string NewFile(int i)
        {
            string ending = files.Count == 1 ? NewAlone : i == 0 ? NewFirst : NewOther;
            return Path.Combine(folder, files[i].Name) + ending;
        }

        try
        {
            if (files.Count > 1) FinishLastSave(folder); // it may have failed halfway
            for (int i = 0; i < files.Count; i++)
            {
                name = files[i].Name;
                string path = Path.Combine(folder, name);
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                using (var file = File.Create(NewFile(i)))
                {
                    file.Write(Encoding.UTF8.GetBytes(files[i].Text));
                    file.Flush(flushToDisk: true);
                }
                if (File.Exists(path)) Insist(() => File.Copy(path, path + Former, overwrite: true));
            }
            for (int i = 0; i < files.Count; i++)
            {
                name = files[i].Name;
                string path = Path.Combine(folder, name);
                Replace(NewFile(i), path);
                File.Delete(path + NewOther); // left by a joint save that failed halfway: the next start would bring its older text back
            }
            refused.ExceptWith(files.Select(it => it.Name));
            return null;
        }
        catch (Exception e) when (IsRefusal(e))
        {
            refused.UnionWith(files.Select(it => it.Name));
            return $"{name} cannot be saved: {e.Message}";
        }
    }

    /// <summary>Finishes a save of several files that was cut off: if the first new file has replaced its old one, all do; if not, all are deleted.</summary>
    static void FinishLastSave(string folder)
    {
        if (!Directory.Exists(folder)) return;
        string[] newFirst = Directory.GetFiles(folder, "*" + NewFirst, SearchOption.AllDirectories);
        bool isFirstReplaced = newFirst.Length == 0; // the new file has taken the name of the old one
        foreach (string file in Directory.GetFiles(folder, "*" + NewOther, SearchOption.AllDirectories))
            if (isFirstReplaced) Replace(file, file[..^NewOther.Length]);
            else File.Delete(file);
        foreach (string file in newFirst) File.Delete(file);
    }

    static void Replace(string newFile, string path) => Insist(() => File.Move(newFile, path, overwrite: true));

    /// <summary>Tries several times: on Windows a file cannot be replaced while another program reads it, as a virus scanner does for a moment.</summary>
    static void Insist(Action act)
    {
        const int Tries = 10, Milliseconds = 30;
        for (int i = 1; ; i++)
            try
            {
                act();
                return;
            }
            catch (Exception e) when (IsRefusal(e) && OperatingSystem.IsWindows() && i < Tries)
            {
                Thread.Sleep(Milliseconds);
            }
    }

    /// <summary>Logs why a save has failed; true if none has. Write may run on another thread, and listeners of the log expect the game's.</summary>
    static bool LogRefusal()
    {
        if (Interlocked.Exchange(ref refusal, null) is not { } text) return true;
        Log.Warning(text);
        return false;
    }

    /// <summary>Adds to the end of a file.</summary>
    public static void Append(string name, string text)
    {
        if (Folder == null) return;
        try
        {
            Directory.CreateDirectory(Folder);
            File.AppendAllText(Path.Combine(Folder, name), text);
        }
        catch (Exception e) when (IsRefusal(e)) { } // not logged, since the file may be the log itself
    }

    /// <summary>Renames a file that cannot be read, for a later look, and returns its new name. Null when there is none, or the disk refuses.</summary>
    public static string? SetAside(string name, string reason = "unreadable")
    {
        Finish();
        bool Exists(string file) => Folder == null ? inMemory.ContainsKey(file) : File.Exists(Path.Combine(Folder, file));
        if (!Exists(name)) return null;
        string aside = $"{name}.{reason}";
        for (int i = 2; Exists(aside); i++) aside = $"{name}.{reason}{i}";
        try
        {
            if (Folder != null) File.Move(Path.Combine(Folder, name), Path.Combine(Folder, aside));
            else if (inMemory.Remove(name, out string? text)) inMemory[aside] = text;
            return aside;
        }
        catch (Exception e) when (IsRefusal(e))
        {
            Log.Warning($"{name} cannot be renamed: {e.Message}");
            return null;
        }
    }

    /// <summary>Deletes a file, its copy from before the last save, and what a failed save has left of it.</summary>
    public static void Delete(string name)
    {
        string[] all = [name, name + Former, name + NewOther];
        foreach (string it in all) inMemory.Remove(it);
        if (Folder == null) return;
        Finish();
        try
        {
            foreach (string it in all)
            {
                string path = Path.Combine(Folder, it);
                if (File.Exists(path)) File.Delete(path); // File.Delete throws when there is no folder yet
            }
        }
        catch (Exception e) when (IsRefusal(e))
        {
            Log.Warning($"{name} cannot be removed: {e.Message}");
        }
    }

    /// <summary>Tells whether the disk has refused something: all else that can go wrong is a fault of the program.</summary>
    static bool IsRefusal(Exception e) => e is IOException or UnauthorizedAccessException or NotSupportedException or ArgumentException;
}
