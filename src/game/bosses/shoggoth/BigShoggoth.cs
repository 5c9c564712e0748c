namespace LanternsBelow;

/// <summary>The Scullery: it has been washing up for longer than there have been plates. It sinks, rises, spits, and may become two.</summary>
public sealed class BigShoggoth : UnitEnemy
{
    public static readonly Template Template = new("Enemies/BigShoggoth", it =>
    {
        it.AddMaster(new BigShoggoth
        {
            monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Shoggoth,
            enemyBaseStats = new(health: 560, movementSpeed: 2.4f, sight: 8),
            meleeParams = new() { allDamage = [new(DamageType.Acid, 6)], atkSpeed = 0.8f, atkRange = 1.6f },
            rangedParameters = Spit.OfMaster(DamageType.Acid, damage: 3.5f, speed: 0.7f),
            hitAnimationChance = 5, specialAnimationChance = 15, chaseTime = new(2, 4),
        }, new() { name = 2522 }, size: 1.8f);
    });

    public ZoneMonstersList monsterList = new("BigShoggoth", MidMiniShoggoth.Template);
    public int rangedAttackChange = 40, deathDivisionChance = 50;
    public float maxHideTime = 6;

    protected override void InitStates()
    {
        var awaitSpawn = new SlimeAwaitSpawn(this);
        var spawn = new SlimeRespawn(this);
        var stray = new SlimeStray(this);
        var hidden = new SlimeHidden(this, spawn, maxHideTime);
        var chase = new CommonInterruptedChase(this);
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

/// <summary>Spits from the mouth that was nearer when it drew breath, also steeply up or down.</summary>
public sealed class BigShoggothAttack2(UnitEnemy enemy, int rangedAttackChance) : AimedShot(enemy, "Attack2")
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && RandomHelper.Dice(rangedAttackChance) && enemy.IsWithinShootRange() && enemy.CanHitPlayer();
}
