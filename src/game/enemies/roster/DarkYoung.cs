namespace LanternsBelow;

/// <summary>A creature like a tree. It strikes from near; from afar it spits, and lets thorns grow under the hero.</summary>
public sealed class DarkYoung : UnitEnemy
{
    public override string voice => "tree";

    public static readonly Template Template = new("Enemies/DarkYoung", it => it.AddEnemy(new DarkYoung
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Alien,
        enemyBaseStats = new(health: 46, movementSpeed: 1.9f, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 5.2f)], atkSpeed = 0.8f, atkRange = 1.5f },
        rangedParameters = Spit.Of(DamageType.Mental, damage: 9, speed: 0.7f, range: 9, nearest: 4, shot: Bullets.Homing),
        hitAnimationChance = 5, specialAnimationChance = 5,
    }, size: 1.5f));

    public int melee1Chance = 60, melee2Chance = 60, castChance = 50, thornsChance = 40; // percent, each time that it could do so
    public float minThornsDistance = 2, maxThornsDistance = 7; // tiles from the hero between which it lets thorns grow

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new CommonInterruptedChase(this);
        var rage = new CommonMeleeSpecialAnimation(this);
        var melee1 = new CommonMeleeAttack(this, melee1Chance, "Melee1");
        var melee2 = new CommonMeleeAttack(this, melee2Chance, "Melee2");
        var ranged = new CommonPreciseRangedAttack(this, castChance);
        var thorns = new CommonThornsAttack(this, GroundThorn.Roots, minThornsDistance, maxThornsDistance, thornsChance, "Thorns");
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(rage, melee1, melee2, ranged, thorns, chase, idle);
        chase.AddLinks(melee1, melee2, ranged, thorns, rage, chase, idle);
        rage.AddLinks(chase, ranged, thorns, melee1, melee2, idle);
        melee1.AddLinks(rage, melee2, melee1, chase, idle);
        melee2.AddLinks(rage, melee1, melee2, chase, idle);
        ranged.AddLinks(rage, melee1, melee2, thorns, ranged, chase, idle);
        thorns.AddLinks(rage, melee1, melee2, ranged, thorns, chase, idle);
        hit.AddLinks(chase, melee1, melee2, idle);
        Begin(idle);
    }
}
