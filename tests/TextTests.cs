using System.Reflection;
using System.Text.Json;
using System.Text.RegularExpressions;
using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>The files of all texts, and how texts are looked up.</summary>
public sealed class TextTests : FreshWorld
{
    static readonly string[] Languages = [.. LocalizationDatabaseBase.Codes.Select(it => it.Code)];

    static IEnumerable<(string Family, string Id, JsonElement Text)> AllTexts =>
        from file in Directory.GetFiles(Assets.FullPath("texts"), "*.json")
        from text in JsonDocument.Parse(File.ReadAllText(file)).RootElement.EnumerateObject()
        select (Path.GetFileNameWithoutExtension(file), text.Name, text.Value);

    /// <summary>Returns what must be the same in every language: numbers (without months, which Chinese counts), placeholders, and the pages of a dialog.</summary>
    static string FactsOf(JsonElement text) =>
        string.Join(' ', Regex.Matches(text.GetString()!, @"\d+(?![\d月])([.,]\d+)?|\{|®").Select(it => it.Value.Replace(',', '.')).Order(StringComparer.Ordinal));

    /// <summary>A family of texts may still be without translation, but not half translated.</summary>
    [Test]
    public void ATranslatedFamilySpeaksAllLanguages()
    {
        var gaps = from text in AllTexts
                   group text by text.Family into family
                   where family.Any(it => it.Text.TryGetProperty("de", out _))
                   from it in family
                   from language in Languages
                   where !it.Text.TryGetProperty(language, out var words) || FactsOf(words) != FactsOf(it.Text.GetProperty("en"))
                   select $"{it.Family} {it.Id} {language}";
        Assert.That(gaps, Is.Empty);
    }

    [Test]
    public void EveryTextNumberInUseHasOneText()
    {
        Assert.That(AllTexts.GroupBy(it => it.Id).Where(it => it.Count() > 1).Select(it => it.Key), Is.Empty, "twice");
        var known = AllTexts.Select(it => int.Parse(it.Id)).ToHashSet();
        Assert.That(UsedByCode().Concat(UsedByData()).Where(it => !known.Contains(it.Id)).Select(it => $"{it.Id} in {it.Where}").Distinct(), Is.Empty, "missing");
    }

    /// <summary>Returns the numbers that compiled code gives to GetText, or to a label that translates itself. The highest byte of such a number is 0.</summary>
    static IEnumerable<(int Id, string Where)> UsedByCode()
    {
        const byte LoadNumber = 0x20, Call = 0x28, SetField = 0x7D; // instructions
        byte[] call = [Call, .. BitConverter.GetBytes(typeof(LocalizationManager).GetMethod("GetText")!.MetadataToken)];
        byte[] store = [SetField, .. BitConverter.GetBytes(typeof(UILocalizationText).GetField("id")!.MetadataToken)];
        const BindingFlags All = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        foreach (var type in typeof(Scenes).Assembly.GetTypes())
            foreach (var method in type.GetMethods(All).Cast<MethodBase>().Concat(type.GetConstructors(All)))
                if (method.GetMethodBody()?.GetILAsByteArray() is { } code)
                    for (int i = 5; i <= code.Length - 5; i++)
                        if (code[i - 5] == LoadNumber && code[i - 1] == 0 && (code.AsSpan(i, 5).SequenceEqual(call) || code.AsSpan(i, 5).SequenceEqual(store)))
                            yield return (BitConverter.ToInt32(code, i - 4), $"{type.Name}.{method.Name}");
    }

    /// <summary>Returns the numbers of texts in the data of items, zones and heroes.</summary>
    static IEnumerable<(int Id, string Where)> UsedByData() =>
        from data in Assets.LoadAll<DataAsset>("")
        from field in data.GetType().GetFields()
        where field.FieldType == typeof(int)
            && (field.Name.EndsWith("nameId", StringComparison.OrdinalIgnoreCase) || field.Name.EndsWith("descriptionId", StringComparison.OrdinalIgnoreCase)
            || field.Name.StartsWith("localization") || field.Name.StartsWith("idLoc"))
        let id = (int)field.GetValue(data)!
        where id > 0
        select (id, data.Id);

    [Test]
    public void AWrongPlaceholderInATextIsLoggedAndLeftAsItIs()
    {
        Assert.That("Spent {0}".Fill(5), Is.EqualTo("Spent 5"));
        Assert.That("Spent {1}".Fill(5), Is.EqualTo("Spent {1}"));
        Assert.That("Spent {".Fill(5), Is.EqualTo("Spent {"));
        Assert.That(log, Has.Count.EqualTo(2));
        log.Clear();
    }

    [Test]
    public void LanguagesChangeAndAreRemembered()
    {
        const int Back = 7, NoText = -1; // numbers of texts
        UserProfileController.Initialize();
        LocalizationManager.Initialize();
        int changes = 0;
        LocalizationManager.OnChangeLanguage += () => changes++;
        Assert.That(LocalizationManager.currentLanguage, Is.EqualTo(GameLanguage.English));
        Assert.That(LocalizationManager.GetText(Back), Is.EqualTo("Back"));

        LocalizationManager.ChangeLanguage(GameLanguage.Russian);
        Assert.That(changes, Is.EqualTo(1));
        Assert.That(LocalizationManager.GetText(Back), Is.EqualTo("Назад"));
        Assert.That(LocalizationManager.GetEnglishText(Back), Is.EqualTo("Back"));
        Assert.That(LocalizationManager.GetText(NoText), Is.Empty);

        UserProfileController.Initialize();
        LocalizationManager.Initialize();
        Assert.That(LocalizationManager.currentLanguage, Is.EqualTo(GameLanguage.Russian), "at the next start too");
    }
}
