using System.Diagnostics;
using System.Globalization;

/// <summary>What the frames of play cost, without those that build a zone.</summary>
sealed class Pace
{
    readonly List<float> spent = [];
    long allocated;

    public void Step(in Hands hands, bool isCounted)
    {
        long before = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
        Scene.Step(hands);
        if (!isCounted) return;
        spent.Add((float)Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        allocated += GC.GetAllocatedBytesForCurrentThread() - before;
    }

    public override string ToString()
    {
        if (spent.Count == 0) return "no steps";
        spent.Sort();
        return string.Create(CultureInfo.InvariantCulture, $"step median {spent[spent.Count / 2]:0.00} ms, 99 % {spent[spent.Count * 99 / 100]:0.0}, worst {spent[^1]:0.0}, {allocated / spent.Count} bytes a step");
    }
}
