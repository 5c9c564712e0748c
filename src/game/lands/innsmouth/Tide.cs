using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A stretch of floor that can go under water, which comes and goes in a second.</summary>
public sealed class Floodable : Component
{
    const float RisingTime = 1.1f;

    static readonly Colour colour = new(0.75f, 1.25f, 1.2f, 0.86f);

    HashSet<(int, int)> tiles = [];
    SpriteRenderer[] water = [];
    Vector2 origin;
    float height;

    public bool isUnder { get; private set; }

    /// <summary>How high the water stands, from 0 to 1.</summary>
    public float Level => height;

    /// <summary>Tells whether somebody at this place stands in the water.</summary>
    public bool IsWet(Vector2 place) => height > 0.5f && Has(place);
    public bool Has(Vector2 place) => tiles.Contains(((int)MathF.Floor(place.X - origin.X), (int)MathF.Floor(place.Y - origin.Y)));

    public static Floodable Over(Room room, HashSet<(int, int)> tiles)
    {
        var sea = Sheet.Load("world/innsmouth").Sprites["sea"];
        var whole = new SceneObject("Flood");
        whole.SetParent(room.floorContainer, keepPlace: false);
        Floodable flood = new() { tiles = tiles, origin = room.Position };
        flood.water = [.. tiles.Select(it => whole.AddChild("Water", new(it.Item1, it.Item2)).Add(new SpriteRenderer
        {
            Sprite = Room.Part(sea, it.Item1, it.Item2, 1) with { Pivot = new(0, 32) }, SortingLayer = Sorting.Floor, Order = 60, Colour = Colour.Clear, Enabled = false,
        }))];
        return whole.Add(flood);
    }

    public void Rise(bool isUnder) => this.isUnder = isUnder;

    /// <summary>Takes the water away at once, where nobody looks.</summary>
    public void Fall()
    {
        (isUnder, height) = (false, 0);
        Show();
    }

    protected override void Frame()
    {
        float goal = isUnder ? 1 : 0;
        if (height == goal) return;
        height = height < goal ? Math.Min(goal, height + Time.Delta / RisingTime) : Math.Max(goal, height - Time.Delta / RisingTime);
        Show();
    }

    void Show()
    {
        foreach (var it in water) (it.Enabled, it.Colour) = (height > 0, colour with { A = colour.A * height });
    }
}

/// <summary>Stone that stays dry, with a lamp in it, which blinks when the stone is about to go under after all.</summary>
public sealed class DryStep : Component
{
    const float BlinkTime = 0.25f;

    Lamp lamp = null!;

    /// <summary>Whether its lamp is lit, and whether it blinks.</summary>
    public bool isLit = true, isBlinking;

    protected override void Wake() => lamp = Object.GetBelow<Lamp>()!;
    protected override void Frame() => lamp.Enabled = isBlinking ? Time.Now % (2 * BlinkTime) < BlinkTime : isLit;
}

/// <summary>
/// Lets the sea come in every few seconds while there is a fight, over everything but dry steps. Whoever wades is slow, and if he stays an arm comes up at him. Who cannot move is
/// left alone.
/// </summary>
public sealed class Tide : Component
{
    const float TideInterval = 16, WarningTime = 2, HighTime = 6, FirstDelay = 5, Wading = 0.5f, WadeTime = 1.1f;

    public static readonly Template Template = new("Innsmouth/Tide", it =>
    {
        Tide tide = new();
        tide.heard = it.FirstTime("TideHeard", Line(Texts.ItClearsItsThroatBefore));
        it.Add(tide);
    });

    readonly Dictionary<Unit, float> waders = [];
    GamePlayEvent heard = null!;
    Room room = null!;
    Floodable flood = null!;
    (SceneObject Cask, Vector2 Place)[] casks = [];
    float time, drift;
    bool isWarned;

    public bool isHigh => flood.isUnder;

    protected override void Wake() => room = Object.GetAbove<Room>()!;
    protected override void FirstFrame()
    {
        flood = Floodable.Over(room, room.Shallows);
        casks = [.. room.Things(InnsmouthProps.FloatingCask.Name).Select(it => (it, it.Position))];
    }
    protected override void SwitchedOn() => (time, isWarned) = (TideInterval - FirstDelay, false);

    protected override void SwitchedOff()
    {
        waders.Clear();
        if (flood.Living() is { } water) water.Fall();
    }

