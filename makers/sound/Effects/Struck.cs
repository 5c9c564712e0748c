using Sound.Synth;

namespace Sound.Effects;

/// <summary>Things that ring with more tones than a <see cref="Body"/> has: sheet metal, bells and drums.</summary>
public static class Struck
{
    /// <summary>Strikes thin metal: two dozen tones, evenly spread, none of which is the pitch. With few tones it would sound like a telephone.</summary>
    /// <param name="dense">how far the tones are apart, against the lowest</param>
    /// <param name="dull">how much softer the high ones are</param>
    internal static Wave Sheet(Take t, double hz, double ring, double dense, double dull, double hard = 0.95) =>
        t.Strike(new Body([.. Enumerable.Range(0, 24).Select(i => (1 + i * dense * t.Between(0.85, 1.15), Math.Pow(1 + i, -dull), Math.Pow(1 + 0.25 * i, -0.8)))]), hz, ring, hard);

    /// <summary>Doubles each tone, so that they beat: no bell is cast and no skin drawn quite evenly.</summary>
    /// <param name="apart">how many times as high the second one is</param>
    /// <param name="second">how strong it is against the first</param>
    internal static Body Twice(Func<double> apart, double second, params (double Ratio, double Gain, double Length)[] tones) =>
        new([.. tones.SelectMany(it => new[] { it, (it.Ratio * apart(), it.Gain * second, it.Length * 0.9) })]);
}
