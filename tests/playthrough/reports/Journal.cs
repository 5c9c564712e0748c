/*
 * Follows a run of the bot frame by frame, prints a timed line when something changes, and keeps
 * the counts for the closing summary. Watch has to be called once after each step of the game: it
 * advances Frame, compares the game with the fields kept from the previous call, and lets helpers
 * report the differences. BotRun reads IsStuck and ZonesFinished to end the run and IsFine for its
 * result. Errors make the run fail, while troubles are listed without failing it. The fields
 * outlast a restart of the game, so one journal covers the whole run.
 */
using Engine.Desktop;
using LanternsBelow;

/// <summary>Prints what happens in a run, line by line, and counts it.</summary>
sealed class Journal(Options options, MainWindow? window)
{
    const int LongestStandstill = 2 * 3600; // frames without anything new, after which the bot counts as stuck
    const int LongFight = 3600, LongBossFight = 4 * 3600; // frames
    const float MindWorthALine = 2; // points that are lost at once
    const float BehindAWall = 1.2f; // tiles from the floor

    readonly List<string> troubles = [], errors = [];
    readonly SortedDictionary<string, int> deaths = new(StringComparer.Ordinal); // by their reason
    readonly Hurts hurts = new();
    /// <summary>
    /// Rooms counts entries, so a room that is entered again, or rebuilt when the game is
    /// continued, counts again.
    /// </summary>
    int rooms, fights, saves, pictures;

    // What was so in the last frame
    string zone = "", screen = "";
    Room? room;
    int enemies;
    float enemyHealth; // of all enemies together
    float health, mind; // the hero's
    bool isDead, isWon;

    int lastProgress, fightBegan; // frames
    float healthLost; // in this fight
    (int Due, string Name)? nextPicture;

    public int Frame { get; private set; }
    public int ZonesFinished { get; private set; }
    public int Resumed { get; set; }
    public int RoomsSeen => rooms;
    /// <summary>
    /// With the last progress at frame 2800, frame 10000 is not yet stuck (7200 is not more than
    /// 7200), but frame 10001 is.
    /// </summary>
    public bool IsStuck => Frame - lastProgress > LongestStandstill;
    public bool IsFine => errors.Count == 0 && !IsStuck;

    /// <summary>Listens to the log and to saves. It is called after each start of the game, which removes all handlers.</summary>
    public void Listen()
    {
        Log.Written += (level, text, stack) =>
        {
            bool isMissingText = text.StartsWith("ERROR", StringComparison.Ordinal); // logged as a message
            if (level == LogLevel.Message && !isMissingText) return;
            string line = level == LogLevel.Exception ? $"{text}\n{stack}" : text;
            // Warnings are printed but not kept. A repeated error is printed each time but kept
            // once, so the error count is of different texts.
            if (level != LogLevel.Warning && !errors.Contains(line)) errors.Add(line);
            Print($"{level}: {line}");
        };
        ZoneManager.OnAutoSaveProgressZone += () => saves++;
    }

    /// <summary>Prints something that shows that the bot gets on.</summary>
    public void Write(string text)
    {
        // This restarts the standstill clock. Trouble and Error go through Print instead, so that
        // a bot which merely causes complaints still counts as stuck.
        lastProgress = Frame;
        Print(text);
    }

    /// <summary>Prints, once, something that may be a fault of the game or only of the bot.</summary>
    public void Trouble(string text)
    {
        if (troubles.Contains(text)) return;
        troubles.Add(text);
        Print("TROUBLE: " + text);
        TakePicture("trouble");
        if (window != null && options.Pictures != null && ZoneManager.instance?.actualRoom is { } present)
            window.ShootWorld(Path.Combine(options.Pictures, $"{pictures++:000}_whole.png"), present.Whole);
    }

    public void Error(string text)
    {
        errors.Add(text);
        Print("ERROR: " + text);
    }

    /// <summary>
    /// Takes 60 frames as a second: frame 3725 gives 3725 / 3600 = 1 and 62 % 60 = 2, so "01:02".
    /// </summary>
    void Print(string text) => Console.WriteLine($"{Frame / 3600:00}:{Frame / 60 % 60:00} {text}");

