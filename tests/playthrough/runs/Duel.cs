using Engine.Desktop;
using LanternsBelow;

/// <summary>Lets heroes fight a boss or several enemies in an arena, and counts how often they win, and after how long.</summary>
sealed class Duel(Options options, MainWindow? window)
{
    const int LongestFight = 8 * 3600, LongestFightInOneManner = 4 * 3600; // frames
    const int Aftermath = 300; // frames that are filmed after the fight, to see what the boss leaves

    /// <param name="HealthLeft">the part of the hero's health that is left</param>
    /// <param name="MindLost">points of it</param>
    sealed record Result(bool IsWon, float Seconds, float HealthLeft, float MindLost);

    readonly List<string> errors = [];

    // What one hero has gone through in all his fights
    readonly Hurts hurts = new();
    int timesHurt;
    int longestLull; // the longest time in which nothing hurt him, in frames
    int tricks; // how often he used the trick

    int frame, lastHurt; // frames of the present fight

    static Room Room => ZoneManager.instance!.actualRoom!;
    static UnitPlayer Hero => PlayerManager.instancePlayer!;

    public static IEnumerable<Template?> Opponents(Options options) => options.Duel!.Split(',').Select(it => Assets.Load<Template>("Enemies/" + it));

    public int Run()
    {
        hurts.OnHurt += () =>
        {
            EndLull();
            lastHurt = frame;
            timesHurt++;
        };
        foreach (var hero in options.HeroesToTry)
        {
            hurts.Clear();
            timesHurt = longestLull = tricks = 0;
            List<Result> fights = [];
            for (int i = 0; i < options.Tries; i++) fights.Add(Fight(hero, options.Seed + i));
            Print(hero, fights);
        }
        return Setup.Report(errors);
    }

    Result Fight(HeroType type, int seed)
    {
        var boss = Prepare(type, seed);
        var bossStats = boss.unitStatsManager;
        var stats = Hero.playerStatsManager;
        float mind = stats.mind.Value;
        hurts.Watch(Hero);
        Fighter fighter = new(new(seed), options.IsHuman);
        Manner? manner = null;
        Trick? trick = options.Trick == null ? null : new(options.Trick);
        KeyPresser keys = new();
        int longest = options.Manner == null ? LongestFight : LongestFightInOneManner;
        for (frame = lastHurt = 0; frame < longest && !Hero.isDead && Room.isLiveMonsters; frame++)
        {
            keys.Step();
            bool isBossHurt = bossStats.health.Value < bossStats.healthLimit.Value; // until then the hero fights as usual, since some bosses have to be woken
            if (isBossHurt && options.Manner != null) manner ??= new(options.Manner);
            trick?.Use(Hero, Room, keys);
            var hands = Time.Scale == 0 ? Answer(frame) : manner?.Fight(Hero, Room) ?? fighter.Fight(Hero, Room, keys) ?? default;
            Scene.Step(keys.AddTo(hands));
            Film(type, frame);
        }
        for (int i = 0; window != null && i < Aftermath; i++)
        {
            Scene.Step(default);
            Film(type, frame + i);
        }
        EndLull();
        tricks += trick?.Uses ?? 0;
        if (frame == longest)
            errors.Add($"{type} and {options.Duel} (seed {seed}) never come to an end: he is at {Hero.Position - Room.Position}, "
                + string.Join(", ", Room.enemyList.Where(it => !it.isDead)
                    .Select(it => $"{it.Object.Name} at {it.Position - Room.Position} in {it.currentState} with {it.unitStatsManager.health.Value}")));
        return new(!Hero.isDead && !Room.isLiveMonsters, frame / 60f, stats.health.Value / stats.healthLimit.Value, mind - stats.mind.Value);
    }

    /// <summary>Puts the hero and the boss into the arena, with their items and their strength.</summary>
    UnitEnemy Prepare(HeroType type, int seed)
    {
        Setup.Reset(type, seed, errors, options.Width);
        string room = options.Room ?? "test/arena";
        RoomConfig.Load(room); // throws if there is none
        Setup.EnterRoom(room, isTrial: options.Room != null);
        Setup.SetLanguage(options.Language);
        if (options.Items is { } items) Outfit.Give(items.Split(','));
        else Outfit.Give(type, options.Chapter + 1, new(seed), smallKits: options.Chapter < 0 ? 4 : 6); // the items that whole stories bring to the end of a chapter
        Scene.Find<MagicCreatureThrone>()?.SpawnBoss(); // this boss would wait for a scene
        for (int i = 0; Scene.Find<CastroController>() != null && i < 3600 && !Room.isLiveMonsters; i++) Scene.Step(Answer(i)); // Castro talks first
        var boss = Room.enemyList.Find(it => it.monsterRole == EnemyRole.BigBoss) ?? AddOpponents();
        var stats = boss.unitStatsManager;
        stats.AddStatValue(UnitStat.HealthLimit, (options.BossHealth - 1) * boss.enemyBaseStats.health);
        stats.AddStatValue(UnitStat.Health, stats.healthLimit.Value - stats.health.Value);
        boss.meleeParams.Strengthen(options.BossStrength);
        boss.rangedParameters.Strengthen(options.BossStrength);
        foreach (var spell in boss.Object.Components.OfType<NewSpell>()) spell.Strengthen(options.BossStrength);
        if (options.Room == null) // in their own rooms, an entrance scene does this
        {
            (boss as StarSpawnBoss)?.DebugActivate();
            (boss as BossShoggoth)?.DebugActivate();
        }
        return boss;
    }

    /// <summary>Adds all enemies that the command line names, and returns the first, which counts as the boss.</summary>
    UnitEnemy AddOpponents()
    {
        UnitEnemy[] all = [.. Opponents(options)
            .Select((it, i) => Room.AddEnemy(it ?? throw new ArgumentException("no enemy is called " + options.Duel), Room.center + new Vector2(4 - i % 2, i)))];
        return all[0];
    }

    /// <summary>Presses the key for an answer now and then, since some bosses want one.</summary>
    static Hands Answer(int frame) => frame % 20 < 2 ? Hands.Holding(default, Key.E) : default;

    void EndLull() => longestLull = Math.Max(longestLull, frame - lastHurt);

    void Film(HeroType type, int at)
    {
        if (window != null && options.FramesBetweenPictures > 0 && at % options.FramesBetweenPictures == 0)
            Pictures.Take(window, options, $"{options.Duel}-{type}-{at:00000}");
    }

    void Print(HeroType hero, List<Result> fights)
    {
        float[] times = [.. fights.Select(it => it.Seconds).Order()];
        var won = fights.FindAll(it => it.IsWon);
        string victories = won.Count == 0 ? "" : $"won after {won.Min(it => it.Seconds):0} to {won.Max(it => it.Seconds):0}, mean {won.Average(it => it.Seconds):0} s "
            + $"with {100 * won.Average(it => it.HealthLeft):0}% of health left, ";
        string usesOfTrick = options.Trick == null ? "" : $", {(float)tricks / options.Tries:0.0} times {options.Trick}";
        Console.WriteLine($"{options.Duel} against {hero,-9}: {won.Count,2} of {fights.Count} won, {times[0]:0} to {times[^1]:0} s, mostly {times[times.Length / 2]:0}; "
            + $"{victories}{fights.Average(it => it.MindLost):0} mind lost{usesOfTrick}; "
            + $"hurt {60 * timesHurt / times.Sum():0.0} times a minute, unhurt for {longestLull / 60} s at most; by {hurts}");
    }
}
