namespace LanternsBelow;

/// <summary>When something may be cut short: after each of these spans of time, by chance.</summary>
public sealed class Interruption(RangedFloat time, int chance)
{
    float timePassed, nextInterruptTime;

    /// <param name="delay">seconds before the first, if not as usual</param>
    public void Begin(float delay = 0)
    {
        timePassed = 0;
        nextInterruptTime = delay > 0 ? delay : time.random;
    }

    /// <summary>Tells whether now is such a moment; asked in every frame.</summary>
    public bool IsDue()
    {
        if ((timePassed += Time.Delta) < nextInterruptTime) return false;
        Begin();
        return RandomHelper.Dice(chance);
    }
}
