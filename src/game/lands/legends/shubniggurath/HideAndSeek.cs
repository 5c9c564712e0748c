namespace LanternsBelow;

/// <summary>
/// One more game before bed. She shuts her eyes and counts, and four of her young run off. Three giggle where they hide, among others that snore; the
/// fourth hides behind whoever looks for them. Then he hides, and then she does: who is kind looks for her elsewhere first.
/// </summary>
public sealed class HideAndSeek : Component
{
    const float Near = 2.4f;

    /// <summary>So many places are looked into, for politeness.</summary>
    const int Polite = 2;

    /// <summary>Before her: there they sit when they are found.</summary>
    public SceneObject lap = null!;

    public Action<LittleOne> OnFound = _ => { }, OnStruck = _ => { };

    /// <summary>Somebody looked where she is not; found her too soon; and found her.</summary>
    public Action<Vector2, int> OnLooked = (_, _) => { };
    public Action OnRude = () => { }, OnOver = () => { };

    readonly List<LittleOne> young = [];
    int looked;
    bool isHerTurn;

    /// <summary>Where she is not, and what is said there.</summary>
    public List<(Vector2 Place, int Text)> elsewhere { get; } = [];

    /// <summary>Where a kind person looks for her.</summary>
    public Vector2? next => !isHerTurn ? null : looked < Polite ? elsewhere[0].Place : lap.Position;

    /// <summary>She was found, and politely.</summary>
    public bool isOver => !isHerTurn && looked == Polite;

    public IEnumerable<LittleOne> missing => young.Where(it => !it.isFound);

    /// <summary>They get up.</summary>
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

    /// <summary>All of them come to whoever has hidden there.</summary>
    public void Seek(Vector2 place)
    {
        for (int i = 0; i < young.Count; i++) young[i].Run(place + new Vector2(i - 1.5f, -1.2f));
    }

    public void GoHome() => young.ForEach(it => it.Run(it.seat));

    /// <summary>One sees from here that she is not here.</summary>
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
            isHerTurn = looked < Polite;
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

/// <summary>A small tree that believes nobody can tell. It peeps out from time to time, and cannot help giggling.</summary>
public sealed class LittleOne : Unit
{
    const float Heard = 14, Near = 1.1f, Behind = 4, OutOfSight = 9, Glance = 0.3f, Peep = 0.8f, Hop = 0.25f;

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

    /// <summary>It was found; somebody struck it.</summary>
    public Action<LittleOne> OnFound = _ => { }, OnStruck = _ => { };

    /// <summary>It follows whoever looks for it, while he looks the other way.</summary>
    public bool isShadow;

    /// <summary>It holds its breath, and nobody finds it.</summary>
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

    /// <summary>Then it hides somewhere else.</summary>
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
        figure.Object.LocalPosition = new(0, isUp ? Hop * MathF.Abs(MathF.Sin(12 * (float)Time.Now)) : 0);
        figure.Sprite = isUp ? running : nextGiggle < Peep && !isFound ? peeping : still;
        tracks.Rate = isRunning ? 9 : 0;
        if (isFound || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        if (isShadow) Follow(hero);
        if (isRunning) return;
        if (!isQuiet && PlayerManager.IsHeroWithin(Position, Near)) BeFound();
        else if ((nextGiggle -= Time.Delta) < 0) Giggle();
    }

    /// <summary>It lets nobody come near before the others are home.</summary>
    void Follow(UnitPlayer hero)
    {
        if ((nextGlance -= Time.Delta) > 0) return;
        nextGlance = Glance;
        var to = hero.Position - Position;
        float far = to.Length();
        if (isQuiet && far < Behind - 1) Run(Position - 3 * to.Normalized());
        else if (far > OutOfSight || far > Behind && Vector2.Dot(hero.body.Velocity, to) > 0) Run(hero.Position);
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
        if (PlayerManager.IsHeroWithin(Position, Heard)) SoundManager.PlayAt(isQuiet ? creak : giggle, Position);
    }
}
