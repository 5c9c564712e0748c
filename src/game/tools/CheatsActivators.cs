namespace LanternsBelow;

/// <summary>Unlocks the developer console when three keys were held together for five seconds in all.</summary>
public sealed class CheatsActivators : Component
{
    const float HoldTime = 5;

    static readonly Key[] Chord = [Key.L, Key.I, Key.T];
    public Canvas canvas = null!; // the keys count only while this canvas is shown
    float counterCheat;

    protected override void Frame()
    {
        if (DebugProps.debug || !canvas.Enabled) counterCheat = 0;
        else if (Array.TrueForAll(Chord, key => Input.IsHeld(key))) counterCheat += Time.Step;
        if (counterCheat >= HoldTime) DebugProps.debug = true;
    }
}
