namespace LanternsBelow;

/// <summary>A creature that goes to where it can shoot at the hero, and does so for a while.</summary>
public sealed class ElderThing : UnitEnemy
{
    public override string voice => "elder";

    public static readonly Template Template = new("Enemies/ElderThing", it => it.AddEnemy(new ElderThing
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Alien,
        enemyBaseStats = new(health: 26, movementSpeed: 2.6f, sight: 14),
        rangedParameters = Spit.Of(DamageType.Electrical, damage: 1.5f, speed: 1.2f, range: 11, angle: 30, nearest: 2.5f),
        chaseTime = new(1, 2), hitAnimationChance = 20, specialAnimationChance = 10,
    }, size: 1.2f));

    public RangedFloat shootTime = new(1.5f, 3); // seconds after which it may stop shooting
    public int shootInterruptChance = 60; // percent, each time that these have passed

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new ElderThingChaseShootingPosition(this);
        var rage = new CommonMeleeSpecialAnimation(this);
        var ranged = new ElderThingShooting(this, shootTime, shootInterruptChance);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(rage, ranged, chase, idle);
        chase.AddLinks(ranged, rage, chase, idle);
        rage.AddLinks(chase, ranged, idle);
        ranged.AddLinks(rage, ranged, chase, idle);
        hit.AddLinks(ranged, chase, idle);
        Begin(idle);
    }
}

/// <summary>Goes to where it can shoot from, but lets other states follow now and then.</summary>
public sealed class ElderThingChaseShootingPosition(UnitEnemy enemy) : CultistGunnerChase(enemy)
{
    readonly Interruption interruption = new(enemy.chaseTime, enemy.chaseInterruptChance);

    protected override float LongestTime => float.PositiveInfinity;
    protected override bool IsWalkOver() => base.IsWalkOver() || interruption.Tick();

    public override void Start()
    {
        base.Start();
        interruption.Begin();
    }

    protected override bool GetsOutOfDeadEnd()
    {
        interruption.Begin(EnemyWalk.DetourTime);
        return base.GetsOutOfDeadEnd();
    }
}

/// <summary>Shoots for a while, as long as the hero is in the line of fire.</summary>
public sealed class ElderThingShooting(UnitEnemy enemy, RangedFloat shootTime, int interruptChance) : CommonPreciseRangedAttack(enemy)
{
    readonly Interruption interruption = new(shootTime, interruptChance);

    public override void Start()
    {
        base.Start();
        enemy.agent!.Stop();
        interruption.Begin();
    }

    public override void Update()
    {
        if (interruption.Tick() || !HasTarget) isActive = false;
        base.Update();
    }
}
