namespace LanternsBelow;

/// <summary>Sends enemies in the fight against a sleeping god, one at a time, in a column of light. Which ones depends on the progress of the fight.</summary>
public sealed class BossEnemySpawner : Component
{
    /// <param name="toProgress">the part of the fight, from 0 to 1, at which the next wave begins</param>
    /// <param name="enemys">the kinds of enemies, one of which is drawn each time</param>
    public sealed record WaveOfSpawnEnemy(float toProgress, float waitSpawnSeconds, params Template[] enemys);

    public WaveOfSpawnEnemy[] wave = [];
    public float enemySight = 10; // tiles

    public SceneObject spawnAcnhor = null!; // where the enemies appear
    public AudioClip[] spawnSound = [];
    public bool isActive;

    BossProgress? bossProgress;
    double nextTimeSpawnEnemy;
    int currentWave;
    Template? tempSourceenemy; // the kind that comes out of the column of light

    public void StartSpawn(BossProgress bossProgress)
    {
        this.bossProgress = bossProgress;
        isActive = true;
        if (Array.Exists(wave, it => it.enemys.Length == 0)) Log.Warning($"A wave of {Object.Name} has no enemies");
    }

    public void StopSpawn() => isActive = false;

    protected override void Frame()
    {
        if (!isActive || nextTimeSpawnEnemy >= Time.Now) return;
        // only one wave further each time, so that each wave sends at least one enemy
        if (currentWave < wave.Length && wave[currentWave].toProgress < bossProgress!.getProgrees) currentWave++;
        if (currentWave >= wave.Length)
        {
            isActive = false;
            return;
        }
        var (_, pause, enemys) = wave[currentWave];
        nextTimeSpawnEnemy = Time.Now + pause;
        if (enemys.Length == 0) return;
        tempSourceenemy = enemys[Rng.Int(0, enemys.Length)];
        TeleportAnimationHelper.Template.Instantiate<TeleportAnimationHelper>(spawnAcnhor.Position).animationTrigger = SpawnTempEnemy;
        SoundManager.PlayAt(spawnSound, Position);
    }

    /// <summary>Called by the column of light at the moment when the enemy should come out.</summary>
    public void SpawnTempEnemy()
    {
        if (tempSourceenemy == null || !isActive) return;
        var enemy = ZoneManager.instance!.actualRoom!.AddEnemy(tempSourceenemy, spawnAcnhor.Position);
        enemy.unitStatsManager.sightOverrideFromSpawner = enemySight;
        enemy.OnDie += () => enemy.Object.Add<FadesAway>();
    }
}
