namespace Art;

/// <summary>A sheet of still pictures in the game's content folder. It is declared as a public static field beside the code that draws it.</summary>
/// <param name="Last">the file that is written last, in the content folder</param>
public sealed record Sheet(string Name, string Last, Action<string> Write)
{
    /// <param name="folder">"world" for pictures that lamps light</param>
    public Sheet(string name, Func<IEnumerable<(string, Sprite)>> draw, string folder = "world")
        : this(name, Path.Combine("pictures", folder, name + ".json"),
            content => SheetWriter.WriteAtlas(name, [.. draw()], Path.Combine(content, "pictures", folder), isLit: folder == "world"))
    { }
}

/// <summary>All sheets of still pictures, and which are to be drawn anew.</summary>
public static class Sheets
{
    static readonly (Sheet Sheet, string Recipe)[] all =
        [.. from it in Declared.All<Sheet>() orderby it.It.Name select (it.It, $"{nameof(SheetWriter)}. {nameof(World.Workshop)}. {nameof(Numbers)}. {it.By.Name}.")];

    public static bool Has(string name) => all.Any(it => it.Sheet.Name == name);

    /// <summary>Returns the sheets that can wait: neither seen in the menu nor ever drawn.</summary>
    public static string[] Later() =>
        [.. all.Select(it => it.Sheet).Where(it => it.Last.StartsWith(Path.Combine("pictures", "world")) && it.Name != "items" && !File.Exists(Path.Combine(Content, it.Last)))
            .Select(it => it.Name)];

    /// <summary>Draws the sheets that are missing, and those whose sources differ from those of the last time.</summary>
    public static void Write(Func<string, bool> isAsked)
    {
        string notes = Path.Combine(Content, "pictures", "made.txt");
        var sources = new Makers.Sources(Path.Combine(Gallery.Home(), "makers", "art"));
        string[] drawn = File.Exists(notes) ? File.ReadAllLines(notes) : [], now = [.. all.Select(it => $"{it.Sheet.Name} {sources.Print(it.Recipe)}")];
        Sheet[] stale = [.. all.Where((it, i) => !drawn.Contains(now[i]) || !File.Exists(Path.Combine(Content, it.Sheet.Last))).Select(it => it.Sheet)];
        Sheet[] wanted = [.. stale.Where(it => isAsked(it.Name))];
        List<string> done = [.. all.Zip(now).Where(it => !stale.Contains(it.First.Sheet)).Select(it => it.Second)];
        File.WriteAllLines(notes, done); // before drawing: a maker that is killed then leaves half a picture, which must not count as drawn
        using var progress = new Makers.Progress("pictures", wanted.Length, 2 * Makers.Progress.Width + 1);
        Parallel.ForEach(wanted, it =>
        {
            it.Write(Content);
            lock (done)
            {
                done.Add(now[Array.FindIndex(all, that => that.Sheet == it)]);
                File.WriteAllLines(notes, done);
            }
            progress.Step();
        });
    }

    /// <summary>Returns the names of files that are not what would be written now.</summary>
    public static List<string> Stale()
    {
        string trial = Directory.CreateTempSubdirectory().FullName;
        try
        {
            foreach (string folder in (string[])["pictures/world", "pictures/interface", "fonts"]) Directory.CreateDirectory(Path.Combine(trial, folder));
            Parallel.ForEach(all, it => it.Sheet.Write(trial));
            return [.. Directory.GetFiles(trial, "*", SearchOption.AllDirectories).Select(it => Path.GetRelativePath(trial, it))
                .Where(it => !IsSame(Path.Combine(trial, it), Path.Combine(Content, it))).Order(StringComparer.Ordinal)];
        }
        finally { Directory.Delete(trial, recursive: true); }
    }

    static string Content => Path.Combine(Gallery.Home(), "content");
    static bool IsSame(string a, string b) => File.Exists(b) && File.ReadAllBytes(a).AsSpan().SequenceEqual(File.ReadAllBytes(b));
}
