namespace Engine;

/// <summary>Small values by name that outlive the program, beside the saved games.</summary>
public static class Preferences
{
    const string FileName = "preferences.json";

    /// <summary>One value in the file.</summary>
    public sealed class Entry
    {
        public string key = "", value = "";
    }

    /// <summary>The contents of the file.</summary>
    public sealed class Store
    {
        public List<Entry> entries = [];
    }

    static Store? store; // null until something is asked for

    static List<Entry> Entries => (store ??= Read()).entries;

    public static string GetString(string key) => Find(key)?.value ?? "";
    public static int GetInt(string key, int otherwise = 0) => int.TryParse(Find(key)?.value, out int value) ? value : otherwise;
    public static void SetInt(string key, int value) => SetString(key, value.ToString());

    /// <summary>Sets a value, and saves it at once if that changes anything.</summary>
    public static void SetString(string key, string value)
    {
        var entry = Find(key);
        if (entry?.value == value) return;
        if (entry == null) Entries.Add(new() { key = key, value = value });
        else entry.value = value;
        Save();
    }

    public static void Delete(string key)
    {
        if (Entries.RemoveAll(it => it.key == key) > 0) Save();
    }

    /// <summary>Reads the file. If it is damaged or missing, reads the copy from before the last save; a damaged file is renamed.</summary>
    static Store Read()
    {
        if (Json.TryRead(Files.Load(FileName), out Store found)) return found;
        if (Files.SetAside(FileName) is { } aside) Log.Error($"{FileName} cannot be read. It was kept as {aside}");
        return Json.Read<Store>(Files.LoadFormer(FileName));
    }

    /// <summary>PERF: some are asked for in each frame, and a lambda would be garbage.</summary>
    static Entry? Find(string key)
    {
        foreach (var it in Entries)
            if (it.key == key) return it;
        return null;
    }

    /// <summary>Saves them once more, for when the disk has refused.</summary>
    public static void Save() => Files.Save(FileName, Json.Write(store ??= Read()));
}
