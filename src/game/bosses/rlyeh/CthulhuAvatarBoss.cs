namespace LanternsBelow;

/// <summary>The Head of the Table says grace, and then serves one course after the other.</summary>
public sealed class CthulhuAvatarBoss : CthulhuAvatar
{
    public static new readonly Template Template = new("Enemies/CthulhuAvatarBoss", it =>
    {
        var glow = it.AddCastingGlow(Dream, height: 1.5f, radius: 5);
        it.AddMaster(new CthulhuAvatarBoss
        {
            glow = glow, monsterType = EnemyType.Melee, monsterRace = EnemyRace.Alien, chanceToCastSpell = 35,
            enemyBaseStats = new(health: 660, movementSpeed: 2.1f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 4.2f)], atkSpeed = 0.9f, atkRange = 1.8f },
            hitAnimationChance = 5,
            spells = [it.Add(EnemySpells.Hymn(3))],
            rageSpells = [new("Spell1", it.Add(EnemySpells.Frost())), new("Spell1", it.Add(EnemySpells.Root())), new("Spell1", it.Add(EnemySpells.Call(Slug.Template)))],
        }, new() { name = 2523, color = UIBossHealth.Green }, size: 1.7f, Clips("cthulhuavatarboss"));
        it.AddPhases(Dream, 0.5f);
    });

    public float chanceToCastRageSpell = 20;
    public List<CastProperty> rageSpells = [];

    protected override UnitState MakeRage() => new RandomCastState(this, chanceToCastRageSpell, rageSpells, glow);
}
