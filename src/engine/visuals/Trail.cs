namespace Engine;

/// <summary>The way that its object has just come, thinner and fainter towards its end.</summary>
public sealed class Trail : Renderer
{
    readonly List<(Vector2 Place, double Time)> points = [];

    /// <summary>How long each piece is seen, in seconds.</summary>
    public float Lifetime { get; set; } = 0.3f;

    /// <summary>At the object, in units.</summary>
    public float Width { get; set; } = 0.1f;

    internal IReadOnlyList<(Vector2 Place, double Time)> Points => points;

    public override Bounds Bounds
    {
        get
        {
            var (min, max) = (Position, Position);
            foreach (var (place, _) in points) (min, max) = (Vector2.Min(min, place), Vector2.Max(max, place));
            return new(min - new Vector2(Width), max + new Vector2(Width));
        }
    }

    /// <summary>Forgets the way, for an object that is put elsewhere at once.</summary>
    public void Clear() => points.Clear();

    protected override void SwitchedOn()
    {
        base.SwitchedOn();
        Clear();
    }

    protected override void Animate()
    {
        int old = 0;
        while (old < points.Count && points[old].Time + Lifetime < Time.Now) old++;
        points.RemoveRange(0, old);
        if (points.Count == 0 || points[^1].Place != Position) points.Add((Position, Time.Now));
    }
}
