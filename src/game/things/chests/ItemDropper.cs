namespace LanternsBelow;

public enum DroppingAgent { Chest, Player, Enemy }

/// <summary>Drops things around its own object: a chest, a broken cupboard, the hero.</summary>
public sealed class ItemDropper : Component, IDropInventoryItem
{
    public DroppingAgent agent; // Enemy also stands for broken furniture: both leave their place free

    /// <summary>Lays things into its own room, which the hero may be leaving.</summary>
    public void DropItems(IReadOnlyList<SceneObject> items) =>
        ItemDroperHelper.DropItem(items, Object.GetAbove<Room>() ?? ZoneManager.instance!.actualRoom!, Position,
            isHereFree: agent == DroppingAgent.Enemy, Object.Name, Object.Get<Chest>());

    /// <summary>Lays down each piece by itself; nothing stays in the slot.</summary>
    public int DropInventoryItems(LocalInventoryItem testItem, int itemCount)
    {
        DropItems([.. Enumerable.Range(0, itemCount).Select(_ => ChestItemUtility.MakeItem(testItem.data!.Id))]);
        return 0;
    }
}
