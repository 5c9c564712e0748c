namespace LanternsBelow;

/// <summary>The boss of the dentist's rooms: the dentist himself. He becomes faster when he has lost half of his health.</summary>
public sealed class MigoBoss : MiGo
{
    public static new readonly Template Template = new("Enemies/MigoBoss", it =>
    {
        it.AddBoss(new MigoBoss
        {
            monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Migo,
            enemyBaseStats = new(health: 780, movementSpeed: 3.1f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 5.7f)], atkSpeed = 0.9f, atkRange = 1.2f },
            rangedParameters = Spark(damage: 3, range: 11, speed: 1.3f),
            hitAnimationChance = 5, specialAnimationChance = 15,
        }, new() { name = Texts.DoctorWillSeeYouNow }, size: 1.4f);
        it.AddPhasesAtHealth(new(0.7f, 1.1f, 1.5f), 0.5f).speedPerPhase = 0.5f;
    });

    protected override void InitStates()
    {
        var idle = restState = MakeStates();
        var transformation = new MigoBossTransform(this);
        transformation.AddLinks([.. idle.links]); // then he acts as after standing idle
        Begin(transformation);
    }
}

/// <summary>Changes from a man into a creature. A hit may cut it short.</summary>
public sealed class MigoBossTransform(UnitEnemy enemy) : EnemyAct(enemy, "Transform", "OnTransformEnd");
