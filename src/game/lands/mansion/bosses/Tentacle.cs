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

    public float respawnTime; // seconds until it grows again

    UnitState idle = null!;
    float currentTime; // seconds since it was cut off
    bool finalDeath; // whether the Shoggoth is dead, so that it does not grow again
    bool isUnderWater; // with the Shoggoth, which dives
    bool wasWhole; // whether it was there when the Shoggoth dived, and not cut off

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
        restState = null; // it goes on with what it did when its room is entered again
    }

    /// <summary>Comes out of the floor. From now on it shows each hit, as other enemies do, or the player would not learn that it can be cut off.</summary>
    public void Initialize()
    {
        spriteRenderer.Enabled = damageReciever.Enabled = true;
        ChangeState(idle);
    }

    /// <summary>Lets it grow again some time after it was cut off. Its health stays 0, so the next hit cuts it off.</summary>
    void SpawnTimer()
    {
        if (finalDeath || isUnderWater || !isDead) return;
        currentTime += Time.Delta;
        if (currentTime <= respawnTime) return;
        currentTime = 0;
        Initialize();
    }

    /// <summary>Goes under water with the Shoggoth. There it does not grow.</summary>
    public void Withdraw()
    {
        isUnderWater = true;
        wasWhole = !isDead && spriteRenderer.Enabled;
        if (wasWhole) ChangeState(death);
    }

    /// <summary>Comes up with the Shoggoth, unless it was cut off before.</summary>
    public void Return()
    {
        if (wasWhole) Initialize();
        isUnderWater = false;
    }

    /// <summary>Dies with the Shoggoth.</summary>
    public void CommitFinalDeath()
    {
        ChangeState(death);
        finalDeath = true;
    }
}

/// <summary>Sways. This state begins only while the hero is out of reach or dead.</summary>
public sealed class TentacleIdle(Tentacle tentacle) : EnemyAct(tentacle, "Idle", "OnIdleEnd")
{
    public override bool isCanTransition => !enemy.IsPlayerInMeleeRange() || Player is { isDead: true };
}

/// <summary>One lash. It begins when the hero is within reach, and hits him also if he steps back meanwhile.</summary>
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
