namespace LanternsBelow;

/// <summary>Where a story stands: in the prologue, in the hub, in a chapter or in a named zone. Saved with the story.</summary>
public sealed class ZonesList
{
    /// <summary>The chapter: -1 is the prologue, 0 the first, and the last one the final fight. In the hub it is the chapter before.</summary>
    public int currentChapter;
    public int chaptersAmount;
    public string prologZone = "";
    public string cacheCurrentZone = ""; // the zone outside the hub that was entered last
    public bool isSaveZone; // whether the hero is in the hub
    public PlayerGlobalState globalState = new();
    public int lastChapterSaveZone; // the value of currentChapter when the hero last left the hub; he goes back to it if he dies

    /// <summary>Whether the zone was entered by name, not as the chapter's own. Saved stories hold this misspelt name, so it stays.</summary>
    public bool isConrete;

    public ZonesList() { }

    /// <param name="firstChapterZon">-1 to begin with the prologue, else the chapter before which the story begins, in the hub</param>
    public ZonesList(string prologZone, int chaptersAmount, int firstChapterZon)
    {
        this.prologZone = prologZone;
        this.chaptersAmount = chaptersAmount;
        isSaveZone = firstChapterZon >= 0;
        currentChapter = isSaveZone ? firstChapterZon - 1 : -1;
        lastChapterSaveZone = firstChapterZon - 1;
        cacheCurrentZone = prologZone;
        if (currentChapter >= 0) RandomCurrentZone();
    }

    public bool isCompleted => currentChapter >= chaptersAmount;

    /// <summary>Whether the hero has come to the last chapter before the final fight, or further.</summary>
    public bool isPreCompleted => currentChapter + 2 >= chaptersAmount;

    /// <summary>The chapter that the player is told he is in. The final fight (a night) is the last one, though its door leads to a named zone.</summary>
    public int toldChapter => isPreCompleted && currentZone is { isNight: true } ? chaptersAmount - 1 : currentChapter;
    public ZoneConfigResources? currentZone => isSaveZone ? ZonesManager.getSaveZone : ZonesManager.GetZoneOfName(cacheCurrentZone);

    public void IncreaseProgress() => currentChapter++;
    public void ResetProgressToLastSaveZone()
    {
        isSaveZone = true;
        currentChapter = lastChapterSaveZone;
    }

    public void RandomCurrentZone()
    {
        if (ZonesManager.GetZoneOfChapter(currentChapter) is { } zone) cacheCurrentZone = zone.name;
    }

    public void HandleNextZone(NextZoneType nextZone, string concreteZoneName)
    {
        if (nextZone == NextZoneType.Random && ZonesManager.GetZoneOfChapter(currentChapter + 1) == null)
        {
            Log.Error($"There is no chapter {currentChapter + 1}; the story stays in the hub");
            isSaveZone = true;
            return;
        }
        switch (nextZone)
        {
            case NextZoneType.Concrete:
                LeaveHub();
                if (currentChapter == -1 && ZonesManager.GetZoneOfChapter(0)?.name == concreteZoneName) currentChapter = 0;
                else isConrete = true; // a side zone; after it the chapter the hero left goes on
                cacheCurrentZone = concreteZoneName;
                break;
            case NextZoneType.Random:
                LeaveHub();
                isConrete = false;
                lastChapterSaveZone = currentChapter;
                currentChapter++;
                RandomCurrentZone();
                break;
            case NextZoneType.Save:
                if (currentChapter + 1 >= chaptersAmount) currentChapter++; // the final fight is won, so the story is over
                isSaveZone = true;
                break;
        }
        CheckUnlockProlog();
        Unlock(GetNextBaseCommonZoneName());
    }

    /// <summary>Notes that the hero leaves the hub: if he falls, he gets back what he carries now, and stands where he stood.</summary>
    void LeaveHub()
    {
        if (isSaveZone) lastChapterSaveZone = currentChapter;
        isSaveZone = false;
        PlayerInventoryManager.SaveInventoryStateOutSaveRoom();
    }

    public void CheckUnlockProlog() => Unlock(ZonesManager.database.prologResources);

    /// <summary>The chapter that may be chosen from now on: the present one; in the hub or a side zone the next one, unless that is the final fight.</summary>
    public ZoneConfigResources? GetNextBaseCommonZoneName()
    {
        if (isSaveZone || isConrete) return currentChapter + 2 < chaptersAmount ? ZonesManager.GetZoneOfChapter(currentChapter + 1) : null;
        return currentChapter < chaptersAmount ? ZonesManager.GetZoneOfChapter(currentChapter) : null;
    }

    static void Unlock(ZoneConfigResources? zone)
    {
        if (zone != null && ZonesDatabase.IsLockZone(zone)) ZonesDatabase.UnlockZone(zone);
    }
}
