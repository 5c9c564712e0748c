namespace LanternsBelow;

/// <summary>Loads the scenes. What must survive a change of scene is in the profile.</summary>
public static class SceneLoader
{
    public const string MainMenu = "MainMenu", GamePlay = "Gameplay", Outro = "Outro";

    public static event Action? OnStartChangeScene;

    public static void LoadMainMenu() => LoadScene(MainMenu);

    public static void LoadGamePlay() => LoadScene(GamePlay);

    /// <summary>Shows the loading screen while the next zone is built. The game is paused, so that the hero cannot die after the save.</summary>
    public static void FadeAndLoadGamePlay()
    {
        GamePlayStateManager.Inst?.SetPause(true);
        UIFade.Behind(Colour.Black, () => LoadingScreen.ShowScreen(LoadGamePlay));
    }

    public static void LoadScene(string name)
    {
        OnStartChangeScene?.Invoke();
        DisableAllWindow();
        GlobalTime.SetActivePause(false); // the old scene may have been left while it was paused
        Scene.Load(name);
    }

    public static void DisableAllWindow()
    {
        MainMenuManager.Instance?.HideAllElements();
        GameplayUIManager.Inst?.HideAllElements();
    }
}
