using LanternsBelow;
using LanternsBelow.GamePlayEvents;
using LanternsBelow.Localization;

/// <summary>Names texts that leave the screen or run into each other, in any language.</summary>
public sealed class TextFitTests : FreshWorld
{
    readonly List<string> faults = [];
    int read; // how many texts were measured

    /// <summary>What the player holds: a gamepad or none. No key is pressed.</summary>
    Hands hands;

    [SetUp]
    public void Begin()
    {
        faults.Clear();
        read = 0;
        hands = default;
    }

    [TearDown]
    public void End() => Assert.That(read, Is.GreaterThan(250), "texts were measured");

    /// <summary>Returns the area that the letters of a label cover, without the empty part of the label.</summary>
    static Bounds? InkOf(Label label)
    {
        var letters = label.LayOut(out float top);
        if (letters.Count == 0) return null;
        Vector2 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var letter in letters)
        {
            var corner = new Vector2(letter.At.X, label.Rect.Height - top - letter.At.Y);
            if (letter.Font != null) corner.Y -= letter.Glyph.Top * letter.Size;
            var size = letter.Font == null ? new(letter.Size) : new Vector2(letter.Glyph.Width, letter.Glyph.Height) * letter.Size;
            min = Vector2.Min(min, corner - new Vector2(0, size.Y));
            max = Vector2.Max(max, corner + new Vector2(size.X, 0));
        }
        return new(Vector2.Transform(min, label.Rect.Place), Vector2.Transform(max, label.Rect.Place));
    }

    [Test]
    public void EveryTextHasRoomInEveryLanguage([Values("MainMenu", "Gameplay")] string scene, [Values] bool isPad)
    {
        Scene.Load(scene);
        Seconds(2);
        TakeUp(isPad);
        var ui = Scene.Find<ScreenManager>()!;
        foreach (string language in SpeakEachLanguage())
            foreach (var screen in ui.elements)
            {
                ui.HideAllElements();
                screen.SetActiveCanvases(isActive: true);
                Steps(2, hands);
                var pages = screen.canvases[0]!.Object.GetBelow<Tabs>();
                for (int page = 0; page < (pages?.Buttons.Count ?? 1); page++)
                {
                    pages?.Open(page);
                    foreach (var canvas in screen.canvases) Check(canvas!, $"{screen.name} {page}, {language}");
                }
            }
        NoFaultInAnyLanguage(faults);
    }

    [Test]
    public void EveryPageOfTheHelpHasRoomForEveryHero([Values] bool isPad)
    {
        Scene.Load("Gameplay");
        Seconds(2);
        TakeUp(isPad);
        foreach (var template in UITutorialSwitcher.Screens)
        {
            var tutor = template.Instantiate<UITutorial>();
            foreach (string language in SpeakEachLanguage())
                for (int page = 0; page < tutor.states.Count; page++)
                {
                    tutor.ShowState(page);
                    Steps(1, hands);
                    Check(tutor.Get<Canvas>()!, $"{template.Path} {page}, {language}");
                }
            tutor.Object.Destroy();
        }
        NoFaultInAnyLanguage(faults);
    }

    [Test]
    public void EveryHeroAndDifficultyHasRoomForItsWords()
    {
        Scene.Load("MainMenu");
        Seconds(2);
        MainMenuManager.Instance!.InitAllelements();
        foreach (string language in SpeakEachLanguage())
        {
            MainMenuManager.Instance.ShowUIElement(MainMenuUI.SelectHeroes);
            var screen = Scene.Find<UISelectHeroesScreen>()!;
            for (int hero = 0; hero < 5; hero++)
            {
                Seconds(2);
                Check(screen.Get<Canvas>()!, $"hero {hero}, {language}");
                screen.InputMove(Direction4.Right);
            }
        }
        NoFaultInAnyLanguage(faults);
    }

    /// <summary>The page shows three lines about what was found, and the longest line of a hero.</summary>
    [Test]
    public void EveryChapterHasRoomOnThePageOfAPause()
    {
        Play();
        GameplayUIManager.Inst!.ShowUIElement("Pause");
        Seconds(1);
        var note = Scene.Find<UIPause>()!.note;
        foreach (string language in SpeakEachLanguage())
        {
            if (note.zoneName.Text != LocalizationManager.GetText(Texts.Place).Fill(LocalizationManager.GetText(Zone.zoneConfig.localizationZoneName)))
                faults.Add($"the page does not speak {language}");
            note.zoneInfo.Text = string.Join('\n', Enumerable.Range(480, 3).Select(it => LocalizationManager.GetText(it).Fill(50, 2)));
            int[] linesOfHeroes = [1106, 1107, 1108, 1126, 1127, 1128, 1146, 1147, 1148];
            note.commonHeroMessageView.Text = linesOfHeroes.Select(LocalizationManager.GetText).MaxBy(it => it.Length)!;
            for (int name = 2000; name < 2065; name += 2) // the names of all chapters, which have every other number
            {
                Zone.zoneConfig.localizationZoneName = name;
                note.ShowStory();
                Steps(1);
                Check(note.Object.GetAbove<Canvas>()!, $"{name}, {language}");
            }
        }
        NoFaultInAnyLanguage(faults);
    }

    [Test]
    public void EveryChapterHasRoomOnTheBoard()
    {
        Scene.Load("Gameplay");
        Seconds(2);
        var board = UILoadingScreen.Template.Instantiate<UILoadingScreen>();
        foreach (var hero in Heroes.All)
        {
            var database = ZonesManager.GetDatabaseOfHero(hero);
            ZonesManager.InitZoneDatabase(hero);
            foreach (string language in SpeakEachLanguage())
            {
                for (int chapter = -1; chapter < database.zonesResources.Length; chapter++)
                {
                    var zone = chapter < 0 ? database.prologResources : database.zonesResources[chapter];
                    board.SetConfig(new() { currentChapter = chapter, chaptersAmount = database.zonesResources.Length, cacheCurrentZone = zone!.name });
                    Check(board.Get<Canvas>()!, $"{hero}, chapter {chapter + 1}, {language}");
                }
                board.SetConfig(new() { isSaveZone = true, chaptersAmount = database.zonesResources.Length });
                Check(board.Get<Canvas>()!, $"{hero}, between chapters, {language}");
            }
        }
        NoFaultInAnyLanguage(faults);
    }

    [Test]
    public void EveryDialogHasRoom()
    {
        Play();
        var dialogs = SceneReader.Dialogs();
        var window = Scene.Find<UIDialogWindow>()!;
        foreach (string language in SpeakEachLanguage())
            foreach (var dialog in dialogs)
            {
                EventDialogManager.ShowDialog(dialog, sender: null);
                int pages = LocalizationManager.GetText(dialog.messageId).Split('®').Length;
                for (int page = 0; page < pages; page++)
                {
                    if (page > 0) window.ShowPage(page);
                    Steps(8); // until the answers begin to appear
                    Check(window.Get<Canvas>()!, $"dialog {dialog.messageId} {page}, {language}");
                }
            }
        NoFaultInAnyLanguage(faults);
    }

    /// <summary>Measures the contrast between letters and ground. 4.5 is enough for small letters.</summary>
    [Test]
    public void TextsHaveEnoughContrastToTheirGround()
    {
        (Colour Ground, Colour[] Words)[] written =
        [
            (Tone.Lacquer, [Tone.Words, Tone.Second, Tone.Third, Tone.Chosen, Tone.Pressed, Tone.Dollars, Tone.Findings]), (Tone.Paper, [Tone.Written, Tone.Note, Tone.Stamp]),
            (Tone.DarkBrass, [Tone.Chosen]), (Tone.Field, [Tone.Words, Tone.Chosen]),
        ];
        read = int.MaxValue;
        foreach (var (ground, words) in written)
            foreach (var colour in words)
                if (Contrast(ground, colour) is < 4.5f and var contrast) faults.Add($"{colour} on {ground}: {contrast:0.0}");
        Assert.That(faults, Is.Empty);

        static float Light(Colour it) => 0.2126f * Linear(it.R) + 0.7152f * Linear(it.G) + 0.0722f * Linear(it.B);
        static float Linear(float part) => part <= 0.04045f ? part / 12.92f : MathF.Pow((part + 0.055f) / 1.055f, 2.4f);
        static float Contrast(Colour a, Colour b) => (Math.Max(Light(a), Light(b)) + 0.05f) / (Math.Min(Light(a), Light(b)) + 0.05f);
    }

    /// <summary>Makes texts name the keys of a gamepad or of the keyboard.</summary>
    void TakeUp(bool isPad)
    {
        if (isPad) Steps(1, HoldingPad(Pad.LeftStickButton));
        if (isPad) hands = HoldingPad();
        Assert.That(GlobalInputManager.currentInputDeviceType, Is.EqualTo(isPad ? InputDeviceType.XJoystick : InputDeviceType.Keyboard));
    }

    /// <summary>Tells whether a text keeps to the panel, if there is one below it.</summary>
    static bool IsOnPanel(Label text, Bounds ink)
    {
        for (var it = text.Object; it != null; it = it.Parent)
            if (it.Name is "Panel" or "Paper" or "Tag" && it.Get<Rect>() is { Area: var area })
                return ink.Min.X >= area.Min.X && ink.Min.Y >= area.Min.Y && ink.Max.X <= area.Max.X && ink.Max.Y <= area.Max.Y;
        return true;
    }

    /// <summary>Checks a screen together with the key hints, which all screens share.</summary>
    void Check(Canvas canvas, string where)
    {
        var elements = canvas.Elements.Concat(UIDescriptionInputPanel.instance!.Get<Canvas>()!.Elements);
        var texts = elements.Where(it => it.Alpha > 0 && it.Graphic.Tint.A > 0 && it.Clip == null).Select(it => it.Graphic).OfType<Label>()
            .Select(it => (it.Text, Ink: InkOf(it), Label: it)).Where(it => it.Ink != null).ToArray();
        read += texts.Length;
        faults.AddRange(from it in texts
                        where it.Ink!.Value is var ink && (ink.Min.X < 0 || ink.Min.Y < 0 || ink.Max.X > Canvas.Screen.Max.X || ink.Max.Y > Canvas.Screen.Max.Y)
                        select $"{where}: \"{it.Text}\" leaves the screen");
        faults.AddRange(from it in texts where !IsOnPanel(it.Label, it.Ink!.Value) select $"{where}: \"{it.Text}\" leaves its panel");
        for (int i = 0; i < texts.Length; i++)
            for (int k = 0; k < i; k++)
                if (texts[i].Ink!.Value.Overlaps(texts[k].Ink!.Value)) faults.Add($"{where}: \"{texts[i].Text}\" runs into \"{texts[k].Text}\"");
    }
}
