namespace LanternsBelow;

/// <summary>Dot Malloy, the Thief: a blade, throwing knives, a roll, and smoke that makes her invisible.</summary>
public sealed class Thief : RollingHero
{
    public static readonly Asset<BasePlayerStats> Stats = new("Heroes/ThiefStats", () => new()
    {
        health = 21, healthLimit = 21, energy = 24, energyLimit = 24, energyRegenration = 2, movementSpeed = 5.2f, sight = 8,
    });

    public static readonly Template Template = new("Heroes/Thief", it => it.AddHero(new Thief
    {
        heroType = HeroType.Thief, baseStats = Stats, distanceFlip = 3.8f, speedFlip = 10, flipShadow = it.AddFlipShadow(), throwCost = 2, smokeCost = 20,
        poolSourceObject = HeroParts.Pooled,
        // "d=4.3Ph s=2.4" is 4.3 points of physical damage and 2.4 blows a second; ItemWeapons explains the other letters
        meleeWeapon = it.Add(HeroParts.Blade("d=4.3Ph s=2.4 r=0.2-1.15 w=0.75", "knife_swing", "Dots Knife")),
    }, "thief", voice: "thief"));

    const float NoKnivesMsgMinTime = 3; // seconds between two messages

    public float throwCost, smokeCost; // energy
    public float smokeAnimTime = 2; // seconds in which she draws the smoke around her
    public int smokeDuration = 10; // seconds in which it hides her
    public float smokeAlpha = 0.5f; // the opacity of her picture meanwhile
    public bool isInSmoke;

    Routine? smokeRoutine;
    double noMessageUntil; // about missing knives
    UnitState enterSmokeState = null!;

    public void EnterSmoke()
    {
        isInSmoke = true;
        var smoke = GlobalBundles.Get(GlobalEffectName.Smoke);
        smoke.duration = smokeDuration;
        effectsManager.SetEffect(smoke.GetCopy());
        smokeRoutine = After(smokeDuration, GetOutOfSmoke);
    }

    public void GetOutOfSmoke()
    {
        if (!isInSmoke) return;
        isInSmoke = false;
        smokeRoutine?.Stop();
        effectsManager.RemoveGlobalEffect(GlobalEffectName.Smoke);
        SetAlpha(1);
    }

    public void SetAlpha(float alpha) => mainSprite.Colour = mainSprite.Colour with { A = alpha };

    public void NoKnivesMsg()
    {
        if (Time.Now < noMessageUntil) return;
        noMessageUntil = Time.Now + NoKnivesMsgMinTime;
        GameUIMessages.DisplayText(Texts.NoKnivesLeft, Colour.White);
    }

    protected override void InitStates()
    {
        var flip = new SpellFlipPlayer(this, flipProps: this, flipShadow) { spellIndex = 1 };
        var melee = new ThiefMelee(this);
        var throwing = new ThiefThrowKnife(this) { spellIndex = 0 };
        var smoke = new ThiefEnterSmoke(this) { spellIndex = 2 };
        flipState = flip;
        enterSmokeState = smoke;
        SetTouchButtons(smoke, flip, throwing);

        // the states that may follow each state, in the order in which they are tried
        idleState.AddLinks(flip, throwing, smoke, melee, backwardMoveState, moveState);
        moveState.AddLinks(flip, throwing, smoke, melee, backwardMoveState, idleState);
        flip.AddLinks(flip, throwing, smoke, melee, moveState, idleState);
        backwardMoveState.AddLinks(flip, throwing, smoke, melee, moveState, idleState);
        melee.AddLinks(flip, melee, throwing, smoke, moveState, idleState);
        throwing.AddLinks(flip, melee, backwardMoveState, moveState, throwing, smoke, idleState);
        smoke.AddLinks(flip, melee, backwardMoveState, moveState, throwing, idleState);
    }

    protected override void Frame()
    {
        if (isInSmoke && currentState != enterSmokeState) SetAlpha(smokeAlpha);
        base.Frame();
    }

    /// <summary>Ends the smoke too, else the Thief would come back half transparent.</summary>
    public override void ResurrectFinish()
    {
        GetOutOfSmoke();
        base.ResurrectFinish();
    }

    protected override void SwitchedOff()
    {
        GetOutOfSmoke();
        base.SwitchedOff();
    }
}

/// <summary>Strikes with the blade, forehand and backhand in turn.</summary>
public sealed class ThiefMelee(UnitPlayer player) : ActState(player)
{
    bool isBackhand; // whether the next blow is one

