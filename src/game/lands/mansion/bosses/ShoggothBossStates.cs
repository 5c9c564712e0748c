namespace LanternsBelow;

/// <summary>Lies under water, and cannot be seen or hit.</summary>
public sealed class ShoggothBossDisabled(BossShoggoth boss) : EnemyState(boss)
{
    public override void Start() => Show(false);
    public override void Finish() => Show(true);

    void Show(bool isThere)
    {
        enemy.spriteRenderer.Enabled = enemy.shadow!.Enabled = enemy.damageReciever.Enabled = isThere;
        enemy.Object.Find("Glow")!.Active = isThere;
    }
}

/// <summary>Rises, and lets its tentacles and the parts on its body grow.</summary>
public sealed class ShoggothBossSpawn(BossShoggoth boss) : EnemyAct(boss, "Spawn", "OnSpawnEnd")
{
    public override void Start()
    {
        base.Start();
        boss.sfx?.PlaySound(SoundClipType.Special);
        CameraManager.Instance?.Shake(force: 1, time: 1);
    }

    public override void Finish()
    {
        base.Finish();
        boss.InitTentacles();
        boss.SpawnInitialBodyParts();
    }
}

/// <summary>Stands until the fight begins, or until it sees the hero again.</summary>
public sealed class ShoggothBossIdle(BossShoggoth boss) : EnemyState(boss)
{
    public override bool isCanTransition => true;

    public override void Start()
    {
        enemy.anim.SetBool("Idle", true);
        StartLoop(SoundClipType.Chase);
    }

    public override void Update() => ChangeStateIfPossible();

    public override void Finish()
    {
        enemy.anim.SetBool("Idle", false);
        StopLoop();
    }
}

/// <summary>Crawls to where the hero was when the clip began. At its end the chase begins anew, if the Shoggoth sees the hero then.</summary>
public sealed class ShoggothBossChase(BossShoggoth boss) : EnemyAct(boss, "Idle", "OnIdleEnd")
{
    public override bool isCanTransition => enemy.IsPlayerSeen();
    protected override bool IsOver => !isActive && enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.agent!.SetDestination(Player!.Center);
        StartLoop(SoundClipType.Chase);
    }

    protected override void End() => isActive = false; // and the clip plays on, since it may have to wait until it sees him

    public override void Finish()
    {
        base.Finish();
        StopLoop();
    }
}

/// <summary>Sinks, and follows the hero under water, faster than he runs. Where it has reached him the water boils, and it comes up.</summary>
public sealed class ShoggothBossDive(BossShoggoth boss) : EnemyState(boss)
{
    const float ExtraSpeed = 4.2f; // tiles a second more than usual, under water
    const float NearDistance = 0.7f; // tiles at which it has reached the hero
    const float LongestHunt = 2.8f, BoilingTime = 0.6f; // seconds
    const float SinkingSpeed = 1.5f, BoilingSpeed = 0.7f, RisingSpeed = 1.4f; // times as fast as usual

    enum Part { Sinking, Hunting, Boiling, Rising, Over }

    Part part;
    float time; // seconds since this part has begun

    public override (string Parameter, string[] Events)[] WaitsFor => [("Death", ["OnDeathEnd"]), ("Spawn", ["OnSpawnEnd"])];
    public override bool isCanTransition => boss.isTimeToDive && boss.IsPlayerSeen();

