namespace LanternsBelow;

/// <summary>A gull that stands about, now and then calls out and runs off. It attacks no one.</summary>
public class EnvironmentUnit : UnitEnemy
{
    public static readonly Template Template = new("Critters/EnvironmentUnit", it =>
    {
        it.AddEnemy(new EnvironmentUnit
        {
            monsterRole = EnemyRole.NPC, monsterType = EnemyType.Melee, monsterRace = EnemyRace.Beast,
            enemyBaseStats = new(health: 4, movementSpeed: 3, sight: 8), meleeParams = new() { atkRange = 1.2f }, hitAnimationChance = 100,
            specialAnimationChance = 12,
        }, size: 0.4f);
        var flap = AudioClip.LoadTakes("effects/gull_flap");
        var voice = it.Get<UnitSFX>()!;
        voice.voicePitch = 1;
        voice.specialSounds = AudioClip.LoadTakes("effects/gull_cry");
        voice.hitSounds = flap;
        voice.deathSounds = flap;
        voice.chaseSounds = [];
        voice.idleSounds = [];
    });

    public Layer runAwayMask = Layers.Wall | Layers.Border | Layers.Item;

    protected override void InitStates()
    {
        var idle = new CommonIdleStandStill(this);
        var specialAnim = new CommonMeleeSpecialAnimation(this);
        var movement = new CommonMageRunaway(this, runAwayMask);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(specialAnim, idle);
        specialAnim.AddLinks(movement, idle);
        movement.AddLinks(idle);
        hit.AddLinks(movement, idle, death);
        endGame.AddLinks(idle);
        Begin(idle);
    }
}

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
        voice.hitSounds = AudioClip.LoadTakes("effects/cat_paws"); // played at each step: see SetAnimEvent
        voice.specialSounds = AudioClip.LoadTakes("effects/cat_mew");
        var greeting = it.Add(new PCDistanceTrigger { targetDistance = 1.6f, OnPCEnter = () => voice.PlaySound(SoundClipType.Special) });
        it.Add(new RandomTimeTrigger { triggerTime = new(12, 40), OnTriggerEvent = greeting.ResetTrigger });
    });

    public float timeRunAwayLimit = 3;

    protected override void InitStates()
    {
        var movement = new WanderingState(this, runAwayMask, timeRunAwayLimit);
        death = new WanderingState(this, runAwayMask, timeRunAwayLimit); // must not be null, though the cat never dies
        endGame = new WanderingState(this, runAwayMask, timeRunAwayLimit); // not the same, or it would count as dead then
        movement.AddLinks(movement);
        Begin(movement);
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint) { }
    public override void Die() { }
}

/// <summary>Lets the cat walk towards a place for a while, then towards another.</summary>
public sealed class WanderingState(UnitEnemy enemy, Layer runAwayMask, float timeRunAwayLimit) : EnemyState(enemy)
{
    float runAwayTime;
    bool isMoving;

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
        enemy.anim.SetBool("Move", !isThere); // the cat stays at the place for a while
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
