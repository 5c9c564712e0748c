namespace LanternsBelow;

/// <summary>Lets a state end early: after each interval of random length, chance decides whether it does.</summary>
/// <param name="time">seconds of an interval, at least and at most</param>
/// <param name="chance">percent</param>
public sealed class Interruption(RangedFloat time, int chance)
{
    float timePassed; // seconds of this interval that are over
    float nextInterruptTime; // seconds that it lasts

    /// <param name="delay">seconds of the first interval; 0 for a random time</param>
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
