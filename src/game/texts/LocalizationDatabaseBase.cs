using System.Text.Json;

namespace LanternsBelow.Localization;

/// <summary>The texts of one language by number, read when the first one is asked for. English replaces missing translations.</summary>
public sealed class LocalizationTexts(string code)
{
    public GameLanguage language;

    public Dictionary<int, string> dPhrases => field ??= Read();

    /// <summary>The text of that number. Without one it is empty, and the log says so.</summary>
    public string GetText(int id)
    {
        if (dPhrases.TryGetValue(id, out string? text)) return text;
        Log.Message($"ERROR : localization id not found - {id}");
        return "";
    }

    Dictionary<int, string> Read()
    {
        Dictionary<int, string> read = [];
        string folder = Assets.FullPath("texts");
        string[] files = Directory.Exists(folder) ? Directory.GetFiles(folder, "*.json") : [];
        if (files.Length == 0) Log.Error($"There are no texts in {folder}");
        foreach (string path in files.Order(StringComparer.Ordinal))
            try
            {
                using var stream = File.OpenRead(path);
                using var file = JsonDocument.Parse(stream, new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
                foreach (var text in file.RootElement.EnumerateObject())
                {
                    bool isTranslated = text.Value.TryGetProperty(code, out var words);
                    if (!isTranslated && !text.Value.TryGetProperty("en", out words)) continue;
                    bool isNew = read.TryAdd(int.Parse(text.Name), words.GetString()!);
                    if (!isNew) Log.Error($"{text.Name} уже есть в словаре");
                }
            }
            catch (Exception e) // a damaged file can break in any way
            {
                Log.Error($"The texts {path} cannot be read: {e.Message}");
            }
        return read;
    }
}

/// <summary>The texts of all languages, from the files in content/texts. Each file holds some of the texts, in all languages.</summary>
public sealed class LocalizationDatabaseBase : DataAsset
{
    public static readonly Asset<LocalizationDatabaseBase> Asset = new("Localization/LocalizationDatabaseBase", () => new());

    public static readonly (string Code, GameLanguage Language)[] Codes =
    [
        ("en", GameLanguage.English), ("de", GameLanguage.German), ("es", GameLanguage.Spanish), ("it", GameLanguage.Italian),
        ("pt", GameLanguage.Portuguese), ("ru", GameLanguage.Russian), ("zh", GameLanguage.Chinese),
    ];

    public readonly List<LocalizationTexts> texts = [.. Codes.Select(it => new LocalizationTexts(it.Code) { language = it.Language })];
}
