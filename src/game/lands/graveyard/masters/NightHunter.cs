namespace LanternsBelow;

/// <summary>The Night Hunter, a flying master who leaves the room for a while at half of its health, or when a scene sends it away.</summary>
public sealed class NightHunter : TwistedMount
{
    // when it leaves at half of its health
    const float AwayTime = 2; // seconds from its takeoff until it flies back, or longer if it has not arrived by then
    const float SideDistance = 4; // tiles

    public static new readonly Template Template = Make("Enemies/NightHunter", isWaiting: false);

    /// <summary>Stands still until a scene sends it away, or a hit makes it flinch.</summary>
    public static readonly Template Crouching = Make("Graveyard/CrouchingNightHunter", isWaiting: true);

    /// <summary>Where it flies to when it leaves, measured from the corner of its room.</summary>
    public Vector2 flyAwayPosition = new(-8, 16);

    /// <summary>Whether it looks to the left on the way there.</summary>
    public bool flyAwayFlip = true;
    public bool startsDisabled = true;
    public DrawHealthUI? healthUI;

    NightHunterDisabled disabled = null!;
    NightHunterFlyAway flyAway = null!;
    NightHunterReturnToRoom returnToRoom = null!;
    bool hasFightBegun; // from then on it comes back by itself

    public override bool isElsewhere => currentState == flyAway || currentState == returnToRoom;

    /// <summary>Whether it stands still, or stays away, until a scene calls it.</summary>
    public bool isWaiting => currentState == disabled || currentState == flyAway && !hasFightBegun;

    static Template Make(string name, bool isWaiting) => new(name, it =>
    {
        it.AddMaster(new NightHunter
        {
            startsDisabled = isWaiting, monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Beast,
            enemyBaseStats = new(health: 580, movementSpeed: 2.9f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 5.4f)], atkSpeed = 1.15f, atkRange = 1.2f },
            rangedParameters = Quills(damage: 5),
            hitAnimationChance = 5, specialAnimationChance = 15,
        }, new() { name = Texts.NightHunter, startHidden = isWaiting }, size: 1.5f);
        it.AddPhasesAtHealth(new(1.4f, 0.4f, 0.35f), 0.5f);
    });

    /// <param name="callback">called when it has arrived outside of the room</param>
    public void FlyAway(Action? callback)
    {
        flyAway.callback = callback;
        ChangeState(flyAway);
    }

    public void ReturnToRoom()
    {
        hasFightBegun = true;
        ChangeState(returnToRoom);
    }

    public override void EndGame()
    {
        if (!isWaiting) base.EndGame();
    }

    public void ShowHealth() => healthUI!.Show();
    public void HideHealth() => healthUI!.Hide();

    protected override void InitStates()
    {
        healthUI = Get<DrawHealthUI>();
        base.InitStates();
        disabled = new(this);
        flyAway = new(this);
        returnToRoom = new(this);
        returnToRoom.AddLinks(idle, rangedAttack, meleeAttack, runningChase, flyingChase);
        Get<MasterPhases>()!.OnPhase += _ => LeaveForAWhile();
        if (startsDisabled) ChangeState(disabled);
    }

    void LeaveForAWhile()
    {
        hasFightBegun = true;
        double returnsAt = Time.Now + AwayTime;
        flyAwayPosition.X = Object.LocalPosition.X + (flyAwayFlip ? -SideDistance : SideDistance);
        FlyAway(() => After(Math.Max(0, (float)(returnsAt - Time.Now)), ComeBack));
    }

    /// <summary>Lets it go on waiting if the hero leaves the room meanwhile.</summary>
    protected override void SwitchedOff()
    {
        restState = isWaiting ? null : idle; // null: it stays in its present state
        base.SwitchedOff();
        restState = idle; // to which GoOn returns after a daze
    }

    void ComeBack()
    {
        if (currentState != flyAway) return;
        sfx?.PlaySound(SoundClipType.Special); // heard before it is seen
        ReturnToRoom();
    }
}

/// <summary>Stands still until a scene sends it away.</summary>
public sealed class NightHunterDisabled(UnitEnemy enemy) : EnemyState(enemy)
{
    public override void Start() => enemy.anim.SetBool("Idle", true);
    public override void Finish() => enemy.anim.SetBool("Idle", false);
}

/// <summary>Flies straight to a place. Nothing can hit it on the way.</summary>
public abstract class NightHunterFlight(NightHunter hunter) : EnemyState(hunter)
{
    protected readonly NightHunter hunter = hunter;

    const int OrderInAir = 100; // in front of all that stands on the floor

    bool isFlying;

    protected abstract Vector2 Goal { get; }
    protected abstract bool LooksLeft { get; }
    protected abstract void Arrive();

    protected void SetOut()
    {
        enemy.anim.Speed = 1;
        enemy.agent!.Stop();
        enemy.damageReciever.Enabled = false;
        enemy.FlipSprite(LooksLeft);
        StartLoop(hunter.flySound);
    }

    protected void Fly()
    {
        isFlying = true;
        enemy.anim.SetBool("Takeoff", false);
        enemy.anim.SetBool("Fly", true);
        enemy.agent!.Enabled = enemy.obstacleCollider!.Enabled = false;
        enemy.spriteOrder.sortingOrderTweak = OrderInAir;
    }

    public override void Update()
    {
        if (!isFlying) return;
        enemy.Object.LocalPosition = enemy.Object.LocalPosition.Towards(Goal, hunter.flySpeed * Time.Delta);
        if (enemy.Object.LocalPosition != Goal) return;
        isFlying = false;
        Arrive();
    }

    public override void Finish()
    {
        isFlying = false;
        enemy.anim.SetBool("Takeoff", false);
        enemy.anim.SetBool("Fly", false);
        enemy.agent!.Enabled = enemy.obstacleCollider!.Enabled = enemy.damageReciever.Enabled = true;
        enemy.spriteOrder.sortingOrderTweak = EnemyParts.BehindHero;
        StopLoop();
    }
}

/// <summary>Takes off, and leaves the room through the air.</summary>
public sealed class NightHunterFlyAway(NightHunter enemy) : NightHunterFlight(enemy)
{
    public Action? callback;

    public override (string Parameter, string[] Events)[] WaitsFor => [("Takeoff", ["TakeoffAnimEnd"])];
    protected override Vector2 Goal => hunter.flyAwayPosition;
    protected override bool LooksLeft => hunter.flyAwayFlip;

    public override void Start()
    {
        SetOut();
        enemy.anim.SetBool("Takeoff", true);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "TakeoffAnimEnd") Fly();
    }

    protected override void Arrive() => callback?.Invoke();
}

/// <summary>Comes back through the air, and lands in the middle of the room.</summary>
public sealed class NightHunterReturnToRoom(NightHunter enemy) : NightHunterFlight(enemy)
{
    bool hasReturned;

    protected override Vector2 Goal => hunter.room.localCenter;
    protected override bool LooksLeft => !hunter.flyAwayFlip;

    public override void Start()
    {
        hasReturned = false;
        SetOut();
        Fly();
    }

    public override void Update()
    {
        base.Update();
        if (hasReturned) ChangeStateIfPossible();
    }

    protected override void Arrive() => hasReturned = true;
}
