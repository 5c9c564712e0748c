namespace LanternsBelow;

/// <summary>A serpent that reads poisonous spells from a book.</summary>
public sealed class SerpentMage : Caster
{
    public static readonly Template Template = new("Enemies/SerpentMage", it =>
    {
        it.Add(EnemySpells.Venom());
        it.AddEnemy(new SerpentMage
        {
            glow = it.AddCastingGlow(new(0.4f, 1.3f, 0.6f)), chanceToCastSpell = 60,
            monsterType = EnemyType.Mage, monsterRace = EnemyRace.Serpent,
            enemyBaseStats = new(health: 15, movementSpeed: 2.8f, sight: 13),
            hitAnimationChance = 40,
        });
    });
}
