using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>The save points. Each names what is written into the profile before all files are saved.</summary>
public sealed partial class GamePlayStateManager
{
    /// <summary>The parts of a save. Run: the hero's mind and lasting effects. Inventories: also the storage. Flags: what later runs remember.</summary>
    [Flags]
    enum Stored { Nothing = 0, Run = 1, Inventories = 2, Flags = 4, All = 7 }

    bool isSaveDue;
    bool wasSaveDue; // whether it was so in the last frame already
    bool isSaveDueAfterFight; // becomes due when the room has no living enemies
    bool hasLeft; // whether the hero has left the zone: what still happens in it must not be saved

    static StoryData? Story => StoryController.currentStory;

    /// <summary>Saves in the next frame, with all that happens until then, even if the player quits a moment later.</summary>
    /// <param name="afterFight">waits until the room has no living enemies</param>
    public static void SaveSoon(bool afterFight = false)
    {
        if (Inst is not { } state) return;
        if (afterFight) state.isSaveDueAfterFight = true;
        else state.isSaveDue = true;
    }

    protected override void LateFrame()
    {
        isSaveDue |= isSaveDueAfterFight && zone?.actualRoom is { isLiveMonsters: false };
        if (wasSaveDue) SaveIfDue();
        wasSaveDue = isSaveDue; // saves one frame later, since more may happen at the end of a fight
    }

    void SaveIfDue()
    {
        if (!isSaveDue || !isInitialize || player is not { isDead: false }) return;
        isSaveDue = isSaveDueAfterFight = false;
        if (Story != null) SaveCurrentZoneProgress();
    }

    /// <summary>Finishes a zone, since the hero leaves by its exit. Its saved state is dropped.</summary>
    public void ZoneCompleted(NextZoneType nextZone, string nextSpecialZone = "")
    {
        if (ZoneManager.isRoomTestScene)
        {
            Log.Warning("We're in the test zone. Reloading zone.");
            SceneLoader.LoadGamePlay();
            return;
        }
        if (Story is not { } story)
        {
            Log.Error("Current Story is empty. Reloading zone.");
            SceneLoader.LoadGamePlay();
            return;
        }
        hasLeft = true;
        var zone = ZoneManager.instance!;
        KeepMiniQuests(story.heroType, zone);
        if (!zone.zoneConfig.isSaveZone) story.falls = 0;
        story.caseData.zoneList.HandleNextZone(nextZone, nextSpecialZone);
        PlayerInventoryManager.LeaveKeysBehind();
        Save(story, Stored.All, zone: null, report: () =>
        {
            StorePlatformManager.achievementResolver.CheckCompleteSecondLevels();
            StorePlatformManager.achievementResolver.CheckComleteMiniQuest();
        });
        SceneLoader.FadeAndLoadGamePlay();
    }

    /// <summary>Keeps in the hero's progress how many side stories of a chapter he has heard.</summary>
    static void KeepMiniQuests(HeroType hero, ZoneManager zone)
    {
        var (id, heard) = (zone.zoneConfig.Id, zone.playStatistic);
        if (!ZonesManager.GetBaseZonesOfHero(hero).Contains(id) || !heard.IsHaveMiniQuest()) return;
        UserProfileController.profile!.globalHeroProgress?.GetHeroesProgress(hero)?.SaveMiniQuestData(id, heard.Is75Completed(), heard.Is100Completed());
    }

    /// <summary>Finishes the fight against a sleeping god, after the screen of the victory. The mind and effects of the hero stay as last saved.</summary>
    public void FinishBossKill()
    {
        hasLeft = true;
        if (Story is not { } story)
        {
            SceneLoader.LoadGamePlay();
            return;
        }
        story.isNightWon = false;
        var zones = story.caseData.zoneList;
        Action checkAchievements = StorePlatformManager.achievementResolver.CheckKillBosses;
        if (!zones.isPreCompleted) // the hero can try the fight in earlier chapters too, and goes on with his story
        {
            zones.isSaveZone = true;
            Save(story, Stored.Inventories | Stored.Flags, zone: null, checkAchievements);
            SceneLoader.LoadGamePlay();
            return;
        }
        zones.currentChapter = zones.chaptersAmount; // the story is over
        Save(story, Stored.Flags, zone: null, checkAchievements);
        MainMenuManager.opensWithCredits = true;
        SceneLoader.LoadMainMenu();
    }

