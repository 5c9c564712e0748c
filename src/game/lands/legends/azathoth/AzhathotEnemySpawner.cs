namespace LanternsBelow;

/// <summary>
/// Calls waves of twelve enemies, the dancers. Four fight at once: for each that dies another one comes. After each wave a piper appears, but only one at a
/// time; while he plays, the dancers are slower.
/// </summary>
public sealed class AzhathotEnemySpawner : Component
{
    /// <param name="waitSpawnEnemy">seconds before each enemy</param>
    /// <param name="waitNextWave">seconds after the last one has died</param>
    public sealed record EnemyWave(int amountUnits, float waitSpawnEnemy, float waitNextWave, params Template[] enemies)
    {
        public int unitsDead;
    }

    const float FallenTime = 2; // seconds for which a silenced piper lies there; sooner, the next one would stand in him
    const int AtOnce = 4; // dancers
    const int LastBeforeHeIsShown = 2; // the wave, counted from 0, after which Azathoth opens his eyes

    public EnemyWave[] waves = [];
    public AzhatohtEnemyPortal[] spawnPoints = []; // those of the first four dancers of a wave
    public AzhatohtEnemyPortal[] randomSpawnPoints = []; // the other dancers come out of any of these
    public Template piperSource = null!;
    public Vector2 piperPlace;
    public float lull = 0.8f; // how many tiles a second the piper's music takes from the dancers' speed

    public Action OnEnemyDied = () => { }; // called when a dancer has died
    public Action OnPiper = () => { }, OnPiperDead = () => { }; // called when a piper has appeared, and when he is silenced
    public Action OnShowAzhatot = () => { }; // called after the third wave; the next one begins with StartSpawn

    readonly List<UnitEnemy> lulled = [];
    int needSpawnPiper; // how many pipers wait until the present one is silenced
    bool isOver; // whether the last wave is

    public int curretWaveIndex { get; private set; }
    public DieNPC? lastPiper { get; private set; }
    public int pipersSeen { get; private set; }

    /// <summary>How many pipers have appeared or still have to: one for each wave that is over.</summary>
    public int pipersOwed => pipersSeen + needSpawnPiper;
    public bool isQuiet => isOver && lastPiper == null && needSpawnPiper == 0; // whether the last wave is over, and all pipers are silenced

    /// <summary>Begins a wave with its first four dancers.</summary>
    public void StartSpawn()
    {
        foreach (var portal in spawnPoints) SpawneEnemy(portal);
    }

    /// <param name="point">null for any portal</param>
    void SpawneEnemy(AzhatohtEnemyPortal? point)
    {
        var wave = waves[curretWaveIndex];
        After(wave.waitSpawnEnemy, () =>
        {
            point ??= randomSpawnPoints[Rng.Int(0, randomSpawnPoints.Length)];
            var enemy = point.SpawnEnemy(wave.enemies[Rng.Int(0, wave.enemies.Length)]);
            enemy.OnDie += EnemyDied;
            if (lastPiper != null) Lull(enemy);
        });
    }

    void EnemyDied()
    {
        if (isOver) return;
        var wave = waves[curretWaveIndex];
        wave.unitsDead++;
        OnEnemyDied();
        int called = AtOnce + wave.unitsDead - 1; // the first four, and one for each dancer who died before this one
        if (called < wave.amountUnits) SpawneEnemy(null);
        else if (wave.unitsDead >= wave.amountUnits) ChangeWave(wave);
    }

    void ChangeWave(EnemyWave ended)
    {
        needSpawnPiper++;
        CheckSpawnPiper();
        if (curretWaveIndex == LastBeforeHeIsShown)
        {
            curretWaveIndex++;
            OnShowAzhatot();
        }
        else if (curretWaveIndex == waves.Length - 1) WavesEnd();
        else After(ended.waitNextWave, () =>
        {
            curretWaveIndex++;
            StartSpawn();
        });
    }

    void WavesEnd()
    {
        isOver = true;
        Log.Message(" waves end");
    }

    /// <summary>Brings the next piper, unless one plays or none is due.</summary>
    void CheckSpawnPiper()
    {
        if (lastPiper != null || needSpawnPiper == 0) return;
        needSpawnPiper--;
        pipersSeen++;
        lastPiper = piperSource.Instantiate(parent: Object).Get<DieNPC>()!;
        lastPiper.Object.LocalPosition = piperPlace;
        lastPiper.OnDie += PiperIsDead;
        foreach (var it in Object.GetAbove<Room>()!.enemyList) Lull(it);
        OnPiper();
    }

    void Lull(UnitEnemy enemy)
    {
        enemy.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, -lull);
        lulled.Add(enemy);
    }

    void PiperIsDead()
    {
        lastPiper!.Object.DestroyAfter(FallenTime);
        lastPiper = null;
        foreach (var it in lulled) it.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, lull);
        lulled.Clear();
        OnPiperDead();
        After(FallenTime, CheckSpawnPiper);
    }

    /// <summary>Ends the waves together with the night: no more dancers come.</summary>
    public void Close()
    {
        isOver = true;
        StopRoutines();
    }
}
