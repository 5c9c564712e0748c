namespace LanternsBelow;

/// <summary>A strip on the floor that shows where an attacker will run and strike the hero. It fills up until the attacker has passed.</summary>
public sealed class ChargeMark : Component
{
    public const float HalfWidth = 0.8f; // tiles

    const int UnderFeet = 10000; // order in its layer: over the bodies that lie there, and under all who stand

    static readonly Template template = new("Effects/ChargeMark", it =>
    {
        Line Draw(string name, float width, float opacity) => it.AddChild(name)
            .Add(new Line { Width = width, SortingLayer = Sorting.EnemyBodies, Order = UnderFeet, Glow = 1, Colour = new(1.7f, 0.4f, 0.2f, opacity) });
        var mark = it.Add(new ChargeMark
        {
            edge = Draw("Edge", width: 0.08f, opacity: 0.9f), floor = Draw("Floor", 2 * HalfWidth, opacity: 0.14f),
            fill = Draw("Fill", 2 * HalfWidth, opacity: 0.26f),
        });
        mark.edge.Object.Add<FloorSign>();
    });

    Line edge = null!; // around the strip
    Line floor = null!; // the whole strip, hardly seen
    Line fill = null!; // the part of it that is full
    Vector2 toEnd; // from its beginning to its end
    float seconds; // until the attacker has passed, at the beginning
    float time; // seconds since it appeared

    /// <param name="from">where it begins, if not at the enemy</param>
    public static ChargeMark Show(UnitEnemy enemy, Vector2 toEnd, float seconds, Vector2? from = null)
    {
        var mark = template.Instantiate<ChargeMark>(from ?? enemy.Position, parent: enemy.room.Object);
        mark.toEnd = toEnd;
        mark.seconds = seconds;
        return mark;
    }

    /// <summary>The distance of a place from the middle line.</summary>
    public float DistanceTo(Vector2 place) => DistanceTo(place, Position, toEnd);

    public static float DistanceTo(Vector2 place, Vector2 from, Vector2 toEnd)
    {
        float part = Math.Clamp(Vector2.Dot(place - from, toEnd) / toEnd.LengthSquared(), 0, 1); // of the line, where it is nearest to the place
        return Vector2.Distance(place, from + part * toEnd);
    }

    protected override void Frame()
    {
        time += Time.Delta;
        var end = toEnd * Math.Min(1, 4 * time / seconds); // the edge is complete after a quarter of the time
        var side = new Vector2(-toEnd.Y, toEnd.X).Normalized() * HalfWidth;
        Lay(edge, side, end + side, end - side, -side, side);
        Lay(floor, default, end);
        Lay(fill, default, toEnd * Math.Min(1, time / seconds));
    }

    static void Lay(Line line, params ReadOnlySpan<Vector2> points)
    {
        line.Points.Clear();
        line.Points.AddRange(points);
    }
}
