namespace LanternsBelow;

/// <summary>A flying creature that changes its place all the time. It spits at the hero, or a fan of shots straight ahead.</summary>
public sealed class Wyvern : UnitEnemy
{
    public override string voice => "wyvern";

    public static readonly Template Template = new("Enemies/Wyvern", it => it.AddEnemy(new Wyvern
    {
        monsterType = EnemyType.Flying, monsterRace = EnemyRace.Serpent,
        enemyBaseStats = new(health: 22, movementSpeed: 4.2f, sight: 13),
        // nearly all of its damage is an effect, since the shots of a fan share that: otherwise three that hit at once would kill
        rangedParameters = Spit.Of(DamageType.Poison, damage: 0.6f, speed: 1.3f, range: 13, angle: 180, nearest: 0, flight: 11, effects: "Poison 3.4"),
        hitAnimationChance = 25,
    }));

    public RangedAttackParameters atack1Params = new(attackChance: 90, "Attack1", isPrecise: true, Bullets.OfEnemies[(int)DamageType.Poison]);
    public RangedAttackParameters atack2Params = new(attackChance: 20, "Attack2", isPrecise: false, Bullets.Fan);
    public Layer runAwayMask = Layers.Wall | Layers.Border; // the obstacles that it flies to

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var runAway = new CommonMageRunaway(this, runAwayMask);
        var ranged = new GenericRangedAttackState(this, [atack1Params, atack2Params]);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(ranged, idle, runAway);
        runAway.AddLinks(ranged, idle, runAway);
        ranged.AddLinks(runAway, ranged, idle);
        hit.AddLinks(runAway, idle);
        Begin(idle);
    }
}

/// <summary>Shoots in one of several ways. If the chance of none holds, it does not shoot.</summary>
public sealed class GenericRangedAttackState(UnitEnemy enemy, List<RangedAttackParameters> attackParameters) : EnemyState(enemy)
{
    RangedAttackParameters? currentParameters; // the chosen way
    bool isLeft; // whether it shoots to its left; it does not turn if the hero runs past it
    bool isAttacking; // until the clip ends

    public override ClipEvents[] WaitsFor => [.. attackParameters.Select(it => (it.animationName, new[] { "AttackTrigger", "OnAttackEnd" }))];
    public override bool isCanTransition => !isAttacking && HasTarget;

    public override void Start()
    {
        attackParameters.Shuffle();
        currentParameters = attackParameters.Find(it => RandomHelper.Dice(it.attackChance));
        if (currentParameters == null)
        {
            ChangeStateIfPossible();
            return;
        }
        isAttacking = true;
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        enemy.anim.SetBool(currentParameters.animationName, true);
        isLeft = enemy.FlipToAttackDirection();
    }

    public override void Update()
    {
        if (!isAttacking || !enemy.IsPlayerSeen()) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnAttackEnd") isAttacking = false;
        if (eventName != "AttackTrigger") return;
        if (currentParameters!.bulletTemplate is { } bullet) enemy.rangedParameters.bulletTemplate = bullet;
        enemy.Shoot(isLeft, currentParameters.isPrecise);
    }

    public override void Finish()
    {
        enemy.anim.Speed = 1;
        if (currentParameters != null) enemy.anim.SetBool(currentParameters.animationName, false);
        isAttacking = false;
    }
}

/// <summary>One way of shooting among several.</summary>
/// <param name="attackChance">percent</param>
/// <param name="animationName">the parameter of its clip</param>
/// <param name="isPrecise">whether it is aimed at the hero; otherwise it goes straight to the left or right</param>
/// <param name="bulletTemplate">its shot, which the enemy keeps until a way with another one is chosen; null for the one that it has</param>
public sealed record RangedAttackParameters(float attackChance, string animationName, bool isPrecise, Template? bulletTemplate = null);
