namespace LanternsBelow;

/// <summary>
/// An act that anything but rest may cut short. But who was already walking stands until it is over, or until he turns: so holding a key does
/// not spoil the blow.
/// </summary>
public abstract class ActState(UnitPlayer player) : SpellState(player)
{
    Direction4 runDirectionOnStart;
    bool canRun;

    protected bool isActing { get; private set; }

    /// <summary>Whether he draws back for a blow: no step may take it away, as it comes at once.</summary>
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
            if (next == null || next is IdlePlayer && isActing || next is MovePlayer or BackwardMovePlayer && (!canRun || isDrawingBack)) continue;
            player.ChangeState(next);
            return;
        }
    }

    public override void Finish()
    {
        isActing = canRun = isDrawingBack = false;
        player.anim.Speed = 1;
        player.moveHandler.SetVelocity(default);
    }

    protected void EndAct()
    {
        isActing = false;
        canRun = true;
        isDrawingBack = false;
    }
}
