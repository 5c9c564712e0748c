namespace LanternsBelow;

/// <summary>An effect that ends by itself, some time after this call.</summary>
public interface ISceneObjectDestroy
{
    void Destroy(float time);
}

/// <summary>The flames that an explosion leaves: they flare up, burn, and shrink away.</summary>
public sealed class FireAreaVFX : Component, ISceneObjectDestroy
{
    public SpriteRenderer[] sprites = [];
    public float speedLights = 2; // how much of their size they gain or lose in a second
    public float amountDisabeRandomLights; // how many random flames are switched off, at most

    public void Destroy(float time) => StartRoutine(Shrink(time));

    protected override void SwitchedOn()
    {
        foreach (var sprite in sprites) sprite.Enabled = true;
        for (int i = 0; i < amountDisabeRandomLights && sprites.Length > 0; i++) sprites[ShowDice.Int(0, sprites.Length)].Enabled = false;
        StopRoutines();
        StartRoutine(Grow());
    }

    IEnumerator<Wait> Grow()
    {
        foreach (var sprite in sprites) sprite.Object.LocalScale = new(ShowDice.Real(0.05f, 0.3f));
        while (!Approach(1)) yield return Wait.Frame;
    }

    IEnumerator<Wait> Shrink(float time)
    {
        yield return Wait.Seconds(time);
        foreach (var sprite in sprites) sprite.Object.LocalScale = new(ShowDice.Real(0.1f, 0.8f)); // from different sizes, they go out one after another
        while (!Approach(0)) yield return Wait.Frame;
        Object.Active = false;
    }

    /// <summary>Brings the flames nearer to a size. True when all have it.</summary>
    bool Approach(float size)
    {
        bool isThere = true;
        foreach (var sprite in sprites)
        {
            float now = sprite.Object.LocalScale.X, next = now + Math.Clamp(size - now, -speedLights * Time.Delta, speedLights * Time.Delta);
            sprite.Object.LocalScale = new(next);
            isThere &= next == size;
        }
        return isThere;
    }
}
