namespace LanternsBelow;

/// <summary>A large sewn corpse that strikes from near and spits from afar.</summary>
public sealed class ConstructMiddle : UnitEnemy
{
    public static readonly Template Template = new("Enemies/ConstructMiddle", it => it.AddEnemy(new ConstructMiddle
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Construct,
        enemyBaseStats = new(health: 24, movementSpeed: 2.9f, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 4.5f)], atkSpeed = 0.9f, atkRange = 1.2f },
        rangedParameters = Spit.Of(DamageType.Acid, damage: 2.5f, speed: 0.8f, range: 9),
        hitAnimationChance = 20, specialAnimationChance = 10,
    }, size: 1.2f));

    public int chanceToRanged = 60;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chasePlayer = new CommonInterruptedChase(this);
        var meleeAttack = new CommonMeleeAttack(this);
        var rangedAttack = new AimedShot(this, "RangedAttack", chanceToRanged);
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, chasePlayer, rangedAttack, meleeAttack); // idle again only while the hero is not seen
        chasePlayer.AddLinks(rangedAttack, meleeAttack, specialAnimation, chasePlayer, idle);
        meleeAttack.AddLinks(specialAnimation, rangedAttack, meleeAttack, chasePlayer, idle);
        rangedAttack.AddLinks(specialAnimation, rangedAttack, meleeAttack, chasePlayer, idle);
        specialAnimation.AddLinks(rangedAttack, meleeAttack, idle, chasePlayer);
        hit.AddLinks(chasePlayer, rangedAttack, meleeAttack, specialAnimation, idle);
        endGame.AddLinks(idle, specialAnimation);
        Begin(idle);
    }
}
