namespace LanternsBelow;

/// <summary>Begins and continues the story, and loads its present zone.</summary>
public static class StoryController
{
    static bool isRunning;

    /// <summary>The story in the profile, once it was begun or continued; null in a zone that was started by itself.</summary>
    public static StoryData? currentStory => isRunning ? UserProfileController.profile?.story : null;

    /// <summary>Whether only the fight against the sleeping god is left of the story.</summary>
    public static bool isLastChapter => currentStory?.caseData.zoneList.isPreCompleted == true;

    public static bool isCanContinue => UserProfileController.profile?.story is { caseData.zoneList.isCompleted: false };

    /// <summary>The saved state of a zone in this story; null if it is new or always begins anew. The caller has to compare the seed.</summary>
    public static ZoneSaveData? GetZoneSaveData(ZoneConfig zone) =>
        currentStory?.caseData.zoneSaveData is { } saved && saved.zoneName == zone.Id && !zone.isNight ? saved : null;

    public static void CreateAndStartNewStory(HeroProgress heroProgress, GameDifficultyType gameDifficulty)
    {
        CreateNewStory(heroProgress, gameDifficulty);
        ContinueStory();
    }

    static void CreateNewStory(HeroProgress heroProgress, GameDifficultyType gameDifficulty)
    {
        var profile = UserProfileController.profile!;
        ZonesManager.InitZoneDatabase(heroProgress.hero);
        if (profile.story != null)
        {
            PlayerInventoryManager.DropAllInventoryItemsToStorage();
            PlayerInventoryManager.SaveCurrentStateStorageToUserProfile();
        }
        profile.story = StoryBuilder.GetNewStory(heroProgress);
        profile.story.gameDifficultyType = gameDifficulty;
        isRunning = true;
        Game.SaveGame();
    }

    public static void ContinueStory()
    {
        if (UserProfileController.profile?.story is not { } story) return;
        isRunning = true;
        ZonesManager.InitZoneDatabase(story.heroType);
        bool hasZone = CheckErrorZone();
        if (hasZone) StartMission();
    }

    /// <summary>Repairs a story whose zone no longer exists: its chapter begins again, or else all of it.</summary>
    /// <returns>whether the story has a zone now</returns>
    static bool CheckErrorZone()
    {
        var zones = currentStory!.caseData.zoneList;
        if (zones.currentZone != null) return true;
        Log.Error("ERROR : fail load zone, reset zone progress");
        if (ZonesManager.GetZoneOfChapter(zones.currentChapter) is { } zoneOfChapter)
        {
            zones.cacheCurrentZone = zoneOfChapter.name;
            zones.isConrete = false;
            UIErrorWindow.ShowError(Texts.ChapterBeginsAgain);
            return true;
        }
        UIErrorWindow.ShowError(Texts.StoryBeginsAgain);
        if (UserProfileController.profile?.globalHeroProgress?.GetHeroesProgress(currentStory.heroType) is not { } progress) return false;
        progress.firstChapterZone = -1; // from the prologue
        CreateNewStory(progress, GameDifficultyType.Normal);
        return currentStory!.caseData.zoneList.currentZone != null;
    }

    static void StartMission()
    {
        MainMenuManager.Instance?.HideAllElements();
        SceneLoader.FadeAndLoadGamePlay();
    }
}
