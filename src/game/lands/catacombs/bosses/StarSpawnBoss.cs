namespace LanternsBelow;

/// <summary>The Ten O'Clock Appointment, a boss. He is invisible until a gate opens, then stands still, and attacks when his entrance is over.</summary>
public sealed class StarSpawnBoss : StarSpawn
{
    static readonly Colour Light = new(0.5f, 1.3f, 0.8f);

    public static new readonly Template Template = new("Enemies/TenOClockAppointment", it =>
    {
        it.AddBoss(new StarSpawnBoss
        {
            monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Alien,
            enemyBaseStats = new(health: 680, movementSpeed: 4.4f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 5.9f)], atkSpeed = 0.8f, atkRange = 1.6f },
            rangedParameters = Spit.Of(DamageType.Acid, damage: 3, speed: 0.8f, range: 24, angle: 180, nearest: 1.8f, flight: 14, spread: 10),
            hitAnimationChance = 5, specialAnimationChance = 15, jumpRange = 4, speedIncreaseDuringJump = 4, jumpChance = 50,
        }, new() { name = Texts.TenOClockAppointment, startHidden = true }, size: 1.7f);
        it.AddPhasesAtHealth(Light, 2 / 3f, 1 / 3f).speedPerPhase = 0.3f;
        it.AddChild("MovingLight", at: new(0, 1)).Add(new Lamp { Colour = Light, Radius = 5 });
    });

    StarSpawnBossInvisibleState invisible = null!;
    StarSpawnBossIdleState startIdle = null!;

    /// <summary>Makes him visible; he stands still and does not attack yet.</summary>
    public void SetStartIdleState() => ChangeState(startIdle);

    /// <summary>Lets him attack.</summary>
    public void SetIdleState() => ChangeState(idle);

    /// <summary>Starts the fight without the entrance. For tests.</summary>
    public void DebugActivate() => SetIdleState();

    protected override void InitStates()
    {
        base.InitStates();
        endGame!.links.Clear(); // so that he may attack a revived hero at once, and need not rest first
        endGame.AddLinks(rage, ranged, jump, melee, idle, chase);
        invisible = new(this);
        startIdle = new(this);
        ChangeState(invisible);
        Get<BossPhases>()!.OnPhase += _ => meleeParams.atkSpeed += 0.1f;
    }

    /// <summary>Lets his entrance go on where it was when the hero comes back.</summary>
    protected override void SwitchedOff()
    {
        restState = currentState == invisible || currentState == startIdle ? currentState : idle;
        base.SwitchedOff();
    }
}

/// <summary>Cannot be seen or hit, since the gate has not opened yet.</summary>
public sealed class StarSpawnBossInvisibleState(StarSpawnBoss boss) : EnemyState(boss)
{
    public override void Start() => SetVisibleAndHittable(false);
    public override void Finish() => SetVisibleAndHittable(true);

    void SetVisibleAndHittable(bool isThere)
    {
        enemy.SetVisibleAndHittable(isThere);
        enemy.Object.Find("MovingLight")!.Active = isThere;
    }
}

/// <summary>Stands still until the entrance is over.</summary>
public sealed class StarSpawnBossIdleState(StarSpawnBoss boss) : EnemyState(boss)
{
    public override void Start()
    {
        enemy.anim.SetBool("Idle", true);
        StartLoop(SoundClipType.Idle);
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Idle", false);
        StopLoop();
    }
}
