using Sound.Synth;

namespace Sound.Effects;

/// <summary>Words, as far as anybody can make them out.</summary>
static class Speech
{
    /// <param name="sounds">as they are heard: "rait" is right</param>
    /// <param name="hz">the voice, from the first word to the last; null whispers</param>
    /// <param name="size">of the mouth: 1 is a man's</param>
    internal static Wave Say(Take t, string sounds, Curve? hz, double size, double pace = 1)
    {
        double slot = 0.025 * t.Vary(pace, 0.08);
        var (mouth, open, consonants) = ("", new List<double>(), Wave.Silence(0));
        char vowel = 'e';
        foreach (char sound in sounds)
        {
            var (slots, loud) = sound switch
            {
                'a' or 'e' or 'i' or 'o' or 'u' => (t.Between(3.5, 6), t.Between(0.7, 1)),
                'l' or 'r' or 'n' or 'w' or 'm' => (2.5, 0.4),
                's' or 'f' => (4.5, 0.05),
                _ => (2.5, 0.02), // shut; then it bursts
            };
            vowel = sound switch { 'a' or 'e' or 'i' or 'o' or 'u' => sound, 'w' or 'm' => 'u', 'l' or 'r' or 'n' => 'e', _ => vowel };
            double from = mouth.Length * slot, to = from + (int)slots * slot;
            mouth += new string(vowel, (int)slots);
            open.AddRange(Enumerable.Repeat(loud, (int)slots));
            consonants += sound switch
            {
                's' => t.Noise(to - from + 0.03).Band(t.Vary(5000), 2).Shape([0, 1, 0.8, 0]).Level().At(from) * 0.35,
                'f' => t.Noise(to - from + 0.03).Band(3000, 0.5).Shape([0, 1, 0.8, 0]).Level().At(from) * 0.08,
                't' or 'd' or 'p' or 'b' or 'k' => t.Noise(0.04).Band(sound is 'p' or 'b' ? 900 : 3000, 0.7).Decay(0.04).Level().At(to - 0.01) * 0.2,
                _ => Wave.Silence(0),
            };
        }
        double length = mouth.Length * slot;
        var air = t.Noise(length).Mouth(mouth, size).High(200).Low(4000).Level();
        var voice = hz == null ? air : t.Throat(length, hz, 0.12).Mouth(mouth, size).High(150).Level() + air * 0.15;
        return voice.Shape([.. open, 0]) + consonants;
    }

    /// <summary>So many syllables of no language.</summary>
    internal static string Babble(Take t, int syllables) =>
        string.Concat(Enumerable.Range(0, syllables).Select(i => $"{"sflmwtrn"[(int)(t.Next() * 8)]}{"aeiou"[(int)(t.Next() * 5)]}{(i % 3 == 2 ? "s " : "")}"));
}
