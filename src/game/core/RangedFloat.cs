namespace LanternsBelow;

/// <summary>A range from which another value is drawn each time.</summary>
public record struct RangedFloat(float minValue, float maxValue)
{
    public float minValue = minValue, maxValue = maxValue;

    public readonly float random => Rng.Real(minValue, maxValue);

    /// <summary>For what is only seen or heard.</summary>
    public readonly float randomForShow => ShowDice.Real(minValue, maxValue);
}
