namespace LanternsBelow;

/// <summary>The Man with the Book, a boss who follows the hero, pulls him near, and casts spells.</summary>
public sealed class NyarlathotepAvatarBoss : NyarlathotepAvatar
{
    public override string voice => "man";

    static readonly Colour Light = new(1.3f, 0.5f, 1.4f);

    public static new readonly Template Template = new("Enemies/NyarlathotepAvatarBoss", it =>
    {
        var glow = it.AddCastingGlow(Light, radius: 4);
        NewSpell Strong(NewSpell spell) => it.AddSpell(spell, strength: 1.3f);

        it.AddBoss(new NyarlathotepAvatarBoss
        {
            monsterType = EnemyType.Melee, monsterRace = EnemyRace.Alien,
            enemyBaseStats = new(health: 950, movementSpeed: 5, sight: 24), hitAnimationChance = 5,
            meleeParams = new() { allDamage = [new(DamageType.Physical, 4.2f)], atkSpeed = 1.25f, atkRange = 2.2f },
            glow = glow, spell = (PullObject)it.Add(EnemySpells.Embrace()), chanceToCast = 30,
            rageSpells = [new("Spell1", Strong(EnemySpells.Ember())), new("Spell1", Strong(EnemySpells.Venom())), new("Spell1", Strong(EnemySpells.Root()))],
        }, new() { name = Texts.ManWithTheBookHimself, color = UIBossHealth.Violet }, size: 1.5f, Clips("nyarlathotepavatarboss"));
        it.AddPhasesAtHealth(Light, 2 / 3f, 1 / 3f);
    });

    public float chanceToCastSpell = 60; // percent, for rageSpells; chanceToCast is for the embrace, which pulls the hero near
    public List<BlackPharaoh.CastProperty> rageSpells = [];

    SceneObject glow = null!;

    protected override UnitState MakeRage() => new RandomCastState(this, chanceToCastSpell, rageSpells, glow);
}
