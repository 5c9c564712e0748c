namespace LanternsBelow;

/// <summary>Several things, one of which is found; or, by its own percentage, none.</summary>
public sealed class PickableItemGroup
{
    public int probability = 100;
    public PickableItemListPosition[] items = [];
}

/// <summary>Lays things on the floor of a room, around a place and where nothing stands.</summary>
public static class ItemDroperHelper
{
    const float DistanceStep = 0.25f, Size = 0.25f;
    const int FirstRing = 2, LastRing = 8;

    public static void DropItem(ItemData itemData, Room room, Vector2 from) => DropItem([ChestItemUtility.MakeItem(itemData.Id)], room, from);

    /// <summary>On rings that grow wider, never behind the place, where the player would not see them.</summary>
    public static void DropItem(IReadOnlyList<SceneObject> items, Room room, Vector2 from)
    {
        var blocks = new Collider[1];
        int next = 0;
        for (int ring = FirstRing; ring <= LastRing; ring++)
        {
            float[] angles = [.. AngleHelper.GetAngles8().Where(it => it != 90)];
            angles.Shuffle();
            foreach (float angle in angles)
            {
                var spot = AngleHelper.GetPos(from, angle, ring * DistanceStep);
                if (next < items.Count && room.IsPointWithinRoom(spot) && Physics.OverlapCircle(spot, Size, Layers.Wall | Layers.Border | Layers.Item, blocks) == 0) Lay(items[next++], spot);
            }
        }
        for (; next < items.Count; next++) Lay(items[next], from - new Vector2(Rng.Real(-0.3f, 0.3f), 0.5f));

        void Lay(SceneObject item, Vector2 spot)
        {
            item.SetParent(room.pickableItemsContainer);
            item.Position = spot;
            MiniMap.instance?.AddPickableObj(item);
            item.Get<DroppableObject>()?.AnimateDrop(from, spot);
        }
    }
}

/// <summary>Drops things around its own object: a chest, a broken cupboard, the hero.</summary>
public sealed class ItemDropper : Component, IDropInventoryItem
{
    public void DropItems(IReadOnlyList<SceneObject> items) => ItemDroperHelper.DropItem(items, ZoneManager.instance!.actualRoom!, Position);

    /// <summary>Each unit by itself; nothing stays in the slot.</summary>
    public int DropInventoryItems(LocalInventoryItem testItem, int itemCount)
    {
        DropItems([.. Enumerable.Range(0, itemCount).Select(_ => ChestItemUtility.MakeItem(testItem.data!.Id))]);
        return 0;
    }
}
