using static LanternsBelow.Tale;

namespace LanternsBelow;

/// <summary>A beam of sunlight that mirrors pass on. It burns all units in it, and opens a lock that it warms for long enough.</summary>
public sealed class NoonBeam : Component
{
    const float Width = 0.34f, LongestWay = 20; // tiles
    const int MostMirrors = 5; // or the beam could go round for ever
    const float MeltTime = 1.6f, BurnInterval = 0.5f; // seconds
    const float SpareTime = 1.2f; // seconds for which it does not burn a hero who has just turned a mirror

    static readonly EffectContainer[] scorch = [EffectWords.Read("Fire 1.5")];
    static readonly Colour noon = new(1.6f, 1.45f, 1.1f, 0.55f);
    static RayHit[] hits = new RayHit[16];

    public static readonly Template Template = new("Desert/NoonBeam", it =>
    {
        it.Add(new Line { Width = Width, SortingLayer = Sorting.Effects, Colour = noon, EndColour = noon });
        it.AddChild("Shaft").Add(new Line
        {
            Width = Width, SortingLayer = Sorting.Effects, Colour = noon, EndColour = noon with { A = 0 }, Points = { default, new(0, 4) },
        });
        it.Add<NoonBeam>();
    });

    readonly Dictionary<Unit, double> sparedUntil = []; // when the beam can burn each unit again
    Line line => field ??= Get<Line>()!;
    SceneObject spot = null!; // the light where the beam ends
    HeatLock? heatLock; // of the room
    float warmFor; // seconds for which the beam has warmed it

    protected override void Wake()
    {
        spot = Object.AddChild("End");
        spot.Add(new Lamp { Colour = new(1.5f, 1.25f, 0.8f), Radius = 3, HasShadows = false });
    }

    protected override void FirstFrame() => heatLock = Object.GetAbove<Room>()!.Object.GetBelow<HeatLock>();

    protected override void Frame()
    {
        line.Points.Clear();
        line.Points.Add(default);
        var from = Position;
        var direction = -Vector2.UnitY;
        TurningMirror? mirror = null; // the last one on its way
        bool isWarming = false;
        for (int i = 0; i < MostMirrors; i++)
        {
            var obstacle = FindObstacle(from, direction, mirror, out var end);
            line.Points.Add(end - Position);
            Burn(from, end, source: mirror ?? (Component)this);
            isWarming = obstacle?.Get<HeatLock>() != null;
            mirror = obstacle?.Get<TurningMirror>();
            if (mirror == null)
            {
                spot.Position = end;
                break;
            }
            from = end;
            direction = mirror.direction;
        }
        warmFor = isWarming ? warmFor + Time.Delta : 0;
        if (heatLock is { isOpen: false } && warmFor >= MeltTime) heatLock.Melt();
    }

    /// <summary>Follows the beam to the next mirror, or to whatever else stops it. Null if it ends in the air.</summary>
    /// <param name="passedOnBy">the mirror at which this part of the beam begins</param>
    static SceneObject? FindObstacle(Vector2 from, Vector2 direction, TurningMirror? passedOnBy, out Vector2 end)
    {
        int count = Physics.RayCast(from, direction, LongestWay, Layers.Wall | Layers.Border | Layers.Item, hits);
        foreach (var hit in hits.AsSpan(0, count))
        {
            var thing = hit.Object;
            if (hit.Collider.IsTrigger || thing == passedOnBy?.Object) continue;
            bool isMirror = thing.Get<TurningMirror>() != null;
            if (!isMirror && thing.GetAbove<RoomItem>() is { isLower: true }) continue; // the beam passes over low things
            end = isMirror ? thing.Position : from + direction * hit.Distance;
            return thing;
        }
        end = from + direction * LongestWay;
        return null;
    }

    void Burn(Vector2 from, Vector2 to, Component source)
    {
        Vector2 margin = new(Width / 2);
        foreach (var unit in Feet.Within(new(Vector2.Min(from, to) - margin, Vector2.Max(from, to) + margin), Layers.Player | Layers.Enemy))
        {
            if (Time.Now < sparedUntil.GetValueOrDefault(unit)) continue;
            sparedUntil[unit] = Time.Now + BurnInterval;
            unit.SetEffects(scorch, source, unit.Position);
        }
    }

    public void Spare(Unit unit) => sparedUntil[unit] = Time.Now + SpareTime;

    protected override void SwitchedOff() => sparedUntil.Clear();
}

/// <summary>A lock that opens when the beam has warmed it for long enough. In the niche behind it is a chest.</summary>
public sealed class HeatLock : Component
{
    public static readonly Template Template = new("Desert/HeatLock", it =>
    {
        DesertProps.HeatLock.Extend(it);
        it.Add<SpriteOutline>();
        var gift = it.AddGift(new(0, -0.7f));
        var heatLock = it.Add<HeatLock>();
        var markOpened = it.MarkDone(restore: () => heatLock.isOpen = true, "HeatLock");
        heatLock.reward = All(markOpened, Sound("effects/lever"), Line(Texts.SomewhereALockGotWarm), gift);
    });

    GamePlayEvent reward = null!;

    public bool isOpen { get; private set; }

    public void Melt()
    {
        isOpen = true;
        reward.Run(this);
    }
}
