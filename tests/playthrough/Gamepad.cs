/*
 * Turns the keys and pointer of one frame into the state of a pad, so that play decided in keys
 * can be tried with a gamepad. Buttons come from a table with one column for play and one for
 * screens, the left stick from W, A, S and D, and the right stick from the pointer while the left
 * mouse button is held. It keeps no state between frames.
 */
using LanternsBelow;

/// <summary>Translates keys and mouse into a gamepad's buttons and sticks.</summary>
static class Gamepad
{
    /// <summary>
    /// Only Enter, Escape and Space differ between the columns: Enter is Action1 in play, but
    /// Action4 on screens. A key that is neither here nor handled in Hold has no effect on the pad.
    /// </summary>
    static readonly (Key Key, Pad InPlay, Pad OnScreens)[] Same =
    [
        (Key.E, Pad.Action1, Pad.Action1), (Key.Enter, Pad.Action1, Pad.Action4), (Key.Escape, Pad.Start, Pad.Action2), (Key.Space, Pad.RightTrigger, Pad.Action3),
        (Key.C, Pad.LeftTrigger, Pad.LeftTrigger), (Key.F, Pad.LeftBumper, Pad.LeftBumper), (Key.Q, Pad.Action3, Pad.Action3), (Key.I, Pad.Action4, Pad.Action4),
        (Key.Tab, Pad.RightBumper, Pad.RightBumper),
        (Key.Digit1, Pad.DPadUp, Pad.DPadUp), (Key.Digit2, Pad.DPadRight, Pad.DPadRight), (Key.Digit3, Pad.DPadDown, Pad.DPadDown), (Key.Digit4, Pad.DPadLeft, Pad.DPadLeft),
    ];

    /// <summary>
    /// The result carries only the pad: keys and pointer are not passed on.
    /// </summary>
    public static Hands Hold(Hands hands, bool isInPlay)
    {
        // Gives -1, 0 or 1; opposite keys held together cancel out to 0.
        int Way(Key less, Key more) => (hands.Hold(more) ? 1 : 0) - (hands.Hold(less) ? 1 : 0);
        // The direction from the hero's chest to the pointer, with length 1 however far away that
        // is. Without a press or a hero the stick rests, and as no button stands for the mouse,
        // this stick alone tells of an attack.
        var aim = hands.Hold(Key.MouseLeft) && PlayerManager.instancePlayer is { } hero ? (hands.Pointer - Camera.Main!.ToPixel(hero.Position + UnitParts.Chest))
            .Normalized() : default;
        List<Pad> buttons = [.. Same.Where(it => hands.Hold(it.Key)).Select(it => isInPlay ? it.InPlay : it.OnScreens)];
        // F1 has no button of its own, so it becomes both bumpers at once, which are otherwise F
        // and Tab.
        if (hands.Hold(Key.F1)) buttons.AddRange([Pad.LeftBumper, Pad.RightBumper]);
        return new() { Pad = PadHands.Holding([.. buttons]) with { LeftStick = new(Way(Key.A, Key.D), Way(Key.S, Key.W)), RightStick = aim } };
    }
}
