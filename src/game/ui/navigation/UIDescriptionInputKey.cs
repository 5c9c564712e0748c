namespace LanternsBelow;

/// <summary>A key cap with the name of the key and, unless it stands on a button, a text. It follows the player's device and language.</summary>
public sealed class UIDescriptionInputKey : Component
{
    public const float CapHeight = 52;
    public const float TouchHeight = 80; // of the button that a hint with a text is on touch screens

    public Image ico = null!; // the cap
    public Label nameKeyKeyboard = null!, nameKeyJoystick = null!; // only one of them is shown

    // Only with a text: that, the background of cap and text, which can be clicked, and their layout
    public Label? description;
    Image? ground;
    Row? layout;

    /// <summary>The layout of the button on which the key cap stands, if any. Its padding leaves room for the cap.</summary>
    internal Row? buttonLayout;

    public DesciptionKey? descriptionKey { get; private set; }
    public ActionDescriptionInputType descritionKeyType { get; private set; }

    /// <summary>The object with all of the hint: the cap, and the text if it has one.</summary>
    internal SceneObject Whole => description == null ? Object : Object.Parent!;

    /// <summary>Builds a key with a text.</summary>
    public static UIDescriptionInputKey Build(SceneObject above)
    {
        var row = above.AddElement("Hint", new() { Size = new(0, CapHeight), FitsWidth = true });
        row.Add(new Row { Spacing = 16, Align = new(0, 0.5f) });
        var key = BuildCap(row);
        key.ground = row.Add(new Image { Colour = Colour.Clear });
        row.Add(new HintClick { key = key });
        key.description = row.AddCaption("", Tone.Second);
        key.description.Shadow = Tone.Ink;
        key.layout = row.Get<Row>()!;
        return key;
    }

    public static UIDescriptionInputKey BuildCap(SceneObject above)
    {
        var keyName = above.AddKeyCap(new());
        var cap = keyName.Object.Parent!;
        var buttonName = cap.AddCaption("");
        buttonName.Shadow = Tone.Ink;
        cap.Add(new SwitcherContentOfActiveDevice { keyboardContent = keyName.Object, joystickContents = buttonName.Object });
        return cap.Add(new UIDescriptionInputKey { ico = cap.Get<Image>()!, nameKeyKeyboard = keyName, nameKeyJoystick = buttonName });
    }

    public void SetDescription(DesciptionKey hint)
    {
        descriptionKey = hint;
        descritionKeyType = hint.key;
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
        if (layout != null) ShowAsButton(isTouch);
        if (!isTouch) ShowKey(descriptionKey.KeyOn(device), device);
        float roomForCap = isTouch ? Buttons.Padding : Math.Max(Buttons.RoomForKey, ico.Rect.Width + 32);
        buttonLayout?.Padding = new(roomForCap, 0, Buttons.Padding, 0);
    }

    /// <summary>Shows the key or the gamepad button of an action; for an action that only the mouse does, a mouse.</summary>
    void ShowKey(ActionDescriptionInputType action, InputDeviceType device)
    {
        string name = InputActionKeyName.GetCap(device, GlobalInputManager.GetPlayerActionOfType(action));
        bool isPad = device == InputDeviceType.XJoystick;
        bool isWithoutKey = descritionKeyType is ActionDescriptionInputType.SelectRoom or ActionDescriptionInputType.FireLeft || name == "None";
        bool isMouse = isWithoutKey && !isPad;
        ico.Border = isMouse ? 0 : 6;
        ico.KeepsShape = isMouse;
        ico.Sprite = isPad ? Stud(name) : Panels.Piece(isMouse ? "mouse" : "key");
        nameKeyKeyboard.Text = nameKeyJoystick.Text = isMouse ? "" : name;
    }

    /// <summary>The picture of a gamepad button, in the button's colour if it has one.</summary>
    public static Sprite Stud(string name) => Panels.Piece(name is "A" or "B" or "X" or "Y" ? "pad_" + name.ToLowerInvariant() : "pad");

    /// <summary>Shows the hint as a button for touch screens, where one that cannot be clicked is hidden, or again as a key with a text.</summary>
    void ShowAsButton(bool isButton)
    {
        bool isHidden = isButton && descriptionKey is not { IsClickable: true, IsForKeysOnly: false };
        ico.Rect.IsFree = isButton;
        layout!.Padding = isButton ? new(48, 0, 48, 0) : default;
        ground!.Sprite = isButton ? Panels.Piece("button_normal") : null;
        ground.Border = isButton ? 5 : 0;
        ground.Colour = isButton ? Colour.White : Colour.Clear;
        ground.Enabled = description!.Enabled = !isHidden;
        ground.Rect.Size = new(0, isButton ? TouchHeight : CapHeight);
        ground.Rect.IsFree = isHidden; // takes no room among the others
    }

    protected override void SwitchedOn()
    {
        GlobalInputManager.OnChangeInputDevice += ChangeDevice;
        LocalizationManager.OnChangeLanguage += Renew;
        Renew(); // device and language may have changed while it was hidden
    }

    protected override void SwitchedOff()
    {
        GlobalInputManager.OnChangeInputDevice -= ChangeDevice;
        LocalizationManager.OnChangeLanguage -= Renew;
    }

    void Renew()
    {
        if (descriptionKey != null) SetDescription(descriptionKey);
    }

    /// <summary>Lets the player click a hint instead of pressing its key.</summary>
    sealed class HintClick : Component, IPress
    {
        public UIDescriptionInputKey key = null!;

        public void Pressed(Key button, bool isDown)
        {
            if (button == Key.MouseLeft && !isDown) key.descriptionKey?.Click();
        }
    }
}
