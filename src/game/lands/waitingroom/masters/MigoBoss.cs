namespace LanternsBelow;

/// <summary>The doctor without his coat, a master who is faster below half of his health.</summary>
public sealed class MigoBoss : MiGo
{
    const float Hurry = 0.5f;

    public static new readonly Template Template = new("Enemies/MigoBoss", it =>
    {
        it.AddMaster(new MigoBoss
        {
            monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Migo,
            enemyBaseStats = new(health: 720, movementSpeed: 2.9f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 6.7f)], atkSpeed = 0.9f, atkRange = 1.2f },
            rangedParameters = Spark(damage: 2.6f, range: 11, speed: 1),
            hitAnimationChance = 5, specialAnimationChance = 15,
        }, new() { name = Texts.DoctorWillSeeYouNow }, size: 1.4f);
        it.AddPhases(new(0.7f, 1.1f, 1.5f), 0.5f);
    });

    protected override void InitStates()
    {
        restState = MakeStates();
        var transformation = new MigoBossTransform(this);
        transformation.AddLinks([.. restState.links]);
        Begin(transformation);
        Get<MasterPhases>()!.OnPhase += _ => unitStatsManager.AddStatValue(UnitStat.MovementSpeed, Hurry);
    }
}

/// <summary>The doctor turns from a dentist into what he is, and cannot be stopped.</summary>
public sealed class MigoBossTransform(UnitEnemy enemy) : EnemyAct(enemy, "Transform", "OnTransformEnd");
