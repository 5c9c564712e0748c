namespace LanternsBelow;

/// <summary>Fills an emptied belt slot, or the special slot, with a similar item from the bag.</summary>
public static class InventoryAutoSlotHelper
{
    static readonly string[] medicItems = ["AidKit_Big", "AidKit_Medium", "AidKit_Small"];

    public static void FindAndAddItem(ItemData template, InventorySlotInfo slot)
    {
        var bag = slot.inventory.bagItems;
        var next = bag.Find(it => it.item?.data == template);
        if (slot.slot.slotType == InventorySlotType.Belt)
        {
            if (isMedicItem(template.Id)) next ??= bag.Find(it => it.item?.data is { } data && isMedicItem(data.Id));
        }
        else if (slot.slot.slotType == InventorySlotType.Special) next ??= bag.Find(it => it.item?.data is { } data && isSpecialForHeroItem(data, slot));
        else return;
        if (next != null) slot.inventory.ResolveItemDrop(new(slot.inventory.GetIndexOf(next), slot.inventory), slot);
    }

    public static bool isMedicItem(string itemName) => medicItems.Contains(itemName);

    public static bool isSpecialForHeroItem(ItemData item, InventorySlotInfo slot) =>
        Inventory.isEqualSlotType(item.slotType, slot.slot.slotType) && Inventory.isEqualItemAndSlotHeroType(item.heroTypeMask, slot.slot.availableHero);
}
