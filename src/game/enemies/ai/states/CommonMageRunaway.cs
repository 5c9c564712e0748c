namespace LanternsBelow;

/// <summary>
/// Runs off towards something to stand behind, for two seconds at most. Whoever stands there so well that he cannot reach the hero either comes out next.
/// </summary>
public sealed class CommonMageRunaway(UnitEnemy enemy, Layer runAwayMask) : EnemyState(enemy)
{
    const float RemainingPathTreshold = 0.1f, RunAwayTime = 2, LeastDistance = 4;

    float runAwayTime;
    bool isMoving, wasNearPlayer;

    public override bool isCanTransition => true;

    public override void Start()
    {
        wasNearPlayer = enemy.IsPlayerInMeleeRange();
        BeginRun();
        isMoving = enemy.IsPlayerSeen() && !enemy.CanReachPlayer() ? ComeOut() : enemy.SetOutAnywhere(runAwayMask);
    }

    bool ComeOut()
    {
        enemy.agent!.SetDestination(enemy.GetClosestShootingPoint(Math.Max(LeastDistance, enemy.rangedParameters.PreferredShootingRange)));
        return true;
    }

    public override void Update()
    {
        if (isMoving)
        {
            enemy.FlipToMovement();
            runAwayTime += Time.Delta;
            if (runAwayTime > RunAwayTime)
            {
                isMoving = false;
                runAwayTime = 0;
            }
        }
        if (!wasNearPlayer && (enemy.agent!.RemainingDistance <= RemainingPathTreshold || enemy.IsPlayerInMeleeRange() || !enemy.IsPlayerSeen()))
        {
            enemy.agent.Stop();
            isMoving = false;
        }
        if (!isMoving) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        wasNearPlayer = false;
        EndRun();
        enemy.anim.Speed = 1;
    }
}
