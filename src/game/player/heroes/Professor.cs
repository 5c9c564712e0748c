namespace LanternsBelow;

/// <summary>The Professor: a rifle, a shield, one great shot, and mines.</summary>
public sealed class Professor : UnitPlayer
{
    const float EnergyASecond = 2.6f; // that he regains

    public static readonly Asset<BasePlayerStats> Stats = new("Heroes/ProfessorStats", () => new()
    {
        health = 16, healthLimit = 16, energy = 26, energyLimit = 26, energyRegenration = EnergyASecond, movementSpeed = 4.4f, sight = 7,
    });

    public static readonly Template Template = new("Heroes/Professor", it => it.AddHero(new Professor
    {
        heroType = HeroType.Professor, baseStats = Stats, supershotEnergyCost = 10,
        poolSourceObject = [.. HeroParts.Pooled, Bullets.BulletOfHero, Shells.Revolver, ShotEffects.BulletImpact, Beam.Template],
        // "d=6Ph s=2.2" is 6 points of physical damage and 2.2 shots a second; ItemWeapons explains the other letters
        rangedWeapon = it.Add(HeroParts.Gun(WeaponType.Firearm, "d=6Ph s=2.2 a=1 r=11 v=34 m=6 l=1.7", "Tibbets Rifle")),
        supershotWeapon = it.Add(new GreatGun { parameters = ItemWeapons.MakeGun(WeaponType.Firearm, "d=22Ph s=1 a=0 r=14 v=90 m=1 l=4 o=great_shot") }),
        shield = it.Add(new Shield { decreaseEnergyRegen = EnergyASecond }), // while it is up, he regains nothing
    }, "professor", voice: "professor"));

    /// <summary>The gun for the great shot. Its reload time is the pause between two great shots.</summary>
    public RangedWeapon supershotWeapon = null!;
    public float supershotEnergyCost;
    public Shield shield = null!;

    UnitState mineDrop = null!, shieldState = null!; // during these two he does not reload

    public Professor() => baseDamageResists.Find(it => it.type == DamageType.Electrical)!.value = 30; // percent

    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint)
    {
        if (effect is Damage damage) SetDamage(damage, hitPoint); // the shield may take it
        else base.SetEffect(effect, hitPoint);
    }

    /// <summary>Hurts the hero. The shield takes physical damage first.</summary>
    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (IsProtected || !IsVulnerableToDamageMethod(damage.method)) return;
        if (damage.type == DamageType.Physical)
        {
            damage = damage.Clone();
            shield.ResolveDamage(damage);
        }
        base.SetDamage(damage, hitPoint);
    }

    /// <summary>While the shield is up, his own mines do not hurt him.</summary>
    public override bool IsVulnerableToDamageMethod(DamageMethod method) => method != DamageMethod.MinePlayer || !shield.isActive;

    protected override void InitStates()
    {
        var shoot = new ShootPlayer(this);
        var useShield = new SpellShieldPlayer(this) { spellIndex = 2 };
        var superShot = new SuperShotSpell(this) { spellIndex = 1 };
        var dropMine = new MineDropSpell(this) { spellIndex = 0 };
        shieldState = useShield;
        mineDrop = dropMine;
        SetTouchButtons(useShield, superShot, dropMine);

        // the states that may follow each state, in the order in which they are tried
        idleState.AddLinks(useShield, superShot, dropMine, shoot, backwardMoveState, moveState);
        moveState.AddLinks(useShield, superShot, dropMine, shoot, backwardMoveState, idleState);
        useShield.AddLinks(dropMine, superShot, shoot, backwardMoveState, moveState, idleState);
        shoot.AddLinks(useShield, superShot, dropMine, shoot, backwardMoveState, moveState, idleState);
        backwardMoveState.AddLinks(useShield, superShot, dropMine, shoot, moveState, idleState);
        superShot.AddLinks(useShield, dropMine, shoot, backwardMoveState, moveState, idleState);
        dropMine.AddLinks(useShield, superShot, shoot, backwardMoveState, moveState, dropMine, idleState);
    }

    protected override void Frame()
    {
        ReloadWhenAsked(isBusy: currentState == mineDrop || currentState == shieldState);
        base.Frame();
    }
}

/// <summary>Raises or lowers the shield, once for each press: a held key must not lower it again.</summary>
public sealed class SpellShieldPlayer : SpellState
{
    readonly Professor professor;
    bool isReleased;

    public SpellShieldPlayer(Professor professor) : base(professor)
    {
        this.professor = professor;
        professor.OnUpdate += () => isReleased |= !isSelected;
    }

    public override bool isCanTransition => isSelected && isReleased && isAvailable;
    public override bool isAvailable => professor.shield.isCanUseShield;
    public override bool removesParasites => true;
    public override int? NextName => professor.shield.isActive ? Texts.LowerTheShield : null;

    public override void Start()
    {
        isReleased = false;
        professor.shield.ShieldUse();
    }

    public override void Update() => ChangeStateIfPossible();
}

/// <summary>Lays the item in the special slot on the floor before the hero.</summary>
public sealed class MineDropSpell(UnitPlayer player) : ReleaseState(player, "Drop", energyNeeded: 0)
{
    const float Distance = 0.5f; // tiles from his feet

    /// <summary>Whether the screen shows the ability as ready: like all others, not without energy, although a mine can be laid even then.</summary>
    public override bool isAvailable => !isThrowing && isLoaded && energy > 0 && isRested;

    public override void Start() => Throw();

    protected override void LetGo(SceneObject thing) =>
        thing.Get<IDropMine>()?.DropMine(player.Feet, player.Feet + AngleHelper.Direction2Vector(player.faceDirection) * Distance);
}
