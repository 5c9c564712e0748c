namespace Engine;

/// <summary>A finger on the screen, in pixels of the 480 x 270 picture.</summary>
public readonly record struct Touch(int Finger, Vector2 Place);

/// <summary>All input of one frame: what the player's hands do. The window reads it from the devices; tests and scripts make it up.</summary>
/// <param name="LowKeys">a bit for each key that is held, by its number; those from 128 on are in HighKeys</param>
/// <param name="Pointer">in pixels of the 480 x 270 picture, from its lower left corner</param>
public readonly record struct Hands(UInt128 LowKeys, UInt128 HighKeys, Vector2 Pointer)
{
    public PadHands Pad { get; init; }

    /// <summary>Notches that the wheel turned, up being positive.</summary>
    public float Wheel { get; init; }

    /// <summary>The typed text, by the keyboard layout of the system.</summary>
    public string? Text { get; init; }

    public Touch[]? Touches { get; init; }

    public static Hands Holding(Vector2 pointer, params ReadOnlySpan<Key> keys)
    {
        UInt128 low = 0, high = 0;
        foreach (int key in keys)
            if (key < 128) low |= UInt128.One << key;
            else high |= UInt128.One << key - 128;
        return new(low, high, pointer);
    }

    public bool Hold(Key key) => key switch
    {
        Key.WheelUp when Wheel > 0 => true,
        Key.WheelDown when Wheel < 0 => true,
        < (Key)128 => HasBit(LowKeys, (int)key),
        _ => HasBit(HighKeys, (int)key - 128),
    };

    static bool HasBit(UInt128 bits, int place) => (bits >> place & 1u) == 1u;
}
