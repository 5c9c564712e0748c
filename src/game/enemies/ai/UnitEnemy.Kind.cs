using LanternsBelow.UnitMessage;
using LanternsBelow.GamePlayEvents;

namespace LanternsBelow;

/// <summary>What a template says of its enemy, and the parts that it puts together.</summary>
public partial class UnitEnemy
{
    public EnemyRole monsterRole;
    public EnemyType monsterType = EnemyType.AnyType;
    public EnemyRace monsterRace = EnemyRace.AnyRace;

    public EnemyStats enemyBaseStats = new(10, 1, 5);
    public List<DamageResist> baseDamageResists = [];
    public EnemyMeleeParams meleeParams = new();
    public EnemyRangedWeapParams rangedParameters = new();
    public int hitAnimationChance, specialAnimationChance;

    /// <summary>How fast its clips play, where nothing else says so.</summary>
    public float usualPace = 1;

    /// <summary>How often a chase lets other states cut in, and how likely; for those who chase like that.</summary>
    public RangedFloat chaseTime = new(0.6f, 1.4f);
    public int chaseInterruptChance = 60;

    public GamePlayEvent[] dieEvents = [];

    /// <summary>Whether its shadow is hidden with it when it is not seen; else the shadow tells where it is.</summary>
    public bool hideShadow = true;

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

    /// <summary>The voice in which it cries, and speaks aloud. Most have that of their race.</summary>
    public virtual string voice => monsterRace.VoiceOf();
    public virtual UnitMessages? barks => Barks.Of(this);

    /// <summary>The sound of its flight.</summary>
    public virtual string flight => "star_drift";

    /// <summary>The clip that plays between two others, if that is not the first of its sheet.</summary>
    public virtual string? restClip => null;
}
