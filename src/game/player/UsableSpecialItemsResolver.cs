namespace LanternsBelow;

/// <summary>Does what a quest item does when the hero uses it.</summary>
public sealed class UsableSpecialItemsResolver(UnitPlayer player)
{
    public void UseQuestItems(int slot)
    {
        if (player.inventory.allItems[slot].item?.data is not QuestItemData { isUsable: true } item) return;
        UIGameCommonButtons.ReturnToButtleScreen(); // what comes of it is out there
        foreach (var it in item.usableEvents) it?.Run(player);
    }
}
