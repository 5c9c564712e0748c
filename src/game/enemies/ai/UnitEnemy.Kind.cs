namespace LanternsBelow;

/// <summary>What the template of an enemy sets: its values, and the components that belong to it.</summary>
public partial class UnitEnemy
{
    public EnemyRole monsterRole; // what it is for its room
    public EnemyType monsterType = EnemyType.AnyType; // how it moves and attacks
    public EnemyRace monsterRace = EnemyRace.AnyRace;

    // How strong it is, before GrowWithZone makes it stronger
    public EnemyStats enemyBaseStats = new(health: 10, movementSpeed: 1, sight: 5);
    public List<DamageResist> baseDamageResists = [];
    public EnemyMeleeParams meleeParams = new();
    public EnemyRangedWeapParams rangedParameters = new();

    // How it behaves
    public int hitAnimationChance; // percent: whether a hit makes it flinch
    public int specialAnimationChance; // percent: whether it has a fit of rage between two attacks
    public float usualPace = 1; // the speed of its clips, unless a state sets another
    public RangedFloat chaseTime = new(0.6f, 1.4f); // seconds after which other states may interrupt a chase, for kinds whose chase allows it
    public int chaseInterruptChance = 60; // percent, each time that these have passed
    public bool hideShadow = true; // whether its shadow fades with it; otherwise it shows the player where an enemy is that cannot be seen
    public GamePlayEvent[] dieEvents = [];

    // Its parts
    public Animator anim = null!;
    public SpriteRenderer spriteRenderer = null!;
    public SpriteOrder spriteOrder = null!;
    public Collider damageReciever = null!;
    public Body? body;
    public SpriteRenderer? shadow;
    public Collider? obstacleCollider;
    public EnemyNavAgent? agent;
    public UnitSFX? sfx;
    public FXEventSystem? vfx;

    /// <summary>The name of its sounds. Most kinds have those of their race.</summary>
    public virtual string voice => monsterRace.VoiceOf();
    public virtual UnitMessages? barks => Barks.Of(this);

    /// <summary>The name of the sound of its wings, for kinds that fly.</summary>
    public virtual string flight => "star_drift";

    /// <summary>The clip that plays while no state asks for another; null for the first of its sheet.</summary>
    public virtual string? restClip => null;
}
