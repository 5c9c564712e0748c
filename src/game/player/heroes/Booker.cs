namespace LanternsBelow;

/// <summary>The Detective: a revolver, a punch, a roll, and things to throw.</summary>
public sealed class Booker : RollingHero
{
    public static readonly Asset<BasePlayerStats> Stats = new("Heroes/DetectiveStats", () => new()
    {
        health = 18, healthLimit = 18, energy = 20, energyLimit = 20, energyRegenration = 2, movementSpeed = 4.6f, sight = 7,
    });

    public static readonly Template Template = new("Heroes/Detective", it => it.AddHero(new Booker
    {
        heroType = HeroType.Detective, baseStats = Stats, distanceFlip = 3.4f, speedFlip = 9, throwRange = 5, flipShadow = it.AddFlipShadow(),
        poolSourceObject = [.. HeroParts.Pooled, Bullets.BulletOfHero, Shells.Revolver, ShotEffects.BulletImpact],
        // "d=4Ph s=2.2" is 4 points of physical damage and 2.2 shots a second; ItemWeapons explains the other letters
        rangedWeapon = it.Add(HeroParts.Gun(WeaponType.Firearm, "d=4Ph s=2.2 a=2 r=9 v=30 m=6 l=1.4", "Lowes Revolver")),
        meleeWeapon = it.Add(HeroParts.Blade("d=6Ph s=1.8 r=0.3-1 w=0.7", "punch", push: 250)),
    }, "detective", voice: "detective"));

    public float throwRange; // tiles

    protected override void InitStates()
    {
        var shoot = new ShootPlayer(this);
        var flip = new SpellFlipPlayer(this, flipProps: this, flipShadow) { spellIndex = 1 };
        var melee = new SpellMeleePlayer(this) { spellIndex = 2 };
        var throwing = new ThrowState(this, throwRange) { spellIndex = 0 };
        flipState = flip;
        SetTouchButtons(melee, flip, throwing);

        // the states that may follow each state, in the order in which they are tried
        idleState.AddLinks(flip, throwing, melee, shoot, backwardMoveState, moveState);
        moveState.AddLinks(flip, throwing, melee, shoot, backwardMoveState, idleState);
        flip.AddLinks(flip, throwing, melee, shoot, moveState, idleState);
        shoot.AddLinks(flip, throwing, melee, shoot, backwardMoveState, moveState, idleState);
        backwardMoveState.AddLinks(flip, throwing, melee, shoot, moveState, idleState);
        melee.AddLinks(flip, melee, throwing, shoot, moveState, idleState);
        throwing.AddLinks(flip, melee, shoot, backwardMoveState, moveState, throwing, idleState);
    }

    protected override void Frame()
    {
        ReloadWhenAsked(isBusy: currentState == flipState || currentState is ThrowState);
        base.Frame();
    }
}

/// <summary>The Detective's punch. It always plays to its end, but faster if the player already wants something else.</summary>
public sealed class SpellMeleePlayer(UnitPlayer player) : SpellState(player)
{
    const float EnergyCost = 3;
    const float HurrySpeed = 6; // times the usual speed

    bool isMelee; // whether the clip of the punch still plays
    Direction4 moveOnStart; // the direction in which he ran when the punch began

    bool isOtherAbilityWanted => player.input.isSpell && !isSelected;
    bool isOtherDirectionWanted => player.input.move != Direction4.None && player.input.move != moveOnStart;

    protected override float cost => EnergyCost;
    public override bool removesParasites => true;

    public override void Start()
    {
        isMelee = true;
        moveOnStart = player.input.move;
        Spend(EnergyCost);
        player.AimBlow(player.meleeWeapon!);
        player.anim.Speed = player.meleeWeapon!.parameters.AtkSpeed;
        player.Play("Melee", player.lastAttackDirection);
    }

    public override void Update()
    {
        player.MoveDuringBlow();
        if (!isMelee) ChangeStateIfPossible();
        else if (isOtherAbilityWanted || isOtherDirectionWanted) player.anim.Speed = HurrySpeed * player.meleeWeapon!.parameters.AtkSpeed;
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "AttackTrigger") player.Strike(player.meleeWeapon!);
        else if (eventName == "OnMeleeEnd") isMelee = false;
    }

    public override void Finish()
    {
        isMelee = false;
        player.anim.Speed = 1;
        player.moveHandler.SetVelocity(default);
    }
}
