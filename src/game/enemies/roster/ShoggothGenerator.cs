namespace LanternsBelow;

/// <summary>A shoggoth that never moves, and from which slimes come. It strikes a hero beside it.</summary>
public sealed class ShoggothGenerator : Generator
{
    public static readonly Template Template = new("Enemies/ShoggothGenerator", it =>
    {
        it.Add(EnemySpells.Call(NewSlime.Template));
        it.AddEnemy(new ShoggothGenerator
        {
            monsterType = EnemyType.Generator, monsterRace = EnemyRace.Shoggoth,
            enemyBaseStats = new(health: 34, movementSpeed: 0, sight: 12),
            meleeParams = new() { allDamage = [new(DamageType.Acid, 2)], atkSpeed = 2.5f, atkRange = 3 },
        }, size: 1.3f);
        for (int i = 0; i < StainCount; i++)
        {
            var direction = AngleHelper.DegreeToVector(i * StainTurn);
            var stain = HitEffects.Stains[i % HitEffects.Stains.Length].Instantiate(default(Vector2), parent: it);
            stain.LocalPosition = direction * new Vector2(ShoggothGeneratorMelee.Width, ShoggothGeneratorMelee.Height) * MathF.Sqrt((i + 1f) / StainCount);
            stain.Get<SpriteRenderer>()!.Colour = HitEffects.SlimeStains.color;
        }
    });

    // stains of slime show how far it strikes: they lie like the seeds of a sunflower, each further out and 137.5 degrees further round
    const int StainCount = 40;
    const float StainTurn = 137.5f;

    public float spellCastDelay = 9;

    protected override int Warning => Texts.ThatNestGoesOnBreeding;

    protected override void InitStates()
    {
        var idle = new CommonIdleStandStill(this);
        var meleeAttack = new ShoggothGeneratorMelee(this);
        var spellCast = new CommonMageCastTimer(this, spellCastDelay);
        AddCommonStates(new SlimeDeath(this, endEvent: "OnDeathEnd"), new CommonIdleStandStill(this));
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(spellCast, meleeAttack, idle);
        meleeAttack.AddLinks(meleeAttack, spellCast, idle);
        spellCast.AddLinks(meleeAttack, idle, spellCast);
        hit.AddLinks(meleeAttack, idle);
        endGame.AddLinks(idle);
        Begin(idle);
        anim.Raised += name =>
        {
            if (name == "CastTrigger") CountEnemy();
        };
    }
}

/// <summary>Strikes the hero as soon as he is near. The attack speed is the time between two blows, in seconds.</summary>
public sealed class ShoggothGeneratorMelee(UnitEnemy enemy) : EnemyState(enemy)
{
    public const float Width = 3, Height = 1; // how far it reaches to each side, and up and down the picture

    double lastAttackTime;

    public override bool isCanTransition => Time.Now > lastAttackTime + enemy.meleeParams.AtkPeriod && Player is { isDead: false } && IsInMeleeRange();

    public override void Start()
    {
        lastAttackTime = Time.Now;
        enemy.anim.SetTrigger("Hit");
        enemy.StrikePlayer();
    }

    public override void Update() => ChangeStateIfPossible();

    bool IsInMeleeRange() => Vector2.Abs(Player!.Center - enemy.Center) is { X: < Width, Y: < Height };
}

/// <summary>Casts all spells at once, at intervals.</summary>
public sealed class CommonMageCastTimer(UnitEnemy enemy, float castDelay) : MageCast(enemy)
{
    double lastCastTime;

    public override bool isCanTransition
    {
        get
        {
            float jitter = Rng.Real(0, 0.3f * castDelay);
            return IsReady && enemy.IsPlayerSeen() && Time.Now > lastCastTime + castDelay + jitter;
        }
    }

    public override void Start()
    {
        base.Start();
        lastCastTime = Time.Now;
    }
}
