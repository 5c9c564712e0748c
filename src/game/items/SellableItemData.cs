namespace LanternsBelow;

/// <summary>An item that can only be sold.</summary>
public sealed class SellableItemData() : ItemData(ItemType.SellableItem)
{
    [UnusedButFixed] public int value;
}
