namespace LanternsBelow;

/// <summary>Lets other states cut in now and then, and goes around when the hero cannot be reached. A halt that nobody uses ends.</summary>
public class CommonInterruptedChase(UnitEnemy enemy) : MeleeChase(enemy)
{
    const float DetourTime = 3;

    /// <summary>Seconds for which a master runs after somebody whom he could shoot.</summary>
    const float SecondsUntilShot = 0.8f;

    readonly Interruption interruption = new(enemy.chaseTime, enemy.chaseInterruptChance);
    float waited;

    public override void Start()
    {
        base.Start();
        waited = 0;
        interruption.Begin();
    }

    public override void Update()
    {
        if (isMoving && !Run()) return;
        if (!isMoving || IsThere || !enemy.IsPlayerSeen()) Halt();
        if (!isMoving || IsInterrupted()) ChangeStateIfPossible();
        if (isMoving || enemy.currentState != this || !isCanTransition) return;
        Follow();
        BeginRun();
        isMoving = true;
    }

    protected virtual bool IsInterrupted() =>
        interruption.IsDue() || enemy.foresight != null && (waited += Time.Delta) > SecondsUntilShot && enemy.IsPlayerInShootArea();

    protected override void Follow()
    {
        base.Follow();
        if (enemy.agent!.RemainingDistance == 0 && !enemy.IsPlayerInMeleeRange()) TurnBack();
    }

    protected override void TurnBack()
    {
        base.TurnBack();
        interruption.Begin(DetourTime);
    }
}
