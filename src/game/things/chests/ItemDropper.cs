namespace LanternsBelow;

public enum DroppingAgent { Chest, Player, Enemy }

/// <summary>Drops things around its own object: a chest, a broken cupboard, the hero.</summary>
public sealed class ItemDropper : Component, IDropInventoryItem
{
    public DroppingAgent agent; // broken furniture is an Enemy too: both are gone, so the first thing can lie in their place

    /// <summary>Lays things into the room of this object: the hero may already be in the next one.</summary>
    public void DropItems(IReadOnlyList<SceneObject> items) =>
        ItemDroperHelper.DropItem(items, Object.GetAbove<Room>() ?? ZoneManager.instance!.actualRoom!, Position,
            isHereFree: agent == DroppingAgent.Enemy, Object.Name, Object.Get<Chest>());

    /// <summary>Lays down each piece by itself. Returns how many pieces could not be dropped: always 0.</summary>
    public int DropInventoryItems(LocalInventoryItem testItem, int itemCount)
    {
        DropItems([.. Enumerable.Range(0, itemCount).Select(_ => ChestItemUtility.MakeItem(testItem.data.Id))]);
        return 0;
    }
}
