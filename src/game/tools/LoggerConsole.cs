namespace LanternsBelow;

/// <summary>
/// Writes what happens into a file, but no warnings, to find faults later. Escape held for long ends the program, whatever it is doing.
/// </summary>
public sealed class LoggerConsole : Component
{
    public const string FileName = "Log.txt", FormerName = "LogBefore.txt";

    public static readonly Template Template = new("Tools/LoggerConsole", it =>
    {
        it.OutlivesScene = true;
        it.Add<LoggerConsole>();
    });

    /// <summary>Letters in a file; then the next one begins, and the one before the last is gone.</summary>
    const int MostLetters = 1_000_000;

    static bool isNotDestory;
    static int letters;

    /// <summary>Seconds for which Escape is held until the program ends.</summary>
    public float toQuit = 5;

    float counterTime;
    bool isWriting;

    protected override void Wake()
    {
        if (isNotDestory)
        {
            Object.Destroy();
            return;
        }
        isNotDestory = true;
        BeginFile(); // the former file is kept: it may tell of a crash
        Log.Written += HandleEngineLog;
        isWriting = true;
    }

    protected override void Frame()
    {
        counterTime = Input.IsHeld(Key.Escape) ? counterTime + Time.Step : 0;
        if (counterTime < toQuit) return;
        counterTime = 0;
        Game.Exit();
    }

    /// <summary>Each scene brings a second one, which leaves at once and takes nothing along.</summary>
    protected override void Destroyed()
    {
        if (isWriting) Log.Written -= HandleEngineLog;
    }

    static void HandleEngineLog(LogLevel level, string text, string stack)
    {
        if (level == LogLevel.Warning) return;
        string line = $"{(level == LogLevel.Message ? "Log" : level)} : {text} {stack}\n";
        if (letters + line.Length > MostLetters) BeginFile();
        letters += line.Length;
        Files.Append(FileName, line);
    }

    static void BeginFile()
    {
        letters = 0;
        if (Files.Load(FileName) is { } former) Files.Save(FormerName, former);
        Files.Delete(FileName);
    }
}
