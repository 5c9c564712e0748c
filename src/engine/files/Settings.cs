using System.Text.Json;

namespace Engine;

/// <summary>Values that must not stand in the code, such as keys: from the environment, or "settings.json" beside the program. Never log them.</summary>
public static class Settings
{
    static Dictionary<string, string>? fromFile;

    /// <summary>The value of a setting; an empty text if there is none.</summary>
    public static string Get(string name) =>
        Environment.GetEnvironmentVariable("LANTERNS_" + name.ToUpperInvariant()) ?? (fromFile ??= ReadFile()).GetValueOrDefault(name, "");

    static Dictionary<string, string> ReadFile()
    {
        string path = Path.Combine(AppContext.BaseDirectory, "settings.json");
        try
        {
            return File.Exists(path) ? JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(path)) ?? [] : [];
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"settings.json cannot be read: {e.GetType().Name}");
            return [];
        }
    }
}
