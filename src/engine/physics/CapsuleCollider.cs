namespace Engine;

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
