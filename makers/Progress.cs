namespace Makers;

/// <summary>
/// Tells how far a long work is. A build hides what its tools write, so this goes past it, into the terminal's line below the build's own.
/// Who works while somebody plays is asked to be quiet.
/// </summary>
public sealed class Progress : IDisposable
{
    /// <summary>So much of the line is one maker's; who works beside him begins after it.</summary>
    public const int Width = 26;

    readonly string what;
    readonly int all, column;
    readonly StreamWriter? terminal = Environment.GetEnvironmentVariable("MAKERS_QUIET") == null ? Open() : null;
    int done = -1;

    public Progress(string what, int all, int column = 1)
    {
        this.what = what;
        this.all = all;
        this.column = column;
        Step(); // the first one may take a while
    }

    public void Step() => Tell($"    {what}: {Interlocked.Increment(ref done)} of {all}");

    public void Dispose()
    {
        Tell("");
        terminal?.Dispose();
    }

    void Tell(string text)
    {
        if (terminal != null)
            lock (terminal) terminal.Write($"\e[{column}G{text,-Width}\r");
    }

    static StreamWriter? Open()
    {
        try { return new(new FileStream(OperatingSystem.IsWindows() ? @"\\.\CONOUT$" : "/dev/tty", FileMode.Open, FileAccess.Write)) { AutoFlush = true }; }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or NotSupportedException) { return null; } // nobody sits there
    }
}
