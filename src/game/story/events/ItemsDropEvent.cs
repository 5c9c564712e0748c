namespace LanternsBelow.GamePlayEvents;

/// <summary>Drops money and things.</summary>
public sealed class ItemsDropEvent : GamePlayEvent
{
    public int money, intelligence;
    public ItemData?[] items = [];

    /// <summary>Whether only locked items are dropped; but with <see cref="isRandomOneItem"/>, only unlocked ones.</summary>
    public bool isDropLockedItem;
    public bool isRandomOneItem;

    public override bool IsLasting => true;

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
