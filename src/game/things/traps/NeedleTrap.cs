namespace LanternsBelow;

/// <summary>Spikes that rise a moment after a step, and hurt the units that stand there then.</summary>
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
