namespace LanternsBelow;

/// <summary>The clock of a night, which is lost when its time is over. It stands still while it is paused and while the hero is dead.</summary>
public sealed class NightClock
{
    public required Func<float> limit; // returns how many seconds the night lasts
    public required DrawHealthBossHelper bar; // fills while the time runs out
    public float leastShown = 1; // seconds that the bar shows at least
    public bool isPause;
    public Action<float> OnTick = _ => { }; // called in each frame with the seconds that have passed
    public required Action OnOver; // called when the time is over

    public float passed { get; private set; }
    public bool isRunning { get; private set; }
    public float progress => isRunning ? Math.Clamp(passed / limit(), 0, 1) : 0;

    public void Start()
    {
        passed = 0;
        isRunning = true;
        bar.StartShowHp(leastShown, limit());
        GlobalTime.onUpdate += Tick;
    }

    void Tick()
    {
        if (!isPause && PlayerManager.instancePlayer is { isDead: false }) Advance(Time.Delta);
    }

    /// <summary>Takes time from the hero, which ends the night if none is left.</summary>
    public void Advance(float seconds)
    {
        if (!isRunning) return;
        passed += seconds;
        UpdateBar();
        OnTick(passed);
        if (passed < limit()) return;
        Stop();
        OnOver();
    }

    /// <summary>Gives the hero time, but never more than has passed. A lamp that breaks when the night is already lost gives him none.</summary>
    public void TurnBack(float seconds)
    {
        if (!isRunning) return;
        passed = Math.Max(0, passed - seconds);
        UpdateBar(); // now, since a scene may pause the clock at once
    }

    void UpdateBar() => bar.UpdateHp(Math.Clamp(passed, leastShown, limit()));

    /// <summary>Stops the clock for good.</summary>
    public void Stop()
    {
        isRunning = false;
        GlobalTime.onUpdate -= Tick;
    }
}
