using LanternsBelow;

/// <summary>Sells and buys in a shop as a sensible player does.</summary>
static class Trader
{
    public const string NightLight = "Night-light"; // always bought, since it is cheap and may be needed

    const int AidKits = 6, Throwables = 5; // how many he wants to have
    const int Reserve = 150; // money that he keeps when he buys a book
    const float ClearMind = 85; // up to which he eats chocolate
    const float MindOfChocolate = 6; // that one restores

    /// <summary>Sells and buys in the shop that is open.</summary>
    public static void Trade(UnitPlayer hero)
    {
        if (Shop.getShopInventory is not { } stock || Shop.currentProperty is not { } shop) return;
        var inventory = hero.inventory;
        Wardrobe.WearBest(inventory);
        foreach (var slot in inventory.bagItems) // what he wears does not lie in the bag
            while (IsUseless(slot.item?.data)) Shop.BuyItem(new(inventory.GetIndexOf(slot), inventory), shop.currency);
        foreach (var good in stock.allItems.Select(it => it.item?.data).OfType<ItemData>().OrderByDescending(it => it.moneySellValue)) Buy(good, hero, shop);
        if (!stock.allItems.Exists(it => it.item?.data?.Id == Medicine.Chocolate)) return;
        for (float mind = hero.playerStatsManager.mind.Value; mind < ClearMind; mind += MindOfChocolate)
        {
            bool isBought = Shop.SellItem(inventory, DataBaseManager.GetItem(Medicine.Chocolate)!, shop.currency);
            if (!isBought) return;
            Medicine.EatChocolate(inventory);
        }
    }

    /// <summary>Tells whether the hero has no use for an item in his bag: neither wears nor uses it.</summary>
    static bool IsUseless(ItemData? item) =>
        item is { isSellable: true } && item.Type != ItemType.SpecialItem && !Medicine.Heals(item) && (item.isEquipable || !item.isUsable);

    /// <summary>Buys an item if it is better than the hero's own. Also buys a night-light, books that are new to him, and as many aid kits as he needs.</summary>
    static void Buy(ItemData good, UnitPlayer hero, ShopProperty shop)
    {
        var inventory = hero.inventory;
        bool isMissingLight = good.Id == NightLight && !inventory.allItems.Exists(it => it.item?.data == good);
        bool isBetter = Wardrobe.FindPlaceFor(good, inventory) != null;
        if ((isBetter || isMissingLight) && Shop.IsCanSell(good, shop.currency))
        {
            Shop.SellItem(inventory, good, shop.currency);
            Wardrobe.WearBest(inventory);
            return;
        }
        if (IsNewBook(good) && inventory.GetMoneyValue(shop.currency) > Shop.GetPriceSellItem(good, shop.currency) + Reserve)
        {
            Shop.SellItem(inventory, good, shop.currency);
            return;
        }
        while (IsNeeded(good, inventory) || Medicine.Cures(good, hero))
        {
            bool isBought = Shop.SellItem(inventory, good, shop.currency);
            if (!isBought) return;
            Medicine.Cure(hero);
        }
    }

    /// <summary>Tells whether an item is a book that the hero has not read. Books about a sleeper help in that sleeper's night.</summary>
    static bool IsNewBook(ItemData good) => StoryController.isLastChapter && Array.Exists(LegenderyInfoItemDatabase.Asset.Value.data, it => it.item == good.Id && !it.IsFound);

    /// <summary>Tells whether the hero needs one more of an item that heals, revives or is thrown.</summary>
    static bool IsNeeded(ItemData good, Inventory inventory)
    {
        if (good.Id == Wardrobe.SecondLife) return Count(it => it == good) == 0;
        if (good.Type == ItemType.SpecialItem)
        {
            bool hasPlace = inventory.specialSlot.isOpen && (inventory.specialSlot.item?.data ?? good) == good;
            return hasPlace && Count(it => it == good) < Throwables;
        }
        return Medicine.Heals(good) && Count(Medicine.Heals) < AidKits;

        int Count(Predicate<ItemData?> isCounted) => inventory.allItems.Sum(it => isCounted(it.item?.data) ? it.item!.count : 0);
    }
}
