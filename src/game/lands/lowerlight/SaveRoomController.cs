using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>The hero comes home: by the lifting door the first time, into the dark; later in a column of light, and everything is lit.</summary>
public sealed class SaveRoomController : Component
{
    public const string FirstEnterKey = "isFirstEnterSaveRoom";

    public TeleportOutPlayerEffect teleportPlayerEffect = null!;
    public SaveRoomLightEffect lightEffect = null!;

    UnitPlayer? player;
    bool isWindowOpen;

    /// <summary>Somebody has lit the hub, in this story or before.</summary>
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

    public void CheckStates()
    {
        bool isDark = !isLit;
        if (isDark)
        {
            GamePlayStateManager.OnGamePlayIsInitialize -= StartEnterHeroInRoom;
            lightEffect.Darken();
            teleportPlayerEffect.PlayOpenDoor();
        }
        else
        {
            lightEffect.ShowHardLightOn();
            teleportPlayerEffect.StartOut(null, false);
        }
        foreach (var portal in Scene.All<SaveRoomLegendaryPortal>()) portal.Init(isDark);
        foreach (var star in Scene.All<SaveRoomStar>()) star.UpdateStarState();
    }

    public void ShowLightOnEffect()
    {
        lightEffect.ShowLightOnEffect();
        GameAchievemntsController.data.SetIntValue(FirstEnterKey, 1);
        Keep();
    }

    /// <summary>At home nothing is lost: who leaves the game finds it as it was, and on the floor what he has put there.</summary>
    public static void Keep()
    {
        if (StoryController.currentStory != null) GamePlayStateManager.Inst?.SaveCurrentZoneProgress(isTold: false);
        else GameAchievemntsController.SaveData();
    }

    /// <summary>He may have traded, read or changed his clothes.</summary>
    protected override void Frame()
    {
        bool wasOpen = isWindowOpen;
        isWindowOpen = GameplayUIManager.Inst!.currentActiveelement != GamePlayUI.battleScreen;
        if (wasOpen && !isWindowOpen && player is { isDead: false }) Keep();
    }

    public void PlayerDie() => StorePlatformManager.UnlockAchievement(AchivementsId.DEAD_IN_SAVE_ROOM);
}
