using System.Text.RegularExpressions;

namespace LanternsBelow;

/// <summary>The names of keys and gamepad buttons: the same in all languages, or as key caps show them, translated and some of them shorter.</summary>
public static partial class InputActionKeyName
{
    public readonly record struct KeyName(Binding bindingSource, string Name);

    /// <summary>Keys and buttons with a name of their own here. All others are called as the enums call them.</summary>
    public static readonly KeyName[] keys =
    [
        new(Pad.Action1, "A"), new(Pad.Action2, "B"), new(Pad.Action3, "X"), new(Pad.Action4, "Y"),
        new(Pad.DPadUp, "D - Up"), new(Pad.DPadRight, "D-Right"), new(Pad.DPadDown, "D-Down"), // the left one is named in GetCap
        new(Pad.LeftBumper, "LB"), new(Pad.LeftTrigger, "LT"), new(Pad.RightBumper, "RB"), new(Pad.RightTrigger, "RT"), new(Pad.LeftStickButton, "L3"),
        new(Pad.RightStickButton, "RS"), new(Pad.LeftStickUp, "LS"), new(Pad.LeftStickRight, "LS"), new(Pad.LeftStickDown, "LS"), new(Pad.LeftStickLeft, "LS"),
        new(Pad.RightStickUp, "RS"), new(Pad.RightStickRight, "RS"), new(Pad.RightStickDown, "RS"), new(Pad.RightStickLeft, "RS"),
        new(Key.Up, "↑"), new(Key.Right, "→"), new(Key.Down, "↓"), new(Key.Left, "←"), new(Key.Space, "˽"), new(Key.Enter, "↵"), new(Key.Escape, "Esc"),
    ];

    /// <summary>Keys whose names are translated. The texts follow each other in this order.</summary>
    static readonly string[] translatedKeys =
    [
        "Left Shift", "Right Shift", "Left Control", "Right Control", "Left Alt", "Right Alt", "Caps Lock", "Backspace", "Page Up", "Page Down", "Home",
        "End", "Insert", "Delete", "Pause", "Print Screen", "Num Lock", "Scroll Lock", "Mouse Middle", "Mouse Back", "Mouse Forward",
    ];

    const int FirstName = 800; // number of the text for the first of these keys
    const int FirstShortName = 830; // the same for a name of at most five letters
    const int KeypadName = 821; // text for all keys of the keypad; the sign on the key is filled in
    const string Keypad = "Keypad";

    public static InputAction? GetPlayerAction(InputActionType type) =>
        GlobalInputManager.playerActions.Actions.FirstOrDefault(it => it.Name == type.ToString());

    /// <summary>The name that is the same in all languages.</summary>
    public static string GetKeyName(InputDeviceType device, InputAction? action) =>
        device == InputDeviceType.XJoystick ? GetXJoystickKeyName(action) : GetKeyboardKeyName(action);

    public static string GetXJoystickKeyName(InputAction? action) => GetName(action, it => it.IsPad);
    public static string GetKeyboardKeyName(InputAction? action) => GetName(action, PlayerActionKey.IsBindable);

    static string GetName(InputAction? action, Predicate<Binding> isOfDevice)
    {
        if (action == null) return "Null";
        int index = action.Bindings.FindIndex(isOfDevice);
        if (index < 0) return "None";
        var binding = action.Bindings[index];
        // a key with a single letter or sign is called as the player's keyboard prints it
        if (!binding.IsPad && Devices.KeyLabel(binding.Key) is [var sign] label && Font.Text.Has(sign)) return label;
        int known = Array.FindIndex(keys, it => it.bindingSource == binding);
        return known >= 0 ? keys[known].Name : Capitals().Replace(binding.IsPad ? binding.Pad.ToString() : binding.Name, " $1");
    }

    /// <summary>The capitals inside a name, before each of which a new word begins.</summary>
    [GeneratedRegex("(?<=[a-z])([A-Z])")]
    private static partial Regex Capitals();

    /// <summary>The name on a key cap. Help on a gamepad needs two buttons, so both are named.</summary>
    public static string GetCap(InputDeviceType device, InputAction? action)
    {
        string name = GetKeyName(device, action);
        if (name == "Minus") return "-";
        if (name is "Equals" or "=") return "+"; // the key has both signs, and zooms in by default
        if (name == "DPad Left") return "D-Left"; // the only direction without a name above, so it is called as in the enum
        if (device == InputDeviceType.XJoystick && action == GlobalInputManager.playerActions.help)
            return $"{name} + {GetKeyName(device, GlobalInputManager.playerActions.map)}";
        if (name.StartsWith(Keypad, StringComparison.Ordinal)) return LocalizationManager.GetText(KeypadName).Fill(SignOf(name[Keypad.Length..].Trim()));
        int index = Array.IndexOf(translatedKeys, name);
        return index >= 0 ? LocalizationManager.GetText(FirstName + index) : name;
    }

    /// <summary>What is printed on a key of the keypad.</summary>
    static string SignOf(string key) => key switch
    {
        "Plus" => "+",
        "Minus" => "-",
        "Multiply" => "*",
        "Divide" => "/",
        "Period" => ".",
        _ => key, // digits
    };

    /// <summary>A name of at most five letters.</summary>
    public static string GetShortCap(InputDeviceType device, InputAction? action)
    {
        string name = GetKeyName(device, action);
        int index = Array.IndexOf(translatedKeys, name);
        if (index >= 0) return LocalizationManager.GetText(FirstShortName + index);
        return name switch
        {
            "D - Up" => "▲",
            "D-Right" => "▶",
            "D-Down" => "▼",
            "DPad Left" => "◀",
            _ => GetCap(device, action),
        };
    }
}
