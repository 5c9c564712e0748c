namespace LanternsBelow;

/// <summary>The signs of things in the rooms. The sign of a thing is removed when the thing is used up.</summary>
public sealed partial class MiniMap
{
    void AddPickableObj(SceneObject it) => AddLater(MapObjType.Pickable, it);
    public void AddQuestObject(SceneObject it) => AddLater(MapObjType.Quest, it);
    void AddWayOut(SceneObject it) => AddLater(MapObjType.WayOut, it);

    /// <summary>Adds the sign of a chest, also of one that was hidden until now.</summary>
    public void AddChest(Chest chest)
    {
        if (IsToBeFound(chest)) AddLater(MapObjType.Chest, chest.Object);
    }

    /// <summary>Removes the sign of what was opened, taken or used up.</summary>
    public void RemoveObject(SceneObject it)
    {
        if (isBuilt && it.GetAbove<Room>() is { } room) rooms.GetValueOrDefault(room)?.RemoveObject(it);
    }

    public bool IsMarked(SceneObject it) => rooms.Values.Any(room => room.ContainsObj(it));
    public bool ShowsEnemies(Room room) => rooms.GetValueOrDefault(room)?.enemy != null;

    /// <summary>Adds the sign of a thing that has appeared since the map was drawn.</summary>
    void AddLater(MapObjType type, SceneObject it)
    {
        if (isBuilt && it.GetAbove<Room>() is { } room) AddObj(type, room, it);
    }

    void AddObj(MapObjType type, Room room, SceneObject it)
    {
        if (!rooms.TryGetValue(room, out var mapped) || mapped.ContainsObj(it)) return;
        bool fillsRoom = type is (MapObjType.Shop or MapObjType.InfoShop) && !Zone.zoneConfig.isSaveZone; // in the hub, sellers stand side by side
        var tile = fillsRoom ? room.center : MiddleOf(Snap2FloorTile(room, it.Position));
        mapped.mappedObjs.Add(new(type, it, AddSign(SignOf(type), mapped.container, tile, room)));
    }

    static string SignOf(MapObjType type) => type switch
    {
        MapObjType.Shop => "shop",
        MapObjType.InfoShop => "findings",
        MapObjType.Chest => "chest",
        MapObjType.Quest => "quest",
        MapObjType.Pickable => "item",
        MapObjType.Checkpoint => "shelf",
        MapObjType.WayOut => "portal",
        _ => "altar",
    };

    /// <summary>Adds the signs of all things that are in a room when the map is drawn.</summary>
    void MapObjects(Room room)
    {
        foreach (var it in ThingsIn(room))
        {
            if (it.Get<RoomItem>() is { isComplex: true } whole) MapParts(room, whole);
            else if (TypeOf(it) is { } type) AddObj(type, room, it);
        }
        if (Zone.zoneConfig.isSaveZone) MapHub(room);
        foreach (var chest in room.GetAllChests())
            if (IsToBeFound(chest) && IsShownIn(room, chest.Object)) AddObj(MapObjType.Chest, room, chest.Object);
        foreach (var it in room.pickableItemsContainer.Children) AddObj(MapObjType.Pickable, room, it);
    }

    /// <summary>Adds a sign for each part of a thing that belongs to a quest.</summary>
    void MapParts(Room room, RoomItem whole)
    {
        foreach (var part in whole.Object.AllBelow<RoomItem>(inactiveToo: true))
            if (part != whole && part.isQuestObject) AddObj(MapObjType.Quest, room, part.Object);
    }

    /// <summary>The kind of sign for a thing; null if it is used up, or has none.</summary>
    static MapObjType? TypeOf(SceneObject it)
    {
        if (it.Get<Chest>() is { isOpenFake: true }) return null; // an open chest has no sign, even if a quest asks for it
        if (it.Get<RoomItem>() is { isQuestObject: true }) return MapObjType.Quest;
        if (it.Get<Seller>() is { isActivate: false } seller) return seller.property.currency == ShopCurrency.Money ? MapObjType.Shop : MapObjType.InfoShop;
        if (it.Get<Altar>() is { isActivate: false }) return MapObjType.Altar;
        return it.Get<DisposableStorage>() is { isActivate: false } ? MapObjType.Checkpoint : null;
    }

    /// <summary>Adds the signs of the hub: the storage, and the way out.</summary>
    void MapHub(Room room)
    {
        if (room.Object.GetBelow<SaveStorageHelper>() is { } counter) AddObj(MapObjType.Checkpoint, room, counter.Object);
        if (!StoryController.isLastChapter && room.Object.GetBelow<ExitFromZone>(inactiveToo: true) is { } exit) AddObj(MapObjType.WayOut, room, exit.Object);
    }

    /// <summary>Tells whether a chest has a sign. A chest without a picture of its own is hidden in another thing, and has none.</summary>
    static bool IsToBeFound(Chest chest) =>
        chest is { type: not ChestType.Furniture, isOpenFake: false } && chest.Get<SpriteRenderer>() is { Sprite: not null };

    /// <summary>Tells whether a thing is switched on in its room, though the room itself may be off.</summary>
    static bool IsShownIn(Room room, SceneObject it) => it == room.Object || it.Active && IsShownIn(room, it.Parent!);

    static IEnumerable<SceneObject> ThingsIn(Room room) =>
        room.roomPropsContainer.Children.Concat(room.objectsContainer.Children).Where(it => it.Active).ToArray();

    /// <summary>Adds the sign of the door by which the hero seems to have come into the zone: one that never opens.</summary>
    void MapZoneEnter(Room room)
    {
        if (room.allDoors.Find(it => it.props.area.isDecorative) is not { } door) return;
        rooms[room].zoneEnter ??= AddSign("way", rooms[room].container, MiddleOf(Snap2FloorTile(room, door.position)), room);
    }

    /// <summary>Adds the sign of the portal in the last room when its enemies are dead.</summary>
    void MapPortal(Room? room)
    {
        if (room is not { roomType: RoomType.Final, conf.dontShowPortal: false } || !rooms.TryGetValue(room, out var mapped)) return;
        if (room.isEnemies)
        {
            mapped.portal?.Destroy();
            mapped.portal = null;
        }
        else mapped.portal ??= AddSign("portal", mapped.container, MiddleOf(Snap2FloorTile(room, room.GetPortalCoord())), room);
    }

    /// <summary>Adds the sign of enemies or of a boss while there are any in a room, and removes it after them.</summary>
    void CheckEnemies(Room? room)
    {
        if (room == null || !rooms.TryGetValue(room, out var mapped)) return;
        if (!room.isEnemies && !room.isBoss)
        {
            mapped.enemy?.Destroy();
            mapped.enemy = null;
        }
        else mapped.enemy ??= AddSign(room.isBoss ? "boss" : "enemy", mapped.container, room.labelPos, room);
    }
}
