namespace LanternsBelow;

/// <summary>When a trap can strike again: SingleUse as soon as its clip is over, Cyclic and Passive after <see cref="Trap.activationPeriod"/>.</summary>
public enum TrapType { SingleUse, Cyclic, Passive }

/// <summary>When a trap hurts: at the step, or when its clip strikes.</summary>
public enum TrapDamageMode { OnEnterTrigger, OnAnimation }

/// <summary>A trap in the floor. A unit that steps on it starts it, but not while the hero cannot be hurt.</summary>
public class Trap : Component, ICloneSceneObject, ITakesTurns
{
    public TrapType type = TrapType.Cyclic;
    public float activationPeriod = 1; // seconds until the trap is ready again
    public Layer activateLayer = Layers.Player | Layers.Enemy;
    public bool actInvisPlayer = true; // whether an invisible hero starts the trap too

    public TrapDamageMode damageMode;
    public EffectContainer[] effects = [];
    public TrapAnimHelper? animHelper;
    public AudioClip[] sounds = [];
    public string sourceTemplateHash = "";
    public Action OnWarn = () => { }; // called when the trap will strike in a moment: see Rhythm

    double readyAt;

    protected Collider hitZone { get; private set; } = null!;

    public string getTemplateHash => sourceTemplateHash;

    public static bool IsPlayerInvulnerable() =>
        PlayerManager.instancePlayer is { } player && (player.IsInvulnerable() || player.GetPassiveEffects(PassiveEffectType.TrapsImmune) != null);

    protected override void Wake()
    {
        hitZone = Get<Collider>()!;
        if (animHelper == null) return;
        animHelper.onDeactivate += ReactivateOnAnimation;
        if (damageMode == TrapDamageMode.OnAnimation) animHelper.onSetDamage += SetDamageToUnit;
    }

    void ReactivateOnAnimation()
    {
        if (type == TrapType.SingleUse) readyAt = 0;
    }

    protected override void FirstFrame()
    {
        if (ZoneManager.instance?.objectsStatus.GetStatus(this, isActive: true) == false) Deactivate();
    }

    public virtual void Activate() => hitZone.Enabled = true;

    public virtual void Deactivate()
    {
        StopRoutines();
        hitZone.Enabled = false;
    }

    protected override void ContactBegan(Collider mine, Collider other) => ContactStayed(mine, other);

    protected override void ContactStayed(Collider mine, Collider other)
    {
        if (!isLed && CheckCollider(other)) Run();
    }

    public bool CheckCollider(Collider other) =>
        activateLayer.Has(other.Object.Layer) && Feet.Of(other) is { } unit && (actInvisPlayer || unit is not UnitPlayer { isInvisible: true });

    /// <summary>Starts the trap, since a unit stands on it. It is called in every step.</summary>
    protected virtual void Run()
    {
        if (Time.Now < readyAt || IsPlayerInvulnerable()) return;
        readyAt = type == TrapType.SingleUse ? double.PositiveInfinity : Time.Now + activationPeriod;
        Strike();
    }

    /// <summary>Whether a <see cref="Rhythm"/> starts it, and no longer the units that step on it.</summary>
    public bool isLed { get; set; }

    public virtual void Warn() => OnWarn();

    public void TakeTurn()
    {
        if (hitZone.Enabled) Strike();
    }

    protected virtual void Strike()
    {
        PlayAnimation();
        if (damageMode == TrapDamageMode.OnEnterTrigger) SetDamageToUnit();
    }

    protected virtual void PlayAnimation() => PlaySound(sounds);

    /// <summary>Hurts the units that stand on it now. A hero who is immune to traps is safe whatever has started it.</summary>
    protected void SetDamageToUnit()
    {
        if (!hitZone.Enabled) return; // switched off on the way
        foreach (var unit in Feet.Within(hitZone.Bounds, activateLayer))
            if (unit is not UnitPlayer || !IsPlayerInvulnerable()) unit.SetEffects(effects, this);
    }

    protected void PlaySound(AudioClip[] clips) => SoundManager.PlayAt(clips, Position);
}
