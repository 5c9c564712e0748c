namespace Engine.Desktop;

/// <summary>Turns everything down for a moment when it gets too loud for speakers. It delays all sound by 3 ms, so that it begins before the peak.</summary>
sealed class Limiter
{
    const float Ceiling = 0.8f; // the highest sample that is let through; 1 is all that the speakers can do
    const float Recovery = 0.15f; // seconds in which two thirds of the loudness come back after a peak
    const int Ahead = Mix.Rate * 3 / 1000; // frames by which all sound is delayed
    const int Reach = 10; // samples on each side that are needed to find a peak between two samples
    const int Slope = Ahead - 2 * Reach; // frames to turn down in: a peak is found Reach frames late, and the Reach frames before it are turned down as far

    /// <summary>The weights of the samples around (a windowed sinc) for the points at a quarter, half and three quarters of the way between two.</summary>
    static readonly float[][] shares = [.. new[] { 0.25, 0.5, 0.75 }.Select(place => Enumerable.Range(1 - Reach, 2 * Reach).Select(it =>
    {
        double far = Math.PI * (it - place);
        return (float)(Math.Sin(far) / far * Math.Cos(far / (2 * Reach + 1)));
    }).ToArray())];

    readonly float release = 1 - MathF.Exp(-1 / (Recovery * Mix.Rate)); // the part that comes back with each frame
    readonly float[] waiting = new float[Ahead * 2]; // samples that are heard later, left and right in turn
    readonly float[] needs = new float[Ahead]; // for each of those frames, the gain at which it is not too loud
    readonly float[] gains = new float[Slope]; // the last ones
    float gain = 1; // the newest of them
    double sum = Slope; // of all of them
    int at; // place in `waiting` and `needs`
    int step; // place in `gains`

    public Limiter()
    {
        Array.Fill(needs, 1);
        Array.Fill(gains, 1);
    }

    /// <summary>
    /// Each frame that comes in needs a gain at which it is not too loud. While it waits, the gain stays below that; then it slowly rises again. The frame
    /// that is heard gets the mean of the last gains: so the sound is turned down little by little, and is quiet enough when the peak is heard.
    /// </summary>
    public void Apply(Span<float> mix)
    {
        for (int i = 0; i < mix.Length; i += 2)
        {
            var (left, right) = (waiting[at * 2], waiting[at * 2 + 1]);
            (waiting[at * 2], waiting[at * 2 + 1]) = (mix[i], mix[i + 1]);
            needs[at] = Math.Min(1, Ceiling / Math.Max(Peak(0), Peak(1)));
            gain = Math.Min(needs.Min(), gain + (1 - gain) * release);
            sum += gain - gains[step];
            gains[step] = gain;
            step = (step + 1) % Slope;
            at = (at + 1) % Ahead;
            float smooth = (float)(sum / Slope);
            (mix[i], mix[i + 1]) = (left * smooth, right * smooth);
        }
    }

    /// <summary>The newest sample, or a point between two earlier ones if that is louder.</summary>
    float Peak(int side)
    {
        Span<float> last = stackalloc float[2 * Reach];
        float highest = 0;
        int frame = (at + Ahead - 2 * Reach + 1) % Ahead;
        for (int i = 0; i < last.Length; i++)
        {
            last[i] = waiting[frame * 2 + side];
            highest = Math.Max(highest, Math.Abs(last[i]));
            frame = frame + 1 == Ahead ? 0 : frame + 1;
        }
        float peak = Math.Abs(last[^1]);
        if (highest < Ceiling / 2) return peak; // PERF: between two samples it is hardly ever twice as loud
        foreach (float[] share in shares)
        {
            float between = 0;
            for (int i = 0; i < last.Length; i++) between += last[i] * share[i];
            peak = Math.Max(peak, Math.Abs(between));
        }
        return peak;
    }
}
