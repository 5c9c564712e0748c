namespace Engine;

/// <summary>Random numbers for what is only seen or heard. They are not drawn from <see cref="Rng"/>, which would change the game.</summary>
public static class ShowDice
{
    static uint state = 0x9E3779B9;

    public static float Real(float from, float to)
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return from + (to - from) * (state >> 8) / (1 << 24);
    }

    /// <summary>A whole number from a up to but not including b.</summary>
    public static int Int(int a, int b) => a + (int)Real(0, b - a);

    public static bool Percent(int chance) => Int(0, 100) < chance;
}
