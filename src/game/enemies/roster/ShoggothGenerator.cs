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
            meleeParams = new() { allDamage = [new(DamageType.Acid, 2)], atkSpeed = 2.5f, atkRange = 3 }, // one blow in 2.5 seconds: see AtkPeriod
        }, size: 1.3f);
        AddStains(it);
    });

    public float spellCastDelay = 9; // seconds between two calls for slimes, at least

    protected override int Warning => Texts.ThatNestGoesOnBreeding;

    /// <summary>Shows by stains how far it strikes. They lie like the seeds of a sunflower, each further out and further round than the last.</summary>
    static void AddStains(SceneObject it)
    {
        const int StainCount = 40;
        const float StainTurn = 137.5f; // degrees: so no two lie in one direction
        var reach = new Vector2(ShoggothGeneratorMelee.Width, ShoggothGeneratorMelee.Height);
        for (int i = 0; i < StainCount; i++)
        {
            var stain = HitEffects.Stains[i % HitEffects.Stains.Length].Instantiate(default(Vector2), parent: it);
            stain.LocalPosition = AngleHelper.DegreeToVector(i * StainTurn) * reach * MathF.Sqrt((i + 1f) / StainCount);
            stain.Get<SpriteRenderer>()!.Colour = HitEffects.SlimeStains.color;
        }
    }

    protected override void InitStates()
    {
        var idle = new CommonIdleStandStill(this);
        var melee = new ShoggothGeneratorMelee(this);
        var cast = new CommonMageCastTimer(this, spellCastDelay);
        AddCommonStates(new SlimeDeath(this, endEvent: "OnDeathEnd"), new CommonIdleStandStill(this));
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(cast, melee, idle);
        melee.AddLinks(melee, cast, idle);
        cast.AddLinks(melee, idle, cast);
        hit.AddLinks(melee, idle);
        endGame.AddLinks(idle);
        Begin(idle);
        anim.Raised += name =>
        {
            if (name == "CastTrigger") CountEnemy(); // a slime comes out
        };
    }
}

/// <summary>Strikes the hero as soon as he is near, once in AtkPeriod seconds.</summary>
public sealed class ShoggothGeneratorMelee(UnitEnemy enemy) : EnemyState(enemy)
{
    public const float Width = 3, Height = 1; // tiles that it reaches to each side, and up and down the picture

    double lastAttackTime; // when it last struck

    public override bool isCanTransition => IsPauseOver && Player is { isDead: false } && IsInMeleeRange();
    bool IsPauseOver => Time.Now > lastAttackTime + enemy.meleeParams.AtkPeriod;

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
/// <param name="castDelay">seconds of an interval, to which up to a third may be added</param>
public sealed class CommonMageCastTimer(UnitEnemy enemy, float castDelay) : MageCast(enemy)
{
    double lastCastTime; // when it last cast

    public override bool isCanTransition
    {
        get
        {
            float extraDelay = Rng.Real(0, 0.3f * castDelay);
            bool isDelayOver = Time.Now > lastCastTime + castDelay + extraDelay;
            return isDelayOver && IsReady && enemy.IsPlayerSeen();
        }
    }

    public override void Start()
    {
        base.Start();
        lastCastTime = Time.Now;
    }
}
