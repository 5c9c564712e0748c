namespace LanternsBelow;

/// <summary>Damage and effects on the hero, and how they are seen and heard.</summary>
public abstract partial class UnitPlayer
{
    /// <summary>For developers: the hero loses no health.</summary>
    public static bool debugInvulnerability;

    public FXEventSystem? vfx;
    public UnitSFX? unitSfx;
    public Vector2 lastHitPoint;
    public float hitSfxDelay = 3; // seconds between two cries of the hero

    /// <summary>Heard at each hit on the hero, since he cries out only now and then.</summary>
    public AudioClip[] struckSounds = AudioClip.LoadTakes("effects/struck");

    public readonly Assailants assailants = new();

    double timePlaySoundHit;
    Lamp? movingLight;
    float iniLightRadius, iniMovingLightIntensity, curSight;

    public Vector2 HitPosition => lastHitPoint;

    /// <summary>Whether a scene protects the hero from all damage, also from effects that he already has.</summary>
    public bool isImunForAllDamage { get; private set; }

    /// <summary>Whether no new damage or effect reaches him. <see cref="IsInvulnerable"/> leaves out the protection by a scene.</summary>
    protected bool IsProtected => isInvulnerable || isImunForAllDamage;

    public override EffectsManager GetEffectManager() => effectsManager;
    public void RemoveAllNegativeEffects() => effectsManager.RemoveNegativeEffects();
    public void UpdateEffectsManager() => effectsManager.Update();

    /// <summary>Returns the effects of one type that the hero's clothes and weapons have; null if there are none.</summary>
    public List<IPassiveEffect>? GetPassiveEffects(PassiveEffectType type)
    {
        var worn = effectsManager.GetPassiveEffects(type);
        return worn?.Count > 0 ? worn : null;
    }

    public virtual bool IsInvulnerable() => isInvulnerable;
    public void SetImunForDamge(bool isImun) => isImunForAllDamage = effectsManager.isPause = isImun;
    public virtual bool IsVulnerableToDamageMethod(DamageMethod method) => true; // the Professor's shield stops his own mines

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (IsProtected) return;
        NoteAssailant(damage);
        lastHitPoint = hitPoint + Rng.InsideCircle() * 0.1f;
        effectsManager.SetEffect(damage.Clone());
        bool isBlow = damage.type == DamageType.Physical || damage.method is DamageMethod.Melee or DamageMethod.Ranged;
        if (isBlow && damage.value > 0) unitSfx?.PlaySound(struckSounds);
        if (ShowDice.Percent(50)) CameraManager.Instance?.Shake(1, time: 0.2f);
    }

    public override void SetEffect(ISpecialEffect effect, Vector2 hitPoint)
    {
        if (IsProtected) return;
        if (effect is Damage damage) NoteAssailant(damage);
        lastHitPoint = hitPoint + Rng.InsideCircle() * 0.1f;
        effectsManager.SetEffect(effect);
    }

    void NoteAssailant(Damage damage)
    {
        if (damage is { value: > 0, from: { } source } && source != this) assailants.Add(source, damage.value);
    }

    void VisualizeHit() // called by OnGetDamage of his stats
    {
        if (isDead || vfx == null) return;
        vfx.AnimateColorBlink(mainSprite);
        if (anim.Playing == "Idle") anim.SetTrigger("Hit"); // other clips go on, such as that of a blow
        vfx.ShowHitParticles(Position + UnitParts.Chest);
        vfx.ShowHitSplash(Position + UnitParts.Chest);
        if (ShowDice.Percent(30) && ZoneManager.instance?.actualRoom is { } room) vfx.ShowGroundStain(Position, room);
        if (Time.Now <= timePlaySoundHit) return;
        unitSfx?.PlaySound(SoundClipType.Hit);
        timePlaySoundHit = Time.Now + hitSfxDelay + ShowDice.Int(-1, 2);
    }

    void InitLight()
    {
        movingLight = Object.Find("MovingLight")?.Get<Lamp>();
        iniLightRadius = movingLight?.Radius ?? 0;
        iniMovingLightIntensity = movingLight?.Intensity ?? 0;
        curSight = baseStats.sight;
    }

    /// <summary>Adapts the range and brightness of the hero's light to his sight.</summary>
    void ModifySight(float value)
    {
        if (value == 0 || value == curSight) return;
        curSight = value;
        float ratio = value / baseStats.sight;
        movingLight?.Radius = iniLightRadius * ratio;
        movingLight?.Intensity = iniMovingLightIntensity * ratio;
    }

    public void DebugDie(DamageType reason) => SetDamage(new(reason, 10000), Position);
    public void DebugAddMaddness(float value) => SetEffect(new Damage(DamageType.Mental, value), Position);

    /// <summary>For developers: a key for each effect on the hero.</summary>
    void DebugEffects()
    {
        if (Quoxle.isOpen) return; // the keys write into the console
        Damage Lasting(DamageType type, float value, int duration) => new(type, value) { isPeriodic = true, duration = duration };
        void Try(Key key, Func<ISpecialEffect?> make)
        {
            if (Input.IsPressed(key) && make() is { } effect) SetEffect(effect, Position);
        }
        Try(Key.Keypad7, () => new Freeze(2));
        Try(Key.Keypad1, () => Lasting(DamageType.Fire, 0.25f, 15));
        Try(Key.Keypad2, () => Lasting(DamageType.Ice, 0.25f, 5));
        Try(Key.Keypad3, () => Lasting(DamageType.Physical, 1, 5));
        Try(Key.Keypad4, () => Lasting(DamageType.Acid, 0.25f, 5));
        Try(Key.Keypad5, () =>
            new EffectFactory
            {
                effectType = SpecialEffectType.ModifyStat, stat = UnitStat.Health, duration = 5, value = 1, isPeriodic = true, isInstant = true,
            }.GetEffect(1));
        Try(Key.Keypad6, () => new Invisibility { duration = 5 });
        Try(Key.Keypad9, () => new SafeRoomEscape());
        Try(Key.Keypad8, () => new Stun { duration = 5, value = 50 });
    }
}
