using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine.Desktop;
using LanternsBelow;
using Microsoft.Xna.Framework.Graphics;

/// <summary>Plays each frame and measures its time. If frames are drawn, it reports those that a player would feel.</summary>
/// <param name="window">draws the frames; null if none is drawn</param>
/// <param name="drawnEvery">each how many frames one is drawn</param>
sealed class FrameTimes(MainWindow? window, int drawnEvery) : IDisposable
{
    const double LongestUnfelt = 16; // milliseconds
    const int ThreadClock = 3; // number of the system's clock that counts only this thread's work

    readonly RenderTarget2D? screen = window?.Offscreen(480); // small, since a software renderer spends its time on pixels
    readonly List<float> stepTimes = []; // milliseconds of each counted frame, without drawing
    long allocated; // bytes, by counted frames
    long mostMemory; // bytes
    int frame;

    readonly long[] clock = new long[2]; // seconds and nanoseconds

    /// <param name="isCounted">whether the frame counts in the sums: not behind a screen, or while a zone is built</param>
    public void Step(in Hands hands, bool isCounted)
    {
        long allocatedBefore = GC.GetAllocatedBytesForCurrentThread();
        var collectedBefore = GC.GetTotalPauseDuration();
        double start = TimeWorked();
        Scene.Step(hands);
        double stepTime = TimeWorked() - start;
        bool isLoading = GamePlayStateManager.Inst is not { isInitialize: true }; // then pictures are loaded and freed in each frame, so each is drawn
        if (screen != null && (frame % drawnEvery == 0 || isLoading)) window!.DrawTo(screen);
        double wholeTime = TimeWorked() - start;
        long allocatedNow = GC.GetAllocatedBytesForCurrentThread() - allocatedBefore;
        if (isCounted)
        {
            stepTimes.Add((float)stepTime);
            allocated += allocatedNow;
        }
        if (screen == null) return;
        if (wholeTime > LongestUnfelt)
            Console.WriteLine($"      {(isCounted ? "LONG FRAME" : "long frame behind a screen")}: step {stepTime:0} ms, picture {wholeTime - stepTime:0} ms, "
                + $"of that garbage {(GC.GetTotalPauseDuration() - collectedBefore).TotalMilliseconds:0} ms; {allocatedNow >> 10} KB new");
        if (frame % 10 == 0) mostMemory = Math.Max(mostMemory, Environment.WorkingSet);
        frame++;
    }

    /// <summary>Returns how long this thread has worked, in milliseconds. Other programs on a busy machine do not count, where the system can tell.</summary>
    double TimeWorked()
    {
        if (OperatingSystem.IsLinux() && clock_gettime(ThreadClock, clock) == 0) return clock[0] * 1e3 + clock[1] / 1e6;
        return Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;
    }

    [DllImport("libc")]
    static extern int clock_gettime(int clock, long[] time);

    public override string ToString()
    {
        if (stepTimes.Count == 0) return "no steps";
        stepTimes.Sort();
        string memory = screen == null ? "" : $", {mostMemory / 1_000_000} MB at most";
        return $"step median {stepTimes[stepTimes.Count / 2]:0.00} ms, 99 % {stepTimes[stepTimes.Count * 99 / 100]:0.0}, worst {stepTimes[^1]:0.0}, "
            + $"{allocated / stepTimes.Count} bytes a step{memory}";
    }

    public void Dispose() => screen?.Dispose();
}
