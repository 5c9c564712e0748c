namespace LanternsBelow;

/// <summary>Writes what happens into a file, for whoever has to find out later. Escape held for long ends the program, whatever it is doing.</summary>
public sealed class LoggerConsole : Component
{
    public const string FileName = "Log.txt", FormerName = "LogBefore.txt";

    public static readonly Template Template = new("Tools/LoggerConsole", it =>
    {
        it.IsKept = true;
        it.Add<LoggerConsole>();
    });

    static bool isNotDestory;

    /// <summary>Seconds.</summary>
    public float toQuit = 5;

    float counterTime;

    protected override void Wake()
    {
        if (isNotDestory)
        {
            Object.Destroy();
            return;
        }
        isNotDestory = true;
        if (Files.Load(FileName) is { } former) Files.Save(FormerName, former); // whoever starts again after a crash may still want to know why
        Files.Delete(FileName);
        Log.Written += HandleEngineLog;
    }

    protected override void Frame()
    {
        counterTime = Input.IsHeld(Key.Escape) ? counterTime + Time.Step : 0;
        if (counterTime < toQuit) return;
        counterTime = 0;
        Game.Exit();
    }

    protected override void Destroyed() => Log.Written -= HandleEngineLog;

    static void HandleEngineLog(LogLevel level, string text, string stack)
    {
        if (level != LogLevel.Warning) Files.Append(FileName, $"{(level == LogLevel.Message ? "Log" : level)} : {text} {stack}\n");
    }
}
