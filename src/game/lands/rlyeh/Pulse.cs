using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>
/// He breathes. Every third bar of the music, deeper down every second one, the lamps dip, then there is a drum, and light comes up through the joints of the
/// floor. Whoever stands quite still just then is not dreamt: for two seconds nobody sees him, unless he strikes. All pieces that are played here have bars of
/// the same length, so that ear, eye and rule agree; also after a pause, where the bars go on and only the count waits.
/// </summary>
public sealed class Pulse : Component
{
    public const float Bar = 3 * 60 / 92f, Unseen = 2;

    const float Dip = 0.5f, Late = 0.15f, Still = 0.3f, Standing = 0.3f, Glows = 1.7f, Darkness = 0.65f;

    static readonly Colour glow = new(0.42f, 0.95f, 0.8f);

    /// <summary>He has breathed.</summary>
    public event Action OnBeat = () => { };

    GamePlayEvent remark = null!;
    Room room = null!;
    UnitPlayer? faded;
    double inBar;
    float dipping, since = Glows, still;
    int left;

    /// <summary>So many bars from one to the next.</summary>
    int Bars => room.conf is { layer: 3 } or { type: RoomType.Final } ? 2 : 3;

    /// <summary>Seconds from one to the next.</summary>
    public float period => Bars * Bar;

    /// <summary>Seconds to the nearest, before or behind.</summary>
    public float distance => left == 1 ? Math.Min(since, Bar - (float)inBar) : since;

    /// <summary>1 on the beat, then less and less.</summary>
    public float light => since < Glows ? (1 - since / Glows) * (1 - since / Glows) : 0;

    /// <summary>For how long he has not moved, and made no noise.</summary>
    public bool isHeroStill => still >= Still;

    /// <summary>What a land asks for, for each of its rooms.</summary>
    public static void Begin(Room room)
    {
        Pulse pulse = new() { room = room };
        pulse.remark = room.Object.FirstTime("PulseKnown", Line((HeroType.Professor, Texts.ItLookedStraightThroughMe), (HeroType.Ghoul, Texts.ItDidNotSeeUs)));
        room.Object.Add(pulse);
    }

    public static Pulse? Of(Component thing) => thing.Object.GetAbove<Room>()?.Object.Get<Pulse>();

    protected override void SwitchedOn() => (left, dipping, since) = (Bars, 0, Glows);

    protected override void SwitchedOff()
    {
        Lamp.Strength = 1;
        Show(null);
    }

    protected override void Frame()
    {
        double before = inBar;
        inBar = InBar();
        if (Time.Scale == 0)
        {
            dipping = 0;
            return;
        }
        since += Time.Step;
        Watch();
        if (inBar < before) EndBar();
        else if (dipping > 0 || left == 1 && Bar - inBar <= Dip) dipping += Time.Step;
        if (dipping > Dip + Late) dipping = 0; // other music has begun meanwhile
        Light();
    }

    static double InBar() => (SoundManager.Instance?.heardMusic is { IsPlaying: true } music && music.Clip!.Length > Bar ? music.Offset : Time.RealNow) % Bar;

    /// <summary>What nobody could see coming waits for the next bar.</summary>
    void EndBar()
    {
        if (left > 1) left--;
        else if (dipping >= Dip - Late) Breathe();
        else dipping = 0;
    }

    void Breathe()
    {
        (left, dipping, since) = (Bars, 0, 0);
        if (PlayerManager.instancePlayer is { isDead: false } hero && GamePlayStateManager.IsHeroFree)
        {
            SoundManager.PlayAt("effects/pulse", hero.Position);
            if (isHeroStill) Overlook(hero);
        }
        OnBeat();
    }

    void Overlook(UnitPlayer hero)
    {
        hero.Hide("pulse", Unseen, isAnew: true);
        if (room.isLiveMonsters) Remark();
    }

    /// <summary>The hero has understood what happened; he says so once.</summary>
    public void Remark() => Later(1, remark).Run(this);

    void Watch()
    {
        if (PlayerManager.instancePlayer is not { } hero) return;
        still = hero.body.Velocity.Length() < Standing && Time.Now - hero.lastBlow > Still ? still + Time.Step : 0;
        Show(hero.isHidden ? hero : null);
    }

    /// <summary>He sees himself how little of him there is.</summary>
    void Show(UnitPlayer? hidden)
    {
        if (faded == hidden) return;
        if (faded.Exists()) (faded.mainSprite.Colour, faded.mainSprite.Outline) = (Colour.White, null);
        faded = hidden;
        if (hidden != null) (hidden.mainSprite.Colour, hidden.mainSprite.Outline) = (Colour.White with { A = 0.45f }, glow);
    }

    void Light()
    {
        Lamp.Strength = dipping > 0 ? 1 - Darkness * Math.Min(1, 2 * dipping / Dip) : Math.Min(1, 1 - Darkness + 2 * since);
        Lamp.Ambient = Colour.Mix(Colour.Mix(Colour.Black, room.AmbientLight, 0.4f + 0.6f * Lamp.Strength), glow, 0.5f * light);
    }
}

/// <summary>A light that comes from below, with each breath.</summary>
public sealed class ShinesOnThePulse : Component
{
    const float Rest = 0.45f, Full = 2.6f, FaintRays = 0.25f;

    Pulse? pulse;
    Lamp lamp = null!;
    SpriteRenderer? rays;

    protected override void FirstFrame() => (pulse, lamp, rays) = (Pulse.Of(this), Object.GetBelow<Lamp>()!, Object.Find("Rays")?.Get<SpriteRenderer>());

    protected override void Frame()
    {
        if (pulse == null) return;
        lamp.Intensity = Rest + Full * pulse.light;
        rays?.Colour = Colour.White with { A = FaintRays + (1 - FaintRays) * pulse.light };
    }
}
