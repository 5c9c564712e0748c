/*
 * Places its object anew in each frame, also after arrival.
 */
namespace LanternsBelow;

/// <summary>Moves once, from its first place to another.</summary>
public sealed class MoveToPoint : Component
{
    public SceneObject endPosition = null!;
    public float time = 1;

    Vector2 startPosition;
    double startTime;

    protected override void FirstFrame()
    {
        startPosition = Object.LocalPosition;
        startTime = Time.Now;
    }

    /// <summary>
    /// With time 2, half a second gives 0.25, a quarter of the way; the clamp keeps it at the end.
    /// </summary>
    protected override void Frame() =>
        Object.LocalPosition = Vector2.Lerp(startPosition, endPosition.LocalPosition, Math.Clamp((float)(Time.Now - startTime) / time, 0, 1));
}