    /// <summary>Looks at the game after each frame.</summary>
    public void Watch()
    {
        Frame++;
        bool wasWon = isWon;
        isWon = SceneCache.Find<UIWinScreen>() != null;
        if (isWon && !wasWon) Write("the night is WON");
        // With IsClose, pictures are limited to rooms with living monsters. The room is the one
        // known from the previous frame, since Enter runs further down.
        bool isFilmed = options.FramesBetweenPictures > 0 && (!options.IsClose || room is { isLiveMonsters: true });
        if (isFilmed && Frame % options.FramesBetweenPictures == 0) TakePicture($"{room?.roomName}_{Frame:00000}");
        WatchScreens();
        // This stands before the returns below, so a picture also falls due in the menu or while a
        // zone is loading.
        if (nextPicture is { } next && Frame >= next.Due)
        {
            nextPicture = null;
            TakePicture(next.Name);
        }
        if (GamePlayStateManager.Inst is not { isInitialize: true }) return;
        if (ZoneManager.instance is not { actualRoom: { } present } manager || PlayerManager.instancePlayer is not { } hero) return;
        // Enter has to come first, because it resets the enemy count that WatchFight compares.
        // Health is read before WatchFight prints the loss, and WatchDeath needs the new enemy
        // count.
        if (present != room) Enter(manager, present, hero);
        hurts.Watch(hero);
        WatchHealthAndMind(hero.playerStatsManager);
        WatchFight(present, hero);
        WatchDeath(present, hero);
        WatchWalls(present, hero);
    }

    void WatchScreens()
    {
        if (ScreenHandler.Shown == screen) return;
        // Remembered even if the screen is passed over below, so a screen that appears before the
        // zone is ready is not reported later.
        screen = ScreenHandler.Shown;
        bool isMenu = Scene.Name == "MainMenu";
        if (isMenu) lastProgress = Frame;
        if (screen is "" or "Battle" || !isMenu && GamePlayStateManager.Inst is not { isInitialize: true }) return;
        Print($"screen {screen}");
        TakePictureLater(frames: 40, "screen_" + screen);
    }

    void Enter(ZoneManager manager, Room present, UnitPlayer hero)
    {
        // Zones are compared by Id, so continuing in the same zone finishes nothing. The first
        // zone has no predecessor and is not counted either.
        if (manager.zoneConfig.Id != zone)
        {
            if (zone != "") ZonesFinished++;
            zone = manager.zoneConfig.Id;
            // The forced collection leaves the objects that are still referenced, so the number
            // grows from zone to zone if old ones are held.
            Write($"ZONE {zone}: {manager.roomCatalog.Count} rooms, {GC.GetTotalMemory(forceFullCollection: true) >> 20} of {Environment.WorkingSet / 1_000_000} MB");
        }
        room = present;
        // Lets WatchFight, later in the same frame, see enemies who are already here as a new
        // fight.
        enemies = 0;
        rooms++;
        Write($"enters {present.roomName} ({present.number}), {present.enemyList.Count} enemies, health {hero.playerStatsManager.health.Value:0}");
        TakePictureLater(frames: 90, present.roomName);
    }

    void WatchHealthAndMind(PlayerStatsManager stats)
    {
        // Adds up the drops and ignores healing: 50, 30, 45, 40 gives 20 + 5 = 25. A blow from 10
        // to -5 counts as 10, since health below zero is taken as zero.
        healthLost += Math.Max(0, health - Math.Max(0, stats.health.Value));
        health = stats.health.Value;
        if (stats.mind.Value < mind - MindWorthALine) Print($"loses {mind - stats.mind.Value:0} of {mind:0} mind");
        mind = stats.mind.Value;
    }

