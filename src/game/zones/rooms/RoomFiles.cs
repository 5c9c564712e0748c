namespace LanternsBelow;

/// <summary>The files of all rooms: where they lie, and what is done with all of them at once.</summary>
public static class RoomFiles
{
    public static string PathOf(string room) => Assets.FullPath($"rooms/{room}.json");

    public static string Read(string room) => File.Exists(PathOf(room)) ? File.ReadAllText(PathOf(room))
        : throw new InvalidDataException($"There is no file {PathOf(room)}{Misspelling.Hint(room, All)}");

    /// <summary>Writes a new file and then replaces the old one with it, so that a crash loses nothing.</summary>
    public static void Write(string room, string text)
    {
        File.WriteAllText(PathOf(room) + ".new", text);
        File.Move(PathOf(room) + ".new", PathOf(room), overwrite: true);
    }

    /// <summary>The names of all rooms, as they are loaded.</summary>
    public static IEnumerable<string> All
    {
        get
        {
            string folder = Assets.FullPath("rooms");
            return Directory.GetFiles(folder, "*.json", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
                .Select(it => Path.ChangeExtension(Path.GetRelativePath(folder, it), null).Replace('\\', '/'));
        }
    }

    /// <summary>Calls a thing by another name in all rooms. Returns the rooms that had it.</summary>
    public static IEnumerable<string> Rename(string old, string name)
    {
        foreach (string room in All)
        {
            RoomText text = new(Read(room));
            if (text.Rename(old, name) == 0) continue;
            Write(room, text.Text);
            yield return room;
        }
    }

    /// <summary>Finds whatever is wrong with any room, as far as its file tells: what cannot be read, unknown names, things outside.</summary>
    public static IEnumerable<string> FindFaults()
    {
        foreach (string room in All)
        {
            List<string> faults = []; // whatever is logged as an error meanwhile
            Action<LogLevel, string, string> hear = (level, text, _) =>
            {
                if (level >= LogLevel.Error) faults.Add(text);
            };
            Log.Written += hear;
            try
            {
                RoomConfig.LoadAnew(room).Check();
            }
            catch (InvalidDataException e)
            {
                faults.Add(e.Message);
            }
            Log.Written -= hear;
            foreach (string fault in faults) yield return fault;
        }
    }
}
