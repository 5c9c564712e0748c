namespace LanternsBelow;

/// <summary>A machine gun behind a shield. It turns slowly, so the hero can get to its unprotected side.</summary>
public sealed class CultistTurret : UnitEnemy
{
    public override UnitMessages? barks => null; // a machine does not speak

    public static readonly Template Template = new("Enemies/CultistTurret", it =>
    {
        var light = it.AddChild("ExplosionLight", at: UnitParts.Chest);
        light.Add(new Lamp { Colour = Explosions.Fire, Radius = 6 });
        light.Active = false;
        it.AddEnemy(new CultistTurret
        {
            shield = CultistTurretShield.Template.Instantiate<CultistTurretShield>(default(Vector2), parent: it), explosionLight = light,
            monsterType = EnemyType.Turret, monsterRace = EnemyRace.Cultist, baseDamageResists = [new(DamageType.Poison, 100), new(DamageType.Mental, 100)],
            enemyBaseStats = new(health: 28, movementSpeed: 0, sight: 14),
            rangedParameters = new()
            {
                allDamage = [new(DamageType.Physical, 1.2f)], atkSpeed = 1, minShootRange = 0.5f, atkRange = 13, shootingAngle = 90,
                projectileSpeed = 13, dispersionAngle = 5, shellTemplate = Shells.Revolver, shootSound = AudioClip.Load("effects/drum_gun_1"),
            },
        }, size: 1.15f);
    });

    const float TimeToChangeRandomVector = 6; // seconds between two places that it looks at while it does not see the hero
    const float RandomDistance = 5; // tiles to such a place

    public float rotationSpeed = 25; // degrees a second
    public CultistTurretShield shield = null!;
    public SceneObject explosionLight = null!;

    float currentAngle; // degrees: where it looks
    float targetAngle; // degrees: where it turns to
    Vector2 randomVector; // the place that it looks at while it does not see the hero
    float timePassed; // seconds since it chose that place

    /// <summary>Where it looks, as one of sixteen directions: 0 is to the right, and they are counted anticlockwise.</summary>
    public int currentSector => AngleHelper.GetAngle16Sector(currentAngle);

    /// <summary>Where it turns to, in the same way.</summary>
    public int targetSector => AngleHelper.GetAngle16Sector(targetAngle);

    /// <summary>Whether it looks to where the hero is, and its shots would reach him.</summary>
    public bool IsAimedAtHero => IsTurnedToHero && IsWithinShootRange() && CanHitPlayer();
    bool IsTurnedToHero => IsPlayerSeen() && targetSector == currentSector;

    protected override void InitStates()
    {
        var fire = new CultistTurretFire(this);
        var idle = new CultistTurretIdle(this);
        death = new CultistTurretDeath(this);
        endGame = new CultistTurretIdle(this);
        // the states that may follow each state, in the order in which they are tried
        fire.AddLinks(idle, fire);
        idle.AddLinks(fire);
        endGame.AddLinks(idle, fire);
        currentAngle = Rng.Int(0, 360);
        Begin(idle);
        OnUpdate += UpdateTurret;
    }

    /// <summary>Turns to the hero, or to a random place while it does not see him. It takes the shorter way round.</summary>
    void UpdateTurret()
    {
        bool isHeroSeen = IsPlayerSeen();
        if (!isHeroSeen) ChooseRandomPlace();
        var target = isHeroSeen ? Player!.Center : randomVector;
        targetAngle = AngleHelper.Vector2Angle(target - Center);
        float turn = MathF.IEEERemainder(targetAngle - currentAngle, 360); // from -180 to 180: the shorter way
        float step = rotationSpeed * Time.Delta;
        currentAngle = AngleHelper.FixAngle(currentAngle + Math.Clamp(turn, -step, step));
        shield.Face(currentAngle);
    }

    /// <summary>Chooses a place to look at, if it has looked at the last one for long enough.</summary>
    void ChooseRandomPlace()
    {
        timePassed += Time.Delta;
        if (timePassed < TimeToChangeRandomVector) return;
        timePassed = 0;
        randomVector = AngleHelper.GetPos(Center, Rng.Int(0, 360), RandomDistance);
    }

