using System.Diagnostics;

/// <summary>Repeats something and prints what one time costs.</summary>
static class Measure
{
    /// <param name="prepare">done before each time, and not counted</param>
    /// <param name="limit">the budget of the median, in milliseconds</param>
    public static double Each(string name, Action act, Action? prepare = null, double limit = double.MaxValue, int warmUp = 300, int times = 1000)
    {
        var spent = new double[times];
        long allocated = 0;
        for (int i = -warmUp; i < times; i++)
        {
            prepare?.Invoke();
            long before = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
            act();
            if (i < 0) continue;
            spent[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            allocated += GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Array.Sort(spent);
        double median = spent[times / 2];
        Console.WriteLine($"{name,-56} median {median,7:0.000} ms   95 % {spent[times * 95 / 100],7:0.000}   worst {spent[^1],7:0.000}   {allocated / times,7} bytes"
            + (limit < double.MaxValue ? Verdict(median, limit) : ""));
        return median;
    }

    /// <summary>Returns the end of a line, which says whether a time keeps to its budget.</summary>
    public static string Verdict(double milliseconds, double limit) => $"   {(milliseconds <= limit ? "within" : "OVER")} {limit:0.###} ms";
}
