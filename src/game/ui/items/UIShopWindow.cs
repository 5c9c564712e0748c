namespace LanternsBelow;

/// <summary>One side of a shop, where the selected item can be sold to the other side.</summary>
public interface ISellSelectItem
{
    void SellSelectItem();
}

/// <summary>The seller's goods, which never run out.</summary>
public sealed class UIShopWindow : LocalInventoryUIManager, ISellSelectItem
{
    const int Places = 8; // of which those without goods are empty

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
