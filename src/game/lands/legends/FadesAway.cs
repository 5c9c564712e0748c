namespace LanternsBelow;

/// <summary>Fades a dead body and removes it: where dozens of enemies die, their bodies would cover the floor.</summary>
public sealed class FadesAway : Component
{
    const float FadeTime = 2;

    public float lies = 5;

    float time;

    protected override void Frame()
    {
        if ((time += Time.Delta) < lies) return;
        foreach (var it in Object.AllBelow<SpriteRenderer>()) it.Dissolve = Math.Min(1, (time - lies) / FadeTime);
        if (time > lies + FadeTime) Object.Destroy();
    }
}
