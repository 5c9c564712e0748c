namespace LanternsBelow;

/// <summary>Tells whether a walking enemy is stuck: it has hardly moved in the last quarter of a second.</summary>
public sealed class SpeedMeasurer
{
    const float average = 0.25f; // seconds
    const float speedTreshold = 0.1f; // tiles a second
    const float pauseFor = 1; // second

    Vector2 prevPos;
    float sqWay, time, pauseTime;
    bool isStarted, paused;

    /// <summary>Tells whether the enemy is stuck. To be called once a frame.</summary>
    public bool IsStopped(Vector2 position)
    {
        if (!isStarted)
        {
            isStarted = true;
            prevPos = position;
            return false;
        }
        if (paused)
        {
            pauseTime += Time.Delta;
            paused = pauseTime < pauseFor;
            return false;
        }
        sqWay += Vector2.DistanceSquared(prevPos, position);
        prevPos = position;
        time += Time.Delta;
        if (time < average) return false;
        bool isStuck = MathF.Sqrt(sqWay) / average < speedTreshold;
        sqWay = 0;
        time = 0;
        return isStuck;
    }

    public void Reset()
    {
        sqWay = 0;
        time = 0;
        isStarted = false;
    }

    /// <summary>Waits for a second, since an enemy that has just set out is not stuck.</summary>
    public void Pause()
    {
        pauseTime = 0;
        sqWay = 0;
        time = 0;
        paused = true;
    }
}
