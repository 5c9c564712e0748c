namespace LanternsBelow;

/// <summary>Maggots that lie still until the hero is close.</summary>
public sealed class Maggots : Component
{
    public float enterDistance = 2, leaveDistance = 3;

    AnimationLoop moving = null!;

    protected override void Wake()
    {
        moving = Get<AnimationLoop>()!;
        moving.Enabled = false;
    }

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is not { } player) return;
        float distance = Vector2.Distance(player.Position, Position);
        if (distance <= enterDistance) moving.Enabled = true;
        else if (distance >= leaveDistance) moving.Enabled = false;
    }
}
