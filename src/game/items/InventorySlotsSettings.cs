namespace LanternsBelow;

/// <summary>The places of an inventory: those on the body, then the bag.</summary>
public sealed class InventorySlotsSettings
{
    public EquipmentSlot[] equipSlots = [];
    public ItemHeroType availableHero;
    public int bagSlotCount, openBagSlots, bagSlotNameId, bagSlotDescriptionId;

    public int inventorySize => equipSlots.Length + bagSlotCount;
}

public sealed class EquipmentSlot
{
    public int nameId, descriptionId;
    public InventorySlotType slotType;
    public bool isOpen = true;
}
