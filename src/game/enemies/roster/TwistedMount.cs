namespace LanternsBelow;

/// <summary>A winged mount. It runs and shoots, or flies over the hero and strikes in passing.</summary>
public class TwistedMount : UnitEnemy
{
    public override string voice => "mount";

    public static readonly Template Template = new("Enemies/TwistedMount", it => it.AddEnemy(new TwistedMount
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Beast,
        enemyBaseStats = new(health: 30, movementSpeed: 2.6f, sight: 14),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 3.8f)], atkSpeed = 1, atkRange = 1.2f },
        rangedParameters = Quills(damage: 2),
        hitAnimationChance = 15, specialAnimationChance = 10,
    }, size: 1.4f));

    public int runChance = 50, flyChance = 50, shootChance = 70; // percent, each time that it could run, fly or shoot
    public RangedFloat shootTime = new(1.5f, 3); // seconds after which it may stop shooting
    public int shootInterruptChance = 100; // percent, each time that these have passed
    public int flySpeed = 8; // tiles a second
    public AudioClip[] flySound = AudioClip.LoadTakes("effects/gull_flap");

    protected UnitState idle = null!, runningChase = null!, flyingChase = null!, meleeAttack = null!, rangedAttack = null!;

    protected static EnemyRangedWeapParams Quills(float damage) => new()
    {
        allDamage = [new(DamageType.Physical, damage)], atkSpeed = 1, minShootRange = 4, atkRange = 10, shootingAngle = 25,
        projectileSpeed = 11, dispersionAngle = 4, gunFireTemplate = null, shootSound = AudioClip.Load("effects/claws_1"),
    };

    protected override void InitStates()
    {
        idle = new CommonIdleState(this);
        runningChase = new TwistedMountRunChase(this);
        flyingChase = new TwistedMountFlight(this);
        var touchdown = new TwistedMountTouchdown(this);
        meleeAttack = new CommonMeleeAttack(this);
        rangedAttack = new InterruptedVolley(this, shootChance, shootTime, shootInterruptChance);
        var rage = new CommonMeleeSpecialAnimation(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, rangedAttack, meleeAttack, runningChase, flyingChase);
        runningChase.AddLinks(rangedAttack, meleeAttack, runningChase, flyingChase, idle);
        flyingChase.AddLinks(touchdown);
        touchdown.AddLinks(rangedAttack, meleeAttack, runningChase, idle);
        meleeAttack.AddLinks(meleeAttack, rangedAttack, runningChase, flyingChase, idle);
        rangedAttack.AddLinks(rage, meleeAttack, flyingChase, runningChase, rangedAttack, idle);
        rage.AddLinks(meleeAttack, idle, runningChase, flyingChase, rangedAttack);
        hit.AddLinks(runningChase, flyingChase, rangedAttack, idle);
        Begin(idle);
    }

    /// <summary>Takes it off the floor, or puts it back. In the air it flies over all things and units.</summary>
    public void SetAirborne(bool isFlying)
    {
        if (isFlying) agent!.OverrideSpeed(flySpeed);
        else agent!.ResetSpeedOverride();
        SetNavAgentMap(isFlying ? NavMapType.Lower : NavMapType.All);
        obstacleCollider!.Enabled = !isFlying;
    }

    /// <summary>Makes it take off at once, for developers.</summary>
    public void DebugFlight() => ChangeState(flyingChase);
}

/// <summary>Runs after the hero until it can shoot.</summary>
public sealed class TwistedMountRunChase(TwistedMount mount) : CultistGunnerChase(mount)
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea() && RandomHelper.Dice(mount.runChance);
}

/// <summary>Takes off, flies over the hero, strikes in passing, and lands beyond him.</summary>
public sealed class TwistedMountFlight(TwistedMount mount) : EnemyState(mount)
{
    enum Stage { TakingOff, Swooping, FlyingOn, Landing }

    const float TimeToEscapePlayer = 0.5f; // seconds for which it flies on after it has reached the hero

    readonly EnemyWalk walk = new(mount);
    Stage stage;
    float escapeTime; // seconds left of FlyingOn
    double nextStrikeAt; // the time from which it may strike again

    public override ClipEvents[] WaitsFor => [("Takeoff", ["TakeoffAnimEnd"]), ("Fly", [])];
    public override bool isCanTransition => CanReachHero && RandomHelper.Dice(mount.flyChance);
    bool CanReachHero => enemy.IsPlayerSeen() && !Player!.isUnderRoof; // from the air

    public override void Start()
    {
        stage = Stage.TakingOff;
        nextStrikeAt = 0;
        enemy.anim.Speed = 1;
        enemy.anim.SetBool("Takeoff", true);
        StartLoop(mount.flySound);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "TakeoffAnimEnd") return;
        stage = Stage.Swooping;
        enemy.anim.SetBool("Takeoff", false);
        enemy.anim.SetBool("Fly", true);
        mount.SetAirborne(true);
        walk.GoTo(Player!.Center);
    }

    public override void Update()
    {
        if (stage == Stage.TakingOff) return;
        enemy.FlipToMovement();
        Strike();
        if (stage == Stage.Swooping)
        {
            if (CanReachHero) Swoop();
            else stage = Stage.Landing;
        }
        else if (stage == Stage.FlyingOn)
        {
            escapeTime -= Time.Delta;
            if (escapeTime <= 0 || walk.IsArrived()) stage = Stage.Landing;
        }
        if (stage == Stage.Landing) Land();
    }

    /// <summary>Flies to the hero, and then on to any place.</summary>
    void Swoop()
    {
        if (walk.IsTimeToFollow()) walk.GoTo(Player!.Center);
        if (walk.IsStuck()) walk.TurnBack();
        else if (walk.IsArrived())
        {
            walk.GoTo(enemy.room.GetRandomPoint(Player!.Center, Direction2.None, minDistance: 1));
            escapeTime = TimeToEscapePlayer;
            stage = Stage.FlyingOn;
        }
    }

    /// <summary>Lands where it can stand, and looks for such a place if this is none.</summary>
    void Land()
    {
        if (NavMapManager.Instance!.allObstaclesMap.IsOnFloor(enemy.Position)) ChangeStateIfPossible();
        else if (walk.IsArrived()) walk.Wander();
    }

    void Strike()
    {
        if (Time.Now < nextStrikeAt || !IsInReach) return;
        nextStrikeAt = Time.Now + enemy.meleeParams.AtkPeriod;
        enemy.StrikePlayer();
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Takeoff", false);
        enemy.anim.SetBool("Fly", false);
        enemy.agent!.Stop();
        if (stage != Stage.TakingOff) mount.SetAirborne(false);
        StopLoop();
    }
}

/// <summary>Comes down to the ground, and stands.</summary>
public sealed class TwistedMountTouchdown(UnitEnemy enemy) : EnemyAct(enemy, "Touchdown", "TouchdownAnimEnd")
{
    public override bool isCanTransition => true;

    public override void Start()
    {
        base.Start();
        enemy.agent!.Stop();
        enemy.body!.Velocity = default;
    }
}
