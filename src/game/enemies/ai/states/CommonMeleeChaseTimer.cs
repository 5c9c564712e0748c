namespace LanternsBelow;

/// <summary>Runs after the hero and gives up after a while.</summary>
public sealed class CommonMeleeChaseTimer(UnitEnemy enemy, float maxChaseTime) : MeleeChase(enemy)
{
    float currentChaseTime; // seconds for which it has run

    public override void Start()
    {
        currentChaseTime = 0;
        base.Start();
    }

    public override void Update()
    {
        currentChaseTime += Time.Delta;
        if (isMoving && enemy.IsPlayerSeen() && currentChaseTime < maxChaseTime)
        {
            if (TryRun() && HasArrived) Halt();
            return;
        }
        Halt();
        ChangeStateIfPossible();
    }
}
