namespace LanternsBelow;

/// <summary>The places of an inventory: those on the body, then the bag.</summary>
public sealed class InventorySlotsSettings
{
    public EquipmentSlot[] equipSlots = [];
    public ItemHeroType availableHero;
    public int bagSlotCount, openBagSlots, bagSlotNameId, bagSlotDescriptionId;

    public int inventorySize => equipSlots.Length + bagSlotCount;
}

/// <summary>A place on a hero's body for things of one kind.</summary>
public sealed class EquipmentSlot
{
    public int nameId, descriptionId;
    public InventorySlotType slotType;
    public bool isOpen = true;
}
