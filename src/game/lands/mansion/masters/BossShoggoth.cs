namespace LanternsBelow;

/// <summary>
/// What the cistern kept, the master of Pellam House. It sleeps until the camera finds it, rises, and crawls after the hero amid a ring of tentacles, calling
/// others and mending all the while. With each third of its health that it loses it does more. What grows on it and what it does beyond crawling stand in the
/// other parts.
/// </summary>
public sealed partial class BossShoggoth : UnitEnemy
{
    const float MonsterReach = 5, Width = 1.5f, Middle = 0.8f;

    /// <summary>Where its arms stand, so that nobody is safe right beside it, on any side.</summary>
    static readonly Vector2[] AroundIt = [new(2.9f, 0.7f), new(1.1f, 2.5f), new(-1.1f, 2.5f), new(-2.9f, 0.7f), new(-1.5f, -1), new(1.5f, -1)];

    public static readonly Template Template = new("Enemies/BossShoggoth", it =>
    {
        it.AddMaster(new BossShoggoth
        {
            monsterType = EnemyType.Melee, monsterRace = EnemyRace.Shoggoth,
            enemyBaseStats = new(health: 240, movementSpeed: 1.5f, sight: 30),
        }, new() { name = Texts.WhatTheCisternKept, color = new(0.24f, 0.62f, 0.6f), startHidden = true }, size: 2.2f);
        var hitBox = (BoxCollider)it.Get<BossShoggoth>()!.damageReciever;
        hitBox.Size = new(3.6f, 2.4f);
        hitBox.Offset = new(0, 0.4f);
        // nobody hides inside it
        it.Get<CircleCollider>()!.Radius = Width;
        it.Get<CircleCollider>()!.Offset = new(0, Middle);
        var sounds = it.Get<UnitSFX>()!;
        sounds.specialSounds = AudioClip.LoadTakes("effects/shoggoth_roar");
        sounds.chaseSounds = AudioClip.LoadTakes("effects/shoggoth_crawl");
        it.AddChild("Glow", at: new(0, 1.5f)).Add(new Lamp { Colour = new(0.25f, 0.9f, 0.8f), Radius = 5.5f, Height = 1.2f });
    });

    public float healthRegainSpeed = 0.7f, tentacleSpawnTime = 14, bodyPartsSpawnTime = 10, lumpShotTime = 4, monsterSpawnTime = 7, bodyDeathDelay = 2;
    public Template[] tentacles = [Tentacle.Template];
    public Vector2[] tentaclePoints = AroundIt, monsterSpawnPositions = [];
    public ZoneMonstersList monsterList = new("Cistern", NewMiniSlime.Template);
    public Layer spawnPositinRaycastMask = Layers.Wall | Layers.Border | Layers.Item;
    public readonly List<Tentacle> activeTentacles = [];

    static RayHit[] inTheWay = new RayHit[1];

    UnitState spawn = null!, chase = null!;
    ShoggothBossDive dive = null!;
    float timeSinceSummons;

    /// <summary>Wakes it. From here on it finds its way around the piers, and the drains let others out.</summary>
    public void Spawn()
    {
        agent!.Map = NavMapManager.MakeWideMap(room, Width + Middle);
        if (monsterSpawnPositions.Length == 0)
            monsterSpawnPositions = [.. room.Things("Drain").Select(it => it.Get<SpriteRenderer>()!.Bounds.Centre)];
        ChangeState(spawn);
    }

    public void Chase() => ChangeState(chase);

    /// <summary>For developers: wakes it at once.</summary>
    public void DebugActivate()
    {
        Spawn();
        Chase();
    }

    protected override void InitStates()
    {
        foreach (var it in (Damage[])[reachDamage, surfaceDamage])
        {
            it.from = this;
            it.value *= strength; // no weapon holds them
        }
        GenerateTentacles();
        InitParts();

        var disabled = new ShoggothBossDisabled(this);
        var idle = new ShoggothBossIdle(this);
        spawn = new ShoggothBossSpawn(this);
        chase = new ShoggothBossChase(this);
        dive = new ShoggothBossDive(this);
        death = new ShoggothBossDeath(this);
        endGame = new ShoggothBossIdle(this);

        spawn.AddLinks(idle);
        chase.AddLinks(dive, chase);
        dive.AddLinks(chase);
        endGame.AddLinks(chase);
        Begin(disabled);
        restState = null; // it goes on where it was
        OnUpdate += UpdateTimers;
        OnLateUpdate += PlaceParts;
    }

    void GenerateTentacles()
    {
        foreach (var point in tentaclePoints)
        {
            var tentacle = tentacles[Rng.Int(0, tentacles.Length)].Instantiate<Tentacle>(Position + point, parent: Object);
            tentacle.respawnTime = tentacleSpawnTime;
            tentacle.spriteRenderer.FlipX = point.X < 0;
            activeTentacles.Add(tentacle);
        }
    }

    /// <summary>Brings its arms out of the floor.</summary>
    public void InitTentacles()
    {
        foreach (var it in activeTentacles) it.Initialize();
    }

    public void DestroyAllTentacles()
    {
        foreach (var it in activeTentacles) it.CommitFinalDeath();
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
            ReachTimer();
        }
        if (currentState != dive) LumpsAttack();
        var (health, limit) = (unitStatsManager.health.Value, unitStatsManager.healthLimit.Value);
        if (health < limit && healthRegainSpeed > 0) unitStatsManager.AddStatValue(UnitStat.Health, healthRegainSpeed * Time.Delta);
    }

    void EnemySpawnTimer()
    {
        if ((timeSinceSummons += Time.Delta) <= monsterSpawnTime) return;
        timeSinceSummons = 0;
        if (monsterList.zonePossibleMonsters is not { Length: > 0 } kinds) return;
        var kind = kinds[Rng.Int(0, kinds.Length)];
        if (GetRandomMonsterSpawnPointPosition() is { } place) SpawnInRoom(kind, place)?.alwaysSeePlayer = true;
    }

    /// <summary>Chooses a drain to which the first tiles of the way are free.</summary>
    Vector2? GetRandomMonsterSpawnPointPosition()
    {
        int count = monsterSpawnPositions.Length, first = Rng.Int(0, count);
        for (int i = 0; i < count; i++)
            if (monsterSpawnPositions[(first + i) % count] is var place
                && Physics.RayCast(Position, place - Position, MonsterReach, spawnPositinRaycastMask, inTheWay) == 0)
                return place;
        return null;
    }
}
