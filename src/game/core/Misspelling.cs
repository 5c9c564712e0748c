namespace LanternsBelow;

/// <summary>Suggests names that are like a mistyped one.</summary>
public static class Misspelling
{
    const int MostNames = 8;

    /// <summary>Returns the names that contain the word or, without any, the one that ends in nearly the same letters; "" if none is like it.</summary>
    public static string Hint(string name, IEnumerable<string> names)
    {
        string[] all = [.. names.Distinct()];
        string[] containing = [.. all.Where(it => it.Contains(name, StringComparison.OrdinalIgnoreCase)).OrderBy(it => it.Length).Take(MostNames)];
        if (containing.Length > 0) return $". Perhaps {string.Join(", ", containing)}?";
        string? nearest = all.MinBy(it => DistanceToEnd(name, it));
        int mostChanges = name.Length / 3;
        return nearest != null && DistanceToEnd(name, nearest) <= mostChanges ? $". Perhaps {nearest}?" : "";
    }

    /// <summary>Counts the letters that have to be added, removed or changed until a path ends in that name.</summary>
    static int DistanceToEnd(string name, string path)
    {
        string end = name.Contains('/') ? path : path[(path.LastIndexOf('/') + 1)..];

        // row[j] is the number of changes from the first letters of the name, one more in each round, to the first j letters of the end
        int[] row = [.. Enumerable.Range(0, end.Length + 1)];
        for (int i = 0; i < name.Length; i++)
        {
            int previous = row[0]; // row[j] of the round before
            row[0]++;
            for (int j = 0; j < end.Length; j++)
            {
                bool isSameLetter = char.ToUpperInvariant(name[i]) == char.ToUpperInvariant(end[j]);
                int withThisLetter = previous + (isSameLetter ? 0 : 1);
                previous = row[j + 1];
                row[j + 1] = Math.Min(withThisLetter, 1 + Math.Min(previous, row[j]));
            }
        }
        return row[^1];
    }
}
