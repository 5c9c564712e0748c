namespace LanternsBelow;

/// <summary>Runs after the hero, but lets other states follow now and then. If none of them can, it runs on.</summary>
public class CommonInterruptedChase(UnitEnemy enemy) : MeleeChase(enemy)
{
    readonly Interruption interruption = new(enemy.chaseTime, enemy.chaseInterruptChance);

    public override void Start()
    {
        base.Start();
        interruption.Begin();
    }

    public override void Update()
    {
        if (isMoving && !TryRun()) return; // it was stuck, and has turned back
        if (HasArrived || !enemy.IsPlayerSeen()) Halt();
        if (isMoving && !IsInterrupted()) return;
        ChangeStateIfPossible();
        bool standsWithoutNextState = !isMoving && enemy.currentState == this;
        if (standsWithoutNextState && isCanTransition) base.Start(); // the hero has moved away: it runs on
    }

    /// <summary>Whether other states may follow now. Called once in each frame of the run.</summary>
    protected virtual bool IsInterrupted() => interruption.Tick();

    protected override void Follow()
    {
        base.Follow();
        if (enemy.agent!.RemainingDistance == 0 && !enemy.IsPlayerInMeleeRange()) TurnBack(); // no way leads to the hero
    }

    protected override void TurnBack()
    {
        base.TurnBack();
        interruption.Begin(EnemyWalk.DetourTime);
    }
}
