namespace LanternsBelow;

/// <summary>A straw man in the hub to shoot at. As he does not count as an enemy, the doors stay open.</summary>
public sealed class TestEnemy : UnitEnemy
{
    public static readonly Template Template = new("Enemies/TestEnemy", it => it.AddEnemy(new TestEnemy
    {
        monsterRole = EnemyRole.NPC, monsterType = EnemyType.Melee, monsterRace = EnemyRace.Construct,
        enemyBaseStats = new(health: 150, movementSpeed: 0, sight: 0), hitAnimationChance = 100,
    }));

    protected override void InitStates()
    {
        var idle = new TestEnemyIdle(this);
        AddCommonStates(endGame: new TestEnemyIdle(this));
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, hit);
        hit.AddLinks(idle, hit);
        endGame.AddLinks(idle);
        Begin(idle);
    }
}

/// <summary>Stands there until the "Idle" clip ends.</summary>
public sealed class TestEnemyIdle(UnitEnemy enemy) : EnemyAct(enemy, "Idle", "OnIdleEnd")
{
    public override bool isCanTransition => true;
}
