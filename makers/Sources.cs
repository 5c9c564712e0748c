using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Makers;

/// <summary>The sources of a maker. Tells which of them a thing depends on, so that only stale things are made anew.</summary>
public sealed partial class Sources
{
    readonly Dictionary<string, string> files, withoutSpaces;
    readonly Dictionary<string, string> prints = [];

    /// <summary>The files in which types and extension methods are declared. Extension methods have a dot before their name.</summary>
    readonly ILookup<string, string> homes;

    /// <param name="project">the maker's folder; files that all makers share lie beside it</param>
    public Sources(string project)
    {
        files = Directory.GetFiles(project, "*.cs", SearchOption.AllDirectories).Where(it => !Path.GetRelativePath(project, it).StartsWith("obj"))
            .Concat(Directory.GetFiles(Path.Combine(project, ".."), "*.cs")).Order(StringComparer.Ordinal)
            .ToDictionary(it => it, it => Remark().Replace(File.ReadAllText(it).ReplaceLineEndings("\n"), ""));
        withoutSpaces = files.ToDictionary(it => it.Key, it => Blank().Replace(it.Value, "$1"));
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
            return prints[code] = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(code + string.Concat(used.Select(it => withoutSpaces[it])))))[..16];
        }
    }

    [GeneratedRegex(@"(?m)^ *(//.*)?\n| *//.*")]
    private static partial Regex Remark();

    // keeps spaces within quotes
    [GeneratedRegex(@"(""(?:\\.|[^""\\\n])*"")|\s+")]
    private static partial Regex Blank();

    [GeneratedRegex(@"\b(class|struct|record|enum|interface) (?!struct|class)(?<type>\w+)|\bstatic \S+ (?<method>\w+)(<\w+>)?\(this ")]
    private static partial Regex Declared();

    // The ways to name what another file declares. A type that only stands before a variable is not among them: whoever makes such an object names it in one of these ways.
    [GeneratedRegex(@"(?<!\b[a-z]\w*\.)\b[A-Z]\w*(?=\.)" // a type before a dot: Palette.Ink, but not it.Palette.Ink
        + @"|(?<=\bnew |: |typeof\()[A-Z]\w*" // new Rat(), class Rat : Creature, typeof(Rat)
        + @"|\.[A-Z]\w*(?=\()" // a method, which may be an extension: m.Rifle(b)
        + @"|(?<=\busing static [\w.]*)\b[A-Z]\w*(?=;)")] // using static Art.Palette;
    private static partial Regex Used();
}
