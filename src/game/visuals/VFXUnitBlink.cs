namespace LanternsBelow;

/// <summary>A short blink in one colour, for props that are hit.</summary>
public sealed class VFXUnitBlink : Component
{
    public SpriteRenderer renderer = null!;
    public Colour color = new(2, 2, 2);
    public float delaySecond = 0.1f;

    Colour tempBasecolor;

    public bool isBlinking { get; private set; }

    public void Blink()
    {
        if (isBlinking || !Object.IsActiveInScene) return;
        (tempBasecolor, isBlinking, renderer.Colour) = (renderer.Colour, true, color);
        After(delaySecond, Restore);
    }

    protected override void SwitchedOff() => Restore();

    void Restore()
    {
        if (isBlinking) renderer.Colour = tempBasecolor;
        isBlinking = false;
    }
}
