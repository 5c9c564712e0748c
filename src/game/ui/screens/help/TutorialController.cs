namespace LanternsBelow;

/// <summary>Shows pages of the help at chosen moments, until the player has had enough of them.</summary>
public static class TutorialController
{
    const string TUTOR_KEY = "TUTORIAL_STATUS";

    /// <summary>The page to open.</summary>
    public static int stateIndex { get; private set; }

    public static bool enable
    {
        get => Preferences.GetInt(TUTOR_KEY, 1) > 0;
        set => Preferences.SetInt(TUTOR_KEY, value ? 1 : 0);
    }

    public static void ShowTutorial(int indexState)
    {
        if (!enable || GameplayUIManager.Inst is not { } screens) return;
        stateIndex = indexState;
        screens.ShowUIElement(GamePlayUI.helpScreen);
        stateIndex = 0;
    }
}
