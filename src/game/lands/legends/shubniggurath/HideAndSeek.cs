namespace LanternsBelow;

/// <summary>
/// Shub-Niggurath's game of hide-and-seek. She shuts her eyes and counts, and four of her young run off. Three giggle where they hide, among others that snore; the fourth hides
/// behind whoever looks for them. Then the hero hides, and then she does: who is kind looks for her elsewhere first.
/// </summary>
public sealed class HideAndSeek : Component
{
    const float Near = 2.4f;

    /// <summary>How many other places are looked into first, for politeness.</summary>
    const int PolitePlaces = 2;

    /// <summary>The place before her, where they sit when they are found.</summary>
    public SceneObject lap = null!;

    public Action<LittleOne> OnFound = _ => { }, OnStruck = _ => { };

    /// <summary>Called when the hero has looked where she is not, when he has found her too soon, and when he has found her.</summary>
    public Action<Vector2, int> OnLooked = (_, _) => { };
    public Action OnRude = () => { }, OnOver = () => { };

    readonly List<LittleOne> young = [];
    int looked;
    bool isHerTurn;

    /// <summary>The places where she is not, and the text that is said at each.</summary>
    public List<(Vector2 Place, int Text)> elsewhere { get; } = [];

    /// <summary>Where a kind person looks for her now, or null.</summary>
    public Vector2? next => !isHerTurn ? null : looked < PolitePlaces ? elsewhere[0].Place : lap.Position;

    /// <summary>Whether she was found, and politely.</summary>
    public bool isOver => !isHerTurn && looked == PolitePlaces;

    public IEnumerable<LittleOne> missing => young.Where(it => !it.isFound);

    /// <summary>Adds her young, who get up beside her.</summary>
    public void Gather()
    {
        foreach (float seat in (float[])[-4.4f, -3.4f, 3.4f, 4.4f])
        {
            var child = LittleOne.Template.Instantiate<LittleOne>(lap.Position + new Vector2(seat, -0.2f), parent: Object);
            (child.OnFound, child.OnStruck) = (Find, OnStruck);
            young.Add(child);
        }
    }

    public void Scatter()
    {
        foreach (var (child, hollow) in young.Zip(TheOldestWood.Hollows))
        {
            bool isRight = RandomHelper.Coin();
            int own = Rng.Int(0, hollow.Corners.Length);
            for (int i = 0; i < hollow.Corners.Length; i++)
                if (i != own) TheOldestWood.Snorer.Instantiate(Position + TheOldestWood.Side(hollow.Corners[i], isRight), parent: Object);
            child.Hide(Position + TheOldestWood.Side(hollow.Corners[own], isRight), Position + TheOldestWood.Side(hollow.Corners[own], !isRight));
        }
        young[^1].isShadow = true;
        ZoneManager.instance!.AdjustNavMaps();
    }

    /// <summary>Sends all of them to the place where the hero has hidden.</summary>
    public void Seek(Vector2 place)
    {
        for (int i = 0; i < young.Count; i++) young[i].Run(place + new Vector2(i - 1.5f, -1.2f));
    }

    public void GoHome() => young.ForEach(it => it.Run(it.seat));

    /// <summary>Begins her turn to hide, without the places from which one sees already that she is not there.</summary>
    public void LookForHer()
    {
        elsewhere.RemoveAll(it => PlayerManager.IsHeroWithin(it.Place, 3 * Near));
        isHerTurn = true;
    }

    protected override void Frame()
    {
        if (!isHerTurn) return;
        if (PlayerManager.IsHeroWithin(lap.Position, Near))
        {
            isHerTurn = looked < PolitePlaces;
            (isHerTurn ? OnRude : OnOver)();
        }
        int there = elsewhere.FindIndex(it => PlayerManager.IsHeroWithin(it.Place, Near));
        if (there < 0) return;
        var (place, text) = elsewhere[there];
        elsewhere.RemoveAt(there);
        looked++;
        OnLooked(place, text);
    }

    void Find(LittleOne child)
    {
        if (missing.Count() == 1) young[^1].isQuiet = false;
        OnFound(child);
    }
}

/// <summary>One of Shub-Niggurath's young, a small tree that believes nobody can tell. It peeps out from time to time, and cannot help giggling.</summary>
public sealed class LittleOne : Unit
{
    const float HearingDistance = 14, Near = 1.1f, FollowDistance = 4, LostDistance = 9, GlanceInterval = 0.3f, PeepTime = 0.8f, HopHeight = 0.25f;

