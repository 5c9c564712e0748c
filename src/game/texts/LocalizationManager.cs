using System.Globalization;

namespace LanternsBelow.Localization;

/// <summary>Knows the player's language, and finds texts in it.</summary>
public static class LocalizationManager
{
    static LocalizationTexts? currenTexts;

    /// <summary>Raised after a change of language, so that shown texts are replaced.</summary>
    public static event Action OnChangeLanguage = () => { };

    public static GameLanguage currentLanguage { get; private set; }

    static Dictionary<GameLanguage, LocalizationTexts> Languages => field ??= LocalizationDatabaseBase.Asset.Value.texts.ToDictionary(it => it.language);

    /// <summary>Sets the language when the profile has been read: the one that the player has chosen, or else that of the system.</summary>
    public static void Initialize()
    {
        if (UserProfileController.profile?.setting is not { } setting)
        {
            ChangeLanguage(GameLanguages.GetLanguagesUserSystem);
            return;
        }
        if (setting.language == GameLanguage.None)
        {
            setting.language = currenTexts != null ? currentLanguage : GameLanguages.GetLanguagesUserSystem; // a script may have chosen already
            Log.Message($"The language setting in the user profile is not found: setting language to {setting.language}");
        }
        if (setting.language == GameLanguage.Chinese && !Font.HasChinese)
        {
            Log.Warning("No font on this machine has Chinese letters: setting language to English");
            setting.language = GameLanguage.English;
        }
        ChangeLanguage(setting.language);
    }

    public static void ChangeLanguage(GameLanguage language)
    {
        if (!Languages.TryGetValue(language, out var found))
        {
            Log.Error("language not found");
            return;
        }
        currentLanguage = language;
        currenTexts = found;
        if (UserProfileController.profile?.setting is { } setting)
        {
            Log.Message($"Setting profile language to: {language}");
            bool isNew = setting.language != language;
            setting.language = language;
            if (isNew) Game.SaveGame();
        }
        else Log.Error($"Profile is not created. Profile language will not be set to: {language}");
        OnChangeLanguage();
    }

    /// <summary>The text of that number in the player's language; in English as long as none was chosen.</summary>
    public static string GetText(int id) => (currenTexts ?? Languages[GameLanguage.English]).GetText(id);

    /// <summary>Replaces {0}, {1} … in a text. A text that asks for more parts than there are is returned unchanged.</summary>
    public static string Fill(this string text, params object[] parts)
    {
        try
        {
            return string.Format(CultureInfo.InvariantCulture, text, parts);
        }
        catch (FormatException)
        {
            Log.Error($"A text asks for more than there is to say: {text}");
            return text;
        }
    }

    /// <summary>Joins words with the commas of the player's language.</summary>
    public static string List(IEnumerable<string> parts) => string.Join(currentLanguage == GameLanguage.Chinese ? "、" : ", ", parts);

    public static string FullStop => currentLanguage == GameLanguage.Chinese ? "。" : ".";

    public static string GetEnglishText(int id) => Languages[GameLanguage.English].GetText(id);
}

/// <summary>Finds the language to begin with.</summary>
public static class GameLanguages
{
    /// <summary>The system's language, if the game speaks it.</summary>
    public static GameLanguage GetLanguagesUserSystem => Display.Language switch
    {
        "de" => GameLanguage.German,
        "it" => GameLanguage.Italian,
        "pt" => GameLanguage.Portuguese,
        "ru" => GameLanguage.Russian,
        "es" => GameLanguage.Spanish,
        _ => GameLanguage.English,
    };
}
