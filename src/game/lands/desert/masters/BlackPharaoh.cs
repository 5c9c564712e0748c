namespace LanternsBelow;

/// <summary>The Black Pharaoh, a master who keeps his distance and casts spells at random: one at a time, in the second phase two, then three.</summary>
public sealed class BlackPharaoh : Caster
{
    static readonly Colour Sun = new(1.4f, 1, 0.4f);

    public static readonly Template Template = new("Enemies/BlackPharaoh", it =>
    {
        var glow = it.AddCastingGlow(Sun, radius: 4);
        NewSpell Royal(NewSpell spell) => it.AddSpell(spell, 1.1f);

        it.AddMaster(new BlackPharaoh
        {
            glow = glow, monsterType = EnemyType.Mage, monsterRace = EnemyRace.Cultist,
            enemyBaseStats = new(health: 340, movementSpeed: 3.4f, sight: 24), hitAnimationChance = 5,
            chanceToCastSpell = 80,
            spells =
            [
                new("Spell1", Royal(EnemySpells.Ember())), new("Spell1", Royal(EnemySpells.Venom())),
                new("Spell2", Royal(EnemySpells.Root())), new("Spell2", it.Add(EnemySpells.Call(DesertBug.Template))),
            ],
        }, new() { name = Texts.BlackPharaoh });
        it.AddPhases(Sun, 2 / 3f, 1 / 3f);
    });

    public List<CastProperty> spells = [];

    protected override UnitState MakeCast()
    {
        RandomCastState cast = new(this, chanceToCastSpell, spells, glow);
        Get<MasterPhases>()!.OnPhase += _ => cast.atOnce++;
        return cast;
    }
}
