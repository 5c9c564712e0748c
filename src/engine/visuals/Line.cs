namespace Engine;

/// <summary>A line through points, measured from its object: turned and stretched with it.</summary>
public sealed class Line : Renderer
{
    public List<Vector2> Points { get; } = [];

    /// <summary>In units; one pixel unless set.</summary>
    public float Width { get; set; } = 1 / Sprite.PixelsPerUnit;

    /// <summary>The colour at the last point.</summary>
    public Colour? EndColour { get; set; }

    public override Bounds Bounds
    {
        get
        {
            if (Points.Count == 0) return new(Position, Position);
            Span<Vector2> places = Points.Count <= 64 ? stackalloc Vector2[Points.Count] : new Vector2[Points.Count];
            for (int i = 0; i < places.Length; i++) places[i] = Vector2.Transform(Points[i], Object.World);
            return Bounds.Around(places, Width / 2);
        }
    }
}
