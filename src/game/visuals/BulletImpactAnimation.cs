namespace LanternsBelow;

/// <summary>Dust and sparks where a bullet went in.</summary>
public sealed class BulletImpactAnimation : AnimationListener
{
    protected override void Hear(string animationEvent)
    {
        if (animationEvent == "OnAnimationEnd") Leave();
    }
}
