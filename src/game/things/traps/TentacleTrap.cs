namespace LanternsBelow;

/// <summary>Four arms under the floor that strike when the hero is near. They cannot be killed: without health they hide for some seconds.</summary>
public sealed class TentacleTrap : UnitEnemy, ICloneSceneObject
{
    public const float Reach = 1.9f; // tiles

    public float damagePeriod = 1, deactivationTime = 3, timeLiveRecovery = 8;
    public EffectContainer[] effects = [];
    public string sourceTemplateHash = "";

    /// <summary>Seconds for which the arms hold an enemy. Unless 0, they strike the nearest unit that walks on the floor, hero or enemy.</summary>
    public float holds;

    /// <summary>Upper right, upper left, lower left, lower right.</summary>
    public TentacleTrapTentacle[] tentacles = [];

    UnitState hidden = null!, show = null!, attack = null!, hide = null!;
    double timerAlive; // when the arms can strike again after their health was gone
    UnitEnemy? held; // the enemy that the arms hold
    double heldUntil;
    bool isOff; // switched off by an event
    bool isHeroNear, playerWithin; // playerWithin: he is near, and the arms have noticed him

    public string getTemplateHash => sourceTemplateHash;

    /// <summary>The unit that the arms strike at now.</summary>
    public Unit? victim
    {
        get
        {
            if (isOff || Time.Now < timerAlive) return null;
            return Time.Now < heldUntil && held is { isDead: false } ? held : FindNearest();
        }
    }

    Unit? FindNearest()
    {
        Unit? nearest = playerWithin ? PlayerManager.instancePlayer : null;
        if (holds == 0) return nearest;
        float best = nearest == null ? Reach : Vector2.Distance(nearest.Position, Position);
        foreach (var it in room.enemyList)
        {
            if (it.isDead || !it.damageReciever.Enabled || (it.monsterType & EnemyType.Flying) != 0) continue;
            float far = Vector2.Distance(it.Position, Position);
            if (far >= best) continue;
            nearest = it;
            best = far;
        }
        return nearest;
    }

    public void Strike(Unit unit)
    {
        unit.SetEffects(effects, this);
        if (unit is not UnitEnemy enemy || Time.Now < heldUntil) return;
        held = enemy;
        heldUntil = Time.Now + holds;
        enemy.Daze(holds);
    }

    protected override void Frame()
    {
        bool isNear = PlayerManager.IsHeroWithin(Position, Reach);
        if (isNear && !isHeroNear) OnPlayerTrigerEnter();
        if (!isNear) OnPlayerTrigerExit();
        isHeroNear = isNear;
        base.Frame();
    }

    /// <summary>Decides whether the arms notice the hero. If he is invisible or invulnerable when he comes, they ignore him until he comes again.</summary>
    void OnPlayerTrigerEnter() => playerWithin = PlayerManager.instancePlayer is { isInvisible: false } && !Trap.IsPlayerInvulnerable();

    void OnPlayerTrigerExit() => playerWithin = false;

    /// <summary>Whether the arms are seen: else they cannot be hit.</summary>
    public bool isUp => currentState == show || currentState == attack;

    protected override void InitStates()
    {
        hidden = new TentacleTrapHidden(this);
        show = new TentacleTrapMove(this, "Appear", "OnAppear", isForVictim: true);
        attack = new TentacleTrapAttack(this);
        hide = new TentacleTrapMove(this, "Disappear", "OnDisappear", isForVictim: false);
        hidden.AddLinks(show);
        show.AddLinks(attack, hide);
        hide.AddLinks(hidden, show);
        spriteRenderer.Enabled = false;
        shadow!.Enabled = false;
        damageReciever.Enabled = false;
        Begin(hidden);
    }

    public void Hide() => ChangeState(hide);

    public void Activate() => isOff = false;

    public void Deactivate()
    {
        isOff = true;
        if (isUp) Hide();
    }

    protected override void FirstFrame()
    {
        base.FirstFrame();
        if (ZoneManager.instance?.objectsStatus.GetStatus(this, isActive: true) == false) Deactivate();
    }

    public override void ChangeState(UnitState? state)
    {
        base.ChangeState(state);
        damageReciever.Enabled = isUp;
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isUp) base.SetDamage(damage, hitPoint);
    }

    public override void DisplayDamage()
    {
        if (isUp) VisualizeHit();
    }

    public override void Die()
    {
        timerAlive = Time.Now + timeLiveRecovery;
        unitStatsManager.RestoreHealth();
        Hide();
    }
}

