namespace LanternsBelow;

/// <summary>
/// Magistrate Beelzebeth, a master who hangs from four ropes, which his arena brings. He shoots at the hero for as long as he can aim at him. When he cannot,
/// he casts a spell, or reads: that is the time to strike him.
/// </summary>
public sealed class Beelzebeth : UnitEnemy
{
    public override string voice => "man";

    const float SilenceTime = 4, HastePerPhase = 0.4f, FanAngle = 14;
    const int FanOf = 3;

    public static readonly Template Template = new("Enemies/Beelzebeth", it =>
    {
        var glow = it.AddCastingGlow(new(0.8f, 1.3f, 0.4f), radius: 4);
        it.AddMaster(new Beelzebeth
        {
            glow = glow, monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Undead,
            enemyBaseStats = new(health: 290, movementSpeed: 0, sight: 24),
            rangedParameters = new()
            {
                allDamage = [new(DamageType.Physical, 2.1f)], atkSpeed = 1.2f, minShootRange = 0, atkRange = 14, shootingAngle = 50,
                projectileSpeed = 10, dispersionAngle = 3, shellTemplate = Shells.Revolver, shootSound = AudioClip.Load("effects/pistol_2"),
            },
            hitAnimationChance = 5, specialAnimationChance = 15,
            spells = [new("Spell1", it.Add(EnemySpells.Root())), new("Spell1", it.Add(EnemySpells.Call(Rat.Template, limit: 6)))],
        }, new() { name = Texts.MagistrateBeelzebeth });
        it.Get<DrawHealthUI>()!.isPartner = true;
        it.AddPhases(new(0.8f, 1.3f, 0.4f), 0.5f);
    });

    public float chanceToCastSpell = 40;
    public int chanceToIdle = 25;
    public List<BlackPharaoh.CastProperty> spells = [];

    SceneObject glow = null!;
    UnitState reading = null!;

    /// <summary>Tells whether he reads or rests, so that his ropes are slack.</summary>
    public bool isReading => currentState == reading || currentState is CommonIdleState or Dazed;

    /// <summary>Silences him for a while, since a rope was cut.</summary>
    public void CutRope() => this.Daze(SilenceTime);

    protected override void InitStates()
    {
        agent = null; // he hangs
        var idle = new CommonIdleState(this, chanceToIdle);
        var rangedAttack = new CommonPreciseRangedAttack(this, 100, "Ranged");
        var cast = new RandomCastState(this, chanceToCastSpell, spells, glow);
        reading = new CultistSpecialAnimation(this);
        AddCommonStates();

        idle.AddLinks(idle, rangedAttack, cast);
        rangedAttack.AddLinks(cast, reading, rangedAttack, idle);
        cast.AddLinks(rangedAttack, idle);
        reading.AddLinks(idle, rangedAttack);
        hit.AddLinks(rangedAttack, cast, idle);
        endGame.AddLinks(idle);
        Begin(idle);
        Get<MasterPhases>()!.OnPhase += _ => ShootFaster();
    }

    /// <summary>Lets him shoot faster from half of his health on, and three times as much at once, in a fan.</summary>
    void ShootFaster()
    {
        rangedParameters.atkSpeed += HastePerPhase;
        rangedParameters.projectileAmount = FanOf;
        rangedParameters.dispersionAngle = FanAngle;
        rangedParameters.Strengthen(FanOf);
    }
}
