using System.Text.Json;

namespace LanternsBelow.Localization;

/// <summary>The texts of one language by number.</summary>
public sealed class LocalizationTexts
{
    public GameLanguage language;

    readonly Dictionary<int, string> dPhrases = [];

    /// <summary>The first text of a number wins.</summary>
    public void Add(int id, string text)
    {
        if (!dPhrases.TryAdd(id, text)) Log.Error($"{id} уже есть в словаре");
    }

    /// <summary>Nothing for a number without a text, and a line in the log.</summary>
    public string GetText(int id)
    {
        if (dPhrases.TryGetValue(id, out string? text)) return text;
        Log.Message($"ERROR : localization id not found - {id}");
        return "";
    }
}

/// <summary>All texts of all languages, from the files in "texts": each holds one family of texts, each text in all languages.</summary>
public sealed class LocalizationDatabaseBase : DataAsset
{
    public static readonly Asset<LocalizationDatabaseBase> Asset = new("Localization/LocalizationDatabaseBase", Read);

    /// <summary>As the languages are called in the files.</summary>
    public static readonly (string Code, GameLanguage Language)[] Codes =
    [
        ("en", GameLanguage.English), ("de", GameLanguage.German), ("es", GameLanguage.Spanish), ("it", GameLanguage.Italian),
        ("pt", GameLanguage.Portuguese), ("ru", GameLanguage.Russian), ("zh", GameLanguage.Chinese),
    ];

    public readonly List<LocalizationTexts> texts = [.. Codes.Select(it => new LocalizationTexts { language = it.Language })];

    static LocalizationDatabaseBase Read()
    {
        var made = new LocalizationDatabaseBase();
        string folder = Assets.FullPath("texts");
        string[] files = Directory.Exists(folder) ? Directory.GetFiles(folder, "*.json") : [];
        if (files.Length == 0) Log.Error($"There are no texts in {folder}");
        foreach (string path in files.Order(StringComparer.Ordinal))
            try
            {
                using var file = JsonDocument.Parse(File.ReadAllText(path), new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
                foreach (var text in file.RootElement.EnumerateObject())
                    for (int i = 0; i < Codes.Length; i++) // English stands in for what is not translated yet
                        if (text.Value.TryGetProperty(Codes[i].Code, out var words) || text.Value.TryGetProperty("en", out words))
                            made.texts[i].Add(int.Parse(text.Name), words.GetString()!);
            }
            catch (Exception e) // a damaged file can break in any way
            {
                Log.Error($"The texts {path} cannot be read: {e.Message}");
            }
        return made;
    }
}
