namespace Engine;

/// <summary>A round collider; without a radius it is a point.</summary>
public sealed class CircleCollider : Collider
{
    public float Radius { get; set { field = value; Reshape(); } } = 0.5f;

    protected override (Vector2[], float) Shape => (Centre, Radius);

    static readonly Vector2[] Centre = [default];
}
