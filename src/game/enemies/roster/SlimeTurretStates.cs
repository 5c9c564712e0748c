namespace LanternsBelow;

/// <summary>The mound lies under the floor, until it sees the hero.</summary>
public sealed class SlimeTurretHidden(SlimeTurret turret) : EnemyState(turret)
{
    public override bool isBelow => true;
    public override bool isCanTransition => true;

    public override void Start()
    {
        enemy.anim.SetBool("Attack", false);
        enemy.SetVisibleAndHittable(false);
        foreach (var it in turret.lumps) it.Hide();
    }

    public override void Update()
    {
        enemy.ExtendSight();
        ChangeStateIfPossible();
    }

    public override void Finish() => enemy.SetVisibleAndHittable(true);
}

/// <summary>Comes up. Its lumps come up at the end, even if a hit has interrupted it.</summary>
public sealed class SlimeTurretRespawn(SlimeTurret turret) : EnemyAct(turret, "Respawn", "OnSpawnEnd")
{
    public override bool isCanTransition => enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.SetVisibleAndHittable(true);
        enemy.sfx?.PlaySound(SoundClipType.Special);
    }

    public override void Finish()
    {
        base.Finish();
        foreach (var it in turret.lumps) it.Respawn();
    }
}

/// <summary>Waits until a lump can shoot.</summary>
public sealed class SlimeTurretIdle(SlimeTurret turret) : EnemyState(turret)
{
    public override bool isCanTransition => enemy.IsPlayerSeen();
    public override void Start() => enemy.anim.SetBool("Attack", true); // it stays set until the mound sinks, or the clip would begin anew with each shot
    public override void Update() => ChangeStateIfPossible();
}

/// <summary>Makes one lump shoot. Usually another state follows at once, and leads back here for the next shot.</summary>
/// <param name="atkSpeed">shots a second while no other state can follow</param>
public sealed class SlimeTurretAttack(SlimeTurret turret, float atkSpeed) : EnemyState(turret)
{
    readonly float singleShotTime = 1 / atkSpeed; // seconds from one shot to the next
    float currentTime; // seconds of these that are over
    bool isCanAttack = true; // false after a shot, until that time has passed or another state follows

    public override bool isCanTransition => isCanAttack && enemy.IsPlayerSeen() && enemy.CanHitPlayer();

    public override void Start()
    {
        enemy.anim.SetBool("Attack", true);
        turret.lumps.Shuffle();
        isCanAttack = !turret.TellOne(it => it.Attack());
    }

    public override void Update()
    {
        ChangeStateIfPossible();
        currentTime += Time.Delta;
        if (currentTime <= singleShotTime) return;
        currentTime -= singleShotTime;
        isCanAttack = true;
    }

    public override void Finish() => isCanAttack = true;
}

/// <summary>Sinks, a moment after its lumps.</summary>
public sealed class SlimeTurretHide(SlimeTurret turret) : DelayedAct(turret, "Hide", "OnHideEnd")
{
    const float HideDelayTime = 0.55f; // seconds after which it follows its lumps

    public override bool isCanTransition => !enemy.IsPlayerSeen();
    protected override float Delay => HideDelayTime;

    public override void Start()
    {
        base.Start();
        foreach (var it in turret.lumps) it.Hide();
    }

    protected override void End()
    {
        base.End();
        enemy.SetVisibleAndHittable(false);
    }

    public override void Finish()
    {
        base.Finish();
        enemy.SetVisibleAndHittable(true);
    }
}

/// <summary>The lumps die one after the other, and last of all the mound.</summary>
public sealed class SlimeTurretDeath(SlimeTurret turret) : SlimeDeath(turret)
{
    bool dieAnimationStarted; // that of the mound

    public override void Start()
    {
        base.Start();
        foreach (var it in turret.lumps) it.ChangeToIdle();
    }

    /// <summary>Called at the start: the mound still stands upright while its lumps die.</summary>
    protected override void PlayClip() => enemy.anim.SetBool("Attack", true);

    public override void Update()
    {
        if (dieAnimationStarted) return;
        if (turret.lumps.Find(it => !it.IsDeadAndDeathAnimationComplete()) is { } next)
        {
            next.Kill(); // if it is not dying already
            return;
        }
        dieAnimationStarted = true;
        base.PlayClip();
    }
}
