using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// A woman in a child's bedroom who plays the mother of the Thief, the hero of this zone. While she smiles, time is slow, and if she reaches the hero she puts
/// her back to bed. When the hero has turned down three photographs, the hands under the bed let go of a shoe, and she can send the woman away.
/// </summary>
public sealed class WrongMother : Unit, IInteractiveItem
{
    const float SmileTimeScale = 0.6f; // share of the usual pace of the game while she smiles
    const float WalkSpeed = 0.95f; // tiles a second
    const float EmbraceDistance = 0.75f; // tiles
    const float DoubtTime = 4, PauseTime = 2.5f; // seconds for which she looks at a photograph, and waits after an embrace

    static readonly Colour voice = new(1, 0.9f, 0.78f);
    static readonly Vector2 bedside = new(-1.5f, 0);

    public static readonly Template Template = new("Nyarlathotep/WrongMother", corner =>
    {
        var it = corner.AddChild("Mother");
        it.Layer = Layers.Enemy;
        it.AddStandingSprite();
        it.LocalScale = new(0.72f);
        it.Add<SpriteOutline>();
        it.AddHitBox(size: 1.3f);
        it.Add(new RoomItem());
        it.Add(new Animator(new("creatures/nyarlathotepavatar")));
        it.Add(new Body());
        it.Add(new NavAgent { MaxSpeed = WalkSpeed });
        WrongMother mother = new() { slow = it.Add(new SlowTime { timScaleEffect = SmileTimeScale }) };
        AnswerItem notMine = Answer(Texts.ThatIsntMyMother, Do(mother.Leave), Register("Photograph of a Happy Family", HeroType.Thief, sideStory: 4),
            Later(0.5f, it.Says(Texts.ThenIShallBeInTheFront)),
            Later(4, Line(Texts.INeverHadOne)));
        mother.asks = Talk(Texts.Mother, "promisedmother", Texts.ThereYouAreYouWereSuchAGood, notMine, Answer(Texts.InAMinuteMother));
        it.Add(mother);
        corner.Add(new HerCorner { mother = mother });
    });

    public static readonly Template[] Photographs = [.. Enumerable.Range(0, 3).Select(i => new Template($"Nyarlathotep/HappyPhoto{(i == 0 ? "" : i + 1)}", it =>
    {
        it.BeUsable(NyarlathotepProps.HappyPhoto);
        int text = Texts.MeOnAPony + i; // the first of three texts
        it.UsedOnce(Sound("effects/touch_wood"), Line(text), Do(() => Find(it)?.NoticePhotograph(it.Position)))
            .sprite = StoryThings.Picture("nyarlathotep/happy_photo_down");
    }))];

    /// <summary>The shoe under the bed, out of reach while the hands are there. When the hero has found it, the mother asks her question.</summary>
    public static readonly Template UnderTheBed = new("Nyarlathotep/UnderTheBed", it =>
    {
        var shoe = it.AddChild("LeftShoe");
        shoe.BeUsableWithin(new(2, 1.4f));
        shoe.Asks(Talk(Texts.UnderTheBed, "", Texts.HandsHaveLetGoOfTheBlanket, Answer(Texts.GetUp, shoe.Finish(), Do(() => Find(it)?.Ask()))));
        it.Add(new BehindHands { thing = shoe });
    });

    /// <summary>Smiling until the hero has looked under the bed, then asking, at last gone.</summary>
    public enum Mood { Smiling, Asking, Gone }
    public Mood mood;

    GamePlayEvent asks = null!; // her question, once the hero has looked under the bed
    SlowTime slow = null!;
    Animator anim = null!;
    NavAgent agent = null!;
    Vector2 home;
    Vector2? photographToSee;
    double doubtsUntil, restsUntil, nextWayAt;

    public bool isActivate => mood != Mood.Asking; // true: cannot be talked to

    static WrongMother? Find(SceneObject beside) => beside.GetAbove<Room>()?.Object.GetBelow<WrongMother>();

    protected override void Wake()
    {
        type = UnitType.NPC;
        anim = Get<Animator>()!;
        agent = Get<NavAgent>()!;
        home = Position;
        anim.SetBool("Idle", true);
    }

