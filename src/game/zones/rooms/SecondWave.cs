namespace LanternsBelow;

/// <summary>A thing that makes a fight harder, perhaps because an enemy comes out of it. Its room gets no second wave.</summary>
public interface ITrouble;

/// <summary>
/// Brings a second wave of enemies, from another list of the zone, so that fights differ. When half of the first are dead, they knock at the two doors furthest
/// from the hero and come in there, never close to him; if they are many, in two groups. The doors stay shut until all have come.
/// </summary>
public sealed class SecondWave : Component, IBlockerDoor
{
    const int Fewest = 4; // enemies that the first wave needs
    const int Chance = 90; // percent
    const int MostAtOnce = 6; // newcomers
    const float WarningTime = 1.4f; // seconds between the knock and their coming
    const float DistanceApart = 0.9f; // tiles between two newcomers
    const float BesideHero = 4.5f; // tiles from the hero to a door that nobody comes by
    const float HearingDistance = 7; // tiles from the hero to the sound of a knock, at most

    /// <summary>The point at which a newcomer appears: any enemy that can move.</summary>
    static readonly Template newcomer = new("SpawnPoints/Newcomer",
        it => it.Add(new MonsterSpawnPoint { monsterType = EnemyType.Melee | EnemyType.Ranged | EnemyType.Mage | EnemyType.Flying }));

    Room room = null!;
    ZoneMonstersList? neighbours; // the list that they are chosen from
    int presentWave; // how many enemies there were when the last ones had come
    int remaining; // enemies that are still to come
    readonly List<Door> doors = []; // those at which the next ones knock; none before that
    float sinceKnock; // seconds

    /// <summary>Whether the next enemies are on their way. Until they are here, the doors stay shut.</summary>
    public bool isBlocked => presentWave > 0 && remaining > 0 && room.enemyList.Count <= presentWave / 2;

    int NextCount => remaining > MostAtOnce ? (remaining + 1) / 2 : remaining; // how many come next: all that are left, or half of them if they are many

    static Vector2 Hero => PlayerManager.instancePlayer!.Position;

    /// <summary>Prepares a second wave, but only in rooms where nothing else makes the fight harder.</summary>
    public static void Expect(Room room)
    {
        if (ZoneManager.instance?.zoneConfig is not { chapter: > 0 } zone) return;
        int more = zone.moreLatecomers;
        bool isCommonFight = room.roomType == RoomType.Common && room.enemyList.Count + more >= Fewest
            && room.enemyList.TrueForAll(it => it.monsterRole == EnemyRole.Common);
        bool isHardAnyway = room.Object.AllBelow<IBlockerDoor>().Count > 0 || room.Object.AllBelow<ITrouble>().Count > 0;
        if (!isCommonFight || isHardAnyway || !RandomHelper.Dice(Chance)) return;
        room.Object.Add(new SecondWave
        {
            room = room, neighbours = FindNeighbours(), remaining = Rng.Int(0, 2) + more + (zone.chapter switch { 1 or 2 => 2, 3 => 3, _ => 5 }),
        });
    }

    /// <summary>PERF: the same list in the whole zone, or the pictures of all lists would be read.</summary>
    static ZoneMonstersList? FindNeighbours()
    {
        var lists = ZoneManager.instance!.zoneConfig.zonePossibleMonsters;
        return lists.Length > 1 ? lists[(Array.IndexOf(lists, ZoneGeneration.ZoneGenerator.Instance!.possibleEnemies) + 1) % lists.Length] : null;
    }

    protected override void FirstFrame()
    {
        presentWave = room.enemyList.Count; // enemies that stood at the hero's door are removed by now
        if (neighbours != null) StartRoutine(Preload(neighbours.zonePossibleMonsters));
    }

    /// <summary>PERF: reads the pictures of one kind a frame, while the first wave is fought.</summary>
    static IEnumerator<Wait> Preload(Template[] kinds)
    {
        foreach (var it in kinds)
        {
            it.Preload();
            yield return Wait.Frame;
        }
    }

    protected override void Frame()
    {
        if (!isBlocked) return;
        if (doors.Count == 0) Knock();
        sinceKnock += Time.Delta;
        if (sinceKnock >= WarningTime) ComeIn();
    }

    void Knock()
    {
        sinceKnock = 0;
        doors.AddRange(ByDistance().Take(2));
        for (int i = 0; i < NextCount; i++) Blast.Show(Blast.Dust, PlaceOf(i, doors[i % doors.Count]));
        foreach (var door in doors) SoundManager.PlayAt("effects/door_call", HeardFrom(door));
    }

    /// <summary>The place from which the knock sounds: towards the door, but within earshot of the hero.</summary>
    static Vector2 HeardFrom(Door door)
    {
        var way = door.GetPlayerPosition() - Hero;
        return Hero + way * Math.Min(1, HearingDistance / Math.Max(way.Length(), 0.1f));
    }

    void ComeIn()
    {
        var furthest = ByDistance()[0];
        int due = NextCount;
        for (int number = 0, places = due; places > 0; number++)
        {
            var door = doors[number % doors.Count];
            if (Vector2.Distance(door.GetPlayerPosition(), Hero) < BesideHero) door = furthest;
            var point = newcomer.Instantiate<MonsterSpawnPoint>(PlaceOf(number, door), parent: room.enemiesContainer);
            point.company = neighbours;
            point.Spawn(room);
            bool isBrute = point.myEnemy?.body is { Mass: > 1 };
            places -= isBrute ? 2 : 1; // a brute comes instead of two others
        }
        remaining -= due;
        presentWave = room.enemyList.Count;
        doors.Clear();
        room.CheckComplete();
    }

    /// <summary>The doors by which enemies can come, the one furthest from the hero first.</summary>
    Door[] ByDistance() =>
        [.. room.allDoors.Where(it => it.connectedDoor != null && !it.IsSecret()).OrderByDescending(it => Vector2.Distance(it.GetPlayerPosition(), Hero))];

    /// <summary>Finds a newcomer's place, in two rows along the wall, since all may have to come by the same door.</summary>
    static Vector2 PlaceOf(int number, Door door)
    {
        var inwards = AngleHelper.Direction2Vector(door.GetPlayerDirection());
        return NavMapManager.Instance!.roomBoundsOnly.Pull(door.GetPlayerPosition()
            + DistanceApart * (number / 2 * new Vector2(inwards.Y, inwards.X) + number % 2 * inwards));
    }
}
