namespace LanternsBelow;

/// <summary>
/// The clock of a night, the fight against a sleeping god, which is lost when its time is over. It stands still while it is paused and while the hero is dead.
/// </summary>
public sealed class NightClock
{
    /// <summary>Returns how many seconds the night lasts.</summary>
    public required Func<float> limit;
    public float least = 1; // the least value that the bar shows
    public bool isPause;
    public required DrawHealthBossHelper bar;

    /// <summary>Called in each frame with the seconds that have passed.</summary>
    public Action<float> ticked = _ => { };

    /// <summary>Called when the time is over.</summary>
    public required Action over;

    public float passed { get; private set; }
    public bool isRunning { get; private set; }
    public float progress => isRunning ? Math.Clamp(passed / limit(), 0, 1) : 0;

    public void Start()
    {
        passed = 0;
        isRunning = true;
        bar.StartShowHp(least, limit());
        GlobalTime.onUpdate += Tick;
    }

    /// <summary>Stops the clock for good.</summary>
    public void Stop()
    {
        isRunning = false;
        GlobalTime.onUpdate -= Tick;
    }

    /// <summary>Gives the hero time, but never more than has passed. A lamp that breaks when the night is already lost gives him none.</summary>
    public void TurnBack(float seconds)
    {
        if (!isRunning) return;
        passed = Math.Max(0, passed - seconds);
        UpdateBar(); // now, since a scene may pause the clock at once
    }

    /// <summary>Takes time from the hero, which ends the night if none is left.</summary>
    public void Advance(float seconds)
    {
        if (!isRunning) return;
        passed += seconds;
        UpdateBar();
        ticked(passed);
        if (passed < limit()) return;
        Stop();
        over();
    }

    void UpdateBar() => bar.UpdateHp(Math.Clamp(passed, least, limit()));

    void Tick()
    {
        if (!isPause && PlayerManager.instancePlayer is { isDead: false }) Advance(Time.Delta);
    }
}
