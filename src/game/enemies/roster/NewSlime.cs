namespace LanternsBelow;

/// <summary>The common slime.</summary>
public sealed class NewSlime : Slime
{
    public static readonly Template Template = new("Enemies/NewSlime", it => it.AddEnemy(new NewSlime
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Slime,
        enemyBaseStats = new(health: 16, movementSpeed: 3.5f, sight: 6),
        meleeParams = new() { allDamage = [new(DamageType.Acid, 3)], atkSpeed = 0.9f, atkRange = 1 },
        hitAnimationChance = 40, maxHideTime = 4,
    }, size: 0.9f));
}
