using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine.Desktop;
using LanternsBelow;
using Microsoft.Xna.Framework.Graphics;

/// <summary>Measures the time of each frame, except those that build a zone. If frames are drawn, it reports the slow ones.</summary>
sealed class Pace(MainWindow? window, int every) : IDisposable
{
    const double Long = 16;
    const int OwnWork = 3; // number of the system's clock that counts only this thread's work

    readonly List<float> spent = [];
    readonly RenderTarget2D? screen = window?.Offscreen(480); // small, since a software renderer spends its time on pixels
    readonly long[] time = new long[2]; // seconds and nanoseconds
    long allocated, mostMemory;
    int frame;

    public void Step(in Hands hands, bool isCounted)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        double start = Worked();
        var pause = GC.GetTotalPauseDuration();
        Scene.Step(hands);
        double stepped = Worked() - start;
        bool isLoading = GamePlayStateManager.Inst is not { isInitialize: true }; // while a zone loads, pictures are loaded and freed in each frame
        if (screen != null && (frame % every == 0 || isLoading)) window!.DrawTo(screen);
        double all = Worked() - start;
        long fresh = GC.GetAllocatedBytesForCurrentThread() - before;
        if (isCounted)
        {
            spent.Add((float)stepped);
            allocated += fresh;
        }
        if (screen == null) return;
        if (all > Long)
            Console.WriteLine($"      {(isCounted ? "LONG FRAME" : "long frame behind a screen")}: step {stepped:0} ms, picture {all - stepped:0} ms, "
                + $"of that garbage {(GC.GetTotalPauseDuration() - pause).TotalMilliseconds:0} ms; {fresh >> 10} KB new");
        if (frame % 10 == 0) mostMemory = Math.Max(mostMemory, Environment.WorkingSet);
        frame++;
    }

    /// <summary>Returns how long this thread has worked, in milliseconds. Other programs on a busy machine do not count.</summary>
    double Worked() => OperatingSystem.IsLinux() && clock_gettime(OwnWork, time) == 0 ? time[0] * 1e3 + time[1] / 1e6
        : Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;

    [DllImport("libc")]
    static extern int clock_gettime(int clock, long[] time);

    public override string ToString()
    {
        if (spent.Count == 0) return "no steps";
        spent.Sort();
        string memory = screen == null ? "" : $", {mostMemory / 1_000_000} MB at most";
        return $"step median {spent[spent.Count / 2]:0.00} ms, 99 % {spent[spent.Count * 99 / 100]:0.0}, worst {spent[^1]:0.0}, {allocated / spent.Count} bytes a step{memory}";
    }

    public void Dispose() => screen?.Dispose();
}
