namespace LanternsBelow;

/// <summary>Draws Shub-Niggurath, and moves her according to her mood.</summary>
public sealed class MothersFigure : Component
{
    public enum Mood { Sleep, Awake, Idle, Special, Laugh, Cry, Die }

    const float RiseTime = 2, FadeTime = 2.9f; // seconds until she has woken up, and until she has died
    const float BowedDepth = 1.2f, WithdrawHeight = 1.2f; // tiles
    static readonly Colour wood = new(0.16f, 0.2f, 0.32f);

    public HeavyLids lids = null!;

    float time; // seconds since the mood began

    public Mood mood { get; private set; } = Mood.Sleep;
    public bool isDone => time >= (mood == Mood.Die ? FadeTime : RiseTime); // whether she has woken up or died

    public void Show(Mood mood, bool atEnd = false)
    {
        this.mood = mood;
        time = atEnd ? FadeTime : 0;
    }

    protected override void Frame()
    {
        time += Time.Delta;
        lids.open = mood switch { Mood.Sleep or Mood.Die => 0, Mood.Cry => 0.4f, _ => 1 };
        float part = Math.Min(1, time / FadeTime); // of her death
        var (height, turn) = mood switch // tiles above the ground, and degrees
        {
            Mood.Sleep => (-BowedDepth, 0f),
            Mood.Awake => (-BowedDepth * (1 - Math.Min(1, time / RiseTime)), 0.8f * MathF.Sin(time * 5)),
            Mood.Laugh => (0.16f * MathF.Abs(MathF.Sin(time * 11)), 1.5f * MathF.Sin(time * 11)),
            Mood.Cry => (-0.5f * MathF.Sin(MathF.PI * Math.Min(1, time)), 1.2f * MathF.Sin(time * 4)),
            Mood.Die => (WithdrawHeight * part, 0),
            _ => (0f, 0f),
        };
        Object.LocalPosition = new(0, MathF.Round(height * Config.pixelsPerUnit) / Config.pixelsPerUnit);
        Object.LocalRotation = turn;
        if (mood == Mood.Die) Fade(part);
    }

    /// <summary>Turns each part of her as dark as the wood, and then lets it fade; the head is the last.</summary>
    void Fade(float part)
    {
        foreach (var it in Object.AllBelow<SpriteRenderer>())
        {
            float gone = it.Object == lids.Object ? Math.Max(0, 2 * part - 1) : Math.Min(1, 1.4f * part);
            it.Colour = Colour.Mix(Colour.White, wood, Math.Min(1, 2 * gone)) with { A = Math.Min(1, 2 - 2 * gone) };
        }
    }
}
