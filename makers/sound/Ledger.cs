namespace Sound;

/// <summary>Remembers from which sources each sound was made, so that only what is stale is made anew.</summary>
public sealed class Ledger
{
    /// <summary>The sources that every sound goes through.</summary>
    const string Always = "Take. Master. Loudness. AudioFile.";

    readonly string path;
    readonly SortedDictionary<string, string> made = new(StringComparer.Ordinal);
    readonly Makers.Sources sources;

    /// <param name="folder">where the sources are</param>
    /// <param name="content">where the sounds and the ledger are</param>
    public Ledger(string folder, string content)
    {
        path = Path.Combine(content, "made.txt");
        sources = new(folder);
        if (File.Exists(path)) made = new(File.ReadLines(path).Select(line => line.Split(' ')).ToDictionary(line => line[0], line => line[1]), StringComparer.Ordinal);
    }

    public bool IsFresh(string name, string recipe) => made.GetValueOrDefault(name) == Print(recipe);

    /// <summary>Tells whether it was ever made, from whatever sources.</summary>
    public bool Knows(string name) => made.ContainsKey(name);

    /// <summary>Writes down at once that a sound was made, so that it counts also if the run is stopped or another one runs at the same time.</summary>
    public void Enter(string name, string recipe)
    {
        string print = Print(recipe);
        Change(() => made[name] = print);
    }

    /// <summary>Forgets all sounds but these.</summary>
    public void Keep(IEnumerable<string> names) => Change(() =>
    {
        foreach (string name in made.Keys.Except(names).ToArray()) made.Remove(name);
    });

    void Change(Action change)
    {
        lock (path)
        {
            change();
            Makers.WholeFile.Write(path, string.Concat(made.Select(line => $"{line.Key} {line.Value}\n")));
        }
    }

    /// <summary>Returns a fingerprint of the recipe's file and of all that it needs.</summary>
    public string Print(string recipe) => sources.Print($"{recipe}. {Always}");
}
