namespace LanternsBelow;

/// <summary>The page on which the player arranges the touch controls, and sets their sizes.</summary>
public sealed class UITouchOptionConfigManager : UISettingsPage
{
    const float Smallest = 60, Largest = 160, SizeStep = 10; // percent of the usual size
    const int FirstAbility = 2; // its index among the elements

    public Slider size = null!;

    readonly List<UITouchSettingElement> elements = []; // two sticks, three abilities, "Use", four slots of the belt
    TouchBattleScreenSetting layout = new();
    UITouchSettingElement chosen = null!;

    public static UITouchOptionConfigManager Build(SceneObject page)
    {
        var window = new UITouchOptionConfigManager();
        page.AddImage("Ground", null, Rect.Fill()).Colour = Tone.Ink;
        window.elements.Add(UITouchSettingElement.BuildStick(page, window, isLeft: true));
        window.elements.Add(UITouchSettingElement.BuildStick(page, window, isLeft: false));
        var panel = page.AddPanel(Rect.At(new(0.5f, 1), new(0, -96), new(1160, 448)));
        panel.AddTitle(Texts.ControlsForFingers, Rect.At(new(0.5f, 1), new(0, -52), new(1040, 48))).Align = new(0.5f, 1);
        panel.AddWords(Texts.DrawEachToWhereYourThumbs, Rect.At(new(0.5f, 1), new(0, -140), new(1040, 144)), Tone.Second).Align = new(0.5f, 1);
        var list = panel.AddList(Rect.At(new(0.5f, 0), new(0, 56), new(1048, 60)));
        window.size = list.AddSliderEntry(Texts.Size, Smallest, Largest);
        window.size.Step = SizeStep;
        window.size.Changed += window.Resize;
        for (int i = 0; i < 3; i++) window.elements.Add(UITouchSettingElement.BuildButton(page, window, "roll"));
        window.elements.Add(UITouchSettingElement.BuildButton(page, window, "use"));
        for (int i = 0; i < 4; i++) window.elements.Add(UITouchSettingElement.BuildSlot(page, window));
        window.chosen = window.elements[0];
        window.BuildLines(page, list);
        window.AddButtons(page);
        return window;
    }

    public override void Show()
    {
        layout = TouchBattleScreenSettingItem.LoadSetting();
        SetPlayerSpellImage(StoryController.currentStory?.heroType ?? HeroType.Detective);
        base.Show();
    }

    public void SetPlayerSpellImage(HeroType hero)
    {
        var spells = TouchSpellButtonSetting.Of(hero);
        for (int i = 0; i < spells.Length; i++) elements[FirstAbility + i].sign!.Sprite = Panels.Piece("glass_" + spells[i].sprite);
    }

    internal void Choose(UITouchSettingElement element)
    {
        chosen = element;
        size.Value = element.setting.size;
        foreach (var one in elements) one.Light(one == chosen);
    }

    internal void Changed() => SetSaveChanges(false);

    protected override void ViewCurrentSetting()
    {
        ButtonBattleScreenSetting[] settings = [layout.stickMove, layout.stickShoot, layout.spell1, layout.spell2, layout.spell3, layout.use, .. layout.bags];
        for (int i = 0; i < elements.Count; i++) elements[i].SetPosition(settings[i]);
        Choose(chosen);
    }

    protected override void SaveSetting()
    {
        base.SaveSetting();
        CloseCurrentOption();
    }

    protected override void TakeDefaults() => layout = TouchBattleScreenSettingItem.defaultSetting;
    protected override void SaveCurrentSetting() => TouchBattleScreenSettingItem.SaveSetting(layout);

    protected override void RestoreSaved()
    {
        layout = TouchBattleScreenSettingItem.LoadSetting();
        ViewCurrentSetting();
    }

    void Resize(float percent)
    {
        if (chosen.setting.size == percent) return;
        chosen.setting.size = percent;
        chosen.Lay();
        Changed();
    }
}
