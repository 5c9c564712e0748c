namespace Engine;

/// <summary>The keys of a keyboard by their place, called by what lies there on an American one, and what a mouse has to press and turn.</summary>
public enum Key
{
    None, MouseLeft = 1, MouseRight = 2, MouseMiddle = 4, MouseBack = 5, MouseForward = 6, WheelUp = 10, WheelDown = 11,
    Backspace = 8, Tab = 9, Enter = 13, Pause = 19, CapsLock = 20, Escape = 27, Space = 32, PageUp, PageDown, End, Home, Left, Up, Right, Down,
    PrintScreen = 44, Insert, Delete, Digit0 = 48, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    A = 65, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Keypad0 = 96, Keypad1, Keypad2, Keypad3, Keypad4, Keypad5, Keypad6, Keypad7, Keypad8, Keypad9, KeypadMultiply, KeypadPlus, KeypadMinus = 109, KeypadPeriod, KeypadDivide,
    F1 = 112, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12, NumLock = 144, ScrollLock,
    LeftShift = 160, RightShift, LeftControl, RightControl, LeftAlt, RightAlt,
    Semicolon = 186, Equals, Comma, Minus, Period, Slash, Backquote, LeftBracket = 219, Backslash, RightBracket, Quote, LessThan = 226,
}

/// <summary>All that a gamepad has to press or push. Action1 to Action4 are the face buttons: below, right, left, above.</summary>
public enum Pad
{
    Action1, Action2, Action3, Action4, LeftBumper, RightBumper, LeftStickButton, RightStickButton, DPadUp, DPadDown, DPadLeft, DPadRight,
    Start, Back, Menu, Options, Command,
    LeftTrigger, RightTrigger, LeftStickUp, LeftStickDown, LeftStickLeft, LeftStickRight, RightStickUp, RightStickDown, RightStickLeft, RightStickRight,
}

/// <summary>One thing that triggers an action: a key, a mouse button or a control of the gamepad.</summary>
public readonly record struct Binding
{
    const int FirstPad = 256;

    readonly int code;

    Binding(int code) => this.code = code;

    public bool IsPad => code >= FirstPad;
    public bool IsMouse => !IsPad && Key is Key.MouseLeft or Key.MouseRight or Key.MouseMiddle or Key.MouseBack or Key.MouseForward or Key.WheelUp or Key.WheelDown;
    public bool IsKeyboard => !IsPad && !IsMouse;
    public Key Key => IsPad ? Key.None : (Key)code;
    public Pad Pad => (Pad)(code - FirstPad);

    /// <summary>The name for people, and for saved settings: "Minus", "LeftTrigger", "4".</summary>
    public string Name => IsPad ? "Pad" + Pad : Key is >= Key.Digit0 and <= Key.Digit9 ? (Key - Key.Digit0).ToString() : Key.ToString();

    /// <summary>Finds the control of that name; false for names that mean nothing.</summary>
    public static bool TryParse(string name, out Binding binding)
    {
        if (name is [>= '0' and <= '9']) binding = Key.Digit0 + (name[0] - '0');
        else if (name.StartsWith("Pad") && Enum.TryParse(name[3..], out Pad pad) && Enum.IsDefined(pad)) binding = pad;
        else if (Enum.TryParse(name, out Key key) && Enum.IsDefined(key) && key != Key.None) binding = key;
        else binding = default;
        return binding != default;
    }

    public static implicit operator Binding(Key key) => new((int)key);
    public static implicit operator Binding(Pad pad) => new((int)pad + FirstPad);
}
