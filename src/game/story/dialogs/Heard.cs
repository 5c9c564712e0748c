namespace LanternsBelow.GamePlayEvents;

/// <summary>Saves which texts the player has seen to their end, with any hero, so that he can skip them.</summary>
public static class Heard
{
    const string Key = "HEARD";

    static string[] All => Preferences.GetString(Key).Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public static bool Has(int text) => All.Contains($"{text}");

    public static void Add(int text)
    {
        if (!Has(text)) Preferences.SetString(Key, string.Join(' ', All.Append($"{text}")));
    }
}
