namespace Engine;

/// <summary>A rectangular collider, which turns with its object.</summary>
public sealed class BoxCollider : Collider
{
    public Vector2 Size
    {
        get;
        set
        {
            field = value;
            corners = [-value / 2, new(value.X / 2, -value.Y / 2), value / 2, new(-value.X / 2, value.Y / 2)];
            Reshape();
        }
    }

    protected override (Vector2[], float) Shape => (corners, 0);

    Vector2[] corners = [default];
}
