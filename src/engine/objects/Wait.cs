namespace Engine;

/// <summary>What a routine yields: when it wants to go on. None of them is shorter than a frame.</summary>
public readonly record struct Wait
{
    internal double Delay { get; private init; } // seconds

    /// <summary>Whether it goes by real time, which also runs while the game is paused.</summary>
    internal bool IsReal { get; private init; }
    internal bool IsEndOfFrame { get; private init; }

    /// <summary>What to show in each frame of the wait, and how long.</summary>
    internal (float Seconds, Action<float> Show)? Showing { get; private init; }

    /// <summary>Waits for the next frame.</summary>
    public static Wait Frame => default;

    /// <summary>Waits until everything else of this frame is done.</summary>
    public static Wait EndOfFrame => new() { IsEndOfFrame = true };
    public static Wait Seconds(float seconds) => new() { Delay = seconds };
    public static Wait RealSeconds(float seconds) => new() { Delay = seconds, IsReal = true };

    /// <summary>Waits for seconds of game time. In each frame until then, it shows the part of the time that has passed: first 0, last 1.</summary>
    public static Wait During(float seconds, Action<float> show) => new() { Showing = (seconds, show) };

    /// <summary>Like <see cref="During"/>, but by real time, which also runs while the game is paused.</summary>
    public static Wait DuringReal(float seconds, Action<float> show) => new() { Showing = (seconds, show), IsReal = true };
}
