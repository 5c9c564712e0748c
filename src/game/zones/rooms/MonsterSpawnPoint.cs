namespace LanternsBelow;

/// <summary>A place where an enemy appears when the hero comes in for the first time: a certain one, or any that lives in the zone and fits.</summary>
public sealed class MonsterSpawnPoint : Component
{
    const float MinDistance = 1.5f; // tiles: an enemy that appears nearer to the hero is removed

    /// <summary>Points for any enemy of the zone, for one with a certain kind of attack, and for one that is there only in later chapters.</summary>
    public static readonly Template
        Any = Point("Spawn", EnemyType.AnyType), Melee = Point("SpawnMelee", EnemyType.Melee),
        Shooter = Point("SpawnShooter", EnemyType.Ranged | EnemyType.Mage),
        Later = new("SpawnPoints/SpawnLater", it => it.Add(new MonsterSpawnPoint { monsterType = EnemyType.AnyType, fromChapter = 3 }));

    // which enemies may appear here
    public EnemyType monsterType; // Special for a certain enemy
    public Template? specialEnemy; // that enemy
    public EnemyRace monsterRace = EnemyRace.AnyRace;
    public EnemyRole monsterRole;
    public ZoneMonstersList? company; // the list to choose from; null for the one that was drawn for the zone
    public int fromChapter; // the first chapter in which an enemy appears here, so that the room is easier before

    public UnitEnemy? myEnemy; // the enemy that has appeared here

    static Template Point(string name, EnemyType type) => new("SpawnPoints/" + name, it => it.Add(new MonsterSpawnPoint { monsterType = type }));

    /// <summary>
    /// Replaces a common enemy that a room file names by a spawn point for it, so that it appears only when the hero comes. Bosses are not replaced, since a
    /// scene may prepare their entrance.
    /// </summary>
    public static RoomObject ToSpawnPoint(RoomObject named)
    {
        var enemy = named.template;
        bool isCommonEnemy = enemy.Prototype.Get<UnitEnemy>() is { monsterRole: EnemyRole.Common };
        if (!isCommonEnemy) return named;
        Template point = new("SpawnPoints/" + enemy.Name, it => it.Add(new MonsterSpawnPoint { monsterType = EnemyType.Special, specialEnemy = enemy }));
        return named with { template = point };
    }

    /// <summary>Lets an enemy appear. The point is switched off, as it is used up.</summary>
    public void Spawn(Room room)
    {
        if (monsterType == EnemyType.Special)
        {
            if (specialEnemy != null) myEnemy = room.AddEnemy(specialEnemy, Position);
            return; // still on: ZoneManager looks whether this enemy stands too near to the hero, and then switches the point off
        }
        Object.Active = false;
        if (ZoneManager.instance?.zoneConfig.chapter < fromChapter) return;
        if ((company ?? ZoneGeneration.ZoneGenerator.Instance?.possibleEnemies) is not { } list) return;
        Template[] fitting = [.. list.zonePossibleMonsters.Where(Fits)];
        if (fitting.Length > 0) myEnemy = room.AddEnemy(fitting[Rng.Int(0, fitting.Length)], Position);
        else Log.Warning($"{Object.Name}. Подходящие монстры спавнпоинта не найдены в списке монстров зоны."); // "No fitting monsters in the zone's list"
    }

    /// <summary>Removes the enemy if it stands on top of the hero, who has just come in.</summary>
    public void InitializationCheck(Vector2 playerPosition)
    {
        if (myEnemy.Exists() && Vector2.Distance(Position, playerPosition) < MinDistance) myEnemy.DestroyDie();
    }

    /// <summary>Tells whether an enemy may appear here. If it has several races or types, the point has to allow all of them.</summary>
    public bool Fits(Template template)
    {
        var enemy = template.Prototype.Get<UnitEnemy>()!;
        bool isRaceAllowed = monsterRace.HasFlag(EnemyRace.AnyRace) || monsterRace.HasFlag(enemy.monsterRace);
        bool isTypeAllowed = monsterType.HasFlag(EnemyType.AnyType) || monsterType.HasFlag(enemy.monsterType);
        return enemy.monsterRole == monsterRole && isRaceAllowed && isTypeAllowed;
    }
}
