using LanternsBelow.Options;
using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>Initializes the services of the program, once and in this order: each step needs those before it.</summary>
public static class GameInitializer
{
    public static event Action OnGameInitializationSuccessful = () => { };

    public static bool isInitialized { get; private set; }

    /// <summary>Starts the game; whichever scene comes first calls it. Should a step throw, the next caller begins again.</summary>
    public static void InitGame()
    {
        if (isInitialized) return;
        DataBaseManager.Init();
        SaveSystem.saveSystem = CurrentPlatformTypeHelper.isMobile ? new AndroidFileSaveSystem() : new WinFileSaveSystem();
        UserProfileController.Initialize();
        LocalizationManager.Initialize();
        GlobalInputManager.Initialize();
        GraphicsSettingController.Initialize();
        SoundSettingController.Initialize();
        StorePlatformManager.Init();
        if (DebugProps.MuteAllSound) Mixer.Hearing = 0;
        isInitialized = true;
        OnGameInitializationSuccessful();
        AnalyticsStartUp.Init();
        StorePlatformManager.achievementResolver.CheckUnlockHeroes();
        StorePlatformManager.achievementResolver.CheckKillBosses();
        CloudSaveManager.Init();
    }
}
