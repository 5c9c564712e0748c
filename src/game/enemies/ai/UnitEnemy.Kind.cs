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

    /// <summary>How often a chase lets other states cut in, and how likely; for those who chase like that.</summary>
    public RangedFloat chaseTime = new(0.6f, 1.4f);
    public int chaseInterruptChance = 60;

    public GamePlayEvent[] dieEvents = [];

    /// <summary>Hidden with it when it is not seen; or it tells where it is.</summary>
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

    /// <summary>How it cries, and what it says aloud. Most do as their race does.</summary>
    public virtual string voice => monsterRace.VoiceOf();
    public virtual UnitMessages? barks => Barks.Of(this);

    /// <summary>What is heard of it while it flies.</summary>
    public virtual string flight => "star_drift";

    /// <summary>What it does between two clips, if that is not the first of its sheet.</summary>
    public virtual string? restClip => null;
}
