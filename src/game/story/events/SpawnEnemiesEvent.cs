namespace LanternsBelow.GamePlayEvents;

/// <summary>Spawns enemies, at once or one after the other.</summary>
public sealed class SpawnEnemiesEvent : GamePlayEvent
{
    public sealed record EnemySpawnPoint(Vector2 position, Template? enemy);

    readonly record struct Arrival(Room Room, Vector2 Position, Template Enemy);

    /// <summary>How many of the common enemies come too. Each is chosen by chance, and appears at one of the places of <see cref="enemies"/>.</summary>
    public int amountCommonSpawnEnemies;
    public List<Template> commonEnemies = [];
    public float delaySpawnTime; // seconds between two enemies; 0 if all come within a few frames

    public List<EnemySpawnPoint> enemies = []; // places seen from the sender, each with the enemy that comes there, if any

    Stack<Arrival> toCome = [];
    double nextAt; // when the next enemy comes, if there is a delay

    public override void Run(object? sender)
    {
        if (RoomOf(sender) is not { } room) return;
        var anchor = PlaceOf(sender);
        toCome = [];
        foreach (var (position, enemy) in enemies)
            if (enemy != null) toCome.Push(new(room, anchor + position, enemy));
        int commonCount = commonEnemies.Count > 0 ? amountCommonSpawnEnemies : 0;
        if (commonCount > 0 && enemies.Count == 0)
        {
            Log.Error($"Error on spawn point name: {Id}"); // the common enemies have no place
            commonCount = 0;
        }
        for (int i = 0; i < commonCount; i++)
        {
            var enemy = commonEnemies[Rng.Int(0, commonEnemies.Count)];
            toCome.Push(new(room, anchor + enemies[Rng.Int(0, enemies.Count)].position, enemy));
        }
        HardStopSpawn();
        nextAt = 0;
        GlobalTime.onUpdate += Spawn;
        SceneLoader.OnStartChangeScene += HardStopSpawn;
    }

    public void HardStopSpawn()
    {
        GlobalTime.onUpdate -= Spawn;
        SceneLoader.OnStartChangeScene -= HardStopSpawn;
    }

    void Spawn()
    {
        if (delaySpawnTime > 0 && Time.Now <= nextAt) return;
        nextAt = Time.Now + delaySpawnTime;
        int amount = delaySpawnTime > 0 ? 1 : (toCome.Count + 1) / 2; // without a delay, half of the rest comes in each frame
        for (int i = 0; i < amount && toCome.Count > 0; i++)
        {
            var (room, position, enemy) = toCome.Pop();
            if (room.Exists()) room.AddEnemy(enemy, position);
        }
        if (toCome.Count == 0) HardStopSpawn();
    }
}
