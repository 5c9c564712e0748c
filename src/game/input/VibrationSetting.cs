namespace LanternsBelow;

/// <summary>How something is felt in the hands: how strongly, from 0 to 1, and for how many seconds.</summary>
public sealed record VibrationSetting(float intensity, float lifeTimeSc);
