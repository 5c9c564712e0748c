namespace LanternsBelow;

/// <summary>A large rat, the mini-boss among the rats. It always comes out of a hole.</summary>
public sealed class BrownJenkin : Rat
{
    public static new readonly Template Template = new("Enemies/BrownJenkin", it =>
    {
        it.AddEnemy(new BrownJenkin
        {
            monsterRole = EnemyRole.MiniBoss, monsterType = EnemyType.Melee, monsterRace = EnemyRace.Beast,
            enemyBaseStats = new(health: 80, movementSpeed: 4.2f, sight: 14),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 2.5f)], atkSpeed = 1.4f, atkRange = 0.9f },
            hitAnimationChance = 15, specialAnimationChance = 15,
        }, size: 0.7f);
        it.Add(new DrawHealthUI { property = new() { name = Texts.BrownJenkin } });
    });

    protected override void InitStates()
    {
        base.InitStates();
        InitRat(); // comes out of a hole
    }
}
