namespace LanternsBelow;

/// <summary>Covers the change from one zone to the next.</summary>
public static class LoadingScreen
{
    /// <param name="callback">runs when nothing else can be seen any more</param>
    public static void ShowScreen(Action callback) => callback();
}
