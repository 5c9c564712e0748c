namespace LanternsBelow;

/// <summary>Asks players on phones, once, to rate the game.</summary>
public static class RateAppController
{
    const string saveKey = "RATE_STATE_SAVE_KEY";

    static bool isShowedInGameSession;

    static bool isCanShowRateRequest => Preferences.GetInt(saveKey) == 0 && !isShowedInGameSession;

    public static void CheckShowRateRequest()
    {
        if (!CurrentPlatformTypeHelper.isMobile || !isCanShowRateRequest) return;
        isShowedInGameSession = true;
        Log.Message("Show rate request popup");
        GameplayUIManager.Inst?.ShowPopup();
    }

    public static void ShowAppstore()
    {
        WebPage.Open(Settings.Get("StorePage"));
        DisableCheckRatewindow();
    }

    /// <summary>Never asks again, since the player has answered.</summary>
    public static void DisableCheckRatewindow()
    {
        Preferences.SetInt(saveKey, 1);
        Log.Message("Disable rate request popup");
    }
}
