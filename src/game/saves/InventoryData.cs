namespace LanternsBelow;

/// <summary>An inventory as it is saved.</summary>
public sealed class InventoryData
{
    public int money, investigate;
    public ItemInventoryData[] items = [];
}

/// <summary>One slot of an inventory, as it is saved.</summary>
public sealed class ItemInventoryData
{
    public int index;

    /// <summary>The name of the item; empty for an empty slot.</summary>
    public string itemId = "";
    public int amount;
    public bool isOpen;
}
