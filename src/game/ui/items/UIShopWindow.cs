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

    /// <summary>Adds empty slots if there are few goods. The player can drop his own items on them, to sell these.</summary>
    public void FillUp()
    {
        foreach (var place in empty) place.Object.Destroy();
        empty = [.. Enumerable.Range(0, Math.Max(0, Places - allItemSlots.Count)).Select(_ => gridCommonSlot.AddSlot(new()))];
        foreach (var place in empty) place.Object.Add(new UIElemetType { Type = UIElementTypes.ItemSlot });
    }

    public void ShowPrices()
    {
        foreach (var slot in allItemSlots) slot.Get<UIItemPrice>()?.SetPrice(slot.item);
    }

    /// <summary>Sells an item into the hero's slot onto which it was dragged, if he can pay and it fits there.</summary>
    public override void DropItem(UIInventoryItem item, IUIElementType toObject)
    {
        if (toObject is UIInventoryItemSlot target && target.inventory != inventory) Shop.SellItem(item.data, target.slotInfo, Currency);
    }

    public override void UseItem(int slot) => SellSelectItem();

    /// <summary>Sells the hero one of the selected items.</summary>
    public void SellSelectItem()
    {
        if (currentSelectSlot?.item?.data is not { } item) return;
        if (!Shop.IsCanSell(item, Currency))
        {
            UIShop.CallNoMoney();
            return;
        }
        UIShop.CallBuySuccessful(Shop.GetPriceSellItem(item, Currency), Currency);
        Shop.SellItem(PlayerManager.instancePlayer!.inventory, item, Currency);
    }
}

/// <summary>The hero's own inventory beside the seller's goods. Items cannot be dropped on the floor here.</summary>
public sealed class UIShopPlayerInvetory : LocalInventoryUIManager, ISellSelectItem
{
    static ShopCurrency Currency => Shop.currentProperty!.currency;

    public override void DropItem(UIInventoryItem item, IUIElementType toObject)
    {
        if (toObject is UIInventoryItemSlot target && target.inventory == inventory) inventory.ResolveItemDrop(item.slot.slotInfo, target.slotInfo);
        else if (toObject.elementType == UIElementTypes.ItemSlot) // a place among the goods, also an empty one
        {
            item.slot.Select();
            SellFullItemInSelectSlot();
        }
    }

    public override void UseItem(int slot) => SellSelectItem();

    /// <summary>Sells the shop one of the selected items.</summary>
    public void SellSelectItem()
    {
        if (currentSelectSlot?.item?.data is not { isSellable: true } item) return;
        UIShop.CallSellSuccessful((int)Shop.GetPriceBuyItem(item, Currency), Currency);
        Shop.BuyItem(currentSelectSlot.slotInfo, Currency);
    }

    /// <summary>Sells the shop all of the selected items.</summary>
    public void SellFullItemInSelectSlot()
    {
        for (int unsold = currentSelectSlot?.item?.count ?? 0; unsold > 0; unsold--) SellSelectItem();
    }
}

/// <summary>The label of the seller's items, with their price and the key to buy them.</summary>
public sealed class UIShopInfoWindow : UIItemInfoWindow
{
    public WornNow wornNow = null!;

    /// <summary>What the seller says. It is hidden while the item that the hero wears is shown for comparison.</summary>
    public SceneObject words = null!;

    protected override IEnumerable<ItemAction> GetActions(ItemSlot slot) =>
        [new(ActionDescriptionInputType.Use, Texts.Buy, ((ISellSelectItem)inventoryUIWindow).SellSelectItem, isQuiet: true)];

    protected override string GetPrice(ItemData data)
    {
        var currency = Shop.currentProperty!.currency;
        return $"{currency.Write(Shop.GetPriceSellItem(data, currency))}{LocalizationManager.FullStop} ";
    }

    protected override void ShowItem(ItemData? data)
    {
        wornNow.Show(data);
        words.Active = wornNow.text.Text == "";
    }

    protected override void SwitchedOff()
    {
        base.SwitchedOff();
        ShowItem(null);
    }
}

/// <summary>The label of the hero's items, with what the seller pays and the key to sell them.</summary>
public sealed class UIShopPlayerInventoryInfo : UIItemInfoWindow
{
    protected override IEnumerable<ItemAction> GetActions(ItemSlot slot)
    {
        if (slot.item!.data!.isSellable)
            yield return new(ActionDescriptionInputType.Use, Texts.Sell, ((ISellSelectItem)inventoryUIWindow).SellSelectItem, isQuiet: true);
    }

    protected override string GetPrice(ItemData data)
    {
        if (!data.isSellable) return LocalizationManager.GetText(Texts.NobodyPaysForThat) + " ";
        var currency = Shop.currentProperty!.currency;
        // with cents, although the seller pays only whole dollars
        string price = currency.Write(MathF.Round(Shop.GetPriceBuyItem(data, currency), 2).ToString(CultureInfo.InvariantCulture));
        string sentence = currency == ShopCurrency.Money ? LocalizationManager.GetText(Texts.ItWouldFetch).Fill(price) : price + LocalizationManager.FullStop;
        return sentence + " ";
    }
}
