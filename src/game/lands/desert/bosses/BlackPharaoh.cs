namespace LanternsBelow;

/// <summary>The Black Pharaoh, a boss who stays away from the hero and casts one spell at a time, chosen at random.</summary>
public sealed class BlackPharaoh : Caster
{
    const int MostBugs = 12; // while so many live he can cast nothing, so they are more than he calls in a long fight

    static readonly Colour Light = new(1.4f, 1, 0.4f);

    public static readonly Template Template = new("Enemies/BlackPharaoh", it =>
    {
        var glow = it.AddCastingGlow(Light, radius: 4);
        NewSpell Strong(NewSpell spell) => it.AddSpell(spell, strength: 1.75f);

        it.AddBoss(new BlackPharaoh
        {
            glow = glow, monsterType = EnemyType.Mage, monsterRace = EnemyRace.Cultist,
            enemyBaseStats = new(health: 530, movementSpeed: 3.4f, sight: 24), hitAnimationChance = 5,
            chanceToCastSpell = 95,
            spells =
            [
                new("Spell1", Strong(EnemySpells.Ember())), new("Spell1", Strong(EnemySpells.Venom())),
                new("Spell2", Strong(EnemySpells.Root())), new("Spell2", it.Add(EnemySpells.Call(DesertBug.Template, limit: MostBugs))),
            ],
        }, new() { name = Texts.BlackPharaoh });
        it.AddPhasesAtHealth(Light, 2 / 3f, 1 / 3f);
    });

    public List<CastProperty> spells = [];

    protected override UnitState MakeCast() => new RandomCastState(this, chanceToCastSpell, spells, glow);

    /// <summary>A spell, the clip in which it is cast, and perhaps an effect like that of a teleport, shown where it is cast.</summary>
    public sealed record CastProperty(string animActivateKey, NewSpell spell, Template? enemyTeleport = null);
}
