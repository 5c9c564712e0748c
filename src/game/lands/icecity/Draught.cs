namespace LanternsBelow;

/// <summary>Out of a gate, in its turn. Whoever runs with it arrives sooner; whoever does not grows cold.</summary>
public sealed class Draught : Drift
{
    const float Turn = 4, Rest = 0.5f, Length = 10, Width = 2.8f;

    public static readonly Template[] All = [Make("Right", new(1, 0), 0), Make("Up", new(0, 1), 1), Make("Left", new(-1, 0), 2)];

    static Template Make(string name, Vector2 way, int turn) => new("IceCity/Draught" + name, it =>
    {
        it.Add(new SpriteRenderer { Sprite = Sheet.Load("world/traps").Sprites["vent"], SortingLayer = Sorting.Floor, Order = 20 });
        it.Add(new BoxCollider { Size = new Vector2(Width) + Vector2.Abs(way) * (Length - Width), Offset = way * Length / 2, IsTrigger = true });
        var snow = it.AddChild("Wind").Add(new Particles
        {
            Sprites = [Sheet.Load("world/doors").Sprites[way.Y == 0 ? "draught" : "draught_steep"]], Rate = 64, Lifetime = (1, 1.4f), Speed = (7, 9), Scale = (1, 2),
            Direction = AngleHelper.Vector2Angle(way), Spread = 3,
            Area = new Vector2(Width - 0.4f) * (Vector2.One - Vector2.Abs(way)) + new Vector2(0.3f), Colour = new(1.1f, 1.7f, 2.6f, 0.85f), Glow = 0.7f,
            SortingLayer = Sorting.Effects,
        });
        it.Add(new Draught
        {
            flow = way * 2.2f, every = 3 * (Turn + Rest), lasts = Turn, first = 1.5f + turn * (Turn + Rest), shelter = Layers.Item, particles = snow,
            sounds = AudioClip.LoadTakes("effects/gate_groan")
        });
    });

    protected override Vector2 ForceOn(Unit unit, Body body)
    {
        if (unit is UnitPlayer && Vector2.Dot(body.Velocity, flow) <= 0.5f) Cold.OfHero!.Feel();
        return base.ForceOn(unit, body);
    }
}
