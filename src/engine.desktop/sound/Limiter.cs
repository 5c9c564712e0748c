namespace Engine.Desktop;

/// <summary>Turns everything down for a moment when it gets louder than speakers can be.</summary>
sealed class Limiter
{
    const float Ceiling = 0.97f, Recovery = 0.15f; // the latter in seconds

    readonly float release = MathF.Exp(-1 / (Recovery * Mix.Rate));
    float loudness;

    public void Apply(Span<float> mix)
    {
        for (int i = 0; i < mix.Length; i += 2)
        {
            loudness = Math.Max(Math.Max(Math.Abs(mix[i]), Math.Abs(mix[i + 1])), loudness * release);
            if (loudness <= Ceiling) continue;
            mix[i] *= Ceiling / loudness;
            mix[i + 1] *= Ceiling / loudness;
        }
    }
}
