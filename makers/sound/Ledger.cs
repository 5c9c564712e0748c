using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Sound;

/// <summary>Remembers from which sources each sound was made, so that only what is stale is made anew.</summary>
public sealed partial class Ledger
{
    private static readonly string[] Always = ["Take", "Wave", "Filters", "Curve", "Body", "Reverb", "Stereo", "Master", "Loudness", "AudioFile"];

    private readonly string path;
    private readonly SortedDictionary<string, string> made = new(StringComparer.Ordinal);
    private readonly Dictionary<string, string> sources;
    private readonly Dictionary<string, string> prints = [];

    /// <param name="folder">where the sources are</param>
    /// <param name="content">where the sounds and the ledger are</param>
    public Ledger(string folder, string content)
    {
        path = Path.Combine(content, "made.txt");
        sources = Directory.EnumerateFiles(folder, "*.cs", SearchOption.AllDirectories).Where(file => !Path.GetRelativePath(folder, file).StartsWith("obj"))
            .ToDictionary(file => Path.GetFileNameWithoutExtension(file), file => Remark().Replace(File.ReadAllText(file).ReplaceLineEndings("\n"), ""));
        if (File.Exists(path)) made = new(File.ReadLines(path).Select(line => line.Split(' ')).ToDictionary(line => line[0], line => line[1]), StringComparer.Ordinal);
    }

    public bool IsFresh(string name, string recipe) => made.GetValueOrDefault(name) == Print(recipe);

    /// <summary>Whether it was ever made, from whatever sources.</summary>
    public bool Knows(string name) => made.ContainsKey(name);

    /// <summary>Written at once: what is done stays done, also when the rest is given up or somebody else is building.</summary>
    public void Enter(string name, string recipe)
    {
        string print = Print(recipe);
        Change(() => made[name] = print);
    }

    public void Keep(IEnumerable<string> names) => Change(() =>
    {
        foreach (string name in made.Keys.Except(names).ToArray()) made.Remove(name);
    });

    private void Change(Action change)
    {
        lock (path)
        {
            change();
            File.WriteAllText(path + ".new", string.Concat(made.Select(line => $"{line.Key} {line.Value}\n")));
            File.Move(path + ".new", path, overwrite: true); // never half written, whenever somebody ends this
        }
    }

    /// <summary>A fingerprint of the recipe's file and of all files that it uses, however indirectly.</summary>
    public string Print(string recipe)
    {
        if (prints.TryGetValue(recipe, out string? known)) return known;
        var used = new SortedSet<string>(Always, StringComparer.Ordinal);
        var open = new Stack<string>([recipe]);
        while (open.TryPop(out string? file))
            if (used.Add(file))
                foreach (Match use in Use().Matches(sources[file])) if (sources.ContainsKey(use.Value)) open.Push(use.Value);
        return prints[recipe] = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(string.Concat(used.Select(file => sources[file])))))[..12];
    }

    [GeneratedRegex(@"//.*")]
    private static partial Regex Remark();

    [GeneratedRegex(@"(?<![.\w])[A-Z]\w+(?=[.(])")]
    private static partial Regex Use();
}
