namespace Engine;

/// <summary>Something met by a ray or a moving circle.</summary>
public readonly record struct RayHit(Collider Collider, Vector2 Point, float Distance)
{
    public SceneObject Object => Collider.Object;
}
