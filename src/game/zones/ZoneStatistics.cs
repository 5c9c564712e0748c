using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>Counts how much of the zone the hero has seen and done.</summary>
public sealed class ZonePlayStatistic(List<Room> roomCatalog)
{
    readonly Room[] secretRooms = [.. roomCatalog.Where(it => it.roomType == RoomType.Secret)];
    readonly MiniQuestHelper[] miniQuests = [.. roomCatalog.Select(it => it.Object.GetBelow<MiniQuestHelper>(inactiveToo: true)).OfType<MiniQuestHelper>()];

    public int Done => miniQuests.Count(it => it.IsActivate);

    public bool IsHaveMiniQuest() => miniQuests.Length > 0;
    public bool Is75Completed() => Done * 100 >= 75 * miniQuests.Length;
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
        int next = ZoneManager.instance.zoneConfig.Id == ZonesManager.getSaveZone?.name ? StoryController.isLastChapter ? 0 : Texts.PoolOfLightLeadsOn
            : roomCatalog.Count == 1 || roomCatalog.Find(it => it.roomType == RoomType.Final) is not { } last || last is { isVisited: true, isComplete: true } ? 0
            : last.isVisited ? Texts.WayOutIsWatched
            : Texts.WayOutIsNotFound;
        return next == 0 ? purpose : purpose + "\n" + LocalizationManager.GetText(next);
    }

    static float Percent(int part, int all) => MathF.Round(part * 100f / all);
}

/// <summary>One switch for all copies of a placed thing, since the same one may stand in several rooms.</summary>
public sealed class ZoneObjectsStatus
{
    readonly Dictionary<string, bool> objestsStatus = [];
    readonly Dictionary<string, List<ICloneSceneObject>> cloneObjects = [];

    /// <summary>Joins a copy to the others, and tells whether it is on. The first one decides how all of them begin.</summary>
    public bool GetStatus(ICloneSceneObject clone, bool isActive)
    {
        objestsStatus.TryAdd(clone.getTemplateHash, isActive);
        var clones = CopiesOf(clone.getTemplateHash);
        if (!clones.Contains(clone)) clones.Add(clone);
        return objestsStatus[clone.getTemplateHash];
    }

    public void SetStatus(string source, bool isActive)
    {
        objestsStatus[source] = isActive;
        foreach (var clone in CopiesOf(source).ToArray())
            if (isActive) clone.Activate();
            else clone.Deactivate();
    }

    public void RemoveCloneObject(ICloneSceneObject clone) => CopiesOf(clone.getTemplateHash).Remove(clone);

    List<ICloneSceneObject> CopiesOf(string source) => cloneObjects.TryGetValue(source, out var clones) ? clones : cloneObjects[source] = [];
}
