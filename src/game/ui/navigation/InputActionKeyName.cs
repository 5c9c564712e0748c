using System.Text.RegularExpressions;

namespace LanternsBelow;

/// <summary>The names of keys and gamepad buttons, as key hints and the key settings show them.</summary>
public static partial class InputActionKeyName
{
    public readonly record struct KeyName(Binding bindingSource, string Name);

    public static readonly KeyName[] keys =
    [
        new(Pad.Action1, "A"), new(Pad.Action2, "B"), new(Pad.Action3, "X"), new(Pad.Action4, "Y"),
        new(Pad.DPadUp, "D - Up"), new(Pad.DPadRight, "D-Right"), new(Pad.DPadDown, "D-Down"),
        new(Pad.LeftBumper, "LB"), new(Pad.LeftTrigger, "LT"), new(Pad.RightBumper, "RB"), new(Pad.RightTrigger, "RT"), new(Pad.LeftStickButton, "L3"),
        new(Pad.RightStickButton, "RS"), new(Pad.LeftStickUp, "LS"), new(Pad.LeftStickRight, "LS"), new(Pad.LeftStickDown, "LS"), new(Pad.LeftStickLeft, "LS"),
        new(Pad.RightStickUp, "RS"), new(Pad.RightStickRight, "RS"), new(Pad.RightStickDown, "RS"), new(Pad.RightStickLeft, "RS"),
        new(Key.Up, "↑"), new(Key.Right, "→"), new(Key.Down, "↓"), new(Key.Left, "←"), new(Key.Space, "˽"), new(Key.Enter, "↵"), new(Key.Escape, "Esc"),
    ];

    public static string GetKeyName(InputDeviceType device, InputAction? action) =>
        device == InputDeviceType.XJoystick ? GetXJoystickKeyName(action) : GetKeyboardKeyName(action);

    public static string GetKeyName(InputDeviceType device, ActionDescriptionInputType type) =>
        GetKeyName(device, GlobalInputManager.GetPlayerActionOfType(type));
    public static string GetKeyName(InputDeviceType device, InputActionType type) => GetKeyName(device, GetPlayerAction(type));

    /// <summary>
    /// Keys whose names are translated. Their long names are the texts from <see cref="FirstWord"/> on in this order, their short names those from
    /// <see cref="FirstShort"/> on. The text after the last long name is for the keys of the keypad.
    /// </summary>
    static readonly string[] worded =
    [
        "Left Shift", "Right Shift", "Left Control", "Right Control", "Left Alt", "Right Alt", "Caps Lock", "Backspace", "Page Up", "Page Down", "Home",
        "End", "Insert", "Delete", "Pause", "Print Screen", "Num Lock", "Scroll Lock", "Mouse Middle", "Mouse Back", "Mouse Forward",
    ];

    const int FirstWord = 800, FirstShort = 830;
    const string Keypad = "Keypad";

    /// <summary>The name on a key cap. Help on a gamepad needs two buttons, so both are named.</summary>
    public static string GetCap(InputDeviceType device, InputAction? action) => GetKeyName(device, action) switch
    {
        "Minus" => "-",
        "Equals" or "=" => "+",
        "DPad Left" => "D-Left",
        var name when device == InputDeviceType.XJoystick && action == GlobalInputManager.playerActions.help =>
            $"{name} + {GetKeyName(device, GlobalInputManager.playerActions.map)}",
        var name when name.StartsWith(Keypad, StringComparison.Ordinal) =>
            LocalizationManager.GetText(FirstWord + worded.Length).Fill(name[Keypad.Length..].Trim() switch
            {
                "Plus" => "+",
                "Minus" => "-",
                "Multiply" => "*",
                "Divide" => "/",
                "Period" => ".",
                var digit => digit,
            }),
        var name when Array.IndexOf(worded, name) is >= 0 and var word => LocalizationManager.GetText(FirstWord + word),
        var name => name,
    };

    /// <summary>A name of at most five letters.</summary>
    public static string GetShortCap(InputDeviceType device, InputAction? action) => GetKeyName(device, action) switch
    {
        var name when Array.IndexOf(worded, name) is >= 0 and var word => LocalizationManager.GetText(FirstShort + word),
        "D - Up" => "▲",
        "D-Right" => "▶",
        "D-Down" => "▼",
        "DPad Left" => "◀",
        _ => GetCap(device, action),
    };

    public static string GetXJoystickKeyName(InputAction? action) => GetName(action, it => it.IsPad);
    public static string GetKeyboardKeyName(InputAction? action) => GetName(action, PlayerActionKey.IsFree);

    public static InputAction? GetPlayerAction(InputActionType type) =>
        GlobalInputManager.playerActions.Actions.FirstOrDefault(it => it.Name == type.ToString());

    static string GetName(InputAction? action, Predicate<Binding> isOfDevice)
    {
        if (action == null) return "Null";
        int index = action.Bindings.FindIndex(isOfDevice);
        if (index < 0) return "None";
        var binding = action.Bindings[index];
        if (!binding.IsPad && Devices.Printed(binding.Key) is [var sign] printed && Font.Text.Has(sign)) return printed;
        int known = Array.FindIndex(keys, it => it.bindingSource == binding);
        return known >= 0 ? keys[known].Name : Capitals().Replace(binding.IsPad ? binding.Pad.ToString() : binding.Name, " $1");
    }

    [GeneratedRegex("(?<=[a-z])([A-Z])")]
    private static partial Regex Capitals();
}
