namespace LanternsBelow;

/// <summary>Runs about while it does not see the hero.</summary>
public sealed class ParasiteStray(Parasite parasite) : EnemyState(parasite)
{
    readonly EnemyWalk walk = new(parasite);

    public override bool isCanTransition => !enemy.IsPlayerSeen();

    public override void Start()
    {
        parasite.DetachFromPlayer();
        enemy.anim.SetBool("Move", true);
        walk.Wander();
    }

    public override void Update()
    {
        enemy.FlipToMovement();
        if (enemy.IsPlayerSeen()) ChangeStateIfPossible();
        else if (walk.IsOver()) walk.Wander();
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Move", false);
        enemy.agent!.Stop();
    }
}

/// <summary>Runs after the hero, until it can leap or bite.</summary>
public sealed class ParasiteChase(Parasite parasite) : MeleeChase(parasite)
{
    public override bool isCanTransition => enemy.IsPlayerSeen() && !enemy.IsPlayerInMeleeRange() && !parasite.IsLeapPossible();

    public override void Update()
    {
        if (isMoving)
        {
            if (!TryRun()) return;
            if (enemy.IsPlayerSeen() && !HasArrived && !parasite.IsLeapPossible()) return;
            Halt();
        }
        ChangeStateIfPossible();
    }
}

/// <summary>Bites from the ground, when there is no place left on the hero.</summary>
public sealed class ParasiteMelee(Parasite parasite) : CommonMeleeAttack(parasite)
{
    public override bool isCanTransition => base.isCanTransition && !parasite.IsLeapPossible();
    protected override bool IsOver => base.IsOver || !enemy.IsPlayerInMeleeRange() || parasite.IsLeapPossible();
    protected override bool IsMissHeard => false;
}

/// <summary>Flies through the air in an arc, to a place that may move meanwhile.</summary>
public sealed class ParasiteFlight(Parasite parasite)
{
    Vector2 start;
    float time; // seconds since it left the ground, or the hero

    public void Begin()
    {
        start = parasite.Position;
        time = 0;
        parasite.anim.Speed = 1 / parasite.jumpDuration;
    }

    /// <summary>Moves it on for one frame.</summary>
    public void Move(Vector2 end)
    {
        time += Time.Delta;
        float part = Math.Min(1, time / parasite.jumpDuration); // of its way
        parasite.Position = AnimHelper.ParabolicLerp(start, end, parasite.jumpParabolaHeight, part);
    }
}

/// <summary>Leaps at a free place on the hero. It misses if he dies, rolls, or shakes it off.</summary>
public sealed class ParasiteJump(Parasite parasite) : EnemyAct(parasite, "Jump", "OnJumpEnd")
{
    readonly ParasiteFlight flight = new(parasite);

    public override bool isCanTransition => enemy.IsPlayerSeen() && parasite.IsLeapPossible();

    public override void Start()
    {
        if (Player!.GetFreeParasiteSlot() is not { } slot)
        {
            parasite.SetChaseState();
            return;
        }
        parasite.DetachFromPlayer();
        parasite.TakeOff(slot);
        base.Start();
        flight.Begin();
        Player!.OnDie += Miss;
        Player.OnRollBegin += Miss;
        Player.OnShakeOff += Miss;
        enemy.PlayAttackSound();
    }

    public override void Update()
    {
        if (parasite.slot.Exists()) flight.Move(parasite.slot.Position);
    }

    protected override void End()
    {
        parasite.ClingToPlayer();
        ChangeStateIfPossible();
    }

    void Miss()
    {
        parasite.ComeDown();
        ChangeStateIfPossible();
    }

    public override void Finish()
    {
        base.Finish();
        if (Player is { } player)
        {
            player.OnDie -= Miss;
            player.OnRollBegin -= Miss;
            player.OnShakeOff -= Miss;
        }
        if (!parasite.clingsToPlayer) parasite.ComeDown();
    }
}

/// <summary>Bites at once, and again and again, until the hero does or suffers something that makes it let go.</summary>
public class ParasiteCling(Parasite parasite) : EnemyState(parasite)
{
    /// <summary>Effects on the hero that make it let go.</summary>
    const EffectVisualType Unbearable = EffectVisualType.Acid | EffectVisualType.Fire | EffectVisualType.Electrical | EffectVisualType.Teleport;

    UnitPlayer? host; // the hero to whom it clings
    double lastDamageTime; // when it last bit
    bool soundPlayedOnce; // only its first bite is heard

    public override bool isCanTransition => parasite.clingsToPlayer;

    public override void Start()
    {
        enemy.anim.Speed = 1;
        enemy.anim.SetBool("Cling", true);
        host = Player!;
        host.OnRollBegin += Hide;
        host.OnDie += Hide;
        host.OnRollEnd += Show;
        host.OnResurrect += OnPlayerResurrect;
        host.effectsManager.OnAddSpecialEffect += OnEffectOnPlayer;
        host.effectsManager.OnSimpleEffect += OnEffectOnPlayer;
        SetDamageToPlayer();
    }

