namespace LanternsBelow;

/// <summary>The way that somebody is about to come, drawn on the floor from him on. He strikes whom it holds.</summary>
public sealed class ChargeMark : Component
{
    public const float HalfWidth = 0.9f;

    const int UnderFeet = 10000;

    static readonly Template template = new("Effects/ChargeMark", it =>
    {
        it.Add(new Line
        {
            Width = 2 * HalfWidth, SortingLayer = Sorting.EnemyBodies, Order = UnderFeet, Glow = 1, Colour = new(1.4f, 0.4f, 0.2f, 0.65f),
            EndColour = new(1.4f, 0.4f, 0.2f, 0.25f),
        });
        it.Add<FloorSign>();
        it.Add<ChargeMark>();
    });

    Vector2 way;
    float time, seconds;

    /// <param name="from">if it is somebody else who comes</param>
    public static ChargeMark Show(UnitEnemy enemy, Vector2 way, float seconds, Vector2? from = null)
    {
        var mark = template.Instantiate<ChargeMark>(from ?? enemy.Position, parent: enemy.room.Object);
        mark.way = way;
        mark.seconds = seconds;
        return mark;
    }

    public bool Holds(Vector2 feet)
    {
        var (to, along) = (feet - Position, way.Normalized());
        return Vector2.Dot(to, along) is var far && far >= 0 && far <= way.Length() && Vector2.Distance(to, far * along) <= HalfWidth;
    }

    /// <summary>How far somebody stands from its middle.</summary>
    public float DistanceTo(Vector2 place) => DistanceTo(place, Position, way);

    public static float DistanceTo(Vector2 place, Vector2 from, Vector2 way) =>
        Vector2.Distance(place, from + way * Math.Clamp(Vector2.Dot(place - from, way) / way.LengthSquared(), 0, 1));

    protected override void Frame()
    {
        time += Time.Delta;
        var points = Get<Line>()!.Points;
        points.Clear();
        points.Add(default);
        points.Add(way * Math.Min(1, 2 * time / seconds));
    }
}
