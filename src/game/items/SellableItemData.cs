namespace LanternsBelow;

/// <summary>Good for nothing but a price.</summary>
public sealed class SellableItemData() : ItemData(ItemType.SellableItem)
{
    [NameOnly] public int value;
}
