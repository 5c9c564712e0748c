namespace LanternsBelow;

/// <summary>
/// Wind out of one of three gates, which blow in turn. A gate that is struck blows at once. The wind blows enemies away,
/// and chills a hero who does not run with it.
/// </summary>
public sealed class Draught : Drift
{
    const int Gates = 3;
    const float BlowTime = 4, RestTime = 0.5f; // seconds
    const float Length = 10, Width = 2.8f; // tiles
    const float Strength = 2.2f, EnemyFactor = 1.8f; // for the hero, and how many times as strong for enemies

    public static readonly Template[] All = [Make("Right", new(1, 0), turn: 0), Make("Up", new(0, 1), turn: 1), Make("Left", new(-1, 0), turn: 2)];

    public static readonly Template Gate = new("IceCity/KnockingGate", it =>
    {
        IceCityProps.WindGate.Extend(it);
        Struck.Add(it, _ => BlowAtOnce(it));
    });

    static Template Make(string name, Vector2 way, int turn) => new("IceCity/Draught" + name, it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/traps").Sprites["vent"], SortingLayer = Sorting.Floor, Order = 20 });
        Vector2 along = Vector2.Abs(way), across = Vector2.One - along;
        it.Add(new BoxCollider { Size = Length * along + Width * across, Offset = way * Length / 2, IsTrigger = true });
        var snow = it.AddChild("Wind").Add(new Particles
        {
            Sprites = [Sheet.Load("world/icecity").Sprites[way.Y == 0 ? "wind_streak" : "wind_streak_up"]], Rate = 50, Lifetime = (0.9f, 1.2f), Speed = (8, 11),
            Direction = AngleHelper.Vector2Angle(way), Spread = 3, Area = (Width - 0.4f) * across + new Vector2(0.3f),
            Colour = new(0.9f, 1.15f, 1.5f, 0.6f), Glow = 0.4f, SortingLayer = Sorting.Effects,
        });
        it.Add(new Draught
        {
            flow = way * Strength, every = Gates * (BlowTime + RestTime), lasts = BlowTime, first = 1.5f + turn * (BlowTime + RestTime),
            shelter = Layers.Item, particles = snow, sounds = AudioClip.LoadTakes("effects/gate_groan")
        });
    });

    /// <summary>Lets the wind of this gate blow at once, and all others as much sooner, so that the order stays.</summary>
    static void BlowAtOnce(SceneObject gate)
    {
        var all = gate.GetAbove<Room>()!.Object.AllBelow<Draught>();
        float sooner = all.MinBy(it => Vector2.Distance(it.Position, gate.Position))!.untilNext;
        foreach (var it in all) it.SkipAhead(sooner);
    }

    /// <summary>Returns the force on a unit, and lets the hero feel the cold.</summary>
    protected override Vector2 ForceOn(Unit unit, Body body)
    {
        var force = base.ForceOn(unit, body);
        if (unit is not UnitPlayer) return force * EnemyFactor;
        bool runsWithIt = Vector2.Dot(body.Velocity, flow) > 0.5f;
        if (!runsWithIt) Cold.AddToHero()!.Feel();
        return force;
    }
}
