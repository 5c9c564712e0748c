using Engine.Desktop;
using LanternsBelow;

/// <summary>One hero in one place, without the story that leads there.</summary>
static class Stage
{
    /// <summary>As if the program had just been started.</summary>
    /// <param name="errors">what the log complains about from now on</param>
    public static void Prepare(HeroType hero, int seed, List<string> errors, int? width = null)
    {
        Statics.Reset(typeof(Scenes).Assembly);
        if (width is { } it) Window.Pretend(it);
        Assets.Register(typeof(Scenes).Assembly);
        Log.Written += (level, text, stack) =>
        {
            if (level != LogLevel.Message) errors.Add($"{level}: {text}\n{stack}");
        };
        Rng.Seed(seed);
        (DebugProps._hero, DebugProps.hero, TutorialController.enable) = (true, hero, false);
    }

    /// <summary>Until he stands in its first room.</summary>
    public static void Enter(string zone)
    {
        ZoneManager.debugZone = zone;
        Scene.Load("Gameplay");
        do Scene.Step(default);
        while (GamePlayStateManager.Inst is not { isInitialize: true });
    }
}
