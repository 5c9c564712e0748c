using LanternsBelow.ZoneGeneration;

namespace LanternsBelow;

/// <summary>
/// Saves the zone each time the hero has seen some new rooms, and restores it when the game is loaded: first it is built again from its seed, then its rooms
/// get their saved state.
/// </summary>
public sealed partial class ZoneManager
{
    public static event Action OnAutoSaveProgressZone = () => { }; // raised when such a save is written

    int currentAmountNewRoom; // new rooms since the last such save

    public static void ShowSaved() => OnAutoSaveProgressZone();

    /// <summary>Counts a room that the hero is about to enter, if it is new. In a save that falls due he is still in the room that he leaves.</summary>
    void PlayerEnterToNewRoom(Room room)
    {
        if (room.isVisited || StoryController.currentStory == null || !ZonesManager.IsCommonZone(zoneConfig.Id)) return;
        currentAmountNewRoom++;
        if (currentAmountNewRoom < GameDifficultyDatabase.Current.limitNewRoomForSave) return;
        SaveWatch.IsAutomatic = true;
        GamePlayStateManager.Inst!.SaveCurrentZoneProgress();
        currentAmountNewRoom = 0;
        Log.Message("Save game");
    }

    /// <summary>The saved state of this zone, if it was built from the same seed. Null in a new zone, and while a single room is tried out.</summary>
    ZoneSaveData? Snapshot
    {
        get
        {
            if (isRoomTestScene) return null;
            var saved = StoryController.GetZoneSaveData(zoneConfig);
            return saved?.seed == ZoneGenerator.Instance!.firstSeed ? saved : null;
        }
    }

    /// <summary>Whether the hero goes on in a zone that was saved.</summary>
    public bool isResumed => Snapshot != null;

    /// <summary>Which rooms the zone has, in their order: saved with it, to find out whether the same seed still gives the same zone.</summary>
    public string[] Plan => [.. roomCatalog.Select(it => it.conf.id)];

    /// <summary>Repeats the rebuilds that had happened before the zone was saved, one after the other.</summary>
    /// <param name="first">the place in the saved list of the one to begin with</param>
    void RepeatRebuilds(int first, Action then)
    {
        var rebuild = Snapshot?.rebuilds.ElementAtOrDefault(first);
        if (rebuild != null && roomCatalog.Find(it => it.number == rebuild.preservedRoom) is { } preserved)
            RebuildZone(preserved, () => RepeatRebuilds(first + 1, then), rebuild);
        else then();
    }

    /// <summary>Gives the rooms their saved state, and brings the hero in where he was. A new or changed zone begins in its first room.</summary>
    void CheckEndLoadZoneSaveData()
    {
        var firstRoom = ZoneGenerator.Instance!.firstRoom!;
        if (Snapshot is not { } saved)
        {
            AddPlayerToRoom(firstRoom);
            return;
        }
        if (!saved.plan.SequenceEqual(Plan))
        {
            StartRoutine(TellThatItBeginsAgain());
            AddPlayerToRoom(firstRoom);
            return;
        }
        foreach (var savedRoom in saved.rooms.Concat(saved.unseenRooms))
            if (roomCatalog.Find(it => it.number == savedRoom.number) is { } known) ResolveRoomOfSaveData(known, savedRoom);
        CheckQuestObject(roomCatalog, [.. saved.questsActivated, .. saved.unseenQuestsActivated]);
        CheckMapOpenOfSave();
        Tale.ChangeEnemies(saved.company).Run();
        var room = roomCatalog.Find(it => it.number == saved.playerData.RoomNumber) ?? firstRoom;
        Vector2 place = new(saved.playerData.playerLocalPosition.X, saved.playerData.playerLocalPosition.Y);
        bool isPlaceKnown = place != default && float.IsFinite(place.X + place.Y) && room.IsPointWithinRoom(room.Position + place); // else the file is damaged
        AddPlayerToRoom(room, isPlaceKnown ? room.Position + place : null);
    }

    /// <summary>Tells the player, once play has begun, that the chapter starts anew: an update of the game has changed its rooms.</summary>
    static IEnumerator<Wait> TellThatItBeginsAgain()
    {
        while (GamePlayStateManager.Inst is not { isInitialize: true }) yield return Wait.Frame;
        UIErrorWindow.ShowError(Texts.ChapterBeginsAgain);
    }

    /// <summary>Gives a room its saved state.</summary>
    static void ResolveRoomOfSaveData(Room room, RoomSaveData data)
    {
        room.isVisited = data.isVisited;
        room.isAliveMonsterInSaveData = data.isVisited && data.isLiveMonsters;
        room.wasQuietInSaveData = data.isVisited && !data.isLiveMonsters;
        if (room.wasQuietInSaveData)
        {
            foreach (var point in room.enemiesContainer.AllBelow<MonsterSpawnPoint>(inactiveToo: true)) point.Object.Active = false;
            foreach (var enemy in room.enemiesContainer.AllBelow<UnitEnemy>(inactiveToo: true)) enemy.Object.Active = false;
        }
        SavedThings.Read(room, data.things);
        foreach (var item in data.pickableItems) SpawnPickableItem(item, room);
        foreach (var (i, chest) in room.GetAllChests().Index())
            if (data.chestsOpened.Contains(i)) chest.isOpenFake = true;
        if (data.isActivateDisposableStorage) room.Object.GetBelow<DisposableStorage>(inactiveToo: true)?.Activate();
        if (data.miniQuestActivated && room.Object.GetBelow<MiniQuestHelper>(inactiveToo: true) is { } quest) Log.Guard(quest.ActivateMiniQuest);
    }

    static void SpawnPickableItem(PickableItemData saved, Room room)
    {
        bool isNothing = saved.typeItem == PickableItemData.TypeItem.Item ? saved.itemId == "" : saved.amount <= 0;
        if (isNothing) return;
        Vector2 place = new(saved.itemLocalPosition.X, saved.itemLocalPosition.Y);
        if (!room.Whole.Contains(room.Position + place)) place = room.conf.middle; // the file is damaged
        var lying = saved.typeItem switch
        {
            PickableItemData.TypeItem.Money => ChestItemUtility.MakeMoney(saved.amount),
            PickableItemData.TypeItem.Intelligenc => ChestItemUtility.MakeIntelligence(saved.amount),
            _ => ChestItemUtility.MakeItem(DataBaseManager.GetSaved(saved.itemId).Id, Math.Max(1, saved.amount)), // older saves have no amount
        };
        lying.SetParent(room.pickableItemsContainer);
        lying.LocalPosition = place;
    }

    /// <summary>Activates the quests that were active when the zone was saved.</summary>
    static void CheckQuestObject(List<Room> rooms, List<string> questActivated)
    {
        foreach (var quest in rooms.SelectMany(it => it.Object.AllBelow<QuestStatusHelper>(inactiveToo: true)))
            if (questActivated.Contains(quest.questKey)) quest.ActivateQuest();
    }

    void CheckMapOpenOfSave()
    {
        if (Snapshot is { isShowAllMap: true }) isMapRevealed = true;
    }
}
