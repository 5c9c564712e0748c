namespace LanternsBelow;

/// <summary>Where a story stands: in the prologue, in the hub, in a chapter or in a named zone. Saved with the story.</summary>
public sealed class ZonesList
{
    /// <summary>-1 in the prologue, 0 in the first chapter, and so on to the final fight. In the hub it is the chapter that the hero comes from.</summary>
    public int currentChapter;
    public int chaptersAmount; // with the final fight, which is the last one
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

    int finalFight => chaptersAmount - 1;

    /// <summary>Whether the final fight is the next chapter, or has come.</summary>
    public bool isPreCompleted => currentChapter >= finalFight - 1;
    public bool isCompleted => currentChapter > finalFight;

    /// <summary>The chapter that the player is told he is in. A night is the final fight, though its door leads to a named zone.</summary>
    public int toldChapter => isPreCompleted && currentZone is { isNight: true } ? finalFight : currentChapter;
    public ZoneConfigResources? currentZone => isSaveZone ? ZonesManager.getSaveZone : ZonesManager.GetZoneOfName(cacheCurrentZone);

    /// <summary>Leads on from a zone that the hero leaves by its exit.</summary>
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
                if (currentChapter >= finalFight) currentChapter++; // it is won, so the story is over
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

    /// <summary>Enters the chapter's own zone. No chance is in it.</summary>
    public void RandomCurrentZone()
    {
        if (ZonesManager.GetZoneOfChapter(currentChapter) is { } zone) cacheCurrentZone = zone.name;
    }

    public void ResetProgressToLastSaveZone()
    {
        isSaveZone = true;
        currentChapter = lastChapterSaveZone;
    }

    public void IncreaseProgress() => currentChapter++;

    public void CheckUnlockProlog() => Unlock(ZonesManager.database.prologResources);

    /// <summary>The chapter that may be chosen from now on: the present one; in the hub or a side zone the next one, unless that is the final fight.</summary>
    public ZoneConfigResources? GetNextBaseCommonZoneName()
    {
        bool isInChapter = !isSaveZone && !isConrete;
        if (isInChapter) return isCompleted ? null : ZonesManager.GetZoneOfChapter(currentChapter);
        int next = currentChapter + 1;
        return next < finalFight ? ZonesManager.GetZoneOfChapter(next) : null;
    }

    static void Unlock(ZoneConfigResources? zone)
    {
        if (zone != null && ZonesDatabase.IsLockZone(zone)) ZonesDatabase.UnlockZone(zone);
    }
}
