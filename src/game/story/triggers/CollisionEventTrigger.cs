namespace LanternsBelow.GamePlayEvents;

/// <summary>Runs its events when the hero walks into its area.</summary>
public sealed class CollisionEventTrigger : GamePlayEventTrigger
{
    public bool isOneCallEvent, isUsed;

    protected override void ContactBegan(Collider mine, Collider other)
    {
        if (other.Object.Tag != "Player" || isOneCallEvent && isUsed) return;
        isUsed = true;
        RunEvent(this);
    }
}
