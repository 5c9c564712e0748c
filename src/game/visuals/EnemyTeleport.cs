namespace LanternsBelow;

/// <summary>Shows how an enemy vanishes or arrives.</summary>
public sealed class EnemyTeleport : AnimationListener
{
    public void OnAnimEnd() => Leave();

    protected override void Hear(string animationEvent)
    {
        if (animationEvent == nameof(OnAnimEnd)) OnAnimEnd();
    }
}
