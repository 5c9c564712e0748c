namespace LanternsBelow;

/// <summary>The room files as their authors write them. The program plays copies, which the next build would overwrite.</summary>
public static class RoomFiles
{
    /// <summary>Reads all content from where it is written, if the program stands in its repository; else from beside the program.</summary>
    public static void UseSource()
    {
        for (var folder = Directory.GetParent(Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory)); folder != null; folder = folder.Parent)
        {
            if (!Directory.Exists(Path.Combine(folder.FullName, "content", "rooms")) || !Directory.Exists(Path.Combine(folder.FullName, "makers"))) continue;
            Assets.Folder = Path.Combine(folder.FullName, "content");
            return;
        }
    }

    public static string PathOf(string room) => Assets.FullPath($"rooms/{room}.json");

    /// <summary>The names of all rooms, as they are loaded.</summary>
    public static IEnumerable<string> All
    {
        get
        {
            string folder = Assets.FullPath("rooms");
            return Directory.GetFiles(folder, "*.json", SearchOption.AllDirectories).Order(StringComparer.Ordinal).Select(it => Path.ChangeExtension(Path.GetRelativePath(folder, it), null).Replace('\\', '/'));
        }
    }
}
