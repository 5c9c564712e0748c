namespace LanternsBelow;

/// <summary>A skeleton, quicker than a zombie.</summary>
public sealed class Skeleton : BuriedUndead
{
    public static readonly Template Template = new("Enemies/Skeleton", it => it.AddEnemy(new Skeleton
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Skeleton,
        enemyBaseStats = new(health: 13, movementSpeed: 3.2f, sight: 6),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 3)], atkSpeed = 1.2f, atkRange = 1.1f },
        hitAnimationChance = 40, specialAnimationChance = 15,
    }));
}
