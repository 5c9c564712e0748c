using Engine.Desktop;
using LanternsBelow;

/// <summary>Fights with more enemies and shots than any room of the game holds.</summary>
static class Fights
{
    const int Enemies = 200, Shots = 300;

    /// <summary>Measures a step or a picture of a fight with enemies of one kind.</summary>
    public static void Packed(bool isDrawn)
    {
        var room = EnterEmptyHall();
        for (int i = 0; i < Enemies; i++) room.AddEnemy(NewCultistRifle.Template, room.GetRandomPoint()).enemyBaseStats = new(int.MaxValue, 2, 12);
        if (!isDrawn)
        {
            Measure.Each($"a step with {Enemies} enemies and {Shots} shots", () => Steps(1), Refill, limit: 1, warmUp: 2000);
            return;
        }
        using var window = new MainWindow("Bench");
        using var screen = window.Offscreen();
        Measure.Each($"a picture of {Enemies} enemies and {Shots} shots", () => window.DrawTo(screen), () => { Refill(); Steps(1); }, warmUp: 2000, times: 200);
        Console.WriteLine($"  in {window.DrawCalls} draw calls; the program holds {Environment.WorkingSet / 1_000_000} MB");
    }

    /// <summary>Measures a fight with enemies of all kinds.</summary>
    public static void Mixed()
    {
        var room = EnterEmptyHall();
        Template[] kinds = [.. Assets.LoadAll<Template>("Enemies").Where(it => it.Prototype.Get<UnitEnemy>()?.monsterRole == EnemyRole.Common)];
        for (int i = 0; i < Enemies; i++) room.AddEnemy(kinds[i % kinds.Length], room.GetRandomPoint());
        Measure.Each($"a step with {Enemies} of {kinds.Length} kinds and {Shots} shots", () => Steps(1), Refill, limit: 1, warmUp: 2000);
    }

    /// <summary>Replaces shots that have ended, and heals the hero.</summary>
    static void Refill()
    {
        PlayerManager.instancePlayer!.playerStatsManager.ChangeHealthValue(100);
        for (int missing = Shots - Scene.All<Bullet>().Count; missing > 0; missing--)
            Bullet.Launch(Bullets.BulletOfEnemies, ZoneManager.instance!.actualRoom!.GetRandomPoint(), Rng.Real(0, 360)).Initialize(2, 6, []);
    }

    /// <summary>Measures a fight in which each unit has all effects at once.</summary>
    public static void Burning()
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
            Steps(1); // so that the effects do not all act in the same frame
        }
        Measure.Each("the same, each enemy under five effects", () => Steps(1), Refill, limit: 1, warmUp: 2000);
    }

    /// <summary>Loads a large room of the catacombs with its usual enemies.</summary>
    static Room EnterHall()
    {
        ZoneManager.debugZone = "_EditorRoomTest";
        TestZones.room = "catacombs/hall_of_drawers";
        ZoneManager.isRoomTestScene = true;
        Scene.Load("Gameplay");
        while (GamePlayStateManager.Inst is not { isInitialize: true }) Steps(1);
        return ZoneManager.instance!.actualRoom!;
    }

    static Room EnterEmptyHall()
    {
        var room = EnterHall();
        foreach (var enemy in room.enemyList.ToArray()) enemy.Object.Destroy();
        Steps(2);
        return room;
    }

    static void Steps(int count)
    {
        for (int i = 0; i < count; i++) Scene.Step(Hands.Holding(new(400, 130)));
    }
}
