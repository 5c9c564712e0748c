namespace LanternsBelow;

/// <summary>The Professor's shield. While it is up, blows and shots cost energy instead of health, and parasites on the hero die.</summary>
public sealed class Shield : Component
{
    const float FlashTime = 0.12f; // seconds

    static readonly Colour Light = new(0.5f, 1.3f, 1.2f);

    public float decreaseEnergyRegen = 2; // energy that the hero regains less in a second while the shield is up

    /// <summary>Raised when the shield has stopped a hit, or a part of it.</summary>
    public event Action OnBlocked = () => { };

    public AudioClip[] raiseSound = AudioClip.LoadTakes("effects/shield_up"), hitSound = AudioClip.LoadTakes("effects/hit_glass"),
        breakSound = AudioClip.LoadTakes("effects/break_glass");

    UnitPlayer player = null!;
    ClipPlayer anim = null!;
    Lamp light = null!;
    SpriteRenderer sprite = null!;
    Clip raiseClip = null!; // played backwards when it is lowered
    Clip holdClip = null!;
    bool isTransitionAnim; // whether it is being raised or lowered

    public bool isActive { get; private set; }
    public bool isCanUseShield => !isTransitionAnim;

    protected override void Wake()
    {
        player = Get<UnitPlayer>()!;
        player.OnDie += ShieldDisable; // a hero who comes back has to raise the shield again
        var picture = Object.AddChild("Shield");
        sprite = picture.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        picture.Add(new SpriteOrder { isStatic = false, sortingOrderTweak = 2 });
        anim = picture.Add<ClipPlayer>();
        light = picture.Add(new Lamp { Colour = Light, Radius = 2.5f, Enabled = false });
        raiseClip = StatusClips.Load("world/shots", "shield", framesPerSecond: 40);
        holdClip = StatusClips.Load("world/shots", "shield_hold", isLoop: true);
        anim.Finished = OnTransitionAnimEnd;
    }

    /// <summary>Begins without a shield each time that the hero is switched on.</summary>
    protected override void SwitchedOn()
    {
        ShieldDisable();
        isTransitionAnim = false;
        anim.Object.Active = false;
    }

    /// <summary>Raises the shield, or lowers it.</summary>
    public void ShieldUse()
    {
        if (isActive) ShieldDisable();
        else ShieldEnable();
    }

    void ShieldEnable()
    {
        isActive = true;
        isTransitionAnim = true;
        anim.Object.Active = true;
        light.Enabled = true;
        anim.Play(raiseClip);
        PlaySound(raiseSound);
        player.playerStatsManager.AddStatValue(UnitStat.EnergyRegeneration, -decreaseEnergyRegen);
        player.KillAllParasites();
        player.isKillsParasites = true; // also those that cling to him while the shield is up
    }

    void ShieldDisable()
    {
        if (!isActive) return;
        isActive = false;
        isTransitionAnim = true;
        anim.Play(raiseClip, isReversed: true);
        var stats = player.playerStatsManager;
        // gives back what the shield has taken: nothing, if a resurrection has reset the stat meanwhile
        float taken = stats.GetStatBaseValue(UnitStat.EnergyRegeneration) - stats.energyRegeneration.ValueUnmodified;
        stats.AddStatValue(UnitStat.EnergyRegeneration, taken);
        player.isKillsParasites = false;
    }

    void OnTransitionAnimEnd()
    {
        isTransitionAnim = false;
        if (isActive) anim.Play(holdClip);
        else anim.Object.Active = false;
    }

    /// <summary>Pays for physical damage with energy. What the energy does not cover stays in the damage, and lowers the shield.</summary>
    public void ResolveDamage(Damage damage)
    {
        if (!isActive || damage.type != DamageType.Physical) return;
        var stats = player.playerStatsManager;
        float paid = Math.Min(stats.energy.Value, damage.value);
        bool isEnough = paid >= damage.value;
        damage.value -= paid;
        stats.ChangeEnergyValue(-paid);
        if (paid > 0)
        {
            sprite.Flash = 1;
            OnBlocked();
        }
        if (isEnough)
        {
            PlaySound(hitSound);
            return;
        }
        PlaySound(breakSound);
        ShieldDisable();
        CameraManager.Instance?.Shake(1, time: 0.2f);
    }

    protected override void Frame() => sprite.Flash = Math.Max(0, sprite.Flash - Time.Delta / FlashTime);

    void PlaySound(AudioClip[] clips) => player.unitSfx?.PlaySound(clips);
}
