namespace LanternsBelow.GamePlayEvents;

/// <summary>A place that the hero walks into.</summary>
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
