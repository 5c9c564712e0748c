namespace Engine.Desktop;

/// <summary>Makes all fights about equally loud. It takes seconds to follow, so that single blows stay louder than others.</summary>
sealed class Leveller
{
    const float Loudest = 0.018f; // the power of both sides together up to which nothing is changed
    const float Share = 0.9f; // how much of the loudness above that is taken away, in decibels: of 10 dB, 9
    const float Pace = 2.5f; // seconds in which it follows a change of the power by two thirds
    const float Deep = 120; // Hz; deeper sounds hardly seem loud, and are not counted

    readonly float deepPace = 1 - MathF.Exp(-2 * MathF.PI * Deep / Mix.Rate); // by what part the next two follow each sample
    float deepLeft, deepRight; // the deep part of the sound on each side
    float power; // of the last seconds
    float gain = 1; // the factor on all samples

    /// <param name="mix">left and right in turn</param>
    /// <param name="volume">what the player has chosen: it must not change what counts as loud</param>
    public void Apply(Span<float> mix, float volume)
    {
        if (mix.IsEmpty || volume <= 0) return;
        double sum = 0;
        for (int i = 0; i < mix.Length; i += 2)
        {
            deepLeft += (mix[i] - deepLeft) * deepPace;
            deepRight += (mix[i + 1] - deepRight) * deepPace;
            float left = mix[i] - deepLeft, right = mix[i + 1] - deepRight; // without the deep part
            sum += left * left + right * right;
        }
        int frames = mix.Length / 2;
        float now = (float)(sum / frames) / (volume * volume);
        power += (now - power) * (1 - MathF.Exp(-frames / (Mix.Rate * Pace)));
        float wanted = power > Loudest ? MathF.Pow(Loudest / power, Share / 2) : 1; // half of it, since power grows with the square of the samples
        float step = (wanted - gain) / frames; // a sudden change would click
        for (int i = 0; i < mix.Length; i += 2)
        {
            gain += step;
            mix[i] *= gain;
            mix[i + 1] *= gain;
        }
        gain = wanted;
    }
}
