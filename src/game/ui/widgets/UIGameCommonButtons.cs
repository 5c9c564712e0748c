namespace LanternsBelow;

/// <summary>What the buttons of several screens do.</summary>
public static class UIGameCommonButtons
{
    public static void RestartGamePlay()
    {
        if (StoryController.currentStory == null) SceneLoader.LoadGamePlay();
        else LoadingScreen.ShowScreen(SceneLoader.LoadGamePlay); // it shows the chapters of the story
    }

    public static void Exit() => Leave(GamePlayStateManager.Inst!.Exit);
    public static void ReturnMainMenu() => Leave(GamePlayStateManager.Inst!.ReturnMainMenu);
    public static void ReturnToButtleScreen() => GameplayUIManager.Inst!.ShowUIElement(GamePlayUI.battleScreen);

    /// <summary>Leaves the scene. A paused game stays paused meanwhile, so that the hero cannot be killed.</summary>
    static void Leave(Action action)
    {
        TypeMixerContainer.Instance?.FadeOutVolume(UIFade.TransitionTime);
        UIFade.Behind(Colour.Black, action);
    }
}
