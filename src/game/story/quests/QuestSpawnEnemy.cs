namespace LanternsBelow;

/// <summary>Spawns an enemy beside its object.</summary>
public sealed class QuestSpawnEnemy : Component
{
    public Template enemy = null!;
    public Vector2 offset;

    public UnitEnemy SpawnEnemies() => ZoneManager.instance!.actualRoom!.AddEnemy(enemy, Position + offset);
}

/// <summary>Calls back when an enemy dies.</summary>
public sealed class ObserverEnemyDie : Component
{
    public UnitEnemy enemy = null!;
    public Action OnDie = () => { };

    protected override void FirstFrame() => enemy.OnDie += () => OnDie();
}
