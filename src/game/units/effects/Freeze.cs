namespace LanternsBelow;

/// <summary>
/// Freezes a hero or an enemy. In the first half of the time the unit slows down until it stands, and ice grows around it; in the second half the ice melts,
/// and the unit speeds up again. With 6 seconds, the unit stands from 0.7 on, the ice begins to melt at 3.4, and the unit to move at 4.5. Frozen enemies resist
/// less. A frozen unit cannot be frozen again.
/// </summary>
public sealed class Freeze : SpecialEffect, IDurationEffect
{
    enum Phase { Freezing, Thawing, MovingAgain }

    const float AnimationLength = 1.1f; // seconds in which the ice grows, or melts

    readonly float totalDuration; // seconds
    readonly float standTime; // seconds between slowing down and speeding up
    readonly int percentWeakenEnemies; // by how much enemies resist less
    float timeToAccelerate; // seconds in which the unit slows down, or speeds up

    // How far it is
    Phase phase;
    float mainTimer; // seconds since the beginning
    float timer; // seconds of the present half. In the first half it runs twice as fast, so a unit freezes faster than it thaws
    float animStartTime; // when the ice begins to grow or to melt, by the timer
    bool animStarted; // whether it has, in the present half
    float currentUnitSlowdownValue; // from 0 to -1, added to the speed coefficient
    bool isActive = true, isPartOfGlobal;

    // The unit, and what is done to it
    Unit? target;
    Unit? enemy; // the target, if it is an enemy
    Animator? targetAnimator;
    FreezeAnimatorController? freezeInstance; // the ice around it
    bool holdsInput; // whether a hero cannot act because of this

    public Freeze(int duration, int percentWeakenEnemies = 0)
    {
        this.percentWeakenEnemies = percentWeakenEnemies;
        bool standsStill = duration > 2; // a shorter one only slows down and speeds up
        timeToAccelerate = standsStill ? 1.5f : 1.1f;
        totalDuration = standsStill ? duration : 2 * timeToAccelerate;
        standTime = totalDuration - 2 * timeToAccelerate;
    }

    float speedupStartTime => totalDuration / 2 - timeToAccelerate; // when the unit moves again, by the timer of the second half
    bool standsLongEnough => standTime >= AnimationLength; // for the ice to grow, or to melt, meanwhile

    public float durationTime => totalDuration;
    public override bool IsActive() => isActive;
    public override bool CanBeCancelled() => false;
    public override EffectVisualType GetEffectVisualType() => EffectVisualType.Freeze;
    public override SimpleEffectContainer? GetSimpleEffectContainer() =>
        new(UnitStat.MovementSpeedCoefficient, currentUnitSlowdownValue, SpecialEffectActivationType.Passive);

    public override void Begin(Unit unit, bool isPartOfGlobal)
    {
        target = unit;
        enemy = unit.type == UnitType.Enemy ? unit : null;
        this.isPartOfGlobal = isPartOfGlobal;
        if (enemy == null && unit.type != UnitType.Player)
        {
            isActive = false;
            OnEffectStop?.Invoke(this);
            return;
        }
        (enemy as IMortal)?.OnDie += StartThaw;
        enemy?.GetEffectManager()?.unitStatsManager.ModifyDamageResists(-percentWeakenEnemies);
        targetAnimator = unit.Get<Animator>();
        // the ice grows once the unit stands or, if it stands only briefly, in time to be there before the thaw
        animStartTime = standsLongEnough ? timeToAccelerate : totalDuration / 2 - AnimationLength;
        GlobalTime.onUpdate += Step;
        GlobalTime.onLateUpdate += Animate;
    }

    void Step()
    {
        if (!isActive) return;
        if (!target.Exists())
        {
            Stop();
            return;
        }
        mainTimer += Time.Delta;
        if (phase == Phase.Freezing && mainTimer >= totalDuration / 2) StartThaw();
        else if (!isPartOfGlobal && mainTimer > totalDuration) Stop();
    }