    public override void Start()
    {
        Go(Part.Sinking);
        boss.agent!.Stop();
        boss.GoUnder();
        boss.anim.Speed = SinkingSpeed;
        boss.anim.SetTrigger("Death"); // it sinks as if it died, and later rises as at its entrance
        boss.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, ExtraSpeed);
    }

    public override void Update()
    {
        time += Time.Delta;
        if (part == Part.Hunting) Hunt();
        else if (part == Part.Boiling && time > BoilingTime) Rise();
        else if (part == Part.Over) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (part == Part.Sinking && eventName == "OnDeathEnd")
        {
            Go(Part.Hunting);
            boss.spriteRenderer.SortingLayer = Sorting.EnemyBodies; // under water it is drawn below the hero
        }
        if (part == Part.Rising && eventName == "OnSpawnEnd") Go(Part.Over);
    }

    void Go(Part next)
    {
        part = next;
        time = 0;
    }

    void Hunt()
    {
        bool isOver = time >= LongestHunt || Player is not { isDead: false } || Vector2.Distance(Player.Position, boss.Position) <= NearDistance;
        if (!isOver)
        {
            boss.agent!.SetDestination(Player!.Center);
            if (boss.agent.RemainingDistance > NearDistance) return; // the things in the room still let it come nearer
        }
        boss.agent!.Stop();
        Go(Part.Boiling);
        boss.Boil(BoilingSpeed);
    }

    void Rise()
    {
        Go(Part.Rising);
        boss.spriteRenderer.SortingLayer = Sorting.Player;
        boss.anim.SetBool("Death", false);
        boss.anim.Speed = RisingSpeed;
        boss.anim.SetTrigger("Spawn");
    }

    /// <summary>Puts everything back, also when the hero or the room has ended the dive.</summary>
    public override void Finish()
    {
        boss.agent!.Stop();
        boss.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, -ExtraSpeed);
        boss.anim.Speed = 1;
        boss.anim.SetBool("Death", false);
        boss.spriteRenderer.SortingLayer = Sorting.Player;
        boss.ComeUp();
    }
}

/// <summary>First its tentacles and the parts on its body die. The body writhes for some seconds, and then sinks.</summary>
public sealed class ShoggothBossDeath(BossShoggoth boss) : EnemyState(boss)
{
    const float WrithingSpeed = 3; // times as fast as usual

    public override (string Parameter, string[] Events)[] WaitsFor => [("Death", ["OnDeathEnd"])];

    public override void Start()
    {
        boss.DestroyAllTentacles();
        boss.DestroyAllBodyParts();
        boss.damageReciever.Enabled = false;
        boss.agent!.Stop();
        boss.anim.SetBool("Idle", true);
        boss.sfx?.PlaySound(SoundClipType.Die);
        boss.StartRoutine(Collapse());
    }

    IEnumerator<Wait> Collapse()
    {
        boss.anim.Speed = WrithingSpeed;
        float left = boss.bodyDeathDelay;
        while (left > 0)
        {
            float pause = 0.05f + 0.12f * left; // shorter and shorter
            left -= pause;
            for (int i = 0; i < 3; i++) Blast.Show(HitEffects.Ooze, boss.Position + new Vector2(ShowDice.Real(-2.2f, 2.2f), ShowDice.Real(0.3f, 2.8f)));
            CameraManager.Instance?.Shake(force: 1, time: 0.04f);
            yield return Wait.Seconds(pause);
        }
        for (int i = -2; i <= 2; i++) Blast.Show(HitEffects.Ooze, boss.Position + new Vector2(i, 1.4f - 0.3f * i * i)); // in an arch, as wide as the body
        boss.anim.Speed = 1;
        boss.Object.Find("Glow")!.Active = false;
        boss.anim.SetTrigger("Death");
        CameraManager.Instance?.Shake(force: 1, time: 0.6f);
        SoundManager.PlayAt("effects/finger_fall", boss.Position);
        yield return Wait.Seconds(UnitEnemy.MaxDeathTime);
        if (boss.diedCompletely) yield break;
        Log.Warning($"Death animation didn't complete on {boss.Object.Name}");
        OnDeathEnd();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnDeathEnd") return;
        boss.lastAnimationFramePlayed = true;
        OnDeathEnd();
    }

    public override void OnDeathEnd()
    {
        boss.spriteOrder.Stop();
        boss.spriteRenderer.SortingLayer = Sorting.EnemyBodies;
        boss.spriteRenderer.Order = 10000; // above all other bodies
        boss.anim.Enabled = boss.agent!.Enabled = false;
        boss.obstacleCollider?.Enabled = false;
        boss.Position = PixelHelper.SnapToPixel(boss.Position);
        boss.Object.Find("Glow")!.Active = false;
        boss.diedCompletely = true;
    }
}
