namespace LanternsBelow;

/// <summary>Runs towards a random obstacle, for two seconds at most.</summary>
public sealed class CommonMageRunaway(UnitEnemy enemy, Layer runAwayMask) : EnemyState(enemy)
{
    const float RemainingPathTreshold = 0.1f; // tiles
    const float RunAwayTime = 2; // seconds

    float runAwayTime; // seconds, also of a run that ended early: the next is shorter by them
    bool isMoving, wasNearPlayer;

    public override bool isCanTransition => true;

    public override void Start()
    {
        wasNearPlayer = enemy.IsPlayerInMeleeRange();
        BeginRun();
        isMoving = enemy.SetOutAnywhere(runAwayMask);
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
