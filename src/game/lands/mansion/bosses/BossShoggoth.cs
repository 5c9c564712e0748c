namespace LanternsBelow;

/// <summary>
/// The Shoggoth, the boss of the mansion. It lies under water until its entrance. Then it crawls after the hero with a ring of tentacles around it, calls other
/// enemies, and regains health. With each third of its health that it has lost, it is faster, and more often dives and lets arms come out of the floor.
/// </summary>
public sealed partial class BossShoggoth : UnitEnemy
{
    const float BodyRadius = 1.5f, BodyMiddle = 0.8f; // tiles: how wide its body is, and how far above its position the middle of it
    const float FreeDistance = 5; // tiles from it towards a drain in which nothing may stand, or no enemy comes out there

    public static readonly Template Template = new("Enemies/BossShoggoth", it =>
    {
        it.AddBoss(new BossShoggoth
        {
            monsterType = EnemyType.Melee, monsterRace = EnemyRace.Shoggoth,
            enemyBaseStats = new(health: 240, movementSpeed: 1.5f, sight: 30), healthRegainSpeed = 0.5f,
        }, new() { name = Texts.WhatTheCisternKept, color = new(0.24f, 0.62f, 0.6f), startHidden = true }, size: 2.2f);
        var hitBox = (BoxCollider)it.Get<BossShoggoth>()!.damageReciever;
        hitBox.Size = new(3.6f, 2.4f);
        hitBox.Offset = new(0, 0.4f);
        var obstacle = it.Get<CircleCollider>()!; // as wide as its body, or the hero could stand inside it
        obstacle.Radius = BodyRadius;
        obstacle.Offset = new(0, BodyMiddle);
        var sounds = it.Get<UnitSFX>()!;
        sounds.specialSounds = AudioClip.LoadTakes("effects/shoggoth_roar");
        sounds.chaseSounds = AudioClip.LoadTakes("effects/shoggoth_crawl");
        it.AddChild("Glow", at: new(0, 1.5f)).Add(new Lamp { Colour = new(0.25f, 0.9f, 0.8f), Radius = 5.5f, Height = 1.2f });
    });

    public float healthRegainSpeed = 5; // health a second
    public float bodyDeathDelay = 2; // seconds for which its body still writhes when it has died

    /// <summary>The kinds of its tentacles, and where they stand around it: they reach a hero who is right beside it, on every side.</summary>
    public Template[] tentacles = [Tentacle.Template];
    public Vector2[] tentaclePoints = [new(2.9f, 0.7f), new(1.1f, 2.5f), new(-1.1f, 2.5f), new(-2.9f, 0.7f), new(-1.5f, -1), new(1.5f, -1)];
    public float tentacleSpawnTime = 14; // seconds until a tentacle that was cut off grows again
    public readonly List<Tentacle> activeTentacles = [];

    /// <summary>The enemies that it calls, and where they may come out: the drains of its room.</summary>
    public ZoneMonstersList monsterList = new("Cistern", NewMiniSlime.Template);
    public Vector2[] monsterSpawnPositions = [];
    public float monsterSpawnTime = 7; // seconds from one to the next
    public Layer spawnPositinRaycastMask = Layers.Wall | Layers.Border | Layers.Item;

    static RayHit[] inTheWay = new RayHit[1];
    UnitState spawn = null!, chase = null!;
    ShoggothBossDive dive = null!;
    float timeSinceSummons;

    protected override void InitStates()
    {
        this.Prepare(armDamage, risingDamage);
        GenerateTentacles();
        InitParts();

        var disabled = new ShoggothBossDisabled(this);
        var idle = new ShoggothBossIdle(this);
        spawn = new ShoggothBossSpawn(this);
        chase = new ShoggothBossChase(this);
        dive = new ShoggothBossDive(this);
        death = new ShoggothBossDeath(this);
        endGame = new ShoggothBossIdle(this);
        // the states that may follow each state, in the order in which they are tried
        spawn.AddLinks(idle);
        chase.AddLinks(dive, chase);
        dive.AddLinks(chase);
        endGame.AddLinks(chase);
        Begin(disabled);
        restState = null; // it goes on with what it did when its room is entered again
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

    /// <summary>Begins its entrance: it rises out of the water.</summary>
    public void Spawn()
    {
        agent!.Map = NavMapManager.MakeWideMap(room, BodyRadius + BodyMiddle); // its body reaches so far above its position
        if (monsterSpawnPositions.Length == 0)
            monsterSpawnPositions = [.. room.Things("Drain").Select(it => it.Get<SpriteRenderer>()!.Bounds.Centre)];
        ChangeState(spawn);
    }

    /// <summary>Brings its tentacles out of the floor.</summary>
    public void InitTentacles()
    {
        foreach (var it in activeTentacles) it.Initialize();
    }

    /// <summary>Begins the fight.</summary>
    public void Chase() => ChangeState(chase);

    /// <summary>Begins the fight without the entrance, for developers.</summary>
    public void DebugActivate()
    {
        Spawn();
        Chase();
    }

    void UpdateTimers()
    {
        if (isDead) return;
        if (currentState == chase)
        {
            RespawnBodyPartsTimer();
            EnemySpawnTimer();
            ArmsTimer();
        }
        if (currentState != dive) LumpsAttack();
        unitStatsManager.AddStatValue(UnitStat.Health, healthRegainSpeed * Time.Delta);
    }

    void EnemySpawnTimer()
    {
        timeSinceSummons += Time.Delta;
        if (timeSinceSummons <= monsterSpawnTime) return;
        timeSinceSummons = 0;
        if (monsterList.zonePossibleMonsters is not { Length: > 0 } kinds) return;
        var kind = kinds[Rng.Int(0, kinds.Length)];
        if (GetRandomMonsterSpawnPointPosition() is { } drain) SpawnInRoom(kind, drain)?.alwaysSeePlayer = true;
    }

    /// <summary>Chooses a drain by chance, or the next one towards which nothing is in the way. Returns null if there is none.</summary>
    Vector2? GetRandomMonsterSpawnPointPosition()
    {
        int count = monsterSpawnPositions.Length, first = Rng.Int(0, count);
        for (int i = 0; i < count; i++)
        {
            var drain = monsterSpawnPositions[(first + i) % count];
            if (Physics.RayCast(Position, drain - Position, FreeDistance, spawnPositinRaycastMask, inTheWay) == 0) return drain;
        }
        return null;
    }

    public void DestroyAllTentacles()
    {
        foreach (var it in activeTentacles) it.CommitFinalDeath();
    }
}