    /// <summary>Begins the second half. An enemy that dies thaws at once.</summary>
    void StartThaw()
    {
        timer = 0;
        phase = Phase.Thawing;
        animStarted = false;
        // the ice has melted when the unit moves again
        animStartTime = standsLongEnough ? totalDuration / 2 - (timeToAccelerate + AnimationLength) : 0;
        if (speedupStartTime < 0.5f) timeToAccelerate = 0.75f; // after a short freeze the unit moves later, since the ice has to melt first
        (enemy as IMortal)?.OnDie -= StartThaw;
        if (freezeInstance == null && enemy is not { isDead: true }) TakeIce();
    }

    void Animate()
    {
        if (!isActive || !target.Exists()) return;
        timer += Time.Delta;
        if (phase == Phase.Freezing)
        {
            timer += Time.Delta; // once more: in this half it runs twice as fast
            SlowDown();
        }
        else SpeedUp();
        bool isIceDue = !animStarted && timer >= animStartTime;
        if (!isIceDue) return;
        animStarted = true;
        if (phase == Phase.Freezing) Enclose();
        else freezeInstance?.EndIceAnimation();
    }

    /// <summary>Lets the ice grow around the unit. A hero cannot act from now on.</summary>
    void Enclose()
    {
        if (target is UnitPlayer { isDead: false } hero)
        {
            holdsInput = true;
            GamePlayStateManager.Inst?.DisableInput();
            hero.Hide("Ice", totalDuration - mainTimer, evenAfterAttack: true); // enemies ignore him, since he cannot defend himself
        }
        TakeIce();
        freezeInstance?.BeginIceAnimation();
    }

    void SlowDown()
    {
        float slowedPart = Math.Clamp(timer / (timeToAccelerate - 0.2f), 0, 1); // the unit stands 0.2 seconds before its clip does
        targetAnimator?.Speed = Math.Clamp(1 - timer / timeToAccelerate, 0, 1);
        currentUnitSlowdownValue = -slowedPart;
        if (slowedPart >= 1) target!.isFrozen = true;
    }

    void SpeedUp()
    {
        if (timer < speedupStartTime)
        {
            if (target is { isFrozen: true, isDead: false }) targetAnimator?.Speed = 0; // a hit may have started the animation again
            return;
        }
        if (phase == Phase.Thawing)
        {
            phase = Phase.MovingAgain;
            Release();
        }
        float partOfSpeed = Math.Clamp((timer - speedupStartTime) / timeToAccelerate, 0, 1);
        targetAnimator?.Speed = partOfSpeed;
        currentUnitSlowdownValue = partOfSpeed - 1;
    }

    /// <summary>Lets the unit act again.</summary>
    void Release()
    {
        target!.isFrozen = false;
        if (holdsInput && !target.isDead) GamePlayStateManager.Inst?.EnableInput();
        holdsInput = false;
    }

    /// <summary>Takes ice from the pool, and puts it around the unit.</summary>
    void TakeIce()
    {
        if (!target.Exists() || SpecialEffectsHolder.Instance?.freezeEffectAnimation is not { } ice) return;
        freezeInstance = ZoneManager.instance!.pool.GetObject<FreezeAnimatorController>(ice);
        freezeInstance.Object.SetParent(target.Object);
        freezeInstance.Position = target.Position;
        freezeInstance.Fit(target.Get<SpriteRenderer>()?.Sprite?.Bounds.Max.Y ?? 0);
    }

    public override void Stop()
    {
        if (!isActive) return;
        isActive = false;
        currentUnitSlowdownValue = 0;
        GlobalTime.onUpdate -= Step;
        GlobalTime.onLateUpdate -= Animate;
        if (target.Exists()) Release();
        (enemy as IMortal)?.OnDie -= StartThaw;
        enemy?.GetEffectManager()?.unitStatsManager.ResetDamageResistsModifier();
        targetAnimator?.Speed = 1;
        bool isIceStillHere = freezeInstance.Exists() && freezeInstance.Object.Parent == target?.Object; // else it is back in the pool, or on another unit
        if (isIceStillHere) freezeInstance!.Vanish();
        OnEffectStop?.Invoke(this);
    }
}
