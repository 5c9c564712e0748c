namespace LanternsBelow;

/// <summary>Shows and hides the loading screen between two zones. The callbacks run when it has faded; if it is not shown, at once.</summary>
public static class LoadingScreen
{
    const float SecondsToArrive = 0.8f;

    static double closedAt = double.NegativeInfinity;

    public static UILoadingScreen? currentScreen { get => field.Living(); private set; }

    static UILoadingScreen? Shown => currentScreen is { Object.Active: true } screen ? screen : null;

    /// <summary>Whether the screen fades in, while the old scene still exists.</summary>
    public static bool IsComing => Shown is { isComing: true };

    /// <summary>Whether the screen has just closed. If the player has pressed a key twice to close it, the second press must not use anything.</summary>
    public static bool IsBarelyGone => Time.Now < closedAt + SecondsToArrive;

    /// <param name="fadeInCallback">called when the screen covers everything</param>
    public static void ShowScreen(Action? fadeInCallback)
    {
        if (IsComing) return; // a change of zone has begun already
        currentScreen ??= UILoadingScreen.Template.Instantiate<UILoadingScreen>();
        currentScreen.Object.Active = true;
        GlobalInputManager.SetActiveCursor(CursorType.None);
        currentScreen.SetConfig(StoryController.currentStory!.caseData.zoneList);
        currentScreen.Activeted(fadeInCallback);
    }

    /// <summary>Closes the screen at once, when the menu is loaded instead of a zone.</summary>
    public static void Drop() => currentScreen?.Object.Active = false;

    /// <summary>Called when the zone is built. Waits until the player presses a key to begin.</summary>
    public static void WaitCloseScreen(Action? callback)
    {
        if (Shown is { } screen) screen.WaitCloseScreen(callback);
        else callback?.Invoke();
    }

    public static void HideScreen(Action? fadeOutCallback)
    {
        if (Shown is not { } screen)
        {
            fadeOutCallback?.Invoke();
            return;
        }
        closedAt = Time.Now; // game time, which goes on only when the zone is seen
        screen.Disabled(fadeOutCallback);
    }
}
