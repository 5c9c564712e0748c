namespace LanternsBelow;

/// <summary>Lies under the floor until it sees the hero for the first time.</summary>
public sealed class SlimeAwaitSpawn(UnitEnemy enemy) : EnemyState(enemy)
{
    public override bool isBelow => true;

    public override void Start() => enemy.SetVisibleAndHittable(false);

    public override void Update()
    {
        enemy.ExtendSight();
        ChangeStateIfPossible();
    }

    public override void Finish() => enemy.spriteRenderer.Enabled = enemy.shadow!.Enabled = true;
}

/// <summary>Sinks into the floor, and lies there until it sees the hero. After a while it comes up to look for him.</summary>
/// <param name="spawnState">null if it only comes up when it sees him</param>
public sealed class SlimeHidden(UnitEnemy enemy, UnitState? spawnState, float maxHideTime) : EnemyState(enemy)
{
    float hideTime; // seconds for which it has lain there
    bool isAnimActive; // while it sinks

    public override ClipEvents[] WaitsFor => [("Hide", ["OnHideEnd"])];
    public override bool isCanTransition => !enemy.IsPlayerSeen();
    public override bool isBelow => !isAnimActive;

    public override void Start()
    {
        isAnimActive = true;
        hideTime = 0;
        enemy.shadow!.Enabled = false;
        enemy.body!.Velocity = default;
        enemy.body.IsKinematic = true;
        enemy.anim.SetBool("Hide", true);
    }

    public override void Update()
    {
        enemy.ExtendSight();
        if (isAnimActive) return;
        hideTime += Time.Delta;
        if (enemy.IsPlayerSeen()) ChangeStateIfPossible();
        else if (hideTime >= maxHideTime && spawnState != null) enemy.ChangeState(spawnState);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnHideEnd") return;
        isAnimActive = false;
        enemy.SetVisibleAndHittable(false);
    }

    public override void Finish()
    {
        enemy.anim.SetBool("Hide", false);
        enemy.spriteRenderer.Enabled = enemy.shadow!.Enabled = true;
        enemy.body!.IsKinematic = false;
    }
}

/// <summary>Comes out of the floor.</summary>
public sealed class SlimeRespawn(UnitEnemy enemy) : EnemyAct(enemy, "Respawn", "OnSpawnEnd")
{
    public override bool isCanTransition => enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.SetVisibleAndHittable(true);
        enemy.shadow!.Enabled = false;
        enemy.sfx?.PlaySound(SoundClipType.Special);
    }

    public override void Finish()
    {
        base.Finish();
        enemy.shadow!.Enabled = true;
    }
}

/// <summary>Creeps about while it does not see the hero. In a cut scene it stays where it is.</summary>
public sealed class SlimeStray(UnitEnemy enemy) : EnemyState(enemy)
{
    readonly EnemyWalk walk = new(enemy);

    public override bool isCanTransition => !enemy.IsPlayerSeen();

    public override void Start()
    {
        BeginRun();
        if (!enemy.isOnShow) walk.Wander();
    }

    public override void Update()
    {
        if (enemy.IsPlayerSeen()) ChangeStateIfPossible();
        else if (!enemy.isOnShow && walk.IsOver()) walk.Wander();
    }

    public override void Finish() => EndRun();
}

/// <summary>Follows the hero, more closely than other enemies do.</summary>
public sealed class SlimeMove(UnitEnemy enemy) : MeleeChase(enemy)
{
    const float SetDestinationDelay = 0.1f; // seconds after which it looks again where the hero is

    public override bool isCanTransition => enemy.IsPlayerSeen();

    protected override bool IsTimeToFollow() => walk.IsTimeToFollow(SetDestinationDelay, jitter: 0);

    public override void Update()
    {
        bool isThere = enemy.IsPlayerInMeleeRange();
        if (isThere) enemy.agent!.Stop(); // otherwise it would push other enemies away from the hero while they strike
        else if (!TryRun()) return;
        if (isThere || !enemy.IsPlayerSeen()) ChangeStateIfPossible();
    }
}

/// <summary>A blow. From then on a slime that has lain hidden sees no further than usual.</summary>
public sealed class SlimeAttack(UnitEnemy enemy) : CommonMeleeAttack(enemy, animName: "Attack")
{
    protected override bool IsOver => base.IsOver || !enemy.IsPlayerInMeleeRange();
    protected override bool IsMissHeard => false;

    public override void Start()
    {
        enemy.unitStatsManager.sightIncrWhenHidden = 0;
        base.Start();
    }
}

/// <summary>The death of a slime, which can be seen even if it was under the floor.</summary>
/// <param name="endEvent">the event at the end of its clip</param>
public class SlimeDeath(UnitEnemy enemy, string endEvent = "OnDieEnd") : CommonDeath(enemy)
{
    public override ClipEvents[] WaitsFor => [("Die", [endEvent])];

    public override void Start()
    {
        enemy.spriteRenderer.Enabled = true;
        enemy.obstacleCollider?.Enabled = false;
        base.Start();
    }

    public override void SetAnimEvent(string eventName) => base.SetAnimEvent(eventName == endEvent ? "OnDieEnd" : eventName);
}
