namespace LanternsBelow;

/// <summary>Stands or wanders for a while.</summary>
/// <param name="chanceToEnter">percent; below 0 for a state that begins while the enemy does not see the hero, and ends when it sees him</param>
public class CommonIdleState(UnitEnemy enemy, int chanceToEnter = -1) : EnemyState(enemy)
{
    const float TimeOfIdleWalk = 2; // seconds that it lasts, whether it stands or wanders
    const int WalkChance = 40; // percent: how often it wanders

    readonly EnemyWalk walk = new(enemy);
    readonly bool isOnlyForUnseenHero = chanceToEnter < 0;
    float movementTime; // seconds since it began
    bool isWalking;
    AudioSourceObject? steps; // their sound

    public override bool isCanTransition => isOnlyForUnseenHero ? IsHeroRevived || !enemy.IsPlayerSeen() : RandomHelper.Dice(chanceToEnter);
    bool IsHeroRevived => enemy.currentState == enemy.endGame; // only a revival ends endGame, and often no other state can follow that

    bool IsDisturbed => isOnlyForUnseenHero && enemy.IsPlayerSeen();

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
            isOver = isOver || walk.IsOver();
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
        steps?.Stop();
        steps = null;
        StopLoop();
    }
}
