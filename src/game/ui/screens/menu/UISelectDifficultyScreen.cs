namespace LanternsBelow;

/// <summary>Lets the player choose the difficulty. Each is shown as a lamp.</summary>
public sealed class UISelectDifficultyScreen : Component, IScreenShow, IScreenDisable
{
    /// <summary>The chosen difficulty, which stays until the program ends.</summary>
    public static GameDifficultyType currentSelectDifficulty = GameDifficultyType.Normal;

    public readonly List<Button> difficultyTypesItem = [];
    public UISelectionInputGroup seletionGroup = null!;
    public Label nameView = null!, descriptionView = null!;

    public static void Build(SceneObject it)
    {
        var screen = new UISelectDifficultyScreen();
        it.AddImage("Room", Sheet.Load("interface/front").Sprites["room"], Rect.Fill());
        foreach (var type in Enum.GetValues<GameDifficultyType>()) screen.difficultyTypesItem.Add(screen.AddLamp(it, type));
        it.AddLine(new() { AnchorMin = new(0, 1), AnchorMax = Vector2.One, Offset = new(0, -110), Size = new(0, 4) }, Tone.Line); // the lamps hang from it
        it.AddTitle(Texts.HowDarkIsIt, Rect.At(Vector2.One, new(-48, -40), new(1500, 48)), Tone.Second);
        var panel = it.AddPanel(Panels.Pixels(12, 182, 456, 78));
        screen.nameView = panel.AddTitle("", Panels.Pixels(14, 11, 120, 12));
        screen.descriptionView = panel.AddWords("", Panels.Pixels(138, 11, 304, 7));
        screen.seletionGroup = it.Add(UISelectionInputGroup.ForUseAndApply());
        var items = screen.difficultyTypesItem; // "Normal" comes first, since the first one is selected when the screen opens
        screen.seletionGroup.InitSelectGroup(items[(int)GameDifficultyType.Normal], items[(int)GameDifficultyType.Easy], items[(int)GameDifficultyType.Hard]);
        it.Add(screen);
        screen.seletionGroup.keys = it.Add(new ScreenKeys(Texts.Back, screen.Back)); // after the screen, so that the hint for "Back" comes last
    }

    public void StartShow()
    {
        UIDescriptionInputPanel.instance?.MoveTo(UISelectHeroesScreen.HintsCorner);
        seletionGroup.EnableGroup();
    }

    public void Disable()
    {
        UIDescriptionInputPanel.instance?.MoveTo(UIDescriptionInputPanel.Corner);
        seletionGroup.DisableGroup();
    }

    public void SetType(GameDifficultyType type)
    {
        currentSelectDifficulty = type;
        nameView.SetWords(LocalizationInterface.GetDifficultyType(type));
        const int FirstDescription = Texts.ForTheStory; // the others follow it, in the order of the enum
        descriptionView.SetWords(FirstDescription + (int)type);
    }

    Button AddLamp(SceneObject it, GameDifficultyType type)
    {
        var lamp = it.AddImage(type.ToString(), Sheet.Load("interface/front").Sprites["dark_" + type.ToString().ToLowerInvariant()],
            Panels.Pixels(24 + 144 * (int)type, 0, 144, 182));
        var button = lamp.Object.Add(new Button { FirstTouchOnlySelects = true });
        var name = it.AddWords(LocalizationInterface.GetDifficultyType(type), Panels.Pixels(24 + 144 * (int)type, 156, 144, 7));
        name.Align = new(0.5f, 1);
        button.Look = appearance =>
        {
            bool isChosen = appearance != Appearance.Normal;
            lamp.Tint = Colour.White with { A = isChosen ? 1 : 0.35f };
            name.Colour = isChosen ? Tone.Chosen : Tone.Third;
        };
        lamp.Object.Add(new UISelectEventHelper { OnSelectEvent = () => SetType(type) });
        button.Clicked += Play;
        button.AddSounds();
        return button;
    }

    void Back() => Leave(MainMenuUI.MainMenu);
    void Play() => Leave(MainMenuUI.SelectHeroes);

    void Leave(string screen)
    {
        Disable();
        UIFade.SimpleFadeInOut(() => MainMenuManager.Instance!.ShowUIElement(screen));
    }
}
