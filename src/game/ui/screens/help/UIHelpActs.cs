namespace LanternsBelow;

/// <summary>Plays the hero's clips for the lines beside him in turn, also while the game is paused. The line of the present clip lights up.</summary>
public sealed class UIHelpActs : Component
{
    const float WalkSeconds = 1.6f, PauseSeconds = 0.7f;
    static readonly Vector2 Feet = new(314, 136); // place of the hero's feet, in pixels from the upper left corner of the page

    /// <summary>The lines and their clips. For a line without a clip, the hero vanishes for a moment.</summary>
    public (Label Words, string? Clip)[] acts = [];

    UIFigure figure = null!;

    public static void Build(SceneObject page, HeroType hero, params (Label Words, string? Clip)[] acts)
    {
        var figure = UIFigure.Build(page, hero == HeroType.Ghoul ? "ghoulpc" : hero.ToString().ToLowerInvariant(), Feet.X, Feet.Y);
        figure.isShown = true;
        figure.side = 0;
        figure.fadeSeconds = 0.2f;
        page.Add(new UIHelpActs { acts = acts, figure = figure });
    }

    protected override void SwitchedOn() => StartRoutine(Perform());

    protected override void SwitchedOff()
    {
        foreach (var (words, _) in acts) words.Colour = Tone.Second;
        figure.isShown = true;
        figure.Play("Idle");
    }

    IEnumerator<Wait> Perform()
    {
        for (int i = 0; ; i = (i + 1) % acts.Length)
        {
            yield return Wait.RealSeconds(PauseSeconds);
            var (words, clip) = acts[i];
            words.Colour = Tone.Chosen;
            figure.isShown = clip != null;
            float seconds = figure.Play(clip ?? "Idle");
            yield return Wait.RealSeconds(clip is null or "Idle" or "Run" ? WalkSeconds : seconds);
            words.Colour = Tone.Second;
            figure.isShown = true;
            figure.Play("Idle");
        }
    }
}
