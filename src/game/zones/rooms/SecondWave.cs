namespace LanternsBelow;

/// <summary>A thing that makes a fight harder, perhaps because an enemy comes out of it. Its room gets no second wave.</summary>
public interface ITrouble;

/// <summary>
/// Brings a second wave of enemies, from another list of the zone, so that fights differ. When half of the first wave are dead, the newcomers knock at the two
/// doors furthest from the hero, and come in there a moment later. If they are many, they come in two groups. The doors stay shut until all have come.
/// </summary>
public sealed class SecondWave : Component, IBlockerDoor
{
    const int Fewest = 4; // enemies that the first wave must have for a second one
    const int Chance = 90; // percent, that there is a second one then
    const int MostAtOnce = 6; // newcomers in one group
    const float WarningTime = 1.4f; // seconds between the knock and their coming
    const float DistanceApart = 0.9f; // tiles between two newcomers
    const float BesideHero = 4.5f; // tiles: nobody comes in by a door that is nearer to the hero
    const float HearingDistance = 7; // tiles: the knock is never heard from further away

    /// <summary>The point at which a newcomer appears: for any enemy that can move.</summary>
    static readonly Template newcomer = new("SpawnPoints/Newcomer",
        it => it.Add(new MonsterSpawnPoint { monsterType = EnemyType.Melee | EnemyType.Ranged | EnemyType.Mage | EnemyType.Flying }));

    Room room = null!;
    ZoneMonstersList? neighbours; // the list from which the newcomers are chosen; null for that of the first wave
    int presentWave; // how many enemies there were at the beginning, or when the last group had come
    int remaining; // newcomers that are still to come
    readonly List<Door> doors = []; // those at which the next group has knocked; empty before that
    float sinceKnock; // seconds

    /// <summary>Whether the next group is on its way: half of those who were here are dead. Until it has come, the doors stay shut.</summary>
    public bool isBlocked => presentWave > 0 && remaining > 0 && room.enemyList.Count <= presentWave / 2;

    /// <summary>How many come next: all that are left, or half of them if they are many.</summary>
    int NextCount => remaining > MostAtOnce ? (remaining + 1) / 2 : remaining;

    static Vector2 Hero => PlayerManager.instancePlayer!.Position;

    /// <summary>Prepares a second wave, but only in rooms where nothing else makes the fight harder.</summary>
    public static void Expect(Room room)
    {
        if (ZoneManager.instance?.zoneConfig is not { chapter: > 0 } zone) return; // none in a prologue
        bool isLargeEnough = room.enemyList.Count + zone.moreLatecomers >= Fewest;
        bool isCommonFight = room.roomType == RoomType.Common && room.enemyList.TrueForAll(it => it.monsterRole == EnemyRole.Common);
        bool isHardAnyway = room.Object.AllBelow<IBlockerDoor>().Count > 0 || room.Object.AllBelow<ITrouble>().Count > 0;
        if (!isLargeEnough || !isCommonFight || isHardAnyway || !RandomHelper.Dice(Chance)) return;
        int usualCount = zone.chapter switch
        {
            1 or 2 => 2,
            3 => 3,
            _ => 5,
        };
        int oneMoreOrNone = Rng.Int(0, 2);
        room.Object.Add(new SecondWave { room = room, neighbours = FindNeighbours(), remaining = usualCount + oneMoreOrNone + zone.moreLatecomers });
    }

    /// <summary>Finds the list after the one that was drawn for the zone. PERF: it is the same in all rooms, so pictures of no other list are read.</summary>
    static ZoneMonstersList? FindNeighbours()
    {
        var lists = ZoneManager.instance!.zoneConfig.zonePossibleMonsters;
        if (lists.Length < 2) return null;
        int drawn = Array.IndexOf(lists, ZoneGeneration.ZoneGenerator.Instance!.possibleEnemies);
        return lists[(drawn + 1) % lists.Length];
    }

    protected override void FirstFrame()
    {
        presentWave = room.enemyList.Count; // only now: enemies that stood on top of the hero have been removed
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

    /// <summary>Warns the hero: by a knock at each door, and by dust where newcomers will appear.</summary>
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
        var furthestDoor = ByDistance()[0];
        int count = NextCount;
        int stillToCome = count;
        for (int number = 0; stillToCome > 0; number++)
        {
            var door = doors[number % doors.Count];
            bool isHeroThere = Vector2.Distance(door.GetPlayerPosition(), Hero) < BesideHero;
            if (isHeroThere) door = furthestDoor;
            var point = newcomer.Instantiate<MonsterSpawnPoint>(PlaceOf(number, door), parent: room.enemiesContainer);
            point.company = neighbours;
            point.Spawn(room);
            bool isHeavy = point.myEnemy?.body is { Mass: > 1 };
            stillToCome -= isHeavy ? 2 : 1; // a heavy enemy comes instead of two others
        }
        remaining -= count;
        presentWave = room.enemyList.Count;
        doors.Clear();
        room.CheckComplete();
    }

    /// <summary>The doors by which enemies can come, the one furthest from the hero first.</summary>
    Door[] ByDistance() =>
        [.. room.allDoors.Where(it => it.connectedDoor != null && !it.IsSecret()).OrderByDescending(it => Vector2.Distance(it.GetPlayerPosition(), Hero))];

    /// <summary>Finds the place of a newcomer at a door. All may have to come by the same one, so they stand in two rows along the wall.</summary>
    /// <param name="number">his number in the group, from 0</param>
    static Vector2 PlaceOf(int number, Door door)
    {
        var inwards = AngleHelper.Direction2Vector(door.GetPlayerDirection());
        Vector2 alongWall = new(inwards.Y, inwards.X);
        int row = number % 2, placeInRow = number / 2;
        var place = door.GetPlayerPosition() + DistanceApart * (placeInRow * alongWall + row * inwards);
        return NavMapManager.Instance!.roomBoundsOnly.Pull(place); // onto the floor, if it is in a wall
    }
}
