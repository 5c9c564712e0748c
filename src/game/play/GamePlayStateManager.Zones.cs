using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>The save points. Each writes into the profile what it names, then all files.</summary>
public sealed partial class GamePlayStateManager
{
    static StoryData? Story => StoryController.currentStory;

    /// <summary>The hero goes through the way out. A completed zone is never entered again as it was.</summary>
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
        var zone = ZoneManager.instance!;
        if (zone.playStatistic.IsHaveMiniQuest() && ZonesManager.GetBaseZonesOfHero(story.heroType).Contains(zone.zoneConfig.Id)) // a legend keeps no record
            UserProfileController.profile!.globalHeroProgress?.GetHeroesProgress(story.heroType)
                ?.SaveMiniQuestData(zone.zoneConfig.Id, zone.playStatistic.Is75Completed(), zone.playStatistic.Is100Completed());
        if (!zone.zoneConfig.isSaveZone) story.falls = 0;
        story.caseData.zoneList.HandleNextZone(nextZone, nextSpecialZone);
        StoreRun(story);
        story.caseData.zoneSaveData = null;
        StoreInventories();
        GameAchievemntsController.SaveData();
        StorePlatformManager.achievementResolver.CheckCompleteSecondLevels();
        StorePlatformManager.achievementResolver.CheckComleteMiniQuest();
        Game.SaveGame();
        SceneLoader.FadeAndLoadGamePlay();
    }

    /// <summary>The last screen of a victory. After the last boss the story is told, and the credits roll.</summary>
    public void FinishBossKill()
    {
        if (Story is { } story)
        {
            var zones = story.caseData.zoneList;
            bool isLast = zones.isPreCompleted;
            (story.caseData.zoneSaveData, story.isNightWon) = (null, false);
            if (isLast) zones.currentChapter = zones.chaptersAmount;
            else
            {
                zones.isSaveZone = true;
                StoreInventories();
            }
            GameAchievemntsController.SaveData();
            StorePlatformManager.achievementResolver.CheckKillBosses();
            Game.SaveGame();
            if (isLast)
            {
                MainMenuManager.opensWithCredits = true;
                SceneLoader.LoadMainMenu();
                return;
            }
        }
        SceneLoader.LoadGamePlay();
    }

    /// <summary>The lamp remembers him as he last left it.</summary>
    public void ReturnToSaveRoom()
    {
        if (Story is not { } story) return;
        if (story.isNightWon)
        {
            FinishBossKill(); // nothing is left to do here
            return;
        }
        PlayerInventoryManager.LoadSaveRoomInventory();
        story.caseData.zoneList.ResetProgressToLastSaveZone();
        story.caseData.zoneSaveData = null;
        Game.SaveGame();
        SceneLoader.FadeAndLoadGamePlay();
    }

    /// <summary>In the middle of a zone: it can be resumed from here.</summary>
    public void SaveCurrentZoneProgress()
    {
        if (Story is not { } story)
        {
            Log.Error("Current Story is empty. Cannot save progress");
            return;
        }
        StoreRun(story);
        StoreInventories();
        story.caseData.zoneSaveData = ZoneSaveHelper.GetSaveData();
        GameAchievemntsController.SaveData();
        Game.SaveGame();
        StorePlatformManager.achievementResolver.CheckComleteMiniQuest();
    }

    public void SaveInventoryAndStorage()
    {
        if (Story is not { } story) return;
        StoreRun(story);
        StoreInventories();
        if (story.caseData.zoneSaveData != null) story.caseData.zoneSaveData = ZoneSaveHelper.GetSaveData(); // or what he has just picked up lies there still
        Game.SaveGame();
    }

    /// <param name="newChapter">-1 for the prologue</param>
    public void ChangeCurrentChapter(int newChapter)
    {
        if (Story is not { } story) return;
        PlayerInventoryManager.SaveInventoryStateOutSaveRoom(); // this way leads out of the safe house too
        var zones = story.caseData.zoneList;
        (zones.currentChapter, zones.lastChapterSaveZone, zones.isSaveZone) = (newChapter, newChapter - 1, false);
        zones.cacheCurrentZone = newChapter == -1 ? zones.prologZone : ZonesManager.GetZoneOfChapter(newChapter)?.name ?? "";
        StoreInventories();
        GameAchievemntsController.SaveData();
        Game.SaveGame();
        SceneLoader.DisableAllWindow();
        LoadingScreen.ShowScreen(SceneLoader.LoadGamePlay);
    }

    /// <summary>Saves nothing: what happened since the last save point is forgotten.</summary>
    public void ReturnMainMenu() => SceneLoader.LoadMainMenu();

    /// <summary>What the hero takes along besides his things: his mind, and what has befallen him for good.</summary>
    static void StoreRun(StoryData story)
    {
        if (PlayerManager.instancePlayer is not { } player) return;
        story.heroData.mind = player.playerStatsManager.GetStatTotalValue(UnitStat.Mind);
        story.caseData.zoneList.globalState = new() { currentGlobalEffects = player.effectsManager.GetGlobalEffects() };
    }

    static void StoreInventories()
    {
        PlayerInventoryManager.SetCurrentPlayerInventoryToUserProfile();
        PlayerInventoryManager.SaveCurrentStateStorageToUserProfile();
    }
}
