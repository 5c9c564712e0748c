namespace Engine;

/// <summary>What a routine yields: when it wants to go on. None of them is shorter than a frame.</summary>
public readonly record struct Wait
{
    internal double Delay { get; private init; }
    internal bool IsReal { get; private init; }
    internal bool IsEndOfFrame { get; private init; }
    internal (float Seconds, Action<float> Show)? Showing { get; private init; }

    public static Wait Frame => default;
    public static Wait EndOfFrame => new() { IsEndOfFrame = true };
    public static Wait Seconds(float seconds) => new() { Delay = seconds };
    public static Wait RealSeconds(float seconds) => new() { Delay = seconds, IsReal = true };

    /// <summary>
    /// Waits until so many seconds of the game have passed. In each frame on the way, the first and the last included, <paramref name="show"/> is told
    /// which part of them: 0 to 1.
    /// </summary>
    public static Wait During(float seconds, Action<float> show) => new() { Showing = (seconds, show) };
}
