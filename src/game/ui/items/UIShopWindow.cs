using System.Globalization;

namespace LanternsBelow;

/// <summary>The seller's goods, which never run out.</summary>
public sealed class UIShopWindow : LocalInventoryUIManager, ISellSelectItem
{
    const int Places = 8;

    SlotFace[] empty = [];

    static ShopCurrency Currency => Shop.currentProperty!.currency;

    public override void AddNewItem(ItemData itemData, int toSlot)
    {
        base.AddNewItem(itemData, toSlot);
        UIItemPrice.Build(allItemSlots[toSlot]);
    }

    /// <summary>Adds empty places to a small offer, so that the table is full.</summary>
    public void FillUp()
    {
        foreach (var place in empty) place.Object.Destroy();
        empty = [.. Enumerable.Range(0, Math.Max(0, Places - allItemSlots.Count)).Select(_ => gridCommonSlot.AddSlot(new()))];
    }

    public void ShowPrices()
    {
        foreach (var slot in allItemSlots) slot.Get<UIItemPrice>()?.SetPrice(slot.item);
    }

    /// <summary>Sells a thing into the slot of the hero onto which it was carried.</summary>
    public override void DropItem(UIInventoryItem item, IUIElementType toObject)
    {
        if (toObject is UIInventoryItemSlot target && target.inventory != inventory) Sell(item.data, () => Shop.SellItem(item.data, target.slotInfo, Currency));
    }

    public override void UseItem(int slot) => SellSelectItem();

    /// <summary>Sells the hero one of the chosen things.</summary>
    public void SellSelectItem()
    {
        if (currentSelectSlot?.item?.data is { } item) Sell(item, () => Shop.SellItem(PlayerManager.instancePlayer!.inventory, item, Currency));
    }

    /// <summary>Sells a thing, and shows what it cost, or that he cannot pay.</summary>
    static void Sell(ItemData item, Func<bool> sell)
    {
        int price = Shop.GetPriceSellItem(item, Currency); // what he buys may make it cheaper
        if (!Shop.IsCanSell(item, Currency)) UIShop.CallNoMoney();
        else if (sell()) UIShop.CallBuySuccessful(price, Currency);
    }
}

/// <summary>The hero's own things. Nothing can be thrown away here.</summary>
public sealed class UIShopPlayerInvetory : LocalInventoryUIManager, ISellSelectItem
{
    static ShopCurrency Currency => Shop.currentProperty!.currency;

    public override void DropItem(UIInventoryItem item, IUIElementType toObject)
    {
        if (toObject is UIInventoryItemSlot target && target.inventory == inventory) inventory.ResolveItemDrop(item.slot.slotInfo, target.slotInfo);
        else if (toObject.elementType is UIElementTypes.ItemSlot or UIElementTypes.Storage) // anywhere on the seller's table
        {
            item.slot.Select();
            SellFullItemInSelectSlot();
        }
    }

    public override void UseItem(int slot) => SellSelectItem();

    public void SellSelectItem()
    {
        if (currentSelectSlot?.item?.data is not { isSellable: true } item) return;
        UIShop.CallSellSuccessful((int)Shop.GetPriceBuyItem(item, Currency), Currency);
        Shop.BuyItem(currentSelectSlot.slotInfo, Currency);
    }

    public void SellFullItemInSelectSlot()
    {
        for (int left = currentSelectSlot?.item?.count ?? 0; left > 0; left--) SellSelectItem();
    }
}

/// <summary>The label of a thing in the shop: what it does, and the key that buys it.</summary>
public sealed class UIShopInfoWindow : UIItemInfoWindow
{
    public WornNow wornNow = null!;

    readonly ItemAction sell;

    public UIShopInfoWindow() =>
        sell = new(ActionDescriptionInputType.Use, Texts.Buy, () => (inventoryUIWindow as ISellSelectItem)?.SellSelectItem(), isQuiet: true);

    protected override IEnumerable<ItemAction> GetActions(ItemSlot slot) => [sell];
    protected override void ShowItem(ItemData? data) => wornNow.Show(data);
}

/// <summary>A label that also says what the thing would fetch.</summary>
public sealed class UIShopPlayerInventoryInfo : UIItemInfoWindow
{
    public WornNow priceView = null!;

    readonly ItemAction sell;

    public UIShopPlayerInventoryInfo() =>
        sell = new(ActionDescriptionInputType.Use, Texts.Sell, () => (inventoryUIWindow as ISellSelectItem)?.SellSelectItem(), isQuiet: true);

    protected override IEnumerable<ItemAction> GetActions(ItemSlot slot) => slot.item!.data!.isSellable ? [sell] : [];

    protected override void ShowItem(ItemData? data)
    {
        var currency = Shop.currentProperty!.currency;
        int price = (int)Shop.GetPriceBuyItem(data, currency);
        if (data == null) priceView.Say(Texts.ChooseAThingOfYoursToSee);
        else if (!data.isSellable) priceView.Say(Texts.NobodyPaysForThat);
        else if (currency == ShopCurrency.Money) priceView.Say(Texts.ItWouldFetch, currency.Write(price));
        else priceView.Say(Texts.Findings, price.ToString(CultureInfo.InvariantCulture));
    }

    protected override void SwitchedOff()
    {
        base.SwitchedOff();
        priceView.Say(Texts.ChooseAThingOfYoursToSee);
    }
}
