namespace LanternsBelow;

/// <summary>A spider that spits, bites and leaps. It may burst when it dies.</summary>
public sealed class Spider : UnitEnemy
{
    public static readonly Template Template = new("Enemies/Spider", it => it.AddEnemy(new Spider
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Spider,
        enemyBaseStats = new(health: 12, movementSpeed: 3.3f, sight: 11),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 2.3f)], atkSpeed = 1.2f, atkRange = 1 },
        rangedParameters = Spit.Of(DamageType.Poison, damage: 1.5f, speed: 0.8f, range: 7),
        hitAnimationChance = 35, specialAnimationChance = 5, maxChaseTime = 1,
    }, size: 0.8f));

    public float maxChaseTime = 5, jumpRange = 3.2f, speedIncreaseDuringJump = 4;
    public int explosionOnDeathChance = 30, rangeStateChance = 40;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chasePlayer = new CommonMeleeChaseTimer(this, maxChaseTime);
        var jumpAttack = new SpiderJump(this, speedIncreaseDuringJump, jumpRange);
        var rangedAttack = new AimedShot(this, "Ranged", rangeStateChance);
        var meleeAttack = new CommonMeleeAttack(this);
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        AddCommonStates(new SpiderDeath(this, explosionOnDeathChance));
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, chasePlayer, meleeAttack);
        chasePlayer.AddLinks(rangedAttack, jumpAttack, meleeAttack, specialAnimation, chasePlayer, idle);
        jumpAttack.AddLinks(rangedAttack, meleeAttack, specialAnimation, chasePlayer, idle);
        meleeAttack.AddLinks(rangedAttack, specialAnimation, meleeAttack, jumpAttack, chasePlayer, idle);
        rangedAttack.AddLinks(chasePlayer, meleeAttack, rangedAttack, jumpAttack, idle);
        specialAnimation.AddLinks(meleeAttack, idle, chasePlayer);
        hit.AddLinks(chasePlayer, meleeAttack, idle, specialAnimation);
        endGame.AddLinks(idle, specialAnimation);
        Begin(idle);
    }
}
