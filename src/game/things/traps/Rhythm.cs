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
    /// <summary>The traps that strike together.</summary>
    sealed record Turn(ITakesTurns[] traps)
    {
        public double at; // seconds since the rhythm began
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

    Turn[] turns = [];
    double time; // seconds since the rhythm began

    protected override void FirstFrame()
    {
        List<List<ITakesTurns>> groups = [];
        foreach (var trap in Object.GetAbove<Room>()!.Object.AllBelow<ITakesTurns>().Where(it => leads(it)).OrderBy(it => it.Position.X))
        {
            trap.isLed = true;
            if (groups.Count > 0 && trap.Position.X - groups[^1][0].Position.X <= sameTurnWithin) groups[^1].Add(trap);
            else groups.Add([trap]);
        }
        turns = [.. groups.Select((traps, i) => new Turn([.. traps]) { at = warning + i * beat })];
    }

    protected override void Frame()
    {
        if (isWaiting) return;
        time += Time.Delta;
        foreach (var turn in turns)
        {
            if (!turn.isWarned && time >= turn.at - warning)
            {
                turn.isWarned = true;
                foreach (var trap in turn.traps)
                    if (IsThere(trap)) trap.Warn();
                OnWarn(turn.traps[0].Position);
            }
            if (time < turn.at) continue;
            foreach (var trap in turn.traps)
                if (IsThere(trap)) trap.TakeTurn();
            OnBeat(turn.traps[0].Position);
            turn.at += turns.Length * beat + rest;
            turn.isWarned = false;
        }
    }

    static bool IsThere(ITakesTurns trap) => trap is Component { IsRunning: true };
}
