namespace LanternsBelow;

/// <summary>Stands, or wanders for a while: by chance, or without one whenever the enemy does not see the hero, and once when he has been revived.</summary>
public class CommonIdleState(UnitEnemy enemy, int? chanceToEnter = null) : EnemyState(enemy)
{
    const float TimeOfIdleWalk = 2; // seconds
    const int WalkChance = 40; // percent

    readonly EnemyWalk walk = new(enemy);
    float movementTime;
    bool isWalking;
    AudioSourceObject? steps;

    public override bool isCanTransition =>
        chanceToEnter is { } chance ? RandomHelper.Dice(chance) : !enemy.IsPlayerSeen() || enemy.currentState == enemy.endGame;

    bool IsDisturbed => chanceToEnter == null && enemy.IsPlayerSeen();

    public override void Start()
    {
        movementTime = 0;
        isWalking = enemy.agent != null && !enemy.isOnShow && RandomHelper.Dice(WalkChance);
        if (isWalking) walk.Wander();
        else enemy.agent?.Stop();
        ShowMoving(isWalking);
        if (isWalking) steps = enemy.sfx?.PlaySound(SoundClipType.Steps);
        else StartLoop(SoundClipType.Idle);
    }

    public override void Update()
    {
        movementTime += Time.Delta;
        bool isOver = IsDisturbed || movementTime > TimeOfIdleWalk;
        if (isWalking)
        {
            enemy.FlipToMovement();
            isOver = isOver || walk.HasWandered();
            isWalking = !isOver;
        }
        if (isOver) ChangeStateIfPossible();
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
