namespace LanternsBelow;

/// <summary>Damage and effects on the hero, and how they are seen and heard.</summary>
public abstract partial class UnitPlayer
{
    public FXEventSystem? vfx; // shows the hits
    public UnitSFX? unitSfx; // plays the hero's sounds
    public Vector2 lastHitPoint; // where hits on the hero are shown

    /// <summary>Heard at each hit on the hero, since he cries out only now and then.</summary>
    public AudioClip[] struckSounds = AudioClip.LoadTakes("effects/struck");
    public float hitSfxDelay = 3; // seconds between two cries of the hero

    public readonly Assailants assailants = new(); // who has hurt the hero lately

    double timePlaySoundHit; // the moment from which he may cry out again

    public Vector2 HitPosition => lastHitPoint;

    /// <summary>Whether a scene protects the hero from all damage, also from effects that he already has.</summary>
    public bool isImunForAllDamage { get; private set; }

    public void SetImunForDamge(bool isImun)
    {
        isImunForAllDamage = isImun;
        effectsManager.isPause = isImun;
    }

    /// <summary>Whether the hero himself is invulnerable, and not only protected by a scene.</summary>
    public virtual bool IsInvulnerable() => isInvulnerable;

    /// <summary>Whether no new damage or effect reaches the hero, for either reason.</summary>
    protected bool IsProtected => isInvulnerable || isImunForAllDamage;

    public virtual bool IsVulnerableToDamageMethod(DamageMethod method) => true; // the Professor's shield stops his own mines

    public override EffectsManager GetEffectManager() => effectsManager;
    public void RemoveAllNegativeEffects() => effectsManager.RemoveNegativeEffects();
    public void UpdateEffectsManager() => effectsManager.Update();

    /// <summary>Returns the effects of one type that the hero's clothes and weapons have; null if there are none.</summary>
    public List<IPassiveEffect>? GetPassiveEffects(PassiveEffectType type)
    {
        var worn = effectsManager.GetPassiveEffects(type);
        return worn?.Count > 0 ? worn : null;
    }

    /// <summary>Hurts the hero by a copy of the damage, which belongs to the attacker. The hit is heard, and often shakes the camera.</summary>
    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (IsProtected) return;
        NoteAssailant(damage);
        NoteHitPoint(hitPoint);
        effectsManager.SetEffect(damage.Clone());
        bool isBlow = damage.type == DamageType.Physical || damage.method is DamageMethod.Melee or DamageMethod.Ranged;
        if (isBlow && damage.value > 0) unitSfx?.PlaySound(struckSounds);
        if (ShowDice.Percent(50)) CameraManager.Instance?.Shake(1, time: 0.2f);
    }

    /// <summary>Applies an effect to the hero. If it is damage, there is neither sound nor shaking.</summary>
    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint)
    {
        if (IsProtected) return;
        if (effect is Damage damage) NoteAssailant(damage);
        NoteHitPoint(hitPoint);
        effectsManager.SetEffect(effect);
    }

    /// <summary>Notes where the hero was hit, or a place close by: else equal hits would all be shown at the same point.</summary>
    void NoteHitPoint(Vector2 hitPoint) => lastHitPoint = hitPoint + Rng.InsideCircle() * 0.1f;

    void NoteAssailant(Damage damage)
    {
        if (damage is { value: > 0, from: { } source } && source != this) assailants.Add(source, damage.value);
    }

    /// <summary>Shows that the hero has lost health. Called by his stats.</summary>
    void VisualizeHit()
    {
        if (isDead || vfx == null) return;
        vfx.AnimateColorBlink(mainSprite);
        if (anim.Playing == "Idle") anim.SetTrigger("Hit"); // other clips go on, such as that of a blow
        vfx.ShowHitParticles(Position + UnitParts.Chest);
        vfx.ShowHitSplash(Position + UnitParts.Chest);
        if (ShowDice.Percent(30) && ZoneManager.instance?.actualRoom is { } room) vfx.ShowGroundStain(Position, room);
        if (Time.Now <= timePlaySoundHit) return;
        unitSfx?.PlaySound(SoundClipType.Hit);
        int earlierOrLater = ShowDice.Int(-1, 2); // seconds: -1, 0 or 1
        timePlaySoundHit = Time.Now + hitSfxDelay + earlierOrLater;
    }
}
