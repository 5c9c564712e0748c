namespace LanternsBelow;

/// <summary>Is up without being awake, and walks to him who dreams of him. Whoever goes before him leads him home; whoever strikes him wakes him.</summary>
public sealed class Sleepwalker : CultistNpc
{
    const float Drawn = 0.35f, Led = 4.4f;                              // tiles a second
    const float Hand = 1.4f, Thread = 4.2f, Beside = 1.5f, Home = 3.2f; // tiles
    const int Thinks = 10;                                              // frames

    static readonly Colour drawn = new(1, 1, 1, 0.35f), held = new(1.3f, 1.1f, 0.7f, 0.9f);
    static readonly AudioClip[] hush = AudioClip.LoadTakes("effects/shush"), splash = AudioClip.LoadTakes("effects/splash");

    /// <summary>Where he knelt, and who draws him.</summary>
    public CthulhuCrystal lamp = null!;
    public Vector2 place, dreamer;

    /// <summary>Somebody goes before him for the first time; he kneels again; he has come to the dreamer.</summary>
    public Action OnLed = () => { }, OnHome = () => { }, OnGone = () => { };

    Animator body = null!;
    NavAgent way = null!;
    SpriteRenderer thread = null!;
    Collider feet = null!;
    bool wasLed;
    int frame;

    public bool isLed { get; private set; }
    public bool isHome { get; private set; }

    protected override void Wake()
    {
        base.Wake();
        body = Get<Animator>()!;
        way = Get<NavAgent>()!;
        thread = ray.Get<SpriteRenderer>()!;
        feet = Get<CircleCollider>()!;
        body.SetBool("Wait", true);
    }

    protected override void Frame()
    {
        if (isHome) base.Frame();
        bool walks = !isHome && !isRising && GamePlayStateManager.IsHeroFree && PlayerManager.instancePlayer is { isDead: false };
        way.MaxSpeed = !walks ? 0 : isLed ? Led : Drawn;
        if (walks) Walk(PlayerManager.instancePlayer!.Position);
        if (isHome || isRising) return;
        body.SetBool("Move", walks && way.MovingDirection != default);
        if (way.MovingDirection.X != 0) Get<SpriteRenderer>()!.FlipX = way.MovingDirection.X < 0;
        var line = lamp.Position + new Vector2(0, 1.24f) - ray.Position;
        ray.LocalRotation = AngleHelper.Vector2EulerZ(line);
        (thread.Tiled, thread.Colour) = (thread.Tiled!.Value with { X = line.Length() }, isLed ? held : drawn);
    }

    void Walk(Vector2 hero)
    {
        bool isNearHome = isLed && Vector2.Distance(Position, place) < Home;
        feet.Enabled = !isNearHome; // whoever has led him may stand in his way, or on his very place
        isLed = isNearHome || PlayerManager.IsHeroWithin(Position, isLed ? Thread : Hand);
        if (isLed && !wasLed)
        {
            wasLed = true;
            SoundManager.PlayAt(hush, Position);
            Say(Texts.FiveMoreMinutes);
            OnLed();
        }
        if (isNearHome && Vector2.Distance(Position, place) < 0.2f) Kneel();
        else if (!isLed && Vector2.Distance(Position, dreamer) < 1)
        {
            SoundManager.PlayAt(splash, Position);
            Object.Destroy();
            OnGone();
        }
        else if (isLed && !isNearHome && Vector2.Distance(Position, hero) < Beside) way.Stop();
        else if (frame++ % Thinks == 0)
        {
            way.Map ??= NavMapManager.Instance!.allObstaclesMap;
            way.SetDestination(isNearHome ? place : isLed ? hero : dreamer);
        }
    }

    /// <summary>Nobody wakes him there any more.</summary>
    void Kneel()
    {
        isHome = true;
        way.Stop();
        body.SetBool("Move", false);
        body.SetBool("Wait", false);
        Get<SpriteRenderer>()!.FlipX = place.X > lamp.Position.X;
        foreach (var it in Object.AllBelow<Collider>()) it.Enabled = false;
        lamp.Rekindle();
        OnHome();
    }
}

/// <summary>
/// He lies lightly because everybody is up. Those who knelt walk in their sleep, and must not be woken a second time: first one, then two, then three at once, each
/// on a thread that leads to his lamp.
/// </summary>
public sealed class Sleepwalkers : Component
{
    const float Rest = 2, Aside = 1.9f;

    /// <summary>Whose lamps they are. They get up at the one across the hall.</summary>
    static readonly int[][] rounds = [[2], [3, 0], [1, 2, 0]];

    public Template source = null!;
    public CthulhuCrystal[] lamps = [];

    /// <summary>Where he has his hand.</summary>
    public Vector2 dreamer;

    public Action<Sleepwalker> OnLed = _ => { };
    public Action OnHome = () => { }, OnWoken = () => { }, OnGone = () => { }, OnDone = () => { };

    readonly List<Sleepwalker> up = [];
    int round, atHome;

    public bool areUp { get; private set; }

    /// <summary>Who is led, or else who is next to be lost.</summary>
    public Sleepwalker? next => up.OrderByDescending(it => it.isLed).ThenBy(it => Vector2.Distance(it.Position, it.dreamer)).FirstOrDefault();

    public void Begin()
    {
        (areUp, atHome) = (true, 0);
        foreach (int lamp in rounds[round]) GetUp(lamp);
    }

    void GetUp(int lamp)
    {
        var it = source.Instantiate<Sleepwalker>(lamps[^(lamp + 1)].Position - new Vector2(0, 1.2f), parent: Object.GetAbove<Room>()!.enemiesContainer);
        it.lamp = lamps[lamp];
        it.place = lamps[lamp].Position + new Vector2(round < 2 ? Aside : -Aside, 0.1f);
        it.dreamer = Position + dreamer;
        it.OnLed = () => OnLed(it);
        it.OnHome = () => ComeHome(it);
        it.OnGone = () => Lose(it, lamp, OnGone);
        it.OnSpawnEnemy += () => Lose(it, lamp, OnWoken);
        up.Add(it);
    }

    /// <summary>Somebody else gets up in his place.</summary>
    void Lose(Sleepwalker one, int lamp, Action told)
    {
        up.Remove(one);
        After(Rest, () => GetUp(lamp));
        told();
    }

    void ComeHome(Sleepwalker one)
    {
        up.Remove(one);
        bool isRoundOver = ++atHome == rounds[round].Length;
        areUp = !isRoundOver || ++round < rounds.Length;
        OnHome();
        if (!areUp) OnDone();
        else if (isRoundOver) After(Rest, Begin);
    }
}
