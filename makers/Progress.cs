namespace Makers;

/// <summary>
/// Shows how far a long work is. A build hides the output of its tools, so this writes directly to the terminal, below the build's own line.
/// It writes nothing if MAKERS_QUIET is set, as by a running game.
/// </summary>
public sealed class Progress : IDisposable
{
    /// <summary>The width of one maker's text. Another maker that runs at the same time writes beside it.</summary>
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
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or NotSupportedException) { return null; } // there is no terminal
    }
}
