/*
 * Follows a run of the game by comparing each frame with the one before, and prints a timed line
 * when something changes. Watch must be called once per frame, since times here are counts of
 * Frame; it looks at screens first and then, once a room and a hero exist, at the room, the hero
 * and the fight. Write marks progress while Print only prints, and too long without progress makes
 * IsStuck true. Errors come from the game's log through Listen and from other classes through
 * Error, and Sum closes the run with the totals.
 */
using Engine.Desktop;
using LanternsBelow;

/// <summary>Prints what happens, line by line, and counts it.</summary>
sealed class Journal(Plan plan, MainWindow? window)
{
    const int TooLong = 2 * 60 * 60; // frames without anything new, after which the bot counts as stuck

    readonly List<string> troubles = [], errors = [];
    readonly SortedDictionary<string, int> deaths = new(StringComparer.Ordinal);
    readonly Hurts hurts = new();
    string zone = "", screen = "";
    Room? room;
    int rooms, fights, saves, pictures;
    int fightBegan, lastProgress; // frames
    int livingBefore; // enemies
    float healthBefore, mindBefore; // of the hero
    float enemyHealthBefore; // of all enemies together
    float lost; // health of the hero in this fight
    bool isDead, isWon;
    (int Due, string Name)? picture;

    public int Frame { get; private set; }
    public int ZonesFinished { get; private set; }
    public int Resumed { get; set; }
    public int RoomsSeen => rooms;
    /// <summary>
    /// Progress at frame 1000 makes this true from frame 8201 on, 7201 frames later; new progress
    /// makes it false again.
    /// </summary>
    public bool IsStuck => Frame - lastProgress > TooLong;
    public bool IsFine => errors.Count == 0 && !IsStuck;

    /// <summary>Listens to the log and to saves. It is called after each start of the game, which removes all handlers.</summary>
    public void Listen()
    {
        Log.Written += (level, text, stack) =>
        {
            if (level == LogLevel.Message && !text.StartsWith("ERROR", StringComparison.Ordinal)) return; // a missing text is logged as a message that begins so
            string line = level == LogLevel.Exception ? $"{text}\n{stack}" : text;
            // A warning is printed but not kept. An error that repeats word for word is printed
            // each time, yet counted once.
            if (level != LogLevel.Warning && !errors.Contains(line)) errors.Add(line);
            Print($"{level}: {line}");
        };
        ZoneManager.OnAutoSaveProgressZone += () => saves++;
    }

    /// <summary>Prints something that shows that the bot gets on.</summary>
    public void Write(string text)
    {
        lastProgress = Frame;
        Print(text);
    }

    /// <summary>Prints something that may be a fault of the game or only of the bot.</summary>
    public void Trouble(string text)
    {
        // The whole text is the key, so the same trouble at another position counts as a new one.
        if (troubles.Contains(text)) return;
        troubles.Add(text);
        Print("TROUBLE: " + text);
        Shoot("trouble");
    }

    public void Error(string text)
    {
        // Duplicates are kept here, unlike in Listen, so the caller has to report a difference
        // only once, as Mirror does with its set of told texts.
        errors.Add(text);
        Print("ERROR: " + text);
    }

    /// <summary>Looks at the game after each frame.</summary>
    public void Watch()
    {
        Frame++;
        bool wasWon = isWon;
        isWon = Sight.Find<UIWinScreen>() != null;
        if (isWon && !wasWon) Write("the night is WON");
        if (plan.Every > 0 && Frame % plan.Every == 0 && (!plan.IsClose || room is { isLiveMonsters: true })) Shoot($"{room?.roomName}_{Frame:00000}");
        WatchScreens();
        // Screens are watched above this check because the main menu must count as progress even
        // without a room or a hero.
        if (ZoneManager.instance is not { actualRoom: { } present } manager || PlayerManager.instancePlayer is not { } hero
            || GamePlayStateManager.Inst is not { isInitialize: true })
            return;
        // Enter sets livingBefore to 0 and so must come before WatchFight: enemies in the new room
        // then start a fight in this same frame, even if some were left alive in the old one.
        if (present != room) Enter(manager, present, hero);
        hurts.Watch(hero);
        // WatchFight prints lost, healthBefore and mindBefore, which would be a frame behind if
        // this ran after it.
        WatchHero(hero.playerStatsManager);
        WatchFight(present, hero);
        WatchWalls(present, hero);
    }

