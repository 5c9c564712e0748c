namespace LanternsBelow;

/// <summary>
/// What the cistern kept. It sleeps until the camera finds it, rises, and crawls after the hero amid a ring of tentacles, calling others and
/// mending all the while. What grows on it stands in the other half.
/// </summary>
public sealed partial class BossShoggoth : UnitEnemy
{
    const float MonsterReach = 5;

    static readonly Vector2[] AroundIt = [new(3.1f, 0.5f), new(2, 1.7f), new(-2, 1.7f), new(-3.1f, 0.5f), new(-1.9f, -0.9f), new(1.9f, -0.9f)];

    public static readonly Template Template = new("Enemies/BossShoggoth", it =>
    {
        it.AddMaster(new BossShoggoth
        {
            monsterType = EnemyType.Melee, monsterRace = EnemyRace.Shoggoth,
            enemyBaseStats = new(health: 240, movementSpeed: 1.5f, sight: 30),
        }, new() { name = 2500, color = new(0.24f, 0.62f, 0.6f), startHidden = true }, size: 2.2f);
        var hitBox = (BoxCollider)it.Get<BossShoggoth>()!.damageReciever;
        (hitBox.Size, hitBox.Offset) = (new(3.6f, 2.4f), new(0, -0.5f));
        (it.Get<CircleCollider>()!.Radius, it.Get<CircleCollider>()!.Offset) = (1.5f, new(0, 0.8f)); // nobody hides inside it
        var sounds = it.Get<UnitSFX>()!;
        (sounds.specialSounds, sounds.chaseSounds) = (AudioClip.LoadTakes("effects/shoggoth_roar"), AudioClip.LoadTakes("effects/shoggoth_crawl"));
        it.Find("Shadow")!.LocalScale = new(6, 3.5f);
        it.AddChild("Glow", at: new(0, 1.5f)).Add(new Lamp { Colour = new(0.25f, 0.9f, 0.8f), Radius = 5.5f, Height = 1.2f });
    });

    public float healthRegainSpeed = 0.4f, tentacleSpawnTime = 14, bodyPartsSpawnTime = 10, lumpShotTime = 5, monsterSpawnTime = 14, bodyDeathDelay = 2;
    public Template[] tentacles = [Tentacle.Template];
    public Vector2[] tentaclePoints = AroundIt, monsterSpawnPositions = [new(4.5f, 1.5f), new(4.5f, -1.5f), new(-4.5f, -1.5f), new(-4.5f, 1.5f), new(0, -3.5f)];
    public ZoneMonstersList monsterList = new("Cistern", NewMiniSlime.Template);
    public Layer spawnPositinRaycastMask = Layers.Wall | Layers.Border | Layers.Item;
    public readonly List<Tentacle> activeTentacles = [];

    static RayHit[] inTheWay = new RayHit[1];

    UnitState spawn = null!, chase = null!;
    float timeSinceSummons;

    public void Spawn() => ChangeState(spawn);
    public void Chase() => ChangeState(chase);

    /// <summary>For developers: it is awake at once.</summary>
    public void DebugActivate()
    {
        Spawn();
        Chase();
    }

    protected override void InitStates()
    {
        foreach (var point in tentaclePoints)
        {
            var tentacle = tentacles[Rng.Int(0, tentacles.Length)].Instantiate<Tentacle>(Position + point, parent: Object);
            (tentacle.respawnTime, tentacle.spriteRenderer.FlipX) = (tentacleSpawnTime, point.X < 0);
            activeTentacles.Add(tentacle);
        }
        InitParts();

        var disabled = new ShoggothBossDisabled(this);
        var idle = new ShoggothBossIdle(this);
        (spawn, chase) = (new ShoggothBossSpawn(this), new ShoggothBossChase(this));
        (death, endGame) = (new ShoggothBossDeath(this), new ShoggothBossIdle(this));

        spawn.AddLinks(idle);
        chase.AddLinks(chase);
        endGame.AddLinks(chase);
        Begin(disabled);
        restState = null; // it goes on where it was
        OnUpdate += UpdateTimers;
        OnLateUpdate += PlaceParts;
    }

    public override void DisplayDamage()
    {
        if (!isDead) VisualizeHit();
    }

    void UpdateTimers()
    {
        if (isDead) return;
        if (currentState == chase)
        {
            RespawnBodyPartsTimer();
            EnemySpawnTimer();
        }
        LumpsAttack();
        var (health, limit) = (unitStatsManager.health.Value, unitStatsManager.healthLimit.Value);
        if (health < limit && healthRegainSpeed > 0) unitStatsManager.AddStatValue(UnitStat.Health, healthRegainSpeed * Time.Delta);
    }

    void EnemySpawnTimer()
    {
        if ((timeSinceSummons += Time.Delta) <= monsterSpawnTime) return;
        timeSinceSummons = 0;
        if (monsterList.zonePossibleMonsters is { Length: > 0 } kinds && GetRandomMonsterSpawnPointPosition() is { } place) BringForth(kinds[Rng.Int(0, kinds.Length)], place);
    }

    /// <summary>None that lies behind something.</summary>
    Vector2? GetRandomMonsterSpawnPointPosition()
    {
        int first = Rng.Int(0, monsterSpawnPositions.Length);
        for (int i = 0; i < monsterSpawnPositions.Length; i++)
        {
            var way = monsterSpawnPositions[(first + i) % monsterSpawnPositions.Length];
            if (room.IsPointWithinRoom(Position + way) && Physics.RayCast(Position, way, MonsterReach, spawnPositinRaycastMask, inTheWay) == 0) return Position + way;
        }
        return null;
    }
}
