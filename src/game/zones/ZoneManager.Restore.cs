using LanternsBelow.ZoneGeneration;

namespace LanternsBelow;

/// <summary>A saved zone grows again from its seed; then its rooms are made what they were.</summary>
public sealed partial class ZoneManager
{
    /// <summary>The snapshot of this zone, if it is still the same plan.</summary>
    ZoneSaveData? Snapshot => StoryController.currentStory?.caseData.zoneSaveData is { } data && data.zoneName == zoneConfig.Id && data.seed == ZoneGenerator.Instance!.firstSeed ? data : null;

    public bool isResumed => Snapshot != null;

    public string[] Plan => [.. roomCatalog.Select(it => it.conf.id)];

    void CheckEndLoadZoneSaveData()
    {
        var first = ZoneGenerator.Instance!.firstRoom!;
        if (Snapshot is not { } data || !data.plan.SequenceEqual(Plan))
        {
            AddPlayerToRoom(first);
            return;
        }
        RestoreChestItems(data.chestItems);
        foreach (var saved in data.rooms)
            if (roomCatalog.Find(it => it.number == saved.number) is { } known) ResolveRoomOfSaveData(known, saved);
        foreach (var quest in roomCatalog.SelectMany(it => it.Object.AllBelow<QuestStatusHelper>(inactiveToo: true)))
            if (data.questsActivated.Contains(quest.questKey)) quest.ActivateQuest();
        if (data.isShowAllMap) MiniMap.instance?.ShowAll(true, false);
        var room = roomCatalog.Find(it => it.number == data.playerData.RoomNumber) ?? first;
        AddPlayerToRoom(room);
        Vector2 place = new(data.playerData.playerLocalPosition.X, data.playerData.playerLocalPosition.Y);
        if (place != default && float.IsFinite(place.X + place.Y) && room.IsPointWithinRoom(room.Position + place)) PlayerManager.instancePlayer!.Position = room.Position + place;
    }

    /// <summary>It changes again, once for each time that it did before it was saved.</summary>
    void RepeatRebuilds(int from, Action then)
    {
        if (Snapshot?.rebuilds.ElementAtOrDefault(from) is { } next && roomCatalog.Find(it => it.number == next.preservedRoom) is { } preserved)
            RebuildZone(preserved, () => RepeatRebuilds(from + 1, then), next);
        else then();
    }

    void RestoreChestItems(string[][] items)
    {
        var chests = roomCatalog.SelectMany(it => it.GetAllChests()).ToArray();
        if (items.Length == chests.Length)
            foreach (var (chest, names) in chests.Zip(items)) chest.additionalItems = [.. KnownItems(names)];
    }

    static ItemData[] KnownItems(string[] names) => [.. names.Where(DataBaseManager.isKeyContein).Select(it => DataBaseManager.GetItem(it)!)];

    static void ResolveRoomOfSaveData(Room room, RoomSaveData data)
    {
        (room.isVisited, room.isAliveMonsterInSaveData, room.wasQuietInSaveData) = (data.isVisited, data.isLiveMonsters, data.isVisited && !data.isLiveMonsters);
        if (data.isVisited && !data.isLiveMonsters)
        {
            foreach (var point in room.enemiesContainer.AllBelow<MonsterSpawnPoint>(inactiveToo: true)) point.Object.Active = false;
            foreach (var enemy in room.enemiesContainer.AllBelow<UnitEnemy>(inactiveToo: true)) enemy.Object.Active = false;
        }
        if (data.isVisited)
            foreach (var door in room.allDoors) // what he has walked through is no secret any more
                if (door.connectedDoor is { state: DoorState.Secret } found) found.Close(DoorState.Closed);
        foreach (int i in data.doorsOpened)
            if (i >= 0 && i < room.allDoors.Count) room.allDoors[i].OpenDoor();
        foreach (var (door, isBlocked) in room.GetLocks().Zip(data.doorsBlocked)) door.isBlocked = isBlocked;
        foreach (var (seller, names) in room.GetSellers().Zip(data.shopItems))
            if (names.Length > 0) seller.property.Restock(KnownItems(names));
        if (data.isAltarUsed)
            foreach (var altar in room.GetAltars()) altar.Disable();
        var chests = room.GetAllChests();
        foreach (int i in data.chestsOpened)
            if (i >= 0 && i < chests.Count) chests[i].isOpenFake = true;
        foreach (var item in data.pickableItems) SpawnPickableItem(item, room);
        if (data.isActivateDisposableStorage && room.Object.GetBelow<DisposableStorage>(inactiveToo: true) is { } storage)
        {
            storage.isActivate = true;
            storage.CheckHide();
        }
        if (data.miniQuestActivated) room.Object.GetBelow<MiniQuestHelper>(inactiveToo: true)?.ActivateMiniQuest();
    }

    static void SpawnPickableItem(PickableItemData saved, Room room)
    {
        Vector2 place = new(saved.itemLocalPosition.X, saved.itemLocalPosition.Y);
        if (!float.IsFinite(place.X + place.Y) || saved.amount < 0 || saved.typeItem == PickableItemData.TypeItem.Item && !DataBaseManager.isKeyContein(saved.itemId)) return;
        var lying = saved.typeItem switch
        {
            PickableItemData.TypeItem.Money => ChestItemUtility.MakeMoney(saved.amount),
            PickableItemData.TypeItem.Intelligenc => ChestItemUtility.MakeIntelligence(saved.amount),
            _ => ChestItemUtility.MakeItem(saved.itemId),
        };
        lying.SetParent(room.pickableItemsContainer);
        lying.LocalPosition = place;
    }
}
