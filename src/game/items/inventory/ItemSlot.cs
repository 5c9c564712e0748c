namespace LanternsBelow;

/// <summary>A place for one kind of thing.</summary>
public sealed class ItemSlot
{
    public LocalInventoryItem? item;

    /// <summary>What it is for; none is a place in the bag.</summary>
    public InventorySlotType slotType;
    public ItemHeroType availableHero;

    /// <summary>A closed slot takes nothing.</summary>
    public bool isOpen;
    public int nameId, descriptionId;

    /// <summary>What the hero has there while nothing is in it.</summary>
    public Sprite? ownThing;

    public bool isOccupied => item != null;
    public bool isFree => isOpen && !isOccupied;
}

public enum ItemAdditionalParams { CurrentAmmo }

/// <summary>Names a slot across inventories.</summary>
public sealed record InventorySlotInfo(int id, Inventory inventory)
{
    public ItemSlot slot => inventory.allItems[id];

    /// <summary>Whether what lies there is the weapon that the hero holds.</summary>
    public bool isInHand => slot == inventory.weaponSlots.FirstOrDefault();
}

/// <summary>Lays things down in the world.</summary>
public interface IDropInventoryItem
{
    /// <returns>how many stay in the slot</returns>
    int DropInventoryItems(LocalInventoryItem testItem, int itemCount);
}
