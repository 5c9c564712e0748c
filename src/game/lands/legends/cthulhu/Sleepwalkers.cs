namespace LanternsBelow;

/// <summary>Sends the sleepwalkers in three rounds: first one, then two, then three at once. Whoever is lost is replaced by another one.</summary>
public sealed class Sleepwalkers : Component
{
    const float RestTime = 2; // seconds
    const float KneelDistance = 1.9f; // tiles from a lamp

    /// <summary>The lamps of the sleepwalkers in each round. Each gets up at the lamp on the other side of the hall.</summary>
    static readonly int[][] rounds = [[2], [3, 0], [1, 2, 0]];

    public Template source = null!;
    public CthulhuCrystal[] lamps = [];
    public Vector2 goal; // the place to which the sleepwalkers go by themselves: Cthulhu's hand
    public Action<Sleepwalker> OnLed = _ => { }; // called with a sleepwalker whom the hero leads for the first time
    public Action OnHome = () => { }; // called when a sleepwalker is back at his lamp
    public Action OnWoken = () => { }, OnGone = () => { }; // called when one is lost: woken by a hit, or with Cthulhu
    public Action OnDone = () => { }; // called when all rounds are over

    readonly List<Sleepwalker> up = []; // those on their way
    int round, atHome;

    public bool areUp { get; private set; } // whether sleepwalkers are on their way, or more will come

    /// <summary>The sleepwalker whom the hero leads, or else the one who is nearest to Cthulhu.</summary>
    public Sleepwalker? next => up.OrderByDescending(it => it.isLed).ThenBy(it => Vector2.Distance(it.Position, it.goal)).FirstOrDefault();

    public void Begin()
    {
        areUp = true;
        atHome = 0;
        foreach (int lamp in rounds[round]) GetUp(lamp);
    }

    void GetUp(int lamp)
    {
        var across = lamps[lamps.Length - 1 - lamp]; // the lamp on the other side of the hall
        var it = source.Instantiate<Sleepwalker>(across.Position - new Vector2(0, 1.2f), parent: Object.GetAbove<Room>()!.enemiesContainer);
        it.lamp = lamps[lamp];
        // in the last round, sleepwalkers of earlier ones kneel at the right side of the lamps already
        it.place = lamps[lamp].Position + new Vector2(round < 2 ? KneelDistance : -KneelDistance, 0.1f);
        it.goal = Position + goal;
        it.OnLed = () => OnLed(it);
        it.OnHome = () => ComeHome(it);
        it.OnGone = () => Replace(it, lamp, OnGone);
        it.OnSpawnEnemy += () => Replace(it, lamp, OnWoken);
        up.Add(it);
    }

    void Replace(Sleepwalker lost, int lamp, Action then)
    {
        up.Remove(lost);
        After(RestTime, () => GetUp(lamp));
        then();
    }

    void ComeHome(Sleepwalker one)
    {
        up.Remove(one);
        atHome++;
        bool isRoundOver = atHome == rounds[round].Length;
        if (isRoundOver) round++;
        areUp = round < rounds.Length;
        OnHome();
        if (!areUp) OnDone();
        else if (isRoundOver) After(RestTime, Begin);
    }
}
