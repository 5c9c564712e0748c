namespace LanternsBelow;

/// <summary>Runs after the hero until he is within reach. Kinds differ in how they give up.</summary>
public abstract class MeleeChase(UnitEnemy enemy) : EnemyState(enemy)
{
    protected readonly EnemyWalk walk = new(enemy);
    protected bool isMoving; // false once it has arrived or given up

    public override bool isCanTransition => enemy.IsPlayerSeen() && !enemy.IsPlayerInMeleeRange();

    protected bool HasArrived => walk.IsArrived() || enemy.IsPlayerInMeleeRange();

    public override void Start()
    {
        Follow();
        isMoving = true;
        enemy.anim.Speed = 1;
        BeginRun();
    }

    public override void Finish()
    {
        EndRun();
        enemy.anim.Speed = 1;
    }

    /// <summary>Whether to look again where the hero is.</summary>
    protected virtual bool IsTimeToFollow() => walk.IsTimeToFollow();
    protected virtual void Follow() => walk.GoTo(Player!.Center);

    /// <summary>Runs on for one frame. False if the enemy was stuck and has turned back: then its state has nothing more to do in this frame.</summary>
    protected bool TryRun()
    {
        if (IsTimeToFollow()) Follow();
        enemy.FlipToMovement();
        if (!walk.IsStuck()) return true;
        TurnBack();
        return false;
    }

    protected virtual void TurnBack() => walk.TurnBack();

    protected void Halt()
    {
        if (isMoving) EndRun();
        isMoving = false;
    }
}

/// <summary>Runs after the hero and never gives up.</summary>
public class CommonMeleeChase(UnitEnemy enemy) : MeleeChase(enemy)
{
    public override void Update()
    {
        if (isMoving && enemy.IsPlayerSeen())
        {
            bool hasTurnedBack = !TryRun();
            if (hasTurnedBack || !HasArrived) return;
        }
        Halt();
        ChangeStateIfPossible();
    }
}
