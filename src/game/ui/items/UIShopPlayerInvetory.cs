namespace LanternsBelow;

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
