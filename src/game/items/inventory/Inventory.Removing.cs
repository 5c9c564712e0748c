namespace LanternsBelow;

/// <summary>Uses items, drops them, and gives them to a seller.</summary>
public sealed partial class Inventory
{
    /// <summary>Tells whether an item is for the hero whose inventory this is. The storage and shops have none.</summary>
    bool IsForThisHero(ItemData data) => equipmentSlots.Count > 0 && isEqualItemAndSlotHeroType(data.heroTypeMask, invSettings.availableHero);

    public bool IsCanUseItem(ItemSlot slot) => slot.item?.data is { isUsable: true } data && IsForThisHero(data);

    public void UseSlot(int slot)
    {
        if (allItems[slot].item?.data is { } data && ItemUseHandler?.Invoke(data) != false) onUseItem?.Invoke(slot);
    }

    /// <param name="slot">counted from 0 on the belt</param>
    public void UseBeltSlot(int slot)
    {
        if (allItems.Where(it => it.slotType == InventorySlotType.Belt).ElementAtOrDefault(slot) is { } place) UseSlot(GetIndexOf(place));
    }

    /// <summary>Removes one piece. An emptied slot of the belt is filled from the bag, and so is the special one.</summary>
    public void RemoveItem(int fromSlot)
    {
        if (allItems[fromSlot].item is not { count: > 0 } item) return;
        if (item.data.isStackable && item.count > 1)
        {
            DecreaseStackable(fromSlot);
            return;
        }
        DeleteItem(fromSlot);
        InventoryAutoSlotHelper.FindAndAddItem(item.data, new(fromSlot, this));
        if (allItems[fromSlot].slotType == InventorySlotType.Weapon) RefreshCurrentWeapon();
    }

    /// <summary>Drops all pieces of a slot on the floor. Without a dropper they are lost.</summary>
    /// <returns>false if no piece found a place</returns>
    public bool DropItem(int fromSlot)
    {
        if (allItems[fromSlot].item is not { } item) return true;
        int count = item.count;
        int rest = itemDropper?.DropInventoryItems(item, count) ?? 0;
        if (rest > 0)
        {
            item.count = rest;
            OnStackableChange?.Invoke(fromSlot);
        }
        else EmptySlot(fromSlot);
        RefreshCurrentWeapon();
        return rest < count;
    }

    /// <summary>Gives one piece to a seller, who pays for it himself.</summary>
    public ItemData SellItem(InventorySlotInfo slotInfo, ShopCurrency corrency)
    {
        var item = slotInfo.slot.item!;
        item.count--;
        if (item.count <= 0) EmptySlot(slotInfo.id);
        else OnStackableChange?.Invoke(slotInfo.id);
        if (slotInfo.slot.slotType == InventorySlotType.Weapon) RefreshCurrentWeapon();
        return item.data;
    }
}
