namespace LanternsBelow;

/// <summary>Makes the gamepad tremble. Of several vibrations at the same time, only the strongest is felt.</summary>
public sealed class VibrationHandler(Action<float> OnVibrate)
{
    public readonly record struct VibrateItem(double startTime, float lifeTime, float intensity);

    readonly List<VibrateItem> vibratesPool = new(10);

    public VibrateItem? getMaxIntesityItem => vibratesPool.Count > 0 ? vibratesPool.MaxBy(it => it.intensity) : null;

    public void Vibrate(float intensity, float lifeTimeSc) => vibratesPool.Add(new(Time.RealNow, lifeTimeSc, intensity));

    public void Update()
    {
        vibratesPool.RemoveAll(it => it.startTime + it.lifeTime < Time.RealNow);
        OnVibrate(getMaxIntesityItem?.intensity ?? 0);
    }
}
