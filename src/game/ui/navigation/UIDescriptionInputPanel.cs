using LanternsBelow.Localization;

namespace LanternsBelow;

/// <summary>One hint: an action, and the number of the text that says what it does just now. Two records are two hints, even with equal words.</summary>
public sealed class DesciptionKey(ActionDescriptionInputType key, int description)
{
    public ActionDescriptionInputType key = key;
    public int description = description;

    /// <summary>What a gamepad has for it, if that is another action.</summary>
    public ActionDescriptionInputType padKey = key;

    /// <summary>For those who have only a mouse, the hint itself can be clicked. The keys of screens need not say what it does.</summary>
    public Action? Clicked;

    /// <summary>Fingers touch what it is about, and need no button for it.</summary>
    public bool IsForKeysOnly => description == LocalizationInterface.choose;

    public bool IsClickable => Clicked != null || key <= ActionDescriptionInputType.Apply;

    public void Click()
    {
        if (Clicked != null) Clicked();
        else GlobalInputManager.interfaceActions.Press(key);
    }
}

/// <summary>The strip of key hints. It shows what all screens and groups together have asked for. For fingers they are buttons without a key.</summary>
public sealed class UIDescriptionInputPanel : Component
{
    const float Margin = 48;

    /// <summary>Where the strip ends, seen from the lower right corner of the screen.</summary>
    public static readonly Vector2 Corner = new(-Margin, 28);

    /// <summary>In a fight the corner belongs to the weapon.</summary>
    static readonly Vector2 BesideWeapon = new(-440, 24);

    public SceneObject contentList = null!;
    public Image? background;

    Vector2 corner = Corner;
    readonly List<UIDescriptionInputKey> pool = [];
    readonly Dictionary<DesciptionKey, UIDescriptionInputKey> activeDescriptions = new(10);

    public static UIDescriptionInputPanel? instance { get => field.Living(); private set; }

    UIDescriptionInputKey getDescriptionItem
    {
        get
        {
            if (pool.Find(it => !it.Row.Active) is { } free) return free;
            var row = UIDescriptionInputKey.Build(contentList);
            pool.Add(row);
            return row;
        }
    }

    public static void Build(SceneObject it)
    {
        var list = it.AddElement("Hints", new() { AnchorMin = new(1, 0), AnchorMax = new(1, 0), Pivot = new(1, 0), Offset = Corner, Size = new(0, 52), FitsWidth = true });
        list.Add(new Row { Spacing = Margin });
        it.Add(new UIDescriptionInputPanel { contentList = list });
    }

    public void ShowDescriptionsKey(params ReadOnlySpan<DesciptionKey?> descriptions)
    {
        Place();
        foreach (var hint in descriptions)
        {
            if (hint == null || activeDescriptions.ContainsKey(hint)) continue;
            var row = getDescriptionItem;
            row.Row.Active = true;
            row.SetDescription(hint);
            activeDescriptions[hint] = row;
            row.Row.MoveTo(int.MaxValue);
        }
        foreach (var (hint, row) in activeDescriptions)
            if (hint.padKey == ActionDescriptionInputType.Back) row.Row.MoveTo(int.MaxValue); // the way back stands last
        CheckBackgoundImage();
    }

    public void HideDescriptions(params ReadOnlySpan<DesciptionKey?> descriptions)
    {
        foreach (var hint in descriptions)
            if (hint != null && activeDescriptions.Remove(hint, out var row)) row.Row.Active = false;
        CheckBackgoundImage();
    }

    public void HideAllDescriptions()
    {
        HideDescriptions([.. activeDescriptions.Keys]);
    }

    /// <summary>For a screen that has a panel in that corner. It moves it back when it goes.</summary>
    public void MoveTo(Vector2 corner)
    {
        this.corner = corner;
        Place();
    }

    void Place()
    {
        bool isTouch = GlobalInputManager.currentInputDeviceType == InputDeviceType.Touch;
        contentList.Get<Rect>()!.Offset = !isTouch && GameplayUIView.Inst is { screen.isShow: true } ? BesideWeapon : corner;
        contentList.Get<Rect>()!.Size = new(0, isTouch ? UIDescriptionInputKey.TouchHeight : UIDescriptionInputKey.CapHeight);
        contentList.Get<Row>()!.Spacing = isTouch ? Margin / 2 : Margin;
    }

    /// <summary>A hint of the world may have come while another screen was open.</summary>
    protected override void LateFrame()
    {
        if (activeDescriptions.Count > 0) Place();
    }

    public void CheckBackgoundImage() => background?.Enabled = activeDescriptions.Count > 0;

    protected override void Wake() => instance = this;
}

/// <summary>A key or a button with its name, and mostly what it does. It follows the device and the language while it is shown.</summary>
public sealed class UIDescriptionInputKey : Component
{
    public const float TouchHeight = 80, CapHeight = 52;

    public Image ico = null!;
    public Label nameKeyKeyboard = null!, nameKeyJoystick = null!;
    public Label? description;

    /// <summary>All of a row, to be clicked.</summary>
    Image? ground;
    Row? row;

    /// <summary>What it lies on, if that is a button; it leaves room for a key.</summary>
    internal Row? Button;

    /// <summary>What comes and goes with the hint.</summary>
    internal SceneObject Row => description == null ? Object : Object.Parent!;

    public ActionDescriptionInputType descritionKeyType { get; private set; }
    public DesciptionKey? descriptionKey { get; private set; }

