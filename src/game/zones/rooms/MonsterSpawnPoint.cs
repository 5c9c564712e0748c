namespace LanternsBelow;

/// <summary>A place where a monster appears when the hero comes in for the first time: one of the zone's present list, or a certain one.</summary>
public sealed class MonsterSpawnPoint : Component
{
    const float MinDistance = 1.5f; // tiles from a hero who comes in

    public static readonly Template
        Any = Point("Spawn", EnemyType.AnyType), Melee = Point("SpawnMelee", EnemyType.Melee),
        Shooter = Point("SpawnShooter", EnemyType.Ranged | EnemyType.Mage),
        Later = new("SpawnPoints/SpawnLater", it => it.Add(new MonsterSpawnPoint { monsterType = EnemyType.AnyType, fromChapter = 3 }));

    public EnemyType monsterType;
    public EnemyRace monsterRace = EnemyRace.AnyRace;
    public EnemyRole monsterRole;
    public int fromChapter; // the chapter before which no enemy comes from here, so that the same room is easier in early chapters
    public ZoneMonstersList? company; // the list to choose from, if not the zone's present one
    public Template? specialEnemy; // the enemy whom a point of the type Special brings
    public UnitEnemy? myEnemy; // the enemy it has made

    static Template Point(string name, EnemyType type) => new("SpawnPoints/" + name, it => it.Add(new MonsterSpawnPoint { monsterType = type }));

    /// <summary>Replaces an enemy that a room file names by a spawn point for it. Bosses are not replaced, since a scene may prepare their entrance.</summary>
    public static RoomObject ToSpawnPoint(RoomObject it)
    {
        var enemy = it.template;
        if (enemy.Prototype.Get<UnitEnemy>() is not { monsterRole: EnemyRole.Common }) return it;
        Template point = new("SpawnPoints/" + enemy.Name, made => made.Add(new MonsterSpawnPoint { monsterType = EnemyType.Special, specialEnemy = enemy }));
        return it with { template = point };
    }

    public void Spawn(Room room)
    {
        if (monsterType == EnemyType.Special)
        {
            if (specialEnemy != null) myEnemy = room.AddEnemy(specialEnemy, Position);
            return;
        }
        Object.Active = false;
        if (ZoneManager.instance?.zoneConfig.chapter < fromChapter) return;
        if ((company ?? ZoneGeneration.ZoneGenerator.Instance?.possibleEnemies) is not { } list) return;
        Template[] fitting = [.. list.zonePossibleMonsters.Where(Fits)];
        if (fitting.Length > 0) myEnemy = room.AddEnemy(fitting[Rng.Int(0, fitting.Length)], Position);
        else Log.Warning($"{Object.Name}. Подходящие монстры спавнпоинта не найдены в списке монстров зоны."); // no monster of the zone fits
    }

    /// <summary>Removes a monster that would appear on top of the hero who has just come in.</summary>
    public void InitializationCheck(Vector2 playerPosition)
    {
        if (myEnemy.Exists() && Vector2.Distance(Position, playerPosition) < MinDistance) myEnemy.DestroyDie();
    }

    /// <summary>Tells whether this point may bring an enemy. If an enemy has several races or types, the point has to allow all of them.</summary>
    public bool Fits(Template template)
    {
        var enemy = template.Prototype.Get<UnitEnemy>()!;
        bool isRaceAllowed = monsterRace.HasFlag(EnemyRace.AnyRace) || monsterRace.HasFlag(enemy.monsterRace);
        bool isTypeAllowed = monsterType.HasFlag(EnemyType.AnyType) || monsterType.HasFlag(enemy.monsterType);
        return enemy.monsterRole == monsterRole && isRaceAllowed && isTypeAllowed;
    }
}
