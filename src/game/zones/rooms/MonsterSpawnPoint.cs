namespace LanternsBelow;

/// <summary>A place where a monster of the zone's present list appears when the hero comes in for the first time.</summary>
public sealed class MonsterSpawnPoint : Component
{
    const float MinDistance = 1.5f;

    public static readonly Template
        Any = Point("Spawn", EnemyType.AnyType), Melee = Point("SpawnMelee", EnemyType.Melee),
        Shooter = Point("SpawnShooter", EnemyType.Ranged | EnemyType.Mage), Flying = Point("SpawnFlying", EnemyType.Flying);

    public EnemyType monsterType;
    public EnemyRace monsterRace = EnemyRace.AnyRace;
    public EnemyRole monsterRole;

    /// <summary>The enemy it has made.</summary>
    public UnitEnemy? myEnemy;

    static Template Point(string name, EnemyType type) => new("SpawnPoints/" + name, it => it.Add(new MonsterSpawnPoint { monsterType = type }));

    public void Spawn(Room room)
    {
        Object.Active = false;
        if (ZoneGeneration.ZoneGenerator.Instance?.possibleEnemies is not { } list) return;
        Template[] fitting = [.. list.zonePossibleMonsters.Where(Fits)];
        if (fitting.Length == 0) fitting = [.. list.zonePossibleMonsters.Where(it => it.Prototype.Get<UnitEnemy>()!.monsterRole == monsterRole)]; // better somebody else than nobody
        if (fitting.Length == 0) Log.Warning($"{Object.Name}. Подходящие монстры спавнпоинта не найдены в списке монстров зоны.");
        else myEnemy = room.AddEnemy(fitting[Rng.Int(0, fitting.Length)], Position);
    }

    /// <summary>Nobody appears on top of the hero who has just come in.</summary>
    public void InitializationCheck(Vector2 playerPosition)
    {
        if (myEnemy.Exists() && Vector2.Distance(Position, playerPosition) < MinDistance) myEnemy.DestroyDie();
    }

    bool Fits(Template template)
    {
        var enemy = template.Prototype.Get<UnitEnemy>()!;
        return enemy.monsterRole == monsterRole
            && ((monsterRace & EnemyRace.AnyRace) != 0 || (enemy.monsterRace & ~monsterRace) == 0)
            && ((monsterType & EnemyType.AnyType) != 0 || (enemy.monsterType & ~monsterType) == 0);
    }
}
