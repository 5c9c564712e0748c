namespace Engine.Desktop;

/// <summary>Turns everything down for a moment when it gets louder than speakers can be, and so early that no attack is cut flat: all is heard 3 ms later.</summary>
sealed class Limiter
{
    const float Ceiling = 0.75f, Recovery = 0.15f; // the latter in seconds
    const int Ahead = Mix.Rate * 3 / 1000; // in frames

    readonly float release = 1 - MathF.Exp(-1 / (Recovery * Mix.Rate));
    readonly float[] waiting = new float[Ahead * 2], needs = new float[Ahead], gains = new float[Ahead];
    float lowest = 1, gain = 1;
    double sum = Ahead;
    int at, age; // of the lowest need

    public Limiter()
    {
        Array.Fill(needs, 1);
        Array.Fill(gains, 1);
    }

    public void Apply(Span<float> mix)
    {
        for (int i = 0; i < mix.Length; i += 2)
        {
            var (left, right) = (waiting[at * 2], waiting[at * 2 + 1]);
            (waiting[at * 2], waiting[at * 2 + 1]) = (mix[i], mix[i + 1]);
            float need = needs[at] = Math.Min(1, Ceiling / Math.Max(Peak(0), Peak(1)));
            if (need <= lowest) (lowest, age) = (need, 0);
            else if (++age == Ahead)
            {
                lowest = needs.Min();
                age = (at - Array.LastIndexOf(needs, lowest) + Ahead) % Ahead;
            }
            gain = Math.Min(lowest, gain + (1 - gain) * release);
            sum += gain - gains[at]; // the mean of 3 ms reaches each peak in time
            gains[at] = gain;
            at = (at + 1) % Ahead;
            float smooth = (float)(sum / Ahead);
            (mix[i], mix[i + 1]) = (left * smooth, right * smooth);
        }
    }

    /// <summary>The newest sample, or what the speakers make of those before it: between two samples a shot goes higher than at either.</summary>
    float Peak(int side)
    {
        float Before(int frames) => waiting[(at - frames + Ahead) % Ahead * 2 + side];
        float between = 0.6204f * (Before(3) + Before(4)) - 0.1664f * (Before(2) + Before(5)) + 0.0599f * (Before(1) + Before(6)) - 0.0127f * (Before(0) + Before(7));
        return Math.Max(Math.Abs(Before(0)), Math.Abs(between));
    }
}
