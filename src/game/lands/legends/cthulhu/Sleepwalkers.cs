namespace LanternsBelow;

/// <summary>
/// A cultist who walks to Cthulhu in his sleep. He follows a hero who walks ahead of him, and so can be led back to his lamp. When he is hit, he wakes up and
/// fights.
/// </summary>
public sealed class Sleepwalker : CultistNpc
{
    const float OwnSpeed = 0.35f, LedSpeed = 4.4f; // tiles a second
    const float MeetDistance = 1.4f; // tiles; so near the hero must come to a sleepwalker to lead him
    const float LeadDistance = 4.2f; // tiles; a sleepwalker follows a hero who is no further away
    const float StopDistance = 1.5f, HomeDistance = 3.2f; // tiles
    const int FramesPerPlan = 10; // PERF: the way is planned anew only so often

    static readonly Colour looseThread = new(1, 1, 1, 0.35f), heldThread = new(1.3f, 1.1f, 0.7f, 0.9f);

    public CthulhuCrystal lamp = null!;
    public Vector2 place; // the place at the lamp where the sleepwalker knelt
    public Vector2 goal; // the place to which the sleepwalker goes by himself

    /// <summary>Called when the hero leads the sleepwalker for the first time, when the sleepwalker kneels again, and when he has reached Cthulhu.</summary>
    public Action OnLed = () => { }, OnHome = () => { }, OnGone = () => { };

    Animator animator = null!;
    NavAgent agent = null!;
    SpriteRenderer thread = null!;
    Collider feet = null!;
    bool wasLed;
    int frame;

    public bool isLed { get; private set; }
    public bool isHome { get; private set; }

    protected override void Wake()
    {
        base.Wake();
        animator = Get<Animator>()!;
        agent = Get<NavAgent>()!;
        thread = ray.Get<SpriteRenderer>()!;
        feet = Get<CircleCollider>()!;
        animator.SetBool("Wait", true);
    }

    protected override void Frame()
    {
        if (isHome) base.Frame();
        bool isWalking = !isHome && !isRising && GamePlayStateManager.IsHeroFree && PlayerManager.instancePlayer is { isDead: false };
        float speed = isLed ? LedSpeed : OwnSpeed;
        agent.MaxSpeed = isWalking ? speed : 0;
        if (isWalking) Walk(PlayerManager.instancePlayer!.Position);
        if (isHome || isRising) return;
        animator.SetBool("Move", isWalking && agent.MovingDirection != default);
        if (agent.MovingDirection.X != 0) Get<SpriteRenderer>()!.FlipX = agent.MovingDirection.X < 0;
        var line = lamp.Position + new Vector2(0, CthulhuCrystal.FlameHeight) - ray.Position;
        ray.LocalRotation = AngleHelper.Vector2EulerZ(line);
        thread.Tiled = thread.Tiled!.Value with { X = line.Length() };
        thread.Colour = isLed ? heldThread : looseThread;
    }

    void Walk(Vector2 hero)
    {
        float toHome = Vector2.Distance(Position, place);
        bool isNearHome = isLed && toHome < HomeDistance; // then he walks on alone
        feet.Enabled = !isNearHome; // the hero may stand in the sleepwalker's way, or at his very place
        isLed = isNearHome || PlayerManager.IsHeroWithin(Position, isLed ? LeadDistance : MeetDistance);
        if (isLed && !wasLed) BeMet();
        if (isNearHome)
        {
            if (toHome < 0.2f) Kneel();
            else GoTo(place);
        }
        else if (isLed)
        {
            if (Vector2.Distance(Position, hero) < StopDistance) agent.Stop();
            else GoTo(hero);
        }
        else if (Vector2.Distance(Position, goal) < 1) BeLost();
        else GoTo(goal);
    }

    void BeMet()
    {
        wasLed = true;
        SoundManager.PlayAt("effects/shush", Position);
        Say(Texts.FiveMoreMinutes);
        OnLed();
    }

    void GoTo(Vector2 to)
    {
        if (frame % FramesPerPlan == 0)
        {
            agent.Map ??= NavMapManager.Instance!.allObstaclesMap;
            agent.SetDestination(to);
        }
        frame++;
    }

    /// <summary>Lets the sleepwalker kneel at his lamp, where no shot hits him any more.</summary>
    void Kneel()
    {
        isHome = true;
        agent.Stop();
        animator.SetBool("Move", false);
        animator.SetBool("Wait", false);
        Get<SpriteRenderer>()!.FlipX = place.X > lamp.Position.X;
        foreach (var it in Object.AllBelow<Collider>()) it.Enabled = false;
        lamp.Rekindle();
        OnHome();
    }

    void BeLost()
    {
        SoundManager.PlayAt("effects/splash", Position);
        Object.Destroy();
        OnGone();
    }
}

/// <summary>Sends the sleepwalkers: first one, then two, then three at once. A thread of light leads from each to his lamp.</summary>
public sealed class Sleepwalkers : Component
{
    const float RestTime = 2; // seconds
    const float KneelDistance = 1.9f; // tiles

    /// <summary>The lamps of the sleepwalkers in each round. Each gets up at the lamp on the other side of the hall.</summary>
    static readonly int[][] rounds = [[2], [3, 0], [1, 2, 0]];

    public Template source = null!;
    public CthulhuCrystal[] lamps = [];
    public Vector2 goal; // the place to which the sleepwalkers go by themselves: Cthulhu's hand

    /// <summary>Called with a sleepwalker whom the hero leads for the first time.</summary>
    public Action<Sleepwalker> OnLed = _ => { };

    /// <summary>Called when a sleepwalker is back at his lamp, was woken by a hit, or has reached Cthulhu, and when all rounds are over.</summary>
    public Action OnHome = () => { }, OnWoken = () => { }, OnGone = () => { }, OnDone = () => { };

    readonly List<Sleepwalker> up = [];
    int round, atHome;

    /// <summary>Whether sleepwalkers are on their way, or more will come.</summary>
    public bool areUp { get; private set; }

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
