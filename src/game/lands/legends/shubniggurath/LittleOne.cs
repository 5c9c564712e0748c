namespace LanternsBelow;

/// <summary>One of Shub-Niggurath's young. It looks like a small tree, but it giggles and peeps out from time to time.</summary>
public sealed class LittleOne : Unit
{
    const float Near = 1.1f; // tiles at which the hero finds the child
    const float HearingDistance = 14; // tiles at which he hears it
    const float FollowDistance = 4, LostDistance = 9; // tiles to the hero from which the child behind him follows: if he goes away from it, and in any case
    const float HopHeight = 0.25f; // tiles
    const float GlanceInterval = 0.3f, PeepTime = 0.8f; // seconds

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
                Lifetime = (25, 35), Speed = (0, 0), Area = new(0.4f, 0.1f), Scale = (3, 4), Colour = new(0.05f, 0.07f, 0.16f),
                EndColour = new(0.05f, 0.07f, 0.16f, 0), SortingLayer = Sorting.Floor, Order = 7
            }),
        });
    });

    public SpriteRenderer figure = null!;
    public Particles tracks = null!; // in the snow
    public Action<LittleOne> OnFound = _ => { }, OnStruck = _ => { }; // called when the hero has found the child, and when he has hit it
    public bool isShadow; // whether the child hides behind the hero, and follows him; then it can be found only after the others
    public bool canBeFound; // the child giggles as soon as it can be found; before that, only the snow creaks under it

    NavAgent agent = null!;
    Sprite running = null!, peeping = null!, still = null!;
    Vector2[] places = []; // the child's hiding place, and the one to which it goes when it is hit there
    float untilGiggle, untilGlance; // seconds

    public Vector2 seat { get; private set; } // at Shub-Niggurath's side
    public bool isFound { get; private set; }

    protected override void Wake()
    {
        type = UnitType.NPC;
        agent = Get<NavAgent>()!;
        seat = Position;
        agent.Map = NavMapManager.Instance!.allObstaclesMap;
        running = StoryThings.Picture("oldestwood/little_one");
        peeping = StoryThings.Picture("oldestwood/little_one_peeps");
        still = StoryThings.Picture("oldestwood/young_yew");
    }

    public void Hide(params Vector2[] places)
    {
        this.places = places;
        canBeFound = true;
        Run(places[0]);
    }

    public void Run(Vector2 to) => agent.SetDestination(to);

    /// <summary>Makes the child change its hiding place.</summary>
    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isFound || !canBeFound || isShadow || agent.RemainingDistance > 0) return;
        Giggle();
        Hide([.. places.Reverse()]);
        OnStruck(this);
    }

    protected override void Frame()
    {
        bool isRunning = agent.RemainingDistance > 0;
        Show(isRunning);
        if (isFound || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        if (isShadow) Follow(hero);
        if (isRunning) return;
        if (canBeFound && PlayerManager.IsHeroWithin(Position, Near))
        {
            BeFound();
            return;
        }
        untilGiggle -= Time.Delta;
        if (untilGiggle < 0) Giggle();
    }

    void Show(bool isRunning)
    {
        bool isWaiting = !canBeFound && !isShadow; // before the game, at Shub-Niggurath's side
        bool isHopping = isRunning || isWaiting;
        bool isPeeping = untilGiggle < PeepTime && !isFound;
        figure.Object.LocalPosition = new(0, isHopping ? HopHeight * MathF.Abs(MathF.Sin(12 * (float)Time.Now)) : 0);
        if (isHopping) figure.Sprite = running;
        else figure.Sprite = isPeeping ? peeping : still;
        tracks.Rate = isRunning ? 9 : 0;
    }

    /// <summary>Keeps the child behind the hero, and away from him until the others are found.</summary>
    void Follow(UnitPlayer hero)
    {
        untilGlance -= Time.Delta;
        if (untilGlance > 0) return;
        untilGlance = GlanceInterval;
        var to = hero.Position - Position;
        float far = to.Length();
        bool isHeroLeaving = Vector2.Dot(hero.body.Velocity, to) > 0;
        bool isTooNear = !canBeFound && far < FollowDistance - 1;
        if (isTooNear) Run(Position - 3 * to.Normalized());
        else if (far > LostDistance || far > FollowDistance && isHeroLeaving) Run(hero.Position);
        else agent.Stop();
    }

    void BeFound()
    {
        isFound = true;
        SoundManager.PlayAt("effects/ewe", Position);
        Run(seat);
        OnFound(this);
    }

    void Giggle()
    {
        untilGiggle = ShowDice.Real(2, 3.5f);
        if (PlayerManager.IsHeroWithin(Position, HearingDistance)) SoundManager.PlayAt(canBeFound ? "effects/ewe" : "effects/snow_creak", Position);
    }
}
