namespace LanternsBelow;

/// <summary>What a <see cref="Rhythm"/> can lead.</summary>
public interface ITakesTurns
{
    /// <summary>Whether it is led, and nothing else sets it off.</summary>
    bool isLed { get; set; }
    Vector2 Position { get; }

    /// <summary>Announces that its turn is about to come.</summary>
    void Warn();
    void TakeTurn();
}

/// <summary>Starts the traps of its room in turn, from left to right and without chance, then pauses, and begins again.</summary>
public sealed class Rhythm : Component
{
    sealed record Beat(ITakesTurns[] traps)
    {
        public double at;
        public bool isWarned;
    }

    /// <summary>Seconds from one to the next, and after the last one.</summary>
    public float beat = 1, rest = 1;

    /// <summary>Seconds for which each is seen or heard before.</summary>
    public float warning = 1;

    /// <summary>How far apart traps can be, in tiles to the right, that come together.</summary>
    public float together = 0.6f;

    /// <summary>Whether they wait for their first turn, though it leads them already.</summary>
    public bool isWaiting;

    /// <summary>Tells which of them it leads, if not all.</summary>
    public Predicate<ITakesTurns> leads = _ => true;

    /// <summary>Called a second before a turn, and when it comes, with the place of the first of them.</summary>
    public Action<Vector2> OnWarn = _ => { }, OnBeat = _ => { };

    Beat[] beats = [];
    double time;

    protected override void FirstFrame()
    {
        List<List<ITakesTurns>> turns = [];
        foreach (var trap in Object.GetAbove<Room>()!.Object.AllBelow<ITakesTurns>().Where(it => leads(it)).OrderBy(it => it.Position.X))
        {
            trap.isLed = true;
            if (turns.Count > 0 && trap.Position.X - turns[^1][0].Position.X <= together) turns[^1].Add(trap);
            else turns.Add([trap]);
        }
        beats = [.. turns.Select((it, i) => new Beat([.. it]) { at = warning + i * beat })];
    }

    protected override void Frame()
    {
        if (isWaiting) return;
        time += Time.Delta;
        foreach (var it in beats)
        {
            if (!it.isWarned && time >= it.at - warning)
            {
                it.isWarned = true;
                foreach (var trap in it.traps)
                    if (IsThere(trap)) trap.Warn();
                OnWarn(it.traps[0].Position);
            }
            if (time < it.at) continue;
            foreach (var trap in it.traps)
                if (IsThere(trap)) trap.TakeTurn();
            OnBeat(it.traps[0].Position);
            it.at += beats.Length * beat + rest;
            it.isWarned = false;
        }
    }

    static bool IsThere(ITakesTurns trap) => trap is Component { IsRunning: true };
}
