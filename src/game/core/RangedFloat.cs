namespace LanternsBelow;

/// <summary>A time or chance that is thrown anew each time.</summary>
public record struct RangedFloat(float minValue, float maxValue)
{
    public float minValue = minValue, maxValue = maxValue;

    public readonly float random => Rng.Real(minValue, maxValue);

    /// <summary>For what is only seen or heard.</summary>
    public readonly float randomForShow => ShowDice.Real(minValue, maxValue);
}