    /// <summary>Takes the hero back to the hub, with the items that he had when he last left it.</summary>
    public void ReturnToSaveRoom()
    {
        if (Story is not { } story) return;
        if (story.isNightWon)
        {
            FinishBossKill(); // the sleeping god was beaten before the hero died
            return;
        }
        hasLeft = true;
        PlayerInventoryManager.LoadSaveRoomInventory();
        story.caseData.zoneList.ResetProgressToLastSaveZone();
        Save(story, Stored.Nothing, zone: null); // the hero's present inventory must not replace the one that was just restored
        SceneLoader.FadeAndLoadGamePlay();
    }

    /// <summary>Saves in the middle of a zone, so that it can be resumed from here.</summary>
    public void SaveCurrentZoneProgress()
    {
        if (Story is not { } story)
        {
            Log.Error("Current Story is empty. Cannot save progress");
            return;
        }
        if (hasLeft || ZoneSaveHelper.GetSaveData() is not { } snapshot) return; // the last save stays
        Save(story, Stored.All, snapshot);
        StorePlatformManager.achievementResolver.CheckComleteMiniQuest();
    }

    /// <summary>Saves when the storage in the hub is closed, since the hero may have put things there or taken some out.</summary>
    public void SaveInventoryAndStorage()
    {
        if (hasLeft || Story is not { } story) return;
        var saved = story.caseData.zoneSaveData;
        var zone = saved == null ? null : ZoneSaveHelper.GetSaveData() ?? saved; // the rooms too: an item just picked up must not still lie there
        Save(story, Stored.Run | Stored.Inventories, zone);
    }

    /// <summary>Starts a chapter that the player chose in the hub.</summary>
    /// <param name="newChapter">-1 for the prologue</param>
    public void ChangeCurrentChapter(int newChapter)
    {
        if (Story is not { } story) return;
        hasLeft = true;
        PlayerInventoryManager.SaveInventoryStateOutSaveRoom(); // the hero leaves the hub this way too
        var zones = story.caseData.zoneList;
        zones.currentChapter = newChapter;
        zones.lastChapterSaveZone = newChapter - 1; // if the hero dies, this chapter is the next one again
        zones.isSaveZone = false;
        zones.isConrete = false; // a chapter, no side zone
        zones.cacheCurrentZone = newChapter == -1 ? zones.prologZone : ZonesManager.GetZoneOfChapter(newChapter)?.name ?? "";
        Save(story, Stored.Inventories | Stored.Flags, story.caseData.zoneSaveData); // as it was: the hub's state, which no other zone reads
        SceneLoader.DisableAllWindow();
        LoadingScreen.ShowScreen(SceneLoader.LoadGamePlay);
    }

    /// <param name="zone">the zone in progress; null if the hero has left it</param>
    /// <param name="report">checks achievements, which are saved with the rest</param>
    static void Save(StoryData story, Stored parts, ZoneSaveData? zone, Action? report = null)
    {
        if (parts.HasFlag(Stored.Run)) StoreRun(story);
        if (parts.HasFlag(Stored.Inventories))
        {
            PlayerInventoryManager.SetCurrentPlayerInventoryToUserProfile();
            PlayerInventoryManager.SaveCurrentStateStorageToUserProfile();
        }
        story.caseData.zoneSaveData = zone;
        if (parts.HasFlag(Stored.Flags)) GameAchievemntsController.SaveData();
        report?.Invoke();
        Game.SaveGame();
        SaveWatch.Await();
    }

    static void StoreRun(StoryData story)
    {
        if (PlayerManager.instancePlayer is not { isDead: false } player) return; // a dead hero continues as he was at the last save
        player.UpdateEffectsManager(); // adds the effects that he was given in this frame
        story.heroData.mind = player.playerStatsManager.GetStatTotalValue(UnitStat.Mind);
        story.caseData.zoneList.globalState = new() { currentGlobalEffects = player.effectsManager.GetGlobalEffects() };
    }
}
