namespace LanternsBelow;

/// <summary>
/// What is left of one of Dagon's lamps. Whoever stays with it lights it again, for others this time. When Dagon blows at it somebody must stand before it, or it goes out.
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

/// <summary>A boat that has been out there since 1915, and steers by three lights. By two it is slow, by one it stands still, and in the dark it drifts off again.</summary>
public sealed class LostBoat : Component
{
    const float PassageTime = 165, FirstGustDelay = 10, GustInterval = 9, FarScale = 0.5f;

    /// <summary>Its pace, by how many lights burn, from none to three.</summary>
    static readonly float[] pace = [-0.5f, 0, 0.4f, 1];

    /// <summary>On which parts of its way Dagon throws people overboard.</summary>
    static readonly float[] shoves = [0.25f, 0.5f, 0.8f];

    public HarbourLight[] lights = [];
    public SceneObject from = null!, to = null!;

    /// <summary>Where the camera sees its whole way, and not where the reef ends.</summary>
    public SceneObject view = null!;

    /// <summary>Called when Dagon takes a breath, when he shoves the boat, and when it is there.</summary>
    public Action OnBreath = () => { }, OnShove = () => { }, OnHome = () => { };

    float way, next = FirstGustDelay;

    public bool isUnderWay { get; private set; }

    /// <summary>How often Dagon has shoved it.</summary>
    public int shoved { get; private set; }

    /// <summary>Whether it waits. Nobody blows meanwhile.</summary>
    public bool isWaiting { get; set; }

    public void SetOut()
    {
        (isUnderWay, Object.Active) = (true, true);
        foreach (var it in lights) it.isFree = true;
    }

    protected override void Frame()
    {
        Object.LocalPosition = Vector2.Lerp(from.LocalPosition, to.LocalPosition, way) + new Vector2(0, 0.07f * MathF.Sin((float)(Time.Now % 4) * MathF.PI / 2));
        Object.LocalScale = new(FarScale + (1 - FarScale) * way);
        if (!isUnderWay || isWaiting || !GamePlayStateManager.IsHeroFree || PlayerManager.instancePlayer is not { isDead: false }) return;
        if (way < 1)
        {
            way = Math.Clamp(way + pace[lights.Count(it => it.isLit)] * Time.Delta / PassageTime, 0, 1);
            if (shoved < shoves.Length && way >= shoves[shoved])
            {
                (isWaiting, shoved) = (true, shoved + 1);
                OnShove();
                return;
            }
            if (way >= 1) OnHome();
        }
        if ((next -= Time.Delta) > 0) return;
        next = GustInterval;
        var burning = lights.Where(it => it is { isLit: true, isGuttering: false }).OrderBy(_ => Rng.Real(0, 1)).Take(way is < 0.4f or 1 ? 1 : way < 0.75f ? 2 : 3).ToArray();
        foreach (var it in burning) it.Blow();
        if (burning.Length > 0) OnBreath();
    }
}
