namespace LanternsBelow.ZoneGeneration;

/// <summary>Dice of one's own: whatever else draws meanwhile, a seed gives the same throws.</summary>
public sealed class OwnDice(int seed)
{
    ulong? state;

    /// <summary>Does something with these dice: everything in it is thrown with them.</summary>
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
