namespace LanternsBelow;

/// <summary>Opens a letter to the makers of the game. Their address is a setting.</summary>
public sealed class ContactButtons : Component
{
    const string Subject = "QEV Feedback";

    static string Address => Settings.Get("feedback");
    public static bool HasAddress => Address != "";

    public void OpenUrl(string url) => WebPage.Open(url);
    public void SenAmail() => WebPage.Open($"mailto:{Address}?subject={MyEscapeURL(Subject)}&body=");

    public static string MyEscapeURL(string url) => Uri.EscapeDataString(url);
}