    public override bool isCanTransition
    {
        get
        {
            bool isWanted = player.input.attack != Direction4.None;
            if (isActing || !isWanted) return false;
            return player.meleeWeapon!.IsReadyToStrike && HasEnergy(player.meleeWeapon.parameters.energyCost);
        }
    }

    public override void Start()
    {
        base.Start();
        isDrawingBack = true;
        Spend(player.meleeWeapon!.parameters.energyCost);
        player.AimBlow(player.meleeWeapon);
        player.anim.Speed = player.meleeWeapon.parameters.AtkSpeed;
        player.Play(isBackhand ? "Backhand" : "Melee", player.lastAttackDirection);
        isBackhand = !isBackhand;
    }

    public override void Update()
    {
        player.MoveDuringBlow();
        base.Update();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnMeleeEnd") EndAct();
        if (eventName != "AttackTrigger") return;
        isDrawingBack = false;
        player.Strike(player.meleeWeapon!);
    }
}

/// <summary>Throws a knife from the special slot.</summary>
public sealed class ThiefThrowKnife(Thief thief) : SpellState(thief)
{
    const float PlaybackSpeed = 2.5f;

    static readonly AudioClip[] throwSound = AudioClip.LoadTakes("effects/knife_swing");

    readonly MuzzlePoints hand = new(thief, "Throw", "OnThrow");
    Vector2 throwVector; // where the player aimed when the throw began
    Template? knife; // the one in her hand
    bool isThrowing;

    bool isLoaded => thief.inventory.specialSlot.item?.data is SpecialItemData; // whether she has a knife left

    public override bool usesUpItem => true;
    public override bool isAvailable => !isThrowing && isLoaded && energy > thief.throwCost;

    /// <summary>Also tells the player when she has no knife left.</summary>
    public override bool isCanTransition
    {
        get
        {
            if (isThrowing || !isSelected) return false;
            if (isLoaded) return HasEnergy(thief.throwCost);
            thief.NoKnivesMsg();
            return false;
        }
    }

    public override void Start()
    {
        knife = thief.TakeSpecialItem()!.template!;
        isThrowing = true;
        Spend(thief.throwCost);
        throwVector = Aim();
        thief.faceDirection = AngleHelper.Vector2Direction4(throwVector);
        thief.anim.Speed = PlaybackSpeed;
        thief.Play("Throw", thief.faceDirection);
        PlaySound(throwSound);
    }

    public override void Update()
    {
        if (!isThrowing) ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnThrow") LetGo();
        else if (eventName == "OnThrowEnd") isThrowing = false;
    }

    public override void Finish()
    {
        isThrowing = false;
        thief.anim.Speed = 1;
    }

    void LetGo()
    {
        thief.NoteAttack();
        var settings = knife!.Prototype.Get<ThiefKnife>()!.rangedWeaponSettings;
        settings.Initialize(thief.playerStatsManager);
        var start = thief.Position + hand.Of(thief.faceDirection, isMoving: false);
        var direction = AimHelp.Bend(start, throwVector, settings.ShotRange, settings.projectileSpeed);
        float deviation = Rng.Real(-settings.dispersionAngle, settings.dispersionAngle);
        float angle = (int)AngleHelper.Vector2EulerZ(direction) + deviation;
        List<Damage> allDamage = [.. settings.allDamage.Select(it => it.With(DamageMethod.Ranged, Math.Max(0, it.value + settings.AtkBonus)))];
        allDamage.AddRange(thief.effectsManager.GetAllOnHitEffects() ?? []);
        Bullet.Launch(knife, start, angle).Initialize(settings.projectileSpeed, settings.ShotRange, allDamage, settings.specialEffects);
    }
}

/// <summary>Makes the Thief invisible at once, while the clip still plays.</summary>
public sealed class ThiefEnterSmoke(Thief thief) : ActState(thief)
{
    static readonly AudioClip[] smokeSound = AudioClip.LoadTakes("effects/smoke");

    protected override float cost => thief.smokeCost;
    protected override bool isReady => !thief.isInSmoke && !isActing;

    public override void Start()
    {
        base.Start();
        thief.anim.Speed = 1 / thief.smokeAnimTime;
        thief.Play("EnterSmoke", thief.faceDirection);
        Spend(cost);
        PlaySound(smokeSound);
        Blast.Show(SpellEffects.Smoke, thief.Position + new Vector2(0, 0.5f));
        thief.EnterSmoke();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnAnimationEnd") return;
        EndAct();
        thief.SetAlpha(thief.smokeAlpha);
    }
}
