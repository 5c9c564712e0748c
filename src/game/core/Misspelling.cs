namespace LanternsBelow;

/// <summary>Suggests names that are like a mistyped one.</summary>
public static class Misspelling
{
    const int MostNames = 8;

    /// <summary>Returns the names that contain the word or, without any, the one that ends in nearly the same letters; "" if none is like it.</summary>
    public static string Hint(string name, IEnumerable<string> names)
    {
        string[] all = [.. names.Distinct()];
        string[] near = [.. all.Where(it => it.Contains(name, StringComparison.OrdinalIgnoreCase)).OrderBy(it => it.Length).Take(MostNames)];
        int mostChanges = name.Length / 3;
        if (near.Length == 0) near = [.. all.Where(it => DistanceToEnd(name, it) <= mostChanges).OrderBy(it => DistanceToEnd(name, it)).Take(1)];
        return near.Length == 0 ? "" : $". Perhaps {string.Join(", ", near)}?";
    }

    /// <summary>Counts the letters that have to be added, removed or changed until a path ends in that name.</summary>
    static int DistanceToEnd(string one, string path)
    {
        string other = one.Contains('/') ? path : path[(path.LastIndexOf('/') + 1)..];

        // row[j] is the number of changes from the first letters of `one`, one more in each round, to the first j letters of `other`
        int[] row = [.. Enumerable.Range(0, other.Length + 1)];
        for (int i = 0; i < one.Length; i++)
        {
            int corner = row[0]; // row[j] of the round before
            row[0]++;
            for (int j = 0; j < other.Length; j++)
            {
                int changed = corner + (char.ToUpperInvariant(one[i]) == char.ToUpperInvariant(other[j]) ? 0 : 1);
                corner = row[j + 1];
                row[j + 1] = Math.Min(changed, 1 + Math.Min(corner, row[j]));
            }
        }
        return row[^1];
    }
}
