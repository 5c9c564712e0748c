namespace LanternsBelow;

/// <summary>What the buttons of several screens do.</summary>
public sealed class UIGameCommonButtons : Component
{
    public static void RestartGamePlay()
    {
        Time.Scale = 1;
        if (StoryController.currentStory == null) SceneLoader.LoadGamePlay();
        else LoadingScreen.ShowScreen(SceneLoader.LoadGamePlay);
    }

    public static void Exit() => Leave(GamePlayStateManager.Inst!.Exit);
    public static void ReturnMainMenu() => Leave(GamePlayStateManager.Inst!.ReturnMainMenu);
    public static void ReturnToButtleScreen() => GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.battleScreen);

    /// <summary>Time runs again first, or nobody could leave a paused game.</summary>
    static void Leave(Action action)
    {
        Time.Scale = 1;
        TypeMixerContainer.Instance?.FadeOutVolume(UIFade.TransitionTime);
        UIFade.Instance!.FadeIn(Colour.Black, action, UIFade.TransitionTime);
    }
}
