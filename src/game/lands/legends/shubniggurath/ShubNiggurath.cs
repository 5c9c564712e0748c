using static LanternsBelow.StoryThings;

namespace LanternsBelow;

/// <summary>
/// Shub-Niggurath, whom nothing can hurt. She sleeps until she is woken. <see cref="ShubNigurrathController"/> makes her laugh and cry, and lets her die when
/// the night is won.
/// </summary>
public sealed class ShubNiggurath : UnitEnemy
{
    const string sheet = "oldestwood";

    public static readonly Template Template = new("Legends/ShubNiggurath", it =>
    {
        var figure = it.AddChild("Figure");
        figure.AddLimb(sheet, "shub_arms", order: -5, breath: 2, late: 0.1f);
        figure.AddLimb(sheet, "shub_legs", order: -4);
        figure.AddLimb(sheet, "shub_body0", order: -3, breath: 2).LoopPictures(sheet, "shub_body", perSecond: 4);
        var lids = figure.AddLimb(sheet, "shub_head0", order: -2, breath: 3, late: 0.15f)
            .Add(new HeavyLids { pictures = [.. Enumerable.Range(0, 3).Select(i => Picture($"{sheet}/shub_head{i}"))], speed = 1.2f });
        it.AddFloorMirror(lids.Get<SpriteRenderer>()!, eyes: 5.6f, edge: 2.8f, isShadow: true);
        figure.AddLimb(sheet, "shub_hands0", order: -1, breath: 2, late: 0.1f).LoopPictures(sheet, "shub_hands", perSecond: 3);
        it.AddChild("Hearts", new(0, 4)).Add(new Lamp { Colour = new(0.55f, 0.3f, 0.95f), Radius = 6, Height = 0.8f, Flicker = 0.2f, HasShadows = false });
        it.AddChild("Moon", new(-3, 9)).Add(new Lamp { Colour = new(0.8f, 0.9f, 1.15f), Radius = 9, Height = 3, HasShadows = false });
        it.AddEnemy(new ShubNiggurath
        {
            figure = figure.Add(new MothersFigure { lids = lids }),
            monsterRole = EnemyRole.NPC, monsterType = EnemyType.Special, monsterRace = EnemyRace.Alien,
            enemyBaseStats = new(health: 1000, movementSpeed: 0, sight: 30), specialAnimationChance = 20,
        }, new("creatures/shubniggurathheart"), size: 2); // never seen, but each enemy needs pictures
    });

    public float animCycleTime = 1; // seconds for one breath, laugh or cry

    public Action OnFullyAwaken = () => { }, OnFullyDied = () => { };

    public int laughTimes = 1; // how many laughs follow each other; 1 while she does not laugh

    public MothersFigure figure = null!;
    UnitState sleep = null!, awake = null!, idle = null!, laugh = null!, cry = null!;

    public void Awaken()
    {
        if (currentState == sleep) ChangeState(awake);
    }

    public void Laugh(int times)
    {
        if (currentState == laugh || isDead) return;
        laughTimes = times;
        ChangeState(laugh);
    }

    public void Cry()
    {
        if (currentState != cry && !isDead) ChangeState(cry);
    }

    /// <summary>Shuts her eyes, to count or to hide.</summary>
    public void ShutEyes()
    {
        if (!isDead) ChangeState(sleep);
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint) { }
    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint) { }

    public void SetLastDieAnimFrame()
    {
        figure.Show("Die", atEnd: true);
        diedCompletely = true;
        lastAnimationFramePlayed = true;
    }

    protected override void InitStates()
    {
        spriteRenderer.Enabled = shadow!.Enabled = false; // MothersFigure draws her
        sleep = new ShubNiggurathSleep(this);
        awake = new ShubNiggurathAwake(this);
        idle = new ShubNiggurathCycle(this, "Idle");
        var special = new ShubNiggurathCycle(this, "Special");
        laugh = new ShubNiggurathCycle(this, "Laugh");
        cry = new ShubNiggurathCycle(this, "Cry");
        death = new ShubNiggurathDie(this);
        endGame = new ShubNiggurathCycle(this, "Idle");
        // the states that may follow each state, in the order in which they are tried
        awake.AddLinks(idle);
        idle.AddLinks(special, idle);
        special.AddLinks(idle);
        laugh.AddLinks(idle);
        cry.AddLinks(idle);
        endGame.AddLinks(idle);
        Begin(sleep);
    }

    protected override void SwitchedOn()
    {
        base.SwitchedOn();
        if (isDead) SetLastDieAnimFrame();
    }

    protected override void SwitchedOff()
    {
        restState = currentState == sleep ? sleep : idle;
        base.SwitchedOff();
    }
}

/// <summary>Draws Shub-Niggurath, and moves her according to her mood.</summary>
public sealed class MothersFigure : Component
{
    public const float RiseTime = 2, FadeTime = 2.9f; // seconds
    const float BowedDepth = 1.2f, WithdrawHeight = 1.2f; // tiles

    static readonly Colour wood = new(0.16f, 0.2f, 0.32f);

    public HeavyLids lids = null!;

    float time;

    public string mood { get; private set; } = "Sleep";
    public bool isDone => time >= (mood == "Die" ? FadeTime : RiseTime);

    public void Show(string mood, bool atEnd = false)
    {
        this.mood = mood;
        time = atEnd ? FadeTime : 0;
    }

    protected override void Frame()
    {
        time += Time.Delta;
        lids.open = mood switch { "Sleep" or "Die" => 0, "Cry" => 0.4f, _ => 1 };
        float part = Math.Min(1, time / FadeTime);
        var (height, turn) = mood switch // tiles above the ground, and degrees
        {
            "Sleep" => (-BowedDepth, 0f),
            "Awake" => (-BowedDepth * (1 - Math.Min(1, time / RiseTime)), 0.8f * MathF.Sin(time * 5)),
            "Laugh" => (0.16f * MathF.Abs(MathF.Sin(time * 11)), 1.5f * MathF.Sin(time * 11)),
            "Cry" => (-0.5f * MathF.Sin(MathF.PI * Math.Min(1, time)), 1.2f * MathF.Sin(time * 4)),
            "Die" => (WithdrawHeight * part, 0),
            _ => (0f, 0f),
        };
        Object.LocalPosition = new(0, MathF.Round(height * Config.pixelsPerUnit) / Config.pixelsPerUnit);
        Object.LocalRotation = turn;
        if (mood != "Die") return;
        foreach (var it in Object.AllBelow<SpriteRenderer>()) // each part turns as dark as the wood, and then fades; the head is the last
        {
            float gone = it.Object == lids.Object ? Math.Max(0, 2 * part - 1) : Math.Min(1, 1.4f * part);
            it.Colour = Colour.Mix(Colour.White, wood, Math.Min(1, 2 * gone)) with { A = Math.Min(1, 2 - 2 * gone) };
        }
    }
}