    public override void Update()
    {
        bool isTimeToBite = Time.Now >= lastDamageTime + 1 / parasite.parasiteAttackParams.AtkSpeed;
        if (host!.isKillsParasites) enemy.Die();
        else if (!host.isDead && isTimeToBite) SetDamageToPlayer();
    }

    void SetDamageToPlayer()
    {
        lastDamageTime = Time.Now;
        enemy.meleeWeapon.AttackUnit(host!, parasite.parasiteAttackParams);
        if (!soundPlayedOnce) enemy.PlayAttackSound();
        soundPlayedOnce = true;
    }

    void Hide() => enemy.spriteRenderer.Enabled = false;
    void Show() => enemy.spriteRenderer.Enabled = true;
    void OnPlayerResurrect(Action callback) => parasite.Kill();

    void OnEffectOnPlayer(ISpecialEffect effect)
    {
        if ((effect.GetEffectVisualType() & Unbearable) != 0) parasite.Kill();
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Cling", false);
        Show();
        host!.OnRollBegin -= Hide;
        host.OnDie -= Hide;
        host.OnRollEnd -= Show;
        host.OnResurrect -= OnPlayerResurrect;
        host.effectsManager.OnAddSpecialEffect -= OnEffectOnPlayer;
        host.effectsManager.OnSimpleEffect -= OnEffectOnPlayer;
    }
}

/// <summary>Infects the hero as soon as it clings.</summary>
public sealed class SlugParasiteCling(SlugParasite parasite) : ParasiteCling(parasite)
{
    public override void Start()
    {
        Player!.effectsManager.SetEffect(GlobalEffectsFactory.GetGlobalEffect(parasite.globalEffect));
        base.Start();
    }
}

/// <summary>Runs off for a while, after a leap that missed.</summary>
public sealed class ParasiteEscape(Parasite parasite) : EnemyState(parasite)
{
    float time; // seconds for which it has run

    public override bool isCanTransition => !parasite.clingsToPlayer;

    public override void Start()
    {
        time = 0;
        enemy.anim.Speed = 1;
        enemy.anim.SetBool("Move", true);
        enemy.agent!.SetDestination(enemy.room.GetRandomPoint(Player?.Center ?? enemy.Position, Direction2.None, minDistance: 1));
    }

    public override void Update()
    {
        enemy.FlipToMovement();
        time += Time.Delta;
        if (time > parasite.escapeTime) ChangeStateIfPossible();
    }

    public override void Finish() => enemy.anim.SetBool("Move", false);
}

/// <summary>Falls off the hero, and dies.</summary>
public sealed class ParasiteDetach(Parasite parasite) : EnemyAct(parasite, "Detach", "OnDetachEnd")
{
    const float MinDetachDistance = 1, MaxDetachDistance = 1.5f; // tiles from the hero at which it lands

    readonly ParasiteFlight flight = new(parasite);
    Vector2 endPos; // where it lands

    public override void Start()
    {
        var side = parasite.slot.Exists() ? parasite.slot.flippedDir : Direction2.None;
        parasite.DetachFromPlayer();
        enemy.damageReciever.Enabled = enemy.obstacleCollider!.Enabled = false;
        base.Start();
        flight.Begin();
        endPos = enemy.room.GetRandomPoint(enemy.Position, side, MinDetachDistance, MaxDetachDistance);
    }

    public override void Update() => flight.Move(endPos);

    protected override void End() => ChangeStateIfPossible();
}

/// <summary>The death of a parasite. It also follows <see cref="ParasiteDetach"/>.</summary>
public sealed class ParasiteDeath(Parasite parasite) : CommonDeath(parasite)
{
    public override bool isCanTransition => true;
}

/// <summary>Stands about until the hero lives again.</summary>
public sealed class ParasiteIdleStand(Parasite parasite) : EnemyState(parasite)
{
    public override void Start() => enemy.anim.SetBool("Idle", true);
    public override void Finish() => enemy.anim.SetBool("Idle", false);

    public override void Update()
    {
        if (Player is { isDead: false }) ChangeStateIfPossible();
    }
}

/// <summary>Flies through the air, moved by another object.</summary>
public sealed class ParasiteThrown(Parasite parasite, float duration) : EnemyState(parasite)
{
    float time; // seconds for which it has flown

    public override void Start()
    {
        enemy.anim.Speed = 1 / Math.Max(duration, 0.01f);
        enemy.anim.SetBool("Throw", true);
        enemy.shadow!.Enabled = false;
    }

    public override void Update()
    {
        time += Time.Delta;
        if (time >= duration) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Throw", false);
        enemy.anim.Speed = 1;
        enemy.shadow!.Enabled = true;
    }
}
