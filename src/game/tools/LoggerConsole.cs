namespace LanternsBelow;

/// <summary>Writes the log into a file, without warnings. Ends the program when Escape is held for some seconds.</summary>
public sealed class LoggerConsole : Component
{
    public const string FileName = "Log.txt", FormerName = "LogBefore.txt";

    public static readonly Template Template = new("Tools/LoggerConsole", it =>
    {
        it.OutlivesScene = true;
        it.Add<LoggerConsole>();
    });

    const int MostLetters = 1_000_000; // in a file; then a new one begins, and only the last one is kept
    static bool isNotDestory; // whether there is one already: each scene makes another
    static int letters;
    public float toQuit = 5; // seconds for which Escape is held until the program ends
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
        BeginFile(); // keeps the former file, which may show why the game crashed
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

    protected override void Destroyed()
    {
        if (isWriting) Log.Written -= HandleEngineLog; // false for those that later scenes make, which Wake destroys at once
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
        if (Files.Load(FileName) is { } former)
        {
            Files.Delete(FormerName);
            Files.Append(FormerName, former); // if the disk refused a Save, the player would be told until he leaves that his progress is not saved
        }
        Files.Delete(FileName);
    }
}
