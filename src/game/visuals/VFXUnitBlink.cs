namespace LanternsBelow;

/// <summary>Gives a thing that is hit another colour for a moment.</summary>
public sealed class VFXUnitBlink : Component
{
    public SpriteRenderer renderer = null!;
    public Colour color = new(1.8f, 1.8f, 1.8f); // above 1 it brightens the thing's own colours
    public float delaySecond = 0.1f;

    Colour tempBasecolor;
    bool isBlinking;

    public void Blink()
    {
        if (isBlinking || !Object.IsActiveInScene) return;
        isBlinking = true;
        tempBasecolor = renderer.Colour;
        renderer.Colour = color;
        After(delaySecond, Restore);
    }

    protected override void SwitchedOff() => Restore();

    void Restore()
    {
        if (isBlinking && renderer.Colour == color) renderer.Colour = tempBasecolor; // unless the hit has changed the colour meanwhile
        isBlinking = false;
    }
}
