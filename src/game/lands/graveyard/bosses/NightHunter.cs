namespace LanternsBelow;

/// <summary>The Night Hunter, a flying boss. He leaves the room for a while at half of his health, and also when a scene sends him away.</summary>
public sealed class NightHunter : TwistedMount
{
    // at half of his health
    const float AwayTime = 2; // seconds from his takeoff until he flies back, or longer if he has not arrived by then
    const float SideDistance = 4; // tiles that he flies to the side

    public static new readonly Template Template = Make("Enemies/NightHunter", isWaiting: false);

    /// <summary>Stands still until a scene sends him away, or a hit makes him flinch.</summary>
    public static readonly Template Crouching = Make("Graveyard/CrouchingNightHunter", isWaiting: true);

    static Template Make(string name, bool isWaiting) => new(name, it =>
    {
        it.AddBoss(new NightHunter
        {
            startsDisabled = isWaiting, monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Beast,
            enemyBaseStats = new(health: 580, movementSpeed: 2.9f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 5.4f)], atkSpeed = 1.15f, atkRange = 1.2f },
            rangedParameters = Quills(damage: 5),
            hitAnimationChance = 5, specialAnimationChance = 15,
        }, new() { name = Texts.NightHunter, startHidden = isWaiting }, size: 1.5f);
        it.AddPhasesAtHealth(new(1.4f, 0.4f, 0.35f), 0.5f);
    });

    /// <summary>Where he flies to when he leaves, measured from the corner of his room.</summary>
    public Vector2 flyAwayPosition = new(-8, 16);
    public bool flyAwayFlip = true; // whether he looks to the left on the way there
    public bool startsDisabled = true;
    public DrawHealthUI? healthUI;

    NightHunterDisabled disabled = null!;
    NightHunterFlyAway flyAway = null!;
    NightHunterReturnToRoom returnToRoom = null!;
    bool hasFightBegun; // from then on he comes back by himself

    public override bool isElsewhere => currentState == flyAway || currentState == returnToRoom;

    /// <summary>Whether he stands still, or stays away, until a scene calls him.</summary>
    public bool isWaiting => currentState == disabled || currentState == flyAway && !hasFightBegun;

    protected override void InitStates()
    {
        healthUI = Get<DrawHealthUI>();
        base.InitStates();
        disabled = new(this);
        flyAway = new(this);
        returnToRoom = new(this);
        returnToRoom.AddLinks(idle, rangedAttack, meleeAttack, runningChase, flyingChase);
        Get<BossPhases>()!.OnPhase += _ => LeaveForAWhile();
        if (startsDisabled) ChangeState(disabled);
    }

    public void ShowHealth() => healthUI!.Show();
    public void HideHealth() => healthUI!.Hide();

    /// <param name="callback">called when he has arrived outside of the room</param>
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

    void LeaveForAWhile()
    {
        hasFightBegun = true;
        double returnsAt = Time.Now + AwayTime;
        flyAwayPosition.X = Object.LocalPosition.X + (flyAwayFlip ? -SideDistance : SideDistance);
        FlyAway(() => After(Math.Max(0, (float)(returnsAt - Time.Now)), ComeBack));
    }

    void ComeBack()
    {
        if (currentState != flyAway) return;
        sfx?.PlaySound(SoundClipType.Special); // heard before he is seen
        ReturnToRoom();
    }

    /// <summary>Lets him go on waiting when the hero is dead.</summary>
    public override void EndGame()
    {
        if (!isWaiting) base.EndGame();
    }

    /// <summary>Lets him go on waiting if the hero leaves the room meanwhile.</summary>
    protected override void SwitchedOff()
    {
        restState = isWaiting ? null : idle; // null: he stays in his present state
        base.SwitchedOff();
        restState = idle; // to which GoOn returns after a daze
    }
}

/// <summary>Stands still until a scene sends him away.</summary>
public sealed class NightHunterDisabled(UnitEnemy enemy) : EnemyState(enemy)
{
    public override void Start() => enemy.anim.SetBool("Idle", true);
    public override void Finish() => enemy.anim.SetBool("Idle", false);
}

/// <summary>Flies straight to a place. Nothing can hit him on the way.</summary>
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
    public Action? callback; // called when he has arrived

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

    protected override void Arrive() => hasReturned = true;

    public override void Update()
    {
        base.Update();
        if (hasReturned) ChangeStateIfPossible();
    }
}
