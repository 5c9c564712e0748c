namespace Engine;

/// <summary>Chance for what is only seen: sparks must not change the game, so they never ask <see cref="Rng"/>.</summary>
/// <param name="seed">anything but 0</param>
public struct ShowDice(uint seed)
{
    uint state = seed;

    public float Throw(float from, float to)
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return from + (to - from) * (state >> 8) / (1 << 24);
    }
}
