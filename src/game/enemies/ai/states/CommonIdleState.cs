namespace LanternsBelow;

/// <summary>
/// Stands, or wanders for a while. Without a chance (-1) it is entered whenever the enemy does not see the hero, and once when a dead hero has been revived.
/// </summary>
public class CommonIdleState(UnitEnemy enemy, int chanceToEnter = -1) : EnemyState(enemy)
{
    const float TimeOfIdleWalk = 2; // seconds
    const float RemainingPathTreshold = 0.15f; // tiles

    readonly EnemyWalk walk = new(enemy);
    readonly int chanceToEnter = Math.Clamp(chanceToEnter, -1, 100);
    float movementTime;
    bool isWalking;
    AudioSourceObject? steps;

    public override bool isCanTransition => chanceToEnter < 0 ? !enemy.IsPlayerSeen() || enemy.currentState == enemy.endGame : RandomHelper.Dice(chanceToEnter);

    bool IsDisturbed => chanceToEnter < 0 && enemy.IsPlayerSeen();

    public override void Start()
    {
        movementTime = 0;
        isWalking = enemy.agent != null && !enemy.isOnShow && RandomHelper.Dice(40);
        if (isWalking) walk.Wander();
        else enemy.agent?.Stop();
        ShowMoving(isWalking);
        if (isWalking) steps = enemy.sfx?.PlaySound(SoundClipType.Steps);
        else StartLoop(SoundClipType.Idle);
    }

    public override void Update()
    {
        movementTime += Time.Delta;
        if (isWalking)
        {
            enemy.FlipToMovement();
            if (!IsDisturbed && movementTime <= TimeOfIdleWalk && !walk.IsArrived(RemainingPathTreshold) && !walk.IsStuck()) return;
            isWalking = false;
            ChangeStateIfPossible();
        }
        else if (IsDisturbed || movementTime > TimeOfIdleWalk) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnIdleEnd") return;
        enemy.anim.SetBool("Idle", false);
        enemy.agent?.Stop();
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Idle", false);
        enemy.anim.SetBool("Move", false);
        enemy.agent?.Stop();
        isWalking = false;
        steps?.Stop();
        steps = null;
        StopLoop();
    }
}
