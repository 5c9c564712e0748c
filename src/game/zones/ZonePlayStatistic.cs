namespace LanternsBelow;

/// <summary>Counts how much of the zone the hero has seen and done.</summary>
public sealed class ZonePlayStatistic(List<Room> roomCatalog)
{
    readonly Room[] secretRooms = [.. roomCatalog.Where(it => it.roomType == RoomType.Secret)];
    readonly MiniQuestHelper[] miniQuests = [.. roomCatalog.Select(it => it.Object.GetBelow<MiniQuestHelper>(inactiveToo: true)).OfType<MiniQuestHelper>()];

    public int Done => miniQuests.Count(it => it.IsActivate);

    public bool IsHaveMiniQuest() => miniQuests.Length > 0;

    /// <summary>Whether most are done. A chapter has one or two, so one is enough, or it would be the same as all.</summary>
    public bool Is75Completed() => 2 * Done >= miniQuests.Length;
    public bool Is100Completed() => Done == miniQuests.Length;
    public float FindedRoomsPercent() => Percent(roomCatalog.Count(it => it.isVisited), roomCatalog.Count);
    public int FindedSecretRoomsAmount() => secretRooms.Count(it => it.isVisited);
    public float FindedMiniQuestPercent() => Percent(Done, miniQuests.Length);

    /// <summary>Writes one line for each thing that can be found here.</summary>
    public string GetZonePlayStatistic()
    {
        string text = LocalizationManager.GetText(Texts.RoomsFound).Fill(FindedRoomsPercent());
        if (secretRooms.Length > 0) text += "\n" + LocalizationManager.GetText(Texts.HiddenRooms).Fill(FindedSecretRoomsAmount(), secretRooms.Length);
        if (miniQuests.Length > 0) text += "\n" + LocalizationManager.GetText(Texts.SideStories).Fill(FindedMiniQuestPercent());
        return text;
    }

    /// <summary>Says what the hero is here for, and what leads on.</summary>
    public string GetPurpose()
    {
        string purpose = ZoneManager.instance!.zoneConfig.Purpose;
        int next = NightNote.Wish() is > 0 and var wish ? wish
            : ZoneManager.instance.zoneConfig.Id == ZonesManager.getSaveZone?.name ? StoryController.isLastChapter ? 0 : Texts.PoolOfLightLeadsOn
            : roomCatalog.Count == 1 || roomCatalog.Find(it => it.roomType == RoomType.Final) is not { } last
                || last is { isVisited: true, isComplete: true } ? 0
            : last.isVisited ? Texts.WayOutIsWatched
            : Texts.WayOutIsNotFound;
        return next == 0 ? purpose : purpose + "\n" + LocalizationManager.GetText(next);
    }

    static float Percent(int part, int all) => MathF.Round(part * 100f / all);
}
