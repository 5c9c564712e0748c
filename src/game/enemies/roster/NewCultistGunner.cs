namespace LanternsBelow;

/// <summary>A slow machine gunner who fires bursts from afar.</summary>
public class NewCultistGunner : UnitEnemy
{
    public static readonly Template Template = new("Enemies/NewCultistGunner", it => it.AddEnemy(new NewCultistGunner
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Cultist,
        enemyBaseStats = new(health: 20, movementSpeed: 2.1f, sight: 13),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 2.5f)], atkSpeed = 0.9f, atkRange = 1.1f },
        rangedParameters = MachineGun(damage: 0.6f, spread: 9),
        hitAnimationChance = 15, specialAnimationChance = 25,
    }));

    /// <summary>Whether he may also rage after a blow or a hit, and not only after shots of his own.</summary>
    protected virtual bool RagesAnytime => true;

    protected static EnemyRangedWeapParams MachineGun(float damage, float spread) => new()
    {
        allDamage = [new(DamageType.Physical, damage)], atkSpeed = 4, minShootRange = 5, atkRange = 10, shootingAngle = 20, projectileSpeed = 11,
        dispersionAngle = spread, shellTemplate = Shells.Revolver, shootSound = AudioClip.Load("effects/drum_gun_1"),
    };

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new CultistGunnerChase(this);
        var melee = new CommonMeleeAttack(this);
        var ranged = new CultistRangedAttack(this);
        var rage = new CultistSpecialAnimation(this);
        AddCommonStates();
        UnitState[] rageAnytime = RagesAnytime ? [rage] : [];
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, ranged, chase, melee);
        chase.AddLinks(ranged, melee, chase, idle);
        melee.AddLinks([.. rageAnytime, melee, ranged, chase, idle]);
        ranged.AddLinks(rage, ranged, melee, chase, idle);
        rage.AddLinks(idle, chase, melee, ranged);
        hit.AddLinks([chase, melee, ranged, .. rageAnytime, idle]);
        endGame.AddLinks(idle, rage);
        Begin(idle);
    }
}

/// <summary>Shoots at once, and then with each pass of the clip for up to two seconds.</summary>
public sealed class CultistRangedAttack(UnitEnemy enemy) : EnemyAct(enemy, "RangedAttack", "OnRangedAttackEnd")
{
    const float MaxBarrageTime = 2; // seconds after which he begins no further shot

    double startTime; // when he began to shoot
    bool isLeft; // whether he shoots to his left; he does not turn if the hero runs past him

    public override bool isCanTransition => HasTarget && !isActive;
    protected override bool IsOver => !isActive || !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        startTime = Time.Now;
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        isLeft = enemy.FlipToAttackDirection();
        enemy.Shoot(isLeft);
    }

    protected override void End() // of each pass
    {
        if (Time.Now <= startTime + MaxBarrageTime && enemy.IsPlayerInShootArea()) enemy.Shoot(isLeft);
        else base.End();
    }
}
