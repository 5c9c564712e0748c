namespace LanternsBelow.GamePlayEvents;

/// <summary>Remembers which texts the player was told to their end, by whichever hero: he need not listen to them again.</summary>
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
