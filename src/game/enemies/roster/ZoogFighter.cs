namespace LanternsBelow;

/// <summary>A zoog: a small, quick creature whose only blow is a leap.</summary>
public sealed class ZoogFighter : UnitEnemy
{
    public static readonly Template Template = new("Enemies/ZoogFighter", it => it.AddEnemy(new ZoogFighter
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Zoog,
        enemyBaseStats = new(health: 9, movementSpeed: 4.4f, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 1)], atkSpeed = 1.3f, atkRange = 1 },
        hitAnimationChance = 45, specialAnimationChance = 10,
    }, size: 0.7f));

    public float jumpRange = 2.6f, speedIncreaseDuringJump = 3; // tiles, tiles a second

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new CommonMeleeChase(this);
        var jump = new CommonJumpingMeleeAttack(this, speedIncreaseDuringJump, jumpRange, jumpChance: 100);
        var rage = new CommonMeleeSpecialAnimation(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, chase, jump);
        chase.AddLinks(jump, rage, chase, idle);
        jump.AddLinks(rage, jump, chase, idle);
        rage.AddLinks(jump, idle, chase);
        hit.AddLinks(chase, jump, rage);
        endGame.AddLinks(idle, rage);
        Begin(idle);
    }
}