    /// <summary>Reports a hero behind a wall. The room would put him back, but nothing may bring him there.</summary>
    void WatchWalls(Room present, UnitPlayer hero)
    {
        if (hero.isDead || !GamePlayStateManager.IsHeroFree || NavMapManager.Instance!.roomBoundsOnly is not { } floor) return;
        if (Vector2.Distance(floor.Pull(hero.Position), hero.Position) < 1.2f) return;
        Trouble($"stands behind a wall of {present.roomName} at {hero.Position - present.Position}, {hero.currentState.GetType().Name}, "
            + $"drifts {hero.body.DriftSpeed:0.0}; near are "
            + string.Join(", ",
                present.enemyList.Where(it => Vector2.Distance(it.Position, hero.Position) < 4)
                    .Select(it => $"{it.Object.Name} ({it.currentState?.GetType().Name}) at {it.Position - present.Position}")));
    }

    void WatchScreens()
    {
        if (Reader.Shown != screen)
        {
            screen = Reader.Shown;
            // In play a new screen is no progress, so a bot that only opens and closes windows
            // still counts as stuck.
            if (Scene.Name == "MainMenu") lastProgress = Frame;
            if (screen is not ("" or "Battle") && (Scene.Name == "MainMenu" || GamePlayStateManager.Inst is { isInitialize: true }))
            {
                Print($"screen {screen}");
                // Only one picture can wait: a later call of ShootLater replaces this one if it
                // has not been taken yet.
                ShootLater(frames: 40, "screen_" + screen);
            }
        }
        if (picture is { } next && Frame >= next.Due)
        {
            picture = null;
            Shoot(next.Name);
        }
    }

    void WatchHero(PlayerStatsManager stats)
    {
        float health = stats.health.Value, mind = stats.mind.Value;
        // Health below zero counts as zero, so a blow that takes the hero from 20 to -15 adds 20,
        // not 35. Healing adds nothing.
        lost += Math.Max(0, healthBefore - Math.Max(0, health));
        // Only a drop of more than 2 within one frame is printed; a slow drain is not.
        if (mind < mindBefore - 2) Print($"loses {mindBefore - mind:0} of {mindBefore:0} mind");
        healthBefore = health;
        mindBefore = mind;
    }

    void WatchFight(Room present, UnitPlayer hero)
    {
        int living = present.enemyList.Count(it => !it.isDead);
        float enemyHealth = present.enemyList.Sum(it => it.isDead ? 0 : it.unitStatsManager.health.Value);
        // A hit lowers the sum of health, so a long fight is no standstill as long as blows land.
        if (living != livingBefore || enemyHealth < enemyHealthBefore) lastProgress = Frame;
        enemyHealthBefore = enemyHealth;
        // Reinforcements that come while others still live neither count as another fight nor
        // reset its time and losses.
        if (livingBefore == 0 && living > 0)
        {
            fights++;
            fightBegan = Frame;
            lost = 0;
            hurts.Clear();
            Print($"fights {string.Join(", ", present.enemyList.Where(it => !it.isDead).Select(it => it.Object.Name))}");
            ShootLater(frames: 120, "fight");
        }
        // Walking away from living enemies does not print this, because Enter has set livingBefore
        // to 0. A fight from frame 600 to frame 2400 gives 30 s.
        if (livingBefore > 0 && living == 0)
            Write($"room is quiet after {(Frame - fightBegan) / 60f:0} s, {lost:0} health lost, {healthBefore:0} left, mind {mindBefore:0}");
        livingBefore = living;
        // isDead still holds the state of the last frame, so a death is counted once, however long
        // the hero lies there.
        if (hero.isDead && !isDead)
        {
            string reason = hero.playerStatsManager.reasonDeath.reason.ToString();
            deaths[reason] = deaths.GetValueOrDefault(reason) + 1;
            Write($"DIES: {reason}, {living} enemies left ({string.Join(", ", present.enemyList.Select(it => it.Object.Name).Distinct())}), hurt by {hurts}");
            ShootLater(frames: 60, "death");
        }
        // The equality holds for a single frame of each fight: after 3600 frames, which is a
        // minute, or after 14400 with a boss.
        if (Frame - fightBegan == (present.isBoss ? 4 : 1) * 60 * 60 && living > 0 && Sight.Find<SleepersNight>() == null)
            Trouble($"a fight in {present.roomName} takes long: {Living(present)}, hero at {hero.Position - present.Position}");
        isDead = hero.isDead;
    }

