namespace LanternsBelow;

/// <summary>Opens the way to the developer console when three keys are held together for five seconds, all in all.</summary>
public sealed class CheatsActivators : Component
{
    const float HoldTime = 5;

    static readonly Key[] Chord = [Key.L, Key.I, Key.T];

    /// <summary>The canvas that must be seen for the keys to count.</summary>
    public Canvas canvas = null!;

    float counterCheat;

    protected override void Frame()
    {
        if (DebugProps.debug || !canvas.Enabled)
        {
            counterCheat = 0;
            return;
        }
        if (Array.TrueForAll(Chord, key => Input.IsHeld(key))) counterCheat += Time.Step;
        if (counterCheat >= HoldTime) DebugProps.debug = true;
    }
}
