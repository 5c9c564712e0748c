namespace LanternsBelow;

/// <summary>One of the tentacles around the Shoggoth. When it is cut off, it grows again as long as the Shoggoth lives.</summary>
public sealed class Tentacle : UnitEnemy
{
    public static readonly Template Template = new("Enemies/Tentacle", it =>
    {
        it.AddEnemy(new Tentacle
        {
            monsterRole = EnemyRole.Child, monsterType = EnemyType.Melee, monsterRace = EnemyRace.Shoggoth,
            enemyBaseStats = new(health: 14, movementSpeed: 0, sight: 20),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 3.6f)], atkSpeed = 0.7f, atkRange = 1.9f },
        });
        it.Remove(it.Get<CircleCollider>()!); // the hero steps over its root
    });

    public float respawnTime;

    UnitState idle = null!;
    float currentTime;
    bool finalDeath; // the Shoggoth is dead, so the tentacle does not grow again
    bool isAway; // under water with the Shoggoth
    bool wasWhole; // not cut off when it went under water, so it comes up again with the Shoggoth

    protected override void InitStates()
    {
        obstacleCollider = null;
        var hidden = new CommonEmptyState();
        var attack = new TentacleAttack(this);
        idle = new TentacleIdle(this);
        death = new TentacleDeath(this);
        endGame = new CommonEmptyState();
        // the states that may follow each state, in the order in which they are tried
        attack.AddLinks(idle, attack);
        idle.AddLinks(attack, idle);
        SetVisibleAndHittable(false);
        OnUpdate += SpawnTimer;
        Begin(hidden);
        restState = null; // when its room is entered again, the tentacle goes on with what it did
    }

    /// <summary>Brings the tentacle out of the floor.</summary>
    public void Initialize()
    {
        spriteRenderer.Enabled = damageReciever.Enabled = true;
        ChangeState(idle);
    }

    public void CommitFinalDeath()
    {
        ChangeState(death);
        finalDeath = true;
    }

    /// <summary>Takes the tentacle under water with the Shoggoth. There it does not grow.</summary>
    public void Withdraw()
    {
        isAway = true;
        wasWhole = !isDead && spriteRenderer.Enabled;
        if (wasWhole) ChangeState(death);
    }

    public void Return()
    {
        if (wasWhole) Initialize();
        isAway = false;
    }

    /// <summary>Lets the tentacle grow some time after it was cut off. It lives again, but its health stays 0, so the next hit cuts it off.</summary>
    void SpawnTimer()
    {
        if (finalDeath || isAway || !isDead) return;
        currentTime += Time.Delta;
        if (currentTime <= respawnTime) return;
        currentTime = 0;
        Initialize();
    }
}

/// <summary>The tentacle sways. This state begins only while the hero is far away or dead.</summary>
public sealed class TentacleIdle(Tentacle tentacle) : EnemyAct(tentacle, "Idle", "OnIdleEnd")
{
    public override bool isCanTransition => !enemy.IsPlayerInMeleeRange() || Player is { isDead: true };
}

/// <summary>One lash. It is longer than the tentacle's reach, and also hits a hero who has stepped back since it began.</summary>
public sealed class TentacleAttack(Tentacle tentacle) : CommonMeleeAttack(tentacle, animName: "Attack")
{
    protected override void Act() => enemy.StrikePlayer();
}

/// <summary>Sinks into the floor.</summary>
public sealed class TentacleDeath(Tentacle tentacle) : EnemyState(tentacle)
{
    public override (string Parameter, string[] Events)[] WaitsFor => [("Death", ["OnDeathEnd"])];

    public override void Start()
    {
        enemy.damageReciever.Enabled = false;
        enemy.anim.SetTrigger("Death");
        enemy.sfx?.PlaySound(SoundClipType.Die);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnDeathEnd") OnDeathEnd();
    }

    public override void OnDeathEnd()
    {
        enemy.spriteRenderer.Enabled = false;
        enemy.diedCompletely = enemy.lastAnimationFramePlayed = true;
    }
}

/// <summary>The state of a unit that does nothing, such as a tentacle that has not come out yet.</summary>
public sealed class CommonEmptyState : UnitState;
