namespace LanternsBelow;

/// <summary>A mass that stays where it is, and from which others come. Nobody should stand beside it.</summary>
public sealed class ShoggothGenerator : UnitEnemy
{
    public static readonly Template Template = new("Enemies/ShoggothGenerator", it =>
    {
        it.Add(EnemySpells.Call(NewSlime.Template));
        it.AddEnemy(new ShoggothGenerator
        {
            monsterType = EnemyType.Generator, monsterRace = EnemyRace.Shoggoth,
            enemyBaseStats = new(health: 34, movementSpeed: 0, sight: 12),
            meleeParams = new() { allDamage = [new(DamageType.Acid, 3)], atkSpeed = 1.5f, atkRange = 3 },
        }, size: 1.3f);
    });

    public float spellCastDelay = 6;

    protected override void InitStates()
    {
        var idle = new CommonIdleStandStill(this);
        var meleeAttack = new ShoggothGeneratorMelee(this);
        var spellCast = new CommonMageCastTimer(this, spellCastDelay);
        hit = new CommonHit(this);
        death = new SlimeDeath(this, "OnDeathEnd");
        endGame = new CommonIdleStandStill(this);

        idle.AddLinks(spellCast, meleeAttack, idle);
        meleeAttack.AddLinks(meleeAttack, spellCast, idle);
        spellCast.AddLinks(meleeAttack, idle, spellCast);
        hit.AddLinks(meleeAttack, idle);
        endGame.AddLinks(idle);
        Begin(idle);
    }
}

/// <summary>Shrinks back, and lashes out at whoever stands right beside it then, at most every so many seconds.</summary>
public sealed class ShoggothGeneratorMelee(UnitEnemy enemy) : EnemyState(enemy)
{
    const float Width = 3, Height = 1;

    double lastAttackTime;
    bool hasStruck;

    public override bool isCanTransition => Time.Now > lastAttackTime + enemy.meleeParams.AtkSpeed && Player is { isDead: false } && IsInMeleeRange();

    public override void Start()
    {
        lastAttackTime = Time.Now;
        enemy.anim.SetBool("Hit", true);
        Strike();
    }

    public override void Update()
    {
        if (hasStruck) ChangeStateIfPossible();
    }

    public override void Finish() => enemy.anim.SetBool("Hit", false);

    void Strike()
    {
        hasStruck = true;
        enemy.PlayAttackSound();
        if (Player is { isDead: false } && IsInMeleeRange()) enemy.meleeWeapon.AttackUnit(Player, enemy.meleeParams);
    }

    bool IsInMeleeRange() => Vector2.Abs(Player!.Center - enemy.Center) is { X: < Width, Y: < Height };
}

/// <summary>Casts all of the unit's spells at once, every so often. Whoever is called is made of its own flesh.</summary>
public sealed class CommonMageCastTimer(UnitEnemy enemy, float castDelay) : MageCast(enemy)
{
    const int CallsUntilDeath = 5;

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

    protected override void Cast(Vector2 castPosition)
    {
        base.Cast(castPosition);
        enemy.Dwindle(CallsUntilDeath);
    }
}
