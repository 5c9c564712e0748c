using Engine.Desktop;
using LanternsBelow;
using LanternsBelow.Localization;

/// <summary>Starts the game in any zone with any hero.</summary>
static class Stage
{
    static UnitEnemy? opponent;

    /// <summary>Resets the game, as at the start of the program.</summary>
    /// <param name="errors">gets all errors of the log from now on</param>
    public static void Prepare(HeroType hero, int seed, List<string> errors, int? width = null)
    {
        Statics.Reset(typeof(Scenes).Assembly);
        if (width is { } it) MainWindow.SetOffscreenWidth(it);
        Assets.Register(typeof(Scenes).Assembly);
        Log.Written += (level, text, stack) =>
        {
            if (level != LogLevel.Message) errors.Add($"{level}: {text}\n{stack}");
        };
        Rng.Seed(seed);
        DebugProps._hero = true;
        DebugProps.hero = hero;
        TutorialController.enable = false;
    }

    /// <param name="language">its code, or null for the one that the machine speaks</param>
    public static void Speak(string? language)
    {
        if (language != null) LocalizationManager.ChangeLanguage(LocalizationDatabaseBase.Codes.Single(it => it.Code == language).Language);
    }

    /// <summary>Loads a zone, until the hero stands in its first room.</summary>
    public static void Enter(string zone)
    {
        ZoneManager.debugZone = zone;
        Scene.Load("Gameplay");
        do Scene.Step(default);
        while (GamePlayStateManager.Inst is not { isInitialize: true });
    }

    /// <summary>Takes a picture of what the window shows, or of the nearest fight.</summary>
    public static void Shoot(MainWindow window, Plan plan, string name)
    {
        string file = Path.Combine(Directory.CreateDirectory(plan.Pictures!).FullName, name);
        if (!plan.IsClose || PlayerManager.instancePlayer is not { } hero || ZoneManager.instance?.actualRoom is not { } room)
        {
            window.Shoot(file + ".png", plan.PictureWidth);
            return;
        }
        opponent = room.enemyList.OrderBy(it => it.monsterRole != EnemyRole.BigBoss).ThenBy(it => Vector2.Distance(it.Position, hero.Position))
            .FirstOrDefault() ?? opponent.Living();
        Vector2 half = new(4.5f, 3.25f), place = opponent?.Position ?? hero.Position;
        var centre = PixelHelper.SnapToPixel(place + Vector2.Clamp((hero.Position - place) / 2, half * -0.6f, half * 0.6f) + new Vector2(0, 0.75f));
        window.ShootWorld($"{file}-{opponent?.currentState?.GetType().Name}.png", new(centre - half, centre + half));
    }
}
