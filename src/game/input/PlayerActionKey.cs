namespace LanternsBelow;

/// <summary>The actions with which the player controls the hero and the map. Saved keys refer to these names.</summary>
public enum InputActionType
{
    LeftMove, UpMove, RightMove, DownMove, LeftShoot, UpShoot, RightShoot, DownShoot, Reload, Use, SwapWeapon, Ability1, Ability2, Ability3,
    Belt1, Belt2, Belt3, Belt4, Inventory, Escape, Help, Map, ZoomIn, ZoomOut, Mouse1, Mouse2, MouseScroll, Legend, Jump, SelectRoom,
}

/// <summary>The actions of play, which the player may bind to other keys.</summary>
public sealed class PlayerActionKey : ActionSet
{
    public readonly InputAxes move, shoot;
    public readonly InputAction up, left, down, right, shootLeft, shootRight, shootUp, shootDown, reload, use, swapWeapon, spell1, spell2, spell3,
        belt1, belt2, belt3, belt4,
        inventory, map, legend, escape, help, zoomIn, zoomOut, jump, selectRoom, mouseClickLeft, mouseClickRight, mouseScroll;

    public readonly InputAction[] belts;

    public event Action? OnMap, OnInventory, OnHelp;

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

    /// <summary>Whether some action can no longer be reached by the keyboard.</summary>
    public bool isHasUnbindingKey => Actions.Any(HasNoKey);

    public bool HasNoKey(InputAction it) => !isIgnorSettingKeys(it) && !it.Bindings.Exists(IsBindable);

    /// <summary>Tells whether the player cannot change the keys of an action.</summary>
    public bool isIgnorSettingKeys(InputAction action) =>
        action == escape || action == mouseScroll || action == mouseClickLeft || action == mouseClickRight || action == jump || action == selectRoom;

    /// <summary>Tells whether the player may bind actions to a key or a mouse button: not to the buttons that the game needs itself.</summary>
    public static bool IsBindable(Binding it) => it.IsKeyboard || it.IsMouse && it.Key is Key.MouseMiddle or Key.MouseBack or Key.MouseForward;

    /// <summary>Gives an action another button of the gamepad. An action of the same place that had this button gets the old one.</summary>
    public void Swap(InputAction action, Binding button)
    {
        int first = action.Bindings.FindIndex(it => it.IsPad);
        if (first < 0)
        {
            action.Bindings.Add(button);
            return;
        }
        var old = action.Bindings[first];
        foreach (var other in Actions)
        {
            if (other == action || PlaceOf(other) != PlaceOf(action)) continue;
            int taken = other.Bindings.IndexOf(button);
            if (taken >= 0) other.Bindings[taken] = old;
        }
        action.Bindings[first] = button;
        // help and map pressed together open the help, so they need two buttons: if they have the same now, help takes the other one of the exchanged two
        int shared = help.Bindings.FindIndex(it => it.IsPad && map.Bindings.Contains(it));
        if (shared >= 0) help.Bindings[shared] = map.Bindings.Contains(button) ? old : button;
    }

    public void Update()
    {
        if (IsClosing(map)) OnMap?.Invoke();
        if (IsClosing(inventory)) OnInventory?.Invoke();
        if (IsHelpAsked) OnHelp?.Invoke();
    }

    /// <summary>Tells whether the key that opens a screen is pressed to close it. If screens use that key for something else, it does not close them.</summary>
    static bool IsClosing(InputAction it) =>
        it.IsPressed && !it.Bindings.Exists(key => Input.IsPressed(key) && GlobalInputManager.interfaceActions.IsUsedByScreens(key));

    /// <summary>Whether both shoulders of a gamepad are held, which asks for help.</summary>
    public bool AreShouldersHeld => GlobalInputManager.currentInputDeviceType == InputDeviceType.XJoystick && help.IsHeld && map.IsHeld;

    bool IsHelpAsked =>
        GlobalInputManager.currentInputDeviceType != InputDeviceType.XJoystick ? IsClosing(help) : AreShouldersHeld && (help.IsPressed || map.IsPressed);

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

    enum Place { Play, Map, Help }

    /// <summary>Where an action is used. Two of one place cannot share a button.</summary>
    Place PlaceOf(InputAction it)
    {
        if (it == help) return Place.Help;
        return it == legend || it == zoomIn || it == zoomOut || it == jump || it == selectRoom ? Place.Map : Place.Play;
    }

    InputAction Add(InputActionType type, params Binding[] defaults) => Add(type.ToString(), defaults);
}