    static readonly AudioClip[] giggle = AudioClip.LoadTakes("effects/ewe"), creak = AudioClip.LoadTakes("effects/snow_creak");

    public static readonly Template Template = new("Legends/LittleOne", it =>
    {
        var figure = it.AddChild("Figure");
        figure.BeThing("oldestwood/little_one", default);
        it.Layer = Layers.Enemy;
        it.AddHitBox();
        it.Add(new NavAgent { MaxSpeed = 6 });
        it.Add(new LittleOne
        {
            figure = figure.Get<SpriteRenderer>()!,
            tracks = it.Add(new Particles
            {
                Lifetime = (25, 35), Speed = (0, 0), Area = new(0.4f, 0.1f), Scale = (3, 4), Colour = new(0.05f, 0.07f, 0.16f), EndColour = new(0.05f, 0.07f, 0.16f, 0),
                SortingLayer = Sorting.Floor, Order = 7
            }),
        });
    });

    public SpriteRenderer figure = null!;
    public Particles tracks = null!;

    /// <summary>Called when it was found, and when somebody has struck it.</summary>
    public Action<LittleOne> OnFound = _ => { }, OnStruck = _ => { };

    /// <summary>Whether it follows the hero while he looks the other way.</summary>
    public bool isShadow;

    /// <summary>Whether it holds its breath, so that nobody finds it.</summary>
    public bool isQuiet = true;

    NavAgent agent = null!;
    Sprite running = null!, peeping = null!, still = null!;
    Vector2[] places = [];
    float nextGiggle, nextGlance;

    public Vector2 seat { get; private set; }
    public bool isFound { get; private set; }

    protected override void Wake()
    {
        type = UnitType.NPC;
        (agent, seat) = (Get<NavAgent>()!, Position);
        agent.Map = NavMapManager.Instance!.allObstaclesMap;
        running = StoryThings.Picture("oldestwood/little_one");
        peeping = StoryThings.Picture("oldestwood/little_one_peeps");
        still = StoryThings.Picture("oldestwood/young_yew");
    }

    /// <param name="places">the first, and where it goes when it is struck there</param>
    public void Hide(params Vector2[] places)
    {
        (this.places, isQuiet) = (places, false);
        Run(places[0]);
    }

    public void Run(Vector2 to) => agent.SetDestination(to);

    /// <summary>Makes it hide somewhere else.</summary>
    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isFound || isQuiet || isShadow || agent.RemainingDistance > 0) return;
        Giggle();
        Hide([.. places.Reverse()]);
        OnStruck(this);
    }

    protected override void Frame()
    {
        bool isRunning = agent.RemainingDistance > 0, isUp = isRunning || isQuiet && !isShadow;
        figure.Object.LocalPosition = new(0, isUp ? HopHeight * MathF.Abs(MathF.Sin(12 * (float)Time.Now)) : 0);
        figure.Sprite = isUp ? running : nextGiggle < PeepTime && !isFound ? peeping : still;
        tracks.Rate = isRunning ? 9 : 0;
        if (isFound || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        if (isShadow) Follow(hero);
        if (isRunning) return;
        if (!isQuiet && PlayerManager.IsHeroWithin(Position, Near)) BeFound();
        else if ((nextGiggle -= Time.Delta) < 0) Giggle();
    }

    /// <summary>Keeps it behind the hero. It lets nobody come near before the others are home.</summary>
    void Follow(UnitPlayer hero)
    {
        if ((nextGlance -= Time.Delta) > 0) return;
        nextGlance = GlanceInterval;
        var to = hero.Position - Position;
        float far = to.Length();
        if (isQuiet && far < FollowDistance - 1) Run(Position - 3 * to.Normalized());
        else if (far > LostDistance || far > FollowDistance && Vector2.Dot(hero.body.Velocity, to) > 0) Run(hero.Position);
        else agent.Stop();
    }

    void BeFound()
    {
        isFound = true;
        SoundManager.PlayAt(giggle, Position);
        Run(seat);
        OnFound(this);
    }

    void Giggle()
    {
        nextGiggle = Rng.Real(2, 3.5f);
        if (PlayerManager.IsHeroWithin(Position, HearingDistance)) SoundManager.PlayAt(isQuiet ? creak : giggle, Position);
    }
}
