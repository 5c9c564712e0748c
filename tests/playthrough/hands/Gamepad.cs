/*
 * Turns the keys and mouse of one frame into pad buttons and two sticks, and keeps nothing between
 * calls. Translate looks up held keys in the table and gets the sticks from the two direction
 * methods. TouchScreen calls those as well, so changing them also moves its fingers.
 */
using LanternsBelow;

/// <summary>Translates keys and mouse into a gamepad's buttons and sticks.</summary>
static class Gamepad
{
    /// <summary>
    /// Two keys may share a button: on screens, Space and Q both give Action3.
    /// </summary>
    static readonly (Key Key, Pad InPlay, Pad OnScreens)[] buttons =
    [
        (Key.E, Pad.Action1, Pad.Action1), (Key.Enter, Pad.Action1, Pad.Action4), (Key.Escape, Pad.Start, Pad.Action2), (Key.Space, Pad.RightTrigger, Pad.Action3),
        (Key.C, Pad.LeftTrigger, Pad.LeftTrigger), (Key.F, Pad.LeftBumper, Pad.LeftBumper), (Key.Q, Pad.Action3, Pad.Action3), (Key.I, Pad.Action4, Pad.Action4),
        (Key.Tab, Pad.RightBumper, Pad.RightBumper),
        (Key.Digit1, Pad.DPadUp, Pad.DPadUp), (Key.Digit2, Pad.DPadRight, Pad.DPadRight), (Key.Digit3, Pad.DPadDown, Pad.DPadDown), (Key.Digit4, Pad.DPadLeft, Pad.DPadLeft),
    ];

    public static Hands Translate(Hands hands, bool isInPlay)
    {
        List<Pad> held = [.. buttons.Where(it => hands.Hold(it.Key)).Select(it => isInPlay ? it.InPlay : it.OnScreens)];
        if (hands.Hold(Key.F1)) held.AddRange([Pad.LeftBumper, Pad.RightBumper]);
        // AimDirection needs a hero, so without one the right stick stays at rest.
        bool isShooting = hands.Hold(Key.MouseLeft) && PlayerManager.instancePlayer != null;
        // The new Hands gets only the pad; keys and pointer are not passed on.
        return new() { Pad = PadHands.Holding([.. held]) with { LeftStick = WalkDirection(hands), RightStick = isShooting ? AimDirection(hands) : default } };
    }

    /// <summary>The direction of the keys W, A, S and D: each axis -1, 0 or 1.</summary>
    public static Vector2 WalkDirection(Hands hands)
    {
        return new(Axis(Key.A, Key.D), Axis(Key.S, Key.W));

        // Opposite keys cancel out: A with D gives 0. D with W gives (1, 1), which is longer than
        // 1.
        int Axis(Key less, Key more) => (hands.Hold(more) ? 1 : 0) - (hands.Hold(less) ? 1 : 0);
    }

    /// <summary>The direction from the hero to the pointer.</summary>
    public static Vector2 AimDirection(Hands hands) =>
        (hands.Pointer - Camera.Main!.ToPixel(PlayerManager.instancePlayer!.Position + UnitParts.Chest)).Normalized();
}
