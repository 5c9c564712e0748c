namespace LanternsBelow;

/// <summary>A task in Cthulhu's night: lights shine where the lamps stood, and the hero walks to them in the same order, the list. There are three.</summary>
public sealed class SleepersList : Component
{
    const float Reach = 1.6f; // tiles
    const float LightInterval = 1.1f, RestTime = 2; // seconds
    static readonly int[] lengths = [3, 4, 5];
    static readonly Colour shownLight = new(0.7f, 1.5f, 1.25f), reachedLight = new(1.5f, 1.05f, 0.55f);
    static readonly AudioClip[] note = AudioClip.LoadTakes("effects/tuning_fork");

    public SpriteRenderer[] places = []; // the lights, where the lamps stood
    public Action<Vector2, Vector2> OnHalfway = (_, _) => { }; // called in the middle of a list, with the place where the hero is and the next one
    public Action<Vector2> OnMistake = _ => { }; // called with the place where the hero has made a mistake
    public Action OnListOver = () => { }, OnDone = () => { }; // called when a list is over, and in place of it when the last one is

    readonly List<int> list = []; // which places shine, in this order
    int listsOver;
    int shown; // how many lights of the list were shown
    int reached; // how many of them the hero has walked to
    int before = -1; // the place where the hero was in the frame before, or -1
    float untilNext; // seconds until the next light is shown

    public bool isRunning { get; private set; }

    /// <summary>Whether the list is being shown, and the hero has to wait.</summary>
    bool isShowing => shown <= list.Count; // the last light is followed by a pause as well
    public Vector2? next => isRunning && !isShowing ? places[list[reached]].Position : null; // the place to which the hero has to go now, or null

    public void Begin()
    {
        isRunning = true;
        MakeList();
    }

    /// <summary>Makes another list. The same lamp never comes twice in a row, which the player could not see.</summary>
    void MakeList()
    {
        list.Clear();
        while (list.Count < lengths[listsOver])
        {
            int lamp = Rng.Int(0, places.Length);
            if (list.Count == 0 || list[^1] != lamp) list.Add(lamp);
        }
        ShowAgain();
    }

    void ShowAgain()
    {
        shown = 0;
        reached = 0;
        untilNext = RestTime;
    }

    protected override void Frame()
    {
        foreach (var it in places) Shine(it, it.Colour with { A = Math.Max(0, it.Colour.A - Time.Delta / LightInterval) }); // each light fades
        if (!isRunning || !GamePlayStateManager.IsHeroFree || PlayerManager.instancePlayer is not { isDead: false }) return;
        int near = Array.FindIndex(places, it => PlayerManager.IsHeroWithin(it.Position, Reach));
        bool isAtStart = reached == 0 && near == list[0]; // the hero may stand at the first place already when the list was shown
        bool hasArrived = near >= 0 && (near != before || isAtStart);
        before = near;
        if (isShowing) ShowNext();
        else if (hasArrived) Arrive(near);
    }

    void ShowNext()
    {
        untilNext -= Time.Delta;
        if (untilNext > 0) return;
        untilNext = LightInterval;
        if (shown < list.Count) Light(list[shown], shownLight);
        shown++;
    }

    void Arrive(int place)
    {
        if (place != list[reached])
        {
            SoundManager.PlayAt("effects/breath_in", places[place].Position);
            OnMistake(places[place].Position);
            ShowAgain();
            return;
        }
        Light(place, reachedLight);
        reached++;
        if (reached == list.Count) EndList();
        else if (reached == list.Count / 2 + 1) OnHalfway(places[place].Position, places[list[reached]].Position);
    }

    void EndList()
    {
        listsOver++;
        isRunning = listsOver < lengths.Length;
        if (isRunning)
        {
            MakeList();
            OnListOver();
        }
        else OnDone();
    }

    void Light(int place, Colour colour)
    {
        SoundManager.PlayAt(note[place % note.Length], places[place].Position);
        Shine(places[place], colour);
    }

    static void Shine(SpriteRenderer place, Colour colour)
    {
        place.Colour = colour;
        place.Object.GetBelow<Lamp>()!.Intensity = colour.A;
    }
}
