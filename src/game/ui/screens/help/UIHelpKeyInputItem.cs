namespace LanternsBelow;

/// <summary>A line of the help with something that a hero can do, and the keys or buttons for it on the present device.</summary>
public sealed class UIHelpKeyInputItem : Component
{
    public Label[] keyNames = [];
    public InputActionType[] keyTypes = [];

    /// <summary>The picture of a mouse, which replaces the keys for aiming.</summary>
    public Image? mouse;

    Image sign = null!; // picture of the touch control

    /// <returns>the label with the words</returns>
    public static Label Build(SceneObject list, int words, params InputActionType[] keys)
    {
        var row = list.AddElement("Keys", new() { Size = new(0, 52), FitsWidth = true });
        row.Add(new Row { Spacing = 12, Align = new(0, 0.5f) });
        var item = new UIHelpKeyInputItem { keyTypes = keys, keyNames = [.. keys.Select(_ => row.AddKeyCap(new()))] };
        item.sign = row.AddPiece("glass_use", default, default);
        if (keys[0] == InputActionType.UpShoot)
        {
            item.mouse = row.AddPiece("mouse", default, default);
            item.mouse.Object.MoveTo(0);
        }
        row.Add(item);
        return row.AddCaption(words, Tone.Second);
    }

    /// <summary>Shows the names of the keys. The four directions of a stick have the same name, and share a cap.</summary>
    public void Init()
    {
        GameInitializer.OnGameInitializationSuccessful -= Init;
        var device = GlobalInputManager.currentInputDeviceType;
        bool isMouse = mouse != null && device == InputDeviceType.Keyboard;
        mouse?.Object.Active = isMouse;
        sign.Object.Active = device == InputDeviceType.Touch;
        if (sign.Object.Active)
        {
            sign.Sprite = Panels.Piece(SignOf(keyTypes[0]));
            foreach (var name in keyNames) name.Object.Parent!.Active = false;
            return;
        }
        for (int i = 0; i < keyNames.Length; i++)
        {
            var action = InputActionKeyName.GetPlayerAction(keyTypes[i]);
            // there is less room for several keys
            keyNames[i].Text = keyTypes.Length > 1 ? InputActionKeyName.GetShortCap(device, action) : InputActionKeyName.GetCap(device, action);
            var cap = keyNames[i].Object.Parent!;
            cap.Get<Image>()!.Sprite = device == InputDeviceType.XJoystick ? UIDescriptionInputKey.Stud(keyNames[i].Text) : Panels.Piece("key");
            keyNames[i].Shadow = device == InputDeviceType.XJoystick ? Tone.Ink : Colour.Clear;
            cap.Active = !isMouse && (i == 0 || keyNames[i].Text != keyNames[i - 1].Text);
        }
    }

    static string SignOf(InputActionType action) => "glass_" + action switch
    {
        >= InputActionType.Ability1 and <= InputActionType.Ability3 =>
            TouchSpellButtonSetting.Of(HeroPropertyManager.GetCurrenStorytHero().heroType).First(it => it.spell == action - InputActionType.Ability1).sprite,
        InputActionType.UpMove => "move",
        InputActionType.UpShoot => "aim",
        InputActionType.Reload => "reload",
        InputActionType.SwapWeapon => "swap",
        InputActionType.Inventory => "pockets",
        InputActionType.Map => "map",
        InputActionType.Escape => "pause",
        InputActionType.Belt1 => "belt",
        _ => "use",
    };

    protected override void SwitchedOn()
    {
        GlobalInputManager.OnChangeInputDevice += ChangeDevice;
        LocalizationManager.OnChangeLanguage += Init; // the names of some keys are translated
        if (GameInitializer.isInitialized) Init();
        else GameInitializer.OnGameInitializationSuccessful += Init;
    }

    protected override void SwitchedOff()
    {
        GlobalInputManager.OnChangeInputDevice -= ChangeDevice;
        LocalizationManager.OnChangeLanguage -= Init;
        GameInitializer.OnGameInitializationSuccessful -= Init;
    }

    void ChangeDevice(InputDeviceType device) => Init();
}
