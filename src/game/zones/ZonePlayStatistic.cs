namespace LanternsBelow;

/// <summary>Counts how much of the zone the hero has seen and done.</summary>
public sealed class ZonePlayStatistic(List<Room> roomCatalog)
{
    readonly Room[] secretRooms = [.. roomCatalog.Where(it => it.roomType == RoomType.Secret)];

    /// <summary>The side stories of the zone. A room has one at most.</summary>
    readonly MiniQuestHelper[] miniQuests = [.. roomCatalog.Select(it => it.Object.GetBelow<MiniQuestHelper>(inactiveToo: true)).OfType<MiniQuestHelper>()];

    public int Done => miniQuests.Count(it => it.IsActivate); // how many side stories are finished

    public bool IsHaveMiniQuest() => miniQuests.Length > 0;

    /// <summary>Whether most side stories are finished. A chapter has one or two, so one is enough: three quarters of them would be the same as all.</summary>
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
        int next = WhatLeadsOn();
        return next == 0 ? purpose : purpose + "\n" + LocalizationManager.GetText(next);
    }

    /// <summary>The text about what leads on from here; 0 if there is nothing to say.</summary>
    int WhatLeadsOn()
    {
        int task = NightNote.TaskText();
        if (task > 0) return task;
        if (ZoneManager.instance!.zoneConfig.Id == ZonesManager.getSaveZone?.name) return StoryController.isLastChapter ? 0 : Texts.PoolOfLightLeadsOn;
        if (roomCatalog.Count == 1 || roomCatalog.Find(it => it.roomType == RoomType.Final) is not { } last) return 0;
        if (!last.isVisited) return Texts.WayOutIsNotFound;
        return last.isComplete ? 0 : Texts.WayOutIsWatched;
    }

    static float Percent(int part, int all) => MathF.Round(part * 100f / all);
}
