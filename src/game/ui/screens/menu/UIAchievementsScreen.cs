using LanternsBelow.StorePlatfroms;

namespace LanternsBelow;

/// <summary>The achievements, shown as paper lanterns. The lanterns of earned ones are lit.</summary>
public sealed class UIAchievementsScreen : Component, IScreenShow, IScreenDisable
{
    const int Columns = 10;
    const int FirstName = 25000, FirstDescription = 25030; // numbers of texts, which follow each other in the order of AchivementsId

    static readonly Colour Lit = Colour.FromHex(0xffc65a), Dark = Colour.FromHex(0x2f3149);

    public UISelectionInputGroup group = null!;
    public Label nameView = null!, descriptionView = null!, progressView = null!;

    readonly List<(Image Lantern, Image Glow)> lanterns = [];

    public static void Build(SceneObject it)
    {
        var screen = new UIAchievementsScreen();
        it.AddImage("Room", Sheet.Load("interface/front").Sprites["room"], Rect.Fill());
        var ids = Enum.GetValues<AchivementsId>();
        List<Button> buttons = [];
        for (int i = 0; i < ids.Length; i++) buttons.Add(screen.AddLantern(it, i));
        it.AddTitle(Texts.Achievements, Rect.At(Vector2.One, new(-48, -56), new(1500, 48)), Tone.Second);
        var panel = it.AddPanel(Panels.Pixels(12, 182, 456, 78));
        screen.nameView = panel.AddWords("", Panels.Pixels(14, 12, 420, 7), Tone.Lit);
        screen.descriptionView = panel.AddWords("", Panels.Pixels(14, 24, 420, 9));
        screen.progressView = panel.AddWords("", Panels.Pixels(14, 36, 380, 33), Tone.Second);
        screen.group = it.Add<UISelectionInputGroup>();
        screen.group.InitSelectGroup(buttons);
        it.Add(new ScreenKeys(Texts.Back, Close));
        it.Add(screen);
    }

    public void StartShow()
    {
        GameAchievemntsController.LoadData(); // progress that was not saved does not count
        var earned = StorePlatformEditor.Unlocked;
        for (int i = 0; i < lanterns.Count; i++)
        {
            bool isEarned = earned.Contains(((AchivementsId)i).ToString());
            lanterns[i].Lantern.Colour = isEarned ? Lit : Dark;
            lanterns[i].Glow.Enabled = isEarned;
        }
        UIDescriptionInputPanel.instance?.MoveTo(UISelectHeroesScreen.HintsCorner);
        group.EnableGroup(group.currentSelectable?.Object);
    }

    public void Disable()
    {
        group.DisableGroup();
        UIDescriptionInputPanel.instance?.MoveTo(UIDescriptionInputPanel.Corner);
    }

    static void Close() => MainMenuManager.Instance!.ShowUIElement(MainMenuUI.MainMenu);

    Button AddLantern(SceneObject it, int index)
    {
        var place = it.AddImage("Lantern", null, Panels.Pixels(22 + index % Columns * 44, 40 + index / Columns * 42, 40, 40));
        place.Colour = Colour.Clear;
        var glow = place.Object.AddImage("Glow", Sheet.Load("interface/front").Sprites["lamp"], new() { Size = new Vector2(64) * Canvas.Pixel });
        var lantern = place.Object.AddImage("Paper", Sheet.Load("interface/front").Sprites["lantern"], new() { Size = new Vector2(24, 36) * Canvas.Pixel });
        glow.TakesPointer = false; // it shines over the lanterns beside it
        lanterns.Add((lantern, glow));
        var frame = place.Object.AddImage("Chosen", Panels.Piece("slot_selected"), Rect.Fill());
        frame.Border = 3;
        frame.Object.MoveTo(0);
        var button = place.Object.Add<Button>();
        button.Look = appearance =>
        {
            frame.Enabled = appearance != Appearance.Normal;
            lantern.Tint = frame.Enabled ? new(1.9f, 1.7f, 1.5f) : Colour.White;
            if (!frame.Enabled) return;
            nameView.SetWords(FirstName + index);
            descriptionView.SetWords(FirstDescription + index);
            progressView.Text = lanterns[index].Glow.Enabled ? "" : AchievementProgress.Of((AchivementsId)index);
        };
        button.AddSounds();
        return button;
    }
}
