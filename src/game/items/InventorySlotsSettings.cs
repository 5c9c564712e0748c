namespace LanternsBelow;

/// <summary>The layout of an inventory: the equipment slots, then the bag.</summary>
public sealed class InventorySlotsSettings
{
    public EquipmentSlot[] equipSlots = [];
    public ItemHeroType availableHero; // whose equipment slots these are

    public int bagSlotCount, openBagSlots; // the others are closed at first
    public int bagSlotNameId, bagSlotDescriptionId; // numbers of texts

    public int inventorySize => equipSlots.Length + bagSlotCount;
}

/// <summary>A slot on a hero's body for items of one kind.</summary>
public sealed class EquipmentSlot
{
    public int nameId, descriptionId; // numbers of texts
    public InventorySlotType slotType;
    public bool isOpen = true;
}
