namespace LanternsBelow;

/// <summary>Runs in a random direction up to the next obstacle, for two seconds at most.</summary>
public sealed class CommonMageRunaway(UnitEnemy enemy, Layer runAwayMask) : EnemyState(enemy)
{
    const float RemainingPathTreshold = 0.1f; // tiles to its goal at which it has arrived
    const float RunAwayTime = 2; // seconds that a run may last

    float runAwayTime; // seconds that it has run; a run that ends early does not reset them, so the next one is shorter
    bool isMoving;
    bool wasNearPlayer; // whether it flees from the hero: then it runs for the whole time

    public override bool isCanTransition => true;

    public override void Start()
    {
        wasNearPlayer = enemy.IsPlayerInMeleeRange();
        BeginRun();
        isMoving = enemy.SetOutAnywhere(runAwayMask);
    }

    public override void Update()
    {
        if (isMoving) RunOn();
        if (!wasNearPlayer && HasReasonToStop())
        {
            enemy.agent!.Stop();
            isMoving = false;
        }
        if (!isMoving) ChangeStateIfPossible();
    }

    void RunOn()
    {
        enemy.FlipToMovement();
        runAwayTime += Time.Delta;
        if (runAwayTime <= RunAwayTime) return;
        isMoving = false;
        runAwayTime = 0;
    }

    /// <summary>Whether it has arrived, has lost sight of the hero, or has come near him: then it can strike him, or flee from him anew.</summary>
    bool HasReasonToStop() => enemy.agent!.RemainingDistance <= RemainingPathTreshold || enemy.IsPlayerInMeleeRange() || !enemy.IsPlayerSeen();

    public override void Finish()
    {
        EndRun();
        enemy.anim.Speed = 1;
    }
}
