namespace LanternsBelow;

/// <summary>The Scullery: it has been washing up for longer than there have been plates. It sinks, rises, spits, and may become two.</summary>
public sealed class BigShoggoth : UnitEnemy
{
    public static readonly Template Template = new("Enemies/BigShoggoth", it =>
    {
        it.AddEnemy(new BigShoggoth
        {
            monsterRole = EnemyRole.BigBoss, monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Shoggoth, effectImmunity = EffectImmunity.Stun | EffectImmunity.Freeze,
            enemyBaseStats = new(health: 560, movementSpeed: 2.4f, sight: 8),
            meleeParams = new() { allDamage = [new(DamageType.Acid, 6)], atkSpeed = 0.8f, atkRange = 1.6f },
            rangedParameters = BossShots.Spit(DamageType.Acid, damage: 3.5f, speed: 0.7f),
            hitAnimationChance = 5, specialAnimationChance = 15,
        }, size: 1.8f);
        it.Add(new DrawHealthUI { property = new() { name = 2522 } });
    });

    public ZoneMonstersList monsterList = new("BigShoggoth", MidMiniShoggoth.Template);
    public int rangedAttackChange = 40, deathDivisionChance = 50, chaseInterruptChance = 50;
    public RangedFloat chaseTime = new(2, 4);
    public float maxHideTime = 6;

    protected override void InitStates()
    {
        var awaitSpawn = new SlimeAwaitSpawn(this);
        var spawn = new SlimeRespawn(this);
        var stray = new SlimeStray(this);
        var hidden = new SlimeHidden(this, spawn, maxHideTime);
        var chase = new CommonInterruptedChase(this, chaseTime, chaseInterruptChance);
        var attack = new SlimeAttack(this);
        var attack2 = new BigShoggothAttack2(this, rangedAttackChange);
        (hit, death, endGame) = (new CommonHit(this), new ShoggothDivisionDeath(this, deathDivisionChance, monsterList), new SlimeHidden(this, null, maxHideTime));

        awaitSpawn.AddLinks(spawn);
        spawn.AddLinks(stray, attack, chase);
        stray.AddLinks(attack, chase);
        hidden.AddLinks(spawn);
        chase.AddLinks(attack2, attack, chase, hidden);
        attack.AddLinks(attack2, attack, chase, hidden);
        attack2.AddLinks(attack2, attack, chase, hidden);
        hit.AddLinks(chase, attack2, attack, hidden);
        endGame.AddLinks(spawn);
        Begin(awaitSpawn);
    }
}

/// <summary>Spits from the mouth that was nearer when it drew breath.</summary>
public sealed class BigShoggothAttack2(UnitEnemy enemy, int rangedAttackChance) : EnemyAct(enemy, "Attack2", "OnAttackEnd", "AttackTrigger")
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && RandomHelper.Dice(rangedAttackChance) && enemy.IsWithinShootRange() && enemy.CanHitPlayer();
    protected override bool IsOver => !isActive || !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.agent!.Stop();
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        enemy.FlipToAttackDirection();
    }

    protected override void Act()
    {
        enemy.rangedWeapon.PreciseShot(enemy.GetPoint("muzzle", enemy.spriteRenderer.FlipX));
        enemy.PlayShootSound();
    }
}
