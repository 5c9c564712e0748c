namespace Engine;

/// <summary>A round collider; without a radius it is a point.</summary>
public sealed class CircleCollider : Collider
{
    public float Radius { get; set { field = value; Reshape(); } } = 0.5f;

    protected override (Vector2[], float) Shape => (Centre, Radius);

    static readonly Vector2[] Centre = [default];
}

/// <summary>A rectangular collider, which turns with its object.</summary>
public sealed class BoxCollider : Collider
{
    public Vector2 Size { get; set { field = value; corners = [-value / 2, new(value.X / 2, -value.Y / 2), value / 2, new(-value.X / 2, value.Y / 2)]; Reshape(); } }

    protected override (Vector2[], float) Shape => (corners, 0);

    Vector2[] corners = [default];
}

/// <summary>A box whose shorter sides are half circles.</summary>
public sealed class CapsuleCollider : Collider
{
    public Vector2 Size
    {
        get;
        set
        {
            field = value;
            radius = Math.Min(value.X, value.Y) / 2;
            var end = value / 2 - new Vector2(radius);
            ends = end == default ? [default] : [-end, end];
            Reshape();
        }
    }

    protected override (Vector2[], float) Shape => (ends, radius);

    Vector2[] ends = [default];
    float radius;
}
