namespace Engine;

/// <summary>One thing that triggers an action: a key, a mouse button or a control of the gamepad.</summary>
public readonly record struct Binding
{
    const int FirstPad = 256; // above all keys

    readonly int code; // the number of the key, or that of the control of the gamepad from FirstPad on

    Binding(int code) => this.code = code;

    public bool IsPad => code >= FirstPad;
    public bool IsMouse =>
        !IsPad && Key is Key.MouseLeft or Key.MouseRight or Key.MouseMiddle or Key.MouseBack or Key.MouseForward or Key.WheelUp or Key.WheelDown;
    public bool IsKeyboard => !IsPad && !IsMouse;
    public Key Key => IsPad ? Key.None : (Key)code;
    public Pad Pad => (Pad)(code - FirstPad);

    /// <summary>The name for people, and for saved settings: "Minus", "LeftTrigger", "4".</summary>
    public string Name => Key switch
    {
        _ when IsPad => "Pad" + Pad,
        >= Key.Digit0 and <= Key.Digit9 => (Key - Key.Digit0).ToString(),
        _ => Key.ToString(),
    };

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