    protected override void Frame()
    {
        bool hasPlayBegun = GamePlayStateManager.Inst is { isInitialize: true };
        if (mood == Mood.Gone || !hasPlayBegun || Time.Scale == 0 || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        agent.Map ??= NavMapManager.Instance?.GetMap(EnemyType.Melee);
        bool isDoubting = Time.Now < doubtsUntil;
        if (!isDoubting) photographToSee = null;
        if (!isDoubting && !slow.isActive)
        {
            slow.Activate();
            Say(Texts.LetMeLookAtYou);
        }
        if (Time.Now < restsUntil) return;
        Walk(photographToSee ?? hero.Position);
        if (!isDoubting && Vector2.Distance(hero.Position, Position) < EmbraceDistance) PutToBed(hero);
    }

    void Walk(Vector2 goal)
    {
        if (Time.Now >= nextWayAt)
        {
            nextWayAt = Time.Now + 0.4f;
            agent.SetDestination(goal);
        }
        bool isWalking = agent.RemainingDistance > 0.3f;
        anim.SetBool("Move", isWalking);
        if (MathF.Abs(agent.MovingDirection.X) > 0.1f) Get<SpriteRenderer>()!.FlipX = agent.MovingDirection.X < 0;
    }

    /// <summary>Puts the hero back on the bed, which costs some of her mind.</summary>
    void PutToBed(UnitPlayer hero)
    {
        restsUntil = Time.Now + PauseTime;
        agent.Stop();
        anim.SetBool("Move", false);
        SoundManager.PlayAt("effects/touch_cloth", Position);
        ChangeStats("Mind-5").Run(this);
        Say(Texts.BackToBedLove);
        hero.Position = Object.GetAbove<Room>()!.roomPropsContainer.Find("ChildsBed")!.Position + bedside;
        Blast.Show(Blast.Dust, hero.Position);
        Position = home;
    }

    void Say(int text) => GameUIMessages.DisplayUnitText(text, voice, Object);
    public override void SetDamage(Damage damage, Vector2 hitPoint) => Say(Texts.NotInTheHouseDear);

    /// <summary>Makes her stop smiling, and go to a photograph that was turned down. After the last one the hands under the bed let go.</summary>
    void NoticePhotograph(Vector2 place)
    {
        if (mood == Mood.Gone) return;
        photographToSee = place;
        doubtsUntil = Time.Now + DoubtTime;
        slow.Stop();
        Later(0.8f, Do(() => Say(Texts.ThatWasANiceOneLove))).Run(this);
        int turnedDown = Object.GetAbove<Room>()!.roomPropsContainer.Children.Count(it =>
            it.Name.StartsWith("HappyPhoto", StringComparison.Ordinal) && it.Get<RoomObjectTrigger>() is { isUsed: true });
        if (turnedDown >= Photographs.Length) HandsWall.Lower().Run(this);
    }

    void Ask()
    {
        mood = Mood.Asking;
        this.MarkQuest(true);
        asks.Run(this);
    }

    public void Use(UnitPlayer player) => asks.Run(this);

    public void Leave()
    {
        mood = Mood.Gone;
        slow.Stop();
        this.LoseMark();
        StartRoutine(Fade());
    }

    IEnumerator<Wait> Fade()
    {
        yield return Wait.Seconds(2);
        SoundManager.PlayAt("effects/vanish", Position);
        var picture = Get<SpriteRenderer>()!;
        yield return Wait.During(1, t => picture.Dissolve = t);
        Object.Active = false;
    }

    protected override void SwitchedOff()
    {
        slow.Stop();
        if (mood == Mood.Gone) Object.Active = false; // the hero may leave the room before she has quite faded
    }
}

/// <summary>The place where the woman stands at first. It saves her mood, since a save finds things by their places, and she walks about.</summary>
public sealed class HerCorner : Component, ISavedThing
{
    public WrongMother mother = null!;

    public string[] savedState
    {
        get => [mother.mood.ToString().ToLowerInvariant()];
        set
        {
            if (Enum.TryParse(value.FirstOrDefault(), ignoreCase: true, out WrongMother.Mood saved)) mother.mood = saved;
            if (mother.mood == WrongMother.Mood.Gone) mother.Object.Active = false;
        }
    }
}

/// <summary>Hides a thing while the room's wall of hands is up.</summary>
public sealed class BehindHands : Component
{
    public SceneObject thing = null!;

    HandsWall? hands;

    protected override void FirstFrame() => hands = Object.GetAbove<Room>()!.roomPropsContainer.GetBelow<HandsWall>();
    protected override void Frame() => thing.Active = hands is not { isNotActive: false };
}
