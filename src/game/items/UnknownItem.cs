namespace LanternsBelow;

/// <summary>
/// Something that a save names and this game doesn't know: a newer one has written it, or a table is damaged. It keeps its place and its name until one comes
/// that does.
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
