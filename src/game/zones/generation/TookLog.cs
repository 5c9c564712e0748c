using System.Diagnostics;

namespace LanternsBelow.ZoneGeneration;

/// <summary>A line for the log about the time that a step of building took.</summary>
static class TookLog
{
    public static string Line(string done, Stopwatch clock) => $"{done}. Took {clock.ElapsedMilliseconds / 1000f} s";
}
