namespace LanternsBelow;

/// <summary>Walks on through the door while the screen turns black.</summary>
public sealed class RoomChange(UnitPlayer player) : WalkState(player)
{
    public override void Start()
    {
        if (player.input.move != Direction4.None) player.faceDirection = player.input.move;
        Update();
    }

    public override void Update()
    {
        player.moveHandler.SetVelocity(AngleHelper.Direction2Vector(player.faceDirection));
        Show("Run");
    }
}
