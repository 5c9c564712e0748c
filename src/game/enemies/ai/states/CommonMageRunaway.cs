namespace LanternsBelow;

/// <summary>Runs in a random direction up to the next obstacle, for two seconds at most.</summary>
public sealed class CommonMageRunaway(UnitEnemy enemy, Layer runAwayMask) : EnemyState(enemy)
{
    const float RemainingPathTreshold = 0.1f; // tiles
    const float RunAwayTime = 2; // seconds

    float runAwayTime; // seconds; not reset by a run that ends early, so the next one is shorter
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
        if (!wasNearPlayer && MayStopEarly()) // if the hero has come near, it can then strike him, or flee from him anew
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

    bool MayStopEarly() => enemy.agent!.RemainingDistance <= RemainingPathTreshold || enemy.IsPlayerInMeleeRange() || !enemy.IsPlayerSeen();

    public override void Finish()
    {
        EndRun();
        enemy.anim.Speed = 1;
    }
}
