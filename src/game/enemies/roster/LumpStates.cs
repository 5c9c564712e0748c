namespace LanternsBelow;

/// <summary>The base of sinking and rising. It waits for a random moment first, so that not all lumps move at once.</summary>
public abstract class LumpDelay(NewLump lump, string animName, string end) : EnemyAct(lump, animName, end)
{
    const float MaxDelay = 0.25f; // seconds

    readonly string animName = animName;
    float delayTime;

    public override void Start()
    {
        isActive = true;
        delayTime = Rng.Real(0, MaxDelay);
    }

    public override void Update()
    {
        bool wasWaiting = delayTime >= 0;
        delayTime -= Time.Delta;
        if (wasWaiting && delayTime < 0) Begin();
        if (!isActive) ChangeStateIfPossible();
    }

    protected virtual void Begin() => enemy.anim.SetBool(animName, true);
}

/// <summary>Sinks into its owner, and stays there.</summary>
public sealed class LumpHidden(NewLump lump) : LumpDelay(lump, "Hide", "OnHideEnd")
{
    protected override void End()
    {
        enemy.spriteRenderer.Enabled = false;
        enemy.anim.SetBool("Hide", false);
    }
}

/// <summary>Comes out again.</summary>
public sealed class LumpRespawn(NewLump lump) : LumpDelay(lump, "Respawn", "OnRespawnEnd")
{
    readonly NewLump lump = lump;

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

/// <summary>Shoots when its owner says so.</summary>
public sealed class LumpAttack(NewLump lump) : EnemyAct(lump, "Attack", "OnAttackEnd", "AttackTrigger")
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
public sealed class LumpHit(NewLump lump) : EnemyAct(lump, "Hit", "OnHitEnd")
{
    public override bool isCanTransition => true;

    public override void Start()
    {
        base.Start();
        enemy.sfx?.PlaySound(SoundClipType.Hit);
    }
}

/// <summary>Bursts, and leaves nothing. If it grows again its clips are twice as fast.</summary>
public sealed class LumpDeath(NewLump lump) : SlimeDeath(lump, "OnDeathEnd")
{
    public override void Start()
    {
        base.Start();
        enemy.usualPace = 2;
        enemy.anim.Speed = enemy.usualPace;
    }

    public override void OnDeathEnd()
    {
        enemy.spriteRenderer.Enabled = false;
        enemy.diedCompletely = true;
    }
}
