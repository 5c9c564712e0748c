namespace LanternsBelow;

/// <summary>A vibration of the gamepad: how strong it is, from 0 to 1, and how many seconds it lasts.</summary>
public sealed record VibrationSetting(float intensity, float lifeTimeSc);
