namespace LanternsBelow;

/// <summary>Lets a state end early: after each interval, which is random, dice decide.</summary>
public sealed class Interruption(RangedFloat time, int chance)
{
    float timePassed, nextInterruptTime;

    /// <param name="delay">seconds before the first time, if not random</param>
    public void Begin(float delay = 0)
    {
        timePassed = 0;
        nextInterruptTime = delay > 0 ? delay : time.random;
    }

    /// <summary>Counts a frame, and returns whether the state may end in it.</summary>
    public bool Tick()
    {
        timePassed += Time.Delta;
        if (timePassed < nextInterruptTime) return false;
        Begin();
        return RandomHelper.Dice(chance);
    }
}
