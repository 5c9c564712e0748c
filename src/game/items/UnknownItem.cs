namespace LanternsBelow;

/// <summary>
/// Stands for an item of a save that does not exist in this version, or whose table is damaged. It keeps the name, so that a version that has the item finds it
/// again.
/// </summary>
public sealed class UnknownItem : ItemData
{
    public UnknownItem() : base(ItemType.None)
    {
        nameId = Texts.Unknown;
        descriptionId = Texts.KeptForYou;
        icon = Sheet.Load("world/treasure").Sprites["parcel"];
        isStackable = true;
        limitItemsInPack = int.MaxValue;
        slotType = 1 << (int)InventorySlotType.None;
    }
}
