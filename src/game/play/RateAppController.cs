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

/// <summary>Notes in the log that analytics would start. Nothing is ever sent.</summary>
public static class AnalyticsStartUp
{
    static bool isInit;

    public static void Init()
    {
        if (isInit) return;
        isInit = true;
        if (Settings.Get("AnalyticsKey") != "") Log.Message("Analytics started");
    }
}
