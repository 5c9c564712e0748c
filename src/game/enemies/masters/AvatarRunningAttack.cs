namespace LanternsBelow;

/// <summary>
/// Runs to the next wall or thing, twice as fast as it walks, along a strip that the player can see. It strikes the hero if it meets him.
/// </summary>
/// <param name="mask">what stops it</param>
public sealed class AvatarRunningAttack(UnitEnemy enemy, Layer mask, string run = "Attack2Start", string blow = "Attack2End") : EnemyState(enemy)
{
    const float LeastDistance = 2, Haste = 2, EndDistance = 1, Farthest = 50;

    static RayHit[] met = new RayHit[1];

    /// <summary>Called with its way when it sets out.</summary>
    public event Action<Vector2>? OnAim;

    /// <summary>Called when something has stopped it.</summary>
    public event Action<SceneObject>? OnStopped;

    ChargeMark mark = null!;
    SceneObject? obstacle;
    bool isCharging, isOver;

    public override (string Parameter, string[] Events)[] WaitsFor => [(blow, ["AttackTrigger", "OnAttackEnd"])];
    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.GetDistanceToPlayer() > LeastDistance;

    public override void Start()
    {
        isCharging = true;
        isOver = false;
        var way = (Player!.Position - enemy.Position).Normalized();
        bool isMet = Physics.RayCast(enemy.Position, way, Farthest, mask, met) > 0;
        (float length, obstacle) = isMet ? (met[0].Distance, met[0].Object) : (Farthest, null);
        way *= length;
        float speed = Haste * enemy.unitStatsManager.GetStatTotalValue(UnitStat.MovementSpeed);
        enemy.agent!.OverrideSpeed(speed);
        enemy.agent.SetDestination(enemy.Position + way);
        enemy.FlipToAttackDirection();
        enemy.anim.SetBool(run, true);
        enemy.sfx?.PlaySound(SoundClipType.Special);
        mark = ChargeMark.Show(enemy, way, length / speed);
        OnAim?.Invoke(way);
    }

    public override void Update()
    {
        if (isCharging && enemy.IsPlayerSeen()) Run();
        else if (isOver || !enemy.IsPlayerSeen()) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "AttackTrigger")
        {
            enemy.meleeWeapon.AttackUnit(Player!, enemy.meleeParams);
            enemy.PlayAttackSound();
        }
        isOver |= eventName == "OnAttackEnd";
    }

    public override void Finish()
    {
        Halt();
        enemy.anim.SetBool(blow, false);
    }

    void Run()
    {
        if (enemy.GetDistanceToPlayer() < ChargeMark.HalfWidth)
        {
            Halt();
            enemy.anim.SetBool(blow, true);
        }
        else if (enemy.agent!.RemainingDistance < EndDistance)
        {
            Halt();
            isOver = true;
            CameraManager.Instance?.Shake(1, 0.25f);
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
        enemy.anim.SetBool(run, false);
    }
}
