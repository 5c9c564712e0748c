using Sound.Synth;

namespace Sound.Effects;

/// <summary>What heroes do with their bodies and their pockets.</summary>
public static class Heroes
{
    public static readonly Effect[] All =
    [
        new("roll", Kind.Blade, 3, t => // a coat through the air, a shoulder, and heels
            t.Pink(0.3).Band([t.Vary(500), t.Vary(1500), 600], 0.9).Shape([0.8, 1, 0.5, 0.2, 0.05, 0]).Level() * 0.9
            + Thud(t, t.Vary(105)).At(0.12) * 0.8 + Thud(t, t.Vary(150)).At(t.Between(0.26, 0.3)) * 0.55),

        new("pocket", Kind.Thing, 4, t => // something drops into tweed
            t.Pink(0.16).Band([t.Vary(1700), 700], 0.8).Shape([0, 1, 0.4, 0]).Level() * 0.7 + Thud(t, t.Vary(190)).At(0.07) * 0.6),

        new("equip", Kind.Thing, 4, t => // a buckle, and the strap behind it
            Guns.Latch(t, t.Vary(1500)) * 0.8 + t.Pink(0.2).Band([700, t.Vary(1900)], 1).Shape([0, 0.5, 1, 0]).Level().At(0.05) * 0.5),

        new("punch", Kind.Blade, 3, t => // a sleeve that is in a hurry
            Hits.Swing(t, 0.75, 0.22) + Thud(t, t.Vary(150)) * 0.15),

        new("claws", Kind.Blade, 3, t => // three nails, one after another
            Enumerable.Range(0, 3).Aggregate(Wave.Silence(0), (all, i) => all + (t.Noise(0.16).Band([t.Vary(4200), t.Vary(1500)], 1.6).Decay(0.17, 0.006).Level() * 0.6 + t.Strike(Body.Stone, t.Vary(2600, 0.15), 0.03, 0.9) * 0.15).At(i * t.Between(0.016, 0.024)))
            + t.Pink(0.2).Band([t.Vary(900), 380], 1).Decay(0.2, 0.012).Level() * 0.7),

        new("roar", Kind.Creature, 3, t => // two hundred and twelve people, through one mouth
            Voices.Roar(t, 1.1, [1, 2.5, 2.1, 0.8], "uaao").Shape([0.5, 1, 0.95, 0.7, 0.3, 0]).Room(0.5, 0.28)),

        new("smoke", Kind.Spell, 3, t => // a paper bulb bursts, and hisses
            t.Noise(0.05).Low(2400).Decay(0.05) * 0.9 + t.Noise(0.9).High([3800, 1700]).Shape([0.6, 1, 0.5, 0.2, 0]).Level() * 0.45
            + t.Pink(0.9).Low([900, 250]).Shape([0.4, 1, 0.4, 0]).Level() * 0.6),
    ];

    /// <summary>Something soft on the floor.</summary>
    internal static Wave Thud(Take t, double hz) => t.Strike(Body.Skin, hz, 0.1, 0.3) + t.Pink(0.06).Low(700).Decay(0.05) * 0.7;
}
