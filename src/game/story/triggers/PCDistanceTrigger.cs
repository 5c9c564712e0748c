namespace LanternsBelow;

/// <summary>Calls back when the hero walks up to it: once, or in each frame in which he moves near it.</summary>
public sealed class PCDistanceTrigger : AnimationListener
{
    public float targetDistance = 1; // tiles
    public float verticalBias = 0.6f; // tiles from its place up to the point from which the distance is measured
    public bool isOneCallEvent = true; // calls back once, not in each frame
    public Action OnPCEnter = () => { };
    public Action OnAnimCallbackEvent = () => { }; // called at the end of its object's animation, if it has one

    bool isUsed;
    Vector2? lastPlayerPos;

    public void ResetTrigger() => isUsed = false;
    public void OnAnimEnd() => OnAnimCallbackEvent();

    protected override void Frame()
    {
        if (PlayerManager.instancePlayer is not { } player) return;
        bool hasMoved = lastPlayerPos is { } last && Vector2.DistanceSquared(last, player.Position) >= 1e-10f;
        lastPlayerPos = player.Position;
        bool isNear = Vector2.Distance(player.Position, Position + new Vector2(0, verticalBias)) <= targetDistance;
        if (!isNear || !hasMoved || isUsed && isOneCallEvent) return;
        isUsed = true;
        OnPCEnter();
    }

    protected override void Hear(string animationEvent)
    {
        if (animationEvent == nameof(OnAnimEnd)) OnAnimEnd();
    }
}
