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

    public float maxChaseTime = 5; // seconds after which it stops running after the hero
    public float jumpRange = 3.2f; // tiles from the hero
    public float speedIncreaseDuringJump = 4; // tiles a second that are added to its speed
    public int explosionOnDeathChance = 30, rangeStateChance = 40; // percent

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new CommonMeleeChaseTimer(this, maxChaseTime);
        var jump = new SpiderJump(this, speedIncreaseDuringJump, jumpRange);
        var ranged = new AimedShot(this, "Ranged", rangeStateChance);
        var melee = new CommonMeleeAttack(this);
        var rage = new CommonMeleeSpecialAnimation(this);
        AddCommonStates(new SpiderDeath(this, explosionOnDeathChance));
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, chase, melee);
        chase.AddLinks(ranged, jump, melee, rage, chase, idle);
        jump.AddLinks(ranged, melee, rage, chase, idle);
        melee.AddLinks(ranged, rage, melee, jump, chase, idle);
        ranged.AddLinks(chase, melee, ranged, jump, idle);
        rage.AddLinks(melee, idle, chase);
        hit.AddLinks(chase, melee, idle, rage);
        endGame.AddLinks(idle, rage);
        Begin(idle);
    }
}
