namespace LanternsBelow.ZoneGeneration;

/// <summary>Random numbers that depend on a seed alone, whatever other code draws from <see cref="Rng"/> meanwhile.</summary>
public sealed class OwnDice(int seed)
{
    ulong? state;

    /// <summary>Runs an action whose calls of <see cref="Rng"/> all get these numbers.</summary>
    public void Throw(Action act)
    {
        ulong others = Rng.State;
        if (state is { } own) Rng.State = own;
        else Rng.Seed(seed);
        try
        {
            act();
        }
        finally
        {
            state = Rng.State;
            Rng.State = others;
        }
    }

    public T Throw<T>(Func<T> act)
    {
        T result = default!;
        Throw(() => { result = act(); });
        return result;
    }
}
