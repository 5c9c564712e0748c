namespace LanternsBelow;

/// <summary>A thing that makes a fight hard enough, perhaps because somebody comes out of it: in such a room nobody else needs to knock.</summary>
public interface ITrouble;

/// <summary>
/// Lets more enemies come, since the noise was heard next door. Once the first have fallen, somebody knocks, and they come in by the doors that are
/// furthest from the hero, so behind whoever backs away. Until then the fight is not over.
/// </summary>
public sealed class SecondWave : Component
{
    const int Fewest = 4, Chance = 90;
    const float Warning = 1.4f, DistanceApart = 0.9f;

    /// <summary>The point at which a newcomer appears: whoever can walk.</summary>
    static readonly Template newcomer = new("SpawnPoints/Newcomer",
        it => it.Add(new MonsterSpawnPoint { monsterType = EnemyType.Melee | EnemyType.Ranged | EnemyType.Mage | EnemyType.Flying }));

    readonly List<Vector2> places = [];
    Room room = null!;
    int before, amount;
    float time;

    public bool isComing => room.enemyList.Count < before;

    /// <summary>Gets a second wave ready, only where there is nothing but the fight.</summary>
    public static SecondWave? Expect(Room room)
    {
        if (ZoneManager.instance is not { zoneConfig: { chapter: > 0 and var chapter, moreLatecomers: var more } }) return null;
        if (room.roomType != RoomType.Common || room.enemyList.Count + more < Fewest || room.enemyList.Exists(it => it.monsterRole != EnemyRole.Common)) return null;
        if (room.Object.AllBelow<IBlockerDoor>().Count > 0 || room.Object.AllBelow<ITrouble>().Count > 0 || !RandomHelper.Dice(Chance)) return null;
        return room.Object.Add(new SecondWave { room = room, amount = Rng.Int(0, 2) + more + (chapter switch { 1 or 2 => 2, 3 => 3, _ => 5 }) });
    }

    protected override void FirstFrame() => before = room.enemyList.Count; // whoever stood at the hero's door is gone by now

    protected override void Frame()
    {
        if (!isComing) return;
        if (places.Count == 0) Knock();
        time += Time.Delta;
        if (time < Warning) return;
        before = 0; // nobody waits for them any more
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
            places.Add(door.GetPlayerPosition() + i / 2 * DistanceApart * new Vector2(inwards.Y, inwards.X));
            Blast.Show(Blast.Dust, places[i]);
            if (i < 2) SoundManager.PlayAt("effects/knocking", places[i]);
        }
    }
}
