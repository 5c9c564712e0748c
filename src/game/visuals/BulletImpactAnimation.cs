namespace LanternsBelow;

/// <summary>Dust and sparks where a shot hits a wall.</summary>
public sealed class BulletImpactAnimation : AnimationListener
{
    protected override void Hear(string animationEvent)
    {
        if (animationEvent == "OnAnimationEnd") Leave();
    }
}
