namespace LanternsBelow;

/// <summary>A bug that lies hidden in the sand. It spits from afar and bites from near.</summary>
public sealed class DesertBug : UnitEnemy
{
    public override string voice => "bug";
    public override string? restClip => "Idle";

    public static readonly Template Template = new("Enemies/DesertBug", it => it.AddEnemy(new DesertBug
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Beast,
        enemyBaseStats = new(health: 16, movementSpeed: 3.7f, sight: 6),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 2.5f)], atkSpeed = 1.1f, atkRange = 1 },
        rangedParameters = Spit.Of(DamageType.Poison, damage: 1.7f, speed: 0.9f),
        hitAnimationChance = 35, specialAnimationChance = 10,
    }));

    public int rangedChance = 50;

    protected override void InitStates()
    {
        var hidden = new SkeletonZombieHidden(this);
        var idle = new CommonIdleState(this);
        var chasePlayer = new CommonInterruptedChase(this);
        var meleeAttack = new CommonMeleeAttack(this);
        var rangedAttack = new CommonPreciseRangedAttack(this, rangedChance);
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        hidden.AddLinks(idle, chasePlayer, rangedAttack, meleeAttack);
        idle.AddLinks(idle, chasePlayer, meleeAttack, rangedAttack);
        chasePlayer.AddLinks(rangedAttack, meleeAttack, specialAnimation, chasePlayer, idle);
        meleeAttack.AddLinks(meleeAttack, rangedAttack, chasePlayer, specialAnimation, idle);
        rangedAttack.AddLinks(meleeAttack, specialAnimation, chasePlayer, rangedAttack, idle);
        specialAnimation.AddLinks(meleeAttack, rangedAttack, idle, chasePlayer);
        hit.AddLinks(chasePlayer, rangedAttack, meleeAttack, specialAnimation, idle);
        endGame.AddLinks(idle, specialAnimation);
        Begin(hidden);
        OnfirstSeenPlayer += () => restState = idle; // until then it lies hidden again when the hero comes back
    }
}
