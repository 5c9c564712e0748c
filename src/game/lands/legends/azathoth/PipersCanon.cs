namespace LanternsBelow;

/// <summary>
/// Five pipers in a ring. They hold their breath one after the other, and each can be silenced only then. After some time he begins again; when all five are
/// silent at once, the verse is over.
/// </summary>
public sealed class PipersCanon : Component
{
    const int Players = 5, Verses = 3;

    /// <summary>
    /// How far they stand from the middle; how long a silenced one rests, which is two rounds and a breath, so that one may be missed; and how much quicker
    /// they play after the first time.
    /// </summary>
    const float RingRadius = 3.8f, SilenceTime = 2 * Players * PipersTune.Breath + 1, LaterPace = 1.2f;

    public Template piperSource = null!;
    public Vector2 middle;

    /// <summary>Returns how fast the pipers play.</summary>
    public Func<float> pace = () => 1;

    /// <summary>Called with how many are silent now, and with how often all of them were.</summary>
    public Action<int> OnSilent = _ => { }, OnVerse = _ => { };

    /// <summary>Called when one begins again, and when it is over.</summary>
    public Action OnAgain = () => { }, OnOver = () => { };

    readonly DieNPC?[] players = new DieNPC?[Players];
    readonly float[] silence = new float[Players];
    float time;
    int verse;

    public bool isPlaying { get; private set; }

    /// <summary>The piper who holds his breath, or will do so next.</summary>
    public DieNPC? next => players.Where(it => it is { isDead: false }).MinBy(it => it!.Get<PipersTune>()!.untilBreath);

    public void Begin()
    {
        isPlaying = true;
        time = -PipersTune.Breath;
        for (int i = 0; i < Players; i++) StepOut(i);
    }

    void StepOut(int number)
    {
        var it = piperSource.Instantiate(parent: Object);
        // each time it goes round the other way
        float turn = (verse % 2 == 0 ? 1 : -1) * 2 * MathF.PI * number / Players + MathF.PI / 2;
        it.LocalPosition = middle + RingRadius * AngleHelper.RadianToVector(turn);
        it.Get<PipersTune>()!.Join(time - number * PipersTune.Breath, () => verse == 0 ? pace() : LaterPace * pace());
        var piper = it.Get<DieNPC>()!;
        piper.OnDie += () => Fall(number);
        players[number] = piper;
        silence[number] = SilenceTime;
    }

    void Fall(int number)
    {
        players[number]!.Object.DestroyAfter(3);
        players[number] = null;
        int silent = players.Count(it => it == null);
        OnSilent(silent);
        if (silent < Players) return;
        isPlaying = false;
        if (++verse == Verses) OnOver();
        else OnVerse(verse);
    }

    protected override void Frame()
    {
        if (!isPlaying || !GamePlayStateManager.IsHeroFree) return;
        float passed = (verse == 0 ? 1 : LaterPace) * pace() * Time.Delta;
        time += passed;
        for (int i = 0; i < Players; i++)
        {
            if (players[i] != null || (silence[i] -= passed) > 0) continue;
            StepOut(i);
            OnAgain();
        }
    }
}
