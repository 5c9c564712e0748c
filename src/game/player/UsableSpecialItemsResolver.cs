namespace LanternsBelow;

/// <summary>Runs the events of a quest item when the hero uses it.</summary>
public sealed class UsableSpecialItemsResolver(UnitPlayer player)
{
    public void UseQuestItems(int slot)
    {
        if (player.inventory.allItems[slot].item?.data is not QuestItemData { isUsable: true } item) return;
        UIGameCommonButtons.ReturnToButtleScreen(); // the events happen in the room, which the inventory covers
        foreach (var it in item.usableEvents) it?.Run(player);
    }
}
