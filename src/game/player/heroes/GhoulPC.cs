namespace LanternsBelow;

/// <summary>Mr. Tull, the Ghoul: claws, a roar, and a roll that hurts enemies.</summary>
public sealed class GhoulPC : RollingHero
{
    public static readonly Asset<BasePlayerStats> Stats = new("Heroes/GhoulStats", () => new()
    {
        health = 20, healthLimit = 20, energy = 22, energyLimit = 22, energyRegenration = 2.5f, movementSpeed = 4.8f, sight = 9,
    });

    public static readonly Template Template = new("Heroes/Ghoul", it => it.AddHero(new GhoulPC
    {
        heroType = HeroType.Ghoul, baseStats = Stats, distanceFlip = 3, speedFlip = 9, flipShadow = it.AddFlipShadow(),
        poolSourceObject = [.. HeroParts.Pooled, GhoulRoar.Wave],
        // "d=5.4Ph s=1.9" is 5.4 points of physical damage and 1.9 blows a second; ItemWeapons explains the other letters
        meleeWeapon = it.Add(HeroParts.Blade("d=5.4Ph s=1.9 r=0.3-1.25 w=0.8", "claws", "His Own Nails")),
        powerStrike = it.Add(HeroParts.Blade("d=7Ph s=4 r=0.3-1.4 w=1 e=10", "claws", "His Own Nails", push: 150)),
        flipDamageArea = it.AddTouchDamage(radius: 0.7f, new(DamageType.Physical, 4, DamageMethod.Melee)),
        unitMumbling = it.Add(new UnitMumbling { mumblingSounds = AudioClip.LoadTakes("effects/ghoul_growl"), delayTime = new(25, 60) }),
    }, "ghoulpc", voice: "ghoul"));

    public MeleeWeapon powerStrike = null!; // his claws during a power strike
    public int powStkAnimCycles = 3; // blows of a power strike
    public float powStkPushPlayer = 400; // the force that throws him forward

    public float roarEnergyCost = 5;
    public float roarTime = 0.5f; // seconds
    public AudioClip[] roarSound = AudioClip.LoadTakes("effects/roar");

    public SceneObject flipDamageArea = null!; // hurts the enemies whom he touches while he rolls
    public UnitMumbling unitMumbling = null!;

    public GhoulPC()
    {
        // percent
        baseDamageResists.Find(it => it.type == DamageType.Physical)!.value = 5;
        baseDamageResists.Find(it => it.type == DamageType.Poison)!.value = 50;
        baseDamageResists.Find(it => it.type == DamageType.Acid)!.value = 20;
    }

    public override void Die()
    {
        if (isDead) return;
        unitMumbling.StopSounds();
        base.Die();
    }

    protected override void InitPlayer()
    {
        flipDamageArea.Active = false;
        OnRollBegin += () => flipDamageArea.Active = true;
        OnRollEnd += () => flipDamageArea.Active = false;
    }

    protected override void InitStates()
    {
        var flip = new SpellFlipPlayer(this, flipProps: this, flipShadow) { spellIndex = 1 };
        var melee = new GhoulMelee(this) { spellIndex = 0 };
        var roar = new GhoulRoar(this) { spellIndex = 2 };
        deathState = new GhoulDeath(this);
        flipState = flip;
        SetTouchButtons(flip, melee, roar);

        // the states that may follow each state, in the order in which they are tried
        idleState.AddLinks(flip, roar, melee, backwardMoveState, moveState);
        moveState.AddLinks(flip, roar, melee, backwardMoveState, idleState);
        flip.AddLinks(flip, roar, melee, moveState, idleState);
        backwardMoveState.AddLinks(flip, roar, melee, moveState, idleState);
        melee.AddLinks(flip, roar, melee, moveState, idleState);
        roar.AddLinks(flip, melee, backwardMoveState, moveState, idleState);
        OnResurrect += _ => // GhoulDeath has made him pass through walls
        {
            body.IsKinematic = false;
            circleCollider.Enabled = true;
        };
    }
}

/// <summary>Strikes with one hand, then the other. The power strike has three blows, and nothing hurts the Ghoul meanwhile.</summary>
public sealed class GhoulMelee(GhoulPC ghoul) : ActState(ghoul)
{
    int handIdx; // 0 or 1: the hand of the next blow
    int animCyclesCounter; // the blows so far
    bool isPowerStrike;

