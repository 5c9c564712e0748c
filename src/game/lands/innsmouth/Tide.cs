using LanternsBelow.GamePlayEvents;
using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A stretch of floor that can go under: its water comes and goes in a second.</summary>
public sealed class Floodable : Component
{
    const float RisingTime = 1.1f;

    static readonly Colour colour = new(0.75f, 1.25f, 1.2f, 0.86f);

    HashSet<(int, int)> tiles = [];
    SpriteRenderer[] water = [];
    Vector2 origin;
    float height;

    public bool isUnder { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float Level => height;

    /// <summary>A body in it stands in the water.</summary>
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

    /// <summary>At once, where nobody looks.</summary>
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

/// <summary>Stone that stays dry, with a lamp let into it. What blinks is about to go under.</summary>
public sealed class DryStep : Component
{
    const float Blink = 0.25f;

    Lamp lamp = null!;

    /// <summary>The lamp is lit, and whether it is about to go out.</summary>
    public bool isLit = true, isBlinking;

    protected override void Wake() => lamp = Object.GetBelow<Lamp>()!;
    protected override void Frame() => lamp.Enabled = isBlinking ? Time.Now % (2 * Blink) < Blink : isLit;
}

/// <summary>
/// The sea keeps its hours: it clears its throat, comes in over everything that is no dry step, and goes. Whoever wades is slow, and if he stays, bubbles rise
/// around him and an arm comes up there. Who cannot move is left alone. When the fight is over, so is the tide.
/// </summary>
public sealed class Tide : Component
{
    const float Every = 16, Warning = 2, Lasts = 6, First = 5, Wading = 0.5f, Patience = 1.1f;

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
    protected override void SwitchedOn() => (time, isWarned) = (Every - First, false);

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
        if (!isWarned && time >= Every - Warning) Warn();
        if (time >= Every)
        {
            (time, isWarned) = (0, false);
            flood.Rise(true);
            SoundManager.PlayAt("effects/flood", Position);
        }
        else if (flood.isUnder && time >= Lasts) flood.Rise(false);
    }

    /// <summary>What was cover lies a step further on while the water is up.</summary>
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
        waders[unit] = stayed < Patience ? stayed : -Patience;
        if (stayed >= Patience) TideArm.Reach(room, unit.Position);
    }

    /// <summary>Ice, a talk, a roll: for whoever is held by something the sea waits.</summary>
    public static bool CanMove(UnitPlayer hero) =>
        !hero.isFrozen && !hero.IsInvulnerable() && GamePlayStateManager.IsHeroFree
            && hero.playerStatsManager.movementSpeedCoefficient.Value > 0.3f;
}

/// <summary>A ring of bubbles, and then an arm that comes up in it.</summary>
public sealed class TideArm : Component
{
    const float Rising = 0.8f, HalfWidth = 0.75f, Gone = 2.2f;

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
        Get<SpriteRenderer>()!.Colour = Colour.White with { A = Math.Clamp(Math.Min(3 * time, Gone - time), 0, 1) };
        if (time >= Gone) Object.Destroy();
        if (isUp || time < Rising) return;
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
