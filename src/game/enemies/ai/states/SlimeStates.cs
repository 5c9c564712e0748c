namespace LanternsBelow;

/// <summary>What slimes do under the floor. There nobody sees or touches them.</summary>
public abstract class SlimeUnderground(UnitEnemy enemy) : EnemyState(enemy)
{
    protected void Vanish()
    {
        enemy.spriteRenderer.Enabled = enemy.shadow!.Enabled = enemy.damageReciever.Enabled = false;
        enemy.obstacleCollider?.Enabled = false;
    }
}

/// <summary>Waits for somebody to come by.</summary>
public sealed class SlimeAwaitSpawn(UnitEnemy enemy) : SlimeUnderground(enemy)
{
    public override bool isBelow => true;

    public override void Start() => Vanish();

    public override void Update()
    {
        enemy.LookFurther();
        ChangeStateIfPossible();
    }

    public override void Finish() => enemy.spriteRenderer.Enabled = enemy.shadow!.Enabled = true;
}

/// <summary>Sinks and lies there until it sees the hero; after a while it comes up to look for him.</summary>
/// <param name="spawnState">none for one that has lost interest</param>
public sealed class SlimeHidden(UnitEnemy enemy, UnitState? spawnState, float maxHideTime) : SlimeUnderground(enemy)
{
    float hideTime;
    bool isAnimActive;

    public override (string Parameter, string[] Events)[] WaitsFor => [("Hide", ["OnHideEnd"])];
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
        enemy.LookFurther();
        if (isAnimActive) return;
        hideTime += Time.Delta;
        if (enemy.IsPlayerSeen()) ChangeStateIfPossible();
        else if (hideTime >= maxHideTime && spawnState != null) enemy.ChangeState(spawnState);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnHideEnd") return;
        isAnimActive = false;
        Vanish();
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
        enemy.shadow!.Enabled = false;
        enemy.spriteRenderer.Enabled = enemy.damageReciever.Enabled = true;
        enemy.obstacleCollider?.Enabled = true;
        enemy.sfx?.PlaySound(SoundClipType.Special);
    }

    public override void Finish()
    {
        base.Finish();
        enemy.shadow!.Enabled = true;
    }
}

/// <summary>Creeps about while it sees nobody.</summary>
public sealed class SlimeStray(UnitEnemy enemy) : EnemyState(enemy)
{
    const float RemainingPathTreshold = 0.15f;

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
        else if (!enemy.isOnShow && (walk.IsArrived(RemainingPathTreshold) || walk.IsStuck())) walk.Wander();
    }

    public override void Finish() => EndRun();
}

/// <summary>Keeps close on the hero's heels, until it has lost him.</summary>
public sealed class SlimeMove(UnitEnemy enemy) : MeleeChase(enemy)
{
    const float SetDestinationDelay = 0.1f;

    public override bool isCanTransition => enemy.IsPlayerSeen();

    protected override bool IsTimeToFollow() => walk.IsTimeToFollow(SetDestinationDelay, jitter: 0);

    public override void Update()
    {
        bool isThere = enemy.IsPlayerInMeleeRange();
        if (isThere) enemy.agent!.Stop(); // while it waits for its turn to strike it would push others away from the hero
        else if (!Run()) return;
        if (isThere || !enemy.IsPlayerSeen()) ChangeStateIfPossible();
    }
}

/// <summary>A blow with the whole body. Afterwards it sees no further than others.</summary>
public sealed class SlimeAttack(UnitEnemy enemy) : CommonMeleeAttack(enemy, 100, "Attack")
{
    protected override bool IsOver => base.IsOver || !enemy.IsPlayerInMeleeRange();
    protected override bool IsHeardInVain => false;

    public override void Start()
    {
        enemy.unitStatsManager.sightIncrWhenHidden = 0;
        base.Start();
    }
}

/// <summary>Runs apart like water. One that was killed from below is seen once more.</summary>
public class SlimeDeath(UnitEnemy enemy, string end = "OnDieEnd") : CommonDeath(enemy)
{
    public override (string Parameter, string[] Events)[] WaitsFor => [("Die", [end])];

    public override void Start()
    {
        enemy.spriteRenderer.Enabled = true;
        enemy.obstacleCollider?.Enabled = false;
        base.Start();
    }

    public override void SetAnimEvent(string eventName) => base.SetAnimEvent(eventName == end ? "OnDieEnd" : eventName);
}
