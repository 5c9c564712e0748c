namespace LanternsBelow;

/// <summary>The label of an item on either side of <see cref="UIQuestInventoryScreen"/>. Its key moves the item to the other side.</summary>
public sealed class UIQuestItemInfo : UIItemInfoWindow
{
    protected override IEnumerable<ItemAction> GetActions(ItemSlot slot)
    {
        int words = inventoryUIWindow is UIQuestInventoryWindow ? Texts.TakeBack : Texts.HandOver;
        yield return new(ActionDescriptionInputType.Use, words, inventoryUIWindow.DropSelectItem);
    }
}
