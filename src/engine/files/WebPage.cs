using System.Diagnostics;

namespace Engine;

/// <summary>Opens a web page, or begins an e-mail, in the player's own program for that.</summary>
public static class WebPage
{
    /// <summary>Opens an address of https or mailto; anything else might start a program.</summary>
    public static void Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("https" or "mailto"))
        {
            Log.Message("There is no address to open");
            return;
        }
        try
        {
            Process.Start(new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Exception e)
        {
            Log.Message($"The system opens no addresses: {e.Message}");
        }
    }
}
