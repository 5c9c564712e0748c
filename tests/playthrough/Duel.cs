using Engine.Desktop;
using LanternsBelow;

/// <summary>Lets heroes fight a master or several enemies in an arena, and counts how often they win, and after how long.</summary>
sealed class Duel(Plan plan, MainWindow? window)
{
    const int LongestFight = 8 * 3600, LongestHabit = 4 * 3600; // frames

    /// <param name="Left">the part of the hero's health that is left</param>
    /// <param name="Mind">how much of it was lost</param>
    sealed record Result(bool IsWon, float Seconds, float Left, float Mind);

    readonly List<string> errors = [];
    readonly Hurts hurts = new();
    int frame, hurtAt, hits;
    int lull; // the longest time in which nothing hurt the hero, in frames
    int uses; // how often he used the trick

    static Room Room => ZoneManager.instance!.actualRoom!;
    static UnitPlayer Hero => PlayerManager.instancePlayer!;

    public int Run()
    {
        hurts.OnHurt += () =>
        {
            lull = Math.Max(lull, frame - hurtAt);
            hurtAt = frame;
            hits++;
        };
        foreach (var hero in plan.IsAnyHero ? Heroes.All : [plan.Hero])
        {
            List<Result> fights = [];
            uses = hits = 0;
            hurts.Clear();
            lull = 0;
            for (int i = 0; i < plan.Tries; i++) fights.Add(Fight(hero, plan.Seed + i));
            float[] times = [.. fights.Select(it => it.Seconds).Order()];
            var won = fights.FindAll(it => it.IsWon);
            Console.WriteLine($"{plan.Duel} against {hero,-9}: {won.Count,2} of {fights.Count} won, {times[0]:0} to {times[^1]:0} s, mostly {times[times.Length / 2]:0}; "
                + (won.Count == 0 ? "" : $"won after {won.Min(it => it.Seconds):0} to {won.Max(it => it.Seconds):0}, mean {won.Average(it => it.Seconds):0} s "
                    + $"with {100 * won.Average(it => it.Left):0}% of health left, ")
                + $"{fights.Average(it => it.Mind):0} mind lost{(plan.Trick == null ? "" : $", {(float)uses / plan.Tries:0.0} times {plan.Trick}")}; hurt "
                + $"{60 * hits / times.Sum():0.0} times a minute, unhurt for {lull / 60} s at most; by {hurts}");
        }
        foreach (string error in errors.Distinct()) Console.WriteLine(error);
        return errors.Count == 0 ? 0 : 1;
    }

    /// <summary>Presses the key for an answer, since some masters want one.</summary>
    static Hands Answering(int frame) => frame % 20 < 2 ? Hands.Holding(default, Key.E) : default;

    public static IEnumerable<Template?> Opponents(Plan plan) => plan.Duel!.Split(',').Select(it => Assets.Load<Template>("Enemies/" + it));

    /// <summary>Puts the hero and the master into the arena, with their items and their strength.</summary>
    UnitEnemy Prepare(HeroType type, int seed)
    {
        Stage.Prepare(type, seed, errors, plan.Width);
        TestZones.room = plan.Room ?? "test/arena";
        ZoneManager.isRoomTestScene = plan.Room != null;
        RoomConfig.Load(TestZones.room); // throws if there is none
        Stage.Enter("_EditorRoomTest");
        Stage.Speak(plan.Language);
        if (plan.Things is { } things) Outfit.Equip(things.Split(','));
        else Outfit.Equip(type, plan.Chapter + 1, new(seed), smallKits: plan.Chapter < 0 ? 4 : 6); // the items that whole stories bring to the end of a chapter
        Scene.Find<MagicCreatureThrone>()?.SpawnBoss(); // this master would wait for a scene
        for (int i = 0; Scene.Find<CastroController>() != null && i < 3600 && !Room.isLiveMonsters; i++) Scene.Step(Answering(i)); // Castro talks first
        var master = Room.enemyList.Find(it => it.monsterRole == EnemyRole.BigBoss) ?? Challenge();
        master.unitStatsManager.AddStatValue(UnitStat.HealthLimit, (plan.Health - 1) * master.enemyBaseStats.health);
        master.unitStatsManager.AddStatValue(UnitStat.Health, master.unitStatsManager.healthLimit.Value - master.unitStatsManager.health.Value);
        master.meleeParams.Strengthen(plan.Strength);
        master.rangedParameters.Strengthen(plan.Strength);
        foreach (var spell in master.Object.Components.OfType<NewSpell>()) spell.Strengthen(plan.Strength);
        if (plan.Room == null) // in their own rooms, an entrance scene does this
        {
            (master as StarSpawnBoss)?.DebugActivate();
            (master as BossShoggoth)?.DebugActivate();
        }
        return master;
    }

    /// <summary>Adds all enemies that the plan names; the first counts as the master.</summary>
    UnitEnemy Challenge()
    {
        UnitEnemy[] all = [.. Opponents(plan)
            .Select((it, i) => Room.AddEnemy(it ?? throw new ArgumentException("nobody is called " + plan.Duel), Room.center + new Vector2(4 - i % 2, i)))];
        return all[0];
    }

    Result Fight(HeroType type, int seed)
    {
        var master = Prepare(type, seed);
        Fighter fighter = new(new(seed), plan.IsHuman);
        Habit? habit = null;
        Trick? trick = plan.Trick == null ? null : new(plan.Trick);
        Fingers fingers = new();
        var stats = Hero.playerStatsManager;
        float mind = stats.mind.Value;
        hurts.Watch(Hero);
        int longest = plan.Manner == null ? LongestFight : LongestHabit;
        for (frame = hurtAt = 0; frame < longest && !Hero.isDead && Room.isLiveMonsters; frame++)
        {
            fingers.Step();
            bool isMasterHurt = master.unitStatsManager.health.Value < master.unitStatsManager.healthLimit.Value;
            if (isMasterHurt && plan.Manner != null) habit ??= new(plan.Manner);
            trick?.Use(Hero, Room, fingers);
            var hands = Time.Scale == 0 ? Answering(frame) : habit?.Fight(Hero, Room) ?? fighter.Fight(Hero, Room, fingers) ?? default;
            Scene.Step(fingers.Down is { } key ? Player.Add(hands, key) : hands);
            Film(frame);
        }
        for (int i = 0; window != null && i < 300; i++) // films the end of the fight and what the master leaves
        {
            Scene.Step(default);
            Film(frame + i);
        }
        lull = Math.Max(lull, frame - hurtAt);
        uses += trick?.Uses ?? 0;
        if (frame == longest)
            errors.Add($"{type} and {plan.Duel} (seed {seed}) never come to an end: he is at {Hero.Position - Room.Position}, "
                + string.Join(", ", Room.enemyList.Where(it => !it.isDead)
                    .Select(it => $"{it.Object.Name} at {it.Position - Room.Position} in {it.currentState} with {it.unitStatsManager.health.Value}")));
        return new(!Hero.isDead && !Room.isLiveMonsters, frame / 60f, stats.health.Value / stats.healthLimit.Value, mind - stats.mind.Value);

        void Film(int at)
        {
            if (window != null && plan.Every > 0 && at % plan.Every == 0) Stage.Shoot(window, plan, $"{plan.Duel}-{type}-{at:00000}");
        }
    }
}
