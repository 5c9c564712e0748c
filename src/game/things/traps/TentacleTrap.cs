namespace LanternsBelow;

/// <summary>Four arms under the floor that strike when the hero is near. They cannot be killed: without health they hide for some seconds.</summary>
public sealed class TentacleTrap : UnitEnemy, ICloneSceneObject
{
    public const float Reach = 1.9f; // tiles

    public EffectContainer[] effects = [];
    public float damagePeriod = 1; // seconds from one wound to the next
    public float deactivationTime = 3; // seconds until the arms go when there is nobody
    public float timeLiveRecovery = 8; // seconds for which they hide without health
    public float holds; // seconds for which they hold an enemy; if not 0, they strike the nearest unit that walks on the floor, hero or enemy
    public TentacleTrapTentacle[] tentacles = []; // upper right, upper left, lower left, lower right
    public string sourceTemplateHash = "";

    UnitState hidden = null!, show = null!, attack = null!, hide = null!;
    double hidesUntil; // until then the arms stay down, since their health was gone
    UnitEnemy? held; // the enemy that the arms hold
    double heldUntil;
    bool isOff; // switched off by an event
    bool isHeroNear;
    bool isHeroNoticed; // whether he is near, and was visible and vulnerable when he came

    public string getTemplateHash => sourceTemplateHash;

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

    protected override void FirstFrame()
    {
        base.FirstFrame();
        if (ZoneManager.instance?.objectsStatus.GetStatus(this, isActive: true) == false) Deactivate();
    }

    public void Activate() => isOff = false;

    public void Deactivate()
    {
        isOff = true;
        if (isUp) Hide();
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
    void OnPlayerTrigerEnter() => isHeroNoticed = PlayerManager.instancePlayer is { isInvisible: false } && !Trap.IsPlayerInvulnerable();

    void OnPlayerTrigerExit() => isHeroNoticed = false;

    /// <summary>The unit that the arms strike at now.</summary>
    public Unit? victim
    {
        get
        {
            if (isOff || Time.Now < hidesUntil) return null;
            return Time.Now < heldUntil && held is { isDead: false } ? held : FindNearest();
        }
    }

    Unit? FindNearest()
    {
        Unit? nearest = isHeroNoticed ? PlayerManager.instancePlayer : null;
        if (holds == 0) return nearest; // these arms strike only at the hero
        float leastDistance = nearest == null ? Reach : Vector2.Distance(nearest.Position, Position);
        foreach (var enemy in room.enemyList)
        {
            bool isFlying = (enemy.monsterType & EnemyType.Flying) != 0;
            if (enemy.isDead || !enemy.damageReciever.Enabled || isFlying) continue;
            float distance = Vector2.Distance(enemy.Position, Position);
            if (distance >= leastDistance) continue;
            nearest = enemy;
            leastDistance = distance;
        }
        return nearest;
    }

    /// <summary>Hurts a unit. An enemy is also held, unless the arms hold one already.</summary>
    public void Strike(Unit unit)
    {
        unit.SetEffects(effects, this);
        if (unit is not UnitEnemy enemy || Time.Now < heldUntil) return;
        held = enemy;
        heldUntil = Time.Now + holds;
        enemy.Daze(holds);
    }

    public void Hide() => ChangeState(hide);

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

    /// <summary>Lets the arms hide until they have recovered.</summary>
    public override void Die()
    {
        hidesUntil = Time.Now + timeLiveRecovery;
        unitStatsManager.RestoreHealth();
        Hide();
    }
}