/// <summary>One arm of the trap.</summary>
public sealed class TentacleTrapTentacle : Component
{
    const int LashClips = 4;

    Animator anim = null!;

    /// <summary>Raised with each event of its clip.</summary>
    public event Action<string> Raised = _ => { };

    public void Play(string clip, int value = 1)
    {
        if (anim.GetInt(clip) > 0 && clip != "Hit") return;
        foreach (string other in (string[])["Idle", "Appear", "Disappear", "Hit"]) anim.SetInt(other, -1);
        Get<SpriteRenderer>()!.Enabled = true;
        anim.SetInt(clip, value);
    }

    /// <summary>Lashes with the arm, unless it does already.</summary>
    public void Hit()
    {
        if (anim.GetInt("Hit") < 0) Play("Hit", Rng.Int(1, LashClips + 1));
    }

    public void Vanish() => Get<SpriteRenderer>()!.Enabled = false;

    protected override void Wake()
    {
        anim = Get<Animator>()!;
        anim.Raised += it =>
        {
            if (it == "OnHitEnd") Play("Idle");
            Raised(it);
        };
        Vanish();
    }
}

/// <summary>Lies under the floor, where nothing is seen of it.</summary>
public sealed class TentacleTrapHidden(TentacleTrap trap) : EnemyState(trap)
{
    public override bool isCanTransition => trap.victim == null;

    public override void Start()
    {
        foreach (var it in trap.tentacles) it.Vanish();
    }

    public override void Update() => ChangeStateIfPossible();
}

/// <summary>Raises all arms when there is a victim, or lowers them when there is none.</summary>
public sealed class TentacleTrapMove(TentacleTrap trap, string clip, string end, bool isForVictim) : EnemyState(trap)
{
    public override bool isCanTransition => trap.victim != null == isForVictim;

    const float LongestMove = 1.5f; // seconds

    double started;
    bool isOver;

    public override void Start()
    {
        started = Time.Now;
        isOver = false;
        foreach (var it in trap.tentacles)
        {
            it.Raised += Hear;
            it.Play(clip);
        }
        trap.sfx?.PlaySound(SoundClipType.Special);
    }

    public override void Update()
    {
        if (isOver || Time.Now > started + LongestMove) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        foreach (var it in trap.tentacles) it.Raised -= Hear;
    }

    void Hear(string raised) => isOver |= raised == end;
}

/// <summary>Lashes at the victim with the nearest arm, and hurts it at the first lash and then once a period. Without a victim the arms soon go.</summary>
public sealed class TentacleTrapAttack(TentacleTrap trap) : EnemyState(trap)
{
    public override bool isCanTransition => trap.victim != null;

    readonly AudioClip[] lashing = AudioClip.LoadTakes("effects/slime_crawl");
    double lastSeenAt, nextDamageAt;

    public override void Start()
    {
        lastSeenAt = Time.Now;
        nextDamageAt = double.PositiveInfinity;
        foreach (var it in trap.tentacles)
        {
            it.Play("Idle");
            it.Raised += Hear;
        }
    }

    public override void Update()
    {
        if (trap.victim is { } victim)
        {
            lastSeenAt = Time.Now;
            StartLoop(lashing);
            int side = (int)(AngleHelper.Vector2Angle(victim.Position - trap.Position) / 90) % 4; // anticlockwise from the upper right, as the arms
            trap.tentacles[side].Hit();
            if (Time.Now >= nextDamageAt) SetDamage(victim);
        }
        else
        {
            StopLoop();
            if (Time.Now > lastSeenAt + trap.deactivationTime) trap.Hide();
        }
    }

    public override void Finish()
    {
        StopLoop();
        foreach (var it in trap.tentacles) it.Raised -= Hear;
    }

    void Hear(string raised)
    {
        if (raised == "OnHitDamagePlayer" && double.IsPositiveInfinity(nextDamageAt) && trap.victim is { } victim) SetDamage(victim);
    }

    void SetDamage(Unit victim)
    {
        nextDamageAt = Time.Now + trap.damagePeriod;
        trap.Strike(victim);
        trap.sfx?.PlaySound(SoundClipType.Attack);
    }
}
