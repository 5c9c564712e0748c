using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Makers;

/// <summary>A maker's own sources: which of them a thing is made by, so that only what is stale is made anew.</summary>
public sealed partial class Sources
{
    readonly Dictionary<string, string> files, unbroken;
    readonly Dictionary<string, string> prints = [];

    /// <summary>Where types are declared, and extension methods, these with a dot in front.</summary>
    readonly ILookup<string, string> homes;

    /// <param name="project">the maker's folder; what all makers share lies beside it</param>
    public Sources(string project)
    {
        files = Directory.GetFiles(project, "*.cs", SearchOption.AllDirectories).Where(it => !Path.GetRelativePath(project, it).StartsWith("obj"))
            .Concat(Directory.GetFiles(Path.Combine(project, ".."), "*.cs")).Order(StringComparer.Ordinal)
            .ToDictionary(it => it, it => Remark().Replace(File.ReadAllText(it).ReplaceLineEndings("\n"), ""));
        unbroken = files.ToDictionary(it => it.Key, it => Blank().Replace(it.Value, "$1"));
        homes = files.SelectMany(file => Declared().Matches(file.Value)
            .Select(it => (Name: it.Groups["type"].Success ? it.Groups["type"].Value : "." + it.Groups["method"].Value, File: file.Key)))
            .ToLookup(it => it.Name, it => it.File);
    }

    /// <summary>A fingerprint of all files that these words of code need, however indirectly. Where their lines are broken does not matter.</summary>
    public string Print(string code)
    {
        lock (prints)
        {
            if (prints.TryGetValue(code, out string? known)) return known;
            var used = new SortedSet<string>(StringComparer.Ordinal);
            var open = new Stack<string>([code]);
            while (open.TryPop(out string? text))
                foreach (string file in Used().Matches(text).SelectMany(it => homes[it.Value]))
                    if (used.Add(file)) open.Push(files[file]);
            return prints[code] = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(code + string.Concat(used.Select(it => unbroken[it])))))[..16];
        }
    }

    [GeneratedRegex(@"(?m)^ *(//.*)?\n| *//.*")]
    private static partial Regex Remark();

    // what stands in quotes is kept
    [GeneratedRegex(@"(""(?:\\.|[^""\\\n])*"")|\s+")]
    private static partial Regex Blank();

    [GeneratedRegex(@"\b(class|struct|record|enum|interface) (?!struct|class)(?<type>\w+)|\bstatic \S+ (?<method>\w+)(<\w+>)?\(this ")]
    private static partial Regex Declared();

    // a type before a dot, unless it is somebody's property of that name; after new, and what a type is based on; and methods with their dot
    [GeneratedRegex(@"(?<!\b[a-z]\w*\.)\b[A-Z]\w*(?=\.)|(?<=\bnew |: |typeof\()[A-Z]\w*|\.[A-Z]\w*(?=\()|(?<=\busing static [\w.]*)\b[A-Z]\w*(?=;)")]
    private static partial Regex Used();
}
