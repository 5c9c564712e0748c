namespace LanternsBelow;

/// <summary>Uses items, drops them, and gives them to a seller.</summary>
public sealed partial class Inventory
{
    public void UseSlot(int slot)
    {
        if (allItems[slot].item?.data is { } data && ItemUseHandler?.Invoke(data) != false) onUseItem?.Invoke(slot);
    }

    public void UseBeltSlot(int slot)
    {
        if (allItems.Where(it => it.slotType == InventorySlotType.Belt).ElementAtOrDefault(slot) is { } place) UseSlot(GetIndexOf(place));
    }

    /// <summary>Removes one piece. An emptied slot of the belt is filled from the bag.</summary>
    public void RemoveItem(int fromSlot)
    {
        if (allItems[fromSlot].item is not { data: { } data, count: > 0 } item) return;
        if (data.isStackable && item.count > 1)
        {
            DecreaseStackable(fromSlot);
            return;
        }
        DeleteItem(fromSlot);
        InventoryAutoSlotHelper.FindAndAddItem(data, new(fromSlot, this));
        if (allItems[fromSlot].slotType == InventorySlotType.Weapon) RefreshCurrentWeapon();
    }

    /// <summary>Drops all pieces of a slot on the floor. Without a dropper they are lost.</summary>
    /// <returns>false if there was no room for any piece</returns>
    public bool DropItem(int fromSlot)
    {
        if (allItems[fromSlot].item is not { } item) return true;
        int count = item.count, rest = itemDropper?.DropInventoryItems(item, count) ?? 0;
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
        return item.data!;
    }
}
