namespace LanternsBelow;

/// <summary>What Followed the Sledges, a boss with three kinds of blows. From afar he throws snow, some of which stays on the floor.</summary>
public sealed class GrophKeh : UnitEnemy
{
    public override string voice => "goog";

    /// <summary>Snow that lies on the floor for a while, and puts out fires.</summary>
    static readonly Template lyingSnow = new("Effects/WhiteGround", it =>
    {
        WhiteGround.AddFlowers(it, new(0.5f, 0.58f, 0.7f, 0.85f));
        it.Add<Snuffs>();
    });

    static readonly Template snowLump = Bullets.Falling("SnowLump", "shot_ice", Bullets.IceBurst, "ice_shard", lyingSnow);

    public static readonly Template Template = new("Enemies/GrophKeh", it =>
    {
        it.AddBoss(new GrophKeh
        {
            monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Beast, baseDamageResists = [new(DamageType.Ice, 60)],
            enemyBaseStats = new(health: 840, movementSpeed: 4, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 5.4f)], atkSpeed = 1, atkRange = 2.1f },
            rangedParameters = Spit.OfBoss(DamageType.Ice, damage: 4.7f, speed: 1.1f),
            hitAnimationChance = 5, chaseTime = new(1, 2), chaseInterruptChance = 60,
        }, new() { name = Texts.WhatFollowedTheSledges, color = UIBossHealth.Teal }, size: 1.7f);
        it.AddPhasesAtHealth(new(0.5f, 1.5f, 1.2f), 2 / 3f, 1 / 3f);
    });

    public int AOEChance = 20, rangedChance = 75;
    public string aoeAnimName = "AOE";
    public Template aoeBbulletTemplate = snowLump;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chasePlayer = new CommonInterruptedChase(this);
        var meleeAttack = new MeleeAttackMultiAnim(this, 3);
        var rangedAttack = new CommonPreciseRangedAttack(this, rangedChance);
        var aoeAttack = new GrophKehRangedAttack(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, chasePlayer, aoeAttack, meleeAttack, rangedAttack);
        chasePlayer.AddLinks(aoeAttack, meleeAttack, rangedAttack, idle);
        meleeAttack.AddLinks(aoeAttack, meleeAttack, rangedAttack, chasePlayer, idle);
        rangedAttack.AddLinks(aoeAttack, meleeAttack, rangedAttack, chasePlayer, idle);
        aoeAttack.AddLinks(meleeAttack, rangedAttack, chasePlayer, idle);
        hit.AddLinks(chasePlayer, meleeAttack, aoeAttack, rangedAttack, idle);
        endGame.AddLinks(idle);
        Begin(idle);
        Get<BossPhases>()!.OnPhase += _ => AOEChance += 8;
    }
}

/// <summary>Throws a large lump of snow, which stays on the floor.</summary>
public sealed class GrophKehRangedAttack(GrophKeh boss) : EnemyAct(boss, boss.aoeAnimName, endAt: "OnAttackEnd", actAt: "AttackTrigger")
{
    readonly Template originalBullet = boss.rangedParameters.bulletTemplate;

    public override bool isCanTransition => RandomHelper.Dice(boss.AOEChance) && !isActive && enemy.IsPlayerSeen() && enemy.IsPlayerInShootArea();

    public override void Start()
    {
        base.Start();
        enemy.agent!.Stop();
        enemy.FlipToAttackDirection();
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
    }

    public override void Finish()
    {
        base.Finish();
        enemy.rangedParameters.bulletTemplate = originalBullet;
    }

    protected override void Act()
    {
        enemy.rangedParameters.bulletTemplate = boss.aoeBbulletTemplate;
        enemy.Shoot(enemy.FlipToAttackDirection());
    }
}
