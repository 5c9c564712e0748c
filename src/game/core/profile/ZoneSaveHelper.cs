using LanternsBelow.ZoneGeneration;

namespace LanternsBelow;

/// <summary>Writes down the running zone: its seed, and what has changed in the rooms that the hero has seen.</summary>
public static class ZoneSaveHelper
{
    public static ZoneSaveData? GetSaveData()
    {
        if (ZoneGenerator.Instance is not { } generator || ZoneManager.instance is not { actualRoom: { } room } zone) return null;
        var place = room.GetRandIniPlayerPos(out _) - room.Position;
        return new()
        {
            zoneName = zone.zoneConfig.Id, seed = generator.firstSeed, rebuilds = [.. generator.rebuilds], rooms = GetRoomSaveData(), questsActivated = QuestsActivated(),
            plan = zone.Plan, chestItems = [.. zone.roomCatalog.SelectMany(it => it.GetAllChests()).Select(it => NamesOf(it.additionalItems))],
            isShowAllMap = MiniMap.instance is { showAll: true },
            playerData = new() { RoomNumber = room.number, playerLocalPosition = new(place, 0) },
        };
    }

    static IEnumerable<Room> Visited => ZoneManager.instance!.roomCatalog.Where(it => it.isVisited);

    public static RoomSaveData[] GetRoomSaveData() => [.. Visited.Select(GetRoomSaveDataOfRoom)];

    public static List<string> QuestsActivated() =>
        [.. Visited.SelectMany(it => it.Object.AllBelow<QuestStatusHelper>(inactiveToo: true)).Where(it => it.isActivate).Select(it => it.questKey).Distinct()];

    public static RoomSaveData GetRoomSaveDataOfRoom(Room room) => new()
    {
        number = room.number, isVisited = room.isVisited, isLiveMonsters = room.isLiveMonsters,
        isAltarUsed = room.GetAltars().Exists(it => it.isActivate), doorsOpened = [.. room.allDoors.Index().Where(it => it.Item.state == DoorState.Open).Select(it => it.Index)],
        doorsBlocked = [.. room.GetLocks().Select(it => it.isBlocked)], shopItems = [.. room.GetSellers().Select(it => NamesOf(it.property.itemsOnSale))],
        isActivateDisposableStorage = room.Object.GetBelow<DisposableStorage>(inactiveToo: true)?.isActivate ?? false,
        chestsOpened = [.. room.GetAllChests().Index().Where(it => it.Item.isOpenFake).Select(it => it.Index)],
        pickableItems = [.. room.pickableItemsContainer.Children.Select(Write).OfType<PickableItemData>()],
        miniQuestActivated = room.Object.GetBelow<MiniQuestHelper>(inactiveToo: true)?.IsActivate ?? false,
    };

    static string[] NamesOf(IEnumerable<ItemData> items) => [.. items.Select(it => it.Id)];

    static PickableItemData? Write(SceneObject lying)
    {
        Vector3 place = new(lying.LocalPosition, 0);
        return lying.IsDestroyed ? null : lying.Get<PickableObject>() switch
        {
            Money it => new() { typeItem = PickableItemData.TypeItem.Money, amount = it.amount, itemLocalPosition = place },
            Intelligence it => new() { typeItem = PickableItemData.TypeItem.Intelligenc, amount = it.amount, itemLocalPosition = place },
            InventoryItem it => new() { typeItem = PickableItemData.TypeItem.Item, itemId = it.itemId, itemLocalPosition = place },
            _ => null,
        };
    }
}
