using Engine.Desktop;
using LanternsBelow;

/// <summary>Measures fights with more enemies and shots than any room of the game holds.</summary>
static class Fights
{
    const int Enemies = 200, Shots = 300;
    const double LongestStep = 1; // milliseconds
    const int WarmUp = 2000; // frames

    /// <summary>Measures a step of a fight with enemies of one kind.</summary>
    public static void MeasureSteps()
    {
        FillHall();
        Measure.Each($"a step with {Enemies} enemies and {Shots} shots", Step, Refill, LongestStep, WarmUp);
    }

    /// <summary>Measures a picture of the same fight.</summary>
    public static void MeasurePictures()
    {
        FillHall();
        using var window = new MainWindow("Bench");
        using var screen = window.Offscreen();
        Measure.Each($"a picture of {Enemies} enemies and {Shots} shots", () => window.DrawTo(screen), () => { Refill(); Step(); }, warmUp: WarmUp, times: 200);
        Console.WriteLine($"  in {window.DrawCalls} draw calls; the program holds {Environment.WorkingSet / 1_000_000} MB");
    }

    /// <summary>Measures a fight with enemies of all kinds.</summary>
    public static void MeasureAllKinds()
    {
        var room = EnterEmptyHall();
        Template[] kinds = [.. Assets.LoadAll<Template>("Enemies").Where(it => it.Prototype.Get<UnitEnemy>()?.monsterRole == EnemyRole.Common)];
        for (int i = 0; i < Enemies; i++) room.AddEnemy(kinds[i % kinds.Length], room.GetRandomPoint());
        Measure.Each($"a step with {Enemies} of {kinds.Length} kinds and {Shots} shots", Step, Refill, LongestStep, WarmUp);
    }

    /// <summary>Measures a fight in which each enemy has many effects at once.</summary>
    public static void MeasureEffects()
    {
        var room = EnterHall();
        while (room.enemyList.Count < Enemies) room.AddEnemy(NewCultistRifle.Template, room.GetRandomPoint());
        foreach (var enemy in room.enemyList)
        {
            enemy.unitStatsManager.SetStatValue(UnitStat.HealthLimit, 1e6f);
            enemy.unitStatsManager.PushHealthToLimit();
            foreach (var type in new[] { DamageType.Fire, DamageType.Acid, DamageType.Electrical })
                enemy.SetEffect(new Damage(type, 0.5f) { duration = 1000, isPeriodic = true, effectAnimType = EffectAnimType.InitAndLoop }, default);
            enemy.SetEffect(new Stun { duration = 1000, value = 30 }, default);
            enemy.SetEffect(new Bleeding { duration = 1000, value = 0.5f, effectAnimType = EffectAnimType.InitAndLoop }, default);
            Step(); // so that the effects do not all act in the same frame
        }
        Measure.Each("the same, each enemy under five effects", Step, Refill, LongestStep, WarmUp);
    }

    /// <summary>Loads a large room of the catacombs with its usual enemies.</summary>
    static Room EnterHall()
    {
        ZoneManager.debugZone = "_EditorRoomTest";
        TestZones.room = "catacombs/hall_of_drawers";
        ZoneManager.isRoomTestScene = true;
        Scene.Load("Gameplay");
        while (GamePlayStateManager.Inst is not { isInitialize: true }) Step();
        return ZoneManager.instance!.actualRoom!;
    }

    static Room EnterEmptyHall()
    {
        var room = EnterHall();
        foreach (var enemy in room.enemyList.ToArray()) enemy.Object.Destroy();
        Step();
        Step();
        return room;
    }

    /// <summary>Fills the hall with enemies of one kind, who never die.</summary>
    static void FillHall()
    {
        var room = EnterEmptyHall();
        for (int i = 0; i < Enemies; i++) room.AddEnemy(NewCultistRifle.Template, room.GetRandomPoint()).enemyBaseStats = new(int.MaxValue, 2, 12);
    }

    /// <summary>Replaces shots that have ended, and heals the hero.</summary>
    static void Refill()
    {
        PlayerManager.instancePlayer!.playerStatsManager.ChangeHealthValue(100);
        for (int missing = Shots - Scene.All<Bullet>().Count; missing > 0; missing--)
            Bullet.Launch(Bullets.BulletOfEnemies, ZoneManager.instance!.actualRoom!.GetRandomPoint(), Rng.Real(0, 360)).Initialize(2, 6, []);
    }

    static void Step() => Scene.Step(Hands.Holding(new(400, 130)));
}