    /// <summary>Its picture has a clip for each direction, and is never flipped.</summary>
    public override Vector2 GetShootPosition() => GetPoint("muzzle", isLeft: false);

    /// <summary>Shows each hit at once: it never flinches.</summary>
    public override void DamageCombiner()
    {
        if (!isDead) VisualizeHit();
    }

    protected override void BeforeDeathActions()
    {
        base.BeforeDeathActions();
        OnUpdate -= UpdateTurret;
        shield.Object.Active = false;
    }
}

/// <summary>The shield of a <see cref="CultistTurret"/>. It stops each shot that comes from its side.</summary>
public sealed class CultistTurretShield : Unit
{
    const float ShieldDistance = 0.55f; // tiles from the middle of the turret

    public static readonly Template Template = new("Parts/CultistTurretShield", it =>
    {
        it.Layer = Layers.Enemy;
        it.Add(new CircleCollider { Radius = 0.35f, IsTrigger = true });
        it.Add(new UnitSFX { woundSounds = AudioClip.LoadTakes("effects/hit_metal") });
        it.Add(new CultistTurretShield { type = UnitType.Item });
    });

    /// <summary>Moves it to the side of the turret to which that looks.</summary>
    public void Face(float angle) => Object.LocalPosition = UnitParts.Chest + AngleHelper.GetPos(default, angle, ShieldDistance);
}

/// <summary>Turns, and watches. Its clips are chosen by "IdleSector"; -1 is none of them.</summary>
public sealed class CultistTurretIdle(CultistTurret turret) : EnemyState(turret)
{
    public override bool isCanTransition => !turret.IsAimedAtHero;

    public override void Start() => StartLoop(SoundClipType.Idle);

    public override void Update()
    {
        enemy.anim.SetInt("IdleSector", turret.currentSector);
        ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetInt("IdleSector", -1);
        StopLoop();
    }
}

/// <summary>Takes aim and shoots a burst, again and again for as long as the hero stays where it looks.</summary>
public sealed class CultistTurretFire(CultistTurret turret) : EnemyState(turret)
{
    int firingToSector; // the direction in which it looked when it began: its clip shows that one
    bool isFiring; // until a burst ends and the hero is no longer there

    public override ClipEvents[] WaitsFor => [("FireSector", ["FireTrigger", "FireEnd"])];
    public override bool isCanTransition => turret.IsAimedAtHero;

    public override void Start()
    {
        isFiring = true;
        firingToSector = turret.currentSector;
        enemy.anim.Speed = enemy.rangedParameters.AtkSpeed;
        enemy.anim.SetInt("FireSector", firingToSector);
    }

    public override void Update()
    {
        if (!isFiring) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "FireEnd") isFiring = turret.IsAimedAtHero && turret.targetSector == firingToSector;
        if (eventName != "FireTrigger") return;
        enemy.rangedWeapon.PreciseShot(enemy.GetShootPosition());
        enemy.PlayShootSound();
    }

    public override void Finish()
    {
        enemy.anim.SetInt("FireSector", -1);
        enemy.anim.Speed = 1;
    }
}

/// <summary>Explodes, which hurts nobody.</summary>
public sealed class CultistTurretDeath(CultistTurret turret) : CommonDeath(turret)
{
    public override ClipEvents[] WaitsFor => [("Die", ["OnStartExplode", "OnDieEnd"])];

    public override void SetAnimEvent(string eventName)
    {
        base.SetAnimEvent(eventName);
        if (eventName != "OnStartExplode") return;
        turret.explosionLight.Active = true;
        Blast.Show(Explosions.View, enemy.Position + UnitParts.Chest);
        SoundManager.PlayAt("effects/explosion", enemy.Position);
    }

    public override void OnDeathEnd()
    {
        base.OnDeathEnd();
        turret.explosionLight.Active = false;
    }
}
