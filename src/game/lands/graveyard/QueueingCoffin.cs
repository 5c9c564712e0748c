namespace LanternsBelow;

/// <summary>One of several coffins that let skeletons out in turn during a fight. Too many blows on one that waits open all of them.</summary>
public sealed class QueueingCoffin : Unit, ISavedThing, ITrouble
{
    const float FirstDelay = 5, CallInterval = 8, RattleTime = 1.5f; // seconds
    const float Patience = 16; // the damage from which on all coffins open

    public static readonly Template
        Template = new("Graveyard/QueueingCoffin", it =>
        {
            GraveyardProps.CoffinStack.Extend(it);
            it.Add<QueueingCoffin>();
        }),

        /// <summary>A coffin that takes no part. It speaks when it is used, and complains about the first shot that hits it.</summary>
        Talkative = new("Graveyard/TalkativeCoffin", it =>
        {
            it.BeUsable(Props.Coffin);
            it.AddHitBox(at: new(0, 0.5f), size: new(it.Get<BoxCollider>()!.Size.X, 1), Layers.Item);
            bool hasComplained = false;
            it.Add(new Struck { OnStruck = _ => Complain() });
            it.UsedOnce(it.Says(Texts.IsItApril));

            void Complain()
            {
                if (!hasComplained) it.Says(Texts.ThenWhatIsAllTheShooting).Run();
                hasComplained = true;
            }
        });

    float damageTaken;
    bool isCalled; // it rattles, and opens soon
    float untilOpen; // seconds
    Vector2 home; // from which it rattles to and fro

    public bool isOpen { get; private set; }

    public string[] savedState
    {
        get => isOpen ? ["open"] : [];
        set
        {
            if (value is ["open"]) ShowOpen();
        }
    }

    /// <summary>All coffins of the room that are still shut.</summary>
    List<QueueingCoffin> Queue => Object.GetAbove<Room>()!.Object.AllBelow<QueueingCoffin>().FindAll(it => !it.isOpen);

    protected override void Wake()
    {
        type = UnitType.Item;
        Skeleton.Template.Preload();
    }

    /// <summary>Lets the first coffin of the queue call them all in turn.</summary>
    protected override void SwitchedOn() => StartRoutine(CallInTurn());

    IEnumerator<Wait> CallInTurn()
    {
        if (isOpen || Queue[0] != this) yield break;
        var room = Object.GetAbove<Room>()!;
        yield return Wait.Seconds(FirstDelay);
        while (room.isLiveMonsters && Queue is [var next, ..])
        {
            next.Call(RattleTime);
            yield return Wait.Seconds(CallInterval);
        }
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isOpen || isCalled) return;
        damageTaken += damage.value;
        if (damageTaken < Patience) return;
        GameUIMessages.DisplayUnitText(Texts.ThenWhatIsAllTheShooting, new(0.8f, 0.86f, 0.78f), Object);
        foreach (var one in Queue) one.Call(Rng.Real(0.2f, 0.7f));
    }

    /// <summary>Makes it rattle for some seconds, and then open.</summary>
    void Call(float seconds)
    {
        if (isCalled || isOpen) return;
        isCalled = true;
        untilOpen = seconds;
        home = Object.LocalPosition;
        SoundManager.PlayAt("effects/coffin_lid", Position);
    }

    protected override void Frame()
    {
        if (!isCalled) return;
        int side = MathF.Sign(MathF.Sin(untilOpen * 60)); // it rattles by a pixel to and fro
        Object.LocalPosition = home + new Vector2(PixelHelper.pixelSizeOfUnit * side, 0);
        untilOpen -= Time.Delta;
        if (untilOpen > 0) return;
        Object.LocalPosition = home;
        ShowOpen();
        Object.GetAbove<Room>()!.AddEnemy(Skeleton.Template, Position - new Vector2(0, 0.8f)).alwaysSeePlayer = true;
    }

    void ShowOpen()
    {
        isOpen = true;
        isCalled = false;
        Get<SpriteRenderer>()!.Sprite = StoryThings.Picture("churchyard/coffin_stack_open");
    }
}
