using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Makes the room "breathe" in time with the music, as all rooms of R'lyeh do: at the end of every third bar, deeper down of every second one, the lamps grow
/// dim, then there is a drum, and light comes up through the floor. If the hero stands still just then, no enemy sees him for two seconds, unless he strikes.
/// All music in R'lyeh has bars of the same length. During a pause the bars go on, but are not counted.
/// </summary>
public sealed class Pulse : Component
{
    public const float Bar = 3 * 60 / 92f; // seconds of three beats, at 92 a minute
    public const float HiddenTime = 2; // seconds for which no enemy sees the hero

    const int LastLayer = 3; // the rooms furthest from the zone's entrance
    const float DipTime = 0.5f; // seconds for which the lamps are dim before a breath
    const float Tolerance = 0.15f; // seconds
    const float StillTime = 0.3f; // seconds for which the hero must have stood still
    const float StandingSpeed = 0.3f; // tiles a second, below which he stands still
    const float GlowTime = 1.7f; // seconds for which light comes through the floor
    const float Darkness = 0.65f; // the part of their light that the lamps lose

    static readonly Colour glow = new(0.42f, 0.95f, 0.8f);

    /// <summary>Called with each breath.</summary>
    public event Action OnBeat = () => { };

    GamePlayEvent remark = null!;
    Room room = null!;
    UnitPlayer? faded;
    double inBar; // seconds since this bar of the music began
    float warnedFor; // seconds for which the lamps have been dim, which warns of the next breath; 0 if they are not
    float sinceBreath = GlowTime; // seconds since the last breath
    float stillFor; // seconds for which the hero has stood still
    int barsLeft; // until the next breath, this one included

    /// <summary>How many bars there are from one breath to the next.</summary>
    int Bars => room.conf is { layer: LastLayer } or { type: RoomType.Final } ? 2 : 3;

    /// <summary>Seconds from one breath to the next.</summary>
    public float period => Bars * Bar;

    /// <summary>Seconds to the nearest breath, before or behind.</summary>
    public float toNearestBreath => barsLeft == 1 ? Math.Min(sinceBreath, Bar - (float)inBar) : sinceBreath;

    /// <summary>How bright it is: 1 on the beat, then less and less.</summary>
    public float light => sinceBreath < GlowTime ? (1 - sinceBreath / GlowTime) * (1 - sinceBreath / GlowTime) : 0;

    /// <summary>Whether the hero has not moved for a moment, and made no noise.</summary>
    public bool isHeroStill => stillFor >= StillTime;

    /// <summary>Adds a pulse to a room. The room styles of R'lyeh call this.</summary>
    public static void Begin(Room room)
    {
        var remark = Line((HeroType.Professor, Texts.ItLookedStraightThroughMe), (HeroType.Ghoul, Texts.ItDidNotSeeUs));
        room.Object.Add(new Pulse { room = room, remark = room.Object.FirstTime("PulseKnown", remark) });
    }

    public static Pulse? Of(Component thing) => thing.Object.GetAbove<Room>()?.Object.Get<Pulse>();

    protected override void SwitchedOn()
    {
        barsLeft = Bars;
        warnedFor = 0;
        sinceBreath = GlowTime;
    }

    protected override void SwitchedOff()
    {
        Lamp.Strength = 1;
        ShowHidden(null);
    }

    protected override void Frame()
    {
        double before = inBar;
        inBar = InBar();
        if (Time.Scale == 0)
        {
            warnedFor = 0;
            return;
        }
        sinceBreath += Time.Step;
        WatchHero();
        bool isBarOver = inBar < before;
        bool isBreathNear = barsLeft == 1 && Bar - inBar <= DipTime;
        if (isBarOver) EndBar();
        else if (isBreathNear || warnedFor > 0) warnedFor += Time.Step;
        if (warnedFor > DipTime + Tolerance) warnedFor = 0; // the breath does not come: other music has begun, and with it another bar
        DimLamps();
    }

    static double InBar()
    {
        if (SoundManager.Instance?.heardMusic is { IsPlaying: true } music && music.Clip!.Length > Bar) return music.Offset % Bar;
        return Time.RealNow % Bar;
    }

    /// <summary>Counts the bars. A breath of which the player was not warned is left out.</summary>
    void EndBar()
    {
        if (barsLeft > 1) barsLeft--;
        else if (warnedFor >= DipTime - Tolerance) Breathe();
        else warnedFor = 0;
    }

    void Breathe()
    {
        barsLeft = Bars;
        warnedFor = 0;
        sinceBreath = 0;
        if (PlayerManager.instancePlayer is { isDead: false } hero && GamePlayStateManager.IsHeroFree)
        {
            SoundManager.PlayAt("effects/pulse", hero.Position);
            if (isHeroStill) hero.Hide("pulse", HiddenTime, evenAfterAttack: true);
            if (isHeroStill && room.isLiveMonsters) Remark();
        }
        OnBeat();
    }

    /// <summary>Lets the hero say, once, that he was not seen.</summary>
    public void Remark() => Later(1, remark).Run(this);

    void WatchHero()
    {
        if (PlayerManager.instancePlayer is not { } hero) return;
        bool isStill = hero.body.Velocity.Length() < StandingSpeed && Time.Now - hero.lastAttackTime > StillTime;
        stillFor = isStill ? stillFor + Time.Step : 0;
        ShowHidden(hero.isHidden ? hero : null);
    }

    /// <summary>Shows the hero faintly while he is hidden.</summary>
    void ShowHidden(UnitPlayer? hidden)
    {
        if (faded == hidden) return;
        if (faded.Exists())
        {
            faded.mainSprite.Colour = Colour.White;
            faded.mainSprite.Outline = null;
        }
        faded = hidden;
        if (hidden == null) return;
        hidden.mainSprite.Colour = Colour.White with { A = 0.45f };
        hidden.mainSprite.Outline = glow;
    }

    void DimLamps()
    {
        Lamp.Strength = warnedFor > 0 ? 1 - Darkness * Math.Min(1, 2 * warnedFor / DipTime) : Math.Min(1, 1 - Darkness + 2 * sinceBreath);
        Lamp.Ambient = Colour.Mix(Colour.Mix(Colour.Black, room.AmbientLight, 0.4f + 0.6f * Lamp.Strength), glow, 0.5f * light);
    }
}

/// <summary>Makes a lamp shine brightly with each breath of the <see cref="Pulse"/>.</summary>
public sealed class ShinesOnThePulse : Component
{
    const float DimLight = 0.45f, BrightLight = 2.6f, FaintRays = 0.25f;

    Pulse? pulse;
    Lamp lamp = null!;
    SpriteRenderer? rays;

    protected override void FirstFrame()
    {
        pulse = Pulse.Of(this);
        lamp = Object.GetBelow<Lamp>()!;
        rays = Object.Find("Rays")?.Get<SpriteRenderer>();
    }

    protected override void Frame()
    {
        if (pulse == null) return;
        lamp.Intensity = DimLight + BrightLight * pulse.light;
        rays?.Colour = Colour.White with { A = FaintRays + (1 - FaintRays) * pulse.light };
    }
}
