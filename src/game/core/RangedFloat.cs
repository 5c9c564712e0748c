namespace LanternsBelow;

/// <summary>A range from which random values are drawn.</summary>
public record struct RangedFloat(float minValue, float maxValue)
{
    public readonly float random => Rng.Real(minValue, maxValue);

    /// <summary>A random value for things that are only seen or heard.</summary>
    public readonly float randomForShow => ShowDice.Real(minValue, maxValue);
}
