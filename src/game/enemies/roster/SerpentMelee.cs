namespace LanternsBelow;

/// <summary>A serpent with a poisoned blade.</summary>
public sealed class SerpentMelee : MeleeFighter
{
    public static readonly Template Template = new("Enemies/SerpentMelee", it => it.AddEnemy(new SerpentMelee
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Serpent,
        enemyBaseStats = new(health: 19, movementSpeed: 3, sight: 12),
        meleeParams = new()
        {
            allDamage = [new(DamageType.Physical, 4)], specialEffects = [EffectWords.Read("Poison 0.5*3")], atkSpeed = 0.9f, atkRange = 1.3f,
        },
        hitAnimationChance = 30, specialAnimationChance = 10,
    }));
}
