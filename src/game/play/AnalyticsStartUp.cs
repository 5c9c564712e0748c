namespace LanternsBelow;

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