    static string Living(Room room) =>
        string.Join(", ", room.enemyList.Where(it => !it.isDead)
            .Select(it => $"{it.Object.Name} ({it.currentState?.GetType().Name}, {it.unitStatsManager.health.Value:0}) at {it.Position - room.Position}"));

    void Enter(ZoneManager manager, Room present, UnitPlayer hero)
    {
        if (manager.zoneConfig.Id != zone)
        {
            // A zone counts as finished when the next one begins, so the zone in which the run
            // ends is not included.
            if (zone != "") ZonesFinished++;
            zone = manager.zoneConfig.Id;
            Write($"ZONE {zone}: {manager.roomCatalog.Count} rooms, {GC.GetTotalMemory(forceFullCollection: true) >> 20} of {Environment.WorkingSet / 1_000_000} MB");
        }
        room = present;
        livingBefore = 0;
        // Counts entries, so a room that is entered again counts again.
        rooms++;
        Write($"enters {present.roomName} ({present.number}), {present.enemyList.Count} enemies, health {hero.playerStatsManager.health.Value:0}");
        ShootLater(frames: 90, present.roomName);
    }

    /// <summary>Prints the last lines of the run.</summary>
    public void Sum(Pace pace)
    {
        foreach (string trouble in troubles) Console.WriteLine("trouble: " + trouble);
        if (IsStuck)
        {
            Console.WriteLine($"STUCK in {room?.roomName}, screen '{screen}', hero at {PlayerManager.instancePlayer?.Position - room?.Position}, "
                + $"{PlayerManager.instancePlayer?.currentState.GetType().Name}, input {PlayerManager.instancePlayer?.input.moveDirection}, speed "
                + $"{PlayerManager.instancePlayer?.body.Velocity}, {(room == null ? "" : Living(room))}");
            Shoot("stuck");
        }
        Console.WriteLine($"{plan.Hero} {plan.Difficulty} seed {plan.Seed}: {Frame / 3600f:0.0} minutes, {rooms} rooms, {fights} fights, {deaths.Values.Sum()} deaths"
            + $"{string.Concat(deaths.Select(it => $" {it.Key} {it.Value}"))}, {ZonesFinished} zones finished, {saves} saves, {Resumed} resumed, {errors.Count} errors, "
            + $"{troubles.Count} troubles, {pace}");
    }

    /// <summary>Takes a picture after so many frames, when there is something to see.</summary>
    void ShootLater(int frames, string name) => picture = (Frame + frames, name);

    void Shoot(string name)
    {
        if (plan.Pictures == null || window == null) return;
        // The running number keeps the files apart and in order. Blanks and slashes would break up
        // the file name, so "hut/cellar 2" becomes 000_hut_cellar_2.
        Stage.Shoot(window, plan, $"{pictures++:000}_{name.Replace(' ', '_').Replace('/', '_')}");
        if (name == "trouble" && ZoneManager.instance?.actualRoom is { } present) window.ShootWorld(Path.Combine(plan.Pictures, $"{pictures++:000}_whole.png"), present.Whole);
    }

    /// <summary>
    /// Integer division drops the rest: frame 4530 is printed as 01:15.
    /// </summary>
    void Print(string text) => Console.WriteLine($"{Frame / 3600:00}:{Frame / 60 % 60:00} {text}");
}
