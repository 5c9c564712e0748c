namespace LanternsBelow;

/// <summary>An enemy that copies one of the heroes, the Thief. She strikes, throws knives, rolls and makes herself invisible.</summary>
public sealed class ThiefEnemy : UnitEnemy
{
    public override UnitMessages? barks => Barks.OfDouble(HeroType.Thief);

    static readonly Template Knife = new("Bullets/EnemyKnife", it =>
    {
        it.AddChild("Sprite").Add(new SpriteRenderer { Sprite = ItemTable.Picture("Throwing Knives"), SortingLayer = Sorting.Effects });
        Bullets.MakeShot(it, Layers.Player, new ThiefKnife { rotate = true });
    });

    public static readonly Template Template = new("Enemies/ThiefEnemy", it =>
    {
        it.AddEnemy(new ThiefEnemy
        {
            monsterType = EnemyType.Melee, monsterRace = EnemyRace.Cultist,
            enemyBaseStats = new(health: 19, movementSpeed: 4, sight: 14),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 3)], atkSpeed = 1.2f, atkRange = 1 },
            rangedParameters = new()
            {
                allDamage = [new(DamageType.Physical, 3.5f)], specialEffects = [EffectWords.Read("Bleeding 0.4*3")], atkSpeed = 1.3f,
                minShootRange = 1, atkRange = 12, shootingAngle = 360, projectileSpeed = 13,
                dispersionAngle = 3, bulletTemplate = Knife, gunFireTemplate = null, shootSound = AudioClip.Load("effects/knife_swing_1"),
            },
            hitAnimationChance = 15, timeInInvis = 3,
        });
        it.SpeakAs("thief");
    });

    /// <summary>The same enemy for fights in which the player must be able to find her: while she is invisible, her shadow shows where she is.</summary>
    public static readonly Template WithHerShadow = new("Enemies/ThiefWithHerShadow", it =>
    {
        Template.Extend(it);
        it.Get<ThiefEnemy>()!.hideShadow = false;
    });

    public int chanceToShoot = 100; // percent, each time that she could do so
    public float chanceToEnterInvis = 20; // percent, each time that she could do so
    public float timeInInvis = 5; // seconds for which she is invisible
    public float alphaLevel = 0.15f; // how clearly she is seen meanwhile: 1 is fully
    [UnusedButFixed] public float leaveSpeed = 1;
    public Layer runAwayMask = Layers.Wall | Layers.Border | Layers.Item; // the obstacles that she runs to

    public bool isInvisible { get; private set; }
    public double startInvisTimer; // the time at which she last became invisible

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chanceToEnter: 100);
        var movement = new CommonMageRunaway(this, runAwayMask);
        var melee = new CommonMeleeAttack(this);
        var throwKnife = new ThiefEnemyThrowState(this, chanceToShoot);
        var enterInvis = new EnterInvisibilityState(this);
        var leaveInvis = new LeaveInvisibilityState(this);
        var roll = new DoubleRoll(this, distance: 3.8f, speed: 10);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(leaveInvis, melee, enterInvis, movement, throwKnife, idle);
        movement.AddLinks(leaveInvis, melee, throwKnife, enterInvis, idle, movement);
        melee.AddLinks(leaveInvis, movement, throwKnife, enterInvis, melee, idle);
        throwKnife.AddLinks(leaveInvis, melee, enterInvis, movement, idle);
        enterInvis.AddLinks(leaveInvis, melee, movement, throwKnife, idle);
        leaveInvis.AddLinks(melee, movement, throwKnife, idle);
        roll.AddLinks(melee, throwKnife, movement);
        hit.AddLinks(leaveInvis, melee, enterInvis, movement, idle);
        Begin(idle);
        this.WhenHurt(coolDown: 5, () => ChangeState(roll));
    }

    public void SetInvisible(bool value)
    {
        isInvisible = value;
        damageReciever.Enabled = !value;
        SetAlpha(value ? alphaLevel : 1);
    }

    protected override void BeforeDeathActions()
    {
        SetInvisible(false);
        base.BeforeDeathActions();
    }
}

/// <summary>Throws a knife. She turns once more if the hero has run past her.</summary>
public sealed class ThiefEnemyThrowState(UnitEnemy enemy, int attackChance) : AimedShot(enemy, "Ranged", attackChance)
{
    protected override void Act() => enemy.Shoot(enemy.FlipToAttackDirection());
}

/// <summary>Vanishes in smoke.</summary>
public sealed class EnterInvisibilityState(ThiefEnemy thief) : EnemyAct(thief, "EnterInvis", "OnAnimEnd")
{
    static readonly AudioClip[] smokeSound = AudioClip.LoadTakes("effects/smoke");

    public override bool isCanTransition => !thief.isInvisible && RandomHelper.Dice(thief.chanceToEnterInvis);

    public override void Start()
    {
        base.Start();
        enemy.agent!.Stop();
        enemy.damageReciever.Enabled = false;
        enemy.sfx?.PlaySound(smokeSound);
    }

    protected override void End()
    {
        base.End();
        thief.startInvisTimer = Time.Now;
        thief.SetInvisible(true);
    }

    /// <summary>Lets her be hit again unless she has vanished, also when she was interrupted.</summary>
    public override void Finish()
    {
        base.Finish();
        enemy.damageReciever.Enabled = !thief.isInvisible;
    }
}

/// <summary>Appears again when her time is over. Nothing can hit her before the next state begins.</summary>
public sealed class LeaveInvisibilityState(ThiefEnemy thief) : EnemyState(thief)
{
    public override bool isCanTransition => thief.isInvisible && IsTimeOver;
    bool IsTimeOver => Time.Now >= thief.startInvisTimer + thief.timeInInvis;

    public override void Start()
    {
        enemy.agent!.Stop();
        enemy.anim.SetBool("Idle", true);
    }

    public override void Update()
    {
        thief.SetAlpha(1);
        ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Idle", false);
        thief.SetInvisible(false);
    }
}
