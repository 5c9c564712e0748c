namespace LanternsBelow;

/// <summary>
/// The Shoggoth, the boss of the mansion. It lies under water until its entrance. Then it crawls after the hero with a ring of tentacles around it, calls other
/// enemies, and regains health. With each third of its health that it has lost, it is faster, and more often dives and lets arms come out of the floor.
/// </summary>
public sealed partial class BossShoggoth : UnitEnemy
{
    const float FreeDistance = 5; // tiles
    const float Radius = 1.5f; // tiles
    const float Middle = 0.8f; // tiles above its position

    public static readonly Template Template = new("Enemies/BossShoggoth", it =>
    {
        it.AddMaster(new BossShoggoth
        {
            monsterType = EnemyType.Melee, monsterRace = EnemyRace.Shoggoth,
            enemyBaseStats = new(health: 240, movementSpeed: 1.5f, sight: 30), healthRegainSpeed = 0.5f,
        }, new() { name = Texts.WhatTheCisternKept, color = new(0.24f, 0.62f, 0.6f), startHidden = true }, size: 2.2f);
        var hitBox = (BoxCollider)it.Get<BossShoggoth>()!.damageReciever;
        hitBox.Size = new(3.6f, 2.4f);
        hitBox.Offset = new(0, 0.4f);
        var obstacle = it.Get<CircleCollider>()!; // as wide as its body, or the hero could stand inside it
        obstacle.Radius = Radius;
        obstacle.Offset = new(0, Middle);
        var sounds = it.Get<UnitSFX>()!;
        sounds.specialSounds = AudioClip.LoadTakes("effects/shoggoth_roar");
        sounds.chaseSounds = AudioClip.LoadTakes("effects/shoggoth_crawl");
        it.AddChild("Glow", at: new(0, 1.5f)).Add(new Lamp { Colour = new(0.25f, 0.9f, 0.8f), Radius = 5.5f, Height = 1.2f });
    });

    public float healthRegainSpeed = 5, tentacleSpawnTime = 14, bodyPartsSpawnTime = 10, lumpShotTime = 4, monsterSpawnTime = 7, bodyDeathDelay = 2;
    public Template[] tentacles = [Tentacle.Template];

    /// <summary>Where its tentacles stand. They reach a hero who is right beside it, on every side.</summary>
    public Vector2[] tentaclePoints = [new(2.9f, 0.7f), new(1.1f, 2.5f), new(-1.1f, 2.5f), new(-2.9f, 0.7f), new(-1.5f, -1), new(1.5f, -1)];
    public Vector2[] monsterSpawnPositions = [];
    public ZoneMonstersList monsterList = new("Cistern", NewMiniSlime.Template);
    public Layer spawnPositinRaycastMask = Layers.Wall | Layers.Border | Layers.Item;
    public readonly List<Tentacle> activeTentacles = [];

    static RayHit[] inTheWay = new RayHit[1];

    UnitState spawn = null!, chase = null!;
    ShoggothBossDive dive = null!;
    float timeSinceSummons;

    /// <summary>Begins the Shoggoth's entrance.</summary>
    public void Spawn()
    {
        agent!.Map = NavMapManager.MakeWideMap(room, Radius + Middle); // its body reaches so far above its position
        if (monsterSpawnPositions.Length == 0)
            monsterSpawnPositions = [.. room.Things("Drain").Select(it => it.Get<SpriteRenderer>()!.Bounds.Centre)];
        ChangeState(spawn);
    }

    public void Chase() => ChangeState(chase);

    /// <summary>Begins the fight without the entrance, for developers.</summary>
    public void DebugActivate()
    {
        Spawn();
        Chase();
    }

    protected override void InitStates()
    {
        this.Prepare(reachDamage, surfaceDamage);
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

    /// <summary>Brings its tentacles out of the floor.</summary>
    public void InitTentacles()
    {
        foreach (var it in activeTentacles) it.Initialize();
    }

    public void DestroyAllTentacles()
    {
        foreach (var it in activeTentacles) it.CommitFinalDeath();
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
        unitStatsManager.AddStatValue(UnitStat.Health, healthRegainSpeed * Time.Delta);
    }

    void EnemySpawnTimer()
    {
        timeSinceSummons += Time.Delta;
        if (timeSinceSummons <= monsterSpawnTime) return;
        timeSinceSummons = 0;
        if (monsterList.zonePossibleMonsters is not { Length: > 0 } kinds) return;
        var kind = kinds[Rng.Int(0, kinds.Length)];
        if (GetRandomMonsterSpawnPointPosition() is { } place) SpawnInRoom(kind, place)?.alwaysSeePlayer = true;
    }

    /// <summary>Chooses a drain for an enemy to come out of. No wall or thing may bar the first few tiles from the Shoggoth towards it.</summary>
    Vector2? GetRandomMonsterSpawnPointPosition()
    {
        int count = monsterSpawnPositions.Length, first = Rng.Int(0, count);
        for (int i = 0; i < count; i++)
        {
            var place = monsterSpawnPositions[(first + i) % count];
            if (Physics.RayCast(Position, place - Position, FreeDistance, spawnPositinRaycastMask, inTheWay) == 0) return place;
        }
        return null;
    }
}
