namespace LanternsBelow;

/// <summary>A trap that a <see cref="Rhythm"/> can start.</summary>
public interface ITakesTurns
{
    /// <summary>Whether a rhythm starts the trap, and nothing else does.</summary>
    bool isLed { get; set; }
    Vector2 Position { get; }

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

    /// <summary>Seconds from one turn to the next, and additional ones after the last.</summary>
    public float beat = 1, rest = 1;

    /// <summary>Seconds between <see cref="ITakesTurns.Warn"/> and the turn.</summary>
    public float warning = 1;

    /// <summary>Traps within so many tiles from left to right have the same turn.</summary>
    public float sameTurnWithin = 0.6f;

    /// <summary>Whether the first turn has to wait.</summary>
    public bool isWaiting;

    /// <summary>The traps that the rhythm starts, if not all of the room.</summary>
    public Predicate<ITakesTurns> leads = _ => true;

    /// <summary>Called with the place of a turn's first trap: when the trap warns, and when its turn comes.</summary>
    public Action<Vector2> OnWarn = _ => { }, OnBeat = _ => { };

    Beat[] beats = [];
    double time;

    protected override void FirstFrame()
    {
        List<List<ITakesTurns>> turns = [];
        foreach (var trap in Object.GetAbove<Room>()!.Object.AllBelow<ITakesTurns>().Where(it => leads(it)).OrderBy(it => it.Position.X))
        {
            trap.isLed = true;
            if (turns.Count > 0 && trap.Position.X - turns[^1][0].Position.X <= sameTurnWithin) turns[^1].Add(trap);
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
