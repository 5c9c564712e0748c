namespace LanternsBelow;

/// <summary>Stands for an item of a save that this version does not know. It keeps the name, so that another version finds the item again.</summary>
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
