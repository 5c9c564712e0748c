namespace LanternsBelow;

/// <summary>A chemist who throws bottles and casts fumes from afar, and uses a knife from near.</summary>
public sealed class Alchemist : UnitEnemy
{
    public static readonly Template
        Template = new("Enemies/Alchemist",
            it => Build(it, new() { enemyBaseStats = new(health: 20, movementSpeed: 2.5f, sight: 13), hitAnimationChance = 30 })),

        // a single alchemist who is a boss
        TheDebtor = new("Enemies/TheDebtor", it =>
        {
            Build(it, new() { monsterRole = EnemyRole.MiniBoss, enemyBaseStats = new(health: 150, movementSpeed: 2.5f, sight: 20), hitAnimationChance = 10 });
            it.Get<SpriteRenderer>()!.Colour = new(1.35f, 0.95f, 0.55f); // tinted, to be told from other alchemists
            it.Add(new DrawHealthUI { property = new() { name = Texts.Debtor } });
        });

    public float chanceToCastSpell = 40, minTimeBetweenSpells = 6, minCastRange = 3;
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
        enemy.rangedParameters = new() { minShootRange = float.MaxValue }; // he has no gun
        it.AddEnemy(enemy);
    }

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var meleeAttack = new CommonMeleeAttack(this);
        var spellCast = new PatientCast(this, chanceToCastSpell, minTimeBetweenSpells, minCastRange, glow);
        var throw_ = new ThrowUniversalState(this, throwProps);
        var chase = new ThrowerChase(this, throwProps, spellCast);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, spellCast, throw_, meleeAttack, chase);
        meleeAttack.AddLinks(meleeAttack, throw_, spellCast, chase, idle);
        spellCast.AddLinks(meleeAttack, throw_, chase, idle);
        hit.AddLinks(meleeAttack, throw_, idle, chase);
        throw_.AddLinks(meleeAttack, spellCast, throw_, chase, idle);
        chase.AddLinks(throw_, meleeAttack, spellCast, idle);
        Begin(idle);
    }
}
