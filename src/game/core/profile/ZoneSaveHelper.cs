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
            zoneName = zone.zoneConfig.Id, seed = generator.randomSeed, rooms = GetRoomSaveData(), questsActivated = QuestsActivated(),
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
        chestsOpened = [.. room.GetAllChests().Index().Where(it => it.Item.isOpenFake).Select(it => it.Index)],
        miniQuestActivated = room.Object.GetBelow<MiniQuestHelper>(inactiveToo: true)?.IsActivate ?? false,
    };
}
