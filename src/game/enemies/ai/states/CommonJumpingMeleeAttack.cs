namespace LanternsBelow;

/// <summary>Crouches, leaps past the hero and strikes once: when it meets him in the air, or if he is within reach when it lands.</summary>
/// <param name="speedIncreaseDuringJump">tiles a second that are added to its speed</param>
/// <param name="jumpRange">tiles from the hero within which it leaps</param>
/// <param name="jumpChance">percent, each time that it could leap</param>
/// <param name="reach">how many times as far as the hero it leaps</param>
public class CommonJumpingMeleeAttack(UnitEnemy enemy, float speedIncreaseDuringJump, float jumpRange, int jumpChance, float reach = 2)
    : EnemyAct(enemy, "Jump", endAt: "OnAttackEnd", actAt: "AttackTrigger")
{
    const float CrouchPart = 0.19f; // part of the clip in which it crouches
    const float CrouchSpeed = 0.5f; // times as fast as the rest of the clip, so that the player sees the leap coming
    const float AirSpeedFactor = 1.6f; // it is faster in the air, since it covers its whole way there
    const float TimeInAir = 0.1f; // seconds until it meets a hero who is near
    const float TouchDistance = 0.5f; // tiles at which it strikes in the air: it lands beyond a hero who stands close, and would never hit him otherwise
    const float DistanceToWall = 0.7f; // tiles before the hero at which it lands if a wall is behind him

    public List<EffectContainer> effects = []; // what the leap does to the hero besides a usual blow
    public Action OnLanded = () => { }; // called when it comes down, whether it has struck or not

    Vector2 goal; // where the hero was when it crouched
    float extraSpeed; // tiles a second that are added to its speed now: above 0 only in the air
    bool hasStruck; // whether this leap has hit or missed the hero already

    /// <summary>Whether it has left the ground.</summary>
    public bool hasLeapt { get; private set; }

    public override bool isCanTransition => !isActive && enemy.IsPlayerSeen() && IsInJumpRange && HasTurn && IsChosen();

    protected bool IsInJumpRange => enemy.GetDistanceToPlayer() <= jumpRange;
    protected bool HasTurn => enemy.room.HasTurn(enemy, enemy.TimeOfBlow); // the room lets enemies strike one after the other
    protected bool IsChosen() => RandomHelper.Dice(jumpChance);

    /// <summary>Whether a blow that misses makes its sound too.</summary>
    protected virtual bool IsMissHeard => false;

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

    protected virtual void Leap()
    {
        hasLeapt = true;
        enemy.anim.Speed = enemy.meleeParams.AtkSpeed;
        // with a usual speed of 3 and an increase of 2, it is 1.6 * (3 + 2) = 8 fast in the air: 5 are added
        extraSpeed = AirSpeedFactor * speedIncreaseDuringJump + (AirSpeedFactor - 1) * enemy.unitStatsManager.movementSpeed.Value;
        enemy.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, extraSpeed);
        enemy.obstacleCollider?.Enabled = false; // otherwise it would push the hero across the room
        var from = enemy.Center;
        var beyond = from + reach * (goal - from);
        bool isFree = enemy.agent!.Map?.IsFree(from, beyond) ?? true;
        var beforeHero = goal - DistanceToWall * (goal - from).Normalized();
        enemy.agent.SetDestination(isFree ? beyond : beforeHero); // with a wall behind the hero, it would look for a way round that
    }

    protected override void Act()
    {
        enemy.agent!.Stop();
        OnLanded();
        if (enemy.IsPlayerInMeleeRange()) Strike();
        if (!hasStruck && IsMissHeard) enemy.PlayAttackSound();
        hasStruck = true;
    }

    void Strike()
    {
        if (hasStruck || Player!.isInIce) return; // it need not see him: a hero who hides during the leap is hit all the same
        hasStruck = true;
        enemy.StrikePlayer();
        Player!.SetEffects(effects, enemy);
    }

    public override void Finish()
    {
        base.Finish();
        enemy.room.GiveBackTurn(enemy);
        enemy.agent!.Stop();
        enemy.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, -extraSpeed);
        extraSpeed = 0;
        enemy.obstacleCollider?.Enabled = true;
    }
}
