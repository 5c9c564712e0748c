namespace LanternsBelow;

/// <summary>Tells whether a walking enemy is stuck: it has hardly moved in the last quarter of a second.</summary>
public sealed class SpeedMeasurer
{
    const float average = 0.25f; // seconds
    const float speedTreshold = 0.1f; // tiles a second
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
        bool isStuck = MathF.Sqrt(sqWay) / average < speedTreshold; // a rough speed, but enough to know a standing enemy
        sqWay = 0;
        time = 0;
        return isStuck;
    }

    public void Reset()
    {
        prevPos = null;
        sqWay = 0;
        time = 0;
    }

    /// <summary>Waits for a second, since an enemy that has just set out is not stuck.</summary>
    public void Pause()
    {
        pauseTime = 0;
        sqWay = 0;
        time = 0;
    }
}
