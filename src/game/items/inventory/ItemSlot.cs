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

/// <summary>A thing in an inventory or on the floor, and how many of it.</summary>
public sealed class LocalInventoryItem
{
    public ItemData? data;
    public int count = 1;
    public Dictionary<ItemAdditionalParams, float> additionalParams = [];

    public int limitItems => data!.limitItemsInPack;

    public LocalInventoryItem Clone() => new() { data = data, count = count };
}

/// <summary>Names a slot across inventories.</summary>
public sealed record InventorySlotInfo(int id, Inventory inventory)
{
    public ItemSlot slot => inventory.allItems[id];
}

/// <summary>Lays things down in the world.</summary>
public interface IDropInventoryItem
{
    /// <returns>how many stay in the slot</returns>
    int DropInventoryItems(LocalInventoryItem testItem, int itemCount);
}
