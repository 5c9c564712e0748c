namespace LanternsBelow;

/// <summary>Leaps at the hero, clings to him, and bites until something makes it let go. Then it dies.</summary>
public class Parasite : UnitEnemy, IParasite
{
    public static readonly Template Template = new("Enemies/Parasite", it => it.AddEnemy(new Parasite
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Mutant,
        enemyBaseStats = new(health: 4, movementSpeed: 3.6f, sight: 10),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 1.3f)], atkSpeed = 1, atkRange = 0.8f },
        parasiteAttackParams = new() { allDamage = [new(DamageType.Physical, 0.5f)], atkSpeed = 0.6f, atkRange = 2.6f },
    }, size: 0.5f));

    const int OrderOnHero = 10; // drawn over the hero

    public EnemyMeleeParams parasiteAttackParams = new(); // its bite while it clings; the range is that of its leap
    public float jumpDuration = 0.33f; // seconds
    public float jumpParabolaHeight = 1; // tiles that its way rises in a leap
    public float escapeTime = 2; // seconds for which it runs away after a leap that missed

    public ParasiteSlot? slot; // its place on the hero, from the leap on
    public bool clingsToPlayer { get; private set; }

    UnitState stray = null!, chase = null!, jump = null!, detach = null!;

    public bool isJumping => currentState == jump;
    protected override IEnumerable<EnemyWeaponParams> Weapons => [meleeParams, rangedParameters, parasiteAttackParams];

    protected override void InitStates()
    {
        parasiteAttackParams.Initialize(this);
        stray = new ParasiteStray(this);
        chase = new ParasiteChase(this);
        jump = new ParasiteJump(this);
        detach = new ParasiteDetach(this);
        var melee = new ParasiteMelee(this);
        var cling = MakeCling();
        var escape = new ParasiteEscape(this);
        death = new ParasiteDeath(this);
        endGame = new ParasiteIdleStand(this);
        // the states that may follow each state, in the order in which they are tried
        stray.AddLinks(chase, jump, melee, stray);
        chase.AddLinks(chase, jump, melee, stray);
        melee.AddLinks(jump, melee, chase);
        jump.AddLinks(cling, escape);
        cling.AddLinks(escape);
        escape.AddLinks(chase, jump, melee, stray);
        detach.AddLinks(death);
        endGame.AddLinks(chase, jump, melee);
        restState = stray;
        Begin(chase);
    }

    protected virtual EnemyState MakeCling() => new ParasiteCling(this);

    public void SetChaseState() => ChangeState(chase);
    public void SetDetachState() => ChangeState(detach);

    /// <summary>Tells whether the hero is near enough, and has a place left to cling to.</summary>
    public bool IsLeapPossible() => IsInJumpRange() && CanJump();
    public bool IsInJumpRange() => GetDistanceToPlayer() <= parasiteAttackParams.AtkRange;
    public bool CanJump() => Player!.IsFreeParasiteSlot();

    /// <summary>Begins a leap: reserves a place on the hero, and takes the parasite off the ground.</summary>
    public void TakeOff(ParasiteSlot place)
    {
        slot = place;
        place.isOccupied = true;
        SetGrounded(false);
    }

    public void ClingToPlayer()
    {
        if (clingsToPlayer) return;
        if (!slot.Exists())
        {
            Log.Error("Parasite: No parasite slot on player selected to cling to");
            return;
        }
        SetGrounded(false);
        Object.SetParent(slot.Object);
        Object.LocalPosition = default;
        FlipSprite(slot.Flip);
        clingsToPlayer = true;
    }

    public void DetachFromPlayer()
    {
        if (!clingsToPlayer) return;
        clingsToPlayer = false;
        if (ZoneManager.instance?.actualRoom is { } roomOfHero && roomOfHero != room) // he has carried it into another room
        {
            room.RemoveEnemy(this);
            room = roomOfHero; // without AddEnemy, since it dies at once and must not lock the doors
        }
        Object.SetParent(room.enemiesContainer);
        ComeDown();
    }

    /// <summary>Frees its place on the hero, and puts it on the ground.</summary>
    public void ComeDown()
    {
        slot?.isOccupied = false;
        SetGrounded(true);
    }

    void SetGrounded(bool isGrounded)
    {
        agent!.Enabled = shadow!.Enabled = obstacleCollider!.Enabled = damageReciever.Enabled = isGrounded;
        body!.Velocity = default;
        body.IsKinematic = !isGrounded;
        Get<SpriteReflection>()?.Enabled = isGrounded;
        spriteOrder.sortingOrderTweak = isGrounded ? 0 : OrderOnHero;
        spriteOrder.UpdateOrder();
    }

    public void Kill()
    {
        if (clingsToPlayer) SetDetachState();
    }

    /// <summary>A parasite on the hero lets go first.</summary>
    public override void Die()
    {
        if (clingsToPlayer) SetDetachState();
        else base.Die();
    }

    /// <summary>A parasite on the dead hero stays there, and one that has just let go still dies.</summary>
    public override void EndGame()
    {
        if (!clingsToPlayer && currentState != detach) base.EndGame();
    }

    protected override void SwitchedOff()
    {
        if (currentState == detach) Die(); // one that has let go is gone when the hero comes back
        restState = clingsToPlayer ? null : stray; // a parasite on the hero leaves the room with him
        base.SwitchedOff();
    }

    /// <summary>Shows it flying for so many seconds. The caller moves it meanwhile.</summary>
    public void Throw(float duration)
    {
        var thrown = new ParasiteThrown(this, duration);
        thrown.AddLinks([.. stray.links]);
        ChangeState(thrown);
    }
}

/// <summary>A parasite that infects the hero with a lasting effect.</summary>
public sealed class SlugParasite : Parasite
{
    public static new readonly Template Template = new("Enemies/SlugParasite", it => it.AddEnemy(new SlugParasite
    {
        monsterType = EnemyType.Melee, monsterRace = EnemyRace.Mutant,
        enemyBaseStats = new(health: 6, movementSpeed: 3, sight: 10),
        meleeParams = new() { allDamage = [new(DamageType.Physical, 1.3f)], atkSpeed = 1, atkRange = 0.8f },
        parasiteAttackParams = new() { allDamage = [new(DamageType.Physical, 0.6f)], atkSpeed = 0.5f, atkRange = 2.4f },
    }, size: 0.5f));

    public GlobalEffectsContainer globalEffect = GlobalBundles.Get(GlobalEffectName.Parasite);

    protected override EnemyState MakeCling() => new SlugParasiteCling(this);
}
