using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>The ways out of a zone. Each saves what the hero takes with him, and loads the next scene.</summary>
public sealed partial class GamePlayStateManager
{
    bool hasLeft; // whether the hero has left the zone: what still happens in it must not be saved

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

    /// <summary>Goes to the main menu without saving.</summary>
    public void ReturnMainMenu() => SceneLoader.LoadMainMenu();

    public void Exit() => Game.Exit();
}
