namespace LanternsBelow.GamePlayEvents;

/// <summary>Drops money, findings (the second currency) and all items of a list, or one of them.</summary>
public sealed class ItemsDropEvent : GamePlayEvent
{
    public int money, intelligence;
    public ItemData?[] items = [];

    /// <summary>Whether unlocked items are left out or, if <see cref="isRandomOneItem"/> is set, those that the player has yet to unlock.</summary>
    public bool isDropLockedItem;
    public bool isRandomOneItem; // drops one item of the list, chosen by chance

    public override bool IsLasting => true; // what lies in a room is saved

    public override void Run(object? sender)
    {
        if (RoomOf(sender) is not { } room) return;
        List<SceneObject> dropped = [.. ChooseItems().Select(it => ChestItemUtility.MakeItem(it.Id))];
        if (money > 0) dropped.Add(ChestItemUtility.MakeMoney(money));
        if (intelligence > 0) dropped.Add(ChestItemUtility.MakeIntelligence(intelligence));
        ItemDroperHelper.DropItem(dropped, room, PlaceOf(sender));
    }

    IEnumerable<ItemData> ChooseItems()
    {
        if (isRandomOneItem)
        {
            ItemData?[] candidates = [.. items.Where(it => !isDropLockedItem || it is not { isLocked: true })];
            if (candidates.Length > 0 && candidates[Rng.Int(0, candidates.Length)] is { } one) yield return one;
            yield break;
        }
        foreach (var item in items)
            if (item == null) Log.Error($"Slot on {Id}is empty");
            else if (!isDropLockedItem || item.isLocked) yield return item;
    }
}
