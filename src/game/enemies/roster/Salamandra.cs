namespace LanternsBelow;

/// <summary>Lives in fires. It spits some of it, and its bite is no cooler.</summary>
public sealed class Salamandra : UnitEnemy
{
    public static readonly Template Template = new("Enemies/Salamandra", it => it.AddEnemy(new Salamandra
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Serpent, baseDamageResists = [new(DamageType.Fire, 70)],
        enemyBaseStats = new(health: 21, movementSpeed: 2.7f, sight: 11),
        meleeParams = new() { allDamage = [new(DamageType.Fire, 3)], atkSpeed = 1, atkRange = 1.1f },
        rangedParameters = Spit.Of(DamageType.Fire, damage: 2, speed: 0.8f, range: 7, angle: 30, nearest: 2, effects: "Fire 0.5*3"),
        hitAnimationChance = 25,
    }));

    public int rangedChance = 60;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, -1);
        var chase = new CommonInterruptedChase(this);
        var melee = new CommonMeleeAttack(this, 100, "Melee");
        var ranged = new AimedShot(this, "Ranged", rangedChance);
        AddCommonStates();

        idle.AddLinks(chase, melee, idle);
        chase.AddLinks(melee, ranged, idle);
        melee.AddLinks(ranged, chase, melee, idle);
        ranged.AddLinks(chase, melee, ranged, idle);
        hit.AddLinks(chase, melee, idle);
        endGame.AddLinks(idle);
        Begin(idle);
    }
}
