namespace LanternsBelow;

/// <summary>Old Castro, a boss with a gun, grenades, and spells that bring poison and insects. He hits a hero who is near with the gun itself.</summary>
public sealed class Castro : UnitEnemy
{
    static readonly Colour Light = new(0.6f, 1.4f, 0.4f);

    public static readonly Template Template = new("Enemies/Castro", it =>
    {
        var glow = it.AddCastingGlow(Light, radius: 4);
        it.Add(EnemySpells.Venom()); // the casting state finds all spells of its enemy
        it.Add(EnemySpells.Call(Insects.Template, limit: 5));
        it.AddBoss(new Castro
        {
            glow = glow, monsterType = EnemyType.Ranged, monsterRace = EnemyRace.Cultist,
            enemyBaseStats = new(health: 780, movementSpeed: 2.9f, sight: 24),
            meleeParams = new() { allDamage = [new(DamageType.Physical, 5)], atkSpeed = 1.15f, atkRange = 1.1f },
            rangedParameters = new()
            {
                allDamage = [new(DamageType.Physical, 5.2f)], atkSpeed = 0.9f, minShootRange = 4, atkRange = 12, shootingAngle = 40,
                projectileSpeed = 12, dispersionAngle = 2, shellTemplate = Shells.Revolver, shootSound = AudioClip.Load("effects/rifle_2"),
            },
            hitAnimationChance = 5, specialAnimationChance = 15,
        }, new() { name = Texts.OldCastro, color = UIBossHealth.Green });
        it.AddPhasesAtHealth(Light, 2 / 3f, 1 / 3f);
    });

    public int rangedChance = 50; // percent
    public float castChance = 30; // percent
    public float minTimeBetweenSpells = 7, minCastRange = 3; // seconds, tiles
    public ThrowUniversalState.ThrowProps throwProps = new() { grenades = [EnemyThrows.HandGrenade], grenadeChance = 1, grenadeDispersion = 8 };
    public Template enemyTeleport = EnemyTeleportationViewEffect.Template;

    SceneObject glow = null!;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this);
        var cast = new PatientCast(this, castChance, minTimeBetweenSpells, minCastRange, glow, enemyTeleport);
        var chase = new ThrowerChase(this, throwProps, cast);
        var rage = new CommonMeleeSpecialAnimation(this);
        var melee = new CommonMeleeAttack(this);
        var ranged = new CommonFirearmsShot(this, isPrecise: true, rangedChance);
        var grenade = new ThrowUniversalState(this, throwProps);
        AddCommonStates();
        // the states that may follow each state, in the order in which they are tried
        idle.AddLinks(rage, melee, ranged, grenade, cast, chase, idle);
        chase.AddLinks(melee, ranged, grenade, cast, idle);
        rage.AddLinks(chase, ranged, grenade, cast, melee, idle);
        melee.AddLinks(rage, ranged, grenade, cast, chase, idle);
        ranged.AddLinks(rage, melee, ranged, grenade, cast, chase, idle);
        grenade.AddLinks(rage, melee, ranged, grenade, cast, chase, idle);
        cast.AddLinks(rage, melee, ranged, grenade, chase, idle);
        hit.AddLinks(chase, melee, idle);
        endGame.AddLinks(idle);
        Begin(idle);
        Get<BossPhases>()!.OnPhase += _ => rangedParameters.atkSpeed += 0.1f; // he shoots more often in each phase
    }
}
