namespace LanternsBelow;

/// <summary>
/// He talks in his sleep, and it is a list: the lamps that were, one after another. Whoever walks it after him is taken for a part of the dream. Whoever loses the
/// thread is felt for, and hears it again.
/// </summary>
public sealed class SleepersList : Component
{
    const float Reach = 1.6f, Pace = 1.1f, Rest = 2;

    static readonly int[] lengths = [3, 4, 5];
    static readonly Colour spoken = new(0.7f, 1.5f, 1.25f), walked = new(1.5f, 1.05f, 0.55f);
    static readonly AudioClip[] note = AudioClip.LoadTakes("effects/tuning_fork"), sigh = AudioClip.LoadTakes("effects/breath_in");

    /// <summary>Where they stood: a light that is only dreamt, and its lamp.</summary>
    public SpriteRenderer[] places = [];

    /// <summary>A list was walked to its end; somebody went elsewhere; all were.</summary>
    public Action OnPage = () => { }, OnDone = () => { };
    public Action<Vector2> OnLost = _ => { };

    /// <summary>Half a list is walked, and this is where it goes on: from here, to there.</summary>
    public Action<Vector2, Vector2> OnHalf = (_, _) => { };

    readonly List<int> list = [];
    int page, said, at, last = -1;
    float wait;

    public bool isTalking { get; private set; }

    /// <summary>Where he went next, while it is the hero's turn.</summary>
    public Vector2? next => isTalking && said > list.Count ? places[list[at]].Position : null;

    public void Begin()
    {
        isTalking = true;
        Turn();
    }

    /// <summary>Never the same lamp twice in a row, or nobody could tell.</summary>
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

    void Repeat() => (said, at, wait) = (0, 0, Rest);

    protected override void Frame()
    {
        foreach (var it in places) Show(it, it.Colour with { A = Math.Max(0, it.Colour.A - Time.Delta / Pace) });
        if (!isTalking || !GamePlayStateManager.IsHeroFree || PlayerManager.instancePlayer is not { isDead: false }) return;
        int near = Array.FindIndex(places, it => PlayerManager.IsHeroWithin(it.Position, Reach));
        if (said <= list.Count)
        {
            last = near;
            if ((wait -= Time.Delta) > 0) return;
            wait = Pace;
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
