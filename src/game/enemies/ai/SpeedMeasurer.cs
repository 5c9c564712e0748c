namespace LanternsBelow;

/// <summary>Tells whether a walking enemy is stuck: it has hardly moved in the last quarter of a second.</summary>
public sealed class SpeedMeasurer
{
    const float average = 0.25f; // seconds
    const float speedTreshold = 0.1f; // means 0.4 tiles a second at 60 frames a second, since the squares of the steps are summed
    const float pauseFor = 1; // second

    Vector2? prevPos; // null until the first frame of a walk
    float sqWay; // sum of the squares of its steps
    float time; // since the last measurement
    float pauseTime = pauseFor;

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