    protected override void Frame()
    {
        Float();
        if (!room.isLiveMonsters)
        {
            flood.Rise(false);
            return;
        }
        time += Time.Delta;
        if (!isWarned && time >= TideInterval - WarningTime) Warn();
        if (time >= TideInterval)
        {
            (time, isWarned) = (0, false);
            flood.Rise(true);
            SoundManager.PlayAt("effects/flood", Position);
        }
        else if (flood.isUnder && time >= HighTime) flood.Rise(false);
    }

    /// <summary>Moves the floating casks a step further on while the water is up.</summary>
    void Float()
    {
        if (drift == flood.Level) return;
        drift = flood.Level;
        foreach (var (cask, place) in casks) cask.Position = PixelHelper.SnapToPixel(place + new Vector2(place.X < Position.X ? drift : -drift, 0));
        if (drift is 0 or 1) ZoneManager.instance?.AdjustNavMaps();
    }

    void Warn()
    {
        isWarned = true;
        SoundManager.PlayAt("effects/gurgle", Position);
        heard.Run(this);
    }

    protected override void PhysicsStep()
    {
        if (!flood.isUnder) return;
        if (PlayerManager.instancePlayer is { } hero) Wade(hero, hero.body);
        foreach (var enemy in room.enemyList)
            if (enemy.body is { IsKinematic: false } body) Wade(enemy, body);
    }

    void Wade(Unit unit, Body body)
    {
        if (unit.isDead || !flood.IsWet(unit.Position) || unit is UnitPlayer hero && !CanMove(hero))
        {
            waders.Remove(unit);
            return;
        }
        body.AddForce(-Wading * body.Velocity * body.Drag * body.Mass);
        float stayed = waders.GetValueOrDefault(unit) + Time.Delta;
        waders[unit] = stayed < WadeTime ? stayed : -WadeTime;
        if (stayed >= WadeTime) TideArm.Reach(room, unit.Position);
    }

    /// <summary>Tells whether the hero could get out of the water. If he is held by ice, a talk or a roll, the sea waits.</summary>
    public static bool CanMove(UnitPlayer hero) =>
        !hero.isFrozen && !hero.IsInvulnerable() && GamePlayStateManager.IsHeroFree
            && hero.playerStatsManager.movementSpeedCoefficient.Value > 0.3f;
}

/// <summary>An arm that comes up in a ring of bubbles and strikes whoever stands there.</summary>
public sealed class TideArm : Component
{
    const float RiseTime = 0.8f, HalfWidth = 0.75f, EndTime = 2.2f;

    static readonly Template template = new("Effects/TideArm", it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/innsmouth").Sprites["bubbles"], SortingLayer = Sorting.Floor, Order = 70 });
        it.Add(new Lamp { Colour = new(0.35f, 1.15f, 0.9f), Radius = 2.6f, Height = 0.4f, HasShadows = false });
        var arm = it.AddChild("Arm");
        arm.Add(new SpriteRenderer { SortingLayer = Sorting.Player });
        arm.Add<SpriteOrder>();
        arm.Add(new Animator(new("creatures/tentacletrap")));
        arm.Active = false;
        it.Add<TideArm>();
    });

    static readonly EffectContainer[] blow = [EffectWords.Read("Physical 3")];

    float time;
    bool isUp;

    public static void Reach(Room room, Vector2 at)
    {
        template.Instantiate(at, parent: room.Object);
        SoundManager.PlayAt("effects/gurgle", at, 0.5f);
    }

    protected override void Frame()
    {
        time += Time.Delta;
        Get<SpriteRenderer>()!.Colour = Colour.White with { A = Math.Clamp(Math.Min(3 * time, EndTime - time), 0, 1) };
        if (time >= EndTime) Object.Destroy();
        if (isUp || time < RiseTime) return;
        isUp = true;
        var arm = Object.Find("Arm")!;
        arm.Active = true;
        arm.Get<Animator>()!.SetInt("Hit", 1);
        Vector2 reach = new(HalfWidth, HalfWidth * 0.7f);
        foreach (var unit in Feet.Within(new(Position - reach, Position + reach), Layers.Player | Layers.Enemy))
            if (unit is not UnitPlayer hero || Tide.CanMove(hero)) unit.SetEffects(blow, Position);
    }

    protected override void SwitchedOff() => Object.Destroy();
}