    void WatchFight(Room present, UnitPlayer hero)
    {
        var living = present.enemyList.FindAll(it => !it.isDead);
        float healthNow = living.Sum(it => it.unitStatsManager.health.Value);
        // A long fight is progress as long as enemies lose health, die or join. Enemies who heal
        // do not count.
        if (living.Count != enemies || healthNow < enemyHealth) lastProgress = Frame;
        enemyHealth = healthNow;
        if (enemies == 0 && living.Count > 0)
        {
            fights++;
            fightBegan = Frame;
            healthLost = 0;
            hurts.Clear();
            Print($"fights {string.Join(", ", living.Select(it => it.Object.Name))}");
            // Replaces the picture of the room if the fight begins on entering: at frame 1000 that
            // one was due at 1090, and now "fight" is due at 1120.
            TakePictureLater(frames: 120, "fight");
        }
        if (enemies > 0 && living.Count == 0)
            Write($"room is quiet after {(Frame - fightBegan) / 60f:0} s, {healthLost:0} health lost, {health:0} left, mind {mind:0}");
        enemies = living.Count;
        // Compared with ==, so it holds in a single frame of each fight: after one minute, or four
        // in a boss room.
        bool takesLong = enemies > 0 && Frame - fightBegan == (present.isBoss ? LongBossFight : LongFight);
        if (takesLong && SceneCache.Find<SleepersNight>() == null)
            Trouble($"a fight in {present.roomName} takes long: {Describe(living, present)}, hero at {hero.Position - present.Position}");
    }

    void WatchDeath(Room present, UnitPlayer hero)
    {
        if (hero.isDead && !isDead)
        {
            string reason = hero.playerStatsManager.reasonDeath.reason.ToString();
            deaths[reason] = deaths.GetValueOrDefault(reason) + 1;
            Write($"DIES: {reason}, {enemies} enemies left ({string.Join(", ", present.enemyList.Select(it => it.Object.Name).Distinct())}), hurt by {hurts}");
            TakePictureLater(frames: 60, "death");
        }
        isDead = hero.isDead;
    }

    /// <summary>Reports a hero behind a wall. The room would put him back, but nothing may bring him there.</summary>
    void WatchWalls(Room present, UnitPlayer hero)
    {
        if (hero.isDead || !GamePlayStateManager.IsHeroFree || NavMapManager.Instance!.roomBoundsOnly is not { } floor) return;
        if (Vector2.Distance(floor.Pull(hero.Position), hero.Position) < BehindAWall) return;
        var near = present.enemyList.FindAll(it => Vector2.Distance(it.Position, hero.Position) < 4);
        Trouble($"stands behind a wall of {present.roomName} at {hero.Position - present.Position}, {hero.currentState.GetType().Name}, "
            + $"drifts {hero.body.DriftSpeed:0.0}; near are {Describe(near, present)}");
    }

    /// <summary>
    /// Positions are relative to the room, so they can be compared wherever the room lies in the
    /// zone.
    /// </summary>
    static string Describe(List<UnitEnemy> enemies, Room room) => string.Join(", ",
        enemies.Select(it => $"{it.Object.Name} ({it.currentState?.GetType().Name}, {it.unitStatsManager.health.Value:0}) at {it.Position - room.Position}"));

    /// <summary>Takes a picture after so many frames, when there is something to see. It replaces one that is still due.</summary>
    void TakePictureLater(int frames, string name) => nextPicture = (Frame + frames, name);

    void TakePicture(string name)
    {
        // The number comes first and is shared with the pictures of whole rooms, so the files sort
        // in the order in which they were taken.
        if (window != null && options.Pictures != null) Pictures.Take(window, options, $"{pictures++:000}_{name.Replace(' ', '_').Replace('/', '_')}");
    }

    /// <summary>Prints the last lines of the run.</summary>
    public void Sum(FrameTimes times)
    {
        foreach (string trouble in troubles) Console.WriteLine("trouble: " + trouble);
        if (IsStuck)
        {
            var hero = PlayerManager.instancePlayer;
            Console.WriteLine($"STUCK in {room?.roomName}, screen '{screen}', hero at {hero?.Position - room?.Position}, {hero?.currentState.GetType().Name}, "
                + $"input {hero?.input.moveDirection}, speed {hero?.body.Velocity}, {(room == null ? "" : Describe(room.enemyList.FindAll(it => !it.isDead), room))}");
            // Taken at once, since no further frame will come in which a delayed picture could
            // fall due.
            TakePicture("stuck");
        }
        Console.WriteLine($"{options.Hero} {options.Difficulty} seed {options.Seed}: {Frame / 3600f:0.0} minutes, {rooms} rooms, {fights} fights, "
            + $"{deaths.Values.Sum()} deaths{string.Concat(deaths.Select(it => $" {it.Key} {it.Value}"))}, {ZonesFinished} zones finished, {saves} saves, "
            + $"{Resumed} resumed, {errors.Count} errors, {troubles.Count} troubles, {times}");
    }
}
