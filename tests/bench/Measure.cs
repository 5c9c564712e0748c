using System.Diagnostics;

/// <summary>Repeats something and prints what one time costs.</summary>
static class Measure
{
    /// <summary>Prints the median, the slowest and the memory of so many times, and returns the median in milliseconds.</summary>
    /// <param name="prepare">done before each time, and not counted</param>
    /// <param name="limit">the budget of the median, in milliseconds</param>
    /// <param name="warmUp">how many times come before those that count</param>
    public static double Each(string name, Action act, Action? prepare = null, double limit = double.MaxValue, int warmUp = 300, int times = 1000)
    {
        var spent = new double[times]; // milliseconds
        long allocated = 0; // bytes
        for (int i = -warmUp; i < times; i++)
        {
            prepare?.Invoke();
            long allocatedBefore = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
            act();
            if (i < 0) continue;
            spent[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            allocated += GC.GetAllocatedBytesForCurrentThread() - allocatedBefore;
        }
        Array.Sort(spent);
        double median = spent[times / 2];
        Console.WriteLine($"{name,-56} median {median,7:0.000} ms   95 % {spent[times * 95 / 100],7:0.000}   worst {spent[^1],7:0.000}   {allocated / times,7} bytes"
            + (limit < double.MaxValue ? Verdict(median, limit) : ""));
        return median;
    }

    /// <summary>Returns the end of a line, which says whether a measured value keeps to its budget.</summary>
    public static string Verdict(double value, double limit, string unit = "ms") => $"   {(value <= limit ? "within" : "OVER")} {limit:0.###} {unit}";
}
