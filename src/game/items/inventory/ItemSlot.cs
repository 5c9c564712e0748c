namespace LanternsBelow;

/// <summary>A place for one item, or for a pile of equal ones.</summary>
public sealed class ItemSlot
{
    public LocalInventoryItem? item;

    /// <summary>The type of items for the slot; None is a slot of the bag.</summary>
    public InventorySlotType slotType;
    public ItemHeroType availableHero;

    /// <summary>A closed slot takes nothing.</summary>
    public bool isOpen;
    public int nameId, descriptionId;

    /// <summary>The picture of the hero's own weapon, which he uses while the slot is empty. Only the first slot for weapons has one.</summary>
    public Sprite? ownWeapon;

    public bool isWorn => slotType is not (InventorySlotType.None or InventorySlotType.Key); // whether the hero wears what is in it
    public bool isOccupied => item != null;
    public bool isFree => isOpen && !isOccupied;
}

public enum ItemAdditionalParams { CurrentAmmo }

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
