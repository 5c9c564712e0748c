namespace LanternsBelow;

/// <summary>A list of items of which one is in the chest, and the chance for it.</summary>
public sealed class ChestItemSlot : ListPoint
{
    public PickableItemListPosition[] itemList = [];
}
