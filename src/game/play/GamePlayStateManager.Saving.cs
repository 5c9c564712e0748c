using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>Saves the story. Each save names what is first written from play into the profile; then all files are saved.</summary>
public sealed partial class GamePlayStateManager
{
    [Flags]
    enum Stored
    {
        Nothing = 0,
        Run = 1, // the hero's mind and lasting effects
        Inventories = 2, // the hero's and the storage
        Flags = 4, // what later stories know too
        All = Run | Inventories | Flags,
    }

    bool isSaveDue;
    bool wasSaveDue; // whether it was so in the last frame already
    bool isSaveDueAfterFight; // becomes due when the room has no living enemies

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
        bool isHeroInPlay = isInitialize && player is { isDead: false };
        if (!isSaveDue || !isHeroInPlay) return;
        isSaveDue = isSaveDueAfterFight = false;
        if (Story != null) SaveCurrentZoneProgress();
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
        var zone = story.caseData.zoneSaveData;
        if (zone != null) zone = ZoneSaveHelper.GetSaveData() ?? zone; // anew, since an item that the hero has just picked up must not still lie there
        Save(story, Stored.Run | Stored.Inventories, zone);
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
