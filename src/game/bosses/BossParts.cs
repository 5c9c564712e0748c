namespace LanternsBelow;

/// <summary>Directs a fight against somebody who cannot be hurt, and knows how far it has gone.</summary>
public abstract class BossProgress : CutScene
{
    const float LongestMovement = 5;

    string? heard;

    /// <summary>From 0 to 1.</summary>
    public abstract float getProgrees { get; }

    /// <summary>And back to the hero, if there is one.</summary>
    protected static IEnumerable<Wait> LookBack(float speed = 2)
    {
        if (PlayerManager.instancePlayer is not { } hero) yield break;
        foreach (var it in LookAt(hero.Object, speed)) yield return it;
    }

    protected IEnumerable<Wait> Pause(float seconds)
    {
        yield return isFrozen ? Wait.RealSeconds(seconds) : Wait.Seconds(seconds);
    }

    /// <summary>Somebody moves, and his picture tells when he is done. Who never tells is not waited for.</summary>
    protected IEnumerable<Wait> Until(string animationEvent, Action act)
    {
        heard = null;
        act();
        for (double end = Time.RealNow + LongestMovement; heard != animationEvent && Time.RealNow < end;) yield return Wait.Frame;
    }

    public void Hear(string animationEvent) => heard = animationEvent;

    protected static IEnumerable<Wait> Do(Action act)
    {
        act();
        yield break;
    }

    protected static IEnumerable<Wait> All(params IEnumerable<Wait>[] steps) => steps.SelectMany(it => it);
}

/// <summary>A part of such a fight that can be broken.</summary>
public class BossUnit : Unit
{
    public float hp = 1;
    public Action? OnDie;
    public VFXUnitBlink? vfx;

    public bool isDie { get; protected set; }

    protected override void Wake() => type = UnitType.NPC;

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isDie) return;
        hp -= damage.value;
        vfx?.Blink();
        if (hp < 0) Die();
    }

    public override void Die()
    {
        isDie = true;
        OnDie?.Invoke();
    }
}

/// <summary>A part that shines until it breaks.</summary>
public class BossLamp : BossUnit
{
    public SpriteRenderer renderer = null!;
    public Sprite destroySprite = null!;

    /// <summary>Its light.</summary>
    public SceneObject paritcle = null!;
    public AudioClip[] breakSound = AudioClip.LoadTakes("effects/bottle_break");

    public override void Die()
    {
        renderer.Sprite = destroySprite;
        paritcle.Active = false;
        SoundManager.PlayAt(breakSound, Position);
        base.Die();
    }
}

/// <summary>Calls others to the fight, one at a time, in a column of light. Who comes depends on how far it has gone.</summary>
public sealed class BossEnemySpawner : Component
{
    /// <param name="toProgress">beyond it the next wave comes</param>
    public sealed record WaveOfSpawnEnemy(float toProgress, float waitSpawnSeconds, params Template[] enemys);

    public WaveOfSpawnEnemy[] wave = [];
    public float enemySight = 10;

    /// <summary>While so many of them stand nobody else comes: whoever strikes slowly shall not drown in them.</summary>
    public int atOnce = int.MaxValue;
    public SceneObject spawnAcnhor = null!;
    public AudioClip[] spawnSound = [];
    public bool isActive;

    readonly List<UnitEnemy> called = [];
    BossProgress? bossProgress;
    Template? tempSourceenemy;
    double nextTimeSpawnEnemy;
    int currentWave;

    public void StartSpawn(BossProgress bossProgress)
    {
        (this.bossProgress, isActive) = (bossProgress, true);
        if (Array.Exists(wave, it => it.enemys.Length == 0)) Log.Warning($"Nobody comes in a wave of {Object.Name}");
    }

    public void StopSpawn() => isActive = false;

    /// <summary>From now on others come.</summary>
    public void Change(params WaveOfSpawnEnemy[] waves) => (wave, currentWave) = (waves, 0);

    protected override void Frame()
    {
        if (!isActive || nextTimeSpawnEnemy >= Time.Now) return;
        if (currentWave < wave.Length && wave[currentWave].toProgress < bossProgress!.getProgrees) currentWave++;
        if (currentWave >= wave.Length)
        {
            isActive = false;
            return;
        }
        var (_, pause, enemys) = wave[currentWave];
        nextTimeSpawnEnemy = Time.Now + pause;
        called.RemoveAll(it => it.isDead);
        if (enemys.Length == 0 || called.Count >= atOnce) return;
        tempSourceenemy = enemys[Rng.Int(0, enemys.Length)];
        TeleportAnimationHelper.Template.Instantiate<TeleportAnimationHelper>(spawnAcnhor.Position).animationTrigger = SpawnTempEnemy;
        SoundManager.Instance?.GetAudioSource()?.SetClip(spawnSound).SetType(AudioType.SFX).SetPosition(Position).Play();
    }

    public void SpawnTempEnemy()
    {
        if (tempSourceenemy == null || !isActive) return;
        var enemy = ZoneManager.instance!.actualRoom!.AddEnemy(tempSourceenemy, spawnAcnhor.Position);
        enemy.unitStatsManager.sightOverrideFromSpawner = enemySight;
        enemy.OnDie += () => enemy.Object.Add<FadesAway>();
        called.Add(enemy);
    }
}

/// <summary>Where dozens fall, nobody lies for long: the floor is to be read.</summary>
public sealed class FadesAway : Component
{
    const float Fades = 2;

    public float lies = 5;

    float time;

    protected override void Frame()
    {
        if ((time += Time.Delta) < lies) return;
        foreach (var it in Object.AllBelow<SpriteRenderer>()) it.Dissolve = Math.Min(1, (time - lies) / Fades);
        if (time > lies + Fades) Object.Destroy();
    }
}
