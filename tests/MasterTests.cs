using System.Reflection;
using LanternsBelow;

/// <summary>The masters of last rooms, in a plain arena.</summary>
public sealed class MasterTests : FreshWorld
{
    static readonly Vector2[] Around = [new(1, 0), new(1, 1), new(0, 1), new(-1, 1), new(-1, 0), new(-1, -1), new(0, -1), new(1, -1)];

    static Room Room => ZoneManager.instance!.actualRoom!;
    static UnitPlayer Hero => PlayerManager.instancePlayer!;

    static IEnumerable<string> Masters() =>
        from type in typeof(Scenes).Assembly.GetTypes()
        where type.IsSubclassOf(typeof(UnitEnemy)) && !type.ContainsGenericParameters
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.DeclaredOnly)
        where field.FieldType == typeof(Template)
        let template = (Template)field.GetValue(null)!
        where template.Path.StartsWith("Enemies/", StringComparison.Ordinal) && template.Prototype.Get<Foresight>() != null && template.Prototype.Get<BossShoggoth>() == null
        select template.Path;

    static T Meet<T>(string template, Vector2? at = null) where T : UnitEnemy
    {
        TestZones.room = "test/arena";
        Play();
        var master = (T)Room.AddEnemy(Assets.Load<Template>(template)!, at ?? Room.center + new Vector2(3, 0));
        (master as StarSpawnBoss)?.DebugActivate();
        return master;
    }

    static void Hurt(UnitEnemy master, float share)
    {
        master.unitStatsManager.AddStatValue(UnitStat.Health, -share * master.unitStatsManager.healthLimit.Value);
        master.DamageCombiner();
        Steps(2);
    }

    static Key[] Keys(Vector2 way) =>
        [.. way.X > 0 ? [Key.D] : way.X < 0 ? [Key.A] : Array.Empty<Key>(), .. way.Y > 0 ? [Key.W] : way.Y < 0 ? [Key.S] : Array.Empty<Key>()];

    /// <summary>Away from the master, and never into a corner.</summary>
    static Vector2 Flee(UnitEnemy master) => Around.MaxBy(way =>
    {
        var place = Hero.Position + 1.5f * way.Normalized();
        return NavMapManager.Instance!.allObstaclesMap.IsFree(Hero.Position, place) ? Vector2.Distance(place, master.Position) - 0.35f * Vector2.Distance(place, Room.center) : -100;
    });

    /// <summary>There is no place and no habit that makes a fight with a master a matter of patience.</summary>
    [Test, Combinatorial]
    public void NobodyIsSafeWho([Values("stands still", "runs in circles", "keeps away")] string habit, [ValueSource(nameof(Masters))] string template)
    {
        var master = Meet<UnitEnemy>(template);
        Hero.Position = Room.center - new Vector2(habit == "stands still" ? 2 : 0, 3);
        int hits = 0;
        Hero.playerStatsManager.OnGetDamage += () => hits++;
        float mind = Hero.playerStatsManager.mind.Value;
        Vector2 way = default;
        for (int i = 0; i < 3600; i++)
        {
            if (habit == "runs in circles") way = Around[i / 30 % 8];
            if (habit == "keeps away" && i % 20 == 0) way = Flee(master); // nobody is quicker
            Steps(1, Hands.Holding(default, Keys(way)));
            Hero.playerStatsManager.ChangeHealthValue(100);
            if (Hero.playerStatsManager.mind.Value >= mind - 0.5f) continue;
            hits++;
            Hero.playerStatsManager.ChangeMindValue(100);
        }
        Assert.That(hits, Is.GreaterThan(1), "hits in a minute");
    }
}
