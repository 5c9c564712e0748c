using LanternsBelow;
using LanternsBelow.ZoneGeneration;

/// <summary>
/// Counts how often a hero who only stands there is hurt, by one enemy and by several, in each place of a room. More enemies must hurt him more often, and no place may be safe.
/// </summary>
static class Crowd
{
    const int Seconds = 60; // for which the hero stands in each place
    const int LeastHurts = 30; // in a minute, as one ordinary enemy causes; if the largest group causes fewer, the place is safe
    const float StartDistance = 5; // tiles between the hero and the enemies
    const float Front = 60; // degrees over which they are spread if the hero has his back to something

    static readonly int[] groupSizes = [1, 3, 6];

    /// <summary>Places in the room "siege", and the keys that lead the hero as far into the corner as possible.</summary>
    static readonly (string Name, Vector2 At, Key[] Keys)[] places =
    [
        ("open", new(10, 6.5f), []),
        ("SW", new(1, 1), [Key.A, Key.S]), ("SE", new(19, 1), [Key.D, Key.S]), ("NW", new(1, 12), [Key.A, Key.W]), ("NE", new(19, 12), [Key.D, Key.W]),
        ("door above", new(10, 12), []), ("door below", new(10, 1.1f), []), ("door beside", new(0.9f, 6.5f), []), // not at the door itself, since a locked one hurts
        ("cupboard", new(15, 5), [Key.W]), ("slab", new(5, 7.5f), [Key.S]),
    ];

    public static int Run(Options options)
    {
        List<string> errors = [];
        Console.WriteLine($"hurts a minute by {string.Join(", ", groupSizes)}: {string.Join(" | ", places.Select(it => it.Name))}");
        foreach (var kinds in FindEnemies(options.Crowd!))
        {
            List<string> safePlaces = [];
            Console.Write($"{kinds.name,-28}");
            foreach (var (name, at, keys) in places)
            {
                double[] hurts = [.. groupSizes.Select(size => Enumerable.Range(options.Seed, options.Tries).Average(seed =>
                {
                    Setup.Reset(options.Hero, seed, errors);
                    return CountHurts(kinds, size, at, keys);
                }))];
                if (hurts[^1] < LeastHurts) safePlaces.Add(name);
                Console.Write(string.Concat(hurts.Select(it => $"{it,4:0}")) + " |");
            }
            Console.WriteLine(safePlaces.Count > 0 ? " SAFE: " + string.Join(", ", safePlaces) : "");
        }
        return Setup.Report(errors);
    }

    /// <summary>Finds the enemies: a kind, a list of those who live together, or all lists, or all kinds.</summary>
    static IEnumerable<ZoneMonstersList> FindEnemies(string names)
    {
        var lists = Assets.LoadAll<ZoneConfig>("Zones").SelectMany(it => it.zonePossibleMonsters).Where(it => it.name != "Test")
            .DistinctBy(it => string.Join(' ', it.zonePossibleMonsters.Select(kind => kind.Name))).ToArray();
        return names switch
        {
            "lists" => lists,
            "kinds" => lists.SelectMany(it => it.zonePossibleMonsters).Distinct().OrderBy(it => it.Name).Select(it => new ZoneMonstersList(it.Name, it)),
            _ => names.Split(',').SelectMany(Find),
        };

        IEnumerable<ZoneMonstersList> Find(string name)
        {
            var found = Array.FindAll(lists, it => it.name == name);
            if (found.Length > 0) return found;
            return [new(name, Assets.Load<Template>("Enemies/" + name) ?? throw new ArgumentException("no enemy is called " + name))];
        }
    }

    /// <summary>Plays a minute with so many enemies around the hero, and returns how often he was hurt.</summary>
    static int CountHurts(ZoneMonstersList kinds, int size, Vector2 at, Key[] keys)
    {
        Setup.EnterRoom("test/siege", isTrial: true);
        ZoneGenerator.Instance!.possibleEnemies = kinds;
        var (room, hero) = (ZoneManager.instance!.actualRoom!, PlayerManager.instancePlayer!);
        hero.Position = room.Position + at;
        for (int i = 0; i < 30; i++) Scene.Step(Hands.Holding(default, keys));
        Surround(hero, room, size);

        int hurts = 0;
        var stats = hero.playerStatsManager;
        stats.AddStatValue(UnitStat.HealthLimit, 1000); // else six blows in one frame would kill the hero
        stats.OnGetDamage += () => hurts++;
        for (int i = 0; i < 60 * Seconds; i++)
        {
            float mind = stats.mind.Value;
            Scene.Step(default);
            if (stats.mind.Value < mind - 0.5f) hurts++; // the mind also falls by itself, but slower
            stats.ChangeHealthValue(1000);
            stats.ChangeMindValue(100);
        }
        return hurts;
    }

    /// <summary>Puts enemies all around the hero, or before him if he has his back to something.</summary>
    static void Surround(UnitPlayer hero, Room room, int size)
    {
        var inwards = room.center - hero.Position;
        bool isInTheOpen = inwards.Length() < 1;
        float firstAngle = isInTheOpen ? 0 : AngleHelper.Vector2Angle(inwards) - Front / 2;
        float angleOfEach = (isInTheOpen ? 360 : Front) / size;
        for (int i = 0; i < size; i++)
            room.AddRandomEnemy(MonsterSpawnPoint.Any, AngleHelper.GetPos(hero.Position, firstAngle + angleOfEach * (i + 0.5f), StartDistance));
        foreach (var enemy in room.enemyList) enemy.alwaysSeePlayer = true;
    }
}
