namespace LanternsBelow;

/// <summary>One of the goods of a shop: always the same item, or one chosen from several that suit the hero.</summary>
public sealed class ShopSlotProperty
{
    public ItemData? conreteItem;
    public ItemData[] itemList = [];
}

/// <summary>A seller's stock, currency and prices.</summary>
public sealed class ShopProperty
{
    public ShopCurrency currency;

    public float sellRatio = 1; // times the value of an item: what the hero pays for it
    public float buyRatio = 1; // times its value: what he gets for it

    public ShopSlotProperty medicSlot = new(); // against wounds
    public ShopSlotProperty megicSlot = new(); // another thing to use up
    public ShopSlotProperty keySlot = new(); // against madness, or what a quest needs
    public ShopSlotProperty specialSlot = new(); // something to throw or to lay
    public ShopSlotProperty artefactForPlayerSlot = new(); // a weapon
    public ShopSlotProperty allArtefactSlot = new(); // clothes
    public ShopSlotProperty anyArtefactSlot = new(); // an amulet
    public ShopSlotProperty lockedArtefactSlot = new(); // a rarer weapon or garment, or a book
    public Sprite? portret, background;
    public int nameId, greetingId; // the numbers of the texts with the seller's name and his greeting

    ItemData[]? cacheResult;

    /// <summary>The present stock; empty before the hero has seen it.</summary>
    public IEnumerable<ItemData> itemsOnSale => cacheResult ?? [];

    public void Restock(ItemData[] stock)
    {
        cacheResult = stock;
        Shop.useItemsEnyStore.AddRange(stock);
    }

    /// <summary>Chooses the stock by chance when the hero first comes.</summary>
    public ItemData[] GenerateItemsForShop()
    {
        if (cacheResult != null) return cacheResult;
        List<ItemData> stock = [];
        foreach (var slot in (ShopSlotProperty[])[medicSlot, megicSlot, keySlot, specialSlot, artefactForPlayerSlot, allArtefactSlot,
            anyArtefactSlot, lockedArtefactSlot])
            AddOne(stock, slot);
        Restock([.. stock]);
        return cacheResult!;
    }

    /// <summary>Adds one thing of a category that suits the hero and that no shop of the zone has offered yet.</summary>
    static void AddOne(List<ItemData> stock, ShopSlotProperty slot)
    {
        if (slot.conreteItem is { } always)
        {
            stock.Add(always);
            return;
        }
        var hero = (ItemHeroType)(ZoneManager.instance?.Hero ?? HeroType.Detective);
        ItemData[] choice = [.. slot.itemList.Where(IsWanted)];
        if (choice.Length > 0) stock.Add(choice[Rng.Int(0, choice.Length)]);

        bool IsWanted(ItemData item)
        {
            bool isOfferedAlready = stock.Contains(item) || Shop.useItemsEnyStore.Contains(item);
            return !isOfferedAlready && Inventory.isEqualItemAndSlotHeroType(item.heroTypeMask, hero);
        }
    }
}
