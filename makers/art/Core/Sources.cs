using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Art;

/// The maker's own sources: which of them a sheet is drawn by, so that only what has changed is drawn again.
public static partial class Sources
{
    static readonly Dictionary<string, string> files = Directory.GetFiles(Path.Combine(Gallery.Home(), "makers", "art"), "*.cs", SearchOption.AllDirectories)
        .Where(it => !it.Contains($"{Path.DirectorySeparatorChar}obj{Path.DirectorySeparatorChar}")).ToDictionary(it => it, it => Remark().Replace(File.ReadAllText(it), ""));

    // by the names of their types, and of their extension methods with a dot in front
    static readonly ILookup<string, string> homes = files.SelectMany(file => Declared().Matches(file.Value).Select(it => (it.Value, File: file.Key)))
        .ToLookup(it => it.Value, it => it.File);

    /// A fingerprint of all files that these words of code need, however indirectly.
    public static string Print(string code)
    {
        var used = new SortedSet<string>(StringComparer.Ordinal);
        var open = new Stack<string>([code]);
        while (open.TryPop(out string? text))
            foreach (string file in Used().Matches(text).SelectMany(it => homes[it.Value]))
                if (used.Add(file)) open.Push(files[file]);
        return Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(code + string.Concat(used.Select(it => files[it])))));
    }

    [GeneratedRegex(@"//.*")]
    private static partial Regex Remark();

    [GeneratedRegex(@"(?<=\b(class|struct|record|enum|interface) )\w+|(?<=\bstatic \S+ )\w+(?=(<\w+>)?\(this )")]
    private static partial Regex Declared();

    [GeneratedRegex(@"\b[A-Z]\w*(?=\.)|(?<=\b(new|typeof|:) ?)[A-Z]\w*|(?<=\.)[A-Z]\w*(?=\()")]
    private static partial Regex Used();
}
