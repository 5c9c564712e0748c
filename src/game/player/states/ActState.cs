namespace LanternsBelow;

/// <summary>
/// An act such as a blow. Idling does not interrupt it. Walking does so only when the player changes the direction, since he may still hold the key of his
/// last walk.
/// </summary>
public abstract class ActState(UnitPlayer player) : SpellState(player)
{
    Direction4 runDirectionOnStart; // where the player wanted to walk when the act began
    bool canRun; // whether he has wanted another direction since then

    /// <summary>Whether the act goes on, until the end of its clip.</summary>
    protected bool isActing { get; private set; }
    protected override bool isReady => !isActing;

    /// <summary>Whether a blow has begun but not hit yet. Until then no walk interrupts it.</summary>
    protected bool isDrawingBack;

    public override void Start()
    {
        isActing = true;
        runDirectionOnStart = player.input.move;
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

    bool CanInterrupt(UnitState next) => !isActing || next switch
    {
        IdlePlayer => false,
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
    protected void EndAct() => isActing = false;
}
