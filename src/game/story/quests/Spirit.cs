namespace LanternsBelow;

/// <summary>A figure that fades in and out when it is called, and is marked on the map between.</summary>
public sealed class Spirit : Component
{
    public float fadeInTime = 1, fadeOutTime = 3;
    public bool appeared { get; private set; }
    public bool disappeared { get; private set; }

    /// <summary>Shows the figure at once as it should be, if the hero left the room while it faded.</summary>
    protected override void SwitchedOn()
    {
        if (disappeared) Object.Active = false;
        else if (appeared) Get<SpriteRenderer>()!.Colour = Colour.White;
    }

    public void Appear()
    {
        if (appeared) return;
        appeared = true;
        this.MarkQuest(true);
        Object.Active = true;
        StartRoutine(Fade(fadeInTime, isComing: true));
    }

    public void Disappear()
    {
        if (disappeared) return;
        disappeared = true;
        this.MarkQuest(false);
        StartRoutine(Fade(fadeOutTime, isComing: false));
    }

    IEnumerator<Wait> Fade(float seconds, bool isComing)
    {
        var picture = Get<SpriteRenderer>()!;
        var whole = isComing ? Colour.White : picture.Colour; // the body of a dead boss, which fades too, is darker than white
        yield return Wait.During(seconds, t => picture.Colour = whole with { A = isComing ? t : 1 - t });
        if (!isComing) Object.Active = false;
    }
}
