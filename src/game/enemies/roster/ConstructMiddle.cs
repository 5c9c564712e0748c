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

    public int chanceToRanged = 60; // percent, each time that it could spit

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new CommonInterruptedChase(this);
        var melee = new CommonMeleeAttack(this);
        var ranged = new AimedShot(this, "RangedAttack", chanceToRanged);
        var rage = new CommonMeleeSpecialAnimation(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, chase, ranged, melee); // idle again only while the hero is not seen
        chase.AddLinks(ranged, melee, rage, chase, idle);
        melee.AddLinks(rage, ranged, melee, chase, idle);
        ranged.AddLinks(rage, ranged, melee, chase, idle);
        rage.AddLinks(ranged, melee, idle, chase);
        hit.AddLinks(chase, ranged, melee, rage, idle);
        endGame.AddLinks(idle, rage);
        Begin(idle);
    }
}
