using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A beam of sunlight that mirrors pass on. It burns all units in it, and opens a lock that it warms for long enough.</summary>
public sealed class NoonBeam : Component
{
    const float Width = 0.34f, LongestWay = 20, MeltTime = 1.6f, BurnInterval = 0.5f;

    /// <summary>For how many seconds the beam does not burn a hero who has just turned a mirror.</summary>
    const float SpareTime = 1.2f;

    const int MostMirrors = 5;

    static readonly EffectContainer[] scorch = [EffectWords.Read("Fire 1.5")];
    static readonly Colour noon = new(1.6f, 1.45f, 1.1f, 0.55f);
    static RayHit[] met = new RayHit[16];

    public static readonly Template
        Template = new("Desert/NoonBeam", it =>
        {
            it.Add(new Line { Width = Width, SortingLayer = Sorting.Effects, Colour = noon, EndColour = noon });
            it.AddChild("Shaft").Add(new Line
            {
                Width = Width, SortingLayer = Sorting.Effects, Colour = noon, EndColour = noon with { A = 0 }, Points = { default, new(0, 4) },
            });
            it.Add<NoonBeam>();
        }),
        Mirror = new("Desert/BronzeMirror", it =>
        {
            it.BeUsable(DesertProps.BronzeMirror, isOnMap: false);
            it.Add<TurningMirror>();
        }),
        Lock = new("Desert/HeatLock", it =>
        {
            DesertProps.HeatLock.Extend(it);
            it.Add<SpriteOutline>();
            var niche = it.AddGift(new(0, -0.7f));
            var heat = it.Add<HeatLock>();
            var markOpened = it.MarkDone(restore: heat.Open, "HeatLock");
            heat.OnOpen = () => All(markOpened, Sound("effects/lever"), Line(Texts.SomewhereALockGotWarm), niche).Run(heat);
        });

    readonly Dictionary<Unit, double> sparedUntil = []; // when the beam can burn each unit again
    Line line => field ??= Get<Line>()!;
    SceneObject spot = null!;
    HeatLock? goal;
    float warmFor;

    protected override void Wake()
    {
        spot = Object.AddChild("End");
        spot.Add(new Lamp { Colour = new(1.5f, 1.25f, 0.8f), Radius = 3, HasShadows = false });
    }

    protected override void FirstFrame() => goal = Object.GetAbove<Room>()!.Object.GetBelow<HeatLock>();

    protected override void Frame()
    {
        line.Points.Clear();
        line.Points.Add(default);
        Vector2 from = Position, way = -Vector2.UnitY;
        TurningMirror? last = null;
        bool isWarming = false;
        for (int i = 0; i < MostMirrors; i++)
        {
            var (end, mirror, isLock) = Follow(from, way, last);
            line.Points.Add(end - Position);
            Burn(from, end, last ?? (Component)this);
            isWarming = isLock;
            if (mirror == null)
            {
                spot.Position = end;
                break;
            }
            from = end;
            way = mirror.way;
            last = mirror;
        }
        warmFor = isWarming ? warmFor + Time.Delta : 0;
        if (goal is { isOpen: false } && warmFor >= MeltTime) goal.Melt();
    }

    /// <summary>Follows the beam to the next mirror, or to whatever else stops it.</summary>
    (Vector2 End, TurningMirror? Mirror, bool IsLock) Follow(Vector2 from, Vector2 way, TurningMirror? last)
    {
        int count = Physics.RayCast(from, way, LongestWay, Layers.Wall | Layers.Border | Layers.Item, met);
        for (int i = 0; i < count; i++)
        {
            var hit = met[i];
            if (hit.Collider.IsTrigger || hit.Object == last?.Object) continue;
            if (hit.Object.Get<TurningMirror>() is { } mirror) return (mirror.Position, mirror, IsLock: false);
            if (hit.Object.GetAbove<RoomItem>() is { isLower: true }) continue; // the beam passes over low things
            return (from + way * hit.Distance, null, hit.Object.Get<HeatLock>() != null);
        }
        return (from + way * LongestWay, null, IsLock: false);
    }

    void Burn(Vector2 from, Vector2 to, Component source)
    {
        Vector2 wide = new(Width / 2);
        foreach (var unit in Feet.Within(new(Vector2.Min(from, to) - wide, Vector2.Max(from, to) + wide), Layers.Player | Layers.Enemy))
        {
            if (Time.Now < sparedUntil.GetValueOrDefault(unit)) continue;
            sparedUntil[unit] = Time.Now + BurnInterval;
            unit.SetEffects(scorch, source, unit.Position);
        }
    }

    public void Spare(Unit unit) => sparedUntil[unit] = Time.Now + SpareTime;

    protected override void SwitchedOff() => sparedUntil.Clear();
}

/// <summary>A mirror that passes the beam on to one side. Each use turns it by a quarter.</summary>
public sealed class TurningMirror : Component, IInteractiveItem, ISavedThing
{
    static readonly Vector2[] ways = [new(0, -1), new(1, 0), new(0, 1), new(-1, 0)];

    int quarter;
    bool hasSpoken;

    public Vector2 way => ways[quarter];
    public bool isActivate => false;

    public string[] savedState
    {
        get => [quarter.ToString()];
        set
        {
            if (value is [var text] && int.TryParse(text, out int number) && number >= 0 && number < ways.Length) quarter = number;
        }
    }

    public void Use(UnitPlayer player)
    {
        quarter = (quarter + 1) % ways.Length;
        Show();
        SoundManager.PlayAt("effects/lever", Position);
        Object.GetAbove<Room>()!.Object.GetBelow<NoonBeam>()?.Spare(player);
        if (hasSpoken) return;
        hasSpoken = true;
        foreach (var it in Object.GetAbove<Room>()!.Object.AllBelow<TurningMirror>()) it.hasSpoken = true;
        Line(Texts.ItTurnsSoDoesTheNoon).Run(this);
    }

    protected override void FirstFrame() => Show();

    /// <summary>Shows its face, its back or one side, as it is turned.</summary>
    void Show()
    {
        var picture = Get<SpriteRenderer>()!;
        picture.Sprite = StoryThings.Picture(quarter switch { 0 => "desert/mirror_down", 2 => "desert/mirror_up", _ => "desert/bronze_mirror" });
        picture.FlipX = quarter == 3;
    }
}

/// <summary>A lock that opens when the beam has warmed it.</summary>
public sealed class HeatLock : Component
{
    public Action OnOpen = () => { };

    public bool isOpen { get; private set; }

    public void Open() => isOpen = true;

    public void Melt()
    {
        Open();
        OnOpen();
    }
}
