namespace LanternsBelow;

/// <summary>Number Twenty, a boss who comes out of the body of Number Nineteen, and has two ways to spit.</summary>
public sealed class ZombieBossSpider : UnitEnemy, IRespawnable
{
    public static readonly Template Template = new("Enemies/NumberTwenty", it =>
    {
        it.AddBoss(new ZombieBossSpider
        {
            monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Zombie,
            enemyBaseStats = new(health: 350, movementSpeed: 4, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 5.8f)], atkSpeed = 1, atkRange = 1.5f },
            rangedParameters = Spit.OfBoss(DamageType.Acid, damage: 5.2f, speed: 1),
            hitAnimationChance = 5, specialAnimationChance = 15, chaseTime = new(1, 2),
        }, new() { name = Texts.NumberTwenty }, size: 1.5f);
    });

    public int meleeChance = 70, ranged1Chance = 50, ranged2Chance = 30; // percent

    UnitState respawn = null!;

    public void BeforeRespawn(bool flip) => FlipSprite(flip);

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        respawn = new ZombieBossSpiderRespawn(this, idle);
        var chase = new CommonInterruptedChase(this);
        var rage = new CommonMeleeSpecialAnimation(this);
        var melee = new CommonMeleeAttack(this, meleeChance);
        var ranged1 = new CommonPreciseRangedAttack(this, ranged1Chance, "Ranged1");
        var ranged2 = new CommonPreciseRangedAttack(this, ranged2Chance, "Ranged2");
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(rage, melee, ranged1, ranged2, chase, idle);
        chase.AddLinks(melee, ranged1, ranged2, rage, chase, idle);
        rage.AddLinks(chase, ranged1, ranged2, melee, idle);
        melee.AddLinks(rage, melee, chase, idle);
        ranged1.AddLinks(rage, melee, ranged2, ranged1, chase, idle);
        ranged2.AddLinks(rage, melee, ranged1, ranged2, chase, idle);
        hit.AddLinks(chase, idle, melee, ranged1, ranged2);
        endGame.AddLinks(idle);
        restState = idle;
        Begin(respawn);
    }

    /// <summary>Shows a hit while it rises, but is not stopped by it.</summary>
    public override void DisplayDamage()
    {
        if (currentState == respawn) VisualizeHit();
        else base.DisplayDamage();
    }
}

/// <summary>Comes out of the body of Number Nineteen. Nothing interrupts it.</summary>
public sealed class ZombieBossSpiderRespawn(UnitEnemy enemy, UnitState idle) : EnemyAct(enemy, "Respawn", endAt: "OnAnimEnd", actAt: "OnAnimStart")
{
    public override void Start()
    {
        base.Start();
        enemy.spriteRenderer.Enabled = enemy.shadow!.Enabled = false;
        enemy.sfx?.PlaySound(SoundClipType.Special);
    }

    protected override void Act() => enemy.spriteRenderer.Enabled = true;
    protected override void End() => enemy.ChangeState(idle);

    public override void Finish()
    {
        base.Finish();
        enemy.spriteRenderer.Enabled = enemy.shadow!.Enabled = true;
    }
}
