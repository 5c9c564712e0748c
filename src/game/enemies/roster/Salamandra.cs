namespace LanternsBelow;

/// <summary>A creature that spits fire, and whose bite burns.</summary>
public sealed class Salamandra : UnitEnemy
{
    public static readonly Template Template = new("Enemies/Salamandra", it => it.AddEnemy(new Salamandra
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Serpent, baseDamageResists = [new(DamageType.Fire, 70)],
        enemyBaseStats = new(health: 21, movementSpeed: 2.7f, sight: 11),
        meleeParams = new() { allDamage = [new(DamageType.Fire, 3)], atkSpeed = 1, atkRange = 1.1f },
        rangedParameters = Spit.Of(DamageType.Fire, damage: 2, speed: 0.8f, range: 4.5f, angle: 180, nearest: 0, effects: "Fire 0.5*3"),
        hitAnimationChance = 25,
    }));

    public int rangedChance = 60; // percent, each time that it could do so

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var chase = new CommonInterruptedChase(this);
        var melee = new CommonMeleeAttack(this);
        var ranged = new CommonPreciseRangedAttack(this, rangedChance);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(chase, idle, melee); // without melee it would do nothing beside the hero
        chase.AddLinks(melee, ranged, idle);
        melee.AddLinks(ranged, chase, idle);
        ranged.AddLinks(chase, ranged, idle);
        hit.AddLinks(chase, melee, idle); // for the same reason
        Begin(idle);
    }
}
