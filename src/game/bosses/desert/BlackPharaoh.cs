namespace LanternsBelow;

/// <summary>He has heard of everyone. He keeps his distance and his manners, and casts whatever occurs to him.</summary>
public sealed class BlackPharaoh : Caster
{
    public static readonly Template Template = new("Enemies/BlackPharaoh", it =>
    {
        var glow = it.AddCastingGlow(new(1.4f, 1, 0.4f), radius: 4);
        it.AddMaster(new BlackPharaoh
        {
            glow = glow, monsterType = EnemyType.Mage, monsterRace = EnemyRace.Cultist,
            enemyBaseStats = new(health: 430, movementSpeed: 3.4f, sight: 24), hitAnimationChance = 5,
            chanceToCastSpell = 80,
            spells =
            [
                new("Spell1", it.Add(EnemySpells.Ember())), new("Spell1", it.Add(EnemySpells.Venom())),
                new("Spell2", it.Add(EnemySpells.Root())), new("Spell2", it.Add(EnemySpells.Call(DesertBug.Template))),
            ],
        }, new() { name = 2513 });
    });

    public List<CastProperty> spells = [];

    protected override UnitState MakeCast() => new RandomCastState(this, chanceToCastSpell, spells, glow);
}
