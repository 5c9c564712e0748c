namespace LanternsBelow;

/// <summary>The running story: begins, continues, and leads into its present zone.</summary>
public static class StoryController
{
    public static StoryData? currentStory { get; private set; }

    public static bool isCanContinue => UserProfileController.profile?.story is { caseData.zoneList.isCompleted: false };

    /// <summary>What the running story remembers of a zone; null when it enters it afresh.</summary>
    public static ZoneSaveData? GetZoneSaveData(ZoneConfig zone) =>
        currentStory?.caseData.zoneSaveData is { } saved && saved.zoneName == zone.Id ? saved : null;

    public static void CreateAndStartNewStory(HeroProgress heroProgress, GameDifficultyType gameDifficulty)
    {
        CreateNewStory(heroProgress, gameDifficulty);
        ContinueStory();
    }

    public static void ContinueStory()
    {
        if (UserProfileController.profile?.story is not { } story) return;
        currentStory = story;
        ZonesManager.InitZoneDatabase(story.heroType);
        if (CheckErrorZone()) StartMission();
    }

    static void CreateNewStory(HeroProgress heroProgress, GameDifficultyType gameDifficulty)
    {
        var profile = UserProfileController.profile!;
        ZonesManager.InitZoneDatabase(heroProgress.hero);
        currentStory = StoryBuilder.GetNewStory(heroProgress);
        currentStory.gameDifficultyType = gameDifficulty;
        if (profile.story != null)
        {
            PlayerInventoryManager.DropAllInventoryItemsToStorage();
            PlayerInventoryManager.SaveCurrentStateStorageToUserProfile();
        }
        profile.story = currentStory;
        Game.SaveGame();
    }

    /// <summary>A zone that the campaign no longer knows: the hero begins again. False when that place is missing too.</summary>
    static bool CheckErrorZone()
    {
        if (currentStory!.caseData.zoneList.currentZone != null) return true;
        Log.Error("ERROR : fail load zone, reset zone progress");
        UIErrorWindow.ShowError(LocalizationInterface.failLoadZone);
        if (UserProfileController.profile?.globalHeroProgress?.GetHeroesProgress(currentStory.heroType) is not { } progress) return false;
        progress.firstChapterZone = -1;
        CreateNewStory(progress, GameDifficultyType.Normal);
        return currentStory.caseData.zoneList.currentZone != null;
    }

    static void StartMission()
    {
        MainMenuManager.Instance?.HideAllElements();
        SceneLoader.FadeAndLoadGamePlay();
    }
}

/// <summary>Makes the story that a hero begins, from what he has reached before.</summary>
public static class StoryBuilder
{
    public static StoryData GetNewStory(HeroProgress heroProgress) => new() { heroType = heroProgress.hero, caseData = CaseBuilder.GetNewCase(heroProgress) };
}

public static class CaseBuilder
{
    public static Case GetNewCase(HeroProgress heroProgress) => new() { zoneList = GetZonesList(heroProgress) };

    public static ZonesList GetZonesList(HeroProgress heroProgress) =>
        new(ZonesManager.GetPrologZone()?.name ?? "", ZonesManager.database.amountZonesInMission, heroProgress.firstChapterZone);
}
