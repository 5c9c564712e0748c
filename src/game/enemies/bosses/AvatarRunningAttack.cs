namespace LanternsBelow;

/// <summary>Runs to the next wall or thing, twice as fast as it walks, along a strip that the player can see. It strikes the hero if it meets him.</summary>
/// <param name="mask">what stops it</param>
public sealed class AvatarRunningAttack(UnitEnemy enemy, Layer mask, string runClip = "Attack2Start", string blowClip = "Attack2End") : EnemyState(enemy)
{
    const float SpeedFactor = 2; // times as fast as it walks
    const float MinDistance = 2; // tiles to the hero: it does not charge at one who is nearer
    const float MaxDistance = 50; // tiles that it runs if nothing stops it
    const float EndDistance = 1; // tiles before the obstacle at which it stops

    static RayHit[] hits = new RayHit[1];

    /// <summary>Called when it sets out, with the vector from it to the end of its run.</summary>
    public event Action<Vector2>? OnAim;

    /// <summary>Called with the obstacle at which its run has ended.</summary>
    public event Action<SceneObject>? OnStopped;

    ChargeMark mark = null!; // the strip
    SceneObject? obstacle; // at which its run will end
    bool isCharging; // until it meets the hero or an obstacle
    bool isOver;

    public override ClipEvents[] WaitsFor => [(blowClip, ["AttackTrigger", "OnAttackEnd"])];
    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.GetDistanceToPlayer() > MinDistance;

    public override void Start()
    {
        isCharging = true;
        isOver = false;
        var direction = (Player!.Position - enemy.Position).Normalized();
        bool isBlocked = Physics.RayCast(enemy.Position, direction, MaxDistance, mask, hits) > 0;
        obstacle = isBlocked ? hits[0].Object : null;
        float length = isBlocked ? hits[0].Distance : MaxDistance;
        var toEnd = length * direction;
        float speed = SpeedFactor * enemy.unitStatsManager.GetStatTotalValue(UnitStat.MovementSpeed);
        enemy.agent!.OverrideSpeed(speed);
        enemy.agent.SetDestination(enemy.Position + toEnd);
        enemy.FlipToAttackDirection();
        enemy.anim.SetBool(runClip, true);
        enemy.sfx?.PlaySound(SoundClipType.Special);
        mark = ChargeMark.Show(enemy, toEnd, length / speed);
        OnAim?.Invoke(toEnd);
    }

    public override void Update()
    {
        if (isOver || !enemy.IsPlayerSeen()) ChangeStateIfPossible();
        else if (isCharging) Run();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "AttackTrigger") enemy.StrikePlayer();
        if (eventName == "OnAttackEnd") isOver = true;
    }

    void Run()
    {
        if (enemy.GetDistanceToPlayer() < ChargeMark.HalfWidth)
        {
            Halt();
            enemy.anim.SetBool(blowClip, true);
        }
        else if (enemy.agent!.RemainingDistance < EndDistance)
        {
            Halt();
            isOver = true;
            CameraManager.Instance?.Shake(1, time: 0.25f);
            SoundManager.PlayAt("effects/stone_fall", enemy.Position);
            if (obstacle.Exists()) OnStopped?.Invoke(obstacle);
        }
    }

    void Halt()
    {
        isCharging = false;
        if (mark.Exists()) mark.Object.Destroy();
        enemy.agent!.ResetSpeedOverride();
        enemy.agent.Stop();
        enemy.anim.SetBool(runClip, false);
    }

    public override void Finish()
    {
        Halt();
        enemy.anim.SetBool(blowClip, false);
    }
}
