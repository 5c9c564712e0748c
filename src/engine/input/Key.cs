namespace Engine;

/// <summary>
/// The keys of a keyboard by their place, named as on an American one, and the buttons and the wheel of a mouse. The numbers are those that Windows gives to
/// keys; the wheel has two that are free there.
/// </summary>
public enum Key
{
    None, MouseLeft = 1, MouseRight = 2, MouseMiddle = 4, MouseBack = 5, MouseForward = 6, WheelUp = 10, WheelDown = 11,
    Backspace = 8, Tab = 9, Enter = 13, Pause = 19, CapsLock = 20, Escape = 27, Space = 32, PageUp, PageDown, End, Home, Left, Up, Right, Down,
    PrintScreen = 44, Insert, Delete, Digit0 = 48, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    A = 65, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    Keypad0 = 96, Keypad1, Keypad2, Keypad3, Keypad4, Keypad5, Keypad6, Keypad7, Keypad8, Keypad9, KeypadMultiply, KeypadPlus, KeypadMinus = 109,
    KeypadPeriod, KeypadDivide,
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
