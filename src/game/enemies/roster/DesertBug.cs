namespace LanternsBelow;

/// <summary>A bug that lies hidden in the sand. It spits from afar and bites from near.</summary>
public sealed class DesertBug : UnitEnemy
{
    public override string voice => "bug";
    public override string? restClip => "Idle"; // not the first clip of its sheet, which shows it in the sand

    public static readonly Template Template = new("Enemies/DesertBug", it => it.AddEnemy(new DesertBug
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Beast,
        enemyBaseStats = new(health: 16, movementSpeed: 3.7f, sight: 6),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 2.5f)], atkSpeed = 1.1f, atkRange = 1 },
        rangedParameters = Spit.Of(DamageType.Poison, damage: 1.7f, speed: 0.9f),
        hitAnimationChance = 35, specialAnimationChance = 10,
    }));

    public int rangedChance = 50; // percent, each time that it could do so

    protected override void InitStates()
    {
        var hidden = new SkeletonZombieHidden(this);
        var idle = new CommonIdleState(this);
        var chase = new CommonInterruptedChase(this);
        var melee = new CommonMeleeAttack(this);
        var ranged = new CommonPreciseRangedAttack(this, rangedChance);
        var rage = new CommonMeleeSpecialAnimation(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        hidden.AddLinks(idle, chase, ranged, melee);
        idle.AddLinks(idle, chase, melee, ranged);
        chase.AddLinks(ranged, melee, rage, chase, idle);
        melee.AddLinks(melee, ranged, chase, rage, idle);
        ranged.AddLinks(melee, rage, chase, ranged, idle);
        rage.AddLinks(melee, ranged, idle, chase);
        hit.AddLinks(chase, ranged, melee, rage, idle);
        endGame.AddLinks(idle, rage);
        Begin(hidden);
        OnfirstSeenPlayer += () => restState = idle; // before that, it lies hidden again when the hero has left the room and comes back
    }
}
