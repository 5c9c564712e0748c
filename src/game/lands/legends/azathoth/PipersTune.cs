namespace LanternsBelow;

/// <summary>
/// Seven bars, and a breath where the eighth would be. Whoever touches him while he plays makes him begin anew; who does it while he holds his breath
/// has played the last bar.
/// </summary>
public sealed class PipersTune : Component
{
    public const float Breath = 3;
    const float Lasts = 12, Forgives = 1, Hasty = 2, Wide = 2.6f, Narrow = 0.75f;

    static readonly Colour playing = new(1.2f, 0.9f, 0.5f, 0.75f), waiting = new(1.6f, 1.5f, 1.2f);
    static readonly AudioClip[] breath = AudioClip.LoadTakes("effects/held_breath");

    /// <summary>Closes around him as the end comes nearer.</summary>
    public Line ring = null!;
    public Particles notes = null!;

    /// <summary>How fast he plays: not at all while He looks.</summary>
    public Func<float> pace = () => 1;

    /// <summary>He has lost his place, or waits for the last bar.</summary>
    public Action OnLost = () => { }, OnBreath = () => { };

    float time;
    bool isInCanon;

    public bool isWaiting => time >= Lasts;
    public float untilBreath => Math.Max(0, Lasts - time);

    /// <summary>He plays with others: whoever strikes just too early has to wait until it has gone round once more. A stray shot changes nothing.</summary>
    public void Join(float beat, Func<float> pace)
    {
        (isInCanon, this.pace) = (true, pace);
        time = (beat % (Lasts + Breath) + Lasts + Breath) % (Lasts + Breath);
    }

    /// <summary>True if that was the last bar.</summary>
    public bool Touch()
    {
        if (isWaiting) return true;
        if (time > Forgives) OnLost();
        if (!isInCanon) time = 0;
        else if (untilBreath < Hasty) time -= Lasts + Breath;
        return false;
    }

    protected override void Frame()
    {
        if (Get<DieNPC>()!.isDead)
        {
            ring.Enabled = notes.Enabled = false;
            return;
        }
        bool wasWaiting = isWaiting;
        time += pace() * Time.Delta;
        if (time > Lasts + Breath) time = 0;
        if (isWaiting && !wasWaiting)
        {
            SoundManager.PlayAt(breath, Position);
            OnBreath();
        }
        notes.Enabled = !isWaiting;
        (ring.Colour, ring.Width) = isWaiting ? (waiting, 0.14f + 0.05f * MathF.Sin((float)(Time.Now % 1) * 6 * MathF.PI)) : (playing, 0.07f);
        ring.Object.LocalScale = new(Narrow + (Wide - Narrow) * Math.Clamp(1 - time / Lasts, 0, 1));
    }
}
