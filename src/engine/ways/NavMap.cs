namespace Engine;

/// <summary>Where one kind of walker can go: a floor less the obstacles on it, both kept at a distance from the walker's middle.</summary>
public sealed class NavMap
{
    /// <summary>How near a walker's middle comes to walls and obstacles.</summary>
    public float Margin { get; init; } = 0.3f;

    /// <summary>Forgets what was there and takes in a new floor, given by its corners in the scene.</summary>
    public void Fit(IReadOnlyList<Vector2> outline, IEnumerable<Collider> obstacles)
    {
    }
}
