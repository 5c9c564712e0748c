using Sound.Synth;

namespace Sound.Effects;

/// <summary>Speaks: a few real words, or syllables of no language.</summary>
static class Speech
{
    /// <summary>Says or whispers some sounds.</summary>
    /// <param name="sounds">written as they are heard: "rait" is the word "right"</param>
    /// <param name="hz">the voice, from the first word to the last; null whispers</param>
    /// <param name="size">of the mouth: 1 is a man's</param>
    /// <param name="breath">how much breath is heard with the voice; 0.4 is an undertone</param>
    internal static Wave Say(Take t, string sounds, Curve? hz, double size, double pace = 1, double breath = 0.15)
    {
        double slot = 0.025 * t.Vary(pace, 0.08), burst = hz == null ? 0.6 : 0.2 + breath; // in a whisper, a t is heard more clearly
        var (mouth, open, consonants) = (new List<double[]>(), new List<double>(), Wave.Silence(0));
        double[] shape = Shape('e');
        foreach (var (i, sound) in sounds.Index())
        {
            var (slots, loud) = sound switch
            {
                'a' or 'e' or 'i' or 'o' or 'u' => (t.Between(3.5, 6), t.Between(0.8, 1)),
                'r' => (4, 0.7),
                'l' or 'n' or 'w' or 'm' => (i == sounds.Length - 1 ? 4 : 2.5, 0.45),
                's' or 'f' => (4.5, 0.05),
                _ => (2.5, 0.02), // t, p or k: a closed mouth, then a burst
            };
            if ("aeioulrwmn".Contains(sound)) shape = Shape(sound);
            double from = mouth.Count * slot, to = from + (int)slots * slot;
            mouth.AddRange(Enumerable.Repeat(shape, (int)slots));
            open.AddRange(Enumerable.Repeat(loud, (int)slots));
            consonants += sound switch
            {
                's' => t.Noise(to - from + 0.03).Band(t.Vary(5000), 2).Shape([0, 1, 0.8, 0]).Level().At(from) * 0.35,
                'f' => t.Noise(to - from + 0.03).Band(3000, 0.5).Shape([0, 1, 0.8, 0]).Level().At(from) * (0.4 * burst),
                't' or 'd' or 'p' or 'b' or 'k' => t.Noise(0.06).Band(sound is 'p' or 'b' ? 900 : 3300, 0.6).Decay(0.06, attack: 0.001).Level().At(to - 0.01) * burst,
                _ => Wave.Silence(0),
            };
        }
        double length = mouth.Count * slot;
        // blends neighbouring sounds, since a mouth moves most of the time
        mouth = [.. mouth.Select((_, i) => { var near = mouth[Math.Max(0, i - 2)..Math.Min(mouth.Count, i + 3)]; return Enumerable.Range(0, 4)
            .Select(f => near.Average(it => it[f])).ToArray(); })];
        Wave Through(Wave source, double[] gains) =>
            gains.Select((gain, f) => source.Band(new Curve([.. mouth.Select(it => it[f] * size)]), 4 + f) * gain).Together();
        var air = Through(t.Noise(length), [0.8, 1, 0.7, 0.5]).High(300).Low(4000).Level();
        var voice = hz == null ? air : Through(t.Throat(length, hz, rough: 0.2), [1, 0.7, 0.45, 0.3]).High(150).Level() + air * breath;
        return voice.Shape([.. open, 0]) + consonants.Low(7000);
    }

    /// <summary>Returns the four frequencies that a mouth lets through when it says this sound.</summary>
    static double[] Shape(char sound) => sound switch
    {
        'a' => [730, 1090, 2440, 3400],
        'e' => [550, 1770, 2490, 3500],
        'i' => [380, 2050, 2650, 3600],
        'o' => [450, 800, 2450, 3300],
        'u' => [330, 900, 2240, 3200],
        'l' => [380, 1000, 2700, 3500],
        'r' => [400, 1100, 1600, 3000],
        'w' => [300, 650, 2200, 3100],
        _ => [250, 1100, 2200, 3000],
    };

    /// <summary>Returns so many syllables of no language.</summary>
    internal static string Babble(Take t, int syllables) =>
        string.Concat(Enumerable.Range(0, syllables).Select(i => $"{"sflmwtrn"[(int)(t.Next() * 8)]}{"aeiou"[(int)(t.Next() * 5)]}{(i % 3 == 2 ? "s " : "")}"));
}
