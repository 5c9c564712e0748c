namespace LanternsBelow;

/// <summary>Lies under water, and cannot be seen or hit.</summary>
public sealed class ShoggothBossDisabled(BossShoggoth boss) : EnemyState(boss)
{
    public override void Start() => SetVisibleAndHittable(false);
    public override void Finish() => SetVisibleAndHittable(true);

    void SetVisibleAndHittable(bool isThere)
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

/// <summary>Crawls to where the hero was when the clip began.</summary>
public sealed class ShoggothBossChase(BossShoggoth boss) : EnemyAct(boss, "Idle", "OnIdleEnd")
{
    public override bool isCanTransition => enemy.IsPlayerSeen();
    protected override bool IsOver => !isActive && enemy.IsPlayerSeen(); // otherwise it waits here until it sees the hero again

    public override void Start()
    {
        base.Start();
        enemy.agent!.SetDestination(Player!.Center);
        StartLoop(SoundClipType.Chase);
    }

    protected override void End() => isActive = false;

    public override void Finish()
    {
        base.Finish();
        StopLoop();
    }
}

/// <summary>Sinks, and follows the hero under water, faster than he runs. Where it has reached him the water boils, and it comes up.</summary>
public sealed class ShoggothBossDive(BossShoggoth boss) : EnemyState(boss)
{
    const float Haste = 4.2f; // tiles a second more than usual
    const float LongestHunt = 2.8f; // seconds
    const float Near = 0.7f; // tiles
    const float BoilingTime = 0.6f; // seconds

    // times as fast as usual
    const float BoilingSpeed = 0.7f;
    const float SinkingSpeed = 1.5f;
    const float RisingSpeed = 1.4f;

    enum Part { Sinking, Hunting, Boiling, Rising, Over }

    Part part;
    float time;

    public override (string Parameter, string[] Events)[] WaitsFor => [("Death", ["OnDeathEnd"]), ("Spawn", ["OnSpawnEnd"])];
    public override bool isCanTransition => boss.isTimeToDive && boss.IsPlayerSeen();

    public override void Start()
    {
        Go(Part.Sinking);
        boss.agent!.Stop();
        boss.GoUnder();
        boss.anim.Speed = SinkingSpeed;
        boss.anim.SetTrigger("Death"); // it sinks as if it died, and later rises as at its entrance
        boss.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, Haste);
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

    /// <summary>Puts everything back, also when the hero or the room has ended the dive.</summary>
    public override void Finish()
    {
        boss.agent!.Stop();
        boss.unitStatsManager.AddStatValue(UnitStat.MovementSpeed, -Haste);
        boss.anim.Speed = 1;
        boss.anim.SetBool("Death", false);
        boss.spriteRenderer.SortingLayer = Sorting.Player;
        boss.ComeUp();
    }

    void Go(Part next)
    {
        part = next;
        time = 0;
    }

    void Hunt()
    {
        if (Player is { isDead: false } hero && time < LongestHunt && Vector2.Distance(hero.Position, boss.Position) > Near)
        {
            boss.agent!.SetDestination(hero.Center);
            if (boss.agent.RemainingDistance > Near) return; // it has not yet come as near as the things in the room allow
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
}

/// <summary>First its tentacles and the parts on its body die, then, after some seconds, the body.</summary>
public sealed class ShoggothBossDeath(BossShoggoth boss) : EnemyState(boss)
{
    const float ThroesSpeed = 3; // times as fast as usual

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

    IEnumerator<Wait> Collapse()
    {
        boss.anim.Speed = ThroesSpeed;
        float left = boss.bodyDeathDelay;
        while (left > 0)
        {
            float pause = 0.05f + 0.12f * left; // shorter and shorter
            left -= pause;
            for (int i = 0; i < 3; i++) Blast.Show(HitEffects.Ooze, boss.Position + new Vector2(ShowDice.Real(-2.2f, 2.2f), ShowDice.Real(0.3f, 2.8f)));
            CameraManager.Instance?.Shake(force: 1, time: 0.04f);
            yield return Wait.Seconds(pause);
        }
        for (int i = -2; i <= 2; i++) Blast.Show(HitEffects.Ooze, boss.Position + new Vector2(i, 1.4f - 0.3f * i * i));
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
}
