namespace LanternsBelow;

/// <summary>The page on which the player arranges the touch controls, and sets their sizes.</summary>
public sealed class UITouchOptionConfigManager : UISettingsPage
{
    const float Smallest = 60, Largest = 160, SizeStep = 10; // percent of the usual size

    public Slider size = null!;

    readonly List<UITouchSettingElement> elements = []; // two sticks, three abilities, "Use", four slots of the belt
    const int FirstAbility = 2; // index among them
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

/// <summary>A touch control that the player can drag to another place. Buttons stay on the screen, sticks in the lower part of their side.</summary>
public sealed class UITouchSettingElement : Component, IDrag, IPress
{
    static readonly Vector2 leastGround = new(20, 30), mostGround = new(48, 75); // smallest and largest area for a stick, in percent of the screen

    public ButtonBattleScreenSetting setting = new();
    public Image? sign;

    Image back = null!;
    UITouchOptionConfigManager page = null!;
    Rect? ground;
    bool isStick, isLeft;
    string piece = "";
    Vector2 offset;

    Rect Place => field ??= Get<Rect>()!;

    internal static UITouchSettingElement BuildStick(SceneObject it, UITouchOptionConfigManager page, bool isLeft)
    {
        var ground = it.AddPane(Rect.At(new(isLeft ? 0 : 1, 0), default, default));
        ground.Get<Image>()!.Tint = new(3, 3, 4.5f, 0.5f);
        ground.Get<Image>()!.TakesPointer = false;
        var element = Build(it, page, "ring");
        element.back.Object.AddPiece("thumb", new(0.5f), default);
        element.isStick = true;
        element.isLeft = isLeft;
        element.ground = ground.Get<Rect>();
        return element;
    }

    internal static UITouchSettingElement BuildButton(SceneObject it, UITouchOptionConfigManager page, string sign)
    {
        var element = Build(it, page, "glass");
        element.sign = element.back.Object.AddPiece("glass_" + sign, new(0.5f), default);
        return element;
    }

    internal static UITouchSettingElement BuildSlot(SceneObject it, UITouchOptionConfigManager page)
    {
        var element = Build(it, page, "slot_normal");
        element.back.Object.AddPiece("kind_belt", new(0.5f), default);
        return element;
    }

    public void SetPosition(ButtonBattleScreenSetting setting)
    {
        this.setting = setting;
        Lay();
    }

    public void Pressed(Key button, bool isDown)
    {
        if (isDown) page.Choose(this);
    }

    public void Dragged(Drag step, Vector2 place)
    {
        if (step == Drag.Start) offset = place - Place.Centre;
        else if (step == Drag.Move) MoveTo((place - offset) / Canvas.Screen.Size * 100);
    }

    internal void Lay()
    {
        Place.Offset = isStick ? setting.StickPlace : setting.Place;
        Place.Scale = new(setting.size / 100);
        ground?.Size = FromOwnCorner(setting.position) / 100 * Canvas.Screen.Size;
    }

    internal void Light(bool isLit)
    {
        back.Tint = isLit ? new(1.5f, 1.45f, 1.3f) : Colour.White;
        string litPiece = piece == "glass" ? "glass_pressed" : "slot_selected";
        if (!isStick) back.Sprite = Panels.Piece(isLit ? litPiece : piece);
    }

    static UITouchSettingElement Build(SceneObject it, UITouchOptionConfigManager page, string piece)
    {
        var back = it.AddPiece(piece, default, default);
        back.Rect.Pivot = new(0.5f);
        back.TakesPointer = true;
        return back.Object.Add(new UITouchSettingElement { back = back, page = page, piece = piece });
    }

    /// <summary>Turns a place that is counted from the lower left corner of the screen into one that is counted from the stick's own corner, or back.</summary>
    Vector2 FromOwnCorner(Vector2 percent) => isLeft ? percent : new(100 - percent.X, percent.Y);

    /// <param name="middle">in percent</param>
    void MoveTo(Vector2 middle)
    {
        if (isStick) // it rests in the middle of its area, which begins in a lower corner of the screen
        {
            var size = Vector2.Clamp(2 * FromOwnCorner(middle), leastGround, mostGround);
            setting.position = FromOwnCorner(size);
            setting.stickPosition = FromOwnCorner(size / 2);
        }
        else
        {
            var half = Place.Area.Size / 2 / Canvas.Screen.Size * 100; // no part of the button may leave the screen
            setting.position = Vector2.Clamp(middle, half, new Vector2(100) - half);
        }
        Lay();
        page.Changed();
    }
}
