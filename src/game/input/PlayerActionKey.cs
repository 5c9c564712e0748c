namespace LanternsBelow;

/// <summary>The actions of play and of the map. The player may bind most of them to other keys.</summary>
public sealed partial class PlayerActionKey : ActionSet
{
    public readonly InputAxes move, shoot;
    public readonly InputAction up, left, down, right;
    public readonly InputAction shootLeft, shootRight, shootUp, shootDown;
    public readonly InputAction reload, use, swapWeapon, spell1, spell2, spell3;
    public readonly InputAction belt1, belt2, belt3, belt4;
    public readonly InputAction[] belts;
    public readonly InputAction inventory, escape, help, map;
    public readonly InputAction legend, zoomIn, zoomOut, jump, selectRoom; // while the map is open
    public readonly InputAction mouseClickLeft, mouseClickRight, mouseScroll;

    public event Action? OnMap, OnInventory, OnHelp; // raised to close these screens; GamePlayInputHandler opens them

    public PlayerActionKey()
    {
        up = Add(InputActionType.UpMove, Key.W, Pad.LeftStickUp);
        left = Add(InputActionType.LeftMove, Key.A, Pad.LeftStickLeft);
        down = Add(InputActionType.DownMove, Key.S, Pad.LeftStickDown);
        right = Add(InputActionType.RightMove, Key.D, Pad.LeftStickRight);
        move = new(left, right, down, up);
        shootLeft = Add(InputActionType.LeftShoot, Key.Left, Pad.RightStickLeft);
        shootRight = Add(InputActionType.RightShoot, Key.Right, Pad.RightStickRight);
        shootUp = Add(InputActionType.UpShoot, Key.Up, Pad.RightStickUp);
        shootDown = Add(InputActionType.DownShoot, Key.Down, Pad.RightStickDown);
        shoot = new(shootLeft, shootRight, shootDown, shootUp);
        reload = Add(InputActionType.Reload, Key.R, Pad.Action2);
        use = Add(InputActionType.Use, Key.E, Pad.Action1);
        swapWeapon = Add(InputActionType.SwapWeapon, Key.Q, Pad.Action3);
        spell1 = Add(InputActionType.Ability1, Key.C, Pad.LeftTrigger);
        spell2 = Add(InputActionType.Ability2, Key.Space, Pad.RightTrigger);
        spell3 = Add(InputActionType.Ability3, Key.F, Pad.LeftBumper);
        belt1 = Add(InputActionType.Belt1, Key.Digit1, Pad.DPadUp);
        belt2 = Add(InputActionType.Belt2, Key.Digit2, Pad.DPadRight);
        belt3 = Add(InputActionType.Belt3, Key.Digit3, Pad.DPadDown);
        belt4 = Add(InputActionType.Belt4, Key.Digit4, Pad.DPadLeft);
        belts = [belt1, belt2, belt3, belt4];
        inventory = Add(InputActionType.Inventory, Key.I, Pad.Action4);
        escape = Add(InputActionType.Escape, Key.Escape, Pad.Start, Pad.Back, Pad.Menu, Pad.Options, Pad.Command);
        help = Add(InputActionType.Help, Key.F1, Pad.LeftBumper);
        map = Add(InputActionType.Map, Key.Tab, Pad.RightBumper);
        legend = Add(InputActionType.Legend, Key.L, Pad.Action1);
        zoomIn = Add(InputActionType.ZoomIn, Key.Equals, Key.KeypadPlus, Key.WheelUp, Pad.Action3);
        zoomOut = Add(InputActionType.ZoomOut, Key.Minus, Key.KeypadMinus, Key.WheelDown, Pad.Action4);
        jump = Add(InputActionType.Jump, Key.J, Pad.LeftBumper);
        selectRoom = Add(InputActionType.SelectRoom, Key.MouseLeft, Pad.RightTrigger);
        mouseClickLeft = Add(InputActionType.Mouse1, Key.MouseLeft);
        mouseClickRight = Add(InputActionType.Mouse2, Key.MouseRight);
        mouseScroll = Add(InputActionType.MouseScroll, Key.WheelUp, Key.WheelDown);
    }

    InputAction Add(InputActionType type, params Binding[] defaults) => Add(type.ToString(), defaults);

    public void Update()
    {
        if (IsClosing(map)) OnMap?.Invoke();
        if (IsClosing(inventory)) OnInventory?.Invoke();
        if (IsHelpAsked) OnHelp?.Invoke();
    }

    /// <summary>Tells whether the key that opens a screen is pressed to close it. If screens use that key for something else, it does not close them.</summary>
    static bool IsClosing(InputAction it) =>
        it.IsPressed && !it.Bindings.Exists(key => Input.IsPressed(key) && GlobalInputManager.interfaceActions.IsUsedByScreens(key));

    bool IsHelpAsked => HasPad ? AreShouldersHeld && (help.IsPressed || map.IsPressed) : IsClosing(help);

    /// <summary>Whether both shoulders of a gamepad are held, which asks for help.</summary>
    public bool AreShouldersHeld => HasPad && help.IsHeld && map.IsHeld;

    static bool HasPad => GlobalInputManager.currentInputDeviceType == InputDeviceType.XJoystick;

    public InputAction? GetPlayerActionOfType(ActionDescriptionInputType type) => type switch
    {
        ActionDescriptionInputType.Spell1 => spell1,
        ActionDescriptionInputType.Spell2 => spell2,
        ActionDescriptionInputType.Spell3 => spell3,
        ActionDescriptionInputType.MoveLeft => left,
        ActionDescriptionInputType.FireLeft => shootLeft,
        ActionDescriptionInputType.Reload => reload,
        ActionDescriptionInputType.UseItem => use,
        ActionDescriptionInputType.Inventory => inventory,
        ActionDescriptionInputType.Map => map,
        ActionDescriptionInputType.Help => help,
        ActionDescriptionInputType.ZoomIn => zoomIn,
        ActionDescriptionInputType.ZoomOut => zoomOut,
        ActionDescriptionInputType.Legend => legend,
        ActionDescriptionInputType.Jump => jump,
        ActionDescriptionInputType.SelectRoom => selectRoom,
        _ => null,
    };
}
