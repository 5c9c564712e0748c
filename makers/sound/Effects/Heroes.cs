using Sound.Synth;

namespace Sound.Effects;

/// <summary>Sounds of heroes and their pockets.</summary>
public static class Heroes
{
    public static readonly Effect[] All =
    [
        new("roll", Kind.Blade, Takes: 5, t => // a coat through the air, a shoulder, and heels
            t.Pink(0.3).Band([t.Vary(500), t.Vary(1500), 600], 0.9).Shape([0.8, 1, 0.5, 0.2, 0.05, 0]).Level() * 0.9
            + Thud(t, t.Vary(105)).At(0.12) * 0.8 + Thud(t, t.Vary(150)).At(t.Between(0.26, 0.3)) * 0.55),

        new("pocket", Kind.Thing, Takes: 4, t => // something drops into tweed
            t.Pink(0.16).Band([t.Vary(1700), 700], 0.8).Shape([0, 1, 0.4, 0]).Level() * 0.7 + Thud(t, t.Vary(190)).At(0.07) * 0.6),

        new("equip", Kind.Thing, Takes: 4, t => // leather, and a buckle that closes
            t.Pink(0.2).Band([600, 670, 700], 0.8).Shape([0, 1, 0.5, 0]).Level() * 0.24 + Buckle(t, 1430).At(0.037) + Buckle(t, 2000).At(0.193) * 0.83),

        new("punch", Kind.Blade, Takes: 5, t => // a quick sleeve
            Hits.Swing(t, pitch: 0.75, seconds: 0.22) + Thud(t, t.Vary(150)) * 0.15),

        new("claws", Kind.Blade, Takes: 5, t => // three nails, one after another
            Enumerable.Range(0, 3).Aggregate(Wave.Silence(0), (all, i) => all + Hits.Swing(t, pitch: 0.74, seconds: 0.37).At(0.025 * i) * (0.9 - 0.2 * i))
                + t.Ticks(0.12, [900, 400], jitter: 0.9).Band(5500, 0.8).Shape([1, 0.5, 0]).Level().At(0.134) * 0.08),

        new("roar", Kind.Creature, Takes: 3, t => // many voices through one mouth
            Voices.Roar(t, 1.1, [1, 2.5, 2.1, 0.8], "uaao").Shape([0.5, 1, 0.95, 0.7, 0.3, 0]).Room(seconds: 0.5, wet: 0.28)),

        new("smoke", Kind.Spell, Takes: 3, t => // a paper bulb bursts, and hisses
            t.Noise(0.04).Low(2400).Decay(0.04) * 0.88 + t.Noise(1.2).Band([t.Vary(5200), 4290], 1.6).Shape([0.79, 1, 0.8, 0.5, 0.2, 0]).Level() * 1.3
                + t.Ticks(1.2, perSecond: 950, jitter: 0.9).Band(4500, 0.7).Shape([0.5, 1, 0.5, 0]).Level() * 0.8),
    ];

    static Wave Buckle(Take t, double hz) => Struck.Sheet(t, t.Vary(hz), ring: 0.018, dense: 0.8, dull: 0.2) + t.Noise(0.006).High(1500).Decay(0.006) * 0.1;

    /// <summary>Drops something soft on the floor.</summary>
    internal static Wave Thud(Take t, double hz) => t.Strike(Body.Skin, hz, ring: 0.1, hard: 0.3) + t.Pink(0.06).Low(700).Decay(0.05) * 0.7;
}
