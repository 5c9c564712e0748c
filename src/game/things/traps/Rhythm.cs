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

    public Predicate<ITakesTurns> leads = _ => true; // the traps that it starts, if not all of the room
    public float sameTurnWithin = 0.6f; // traps within so many tiles from left to right have the same turn

    public bool isWaiting; // whether the first turn has to wait
    public float warning = 1; // seconds between the warning of a trap and its turn
    public float beat = 1; // seconds from one turn to the next
    public float rest = 1; // additional ones after the last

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
