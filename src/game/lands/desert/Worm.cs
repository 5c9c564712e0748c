namespace LanternsBelow;

/// <summary>A worm that moves under the floor, where nothing can hurt it, and comes up to bite or to spit.</summary>
public sealed class Worm : UnitEnemy
{
    public override string voice => "bug";

    public static readonly Template Template = new("Enemies/Worm", it => it.AddEnemy(new Worm
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Beast,
        enemyBaseStats = new(health: 23, movementSpeed: 6.2f, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 5)], atkSpeed = 0.9f, atkRange = 1.2f },
        rangedParameters = Spit.Of(DamageType.Acid, damage: 2.5f, speed: 0.9f, angle: 60, nearest: 0, flight: 16, spread: 15),
    }, size: 1.2f));

    public int rengedChance = 50; // percent: the chance that it spits

    public bool isUnderground { get; private set; }

    protected override void InitStates()
    {
        var idle = new WormIdle(this);
        var movement = new WormMove(this);
        var bite = new WormMelee(this);
        var spit = new CommonPreciseRangedAttack(this, rengedChance);
        death = new CommonDeath(this);
        endGame = new WormIdle(this);
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(bite, idle, movement);
        movement.AddLinks(new WormRise(this, spit), new WormRise(this, bite));
        bite.AddLinks(spit, movement, bite, idle);
        spit.AddLinks(movement, bite, idle);
        endGame.AddLinks(bite, idle, movement);
        Begin(idle);
    }

    public void SetUndergroundStatus(bool value)
    {
        isUnderground = value;
        shadow!.Enabled = damageReciever.Enabled = obstacleCollider!.Enabled = !value;
    }

    /// <summary>Lets it begin to come up. It is above the floor at the clip's event "OnUp".</summary>
    public void BeginToRise()
    {
        agent!.Stop();
        anim.SetBool("Up", true);
        sfx?.PlaySound(AudioClip.LoadTakes("effects/rise"));
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (!isUnderground) base.SetDamage(damage, hitPoint);
    }

    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint)
    {
        if (!isUnderground) base.SetEffect(effect, hitPoint);
    }

    /// <summary>Brings it up to die, since a wound from before may kill it below.</summary>
    protected override void BeforeDeathActions()
    {
        SetUndergroundStatus(false);
        base.BeforeDeathActions();
    }
}

/// <summary>Stands above the floor and waits until it sees the hero. If it was below, it comes up first.</summary>
public sealed class WormIdle(Worm worm) : EnemyState(worm)
{
    const float TimeOfIdleWalk = 2; // seconds

    float movementTime;

    public override (string Parameter, string[] Events)[] WaitsFor => [("Up", ["OnUp"])];
    public override bool isCanTransition => !enemy.IsPlayerSeen();

    public override void Start()
    {
        movementTime = 0;
        if (worm.isUnderground) worm.BeginToRise();
        else enemy.anim.SetBool("Idle", true);
        StartLoop(SoundClipType.Idle);
    }

    public override void Update()
    {
        if (worm.isUnderground) return; // it is still coming up
        movementTime += Time.Delta;
        if (enemy.IsPlayerSeen() || movementTime > TimeOfIdleWalk) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnUp") return;
        worm.SetUndergroundStatus(false);
        enemy.anim.SetBool("Idle", true);
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Up", false);
        enemy.anim.SetBool("Idle", false);
        StopLoop();
    }
}

/// <summary>A bite, which is heard only if it hits.</summary>
public sealed class WormMelee(Worm worm) : CommonMeleeAttack(worm)
{
    protected override bool IsMissHeard => false;
}

/// <summary>Comes up to bite or to spit, and then does so.</summary>
public sealed class WormRise(Worm worm, EnemyState act) : EnemyState(worm)
{
    public override (string Parameter, string[] Events)[] WaitsFor => [("Up", ["OnUp"])];
    public override bool isCanTransition => act.isCanTransition;

    public override void Start() => worm.BeginToRise();

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnUp") return;
        worm.SetUndergroundStatus(false);
        worm.ChangeState(act);
    }

    public override void Finish() => enemy.anim.SetBool("Up", false);
}

/// <summary>Goes down and follows the hero there. Only the movement of the floor shows where it is.</summary>
public sealed class WormMove(Worm worm) : CommonInterruptedChase(worm)
{
    protected override bool IsInterrupted() => false;

    public override (string Parameter, string[] Events)[] WaitsFor => [("Down", ["OnDown"])];

    public override void Start()
    {
        enemy.anim.Speed = 1;
        if (worm.isUnderground) base.Start();
        else enemy.anim.SetBool("Down", true);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnDown") return;
        worm.SetUndergroundStatus(true);
        enemy.anim.SetBool("Down", false);
        base.Start();
    }

    public override void Update()
    {
        if (worm.isUnderground) base.Update();
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Down", false);
        base.Finish();
    }
}
