namespace LanternsBelow.ZoneGeneration;

/// <summary>Random numbers that depend on a seed alone, whatever other code draws from <see cref="Rng"/> meanwhile.</summary>
public sealed class OwnDice(int seed)
{
    ulong? state;

    /// <summary>Runs a function whose calls of <see cref="Rng"/> all get these numbers.</summary>
    public T Throw<T>(Func<T> act)
    {
        ulong others = Rng.State;
        if (state is { } own) Rng.State = own;
        else Rng.Seed(seed);
        try
        {
            return act();
        }
        finally
        {
            state = Rng.State;
            Rng.State = others;
        }
    }
}
