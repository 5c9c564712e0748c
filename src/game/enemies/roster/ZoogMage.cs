namespace LanternsBelow;

/// <summary>A zoog that runs about, and heals and hastens all zoogs of the room.</summary>
public sealed class ZoogMage : Caster
{
    public static readonly Template Template = new("Enemies/ZoogMage", it =>
    {
        it.Add(EnemySpells.Comfort());
        it.AddEnemy(new ZoogMage
        {
            glow = it.AddCastingGlow(new(0.6f, 1.5f, 0.7f), height: 0.6f), chanceToCastSpell = 70,
            monsterType = EnemyType.Mage, monsterRace = EnemyRace.Zoog,
            enemyBaseStats = new(health: 12, movementSpeed: 3, sight: 13),
            hitAnimationChance = 50, specialAnimationChance = 5,
        }, size: 0.7f);
    });

    protected override void LinkActs()
    {
        var rage = new CommonMeleeSpecialAnimation(this);
        movement.AddLinks(spellCast, rage, idle, movement);
        spellCast.AddLinks(rage, spellCast, movement, idle);
        rage.AddLinks(spellCast, idle, movement);
    }
}
