namespace LanternsBelow;

/// <summary>The Scullery, a boss that sinks, rises and spits. After its death two smaller enemies may remain.</summary>
public sealed class BigShoggoth : UnitEnemy
{
    public static readonly Template Template = new("Enemies/BigShoggoth", it =>
    {
        it.AddBoss(new BigShoggoth
        {
            monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Shoggoth,
            enemyBaseStats = new(health: 780, movementSpeed: 2.4f, sight: 8),
            meleeParams = new() { allDamage = [new(DamageType.Acid, 4.9f)], atkSpeed = 0.8f, atkRange = 1.6f },
            rangedParameters = Spit.OfBoss(DamageType.Acid, damage: 2.8f, speed: 0.7f),
            hitAnimationChance = 5, specialAnimationChance = 15, chaseTime = new(1, 2),
        }, new() { name = Texts.Scullery }, size: 1.8f);
        it.AddPhasesAtHealth(new(0.5f, 1.5f, 1.1f), 2 / 3f, 1 / 3f);
    });

    public ZoneMonstersList monsterList = new("BigShoggoth", MidMiniShoggoth.Template);
    public int rangedAttackChange = 40, deathDivisionChance = 50; // percent, for a spit and for two enemies
    public float maxHideTime = 6; // seconds

    /// <summary>Returns where it comes up when it wants to do so at the given place. Its arena sets this.</summary>
    public Func<Vector2, Vector2> placeToRise = wanted => wanted;

    protected override void InitStates()
    {
        var awaitSpawn = new SlimeAwaitSpawn(this);
        var spawn = new SlimeRespawn(this);
        var stray = new SlimeStray(this);
        var hidden = new SlimeHidden(this, spawn, maxHideTime);
        var chase = new CommonInterruptedChase(this);
        var dive = new BigShoggothDive(this, spawn);
        var attack = new SlimeAttack(this);
        var attack2 = new BigShoggothAttack2(this, rangedAttackChange);
        hit = new CommonHit(this);
        death = new ShoggothDivisionDeath(this, deathDivisionChance, monsterList);
        endGame = new SlimeHidden(this, null, maxHideTime);
        // the states that may follow each state, in the order in which they are tried
        awaitSpawn.AddLinks(spawn);
        spawn.AddLinks(stray, attack, chase);
        stray.AddLinks(attack, chase);
        hidden.AddLinks(spawn);
        chase.AddLinks(dive, attack2, attack, chase, hidden);
        attack.AddLinks(attack2, attack, chase, hidden);
        attack2.AddLinks(attack2, attack, chase, hidden);
        hit.AddLinks(chase, attack2, attack, hidden);
        endGame.AddLinks(spawn);
        Begin(awaitSpawn);
    }
}

/// <summary>Spits at the hero, also steeply upwards or downwards.</summary>
public sealed class BigShoggothAttack2(UnitEnemy enemy, int rangedAttackChance) : AimedShot(enemy, "Attack2")
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && RandomHelper.Dice(rangedAttackChance) && enemy.IsWithinShootRange() && enemy.CanHitPlayer();
}

/// <summary>Sinks, and comes up under a hero who keeps away. Without this, he could win by shooting from afar. Boiling water warns him.</summary>
public sealed class BigShoggothDive(BigShoggoth shoggoth, UnitState spawn) : EnemyState(shoggoth)
{
    const float FarDistance = 4.5f; // tiles
    const float Pause = 3, WarningTime = 0.9f; // seconds from one dive to the next, and for which the water boils

    double nextDiveAt;
    Vector2 place;
    float timeUntilRise; // 0 while it still sinks

    public override (string Parameter, string[] Events)[] WaitsFor => [("Hide", ["OnHideEnd"])];
    public override bool isCanTransition =>
        Time.Now >= nextDiveAt && Player is { isDead: false, isInvisible: false } && enemy.GetDistanceToPlayer() > FarDistance;

    public override void Start()
    {
        nextDiveAt = Time.Now + Pause;
        timeUntilRise = 0;
        enemy.agent!.Stop();
        enemy.anim.SetBool("Hide", true);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnHideEnd" || timeUntilRise > 0) return;
        enemy.SetVisibleAndHittable(false);
        place = shoggoth.placeToRise(Player!.Position);
        timeUntilRise = WarningTime;
        BoilingWater.Body.Instantiate<GroundThorn>(place, parent: enemy.room.Object)
            .Inititalize(enemy.meleeParams.allDamage, GroundThorn.AttackTime / WarningTime);
    }

    public override void Update()
    {
        if (timeUntilRise == 0) return;
        timeUntilRise -= Time.Delta;
        if (timeUntilRise > 0) return;
        enemy.Position = place;
        enemy.ChangeState(spawn);
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Hide", false);
        enemy.SetVisibleAndHittable(true);
    }
}
