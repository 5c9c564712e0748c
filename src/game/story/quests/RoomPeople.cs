namespace LanternsBelow;

/// <summary>A group that rises as one: whoever is struck first, all of them are enemies.</summary>
public class EnemySpot : Component
{
    public EnemyNPC[] enemies = [];

    /// <summary>Whoever else has to do with it.</summary>
    public Action OnAttack = () => { };

    protected override void FirstFrame()
    {
        StartEnterHeroInRoo();
        foreach (var it in enemies) it.OnSpawnEnemy += AttackPlayer;
    }

    /// <summary>The hero is there for the first time.</summary>
    protected virtual void StartEnterHeroInRoo() { }

    public void AttackPlayer()
    {
        foreach (var it in enemies) it.OnSpawnEnemy -= AttackPlayer; // or each of them would call all others again
        foreach (var it in enemies)
            if (it.Object.Active) it.SpawnEnemy();
        OnAttack();
    }
}

/// <summary>The same for all who stand where it is placed.</summary>
public sealed class HetterHelper : EnemySpot
{
    /// <summary>It has happened already.</summary>
    public bool isActivated;

    protected override void StartEnterHeroInRoo()
    {
        if (!isActivated) enemies = [.. Object.Parent!.AllBelow<EnemyNPC>()];
    }
}

/// <summary>Sends company, but never more at once than it can look after. They end with it.</summary>
public sealed class SpawnerBottle : Component
{
    public Template[] enamies = [];
    public float rangeSpawn = 1, timeDelay, timeRandomCofDelay;
    public int limitAliveEnemy = 5;
    public Action OnSpawnEnemy = () => { };

    readonly List<UnitEnemy> spawnedEnemies = new(20);
    double nextSpawnTime;
    bool isDestroy;

    public bool isCanSpawnEnemy()
    {
        int alive = 0;
        foreach (var it in spawnedEnemies) alive += it.isDead ? 0 : 1;
        return alive < limitAliveEnemy;
    }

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

/// <summary>Opens a way out once the room is quiet. It looks every three seconds.</summary>
public sealed class SpecialPortalController : Component
{
    const float exitControlPeriod = 3;

    public ExitFromZone portalExit = null!;
    public bool exitControlOn;

    float time;

    public void StartExitControl() => exitControlOn = true;

    public void ExitControl()
    {
        if (ZoneManager.instance?.actualRoom is { isLiveMonsters: false }) portalExit.Open();
    }

    protected override void Frame()
    {
        if (!exitControlOn || (time += Time.Delta) < exitControlPeriod) return;
        ExitControl();
        time = 0;
    }
}

/// <summary>Somebody who fades in when called for and out when done, and is marked on the map between.</summary>
public sealed class Spirit : Component
{
    public float fadeInTime = 1, fadeOutTime = 3;
    public bool appeared { get; private set; }
    public bool disappeared { get; private set; }

    /// <summary>Whoever left meanwhile finds it come, or gone.</summary>
    protected override void SwitchedOn()
    {
        if (disappeared) Object.Active = false;
        else if (appeared) Get<SpriteRenderer>()!.Colour = Colour.White;
    }

    public void Appear()
    {
        if (appeared) return;
        appeared = true;
        this.MarkQuest(true);
        Object.Active = true;
        StartRoutine(Fade(fadeInTime, isComing: true));
    }

    public void Disappear()
    {
        if (disappeared) return;
        disappeared = true;
        this.MarkQuest(false);
        StartRoutine(Fade(fadeOutTime, isComing: false));
    }

    IEnumerator<Wait> Fade(float seconds, bool isComing)
    {
        var picture = Get<SpriteRenderer>()!;
        for (float t = Time.Delta; t < seconds; t += Time.Delta)
        {
            picture.Colour = new(1, 1, 1, isComing ? t / seconds : 1 - t / seconds);
            yield return Wait.Frame;
        }
        if (isComing) picture.Colour = Colour.White;
        else Object.Active = false;
    }
}
