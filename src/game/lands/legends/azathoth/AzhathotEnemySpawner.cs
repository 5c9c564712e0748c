namespace LanternsBelow;

/// <summary>A portal in the floor. An enemy comes out of it in a column of light, and sees the hero wherever he is.</summary>
public sealed class AzhatohtEnemyPortal : Component
{
    public UnitEnemy SpawnEnemy(Template unit)
    {
        var enemy = Object.GetAbove<Room>()!.AddEnemy(unit, Position);
        enemy.unitStatsManager.sightOverrideFromSpawner = 24;
        enemy.OnDie += () => enemy.Object.Add<FadesAway>();
        enemy.Object.Active = false;
        TeleportAnimationHelper.Template.Instantiate<TeleportAnimationHelper>(Position, parent: Object).animationTrigger = () =>
        {
            if (!enemy.isDead && !enemy.Object.IsDestroyed) enemy.Object.Active = true;
        };
        return enemy;
    }
}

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

    const int AtOnce = 4; // dancers
    const int LastBeforeHeIsShown = 2; // the wave, counted from 0, after which Azathoth opens his eyes

    public EnemyWave[] waves = [];

    /// <summary>The portals of the first four dancers of a wave, and those of the others, who come out of any of them.</summary>
    public AzhatohtEnemyPortal[] spawnPoints = [], randomSpawnPoints = [];
    public Template piperSource = null!;
    public Vector2 piperPlace;
    public float lull = 0.8f; // how many tiles a second the piper's music takes from the dancers' speed

    /// <summary>Called after the third wave. The next one begins with <see cref="StartSpawn"/>.</summary>
    public Action OnShowAzhatot = () => { };

    /// <summary>Called when a dancer has died, when a piper has appeared, and when a piper is silenced.</summary>
    public Action OnEnemyDied = () => { }, OnPiper = () => { }, OnPiperDead = () => { };

    readonly List<UnitEnemy> lulled = [];
    int needSpawnPiper; // how many pipers wait until the present one is silenced
    bool isOver;

    public int curretWaveIndex { get; private set; }
    public DieNPC? lastPiper { get; private set; }
    public int pipersSeen { get; private set; }

    /// <summary>How many pipers have appeared or still have to: one for each wave that is over.</summary>
    public int pipersOwed => pipersSeen + needSpawnPiper;

    /// <summary>Whether the last wave is over, and all pipers are silenced.</summary>
    public bool isQuiet => isOver && lastPiper == null && needSpawnPiper == 0;

    public void StartSpawn()
    {
        foreach (var portal in spawnPoints) SpawneEnemy(portal);
    }

    /// <summary>Ends the waves: no more dancers come.</summary>
    public void Close()
    {
        isOver = true;
        StopRoutines();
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

    void PiperIsDead()
    {
        lastPiper!.Object.DestroyAfter(3);
        lastPiper = null;
        foreach (var it in lulled) it.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, lull);
        lulled.Clear();
        OnPiperDead();
        After(2, CheckSpawnPiper); // not at once, since the silenced one still lies there
    }

    void Lull(UnitEnemy enemy)
    {
        enemy.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, -lull);
        lulled.Add(enemy);
    }
}
