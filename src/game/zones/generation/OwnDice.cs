namespace LanternsBelow.ZoneGeneration;

/// <summary>Random numbers that depend on a seed alone, whatever other code draws from <see cref="Rng"/> meanwhile.</summary>
public sealed class OwnDice(int seed)
{
    ulong? state; // where the row of numbers stands; null before the first one

    /// <summary>Runs an action whose calls of <see cref="Rng"/> all get these numbers.</summary>
    public void Run(Action act)
    {
        ulong stateOfOthers = Rng.State;
        if (state is { } own) Rng.State = own;
        else Rng.Seed(seed);
        try
        {
            act();
        }
        finally
        {
            state = Rng.State;
            Rng.State = stateOfOthers;
        }
    }

    public T Run<T>(Func<T> act)
    {
        T result = default!;
        Run(() => { result = act(); });
        return result;
    }
}
