namespace LanternsBelow;

/// <summary>What is left of a beaten master: an object that appears while his body fades.</summary>
sealed class Remains : Component
{
    public const float FadeDelay = 1.6f, FadeTime = 1.4f; // seconds

    SpriteRenderer picture = null!;
    float time;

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

/// <summary>How the body of a master is replaced.</summary>
static class SinkingMasters
{
    /// <summary>Lets the body of a master fade, and his remains appear in its place.</summary>
    public static void SinkAway(this UnitEnemy master, SceneObject remains)
    {
        var ghost = master.Object.Add(new Spirit { fadeOutTime = Remains.FadeTime });
        Tale.Later(Remains.FadeDelay, Tale.Do(ghost.Disappear)).Run(ghost);
        remains.Add<Remains>();
    }
}
