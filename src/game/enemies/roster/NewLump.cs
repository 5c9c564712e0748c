namespace LanternsBelow;

/// <summary>A lump that grows on a larger enemy, its owner, such as <see cref="SlimeTurret"/>. The owner tells it what to do.</summary>
public sealed class NewLump : UnitEnemy
{
    public static readonly Template Template = new("Enemies/NewLump", it =>
    {
        it.AddEnemy(new NewLump
        {
            monsterRole = EnemyRole.Child, monsterType = EnemyType.Turret, monsterRace = EnemyRace.Slime,
            enemyBaseStats = new(health: 10, movementSpeed: 0, sight: 20),
            rangedParameters = Spit.Of(DamageType.Acid, damage: 3, speed: 0.5f, range: 12, angle: 90, nearest: 1, shot: Bullets.Lump),
        }, size: 0.6f);
        it.Remove(it.Get<CircleCollider>()!); // its owner is the obstacle
    });

    /// <summary>Whether it can be hit. Otherwise shots hit its owner.</summary>
    public bool isExposed = true;

    UnitState idle = null!, attack = null!, respawn = null!, hidden = null!;

    protected override void InitStates()
    {
        obstacleCollider = null;
        hidden = new LumpHidden(this);
        attack = new LumpAttack(this);
        hit = new LumpHit(this);
        idle = new LumpIdle(this);
        respawn = new LumpRespawn(this);
        death = new LumpDeath(this);
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, attack);
        attack.AddLinks(idle, attack);
        respawn.AddLinks(idle);
        hit.AddLinks(idle, attack);
        hidden.AddLinks(respawn);
        SetVisibleAndHittable(false);
        Begin(hidden);
        restState = null; // its owner decides that when the room is entered again
    }

    /// <summary>Shows a hit, without a flinch: its owner decides that. Without a sign the player would not know that he can shoot it off.</summary>
    public override void DisplayDamage()
    {
        if (!isDead) VisualizeHit();
    }

    // What its owner tells it. The answer is false if it cannot do so now
    public bool Attack() => ChangeIf(currentState == idle, attack);
    public bool Kill() => ChangeIf(!isDead, death!);
    public bool Hit() => ChangeIf(!isDead && spriteRenderer.Enabled && currentState != hit, hit!);
    public void ChangeToIdle() => ChangeIf(!isDead, idle);

    /// <summary>Lets it come out again with full health, also after its death. False if it is out already.</summary>
    public bool Respawn()
    {
        bool isAway = isDead || currentState == hidden;
        if (!isAway) return false;
        unitStatsManager.RestoreHealth();
        diedCompletely = false;
        ChangeState(respawn);
        return true;
    }

    /// <summary>Lets it sink into its owner. A lump whose states are not made yet begins there anyway.</summary>
    public void Hide() => ChangeIf(currentState != null && !isDead, hidden);

    public bool IsDeadAndDeathAnimationComplete() => isDead && !spriteRenderer.Enabled; // the end of that clip hides it

    /// <summary>Enters a state if that is allowed, and returns whether it was.</summary>
    bool ChangeIf(bool isAllowed, UnitState state)
    {
        if (isAllowed) ChangeState(state);
        return isAllowed;
    }
}
