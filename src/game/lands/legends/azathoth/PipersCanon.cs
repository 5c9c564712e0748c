namespace LanternsBelow;

/// <summary>
/// Five pipers in a ring. They play the same tune, each three seconds behind the one before, so that always one of them holds his breath: only then he can be
/// silenced. After some time he begins again. When all five are silent at once, the verse is over; there are three.
/// </summary>
public sealed class PipersCanon : Component
{
    public const int Players = 5;
    const int Verses = 3;
    const float RingRadius = 3.8f; // tiles
    const float SilenceTime = 2 * PipersTune.RoundTime + 1; // seconds until a silenced piper begins again: two rounds, so that the hero may miss one
    const float LaterPace = 1.2f; // factor on the pace after the first verse

    public Template piperSource = null!;
    public Vector2 middle; // of the ring

    public Func<float> pace = () => 1; // returns how fast the pipers play: 0 while Azathoth looks

    public Action<int> OnSilent = _ => { }; // called with the number of silent pipers when one more is silenced
    public Action OnAgain = () => { }; // called when a silenced piper begins again
    public Action<int> OnVerse = _ => { }; // called with the number of verses that are over, except after the last one
    public Action OnOver = () => { }; // called when the last verse is over

    readonly DieNPC?[] players = new DieNPC?[Players]; // null for a silent one
    readonly float[] silence = new float[Players]; // seconds until each silent piper begins again
    float time; // the place in the tune where the first piper is, in seconds; it goes on beyond its end
    int versesOver;

    public bool isPlaying { get; private set; }

    /// <summary>The piper who holds his breath, or will do so next.</summary>
    public DieNPC? next => players.Where(it => it is { isDead: false }).MinBy(it => it!.Get<PipersTune>()!.untilBreath);

    public void Begin()
    {
        isPlaying = true;
        time = PipersTune.TuneTime; // the first piper holds his breath at once
        for (int i = 0; i < Players; i++) StepOut(i);
    }

    void StepOut(int number)
    {
        var it = piperSource.Instantiate(parent: Object);
        int direction = versesOver % 2 == 0 ? 1 : -1; // each verse goes round the other way
        it.LocalPosition = middle + RingRadius * AngleHelper.RadianToVector(direction * 2 * MathF.PI * number / Players + MathF.PI / 2);
        it.Get<PipersTune>()!.Join(time - number * PipersTune.Breath, FindPace);
        var piper = it.Get<DieNPC>()!;
        piper.OnDie += () => FallSilent(number);
        players[number] = piper;
        silence[number] = SilenceTime;
    }

    float FindPace() => (versesOver == 0 ? 1 : LaterPace) * pace();

    void FallSilent(int number)
    {
        players[number]!.Object.DestroyAfter(3);
        players[number] = null;
        int silent = players.Count(it => it == null);
        OnSilent(silent);
        if (silent < Players) return;
        isPlaying = false;
        versesOver++;
        if (versesOver == Verses) OnOver();
        else OnVerse(versesOver);
    }

    /// <summary>Lets silenced pipers begin again after their time.</summary>
    protected override void Frame()
    {
        if (!isPlaying || !GamePlayStateManager.IsHeroFree) return;
        float passed = FindPace() * Time.Delta;
        time += passed;
        for (int i = 0; i < Players; i++)
        {
            if (players[i] != null) continue;
            silence[i] -= passed;
            if (silence[i] > 0) continue;
            StepOut(i);
            OnAgain();
        }
    }
}
