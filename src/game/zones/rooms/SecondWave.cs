namespace LanternsBelow;

/// <summary>
/// The noise was heard next door. Once half of a room has fallen, somebody knocks, and more come in by the doors that are furthest from the hero, so behind whoever backs
/// away. Until then the fight is not over.
/// </summary>
public sealed class SecondWave : Component
{
    const int Fewest = 4;
    const float Warning = 1.4f, Beside = 0.9f;

    /// <summary>For each chapter: in how many of a hundred rooms, and how many of them.</summary>
    static readonly (int Chance, int Amount)[] chapters = [(0, 0), (50, 2), (55, 2), (60, 2), (65, 3)];

    /// <summary>Whoever can walk.</summary>
    static readonly Template newcomer = new("SpawnPoints/Newcomer",
        it => it.Add(new MonsterSpawnPoint { monsterType = EnemyType.Melee | EnemyType.Ranged | EnemyType.Mage | EnemyType.Flying }));

    readonly List<Vector2> places = [];
    Room room = null!;
    int half, amount;
    float time;

    public bool isComing => room.enemyList.Count <= half;

    /// <summary>Only where there is nothing but the fight.</summary>
    public static SecondWave? Expect(Room room)
    {
        if (ZoneManager.instance is not { zoneConfig.chapter: > 0 and var chapter } || room.roomType != RoomType.Common || room.enemyList.Count < Fewest) return null;
        if (room.enemyList.Exists(it => it.monsterRole != EnemyRole.Common) || room.Object.AllBelow<IBlockerDoor>().Count > 0) return null;
        if (!RandomHelper.Dice(chapters[chapter].Chance)) return null;
        return room.Object.Add(new SecondWave { room = room, half = room.enemyList.Count / 2, amount = chapters[chapter].Amount });
    }

    protected override void Frame()
    {
        if (!isComing) return;
        if (places.Count == 0) Knock();
        time += Time.Delta;
        if (time < Warning) return;
        half = -1; // nobody waits for them any more
        foreach (var place in places) newcomer.Instantiate<MonsterSpawnPoint>(place, parent: room.enemiesContainer).Spawn(room);
        room.CheckComplete();
    }

    void Knock()
    {
        var hero = PlayerManager.instancePlayer!.Position;
        Door[] doors = [.. room.allDoors.Where(it => it.connectedDoor != null).OrderByDescending(it => Vector2.Distance(it.GetPlayerPosition(), hero))];
        for (int i = 0; i < amount; i++)
        {
            var door = doors[i % Math.Min(2, doors.Length)];
            var inwards = AngleHelper.Direction2Vector(door.GetPlayerDirection());
            places.Add(door.GetPlayerPosition() + i / 2 * Beside * new Vector2(inwards.Y, inwards.X));
            Blast.Show(Hazards.Dust, places[i]);
            if (i < 2) SoundManager.PlayAt(AudioClip.LoadTakes("effects/knocking"), places[i]);
        }
    }
}
