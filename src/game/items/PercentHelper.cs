namespace LanternsBelow;

/// <summary>Chooses entries by their percentages, and makes these add up to 100.</summary>
public static class PercentHelper
{
    public static ItemData? GetRandomItem(PickableItemListPosition[] items) => Pick(items)?.item;
    public static Template? GetRandomObject(SceneObjectListPosition[] items) => Pick(items)?.item;

    static T? Pick<T>(T[] items) where T : ListPoint
    {
        if (items.Length == 0) return null;
        int draw = Rng.Int(1, 101);
        foreach (var it in items)
        {
            draw -= it.probability;
            if (draw <= 0) return it;
        }
        return null;
    }

    /// <summary>Spreads the difference to 100 over all entries, in proportion to how far each can change.</summary>
    public static void AdjustItems(ListPoint[]? items)
    {
        if (items is not { Length: > 0 }) return;
        int sum = items.Sum(it => it.probability);
        int missing = 100 - sum; // negative if the sum is too large
        if (missing == 0) return;
        float canRiseBy = items.Sum(it => 100 - it.probability); // all entries together
        foreach (var it in items)
        {
            float change = missing > 0 ? (100 - it.probability) * missing / canRiseBy : it.probability * (float)missing / sum;
            it.probability = (int)MathF.Round(it.probability + change);
        }
        int rest = 100 - items.Sum(it => it.probability); // left over by rounding: the first entry that can takes it
        Array.Find(items, it => it.probability + rest is >= 0 and < 100)?.probability += rest;
    }

    /// <summary>Adjusts the entries after the changed one, one after the other, until the sum is 100.</summary>
    public static void AdjustItemsExcept(ListPoint[] items, int exceptIndex)
    {
        int excess = items.Sum(it => it.probability) - 100; // negative if the sum is too small
        for (int i = 1; i < items.Length && excess != 0; i++)
        {
            var it = items[(exceptIndex + i) % items.Length];
            int adjusted = Math.Clamp(it.probability - excess, 0, 100);
            excess -= it.probability - adjusted;
            it.probability = adjusted;
        }
    }

    /// <summary>Spreads a number of chests over their kinds.</summary>
    /// <param name="procents">the kinds, which are told their amounts</param>
    public static void GetChestDataOfPrecents(List<ZoneChestData> procents, int amountChests)
    {
        foreach (var it in procents)
        {
            it.amount = 0;
            it.procents = it.probability;
        }
        if (amountChests <= 0) return;
        SortByShare();
        int share = 100 / amountChests; // rounded down, so that a kind with 33 percent gets one of three chests
        for (int i = 0; i < amountChests; i++)
        {
            var kind = procents.Find(it => it.procents >= share);
            if (kind == null)
            {
                SortByShare(); // no kind has a whole share left: the one with the most left gets the chest
                kind = procents[0];
            }
            kind.procents -= share;
            kind.amount++;
        }

        void SortByShare()
        {
            ZoneChestData[] sorted = [.. procents.OrderByDescending(it => it.procents)]; // List.Sort would not keep the order of equal ones
            procents.Clear();
            procents.AddRange(sorted);
        }
    }
}
