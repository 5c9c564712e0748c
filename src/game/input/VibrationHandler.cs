namespace LanternsBelow;

/// <summary>Makes the gamepad tremble. Of several vibrations at the same time, only the strongest is felt.</summary>
public sealed class VibrationHandler(Action<float> OnVibrate)
{
    public readonly record struct VibrateItem(double startTime, float lifeTime, float intensity);

    readonly List<VibrateItem> vibratesPool = new(10);

    public VibrateItem? getMaxIntesityItem
    {
        get
        {
            VibrateItem? strongest = null;
            foreach (var item in vibratesPool)
                if (item.intensity > (strongest?.intensity ?? 0)) strongest = item;
            return strongest;
        }
    }

    public void Vibrate(float intensity, float lifeTimeSc) => vibratesPool.Add(new(Time.RealNow, lifeTimeSc, intensity));

    public void Update()
    {
        for (int i = vibratesPool.Count - 1; i >= 0; i--)
            if (vibratesPool[i].startTime + vibratesPool[i].lifeTime < Time.RealNow) vibratesPool.RemoveAt(i);
        OnVibrate(getMaxIntesityItem?.intensity ?? 0);
    }
}
