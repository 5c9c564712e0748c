namespace LanternsBelow;

/// <summary>Points glint in their holes; then they come, and whoever stands there when they are out is hurt.</summary>
public sealed class NeedleTrap : Trap
{
    protected override void Wake()
    {
        base.Wake();
        animHelper!.onAnimdEnd += () => animHelper.Object.Active = false;
    }

    protected override void PlayAnimation()
    {
        base.PlayAnimation();
        animHelper!.Object.Active = true;
        animHelper.Get<ClipPlayer>()!.Play(StatusClips.Load("world/traps", "spikes", framesPerSecond: 12));
        animHelper.Activate();
    }
}
