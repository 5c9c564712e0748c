namespace LanternsBelow;

/// <summary>A cultist with a knife.</summary>
public sealed class NewCultistMelee : MeleeFighter
{
    public static readonly Template Template = new("Enemies/NewCultistMelee", it => it.AddEnemy(new NewCultistMelee
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Cultist,
        enemyBaseStats = new(health: 14, movementSpeed: 3.6f, sight: 12),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 3)], atkSpeed = 1.1f, atkRange = 1.1f },
        hitAnimationChance = 40, specialAnimationChance = 10,
    }));
}
