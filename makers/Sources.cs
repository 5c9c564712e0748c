using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Makers;

/// <summary>The sources of a maker. Tells which of them a thing depends on, so that only stale things are made anew.</summary>
public sealed partial class Sources
{
    readonly Dictionary<string, string> files, unbroken;
    readonly Dictionary<string, string> prints = [];

    /// <summary>The files in which types and extension methods are declared. Extension methods have a dot before their name.</summary>
    readonly ILookup<string, string> homes;

    /// <param name="project">the maker's folder; files that all makers share lie beside it</param>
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

    /// <summary>Returns a fingerprint of this code and all files that it needs, also indirectly. Comments and line breaks do not matter.</summary>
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

    // keeps spaces within quotes
    [GeneratedRegex(@"(""(?:\\.|[^""\\\n])*"")|\s+")]
    private static partial Regex Blank();

    [GeneratedRegex(@"\b(class|struct|record|enum|interface) (?!struct|class)(?<type>\w+)|\bstatic \S+ (?<method>\w+)(<\w+>)?\(this ")]
    private static partial Regex Declared();

    // types before a dot (but not properties of the same name), after new and in lists of base types, and methods with their dot
    [GeneratedRegex(@"(?<!\b[a-z]\w*\.)\b[A-Z]\w*(?=\.)|(?<=\bnew |: |typeof\()[A-Z]\w*|\.[A-Z]\w*(?=\()|(?<=\busing static [\w.]*)\b[A-Z]\w*(?=;)")]
    private static partial Regex Used();
}
