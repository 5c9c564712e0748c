namespace LanternsBelow;

/// <summary>A stone step with a lamp, which the tide does not flood. Only in the fight on the <see cref="ReefStairs"/> does the water take it, too.</summary>
public sealed class DryStep : Component
{
    const float BlinkTime = 0.25f; // seconds for which the lamp is on, and then off

    public bool isLit = true, isBlinking; // its lamp

    Lamp lamp = null!;

    protected override void Wake() => lamp = Object.GetBelow<Lamp>()!;
    protected override void Frame() => lamp.Enabled = isBlinking ? Time.Now % (2 * BlinkTime) < BlinkTime : isLit;
}

/// <summary>
/// The water on the <see cref="ReefStairs"/>, which takes the four dry steps by turns, each with the stone around it. In the boss's second phase two of them at
/// a time are flooded, in the third only one stays dry.
/// </summary>
public sealed class ReefTide
{
    const float TwoUnderTime = 14, OneDryTime = 12; // seconds between two changes, in the second and in the third phase
    const float WarningTime = 2; // seconds for which lamps blink before that

    readonly Room room;
    readonly List<(DryStep Step, Floodable Stone)> steps = [];
    int phase; // 0 is the first
    int changes; // how often the water has changed in this phase, which begins with all steps dry
    float sinceChange; // seconds

    public ReefTide(Room room)
    {
        this.room = room;
        var water = room.Shallows;
        foreach (var step in room.roomPropsContainer.AllBelow<DryStep>()) steps.Add((step, Floodable.Over(room, StoneAround(step.Position, water))));
    }

    /// <summary>Returns the tiles of the stone on which a step is: all floor without water that can be reached from there.</summary>
    HashSet<(int, int)> StoneAround(Vector2 step, HashSet<(int, int)> water)
    {
        HashSet<(int, int)> stone = [];
        Add((int)(step.X - room.Position.X), (int)(step.Y - room.Position.Y));
        return stone;

        void Add(int x, int y)
        {
            if (!room.conf.area.IsFloor(x, y) || water.Contains((x, y)) || !stone.Add((x, y))) return;
            foreach (var (right, up) in ((int, int)[])[(1, 0), (-1, 0), (0, 1), (0, -1)]) Add(x + right, y + up);
        }
    }

    /// <summary>Tells whether a place is on a stone that is not flooded.</summary>
    public bool IsDry(Vector2 place) => steps.Exists(it => !it.Stone.isUnder && it.Stone.Has(place));

    public void BeginPhase(int phase)
    {
        this.phase = phase;
        changes = 0;
        sinceChange = 0;
    }

    /// <summary>Called in each frame of the fight. Warns of the next change by blinking lamps, and lets the water change.</summary>
    public void Frame()
    {
        if (phase == 0) return;
        sinceChange += Time.Delta;
        float interval = phase == 1 ? TwoUnderTime : OneDryTime;
        if (changes == 0) interval = WarningTime; // the first change comes at once
        bool isTimeToWarn = sinceChange > interval - WarningTime;
        for (int i = 0; i < steps.Count; i++)
        {
            bool isUnder = IsUnder(i, changes), willBeUnder = IsUnder(i, changes + 1);
            bool isNext = phase == 1 ? willBeUnder && !isUnder : !willBeUnder; // in the last phase the lamp shows the step that stays dry
            steps[i].Step.isBlinking = isNext && isTimeToWarn;
            steps[i].Step.isLit = !isUnder;
        }
        if (sinceChange >= interval) Change();
    }

    /// <summary>
    /// Tells whether a step is flooded after so many changes. In the second phase these are two neighbours, of which one is replaced each time: of the steps 0
    /// to 3 first 3 and 0, then 2 and 3. Later it is all but one: all but 1, then all but 2.
    /// </summary>
    bool IsUnder(int step, int changes)
    {
        if (changes == 0) return false;
        return phase == 1 ? (step + changes) % steps.Count < 2 : step != changes % steps.Count;
    }

    void Change()
    {
        sinceChange = 0;
        changes++;
        SoundManager.PlayAt("effects/flood", room.center, volume: 0.7f);
        for (int i = 0; i < steps.Count; i++) steps[i].Stone.isUnder = IsUnder(i, changes);
    }

    public void End()
    {
        foreach (var (step, stone) in steps)
        {
            stone.isUnder = false;
            step.isLit = true;
            step.isBlinking = false;
        }
    }
}
