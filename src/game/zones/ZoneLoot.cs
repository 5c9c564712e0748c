namespace LanternsBelow;

/// <summary>How many of an item the furniture of a zone holds. The upper number is never reached.</summary>
public sealed record QuantitativeItemData(string item, int minAmount, int maxAmount);

/// <summary>What chests and furniture of a zone hold, and how many chests of each kind there are, in percent.</summary>
public sealed class ZoneChestProps
{
    public QuantitativeItemData[] furnitureGeneralItems = [];

    /// <summary>The items that each kind may hold. A function, since items exist only once the game has begun.</summary>
    public Func<ChestType, IEnumerable<ItemData>> itemsOfType = _ => [];
    public int commonChest = 55, rareChest = 32, epicChest = 13;

    public List<ItemData> GetCommonItemsOfType(ChestType type) => [.. itemsOfType(type)];

    /// <summary>Shares so many chests out among the kinds.</summary>
    public List<ZoneChestData> GetChestsData(int amountChests)
    {
        List<ZoneChestData> kinds =
        [
            new() { type = ChestType.CommonChest, probability = commonChest }, new() { type = ChestType.RareChest, probability = rareChest },
            new() { type = ChestType.EpicChest, probability = epicChest },
        ];
        PercentHelper.GetChestDataOfPrecents(kinds, amountChests);
        return kinds;
    }
}
