namespace LanternsBelow;

/// <summary>
/// What is left of one of Dagon's lamps. Whoever stays with it lights it again, for others this time. When Dagon blows at it somebody must stand before it, or
/// it goes out.
/// </summary>
public sealed class HarbourLight : Component
{
    const float Reach = 1.7f, KindleTime = 2.5f, GustTime = 5.5f, WideRing = 1.6f, NarrowRing = 0.4f;

    static readonly Colour kindling = new(1.5f, 1.05f, 0.5f, 0.8f), blowing = new(0.5f, 1.4f, 1.3f, 0.9f);
    static readonly AudioClip[] flare = AudioClip.LoadTakes("effects/candle"), hiss = AudioClip.LoadTakes("effects/acid_hiss");

    public SpriteRenderer renderer = null!;
    public Sprite lit = null!, dark = null!;
    public Lamp flame = null!;

    /// <summary>A ring that closes as the wick catches, and opens again while the wind is at it.</summary>
    public Line ring = null!;

    /// <summary>Called when somebody is near, and when it has caught fire.</summary>
    public Action OnNear = () => { }, OnLit = () => { };

    float kindled, gust;
    Func<bool>? takesFire;

    /// <summary>Whether somebody else holds his coat before it. It is a short one, and only helps for a while.</summary>
    public bool isKept { get; set; }
    public bool isFree { get; set; }
    public bool isLit { get; private set; }
    public bool isGuttering => gust > 0;

    public void Blow() => gust = isLit ? GustTime : 0;

    /// <summary>Puts it out and wets its wick, so that somebody must bring fire.</summary>
    public void NeedFire(Func<bool> takesFire)
    {
        this.takesFire = takesFire;
        if (isLit) Turn(false, hiss);
    }

    protected override void Frame()
    {
        if (!isFree) return;
        if (GamePlayStateManager.IsHeroFree) Burn(PlayerManager.IsHeroWithin(Position, Reach));
        ring.Enabled = !isLit || isGuttering;
        ring.Colour = isGuttering ? blowing : kindling;
        ring.Object.LocalScale = new(NarrowRing + (WideRing - NarrowRing) * (isGuttering ? gust / GustTime : 1 - kindled / KindleTime));
        flame.Flicker = isGuttering ? 0.9f : 0.08f;
    }

    void Burn(bool isNear)
    {
        if (isNear) OnNear();
        if (!isLit && isNear && (takesFire?.Invoke() ?? (kindled += Time.Delta) >= KindleTime)) Turn(true, flare);
        else if (isGuttering && isNear) gust = 0;
        else if (isGuttering && (gust -= isKept ? Time.Delta / 2 : Time.Delta) <= 0) Turn(false, hiss);
    }

    void Turn(bool isOn, AudioClip[] sound)
    {
        isLit = isOn;
        kindled = 0;
        gust = 0;
        flame.Enabled = isOn;
        renderer.Sprite = isOn ? lit : dark;
        SoundManager.PlayAt(sound, Position);
        if (isOn) OnLit();
    }
}
