namespace LanternsBelow;

/// <summary>
/// Shows the hero doing what the lines beside him say, one after the other, and each lights up meanwhile. He does not mind that the game is paused.
/// </summary>
public sealed class UIHelpActs : Component
{
    const float WalkSeconds = 1.6f, Pause = 0.7f;

    /// <summary>Where his feet stand on the page, in pixels from its upper left corner.</summary>
    static readonly Vector2 Feet = new(314, 136);

    /// <summary>The words of a line, and the clip that shows it. Without one he is gone for a moment.</summary>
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
            yield return Wait.RealSeconds(Pause);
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
