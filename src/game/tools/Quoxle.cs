namespace LanternsBelow;

/// <summary>A command. Its method gets the words after the name and returns the answer, or null for none.</summary>
public sealed record QuoxleCommand(string description, Func<string, string?> method, string? helpText = null);

/// <summary>A command that begins as the typed text does. Its description is coloured.</summary>
public readonly record struct QuoxleItem(string Raw, string Description)
{
    public string Colored => Quoxle.Color(Raw, "00CCCC");

    public override string ToString() => $"{Colored} \t{Description}";
    public static implicit operator string(QuoxleItem item) => item.ToString();
}

/// <summary>The developer console: commands by name, and an event for their answers. It opens in debug mode only, and pauses the game.</summary>
public sealed class Quoxle : Component
{
    public delegate void QuoxleListener(string line);

    public static event QuoxleListener? OnOutput;

    static SortedDictionary<string, QuoxleCommand> commands = new(StringComparer.Ordinal); // by name

    public bool outputEngineLog = true, showEngineWorning, outputStackTrace = true; // what of the log is shown here
    public bool allowEmptyOutput; // despite its name: leaves out empty answers
    public bool newlineAfterCommandOutput;
    public Canvas canvas = null!;
    public QuoxleView consoleView = null!;

    bool isPausing; // whether the console has paused the game: it may have been paused before

    public static Quoxle? instance { get => field.Living(); private set; }
    public static bool isOpen { get; private set; }

    public static Func<string, string, string> Color { get; set; } = (text, colour) => $"<color=#{colour}>{text}</color>";
    public static string INVALID_COMMAND_STRING => Color("Invalid Command!", "FF0000");
    public static string COMMAND_NOT_FOUND_STRING => Color("Unrecognized command: ", "FF0000");
    public static string ERROR_STRING => Color("Error: ", "EEAA00");
    public static string WARNING_STRING => Color("Warning: ", "CCAA00");
    public static string LOG_STRING => Color("Log: ", "AAAAAA");
    public static string EXCEPTION_STRING => Color("Exception: ", "FF0000");

    public static bool AddCommand(string name, string description, Func<string, string?> method, string? helpText = null)
    {
        string? fault = string.IsNullOrEmpty(name) ? "it is empty!" : commands.ContainsKey(name) ? "it already exists." : null;
        if (fault == null) commands.Add(name, new(description, method, helpText));
        else Log.Error($"Could not add ConsoleCommand \"{name}\" because {fault}");
        return fault == null;
    }

    public static bool RemoveCommand(string name) => commands.Remove(name);

    /// <summary>Does what a line says, and prints and returns the answer.</summary>
    public static string Eval(string line)
    {
        Print("> " + Color(line, "AADDFF"));
        if (string.IsNullOrEmpty(line)) return Print(INVALID_COMMAND_STRING);
        string name = line.Split(' ')[0];
        if (!commands.TryGetValue(name, out var command)) return Print(COMMAND_NOT_FOUND_STRING + name);
        string? answer = command.method(line[name.Length..].Trim());
        return Print(instance is { newlineAfterCommandOutput: true } ? answer + "\n" : answer);
    }

    public static string Print(string? text)
    {
        if (text == null || text == "" && instance is { allowEmptyOutput: true }) return "";
        OnOutput?.Invoke(text);
        return text;
    }

    /// <summary>Finds commands that begin like that, the shortest names first.</summary>
    public static List<QuoxleItem> GetSuggestionItems(string begun) =>
        [.. commands.Where(it => it.Key.StartsWith(begun, StringComparison.Ordinal)).OrderBy(it => it.Key.Length)
            .Select(it => new QuoxleItem(it.Key, Color(it.Value.description, "CCCCCC")))];

    public static string GetHelpList(bool hasDescription) =>
        hasDescription ? string.Concat(commands.Select(it => $"{it.Key} \t{Color(it.Value.description, "AAAAAA")}\n")) : string.Join('\n', commands.Keys);

    public static string HelpConsoleCommand(string parameter) => parameter switch
    {
        "" => $"Type {Color("help list [description]", "33EE33")} for a list of possible commands, "
            + $"or {Color("help <command>", "33EE33")} for a description of a certain command.",
        "list description" or "list [description]" => GetHelpList(hasDescription: true),
        "list" => GetHelpList(hasDescription: false),
        _ when commands.TryGetValue(parameter, out var command) =>
            $"{Color(parameter, "33EE33")} {command.description}\n{(command.helpText is { } help ? Color(help, "DDDDDD") : "")}",
        _ => $"Help not found for {Color(parameter, "33EE33")}",
    };

    /// <summary>Opens or closes the console. Closing always works.</summary>
    public void SetActiveViewConsole(bool isActive)
    {
        if (isActive && !DebugProps.debug) return;
        canvas.Enabled = isActive;
        if (isActive) consoleView.EnableConsole();
        else consoleView.DisableConsole();
        if (isActive && !isOpen && Time.Scale > 0)
        {
            isPausing = true;
            GlobalTime.SetActivePause(true);
        }
        else if (!isActive && isPausing)
        {
            isPausing = false;
            GlobalTime.SetActivePause(false);
        }
        isOpen = isActive;
    }

    protected override void Wake()
    {
        if (instance == null) instance = this;
        else Object.Destroy();
    }

    protected override void FirstFrame()
    {
        if (outputEngineLog) Log.Written += HandleEngineLog;
        AddCommand("help", "Show help on how to use the console", HelpConsoleCommand);
        consoleView = canvas.Get<QuoxleView>()!;
        consoleView.Init();
        SetActiveViewConsole(false);
    }

    protected override void Frame()
    {
        // An open console can be closed even after the debug mode was switched off in it
        if (Input.IsPressed(Key.Backquote) && (DebugProps.debug || isOpen)) SetActiveViewConsole(!canvas.Enabled);
    }

    protected override void Destroyed() => Log.Written -= HandleEngineLog;

    void HandleEngineLog(LogLevel level, string text, string stack)
    {
        string? prefix = level switch
        {
            LogLevel.Error => ERROR_STRING,
            LogLevel.Exception => EXCEPTION_STRING,
            LogLevel.Warning => showEngineWorning ? WARNING_STRING : null,
            _ => LOG_STRING,
        };
        // generic types are named with a ` in the stack, which the font lacks
        if (prefix != null) Print(prefix + text + (outputStackTrace ? Color(stack.Replace('`', '\''), "AAAAAA") + "\n" : ""));
    }
}
