namespace LanternsBelow;

/// <summary>What kind of machine the game runs on.</summary>
public static class CurrentPlatformTypeHelper
{
    public static bool isMobile => OperatingSystem.IsAndroid() || OperatingSystem.IsIOS();

    /// <summary>Whether the game runs on a console; there is no build for one yet.</summary>
    public static bool isConsole => false;
}

/// <summary>Settings for slow machines.</summary>
public static class PlatfromConfig
{
    public static bool isTestMobile; // set it to true here to see the text bubbles of phones on a desktop

    public static bool isOptimizedMessageTextBuble { get; set; } = CurrentPlatformTypeHelper.isMobile || isTestMobile;
    public static int limitFps { get; set; } = CurrentPlatformTypeHelper.isMobile ? 30 : 60;
}
