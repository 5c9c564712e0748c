namespace LanternsBelow;

/// <summary>The screens of the menu scene. The program begins here.</summary>
public sealed class MainMenuManager : ScreenManager
{
    public static MainMenuManager? Instance { get => field.Living(); private set; }

    /// <summary>Whether the credits are shown first, since a story has just ended.</summary>
    public static bool opensWithCredits { get; set; }

    /// <summary>Hides all other screens, then shows every one of that name.</summary>
    public void ShowUIElement(string nameElement)
    {
        foreach (var other in elements.FindAll(it => it.name != nameElement)) other.SetActiveCanvases(false);
        foreach (var wanted in elements.FindAll(it => it.name == nameElement)) wanted.SetActiveCanvases(true);
    }

    public void ShowCreditsScreen() => ShowCreatedScreen("UI/CreditsScreen", Object, index: 0);

    protected override void FirstFrame()
    {
        Instance = this;
        LoadingScreen.Drop();
        PlayerInventoryManager.RessetCaheAllInventory(); // inventories that were not saved must not appear in the next story
        if (Game.isNeedInitializeGame) GameInitializer.InitGame();
        StartRoutine(ShowFirstScreen());
    }

    IEnumerator<Wait> ShowFirstScreen()
    {
        yield return Wait.Frame;
        bool isReturn = Game.state == GameState.Play || !elements.Exists(it => it.name == MainMenuUI.StartGame);
        GlobalInputManager.SetActiveCursor(isReturn ? CursorType.UI : CursorType.None);
        ShowUIElement(isReturn ? MainMenuUI.MainMenu : MainMenuUI.StartGame);
        Game.state = GameState.Play;
        Options.GraphicsSettingController.SetCurrentBrightness();
        if (!opensWithCredits) yield break;
        opensWithCredits = false;
        ShowCreditsScreen();
    }
}
