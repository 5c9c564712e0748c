using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>Lets the hero arrive in the hub: the first time through a door into the dark, later in a column of light. Also saves the hub.</summary>
public sealed class SaveRoomController : Component
{
    public const string FirstEnterKey = "isFirstEnterSaveRoom"; // 1 once the hub was lit

    public TeleportOutPlayerEffect teleportPlayerEffect = null!;
    public SaveRoomLightEffect lightEffect = null!;

    UnitPlayer? player;
    bool isWindowOpen;

    /// <summary>Whether the lever that lights the hub was pulled, in this story or an earlier one.</summary>
    public static bool isLit => GameAchievemntsController.data.GetIntValue(FirstEnterKey) != 0;

    protected override void SwitchedOn() => GamePlayStateManager.OnGamePlayIsInitialize += StartEnterHeroInRoom;

    protected override void SwitchedOff()
    {
        GamePlayStateManager.OnGamePlayIsInitialize -= StartEnterHeroInRoom;
        player?.OnDie -= PlayerDie;
    }

    public void StartEnterHeroInRoom()
    {
        CheckStates();
        player = PlayerManager.instancePlayer;
        player?.OnDie += PlayerDie;
    }

    /// <summary>Shows the hub dark before the first tour, else lit, and lets the hero come in.</summary>
    public void CheckStates()
    {
        if (isLit) lightEffect.ShowHardLightOn();
        else lightEffect.Darken();
        if (isLit) teleportPlayerEffect.StartOut(null, isSkipWait: false);
        else teleportPlayerEffect.PlayOpenDoor();
        foreach (var star in Scene.All<SaveRoomStar>()) star.UpdateStarState();
    }

    /// <summary>Begins the tour on which the hub is lit, and saves that it is.</summary>
    public void ShowLightOnEffect()
    {
        lightEffect.ShowLightOnEffect();
        GameAchievemntsController.data.SetIntValue(FirstEnterKey, 1);
        SaveHub();
    }

    /// <summary>Saves the hub as it is, with what lies on its floor.</summary>
    public static void SaveHub()
    {
        if (StoryController.currentStory != null) GamePlayStateManager.Inst?.SaveCurrentZoneProgress();
        else GameAchievemntsController.SaveData(); // the hub was started by itself, without a story
    }

    /// <summary>Saves whenever a screen was closed, in which the player may have bought or changed something.</summary>
    protected override void Frame()
    {
        bool wasOpen = isWindowOpen;
        isWindowOpen = !GameplayUIManager.IsWorldSeen;
        if (wasOpen && !isWindowOpen && player is { isDead: false }) SaveHub();
    }

    public void PlayerDie() => StorePlatformManager.UnlockAchievement(AchivementsId.DEAD_IN_SAVE_ROOM);
}
