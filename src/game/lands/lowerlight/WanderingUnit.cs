namespace LanternsBelow;

/// <summary>A cat that goes wherever it likes, and cannot be hurt.</summary>
public sealed class WanderingUnit : EnvironmentUnit
{
    public static new readonly Template Template = new("Critters/WanderingUnit", it =>
    {
        it.AddEnemy(new WanderingUnit
        {
            monsterRole = EnemyRole.NPC, monsterType = EnemyType.Melee, monsterRace = EnemyRace.Beast,
            enemyBaseStats = new(health: 9, movementSpeed: 1.3f, sight: 0),
        }, size: 0.4f);
        var voice = it.Get<UnitSFX>()!;
        voice.voicePitch = 1;
        voice.hitSounds = AudioClip.LoadTakes("effects/cat_paws"); // heard at its steps, as nothing can hit it
        voice.specialSounds = AudioClip.LoadTakes("effects/cat_mew");
        var greeting = it.Add(new PCDistanceTrigger { targetDistance = 1.6f, OnPCEnter = () => voice.PlaySound(SoundClipType.Special) });
        it.Add(new RandomTimeTrigger { triggerTime = new(12, 40), OnTriggerEvent = greeting.ResetTrigger });
    });

    public float timeRunAwayLimit = 3; // seconds after which it looks for another place

    protected override void InitStates()
    {
        var movement = Wander();
        death = Wander(); // never entered, but an enemy must have one
        endGame = Wander(); // a state of its own: whoever is in the state "death" counts as dead
        movement.AddLinks(movement);
        Begin(movement);

        WanderingState Wander() => new(this, runAwayMask, timeRunAwayLimit);
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint) { }
    public override void Die() { }
}

/// <summary>Walks to a place, stays there until the time is up, and goes on to another.</summary>
public sealed class WanderingState(UnitEnemy enemy, Layer runAwayMask, float timeRunAwayLimit) : EnemyState(enemy)
{
    float runAwayTime; // seconds since it set out
    bool isMoving; // towards a place, or staying there

    public override bool isCanTransition => true;

    public override void Start() => isMoving = enemy.SetOutAnywhere(runAwayMask);

    public override void Update()
    {
        if (!isMoving)
        {
            ChangeStateIfPossible();
            return;
        }
        bool isThere = enemy.agent!.RemainingDistance < 0.1f;
        enemy.anim.SetBool("Move", !isThere);
        if (!isThere) enemy.FlipToMovement();
        runAwayTime += Time.Delta;
        if (runAwayTime <= timeRunAwayLimit) return;
        isMoving = false;
        runAwayTime = 0;
    }

    public override void Finish() => enemy.agent!.Stop();

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "Step") enemy.sfx?.PlaySound(SoundClipType.Hit);
    }
}
