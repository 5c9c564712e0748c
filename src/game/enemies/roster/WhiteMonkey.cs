namespace LanternsBelow;

/// <summary>An ape with two kinds of blow, which also throws stones.</summary>
public sealed class WhiteMonkey : UnitEnemy
{
    public override string voice => "ape";

    public static readonly Template Template = new("Enemies/WhiteMonkey", it => it.AddEnemy(new WhiteMonkey
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Beast,
        enemyBaseStats = new(health: 24, movementSpeed: 3.8f, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 3.5f)], atkSpeed = 0.9f, atkRange = 1.2f },
        rangedParameters = new() { atkSpeed = 0.8f, minShootRange = 3, atkRange = 9, shootingAngle = 90, dispersionAngle = 6 },
        hitAnimationChance = 20, specialAnimationChance = 10,
    }));

    public int melee1Chance = 60, melee2Chance = 60, rangedChance = 50; // percent, each time that it could do so

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new CommonInterruptedChase(this);
        var rage = new CommonMeleeSpecialAnimation(this);
        var melee1 = new CommonMeleeAttack(this, melee1Chance, "Melee1");
        var melee2 = new CommonMeleeAttack(this, melee2Chance, "Melee2");
        var ranged = new GolemThrow(this, rangedChance, EnemyThrows.SmallStone);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(rage, melee1, melee2, ranged, chase, idle);
        chase.AddLinks(melee1, melee2, ranged, rage, chase, idle);
        rage.AddLinks(chase, ranged, melee1, melee2, idle);
        melee1.AddLinks(rage, melee2, melee1, chase, idle);
        melee2.AddLinks(rage, melee1, melee2, chase, idle);
        ranged.AddLinks(rage, melee1, melee2, ranged, chase, idle);
        hit.AddLinks(chase, melee1, melee2, idle);
        Begin(idle);
    }
}
