namespace LanternsBelow;

/// <summary>What a sleeper's night wants now. It stands in one place, under the hero's photograph, until it is done; and nobody talks there.</summary>
public sealed class NightNote : SpeechPlate
{
    const float Width = 560, Fresh = 3;

    /// <summary>What is left of it while the hero stands behind it.</summary>
    const float Thin = 0.25f;

    static NightNote? shown;

    double since;
    int wait;

    /// <summary>What it covers on the screen.</summary>
    public static Bounds? Area => shown.Living() is { group.Alpha: > 0 } it ? it.plate.Area : null;

    public static void Build(SceneObject it)
    {
        shown = Build<NightNote>(it, Rect.At(new(0, 1), new(24, -252), default));
        shown.textView.Align = new(0, 1);
        shown.group.Alpha = 0;
    }

    protected override void Frame()
    {
        if (--wait < 0) Ask();
        group.Alpha = textView.Text == "" ? 0 : PlayerManager.instancePlayer is { } hero && plate.Area.Contains(Canvas.FromWorld(hero.Center)) ? Thin : 1;
        if (Time.Now - since > Fresh) textView.Colour = Tone.Second;
    }

    /// <summary>PERF: four times a second is soon enough.</summary>
    void Ask()
    {
        wait = 15;
        string text = SleepersNight.Present?.wish is > 0 and var wish ? LocalizationManager.GetText(wish) : "";
        if (text == textView.Text) return;
        since = Time.Now;
        Write(text, Tone.Chosen, Width);
    }
}
