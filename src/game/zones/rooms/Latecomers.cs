namespace LanternsBelow;

/// <summary>
/// Brings more enemies into the room in several arrivals, each at its time and place, after a warning. The doors stay shut until all have come. If the hero
/// leaves, the rest comes when he is back; in a loaded game, all come again.
/// </summary>
public sealed class Latecomers : Component, IBlockerDoor, ISavedThing
{
    /// <param name="when">seconds after the beginning</param>
    /// <param name="places">seen from this object; one enemy comes to each</param>
    public sealed record Arrival(float when, Template template, params Vector2[] places);

    public Arrival[] coming = []; // in the order of their times
    public float beginsWithin; // how near the hero must come for them to begin; 0 if the scene calls Begin
    public float warning = 1; // seconds between OnWarn and the arrival
    public Action<Arrival> OnWarn = _ => { }; // shows the warning
    public Action OnOver = () => { }; // called when the last of them is dead

    readonly List<UnitEnemy> present = []; // the enemies that have come so far
    int announced; // how many arrivals the hero was warned of
    int arrived; // how many have taken place
    float time; // seconds since the beginning

    public bool isBegun { get; private set; }
    public bool isOver { get; private set; } // whether all have come and are dead
    public bool isBlocked => isBegun && !isOver && arrived < coming.Length; // keeps the doors shut

    public string[] savedState
    {
        get => [isOver ? "over" : isBegun ? "begun" : "waiting"];
        set
        {
            isOver = value is ["over"];
            isBegun = isOver || value is ["begun"];
        }
    }

    public void Begin()
    {
        if (isBegun) return;
        isBegun = true;
        Object.GetAbove<Room>()!.CheckComplete();
        int enemies = coming.Sum(it => it.places.Length);
        if (enemies >= SoundManager.minMonstersConfig) ZoneManager.instance!.StartBattleMusic();
    }

    protected override void Wake()
    {
        foreach (var it in coming) it.template.Preload();
    }

    protected override void Frame()
    {
        if (!isBegun && beginsWithin > 0 && PlayerManager.IsHeroWithin(Position, beginsWithin)) Begin();
        if (!isBegun || isOver) return;
        time += Time.Delta;
        while (announced < coming.Length && time >= coming[announced].when - warning)
        {
            OnWarn(coming[announced]);
            announced++;
        }
        while (arrived < coming.Length && time >= coming[arrived].when)
        {
            Enter(coming[arrived]);
            arrived++;
        }
        if (isBlocked || !present.TrueForAll(it => it.isDead)) return;
        isOver = true;
        Object.GetAbove<Room>()!.CheckComplete();
        OnOver();
    }

    void Enter(Arrival arrival)
    {
        foreach (var place in arrival.places) present.Add(Object.GetAbove<Room>()!.AddEnemy(arrival.template, Position + place));
    }
}
