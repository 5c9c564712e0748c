namespace LanternsBelow;

/// <summary>Tells whether a walking enemy is stuck: it has hardly moved in the last quarter of a second.</summary>
public sealed class SpeedMeasurer
{
    const float average = 0.25f; // seconds that a measurement takes
    const float speedTreshold = 0.1f; // a slower enemy is stuck; it means 0.4 tiles a second, since sqWay sums up the squares of the steps
    const float pauseFor = 1; // seconds of a pause

    Vector2? prevPos; // where it was in the last frame; null at the beginning of a walk
    float sqWay; // sum of the squares of its steps, a step a frame
    float time; // seconds since the last measurement
    float pauseTime = pauseFor; // seconds of the pause that are over

    /// <summary>Tells whether the enemy is stuck. To be called once a frame.</summary>
    public bool IsStopped(Vector2 position)
    {
        if (prevPos is not { } previous)
        {
            prevPos = position;
            return false;
        }
        if (pauseTime < pauseFor)
        {
            pauseTime += Time.Delta;
            return false;
        }
        sqWay += Vector2.DistanceSquared(previous, position);
        prevPos = position;
        time += Time.Delta;
        if (time < average) return false;
        bool isStuck = MathF.Sqrt(sqWay) / average < speedTreshold;
        sqWay = time = 0;
        return isStuck;
    }

    public void Reset()
    {
        prevPos = null;
        sqWay = time = 0;
    }

    /// <summary>Waits for a second, since an enemy that has just set out is not stuck.</summary>
    public void Pause()
    {
        pauseTime = 0;
        sqWay = time = 0;
    }
}
