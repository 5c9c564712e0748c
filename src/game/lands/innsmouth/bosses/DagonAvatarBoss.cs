namespace LanternsBelow;

/// <summary>The boss called Night Porter, who dives, comes up beside the hero, and casts spells. His room is <see cref="Slipway"/>.</summary>
public sealed class DagonAvatarBoss : DagonAvatar
{
    static readonly Colour Light = new(1.4f, 0.5f, 0.35f);

    public static new readonly Template Template = new("Enemies/DagonAvatarBoss", it =>
    {
        var glow = it.AddCastingGlow(Light, radius: 4);
        it.AddBoss(new DagonAvatarBoss
        {
            glow = glow, monsterType = EnemyType.Melee, monsterRace = EnemyRace.Alien,
            enemyBaseStats = new(health: 550, movementSpeed: 2.4f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 4.1f)], atkSpeed = 0.9f, atkRange = 2.4f },
            hitAnimationChance = 5,
            rageSpells = [new("Spell1", it.Add(EnemySpells.Venom())), new("Spell1", it.Add(EnemySpells.Frost())),
                new("Spell1", it.Add(EnemySpells.Call(NewMiniSlime.Template, limit: 6)))],
        }, new() { name = Texts.NightPorter }, size: 1.5f, Clips("dagonavatarboss"));
        it.AddPhasesAtHealth(Light, 2 / 3f, 1 / 3f);
    });

    public float chanceToCastRageSpell = 25;
    public List<BlackPharaoh.CastProperty> rageSpells = [];

    SceneObject glow = null!;

    protected override UnitState MakeRage() => new RandomCastState(this, chanceToCastRageSpell, rageSpells, glow);
}
