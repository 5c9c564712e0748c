namespace LanternsBelow;

/// <summary>A zombie that bursts when it dies, which hurts all units beside it. Near the hero it strikes or bursts, by chance.</summary>
public sealed class FatZombie : BuriedUndead
{
    public override string voice => "hulk";

    public static readonly Template Template = new("Enemies/FatZombie", it => it.AddEnemy(new FatZombie
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Zombie,
        enemyBaseStats = new(health: 28, movementSpeed: 1.2f, sight: 6),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 5.7f)], atkSpeed = 0.7f, atkRange = 1.2f },
        hitAnimationChance = 10, specialAnimationChance = 5,
    }, size: 1.2f));

    const float BurstDelay = 0.1f; // seconds after it has begun to die
    const float BurstDamagePart = 0.6f; // part of the damage of its blow

    static readonly Template splash = new("Effects/FatSplash", it => // grows as a thorn does, so one can run away from it
    {
        it.Add(new DangerRing { radius = 1.5f });
        it.Add(new GroundThorn { strikesEnemies = true });
    });

    RandomFatZombieMelee randomAttack = null!; // its choice between a blow and its death

    protected override void InitStates()
    {
        base.InitStates();
        randomAttack.blow.AddLinks([.. randomAttack.links]); // what may follow the choice may also follow the blow
    }

    protected override UnitState MakeBlow()
    {
        randomAttack = new(this, base.MakeBlow());
        return randomAttack;
    }

    protected override void BeforeDeathActions()
    {
        base.BeforeDeathActions();
        After(BurstDelay, Burst);
    }

    void Burst()
    {
        List<Damage> damage = [.. meleeParams.allDamage.Select(it => it.With(DamageMethod.Magic, BurstDamagePart * it.value))];
        splash.Instantiate<GroundThorn>(Position, parent: room.Object).Inititalize(damage, animSpeed: 1);
    }
}

/// <summary>Strikes or dies, by chance.</summary>
public sealed class RandomFatZombieMelee(UnitEnemy enemy, UnitState blow) : EnemyState(enemy)
{
    public readonly UnitState blow = blow;

    /// <summary>While it has to wait with a blow, since others strike, it does not choose either: only its death would be possible.</summary>
    public override bool isCanTransition => blow.isCanTransition;

    public override void Start()
    {
        UnitState[] nextStates = [blow, enemy.death!];
        var chosen = nextStates[Rng.Int(0, nextStates.Length)];
        if (chosen.isCanTransition) enemy.ChangeState(chosen);
        else ChangeStateIfPossible();
    }

    public override void Update() => ChangeStateIfPossible();
}
