namespace LanternsBelow;

/// <summary>A short flash of props that are hit. It brightens their own colours.</summary>
public sealed class VFXUnitBlink : Component
{
    const float Seconds = 0.1f, Strength = 0.5f;

    public SpriteRenderer renderer = null!;

    bool isBlinking;

    public void Blink()
    {
        if (isBlinking || !Object.IsActiveInScene) return;
        (isBlinking, renderer.Flash) = (true, Strength * FXEventSystem.BrightnessOf(renderer));
        After(Seconds, Restore);
    }

    protected override void SwitchedOff() => Restore();

    void Restore()
    {
        if (isBlinking) renderer.Flash = 0;
        isBlinking = false;
    }
}
