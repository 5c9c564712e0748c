namespace LanternsBelow;

/// <summary>Switches its object off after a while, so that its pool can use it again.</summary>
public sealed class DisableObject : Component
{
    public float timeToDisable = 1;

    float counter;

    protected override void SwitchedOn() => counter = 0;

    protected override void Frame()
    {
        counter += Time.Delta;
        if (counter > timeToDisable) Object.Active = false;
    }
}
