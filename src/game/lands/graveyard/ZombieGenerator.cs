namespace LanternsBelow;

/// <summary>A tomb that lets out a zombie whenever it sees the hero and the last one is dead, until it is destroyed.</summary>
public sealed class ZombieGenerator : Generator
{
    public override string voice => "stone";
    protected override int Warning => Texts.ThatTombKeepsLettingPeople;

    static readonly Vector2 Doorstep = new(0, -0.35f);

    public static readonly Template Template = new("Enemies/ZombieGenerator", it =>
    {
        var door = it.AddChild("Door");
        door.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        door.Add(new SpriteOrder { isStatic = false, sortingOrderTweak = 1 });
        var dust = door.AddChild("Dust", at: new(0, 0.2f));
        dust.Add(new Particles
        {
            Rate = 14, Lifetime = (0.4f, 0.9f), Speed = (0.2f, 0.7f), Spread = 120, Area = new(0.8f, 0.1f), Scale = (1, 2),
            Colour = new(0.7f, 0.66f, 0.6f, 0.6f), EndColour = new(0.7f, 0.66f, 0.6f, 0),
            SortingLayer = Sorting.Effects,
        });
        dust.Active = false;
        it.AddEnemy(new ZombieGenerator
        {
            doorHandler = door.Add(new GeneratorDoorHandler { animator = door.Add(new Animator(new("creatures/zombiegeneratordoor"))), particles = dust }),
            obstacleCollider = it.Add(new BoxCollider { Size = new(1.8f, 0.9f), Offset = new(0, 0.5f) }),
            monsterType = EnemyType.Generator, monsterRace = EnemyRace.Undead, baseDamageResists = [new(DamageType.Physical, 20)],
            enemyBaseStats = new(health: 36, movementSpeed: 0, sight: 12),
        }, size: 1.3f);
    });

    public int limitAliveEnemies = 1;
    public float monsterSpawnDelay = 7; // seconds
    public GeneratorDoorHandler doorHandler = null!;
    public ZoneMonstersList monsterList = new("Who lives in it", SlowZombie.Template);
    public Template explosionVfx = Explosions.View;

    /// <summary>Makes other enemies walk round it.</summary>
    protected override void FirstFrame()
    {
        base.FirstFrame();
        ZoneManager.instance?.AdjustNavMaps();
    }

    protected override void InitStates()
    {
        var idle = new ZombieGeneratorMainState(this);
        death = new ZombieGeneratorDeath(this);
        endGame = idle;
        Begin(idle);
    }

    public override void DisplayDamage()
    {
        base.DisplayDamage();
        if (!isDead) sfx?.PlaySound(SoundClipType.Hit); // other kinds make this sound in their state for a hit, but a tomb has none
    }

    /// <summary>Lets a zombie out, which need not rise from the floor first, and knows where the hero is.</summary>
    public UnitEnemy? Release()
    {
        var kinds = monsterList.zonePossibleMonsters;
        var released = SpawnInRoom(kinds[Rng.Int(0, kinds.Length)], Position + Doorstep);
        (released as BuriedUndead)?.SkipRising();
        released?.alwaysSeePlayer = true;
        CountEnemy();
        return released;
    }

    protected override void BeforeDeathActions()
    {
        base.BeforeDeathActions();
        doorHandler.Object.Active = false;
        Blast.Show(explosionVfx, Position + UnitParts.Chest);
    }
}

/// <summary>The death of the tomb, which leaves a heap that one can walk over.</summary>
public sealed class ZombieGeneratorDeath(UnitEnemy enemy) : CommonDeath(enemy)
{
    public override void OnDeathEnd()
    {
        base.OnDeathEnd();
        ZoneManager.instance?.AdjustNavMaps();
    }
}

/// <summary>The door of a tomb, which tells when it stands open, and when it is shut again.</summary>
public sealed class GeneratorDoorHandler : Component
{
    public Action doorOpened = () => { }, doorClosed = () => { };
    public Animator animator = null!;

    /// <summary>Dust that is seen while the door moves.</summary>
    public SceneObject particles = null!;

    protected override void Wake() => animator.Raised += eventName =>
    {
        if (eventName == "OpenedTrigger") OpenedTrigger();
        else if (eventName == "ClosedTrigger") ClosedTrigger();
    };

    public void OpenedTrigger()
    {
        particles.Active = false;
        doorOpened();
    }

    public void ClosedTrigger()
    {
        particles.Active = false;
        doorClosed();
    }

    public void Move(bool isOpening)
    {
        Set(isOpening, !isOpening);
        particles.Active = true;
        SoundManager.PlayAt("effects/creak", Position);
    }

    /// <summary>Shuts it at once, without a movement.</summary>
    public void Shut()
    {
        Set(isOpening: false, isClosing: false);
        particles.Active = false;
    }

    void Set(bool isOpening, bool isClosing)
    {
        animator.SetBool("Opening", isOpening);
        animator.SetBool("Closing", isClosing);
    }
}

/// <summary>The tomb opens its door, lets a zombie out, and shuts the door as soon as he is out of the way.</summary>
public sealed class ZombieGeneratorMainState : EnemyState
{
    const float Doorway = 1.5f; // tiles within which a zombie is in the way of the door

    readonly ZombieGenerator generator;
    readonly List<UnitEnemy> aliveEnemys = new(10);
    UnitEnemy? lastSpawnedEnemy;
    float currentTime; // seconds in which another zombie could have come, but the door was shut
    bool isOpened; // whether the door stands open
    bool isAnimPlaying; // whether the door is not shut: true from the moment when it begins to open

    public ZombieGeneratorMainState(ZombieGenerator generator) : base(generator)
    {
        this.generator = generator;
        currentTime = generator.monsterSpawnDelay; // the first comes at first sight
        generator.doorHandler.doorOpened += SetDoorOpened;
        generator.doorHandler.doorClosed += () => isAnimPlaying = false;
    }

    public override void Update()
    {
        if (isOpened && !IsZombieInTheWay())
        {
            isOpened = false;
            generator.doorHandler.Move(isOpening: false);
        }
        if (isAnimPlaying || !IsCanCast()) return;
        currentTime += Time.Delta;
        if (currentTime < generator.monsterSpawnDelay) return;
        currentTime = 0;
        isAnimPlaying = true;
        generator.doorHandler.Move(isOpening: true);
    }

    /// <summary>Tells whether another zombie may come: the tomb sees the hero, and not too many live.</summary>
    bool IsCanCast()
    {
        aliveEnemys.RemoveAll(it => !it.Exists() || it.isDead);
        return enemy.IsPlayerSeen() && aliveEnemys.Count < generator.limitAliveEnemies;
    }

    /// <summary>Lets the zombie out only now that the door is open: the picture has no room behind it, so he would stand before a shut door.</summary>
    void SetDoorOpened()
    {
        if (enemy.isDead || generator.Release() is not { } released) return;
        lastSpawnedEnemy = released;
        isOpened = true;
        aliveEnemys.Add(released);
    }

    bool IsZombieInTheWay() =>
        lastSpawnedEnemy is { isDead: false } last && last.Exists() && Vector2.Distance(last.Position, enemy.Position) <= Doorway;

    public override void Finish()
    {
        isOpened = isAnimPlaying = false;
        generator.doorHandler.Shut();
    }
}
