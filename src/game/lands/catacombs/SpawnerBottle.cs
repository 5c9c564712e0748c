namespace LanternsBelow;

/// <summary>A bottle out of which enemies come, but only a few at once. When it breaks, they die.</summary>
public sealed class SpawnerBottle : Component
{
    public Template[] enamies = [];
    public float rangeSpawn = 1, timeDelay, timeRandomCofDelay;
    public int limitAliveEnemy = 5;
    public Action OnSpawnEnemy = () => { };

    readonly List<UnitEnemy> spawnedEnemies = new(20);
    double nextSpawnTime;
    bool isDestroy;

    public bool isCanSpawnEnemy() => spawnedEnemies.Count(it => !it.isDead) < limitAliveEnemy;

    public void CheckSpawnEnemy()
    {
        if (!isDestroy && Time.Now > nextSpawnTime && isCanSpawnEnemy()) SpawnEnemy();
    }

    public void SpawnEnemy()
    {
        nextSpawnTime = Time.Now + timeDelay + Rng.Real(0, timeRandomCofDelay);
        var template = enamies[Rng.Int(0, enamies.Length)];
        float x = Rng.Real(-1, 1), y = Rng.Real(-1, 1);
        spawnedEnemies.Add(ZoneManager.instance!.actualRoom!.AddEnemy(template, Position + new Vector2(x, y) * rangeSpawn));
        OnSpawnEnemy();
    }

    public void BottleDestroy()
    {
        if (isDestroy) return;
        isDestroy = true;
        foreach (var it in spawnedEnemies)
            if (it.Exists() && !it.isDead) it.Die();
    }
}
