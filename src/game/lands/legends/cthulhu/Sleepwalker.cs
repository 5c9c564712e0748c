namespace LanternsBelow;

/// <summary>A cultist who walks to Cthulhu in his sleep. The hero can walk ahead and so lead him back to his lamp. A hit wakes him, and he fights.</summary>
public sealed class Sleepwalker : CultistNpc
{
    const float OwnSpeed = 0.35f, LedSpeed = 4.4f; // tiles a second
    const float MeetDistance = 1.4f; // tiles; so near the hero must come to a sleepwalker to lead him
    const float LeadDistance = 4.2f; // tiles; a sleepwalker follows a hero who is no further away
    const float StopDistance = 1.5f; // tiles between a sleepwalker and a hero who waits for him
    const float HomeDistance = 3.2f; // tiles; so near to his lamp a sleepwalker goes on alone
    const int FramesPerPlan = 10; // PERF: the way is planned anew only so often
    static readonly Colour looseThread = new(1, 1, 1, 0.35f), heldThread = new(1.3f, 1.1f, 0.7f, 0.9f);

    public CthulhuCrystal lamp = null!;
    public Vector2 place; // the place at the lamp where the sleepwalker knelt
    public Vector2 goal; // the place to which the sleepwalker goes by himself
    public Action OnLed = () => { }; // called when the hero leads the sleepwalker for the first time
    public Action OnHome = () => { }, OnGone = () => { }; // called when the sleepwalker kneels again, and when he has reached Cthulhu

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
        if (isHome) base.Frame(); // he speaks as the others do who kneel
        bool canWalk = !isHome && !isRising;
        bool isWalking = canWalk && GamePlayStateManager.IsHeroFree && PlayerManager.instancePlayer is { isDead: false };
        float speed = isLed ? LedSpeed : OwnSpeed;
        agent.MaxSpeed = isWalking ? speed : 0;
        if (isWalking) Walk(PlayerManager.instancePlayer!.Position);
        if (isHome || isRising) return;
        animator.SetBool("Move", isWalking && agent.MovingDirection != default);
        if (agent.MovingDirection.X != 0) Get<SpriteRenderer>()!.FlipX = agent.MovingDirection.X < 0;
        StretchThread();
    }

    void Walk(Vector2 hero)
    {
        float toHome = Vector2.Distance(Position, place);
        bool isNearHome = isLed && toHome < HomeDistance;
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

    void StretchThread()
    {
        var way = lamp.Position + new Vector2(0, CthulhuCrystal.FlameHeight) - ray.Position;
        ray.LocalRotation = AngleHelper.Vector2EulerZ(way);
        thread.Tiled = thread.Tiled!.Value with { X = way.Length() };
        thread.Colour = isLed ? heldThread : looseThread;
    }
}
