namespace LanternsBelow;

/// <summary>Several things, one of which is found; or, by its own percentage, none.</summary>
public sealed class PickableItemGroup
{
    public int probability = 100;
    public PickableItemListPosition[] items = [];
}

/// <summary>A thing on the floor.</summary>
public sealed class InventoryItem : Component
{
    public static readonly Template DroppableItem = new("Data/TemplateItems/DroppableItem", it =>
    {
        it.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        it.Add<SpriteOrder>();
        it.Add<InventoryItem>();
    });

    public string itemId = "";
    public LocalInventoryItem? item { get; private set; }

    public void Initialize()
    {
        item = new() { data = DataBaseManager.GetItem(itemId) };
        Get<SpriteRenderer>()!.Sprite = item.data?.icon;
    }
}

/// <summary>Lays things around its object on the floor of the room.</summary>
public sealed class ItemDropper : Component
{
    const float Distance = 0.75f;

    /// <summary>Templates are made first; other objects are moved.</summary>
    public void DropItems(List<SceneObject> items)
    {
        var room = ZoneManager.instance!.actualRoom!;
        for (int i = 0; i < items.Count; i++)
        {
            var place = AngleHelper.GetPos(Position, 360f * i / items.Count - 90, Distance);
            items[i].SetParent(room.pickableItemsContainer);
            items[i].Position = room.IsPointWithinRoom(place) ? place : Position;
        }
    }
}
