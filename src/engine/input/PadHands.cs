namespace Engine;

/// <summary>What the hands do with a gamepad: sticks from -1 to 1 with y up, triggers from 0 to 1, and buttons.</summary>
public readonly record struct PadHands(Vector2 LeftStick, Vector2 RightStick, float LeftTrigger = 0, float RightTrigger = 0)
{
    const float DeadZone = 0.2f;

    /// <summary>One bit for each control that is pressed all the way, by its place in Pad.</summary>
    public uint Buttons { get; init; }

    /// <summary>Whether a pad is plugged in, also when it is not used.</summary>
    public bool IsThere { get; init; }

    /// <summary>Whether some of this comes from touch controls on the screen.</summary>
    public bool IsTouch { get; init; }

    public static PadHands Holding(params ReadOnlySpan<Pad> buttons)
    {
        uint bits = 0;
        foreach (int button in buttons) bits |= 1u << button;
        return new() { Buttons = bits, IsThere = true };
    }

    /// <summary>How far a control is pressed or pushed, from 0 to 1.</summary>
    public float Value(Pad control) => (Buttons >> (int)control & 1) == 1 ? 1 : control switch
    {
        < Pad.LeftTrigger => 0,
        Pad.LeftTrigger => Push(LeftTrigger),
        Pad.RightTrigger => Push(RightTrigger),
        Pad.LeftStickUp => Push(LeftStick.Y),
        Pad.LeftStickDown => Push(-LeftStick.Y),
        Pad.LeftStickLeft => Push(-LeftStick.X),
        Pad.LeftStickRight => Push(LeftStick.X),
        Pad.RightStickUp => Push(RightStick.Y),
        Pad.RightStickDown => Push(-RightStick.Y),
        Pad.RightStickLeft => Push(-RightStick.X),
        _ => Push(RightStick.X),
    };

    /// <summary>The same hands, with one control pushed at least so far, from 0 to 1.</summary>
    public PadHands With(Pad control, float value) => control switch
    {
        < Pad.LeftTrigger => value > 0.5f ? this with { Buttons = Buttons | 1u << (int)control } : this,
        Pad.LeftTrigger => this with { LeftTrigger = Math.Max(LeftTrigger, value) },
        Pad.RightTrigger => this with { RightTrigger = Math.Max(RightTrigger, value) },
        _ when value <= Value(control) => this,
        Pad.LeftStickUp => this with { LeftStick = LeftStick with { Y = value } },
        Pad.LeftStickDown => this with { LeftStick = LeftStick with { Y = -value } },
        Pad.LeftStickLeft => this with { LeftStick = LeftStick with { X = -value } },
        Pad.LeftStickRight => this with { LeftStick = LeftStick with { X = value } },
        Pad.RightStickUp => this with { RightStick = RightStick with { Y = value } },
        Pad.RightStickDown => this with { RightStick = RightStick with { Y = -value } },
        Pad.RightStickLeft => this with { RightStick = RightStick with { X = -value } },
        _ => this with { RightStick = RightStick with { X = value } },
    };

    static float Push(float value) => value > DeadZone ? Math.Min(value, 1) : 0;
}
