namespace LanternsBelow;

/// <summary>Slows the game down while it is active, except in a pause.</summary>
public sealed class SlowTime : Component
{
    public float timScaleEffect = 0.3f;
    public bool isActive { get; private set; }

    public void Activate() => isActive = true;

    public void Stop()
    {
        if (isActive && Time.Scale != 0) Time.Scale = 1;
        isActive = false;
    }

    protected override void SwitchedOff() => Stop();

    protected override void Frame()
    {
        if (isActive && Time.Scale != 0) Time.Scale = timScaleEffect;
    }
}
