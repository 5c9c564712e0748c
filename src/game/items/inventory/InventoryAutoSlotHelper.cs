namespace LanternsBelow;

/// <summary>Fills an emptied belt slot, or the special slot, with a similar item from the bag.</summary>
public static class InventoryAutoSlotHelper
{
    static readonly string[] medicItems = ["AidKit_Big", "AidKit_Medium", "AidKit_Small"];

    /// <param name="usedUp">the item that was in the slot</param>
    public static void FindAndAddItem(ItemData usedUp, InventorySlotInfo slot)
    {
        Predicate<ItemData>? isSimilar = slot.slot.slotType switch
        {
            InventorySlotType.Belt => it => isMedicItem(usedUp.Id) && isMedicItem(it.Id),
            InventorySlotType.Special => it => isSpecialForHeroItem(it, slot),
            _ => null,
        };
        if (isSimilar == null) return;
        var bag = slot.inventory.bagItems;
        var next = bag.Find(it => it.item?.data == usedUp) ?? bag.Find(it => it.item?.data is { } data && isSimilar(data));
        if (next != null) slot.inventory.ResolveItemDrop(new(slot.inventory.GetIndexOf(next), slot.inventory), slot);
    }

    public static bool isMedicItem(string itemName) => medicItems.Contains(itemName);

    public static bool isSpecialForHeroItem(ItemData item, InventorySlotInfo slot) =>
        Inventory.isEqualSlotType(item.slotType, slot.slot.slotType) && Inventory.isEqualItemAndSlotHeroType(item.heroTypeMask, slot.slot.availableHero);
}
