namespace LanternsBelow;

/// <summary>
/// The last candle that he has not blown out. Whoever goes there takes a flame along, which is enough for one lamp; but it rains, so he has to be quick.
/// </summary>
public sealed class LastFlame : Component
{
    const float BurnTime = 4.5f, Reach = 1.7f, SmallGlow = 1.5f, LargeGlow = 5;

    static readonly AudioClip[] flare = AudioClip.LoadTakes("effects/candle"), hiss = AudioClip.LoadTakes("effects/acid_hiss");

    public HarbourLight[] lights = [];

    /// <summary>Who has the candle.</summary>
    public SceneObject keeper = null!;

    /// <summary>The flame that the hero shields with his hand.</summary>
    public SceneObject inHands = null!;
    public Lamp glow = null!;

    /// <summary>Called when the hero has taken a flame, and when all lamps burn.</summary>
    public Action OnTaken = () => { }, OnBright = () => { };

    float left;

    public bool isDark { get; private set; }
    public bool isCarried => left > 0;

    public void BlowOut()
    {
        isDark = true;
        foreach (var it in lights) it.NeedFire(Give);
    }

    bool Give()
    {
        bool isGiven = isCarried;
        left = 0;
        return isGiven;
    }

    protected override void Frame()
    {
        if (!isDark || !GamePlayStateManager.IsHeroFree || PlayerManager.instancePlayer is not { isDead: false } hero) return;
        if (PlayerManager.IsHeroWithin(keeper.Position, Reach))
        {
            if (!isCarried) SoundManager.PlayAt(flare, hero.Position);
            left = BurnTime;
            OnTaken();
        }
        else if (isCarried && (left -= Time.Delta) <= 0) SoundManager.PlayAt(hiss, hero.Position);
        inHands.Active = isCarried;
        inHands.Position = hero.Position + new Vector2(hero.faceDirection == Direction4.Left ? -0.4f : 0.4f, 0.8f);
        glow.Radius = SmallGlow + (LargeGlow - SmallGlow) * left / BurnTime;
        if (!Array.TrueForAll(lights, it => it.isLit)) return;
        isDark = inHands.Active = false;
        OnBright();
    }
}
