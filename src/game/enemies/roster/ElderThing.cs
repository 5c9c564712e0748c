namespace LanternsBelow;

/// <summary>A thing older than the ice. It flies to where it can see, and shoots until it loses interest.</summary>
public sealed class ElderThing : UnitEnemy
{
    public override string voice => "elder";

    public static readonly Template Template = new("Enemies/ElderThing", it => it.AddEnemy(new ElderThing
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Alien,
        enemyBaseStats = new(health: 26, movementSpeed: 2.6f, sight: 14),
        rangedParameters = Spit.Of(DamageType.Electrical, damage: 1.8f, speed: 1.2f, range: 11, angle: 30, nearest: 1.5f, preferred: 4),
        chaseTime = new(1, 2), hitAnimationChance = 20, specialAnimationChance = 10,
    }, size: 1.2f));

    public RangedFloat shootTime = new(1.5f, 3);
    public int shootInterruptChance = 60;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var chase = new ElderThingChaseShootingPosition(this);
        var retreat = new CultistRifleChase(this, checkPlayerPosition: false);
        var rage = new CommonMeleeSpecialAnimation(this);
        var ranged = new InterruptedVolley(this, 100, shootTime, shootInterruptChance);
        AddCommonStates();

        idle.AddLinks(rage, ranged, chase, idle);
        chase.AddLinks(ranged, rage, chase, idle);
        rage.AddLinks(chase, ranged, idle);
        ranged.AddLinks(rage, retreat);
        retreat.AddLinks(ranged, chase, idle);
        hit.AddLinks(ranged, chase, idle);
        endGame.AddLinks(idle);
        Begin(idle);
    }
}

/// <summary>Flies to where it can shoot from, unless something else comes to its minds on the way.</summary>
public sealed class ElderThingChaseShootingPosition(UnitEnemy enemy) : CultistGunnerChase(enemy)
{
    readonly Interruption interruption = new(enemy.chaseTime, enemy.chaseInterruptChance);

    protected override bool IsThere => base.IsThere || interruption.IsDue();

    public override void Start()
    {
        base.Start();
        interruption.Begin();
    }
}
