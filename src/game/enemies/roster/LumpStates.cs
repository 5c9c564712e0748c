namespace LanternsBelow;

/// <summary>The base of states whose clip begins after a short delay.</summary>
public abstract class DelayedAct(UnitEnemy enemy, string animName, string endAt) : EnemyAct(enemy, animName, endAt)
{
    const float MaxDelay = 0.25f; // seconds, unless a state has its own delay

    float delayTime; // seconds left until the clip begins; below 0 once it has begun

    /// <summary>Seconds until the clip begins: a random time, so that not all lumps move at once.</summary>
    protected virtual float Delay => Rng.Real(0, MaxDelay);

    public override void Start()
    {
        isActive = true;
        delayTime = Delay;
    }

    public override void Update()
    {
        bool wasWaiting = delayTime >= 0;
        delayTime -= Time.Delta;
        if (wasWaiting && delayTime < 0) Begin();
        if (!isActive) ChangeStateIfPossible();
    }

    /// <summary>Begins the clip.</summary>
    protected virtual void Begin() => base.Start();
}

/// <summary>The lump sinks into the enemy that it grows on, and stays there.</summary>
public sealed class LumpHidden(NewLump lump) : DelayedAct(lump, "Hide", "OnHideEnd")
{
    protected override void End()
    {
        base.End();
        enemy.spriteRenderer.Enabled = false;
    }
}

/// <summary>Comes out again.</summary>
public sealed class LumpRespawn(NewLump lump) : DelayedAct(lump, "Respawn", "OnRespawnEnd")
{
    protected override void Begin()
    {
        base.Begin();
        enemy.spriteRenderer.Enabled = true;
        enemy.damageReciever.Enabled = lump.isExposed;
    }
}

/// <summary>Lies there, and pulses.</summary>
public sealed class LumpIdle(NewLump lump) : EnemyAct(lump, "Idle", "OnIdleEnd")
{
    public override bool isCanTransition => true;
}

/// <summary>Shoots. Only the enemy that it grows on leads here.</summary>
public sealed class LumpAttack(NewLump lump) : EnemyAct(lump, "Attack", endAt: "OnAttackEnd", actAt: "AttackTrigger")
{
    protected override bool IsOver => !isActive || !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.FlipToAttackDirection();
    }

    protected override void Act() => enemy.rangedWeapon.PreciseShot(enemy.GetShootPosition());
}

/// <summary>Shakes when it is hit.</summary>
public sealed class LumpHit(NewLump lump) : CommonHit(lump);

/// <summary>Bursts, and leaves nothing. If it grows again its clips are twice as fast.</summary>
public sealed class LumpDeath(NewLump lump) : SlimeDeath(lump, endEvent: "OnDeathEnd")
{
    public override void Start()
    {
        base.Start();
        enemy.usualPace = enemy.anim.Speed = 2;
    }

    public override void OnDeathEnd()
    {
        enemy.spriteRenderer.Enabled = false;
        enemy.diedCompletely = true;
    }
}
