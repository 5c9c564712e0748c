namespace LanternsBelow;

/// <summary>Fades a dead body and removes it: where dozens of enemies die, their bodies would cover the floor.</summary>
public sealed class FadesAway : Component
{
    const float FadeTime = 2; // seconds

    public float delay = 5; // seconds before the body begins to fade

    float time;

    protected override void Frame()
    {
        time += Time.Delta;
        if (time < delay) return;
        foreach (var it in Object.AllBelow<SpriteRenderer>()) it.Dissolve = Math.Min(1, (time - delay) / FadeTime);
        if (time > delay + FadeTime) Object.Destroy();
    }
}