    MeleeWeapon weapon => isPowerStrike ? ghoul.powerStrike : ghoul.meleeWeapon!;

    /// <summary>Whether a blow can begin: by the key of this ability a power strike, by an attack key a common blow.</summary>
    public override bool isCanTransition
    {
        get
        {
            bool isWanted = isSelected || ghoul.input.attack != Direction4.None;
            if (isActing || !isWanted) return false;
            var nextWeapon = isSelected ? ghoul.powerStrike : ghoul.meleeWeapon!;
            return nextWeapon.IsReadyToStrike && HasEnergy(nextWeapon.parameters.energyCost);
        }
    }

    public override bool isAvailable => !isActing && energy > ghoul.powerStrike.parameters.energyCost;

    public override void Start()
    {
        base.Start();
        isPowerStrike = isSelected;
        animCyclesCounter = 0;
        isDrawingBack = true;
        Spend(weapon.parameters.energyCost);
        if (isPowerStrike)
        {
            ghoul.attackWay = AimHelp.Bend(ghoul.Position + UnitParts.Chest, Aim(), range: 3);
            ghoul.faceDirection = AngleHelper.Vector2Direction4(ghoul.attackWay);
            ghoul.lastAttackDirection = ghoul.faceDirection;
            ghoul.unhurtBy.Set(this, true);
            ghoul.body.AddForce(ghoul.attackWay * ghoul.powStkPushPlayer);
        }
        else ghoul.AimBlow(weapon);
        ghoul.anim.Speed = weapon.parameters.AtkSpeed;
        Swing();
    }

    public override void Update()
    {
        if (!isPowerStrike) ghoul.MoveDuringBlow();
        base.Update();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "AttackTrigger")
        {
            isDrawingBack = false;
            ghoul.Strike(weapon);
        }
        if (eventName != "OnMeleeEnd") return;
        handIdx = 1 - handIdx;
        animCyclesCounter++;
        bool goesOn = isPowerStrike && animCyclesCounter < ghoul.powStkAnimCycles;
        if (goesOn) Swing();
        else EndAct();
    }

    public override void Finish()
    {
        base.Finish();
        ghoul.anim.SetInt("Melee", -1);
        ghoul.unhurtBy.Set(this, false);
    }

    /// <summary>Plays the clip of the next blow: 0 and 1 for the two hands, 2 and 3 for them in a power strike.</summary>
    void Swing()
    {
        ghoul.FlipLeftOrRight(ghoul.lastAttackDirection);
        ghoul.anim.SetInt("Melee", handIdx + (isPowerStrike ? 2 : 0));
    }
}

/// <summary>Dies like other heroes; but if his mind is lost, he gets up again and runs away.</summary>
public sealed class GhoulDeath(GhoulPC ghoul) : DiePlayer(ghoul)
{
    const float RunAwayTime = 3; // seconds
    const float RunAwayDistance = 20; // tiles
    const float RunAwaySpeed = 5; // tiles a second

    protected override bool isDelayed => reasonDeath == DeathReasons.Mental || base.isDelayed;

    public override void Start()
    {
        base.Start();
        if (reasonDeath != DeathReasons.Mental) return;
        GameplayUIManager.Inst?.HideAllElements();
        GamePlayStateManager.Inst?.SetPause(false); // an item may have killed the hero in the inventory screen, which pauses the game
    }

    public override void SetAnimEvent(string eventName)
    {
        base.SetAnimEvent(eventName);
        if (eventName == "OnTransformationEnd") ghoul.StartRoutine(RunAway());
    }

    IEnumerator<Wait> RunAway()
    {
        ghoul.body.Velocity = default;
        ghoul.body.IsKinematic = true;
        ghoul.circleCollider.Enabled = false;
        float angle = Rng.Real(0, 360);
        var end = AngleHelper.GetPos(ghoul.Position, angle, RunAwayDistance);
        bool isToLeft = angle is >= 90 and < 270;
        ghoul.anim.SetInt("Death", -1); // ends the clip of his death
        ghoul.Play("Run", isToLeft ? Direction4.Left : Direction4.Right);
        CameraManager.Instance?.StopFollow();
        for (float time = 0; time < RunAwayTime; time += Time.Delta)
        {
            ghoul.Position += (end - ghoul.Position).Normalized() * RunAwaySpeed * Time.Delta;
            yield return Wait.Frame;
        }
        ghoul.InvokeOnDieEvents();
    }
}
