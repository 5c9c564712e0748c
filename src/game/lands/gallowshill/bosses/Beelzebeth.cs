namespace LanternsBelow;

/// <summary>Magistrate Beelzebeth, the boss of Gallows Hill, who hangs from ropes. When he cannot aim at the hero, he casts a spell or reads.</summary>
public sealed class Beelzebeth : UnitEnemy
{
    public override string voice => "man";

    const int ShotsOfFan = 3;
    const float HalfFanAngle = 14; // degrees

    static readonly Colour Light = new(0.8f, 1.3f, 0.4f);

    public static readonly Template Template = new("Enemies/Beelzebeth", it =>
    {
        var glow = it.AddCastingGlow(Light, radius: 4);
        it.AddBoss(new Beelzebeth
        {
            glow = glow, monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Undead,
            enemyBaseStats = new(health: 290, movementSpeed: 0, sight: 24),
            rangedParameters = new()
            {
                allDamage = [new(DamageType.Physical, 1.9f)], atkSpeed = 1.2f, minShootRange = 0, atkRange = 14, shootingAngle = 50,
                projectileSpeed = 10, dispersionAngle = 3, shellTemplate = Shells.Revolver, shootSound = AudioClip.Load("effects/pistol_2"),
            },
            hitAnimationChance = 5, specialAnimationChance = 15,
            spells = [new("Spell1", it.Add(EnemySpells.Root())), new("Spell1", it.Add(EnemySpells.Call(Rat.Template, limit: 6)))],
        }, new() { name = Texts.MagistrateBeelzebeth }, staysInPicture: true);
        it.AddPhasesAtHealth(Light, 0.5f);
    });

    public float chanceToCastSpell = 40; // percent
    public int chanceToIdle = 25; // percent
    public List<BlackPharaoh.CastProperty> spells = [];

    SceneObject glow = null!;
    UnitState reading = null!;

    /// <summary>Whether he reads or rests. Then his ropes are slack and easier to cut.</summary>
    public bool isReading => currentState == reading || currentState is CommonIdleState or Dazed;

    protected override void InitStates()
    {
        agent = null; // he cannot walk
        var idle = new CommonIdleState(this, chanceToIdle);
        var rangedAttack = new CommonPreciseRangedAttack(this);
        var cast = new RandomCastState(this, chanceToCastSpell, spells, glow);
        reading = new CultistSpecialAnimation(this);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(idle, rangedAttack, cast);
        rangedAttack.AddLinks(cast, reading, rangedAttack, idle);
        cast.AddLinks(rangedAttack, idle);
        reading.AddLinks(idle, rangedAttack);
        hit.AddLinks(rangedAttack, cast, idle);
        endGame.AddLinks(idle);
        Begin(idle);
        Get<BossPhases>()!.OnPhase += _ => BeginSecondPhase();
    }

    /// <summary>Lets him shoot faster, and three shots at once, when he has lost half of his health.</summary>
    void BeginSecondPhase()
    {
        rangedParameters.atkSpeed += 0.4f;
        rangedParameters.projectileAmount = ShotsOfFan;
        rangedParameters.dispersionAngle = HalfFanAngle;
        rangedParameters.Strengthen(ShotsOfFan); // since the damage is divided among them
    }
}
