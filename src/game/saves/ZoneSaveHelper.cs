using LanternsBelow.ZoneGeneration;

namespace LanternsBelow;

/// <summary>Writes down the running zone: its seed, and what has changed in its rooms.</summary>
public static class ZoneSaveHelper
{
    public static ZoneSaveData? GetSaveData()
    {
        if (ZoneGenerator.Instance is not { } generator || ZoneManager.instance is not { actualRoom: { } room } zone) return null;
        var door = room.GetRandIniPlayerPos(out _) - room.Position; // through which the hero comes in when the zone is resumed
        return new()
        {
            zoneName = zone.zoneConfig.Id, seed = generator.firstSeed, rebuilds = [.. generator.rebuilds], plan = zone.Plan,
            rooms = GetRoomSaveData(), unseenRooms = GetRoomSaveData(isVisited: false), questsActivated = QuestsActivated(),
            unseenQuestsActivated = QuestsActivated(isVisited: false), company = generator.possibleEnemies?.name ?? "",
            isShowAllMap = zone.isMapRevealed, playerData = new() { RoomNumber = room.number, playerLocalPosition = new(door, 0) },
        };
    }

    public static RoomSaveData[] GetRoomSaveData(bool isVisited = true) =>
        [.. ZoneManager.instance!.roomCatalog.Where(it => it.isVisited == isVisited).Select(GetRoomSaveDataOfRoom)];

    /// <summary>The keys of all that is done in the rooms that the hero has seen, or in the others.</summary>
    public static List<string> QuestsActivated(bool isVisited = true)
    {
        var rooms = ZoneManager.instance!.roomCatalog.Where(it => it.isVisited == isVisited);
        var things = rooms.SelectMany(it => it.Object.AllBelow<QuestStatusHelper>(inactiveToo: true));
        return [.. things.Where(it => it.isActivate).Select(it => it.questKey).Distinct()];
    }

    public static RoomSaveData GetRoomSaveDataOfRoom(Room room) => new()
    {
        number = room.number, isVisited = room.isVisited, isLiveMonsters = room.isLiveMonsters, things = SavedThings.Write(room),
        chestsOpened = [.. room.GetAllChests().Index().Where(it => it.Item.isOpenFake).Select(it => it.Index)], // isOpenFake: open now or since an earlier save
        isActivateDisposableStorage = room.Object.GetBelow<DisposableStorage>(inactiveToo: true) is { isActivate: true },
        miniQuestActivated = room.Object.GetBelow<MiniQuestHelper>(inactiveToo: true) is { IsActivate: true },
        pickableItems = [.. room.pickableItemsContainer.Children.Select(GetPickableItemData).OfType<PickableItemData>()],
    };

    static PickableItemData? GetPickableItemData(SceneObject lying)
    {
        if (lying.IsDestroyed || lying.Get<PickableObject>() is not { } thing) return null;
        PickableItemData? data = thing switch
        {
            Money it => new() { typeItem = PickableItemData.TypeItem.Money, amount = it.amount },
            Intelligence it => new() { typeItem = PickableItemData.TypeItem.Intelligenc, amount = it.amount },
            InventoryItem it => new() { typeItem = PickableItemData.TypeItem.Item, itemId = it.itemId, amount = it.amount > 1 ? it.amount : 0 }, // 0 means one
            _ => null,
        };
        var restOfFall = thing.Place - lying.Position; // zero for a thing that lies still
        data?.itemLocalPosition = new(lying.LocalPosition + restOfFall, 0);
        return data;
    }
}
