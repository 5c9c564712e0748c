namespace LanternsBelow;

/// <summary>Crouches, leaps through the hero, faster than it runs, and strikes once: as it meets him, or whoever is beside it when it lands.</summary>
/// <param name="reach">times the way to the hero</param>
public class CommonJumpingMeleeAttack(UnitEnemy enemy, float speedIncreaseDuringJump, float jumpRange, int jumpChance, float reach = 2)
    : EnemyAct(enemy, "Jump", "OnAttackEnd", "AttackTrigger")
{
    /// <summary>What its landing does to whoever it strikes, besides its usual blow.</summary>
    public List<EffectContainer> effects = [];

    /// <summary>Called when its feet are on the ground again.</summary>
    public Action OnLanded = () => { };

    const float TimeInAir = 0.1f, TouchDistance = 0.5f, DistanceToWall = 0.7f;

    /// <summary>
    /// The part of the clip in which it crouches, slowly; and how much faster it is in the air, since it makes all of its way there. If it set out at once, the
    /// quick ones would hit after 0.4 s and warn nobody; and if it struck only at the clip's "AttackTrigger", it would leap past a hero who stands close.
    /// </summary>
    const float CrouchPart = 0.19f, CrouchSpeed = 0.5f, AirSpeedFactor = 1.6f;

    /// <summary>Whether one hears its blow even if it meets nobody.</summary>
    protected virtual bool IsHeardInVain => false;

    float haste;
    bool hasStruck;
    Vector2 goal;

    /// <summary>Whether it is in the air; until then, it is still where it was.</summary>
    public bool hasLeapt { get; private set; }

    public override bool isCanTransition =>
        !isActive && enemy.IsPlayerSeen() && enemy.GetDistanceToPlayer() <= jumpRange
        && enemy.room.HasTurn(enemy, enemy.TimeOfBlow) && RandomHelper.Dice(jumpChance);

    public override float TimeToStrike => hasLeapt ? float.PositiveInfinity : enemy.anim.SecondsUntil(CrouchPart) + TimeInAir;

    public override void Start()
    {
        base.Start();
        enemy.room.TakeTurn(enemy, enemy.TimeOfBlow);
        enemy.anim.Speed = CrouchSpeed * enemy.meleeParams.AtkSpeed;
        enemy.FlipToAttackDirection();
        enemy.agent!.Stop();
        hasLeapt = false;
        hasStruck = false;
        goal = Player!.Position;
    }

    public override void Update()
    {
        if (isActive && !hasLeapt && enemy.anim.Progress >= CrouchPart) Leap();
        if (hasLeapt && Vector2.Distance(enemy.Center, Player!.Position) <= TouchDistance) Strike();
        base.Update();
    }

    public override void Finish()
    {
        base.Finish();
        enemy.room.GiveBackTurn(enemy);
        enemy.agent!.Stop();
        enemy.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, -haste);
        haste = 0;
        enemy.obstacleCollider?.Enabled = true;
    }

    protected virtual void Leap()
    {
        hasLeapt = true;
        enemy.anim.Speed = enemy.meleeParams.AtkSpeed;
        haste = AirSpeedFactor * speedIncreaseDuringJump + (AirSpeedFactor - 1) * enemy.unitStatsManager.movementSpeed.Value;
        enemy.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, haste);
        enemy.obstacleCollider?.Enabled = false; // over him, instead of before it across the room
        var (feet, from) = (enemy.agent!, enemy.Center);
        var beyond = from + reach * (goal - from);
        // whoever stands before a wall is not run round; and there is room for others
        feet.SetDestination(feet.Map?.IsFree(from, beyond) != false ? beyond : goal - DistanceToWall * (goal - from).Normalized());
    }

    protected override void Act()
    {
        enemy.agent!.Stop();
        OnLanded();
        if (enemy.IsPlayerInMeleeRange()) Strike();
        if (!hasStruck && IsHeardInVain) enemy.PlayAttackSound();
        hasStruck = true;
    }

    void Strike()
    {
        if (hasStruck || Player!.isInIce) return; // a hero who hides while it is in the air is met all the same
        hasStruck = true;
        enemy.meleeWeapon.AttackUnit(Player!, enemy.meleeParams);
        Player!.SetEffects(effects, enemy);
        enemy.PlayAttackSound();
    }
}
