using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>The save points. Each names what is written into the profile before all files are saved.</summary>
public sealed partial class GamePlayStateManager
{
    /// <summary>
    /// What a save point writes down: the hero's mind and lasting effects; what he carries and keeps at home; and what this run has changed for later ones.
    /// </summary>
    [Flags]
    enum Stored { Nothing = 0, Run = 1, Inventories = 2, Flags = 4, All = 7 }

    /// <summary>Whether something was won that is not saved yet; whether that was so in the last frame; and whether it is saved only after the fight.</summary>
    bool isWon, wasWon, isWonInAFight;

    /// <summary>Whether the zone is finished or given up. Whatever happens in it until it is gone changes no save.</summary>
    bool isLeft;

    static StoryData? Story => StoryController.currentStory;

    /// <summary>Saves what has just been done, with all that comes of it at once, even if the player leaves the game a moment later.</summary>
    /// <param name="afterFight">what a fight is still about is won with it</param>
    public static void Keep(bool afterFight = false)
    {
        if (Inst is not { } state) return;
        state.isWon |= !afterFight;
        state.isWonInAFight |= afterFight;
    }

    protected override void LateFrame()
    {
        isWon |= isWonInAFight && zone?.actualRoom is { isLiveMonsters: false };
        if (isWon && wasWon) SaveWhatIsWon();
        wasWon = isWon; // saves one frame later: what waits for the end of a fight happens in between
    }

    void SaveWhatIsWon()
    {
        if (!isWon || !isInitialize || player is not { isDead: false }) return;
        isWon = isWonInAFight = false;
        if (Story != null) SaveCurrentZoneProgress();
    }

    /// <summary>Finishes a zone, as the hero goes through the way out. He never enters it again as it was.</summary>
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
        isLeft = true;
        var zone = ZoneManager.instance!;
        if (zone.playStatistic.IsHaveMiniQuest() && ZonesManager.GetBaseZonesOfHero(story.heroType).Contains(zone.zoneConfig.Id)) // a legend keeps no record
            UserProfileController.profile!.globalHeroProgress?.GetHeroesProgress(story.heroType)
                ?.SaveMiniQuestData(zone.zoneConfig.Id, zone.playStatistic.Is75Completed(), zone.playStatistic.Is100Completed());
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

    /// <summary>Finishes a boss's zone after the last screen of a victory. After the last boss the story is told, and the credits roll.</summary>
    public void FinishBossKill()
    {
        isLeft = true;
        if (Story is { } story)
        {
            var zones = story.caseData.zoneList;
            bool isLast = zones.isPreCompleted;
            story.isNightWon = false;
            if (isLast) zones.currentChapter = zones.chaptersAmount;
            else zones.isSaveZone = true;
            Save(story, isLast ? Stored.Flags : Stored.Inventories | Stored.Flags, zone: null, StorePlatformManager.achievementResolver.CheckKillBosses);
            if (isLast)
            {
                MainMenuManager.opensWithCredits = true;
                SceneLoader.LoadMainMenu();
                return;
            }
        }
        SceneLoader.LoadGamePlay();
    }

    /// <summary>Takes the hero back to the safe house, with what he had when he last left it.</summary>
    public void ReturnToSaveRoom()
    {
        if (Story is not { } story) return;
        if (story.isNightWon)
        {
            FinishBossKill(); // nothing is left to do here
            return;
        }
        isLeft = true;
        PlayerInventoryManager.LoadSaveRoomInventory();
        story.caseData.zoneList.ResetProgressToLastSaveZone();
        Save(story, Stored.Nothing, zone: null);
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
        if (isLeft || ZoneSaveHelper.GetSaveData() is not { } snapshot) return; // the last save stays
        Save(story, Stored.All, snapshot);
        StorePlatformManager.achievementResolver.CheckComleteMiniQuest();
    }

    public void SaveInventoryAndStorage()
    {
        if (isLeft || Story is not { } story) return;
        var zone = story.caseData.zoneSaveData;
        if (zone != null) zone = ZoneSaveHelper.GetSaveData() ?? zone; // otherwise what he has just picked up would still lie in the room
        Save(story, Stored.Run | Stored.Inventories, zone);
    }

    /// <param name="newChapter">-1 for the prologue</param>
    public void ChangeCurrentChapter(int newChapter)
    {
        if (Story is not { } story) return;
        isLeft = true;
        PlayerInventoryManager.SaveInventoryStateOutSaveRoom(); // this way leads out of the safe house too
        var zones = story.caseData.zoneList;
        zones.currentChapter = newChapter;
        zones.lastChapterSaveZone = newChapter - 1;
        zones.isSaveZone = false;
        zones.isConrete = false;
        zones.cacheCurrentZone = newChapter == -1 ? zones.prologZone : ZonesManager.GetZoneOfChapter(newChapter)?.name ?? "";
        Save(story, Stored.Inventories | Stored.Flags, zone: null);
        SceneLoader.DisableAllWindow();
        LoadingScreen.ShowScreen(SceneLoader.LoadGamePlay);
    }

    /// <summary>Goes to the main menu and saves nothing: what happened since the last save point is forgotten.</summary>
    public void ReturnMainMenu() => SceneLoader.LoadMainMenu();

    /// <param name="zone">the zone in progress; null if the hero has left it</param>
    /// <param name="report">tells of achievements, which are saved with the rest</param>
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
        SaveWatch.Tell();
    }

    /// <summary>Writes down what the hero takes along besides his things: his mind, and what has befallen him for good.</summary>
    static void StoreRun(StoryData story)
    {
        if (PlayerManager.instancePlayer is not { isDead: false } player) return; // a dead hero gets up as he was at the last save
        player.UpdateEffectsManager(); // adds the effects that he was given in this frame
        story.heroData.mind = player.playerStatsManager.GetStatTotalValue(UnitStat.Mind);
        story.caseData.zoneList.globalState = new() { currentGlobalEffects = player.effectsManager.GetGlobalEffects() };
    }
}
