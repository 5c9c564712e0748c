namespace LanternsBelow;

/// <summary>What is left of a beaten boss: an object that appears while his body fades.</summary>
sealed class Remains : Component
{
    const float FadeDelay = 1.6f, FadeTime = 1.4f; // seconds

    SpriteRenderer picture = null!;
    float time;

    /// <summary>Lets the body of a boss fade, and an object appear in its place.</summary>
    public static void Replace(UnitEnemy boss, SceneObject by)
    {
        var body = boss.Object.Add(new Spirit { fadeOutTime = FadeTime });
        Tale.Later(FadeDelay, Tale.Do(body.Disappear)).Run(body);
        by.Add<Remains>();
    }

    protected override void Wake()
    {
        picture = Get<SpriteRenderer>()!;
        picture.Dissolve = 1;
    }

    protected override void Frame()
    {
        time += Time.Delta;
        picture.Dissolve = 1 - Math.Clamp((time - FadeDelay) / FadeTime, 0, 1);
        if (picture.Dissolve == 0) Enabled = false;
    }

    protected override void SwitchedOff() => picture.Dissolve = 0;
}
