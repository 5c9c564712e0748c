namespace LanternsBelow;

/// <summary>Covers the change from one zone to the next. Without a screen to cover it, everything goes on at once.</summary>
public static class LoadingScreen
{
    const float SecondsToArrive = 0.8f;

    static double gone = double.NegativeInfinity;

    public static UILoadingScreen? currentScreen { get => field.Living(); private set; }

    static UILoadingScreen? Shown => currentScreen is { Object.Active: true } screen ? screen : null;

    /// <summary>Whether the screen rises over the old scene, which is left when nothing of it can be seen.</summary>
    public static bool IsComing => Shown is { isComing: true };

    /// <summary>Whether the screen went just now: whoever pressed twice to come in has not seen yet what he would use.</summary>
    public static bool IsBarelyGone => Time.Now < gone + SecondsToArrive;

    /// <param name="fadeInCallback">runs when nothing else can be seen any more</param>
    public static void ShowScreen(Action? fadeInCallback)
    {
        if (IsComing) return; // the first way is taken
        currentScreen ??= UILoadingScreen.Template.Instantiate<UILoadingScreen>();
        currentScreen.Object.Active = true;
        GlobalInputManager.SetActiveCursor(CursorType.None);
        currentScreen.SetConfig(StoryController.currentStory!.caseData.zoneList);
        currentScreen.Activeted(fadeInCallback);
    }

    /// <summary>Takes the screen away, since the way led elsewhere.</summary>
    public static void Drop() => currentScreen?.Object.Active = false;

    /// <summary>Waits until the player says that the zone begins, which is built now.</summary>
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
        gone = Time.Now; // which stands still until the zone can be seen
        screen.Disabled(fadeOutCallback);
    }
}
