namespace Sound;

/// <summary>A name in the catalog: a piece of music, a background, or an effect, which has several takes and so several files.</summary>
/// <param name="Recipe">the source file that makes it, without ".cs"</param>
/// <param name="Takes">0 for music and backgrounds: they have one file, without a number</param>
public sealed record Title(string Name, string Recipe, int Takes = 0)
{
    public IEnumerable<string> Files => Takes == 0 ? [Name] : Enumerable.Range(1, Takes).Select(take => $"{Name}_{take}");
}

/// <summary>The folder of finished sounds. Checkouts on the same machine share what they have made.</summary>
public sealed class Library(string folder, Ledger ledger)
{
    public string PathOf(string file) => Path.Combine(folder, file + ".ogg");
    string Shared(Title it, string file) => Path.Combine(Path.GetTempPath(), "lanterns-sounds", ledger.Print(it.Recipe), file + ".ogg");

    public bool IsFresh(Title it) => ledger.IsFresh(it.Name, it.Recipe) && it.Files.All(file => File.Exists(PathOf(file)));

    /// <summary>Takes over what another checkout has made from the same recipe.</summary>
    public bool TryBorrow(Title it)
    {
        if (!it.Files.All(file => File.Exists(Shared(it, file)))) return false;
        foreach (string file in it.Files) Copy(Shared(it, file), PathOf(file));
        ledger.Enter(it.Name, it.Recipe);
        return true;
    }

    /// <summary>Copies a finished sound to where other checkouts find it.</summary>
    /// <param name="isNew">whether it was just made, and replaces the copy that is there</param>
    public void Share(Title it, bool isNew)
    {
        if (!ledger.IsFresh(it.Name, it.Recipe)) return;
        foreach (string file in it.Files.Where(file => File.Exists(PathOf(file))))
        {
            string shared = Shared(it, file);
            if (!isNew && File.Exists(shared)) continue;
            Directory.CreateDirectory(Path.GetDirectoryName(shared)!);
            Copy(PathOf(file), shared);
        }
    }

    /// <summary>Copies a file so that it is whole at once, since a running game may read it.</summary>
    public static void Copy(string from, string to)
    {
        string aside = $"{to}.{Environment.ProcessId}.new";
        File.Copy(from, aside, overwrite: true);
        File.Move(aside, to, overwrite: true);
    }

    /// <summary>Returns the files that belong to none of these names.</summary>
    public string[] Orphans(HashSet<string> known) => [.. Directory.EnumerateFiles(folder, "*.ogg", SearchOption.AllDirectories)
        .Select(file => Path.GetRelativePath(folder, file)[..^4].Replace('\\', '/')).Where(file => !known.Contains(file)).Order()];
}
