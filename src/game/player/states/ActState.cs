namespace LanternsBelow;

/// <summary>An act such as a blow. Idling does not interrupt it, and a walk only when the player changes his direction: a key may still be held.</summary>
public abstract class ActState(UnitPlayer player) : SpellState(player)
{
    Direction4 runDirectionOnStart;
    bool canRun; // whether the player may walk out of the act: he stood when it began, or has changed his direction since

    /// <summary>Whether the act goes on, until the end of its clip.</summary>
    protected bool isActing { get; private set; }

    /// <summary>Whether a blow has begun but not hit yet. Until then no walk interrupts it.</summary>
    protected bool isDrawingBack;

    public override void Start()
    {
        isActing = true;
        runDirectionOnStart = player.input.move;
        canRun = player.input.move == Direction4.None;
    }

    public override void Update()
    {
        canRun |= player.input.move != runDirectionOnStart;
        foreach (var next in CheckIfCanChangeState())
        {
            if (next == null || !CanInterrupt(next)) continue;
            player.ChangeState(next);
            return;
        }
    }

    bool CanInterrupt(UnitState next) => next switch
    {
        IdlePlayer => !isActing,
        MovePlayer or BackwardMovePlayer => canRun && !isDrawingBack,
        _ => true,
    };

    public override void Finish()
    {
        isActing = canRun = isDrawingBack = false;
        player.anim.Speed = 1;
        player.moveHandler.SetVelocity(default);
    }

    /// <summary>Called at the end of the act: from now on idling and walking may follow.</summary>
    protected void EndAct()
    {
        isActing = false;
        canRun = true;
        isDrawingBack = false;
    }
}
