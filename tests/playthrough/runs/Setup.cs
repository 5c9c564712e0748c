using Engine.Desktop;
using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>Starts the game anew, in any zone with any hero.</summary>
static class Setup
{
    /// <summary>Resets the game, as at the start of the program.</summary>
    /// <param name="errors">gets all warnings and errors of the log from now on</param>
    public static void Reset(HeroType hero, int seed, List<string> errors, int? width = null)
    {
        Reset(seed, width);
        Log.Written += (level, text, stack) =>
        {
            if (level != LogLevel.Message) errors.Add($"{level}: {text}\n{stack}");
        };
        DebugProps._hero = true;
        DebugProps.hero = hero;
        TutorialController.enable = false;
    }

    public static void Reset(int seed, int? width)
    {
        Statics.Reset(typeof(Scenes).Assembly);
        if (width is { } pixels) MainWindow.SetOffscreenWidth(pixels);
        Assets.Register(typeof(Scenes).Assembly);
        Rng.Seed(seed);
    }

    /// <param name="code">of the language, or null for the one that the machine uses</param>
    public static void SetLanguage(string? code)
    {
        if (code != null) LocalizationManager.ChangeLanguage(LocalizationDatabaseBase.Codes.Single(it => it.Code == code).Language);
    }

    /// <summary>Loads a zone, until the hero stands in its first room.</summary>
    public static void EnterZone(string zone)
    {
        ZoneManager.debugZone = zone;
        Scene.Load("Gameplay");
        do Scene.Step(default);
        while (GamePlayStateManager.Inst is not { isInitialize: true });
    }

    /// <summary>Loads a zone of one room.</summary>
    /// <param name="isTrial">whether the room is built as the editor tries it out: nothing leads out of it</param>
    public static void EnterRoom(string room, bool isTrial)
    {
        TestZones.room = room;
        ZoneManager.isRoomTestScene = isTrial;
        EnterZone("_EditorRoomTest");
    }

    /// <summary>Prints each error once, and returns the exit code of the program.</summary>
    public static int Report(List<string> errors)
    {
        foreach (string error in errors.Distinct()) Console.WriteLine(error);
        return errors.Count == 0 ? 0 : 1;
    }
}
