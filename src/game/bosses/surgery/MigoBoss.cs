namespace LanternsBelow;

/// <summary>The doctor, without his coat. Below half of his health he is in a hurry.</summary>
public sealed class MigoBoss : MiGo
{
    public static new readonly Template Template = new("Enemies/MigoBoss", it => it.AddMaster(new MigoBoss
    {
        monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Migo,
        enemyBaseStats = new(health: 410, movementSpeed: 2.9f, sight: 24),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 6)], atkSpeed = 1, atkRange = 1.2f },
        rangedParameters = Spark(damage: 3, range: 11, speed: 1),
        hitAnimationChance = 5, specialAnimationChance = 15,
    }, new() { name = 2525 }, size: 1.4f));

    bool isHurried;

    protected override void InitStates()
    {
        restState = MakeStates();
        var transformation = new MigoBossTransform(this);
        transformation.AddLinks([.. restState.links]);
        Begin(transformation);
    }

    public override void DisplayDamage()
    {
        base.DisplayDamage();
        if (isHurried || 2 * unitStatsManager.GetStatTotalValue(UnitStat.Health) > enemyBaseStats.health) return;
        isHurried = true;
        SetEffect(new ModifyStat { stat = UnitStat.MovementSpeed, value = 0.5f, duration = -1 }, Position);
    }
}

/// <summary>He gets up, and goes on getting up.</summary>
public sealed class MigoBossTransform(UnitEnemy enemy) : EnemyAct(enemy, "Transform", "OnTransformEnd");
