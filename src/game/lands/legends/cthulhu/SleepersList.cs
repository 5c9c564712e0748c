namespace LanternsBelow;

/// <summary>
/// The list that he says in his sleep: the lamps that were there, one after another. Whoever walks it after him is taken for a part of the dream; whoever goes
/// wrong hears it again.
/// </summary>
public sealed class SleepersList : Component
{
    const float Reach = 1.6f, LightInterval = 1.1f, RestTime = 2;

    static readonly int[] lengths = [3, 4, 5];
    static readonly Colour spoken = new(0.7f, 1.5f, 1.25f), walked = new(1.5f, 1.05f, 0.55f);
    static readonly AudioClip[] note = AudioClip.LoadTakes("effects/tuning_fork"), sigh = AudioClip.LoadTakes("effects/breath_in");

    /// <summary>The lights that are dreamt where the lamps stood.</summary>
    public SpriteRenderer[] places = [];

    /// <summary>Called when a list was walked to its end, when all were, and with the place where the hero went wrong.</summary>
    public Action OnPage = () => { }, OnDone = () => { };
    public Action<Vector2> OnLost = _ => { };

    /// <summary>Called when half of a list is walked, with the place where that was, and the next one.</summary>
    public Action<Vector2, Vector2> OnHalf = (_, _) => { };

    readonly List<int> list = [];
    int page, said, at, last = -1;
    float wait;

    public bool isTalking { get; private set; }

    /// <summary>The next place of the list, while it is the hero's turn.</summary>
    public Vector2? next => isTalking && said > list.Count ? places[list[at]].Position : null;

    public void Begin()
    {
        isTalking = true;
        Turn();
    }

    /// <summary>Begins another list. It never has the same lamp twice in a row, or nobody could tell.</summary>
    void Turn()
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
        said = 0;
        at = 0;
        wait = RestTime;
    }

    protected override void Frame()
    {
        foreach (var it in places) Show(it, it.Colour with { A = Math.Max(0, it.Colour.A - Time.Delta / LightInterval) });
        if (!isTalking || !GamePlayStateManager.IsHeroFree || PlayerManager.instancePlayer is not { isDead: false }) return;
        int near = Array.FindIndex(places, it => PlayerManager.IsHeroWithin(it.Position, Reach));
        if (said <= list.Count)
        {
            last = near;
            if ((wait -= Time.Delta) > 0) return;
            wait = LightInterval;
            if (said < list.Count) Light(list[said], spoken);
            said++;
            return;
        }
        if (near == last && (at > 0 || near != list[0])) return;
        last = near;
        if (near < 0) return;
        if (near != list[at])
        {
            SoundManager.PlayAt(sigh, places[near].Position);
            OnLost(places[near].Position);
            Repeat();
            return;
        }
        Light(near, walked);
        if (++at == list.Count / 2 + 1 && at < list.Count) OnHalf(places[near].Position, places[list[at]].Position);
        if (at < list.Count) return;
        isTalking = ++page < lengths.Length;
        if (isTalking) Turn();
        (isTalking ? OnPage : OnDone)();
    }

    void Light(int place, Colour colour)
    {
        SoundManager.PlayAt(note[place % note.Length], places[place].Position);
        Show(places[place], colour);
    }

    static void Show(SpriteRenderer place, Colour colour)
    {
        place.Colour = colour;
        place.Object.GetBelow<Lamp>()!.Intensity = colour.A;
    }
}
