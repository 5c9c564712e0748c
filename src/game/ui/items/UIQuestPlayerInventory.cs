namespace LanternsBelow;

/// <summary>The hero's own inventory on <see cref="UIQuestInventoryScreen"/>. Items cannot be dropped on the floor here.</summary>
public sealed class UIQuestPlayerInventory : LocalInventoryUIManager
{
    public UIQuestInventoryWindow request = null!;

    /// <summary>Puts one of the selected items into the slots of the quest, and selects another one that is still missing, or the button.</summary>
    public override void DropSelectItem()
    {
        if (currentSelectSlot?.item?.data is not { } item) return;
        bool isTaken = request.inventory.TryAddItem(new() { data = item });
        if (!isTaken) return;
        inventory.RemoveItem(currentSelectSlot.id);
        var missing = request.missing;
        if (missing.Count > 0) allItemSlots.Find(it => it.item != null && missing.Contains(it.item.data))?.Select();
        else
        {
            SetActiveInfoWindow(false); // its key now belongs to the button
            request.buttonAtivate.Select();
        }
    }

    public override void DropItem(UIInventoryItem item, IUIElementType toObject)
    {
        if (toObject is UIInventoryItemSlot target) Move(item, target);
    }
}
