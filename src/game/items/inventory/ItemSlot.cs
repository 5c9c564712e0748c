namespace LanternsBelow;

/// <summary>A place for one item, or for a pile of equal ones.</summary>
public sealed class ItemSlot
{
    public LocalInventoryItem? item;
    public InventorySlotType slotType; // of the items for it; None is a slot of the bag, which takes all
    public ItemHeroType availableHero; // who has the slot, and can wear the items for him; in the bag it says nothing
    public bool isOpen; // a closed slot takes nothing
    public int nameId, descriptionId;

    /// <summary>The picture of the hero's own weapon, which he uses while the slot is empty. Only the first slot for weapons has one.</summary>
    public Sprite? ownWeapon;

    public bool isWorn => slotType is not (InventorySlotType.None or InventorySlotType.Key); // whether the hero wears what is in it
    public bool isOccupied => item != null;
    public bool isFree => isOpen && !isOccupied;
}

/// <summary>A slot, given by its number in an inventory. Items can be moved from one inventory to another.</summary>
public sealed record InventorySlotInfo(int id, Inventory inventory)
{
    public ItemSlot slot => inventory.allItems[id];

    /// <summary>Whether this is the slot of the weapon that the hero holds.</summary>
    public bool isInHand => slot == inventory.weaponSlots.FirstOrDefault();
}

/// <summary>Drops items on the floor.</summary>
public interface IDropInventoryItem
{
    /// <returns>how many stay in the slot</returns>
    int DropInventoryItems(LocalInventoryItem testItem, int itemCount);
}
