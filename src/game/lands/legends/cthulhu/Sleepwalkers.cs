namespace LanternsBelow;

/// <summary>
/// Somebody who walks in his sleep to him who dreams of him. Whoever goes before him leads him home; whoever strikes him wakes him, and has to fight.
/// </summary>
public sealed class Sleepwalker : CultistNpc
{
    const float DrawnSpeed = 0.35f, LedSpeed = 4.4f;                                                // tiles a second
    const float HandDistance = 1.4f, ThreadLength = 4.2f, StopDistance = 1.5f, HomeDistance = 3.2f; // tiles
    const int FramesPerLook = 10;                                                                   // frames

    static readonly Colour drawn = new(1, 1, 1, 0.35f), held = new(1.3f, 1.1f, 0.7f, 0.9f);
    static readonly AudioClip[] hush = AudioClip.LoadTakes("effects/shush"), splash = AudioClip.LoadTakes("effects/splash");

    /// <summary>His lamp, where he knelt, and where he is drawn to.</summary>
    public CthulhuCrystal lamp = null!;
    public Vector2 place, dreamer;

    /// <summary>Called when somebody leads him for the first time, when he kneels again, and when he has come to the dreamer.</summary>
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
        way.MaxSpeed = !walks ? 0 : isLed ? LedSpeed : DrawnSpeed;
        if (walks) Walk(PlayerManager.instancePlayer!.Position);
        if (isHome || isRising) return;
        body.SetBool("Move", walks && way.MovingDirection != default);
        if (way.MovingDirection.X != 0) Get<SpriteRenderer>()!.FlipX = way.MovingDirection.X < 0;
        var line = lamp.Position + new Vector2(0, 1.24f) - ray.Position;
        ray.LocalRotation = AngleHelper.Vector2EulerZ(line);
        thread.Tiled = thread.Tiled!.Value with { X = line.Length() };
        thread.Colour = isLed ? held : drawn;
    }

    void Walk(Vector2 hero)
    {
        bool isNearHome = isLed && Vector2.Distance(Position, place) < HomeDistance;
        feet.Enabled = !isNearHome; // whoever has led him may stand in his way, or on his very place
        isLed = isNearHome || PlayerManager.IsHeroWithin(Position, isLed ? ThreadLength : HandDistance);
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
        else if (isLed && !isNearHome && Vector2.Distance(Position, hero) < StopDistance) way.Stop();
        else if (frame++ % FramesPerLook == 0)
        {
            way.Map ??= NavMapManager.Instance!.allObstaclesMap;
            way.SetDestination(isNearHome ? place : isLed ? hero : dreamer);
        }
    }

    /// <summary>Lets him kneel at his lamp, where nobody wakes him any more.</summary>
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

/// <summary>Lets those who knelt walk in their sleep: first one, then two, then three at once, each on a thread that leads to his lamp.</summary>
public sealed class Sleepwalkers : Component
{
    const float RestTime = 2, KneelDistance = 1.9f;

    /// <summary>Whose lamps they are, in each round. They get up at the one across the hall.</summary>
    static readonly int[][] rounds = [[2], [3, 0], [1, 2, 0]];

    public Template source = null!;
    public CthulhuCrystal[] lamps = [];

    /// <summary>Where they are drawn to: the dreamer's hand.</summary>
    public Vector2 dreamer;

    public Action<Sleepwalker> OnLed = _ => { };
    public Action OnHome = () => { }, OnWoken = () => { }, OnGone = () => { }, OnDone = () => { };

    readonly List<Sleepwalker> up = [];
    int round, atHome;

    public bool areUp { get; private set; }

    /// <summary>The sleepwalker who is led, or else the one who is next to be lost.</summary>
    public Sleepwalker? next => up.OrderByDescending(it => it.isLed).ThenBy(it => Vector2.Distance(it.Position, it.dreamer)).FirstOrDefault();

    public void Begin()
    {
        areUp = true;
        atHome = 0;
        foreach (int lamp in rounds[round]) GetUp(lamp);
    }

    void GetUp(int lamp)
    {
        var it = source.Instantiate<Sleepwalker>(lamps[^(lamp + 1)].Position - new Vector2(0, 1.2f), parent: Object.GetAbove<Room>()!.enemiesContainer);
        it.lamp = lamps[lamp];
        it.place = lamps[lamp].Position + new Vector2(round < 2 ? KneelDistance : -KneelDistance, 0.1f);
        it.dreamer = Position + dreamer;
        it.OnLed = () => OnLed(it);
        it.OnHome = () => ComeHome(it);
        it.OnGone = () => Lose(it, lamp, OnGone);
        it.OnSpawnEnemy += () => Lose(it, lamp, OnWoken);
        up.Add(it);
    }

    /// <summary>Lets somebody else get up in his place.</summary>
    void Lose(Sleepwalker one, int lamp, Action told)
    {
        up.Remove(one);
        After(RestTime, () => GetUp(lamp));
        told();
    }

    void ComeHome(Sleepwalker one)
    {
        up.Remove(one);
        bool isRoundOver = ++atHome == rounds[round].Length;
        areUp = !isRoundOver || ++round < rounds.Length;
        OnHome();
        if (!areUp) OnDone();
        else if (isRoundOver) After(RestTime, Begin);
    }
}
