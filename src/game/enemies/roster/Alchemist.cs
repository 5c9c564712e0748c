namespace LanternsBelow;

/// <summary>A chemist who throws bottles and casts fumes from afar, and uses a knife from near.</summary>
public sealed class Alchemist : UnitEnemy
{
    public static readonly Template
        Template = new("Enemies/Alchemist",
            it => Build(it, new() { enemyBaseStats = new(health: 20, movementSpeed: 2.5f, sight: 13), hitAnimationChance = 30 })),

        TheDebtor = new("Enemies/TheDebtor", it => // a single one, who is a small boss
        {
            Build(it, new() { monsterRole = EnemyRole.MiniBoss, enemyBaseStats = new(health: 150, movementSpeed: 2.5f, sight: 20), hitAnimationChance = 10 });
            it.Get<SpriteRenderer>()!.Colour = new(1.35f, 0.95f, 0.55f); // tinted, to be told from other alchemists
            it.Add(new DrawHealthUI { property = new() { name = Texts.Debtor } });
        });

    public float chanceToCastSpell = 40; // percent, each time that he could cast
    public float minTimeBetweenSpells = 6; // seconds
    public float minCastRange = 3; // tiles: he does not cast at a hero who is nearer
    public ThrowUniversalState.ThrowProps throwProps = new()
    {
        grenades = [EnemyThrows.Vitriol, EnemyThrows.Vitriol, EnemyThrows.Ether],
        grenadeChance = 1, // low, since the dice are thrown in each frame of his run
        grenadeDispersion = 8,
    };

    SceneObject glow = null!;

    static void Build(SceneObject it, Alchemist enemy)
    {
        enemy.glow = it.AddCastingGlow(new(0.7f, 1.2f, 0.3f));
        it.Add(EnemySpells.Fumes());
        enemy.monsterType = EnemyType.Mage;
        enemy.monsterRace = EnemyRace.Cultist;
        enemy.baseDamageResists = [new(DamageType.Acid, 50)];
        enemy.meleeParams = new() { allDamage = [new(DamageType.Physical, 2.5f)], atkSpeed = 1, atkRange = 1 };
        enemy.rangedParameters = new() { minShootRange = float.MaxValue }; // he has no gun: no distance is right for a shot
        it.AddEnemy(enemy);
    }

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var melee = new CommonMeleeAttack(this);
        var cast = new PatientCast(this, chanceToCastSpell, minTimeBetweenSpells, minCastRange, glow);
        var throw_ = new ThrowUniversalState(this, throwProps);
        var chase = new ThrowerChase(this, throwProps, cast);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, cast, throw_, melee, chase);
        melee.AddLinks(melee, throw_, cast, chase, idle);
        cast.AddLinks(melee, throw_, chase, idle);
        hit.AddLinks(melee, throw_, idle, chase);
        throw_.AddLinks(melee, cast, throw_, chase, idle);
        chase.AddLinks(throw_, melee, cast, idle);
        Begin(idle);
    }
}
