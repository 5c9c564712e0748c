using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// Makes a room "breathe" in time with the music, as all rooms of R'lyeh do. Before each breath the lamps grow dim; then there is a drum, and light comes up
/// through the floor. If the hero stands still just then, no enemy sees him for two seconds, unless he strikes. A breath comes at the end of every third bar of
/// the music, in the rooms furthest from the entrance of every second one.
/// </summary>
public sealed class Pulse : Component
{
    public const float Bar = 3 * 60 / 92f; // seconds of three beats, at 92 a minute; all music in R'lyeh has bars of this length

    const int FurthestLayer = 3; // of the zone's rooms, counted from its entrance

    // seconds
    const float WarningTime = 0.5f; // for which the lamps are dim before a breath
    const float Tolerance = 0.15f; // by which the warning may be shorter or longer
    const float GlowTime = 1.7f; // for which light comes through the floor
    const float StillTime = 0.3f; // for which the hero must have stood still
    const float HiddenTime = 2; // for which no enemy sees him then

    const float StandingSpeed = 0.3f; // tiles a second, below which the hero stands still
    const float Darkness = 0.65f; // the part of their light that the lamps lose

    static readonly Colour glow = new(0.42f, 0.95f, 0.8f);

    public event Action OnBreath = () => { };

    GamePlayEvent remark = null!;
    Room room = null!;
    UnitPlayer? faded; // the hero, while he is shown faintly
    double inBar; // seconds since this bar of the music began
    int barsLeft; // until the next breath, this one included
    float warnedFor; // seconds for which the lamps have been dim; 0 if they are not
    float sinceBreath = GlowTime; // seconds
    float stillFor; // seconds for which the hero has stood still

    int Bars => room.conf is { layer: FurthestLayer } or { type: RoomType.Final } ? 2 : 3; // from one breath to the next
    public float period => Bars * Bar; // seconds from one breath to the next

    /// <summary>Seconds to the nearest breath, the last or the next one.</summary>
    public float toNearestBreath => barsLeft == 1 ? Math.Min(sinceBreath, Bar - (float)inBar) : sinceBreath;

    /// <summary>How bright the light from the floor is: 1 with the breath, then less and less.</summary>
    public float light => sinceBreath < GlowTime ? (1 - sinceBreath / GlowTime) * (1 - sinceBreath / GlowTime) : 0;

    public bool isHeroStill => stillFor >= StillTime; // he has neither moved nor attacked for a moment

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

    protected override void Frame()
    {
        double before = inBar;
        inBar = FindPlaceInBar();
        if (Time.Scale == 0) // the music goes on during a pause, but its bars are not counted
        {
            warnedFor = 0;
            return;
        }
        sinceBreath += Time.Step;
        WatchHero();
        bool isBarOver = inBar < before;
        bool isBreathNear = barsLeft == 1 && Bar - inBar <= WarningTime;
        if (isBarOver) EndBar();
        else if (isBreathNear || warnedFor > 0) warnedFor += Time.Step;
        if (warnedFor > WarningTime + Tolerance) warnedFor = 0; // the breath does not come: other music has begun, and with it another bar
        DimLamps();
    }

    /// <summary>Returns how many seconds of the present bar are over. Without music a clock keeps the time.</summary>
    static double FindPlaceInBar()
    {
        if (SoundManager.Instance?.heardMusic is { IsPlaying: true } music && music.Clip!.Length > Bar) return music.Offset % Bar;
        return Time.RealNow % Bar;
    }

    void WatchHero()
    {
        if (PlayerManager.instancePlayer is not { } hero) return;
        bool isStill = hero.body.Velocity.Length() < StandingSpeed && Time.Now - hero.lastAttackTime > StillTime;
        stillFor = isStill ? stillFor + Time.Step : 0;
        ShowFaintly(hero.isHidden ? hero : null);
    }

    /// <summary>Counts the bars. A breath of which the player was not warned is put off by a bar.</summary>
    void EndBar()
    {
        bool wasWarned = warnedFor >= WarningTime - Tolerance;
        if (barsLeft > 1) barsLeft--;
        else if (wasWarned) Breathe();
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
        OnBreath();
    }

    /// <summary>Lets the hero say, once, that he was not seen.</summary>
    public void Remark() => Later(1, remark).Run(this);

    void DimLamps()
    {
        Lamp.Strength = warnedFor > 0 ? 1 - Darkness * Math.Min(1, 2 * warnedFor / WarningTime) : Math.Min(1, 1 - Darkness + 2 * sinceBreath);
        var dimmed = Colour.Mix(Colour.Black, room.AmbientLight, 0.4f + 0.6f * Lamp.Strength);
        Lamp.Ambient = Colour.Mix(dimmed, glow, 0.5f * light);
    }

    /// <summary>Shows a hidden hero faintly, and with null the one before as usual.</summary>
    void ShowFaintly(UnitPlayer? hidden)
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

    protected override void SwitchedOff()
    {
        Lamp.Strength = 1;
        ShowFaintly(null);
    }
}

/// <summary>Makes a lamp, and the rays over it, shine brightly with each breath of the <see cref="Pulse"/>.</summary>
public sealed class ShinesOnThePulse : Component
{
    const float UsualLight = 0.45f, BreathLight = 2.6f; // the second is added with a breath
    const float FaintRays = 0.25f; // how much of the rays is seen between two breaths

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
        lamp.Intensity = UsualLight + BreathLight * pulse.light;
        rays?.Colour = Colour.White with { A = FaintRays + (1 - FaintRays) * pulse.light };
    }
}
