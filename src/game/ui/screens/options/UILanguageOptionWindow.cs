namespace LanternsBelow;

/// <summary>The page "Language". If no font on the machine has Chinese letters, a text says so.</summary>
public sealed class UILanguageOptionWindow : UIOptionLines
{
    static readonly (GameLanguage Language, string Name)[] Names =
    [
        (GameLanguage.English, "English"), (GameLanguage.German, "Deutsch"), (GameLanguage.Spanish, "Español"), (GameLanguage.Italian, "Italiano"),
        (GameLanguage.Portuguese, "Português"), (GameLanguage.Russian, "Русский"), (GameLanguage.Chinese, "中文"),
    ];

    readonly List<(GameLanguage Language, Image Tick)> langItems = [];

    public static UILanguageOptionWindow Build(SceneObject page)
    {
        var window = new UILanguageOptionWindow();
        window.BuildLines(page, 76);
        window.buttonsGroup.isE = window.buttonsGroup.isEnterToo = true; // the keys of "Use" and "Apply" both choose a language
        foreach (var (language, name) in Names)
        {
            if (language == GameLanguage.Chinese && !Font.HasChinese)
            {
                window.list.AddElement("Missing", Rect.Across(size: new(0, Lists.RowHeight)))
                    .AddWords(Texts.NoFontHasChineseLetters, Rect.Across(new(60, -24), new(-60, 0)), Tone.Second);
                continue;
            }
            var entry = window.list.AddEntry(name, () =>
            {
                LocalizationManager.ChangeLanguage(language);
                Game.SaveGame(); // also if the language was the same before
            });
            window.langItems.Add((language, entry.Object.AddPiece("tick_normal", new(1, 0.5f), new(-32, 0))));
        }
        return window;
    }

    protected override void SwitchedOn()
    {
        LocalizationManager.OnChangeLanguage += SetCurrentLanguage;
        SetCurrentLanguage();
    }

    protected override void SwitchedOff() => LocalizationManager.OnChangeLanguage -= SetCurrentLanguage;

    void SetCurrentLanguage()
    {
        foreach (var (language, tick) in langItems) tick.Enabled = language == LocalizationManager.currentLanguage;
    }
}
