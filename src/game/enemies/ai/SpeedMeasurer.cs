namespace LanternsBelow;

/// <summary>Tells a walker's state whether he is stuck: he has hardly moved in the last quarter of a second.</summary>
public sealed class SpeedMeasurer
{
    const float average = 0.25f, speedTreshold = 0.1f, pauseFor = 1;

    Vector2 prevPos;
    float sqWay, time, pauseTime;
    bool isStarted, paused;

    /// <summary>Tells whether he is stuck; to be asked once a frame.</summary>
    public bool IsStopped(Vector2 position)
    {
        if (!isStarted)
        {
            isStarted = true;
            prevPos = position;
        }
        else if (paused) paused = (pauseTime += Time.Delta) < pauseFor;
        else
        {
            sqWay += Vector2.DistanceSquared(prevPos, position);
            prevPos = position;
            time += Time.Delta;
            if (time < average) return false;
            bool isStuck = MathF.Sqrt(sqWay) / average < speedTreshold;
            sqWay = 0;
            time = 0;
            return isStuck;
        }
        return false;
    }

    public void Reset()
    {
        sqWay = 0;
        time = 0;
        isStarted = false;
    }

    /// <summary>Gives him time: whoever has just set out is not stuck.</summary>
    public void Pause()
    {
        pauseTime = 0;
        sqWay = 0;
        time = 0;
        paused = true;
    }
}
