namespace LanternsBelow;

/// <summary>Shuffles, and other methods for arrays and lists.</summary>
public static class ArrayHelper
{
    public static void ShuffleArray<T>(T[] array) => Shuffle(array);
    [UnusedButFixed] public static void ShuffleList<T>(List<T> list) => Shuffle(list);

    /// <summary>Shuffles a list in place, with one draw fewer than there are entries.</summary>
    public static void Shuffle<T>(this IList<T> list)
    {
        for (int i = list.Count - 1; i > 0; i--)
        {
            int j = Rng.Int(0, i + 1);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }

    /// <summary>Returns the entries of a list in random order.</summary>
    public static T[] Shuffled<T>(this IEnumerable<T> list)
    {
        T[] copy = [.. list];
        copy.Shuffle();
        return copy;
    }

    public static int[] GetRandomizedIndexes(int to) => Enumerable.Range(0, to).Shuffled();

    /// <summary>Shuffles numbers so that the first is not the last one of the order before.</summary>
    public static int[] GetRandomizedIndexes(int to, int oldLastValue)
    {
        int[] indexes = GetRandomizedIndexes(to);
        while (to > 1 && indexes[0] == oldLastValue) Shuffle(indexes);
        return indexes;
    }

    /// <summary>Finds an entry that is free for another use, or makes a new one and adds it.</summary>
    public static T FindOrAdd<T>(this List<T> list, Predicate<T> isFree, Func<T> make)
    {
        int index = list.FindIndex(isFree);
        if (index >= 0) return list[index];
        list.Add(make());
        return list[^1];
    }

    public static T[] Add<T>(T[]? array, T item) => [.. array ?? [], item];

    /// <summary>Fills a list up with empty entries.</summary>
    [UnusedButFixed]
    public static void EnlargeList<T>(List<T?> list, int count)
    {
        while (list.Count < count) list.Add(default);
    }

    public static bool Contains(int[]? arr, int value) => arr != null && Array.IndexOf(arr, value) >= 0;
    public static bool Contains(int[]? arr, int value, int maxIndex) => arr != null && arr.Take(maxIndex + 1).Contains(value);
}
