namespace LanternsBelow;

/// <summary>
/// A task in Cthulhu's night: lights shine one after another where the lamps stood, and the hero has to walk to them in the same order. After a mistake they
/// are shown again. There are three lists, each longer than the one before.
/// </summary>
public sealed class SleepersList : Component
{
    const float Reach = 1.6f; // tiles
    const float LightInterval = 1.1f, RestTime = 2; // seconds

    static readonly int[] lengths = [3, 4, 5];
    static readonly Colour shownLight = new(0.7f, 1.5f, 1.25f), reachedLight = new(1.5f, 1.05f, 0.55f);
    static readonly AudioClip[] note = AudioClip.LoadTakes("effects/tuning_fork"), sigh = AudioClip.LoadTakes("effects/breath_in");

    public SpriteRenderer[] places = []; // the lights, where the lamps stood

    /// <summary>Called when a list is over, but not after the last.</summary>
    public Action OnPage = () => { };

    /// <summary>Called when the last list is over.</summary>
    public Action OnDone = () => { };

    /// <summary>Called with the place where the hero has made a mistake.</summary>
    public Action<Vector2> OnLost = _ => { };

    /// <summary>Called in the middle of a list, with the place where the hero is and the next one.</summary>
    public Action<Vector2, Vector2> OnHalf = (_, _) => { };

    readonly List<int> list = [];
    int page, shown, reached, last = -1;
    float wait;

    public bool isRunning { get; private set; }

    /// <summary>Whether the list is being shown, and the hero has to wait.</summary>
    bool isShowing => shown <= list.Count; // the last light is followed by a pause as well

    /// <summary>The place to which the hero has to go now, or null.</summary>
    public Vector2? next => isRunning && !isShowing ? places[list[reached]].Position : null;

    public void Begin()
    {
        isRunning = true;
        MakeList();
    }

    /// <summary>Makes another list. The same lamp never comes twice in a row, which the player could not see.</summary>
    void MakeList()
    {
        list.Clear();
        while (list.Count < lengths[page])
        {
            int lamp = Rng.Int(0, places.Length);
            if (list.Count == 0 || list[^1] != lamp) list.Add(lamp);
        }
        Repeat();
    }

    void Repeat()
    {
        shown = 0;
        reached = 0;
        wait = RestTime;
    }

    protected override void Frame()
    {
        foreach (var it in places) Shine(it, it.Colour with { A = Math.Max(0, it.Colour.A - Time.Delta / LightInterval) });
        if (!isRunning || !GamePlayStateManager.IsHeroFree || PlayerManager.instancePlayer is not { isDead: false }) return;
        int near = Array.FindIndex(places, it => PlayerManager.IsHeroWithin(it.Position, Reach));
        bool isNew = near != last || reached == 0 && near == list[0]; // the hero may stand at the first place already
        last = near;
        if (isShowing) ShowNext();
        else if (isNew && near >= 0) Arrive(near);
    }

    void ShowNext()
    {
        wait -= Time.Delta;
        if (wait > 0) return;
        wait = LightInterval;
        if (shown < list.Count) Light(list[shown], shownLight);
        shown++;
    }

    void Arrive(int place)
    {
        if (place != list[reached])
        {
            SoundManager.PlayAt(sigh, places[place].Position);
            OnLost(places[place].Position);
            Repeat();
            return;
        }
        Light(place, reachedLight);
        reached++;
        if (reached == list.Count) EndPage();
        else if (reached == list.Count / 2 + 1) OnHalf(places[place].Position, places[list[reached]].Position);
    }

    void EndPage()
    {
        page++;
        isRunning = page < lengths.Length;
        if (!isRunning)
        {
            OnDone();
            return;
        }
        MakeList();
        OnPage();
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