    /// <summary>A row of the strip.</summary>
    public static UIDescriptionInputKey Build(SceneObject above)
    {
        var row = above.AddElement("Hint", new() { Size = new(0, 52), FitsWidth = true });
        row.Add(new Row { Spacing = 16, Align = new(0, 0.5f) });
        var key = BuildCap(row);
        key.ground = row.Add(new Image { Colour = Colour.Clear });
        row.Add(new HintClick { key = key });
        key.description = row.AddWords("", new() { Size = new(0, Font.Text.Capitals), FitsWidth = true }, Tone.Second);
        key.description.Shadow = Tone.Ink;
        key.row = row.Get<Row>()!;
        return key;
    }

    /// <summary>The key alone.</summary>
    public static UIDescriptionInputKey BuildCap(SceneObject above)
    {
        var key = above.AddKeyCap(new());
        var cap = key.Object.Parent!;
        var button = cap.AddWords("", new() { Size = new(0, Font.Text.Capitals), FitsWidth = true });
        button.Shadow = Tone.Ink;
        cap.Add(new SwitcherContentOfActiveDevice { keyboardContent = key.Object, joystickContents = button.Object });
        return cap.Add(new UIDescriptionInputKey { ico = cap.Get<Image>()!, nameKeyKeyboard = key, nameKeyJoystick = button });
    }

    /// <summary>A button of the gamepad, in its colour if it has one.</summary>
    public static Sprite Stud(string name) => Panels.Piece(name is "A" or "B" or "X" or "Y" ? "pad_" + name.ToLowerInvariant() : "pad");

    public void SetDescription(DesciptionKey hint)
    {
        (descriptionKey, descritionKeyType) = (hint, hint.key);
        ground?.TakesPointer = hint.IsClickable;
        UpdateDescriptionText();
        ChangeDevice(GlobalInputManager.currentInputDeviceType);
    }

    public void UpdateDescriptionText()
    {
        if (descriptionKey != null) description?.Text = LocalizationManager.GetText(descriptionKey.description);
    }

    public void ChangeDevice(InputDeviceType device)
    {
        if (descriptionKey == null) return;
        bool isTouch = device == InputDeviceType.Touch;
        ico.Enabled = !isTouch;
        if (row != null) MakeButton(isTouch);
        Button?.Padding = new(isTouch ? 40 : Buttons.RoomForKey, 0, 40, 0);
        if (isTouch) return;
        string name = InputActionKeyName.GetCap(device, GlobalInputManager.GetPlayerActionOfType(device == InputDeviceType.XJoystick ? descriptionKey.padKey : descritionKeyType));
        if (device == InputDeviceType.XJoystick)
        {
            (ico.Border, ico.KeepsShape) = (6, false);
            ico.Sprite = Stud(name);
            nameKeyJoystick.Text = name;
            return;
        }
        bool isMouse = descritionKeyType == ActionDescriptionInputType.SelectRoom;
        (ico.Border, ico.KeepsShape) = (isMouse ? 0 : 6, isMouse);
        ico.Sprite = Panels.Piece(isMouse ? "mouse" : "key");
        nameKeyKeyboard.Text = isMouse ? "" : name;
    }

    /// <summary>What no finger can click is of no use to it.</summary>
    void MakeButton(bool isButton)
    {
        bool isHidden = isButton && descriptionKey is { IsClickable: false } or { IsForKeysOnly: true };
        (ico.Rect.IsFree, row!.Padding) = (isButton, isButton ? new(48, 0, 48, 0) : default);
        (ground!.Sprite, ground.Border, ground.Colour) = isButton ? (Panels.Piece("button_normal"), 5, Colour.White) : (null, 0, Colour.Clear);
        ground.Enabled = description!.Enabled = !isHidden;
        row.Get<Rect>()!.Size = new(0, isButton ? TouchHeight : CapHeight);
    }

    protected override void SwitchedOn()
    {
        GlobalInputManager.OnChangeInputDevice += ChangeDevice;
        LocalizationManager.OnChangeLanguage += UpdateDescriptionText;
        if (descriptionKey != null) SetDescription(descriptionKey); // both may have changed while it was hidden
    }

    protected override void SwitchedOff()
    {
        GlobalInputManager.OnChangeInputDevice -= ChangeDevice;
        LocalizationManager.OnChangeLanguage -= UpdateDescriptionText;
    }
}

sealed class HintClick : Component, IPress
{
    public UIDescriptionInputKey key = null!;

    public void Pressed(Key button, bool isDown)
    {
        if (button == Key.MouseLeft && !isDown) key.descriptionKey?.Click();
    }
}

/// <summary>Clicks its button when the action of its hint is pressed.</summary>
public sealed class UIDescriptionInputButton : Component
{
    public DesciptionKey description = null!;
    public Button? button;

    InputAction? action;

    protected override void SwitchedOn()
    {
        button ??= Get<Button>();
        action = GlobalInputManager.interfaceActions.GetPlayerActionOfType(description.key);
    }

    protected override void Frame()
    {
        if (GlobalInputManager.AreScreensOpen && action is { IsPressed: true }) button?.Click();
    }
}

/// <summary>Shows what fits the device in use; nothing on touch.</summary>
public sealed class SwitcherContentOfActiveDevice : Component
{
    public SceneObject? keyboardContent, joystickContents;

    protected override void SwitchedOn()
    {
        GlobalInputManager.OnChangeInputDevice += ChangeDevice;
        ChangeDevice(GlobalInputManager.currentInputDeviceType);
    }

    protected override void SwitchedOff() => GlobalInputManager.OnChangeInputDevice -= ChangeDevice;

    void ChangeDevice(InputDeviceType device)
    {
        keyboardContent?.Active = device == InputDeviceType.Keyboard;
        joystickContents?.Active = device == InputDeviceType.XJoystick;
    }
}
