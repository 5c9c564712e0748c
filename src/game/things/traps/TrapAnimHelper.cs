namespace LanternsBelow;

/// <summary>Tells a trap when its clip begins, strikes and ends.</summary>
public sealed class TrapAnimHelper : Component
{
    public int strikeFrame; // the picture of the clip at which the trap strikes

    public Action onActivate = () => { }, onDeactivate = () => { }, onSetDamage = () => { }, onAnimdEnd = () => { };

    ClipPlayer clip = null!;
    bool hasStruck;

    public void Activate()
    {
        hasStruck = false;
        onActivate();
    }

    public void Deactivate() => onDeactivate();
    public void SetDamage() => onSetDamage();
    public void AnimEnd() => onAnimdEnd();

    protected override void Wake()
    {
        clip = Get<ClipPlayer>()!;
        clip.Finished += AnimEnd;
        clip.Finished += Deactivate;
    }

    protected override void LateFrame()
    {
        if (hasStruck || clip.Shown < strikeFrame) return;
        hasStruck = true;
        SetDamage();
    }
}
