namespace LanternsBelow;

/// <summary>A piper's tune, at whose end he holds his breath. Then a hit silences him; before, it only makes him begin again.</summary>
public sealed class PipersTune : Component
{
    public const float TuneTime = 12; // seconds that a piper plays
    public const float Breath = 3; // seconds for which he then holds his breath
    public const float RoundTime = TuneTime + Breath;
    const float GraceTime = 1; // seconds at the beginning in which a piper says nothing when he is hit
    const float HastyTime = 2; // in a canon, a piper who is hit so many seconds before his breath plays another whole round
    const float WideRing = 2.6f, NarrowRing = 0.75f; // tiles
    static readonly Colour playing = new(1.2f, 0.9f, 0.5f, 0.75f), waiting = new(1.6f, 1.5f, 1.2f);

    public Line ring = null!; // a ring that closes around the piper until he holds his breath
    public Particles notes = null!;
    public Func<float> pace = () => 1; // returns how fast the piper plays: 0 while Azathoth looks
    public Action OnLost = () => { }; // called when a hit has made the piper begin again
    public Action OnBreath = () => { }; // called when the piper holds his breath

    float time; // seconds since the piper began; below 0 if he plays another round before he holds his breath
    bool isInCanon;

    public bool isWaiting => time >= TuneTime; // whether the piper holds his breath
    public float untilBreath => Math.Max(0, TuneTime - time);

    /// <summary>Lets the piper play in a canon, where only a hit just before his breath costs time: he then plays another round.</summary>
    /// <param name="at">the place in the tune where he begins, in seconds; more than <see cref="RoundTime"/> in a later round</param>
    public void Join(float at, Func<float> pace)
    {
        isInCanon = true;
        this.pace = pace;
        time = at % RoundTime;
    }

    /// <summary>Called when the piper is hit. Returns whether that silences him.</summary>
    public bool Touch()
    {
        if (isWaiting) return true;
        if (time > GraceTime) OnLost();
        if (!isInCanon) time = 0;
        else if (untilBreath < HastyTime) time -= RoundTime;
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
        if (time > RoundTime) time = 0;
        if (isWaiting && !wasWaiting)
        {
            SoundManager.PlayAt("effects/held_breath", Position);
            OnBreath();
        }
        notes.Enabled = !isWaiting;
        float pulse = MathF.Sin((float)(Time.Now % 1) * 6 * MathF.PI); // three times a second
        ring.Colour = isWaiting ? waiting : playing;
        ring.Width = isWaiting ? 0.14f + 0.05f * pulse : 0.07f;
        ring.Object.LocalScale = new(NarrowRing + (WideRing - NarrowRing) * Math.Clamp(1 - time / TuneTime, 0, 1));
    }
}
