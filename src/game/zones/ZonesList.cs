namespace LanternsBelow;

/// <summary>
/// Where a story stands: in the prologue, in the hub, in the zone of a chapter, or in a side zone, which is entered by its name and counts for no chapter. It
/// is saved with the story.
/// </summary>
public sealed class ZonesList
{
    /// <summary>-1 in the prologue, 0 in the first chapter, and so on to the final fight. In the hub it is the chapter that the hero comes from.</summary>
    public int currentChapter;
    public int chaptersAmount; // with the final fight, which is the last one
    public string prologZone = ""; // the name of the prologue's zone
    public string cacheCurrentZone = ""; // the name of the zone that was entered last, apart from the hub
    public bool isSaveZone; // whether the hero is in the hub
    public PlayerGlobalState globalState = new();
    public int lastChapterSaveZone; // the value of currentChapter when the hero last left the hub; he goes back to it if he dies

    /// <summary>Whether the hero is in a side zone. Saved stories hold this misspelt name, so it stays.</summary>
    public bool isConrete;

    public ZonesList() { }

    /// <param name="firstChapterZon">-1 for a story that begins with the prologue; else it begins in the hub, before this chapter</param>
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

    int finalFight => chaptersAmount - 1; // the chapter of the fight against a sleeping god, also called a night

    /// <summary>Whether the final fight is the next chapter, or has come.</summary>
    public bool isPreCompleted => currentChapter >= finalFight - 1;

    /// <summary>Whether the final fight is won.</summary>
    public bool isCompleted => currentChapter > finalFight;

    /// <summary>The chapter that the player is told he is in. A night is the final fight, though the door to it leads to a side zone.</summary>
    public int toldChapter => isPreCompleted && currentZone is { isNight: true } ? finalFight : currentChapter;
    public ZoneConfigResources? currentZone => isSaveZone ? ZonesManager.getSaveZone : ZonesManager.GetZoneOfName(cacheCurrentZone);

    /// <summary>Leads on from a zone that the hero leaves by its exit.</summary>
    /// <param name="concreteZoneName">the zone to which a Concrete exit leads</param>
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
                bool isFirstChapter = currentChapter == -1 && ZonesManager.GetZoneOfChapter(0)?.name == concreteZoneName;
                if (isFirstChapter) currentChapter = 0;
                else isConrete = true;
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
                if (currentChapter >= finalFight) currentChapter++; // the final fight is won: the story is over
                isSaveZone = true;
                break;
        }
        CheckUnlockProlog();
        Unlock(GetNextBaseCommonZoneName());
    }

    /// <summary>Notes with what the hero leaves the hub, and after which chapter: if he dies, he comes back here, and all is as it is now.</summary>
    void LeaveHub()
    {
        if (isSaveZone) lastChapterSaveZone = currentChapter;
        isSaveZone = false;
        PlayerInventoryManager.SaveInventoryStateOutSaveRoom();
    }

    /// <summary>Enters the zone of the present chapter, which is always the same.</summary>
    public void RandomCurrentZone()
    {
        if (ZonesManager.GetZoneOfChapter(currentChapter) is { } zone) cacheCurrentZone = zone.name;
    }

    /// <summary>Brings a hero who has died back to the hub.</summary>
    public void ResetProgressToLastSaveZone()
    {
        isSaveZone = true;
        currentChapter = lastChapterSaveZone;
    }

    public void IncreaseProgress() => currentChapter++;

    public void CheckUnlockProlog() => Unlock(ZonesManager.database.prologResources);

    /// <summary>
    /// The zone of the chapter that the player may begin a new story with from now on: the present one; in the hub or a side zone the next one, unless that is
    /// the final fight.
    /// </summary>
    public ZoneConfigResources? GetNextBaseCommonZoneName()
    {
        bool isInChapter = !isSaveZone && !isConrete;
        if (isInChapter) return isCompleted ? null : ZonesManager.GetZoneOfChapter(currentChapter);
        int nextChapter = currentChapter + 1;
        return nextChapter < finalFight ? ZonesManager.GetZoneOfChapter(nextChapter) : null;
    }

    static void Unlock(ZoneConfigResources? zone)
    {
        if (zone != null && ZonesDatabase.IsLockZone(zone)) ZonesDatabase.UnlockZone(zone);
    }
}
