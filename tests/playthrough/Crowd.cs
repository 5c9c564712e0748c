using LanternsBelow;
using LanternsBelow.ZoneGeneration;

/// <summary>
/// Counts how often a hero who only stands there is hurt, by one enemy and by several, in each place of a room. More enemies must hurt him more often, and no place may be safe.
/// </summary>
static class Crowd
{
    /// <summary>Seconds that the hero stands in each place.</summary>
    const int Seconds = 60;

    /// <summary>The hurts in a minute that one ordinary enemy causes. If six cause fewer, the place is safe.</summary>
    const int Least = 30;

    /// <summary>Tiles between the hero and the enemies at the start.</summary>
    const float Away = 5;

    /// <summary>Degrees over which they are spread if the hero has his back to something.</summary>
    const float Front = 60;

    static readonly int[] sizes = [1, 3, 6];

    /// <summary>Places in the room "siege", and the keys that lead the hero as far into the corner as possible.</summary>
    static readonly (string Name, Vector2 At, Key[] Keys)[] places =
    [
        ("open", new(10, 6.5f), []),
        ("SW", new(1, 1), [Key.A, Key.S]), ("SE", new(19, 1), [Key.D, Key.S]), ("NW", new(1, 12), [Key.A, Key.W]), ("NE", new(19, 12), [Key.D, Key.W]),
        ("door above", new(10, 12), []), ("door below", new(10, 1.1f), []), ("door beside", new(0.9f, 6.5f), []), // not at the door itself, since a locked one hurts
        ("cupboard", new(15, 5), [Key.W]), ("slab", new(5, 7.5f), [Key.S]),
    ];

    public static int Run(Plan plan)
    {
        List<string> errors = [];
        Console.WriteLine($"hurts a minute by {string.Join(", ", sizes)}: {string.Join(" | ", places.Select(it => it.Name))}");
        foreach (var group in Groups(plan.Crowd!))
        {
            List<string> safe = [];
            Console.Write($"{group.name,-28}");
            foreach (var (name, at, keys) in places)
            {
                double[] hurts = [.. sizes.Select(size => Enumerable.Range(plan.Seed, plan.Tries).Average(seed => Count(group, size, at, keys, seed)))];
                if (hurts[^1] < Least) safe.Add(name);
                Console.Write(string.Concat(hurts.Select(it => $"{it,4:0}")) + " |");
            }
            Console.WriteLine(safe.Count > 0 ? " SAFE: " + string.Join(", ", safe) : "");
        }
        foreach (string error in errors.Distinct()) Console.WriteLine(error);
        return errors.Count == 0 ? 0 : 1;

        // plays a minute with so many enemies of a group, and returns how often the hero was hurt
        int Count(ZoneMonstersList group, int size, Vector2 at, Key[] keys, int seed)
        {
            Stage.Prepare(plan.Hero, seed, errors);
            TestZones.room = "test/siege";
            ZoneManager.isRoomTestScene = true;
            Stage.Enter("_EditorRoomTest");
            var (room, hero) = (ZoneManager.instance!.actualRoom!, PlayerManager.instancePlayer!);
            ZoneGenerator.Instance!.possibleEnemies = group;
            hero.Position = room.Position + at;
            for (int i = 0; i < 30; i++) Scene.Step(Hands.Holding(default, keys));
            var inwards = room.center - hero.Position;
            bool isOpen = inwards.Length() < 1;
            float first = isOpen ? 0 : AngleHelper.Vector2Angle(inwards) - Front / 2, step = (isOpen ? 360 : Front) / size;
            for (int i = 0; i < size; i++) room.AddRandomEnemy(MonsterSpawnPoint.Any, AngleHelper.GetPos(hero.Position, first + step * (i + 0.5f), Away));
            foreach (var enemy in room.enemyList) enemy.alwaysSeePlayer = true;
            int hurts = 0;
            var stats = hero.playerStatsManager;
            stats.AddStatValue(UnitStat.HealthLimit, 1000); // else six blows in one frame would kill the hero
            stats.OnGetDamage += () => hurts++;
            for (int i = 0; i < 60 * Seconds; i++)
            {
                float mind = stats.mind.Value;
                Scene.Step(default);
                if (stats.mind.Value < mind - 0.5f) hurts++;
                stats.ChangeHealthValue(1000);
                stats.ChangeMindValue(100);
            }
            return hurts;
        }
    }

    /// <summary>Finds the enemies: a kind, a list of those who live together, or all lists, or all kinds.</summary>
    static IEnumerable<ZoneMonstersList> Groups(string names)
    {
        var lists = (from zone in Assets.LoadAll<ZoneConfig>("Zones") from list in zone.zonePossibleMonsters where list.name != "Test" select list)
            .DistinctBy(it => string.Join(' ', it.zonePossibleMonsters.Select(kind => kind.Name))).ToArray();
        if (names == "lists") return lists;
        if (names == "kinds")
            return from kind in lists.SelectMany(it => it.zonePossibleMonsters).Distinct() orderby kind.Name select new ZoneMonstersList(kind.Name, kind);
        return names.Split(',').SelectMany(Find);

        IEnumerable<ZoneMonstersList> Find(string name)
        {
            var found = Array.FindAll(lists, it => it.name == name);
            if (found.Length > 0) return found;
            return [new(name, Assets.Load<Template>("Enemies/" + name) ?? throw new ArgumentException("no enemy is called " + name))];
        }
    }
}
