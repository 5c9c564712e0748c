namespace LanternsBelow;

/// <summary>The open shop: its stock, its prices, and its trade. "Sell" and "buy" are said of the shop, not of the hero.</summary>
public static class Shop
{
    const float HighestPrice = 1 << 30;

    /// <summary>What all shops of this zone have offered, so that none offers the same as another.</summary>
    internal static List<ItemData> useItemsEnyStore = [];

    /// <summary>The shop that was shown last. It is set before the screen opens.</summary>
    public static ShopProperty? currentProperty
    {
        get;
        set
        {
            field = value;
            GlobalInputManager.interfaceActions.IgnoreConfirming(); // a double press would buy something
        }
    }

    /// <summary>The shop's stock, as the screen shows it. Sold items stay in it.</summary>
    public static Inventory? getShopInventory { get; private set; }

    public static ItemData[] getShopItems => currentProperty?.GenerateItemsForShop() ?? [];

    static UnitPlayer? Hero => PlayerManager.instancePlayer;

    public static void ShowShop(ShopProperty property)
    {
        if (GameplayUIManager.Inst is not { } screens || Hero is { isDead: true }) return; // the hero may have died before the stall opened
        currentProperty = property;
        getShopInventory = new(itemDropper: null, new() { bagSlotCount = 1, openBagSlots = 1 }, new()
        {
            items = [.. getShopItems.Select((item, i) => new ItemInventoryData { index = i, itemId = item.Id, amount = 1, isOpen = true })],
        });
        screens.ShowUIElement(GamePlayUI.Shop);
    }

    /// <summary>Forgets what was offered, for the next zone.</summary>
    public static void ResetShopProperty() => useItemsEnyStore.Clear();

    /// <summary>The price that the hero pays: whole coins, so what costs less than one is free.</summary>
    public static int GetPriceSellItem(ItemData? item, ShopCurrency currency)
    {
        if (item == null) return 0;
        if (currentProperty is not { } shop) return 1;
        float price = shop.sellRatio * item.GetSellValue(currency);
        price -= price * DiscountPart(it => currency == ShopCurrency.Money ? it.moneyDiscountAmount : it.intelligenceDiscountAmount);
        return (int)Math.Clamp(price, 0, HighestPrice);
    }

    /// <summary>What the shop pays for an item. The hero gets whole coins, without the fraction.</summary>
    public static float GetPriceBuyItem(ItemData? item, ShopCurrency currency)
    {
        if (item == null) return 0;
        if (currentProperty is not { } shop) return 1;
        float price = shop.buyRatio * item.GetSellValue(currency);
        return price + price * DiscountPart(it => currency == ShopCurrency.Money ? it.moneyOverchargeAmount : it.intelligenceOverchargeAmount);
    }

    public static bool IsCanSell(ItemData item, ShopCurrency type) => Hero is { } hero && hero.inventory.GetMoneyValue(type) >= GetPriceSellItem(item, type);

    /// <summary>Sells one thing into the hero's pockets, or before his feet when they are full.</summary>
    public static bool SellItem(Inventory inventory, ItemData item, ShopCurrency type)
    {
        if (!IsCanSell(item, type)) return false;
        Pay(item, type);
        item.Unlock();
        bool hasRoom = inventory.TryAddItem(new() { data = item });
        if (!hasRoom && ZoneManager.instance?.actualRoom is { } room) ItemDroperHelper.DropItem(item, room, Hero!.Position);
        GamePlayStateManager.SaveSoon(afterFight: true);
        return true;
    }

    /// <summary>Sells one thing into the slot that the hero chose; if it does not fit there, he keeps his money.</summary>
    public static bool SellItem(ItemData item, InventorySlotInfo toSlotInfo, ShopCurrency type)
    {
        if (!IsCanSell(item, type)) return false;
        if (!toSlotInfo.inventory.TryPutItemToSlot(new() { data = item }, toSlotInfo.id)) return false;
        Pay(item, type);
        GamePlayStateManager.SaveSoon(afterFight: true);
        return true;
    }

    public static void BuyItem(InventorySlotInfo slotInfo, ShopCurrency type)
    {
        if (Hero?.inventory is not { } pockets || slotInfo.slot.item == null) return;
        var item = slotInfo.inventory.SellItem(slotInfo, type);
        pockets.SetMoneyValue(pockets.GetMoneyValue(type) + (int)GetPriceBuyItem(item, type), type);
        GamePlayStateManager.SaveSoon(afterFight: true);
    }

    static void Pay(ItemData item, ShopCurrency type)
    {
        int price = GetPriceSellItem(item, type);
        var pockets = Hero!.inventory;
        pockets.SetMoneyValue(pockets.GetMoneyValue(type) - price, type);
        StorePlatfroms.StorePlatformManager.achievementResolver.MoneySpent(price, type);
    }

    /// <summary>The part by which what the hero wears changes prices.</summary>
    static float DiscountPart(Func<ShopDiscount, int> amount) =>
        (Hero?.GetPassiveEffects(PassiveEffectType.ShopDiscount)?.OfType<ShopDiscount>().Sum(amount) ?? 0) * 0.01f;
}
