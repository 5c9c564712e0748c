namespace LanternsBelow;

/// <summary>Walks and looks in the same direction.</summary>
public sealed class MovePlayer(UnitPlayer player) : WalkState(player)
{
    public override bool isCanTransition => player.input.move != Direction4.None && !player.isBackwardsMove;

    public override void Start()
    {
        base.Start();
        if (player.input.move != Direction4.None) player.faceDirection = player.input.move;
        Update();
    }

    public override void Update()
    {
        ReloadEmptyGun();
        if (canJumpLinks || player.input.move == Direction4.None) ChangeStateIfPossible(); // canJumpLinks: the player shoots, or uses an ability
        else Walk("Run", player.input.move);
    }
}
