using Sound.Synth;

namespace Sound.Effects;

/// <summary>Sounds of special weapons. The ordinary ones are guns and blades.</summary>
public static class Arsenal
{
    public static readonly Effect[] All =
    [
        new("drum_gun", Kind.Shot, Takes: 6, t => // two shots in each take, and short ones, since the gun fires six in a second
        {
            Wave One() => Guns.Shot(t, size: 0.75, echo: 0.7, chest: 0.8).Bell(3600, -8, 0.5) + Guns.Latch(t, hz: 1700).At(0.05) * 0.12;
            return One() + One().At(t.Vary(1 / 6.0, 0.04)) * t.Between(0.85, 1);
        }),

        new("elephant_gun", Kind.Shot, Takes: 3, t => // a cannon, with echoes from three hills
        {
            var shot = Guns.Shot(t, size: 2.6, echo: 3, chest: 2.4).Low([7000, 2200]) + t.Sine(0.7, [t.Vary(92), 36]).Decay(0.5, 0.002) * 0.4 + Breaking.Boom(t, 1.6, hz: 60) * 1.5;
            return shot + shot.Low(420).At(t.Vary(0.33)) * 0.5 + shot.Low(300).At(t.Vary(0.68)) * 0.33;
        }),

        new("harpoon", Kind.Blade, Takes: 3, t => // a spring, the iron that flies past, and its line
            (Guns.Latch(t, hz: 520) * 0.5 + t.Strike(Body.Plank, t.Vary(118), ring: 0.14, hard: 0.4) * 0.9 + t.Pluck(seconds: 0.4, t.Vary(78), 0.6, ring: 0.25).Level() * 0.5) * 0.3
            + t.Pink(0.45).Band([t.Vary(560), t.Vary(1050), 700, 330], 1.8).Shape([0.35, 1, 0.55, 0.2, 0.06, 0]).Level()
            + t.Crush(seconds: 0.6, perSecond: 170, sparse: 1.6).Band([2600, 1500], 0.8).Shape([0, 0.7, 1, 0.5, 0.15, 0]).Level().At(0.05) * 0.14),

        new("nail_gun", Kind.Shot, Takes: 3, t => // compressed air and eight nails
            (t.Noise(0.2).Band(t.Vary(500), 0.5).Decay(0.15).Level() + t.Pink(0.2).Low([420, 140]).Decay(0.16).Level() * 0.9).Drive(5).Low(6500).High(45)
            + t.Noise(0.35).Band([5200, 3000], 0.6).Shape([0.5, 1, 0.35, 0.1, 0]).Level().At(0.03) * 0.22 // the rest of the air in the hose
            + Enumerable.Range(0, 8).Aggregate(Wave.Silence(0), (all, _) => all + Struck.Sheet(t, t.Between(1100, 2400), ring: 0.05, 0.3, 0.1).At(t.Between(0, 0.03)) * 0.05)),

        new("rocket_launch", Kind.Shot, Takes: 3, t => // the fuse hisses first, then the rocket leaves
            t.Noise(0.05).Low(2600).Decay(0.05) * 0.8 + Breaking.Boom(t, seconds: 1.3, hz: 95) * 1.1
                + t.Crush(seconds: 1.2, perSecond: 70, sparse: 0.7).Low([900, t.Vary(4200), 2600, 900]).Bell(t.Vary(330), 6).Shape([0.5, 1, 0.5, 0.2, 0]).Level() * 0.8
                + Magic.Crackle(t, 0.8, perSecond: 60).Shape([0.3, 1, 0.3, 0]) * 0.35),

        new("tuning_fork", Kind.Shot, Takes: 3, t => // an A from two prongs that are slightly out of tune, and a short clang
            (t.Strike(Struck.Twice(() => 1.003, 0.65, (1, 1, 1), (2, 0.15, 0.7), (3, 0.15, 0.6), (6.27, 1.5, 0.8), (9.4, 0.75, 0.3), (17.5, 0.75, 0.15)), 440, ring: 2.5, 0.95)
                + t.Noise(0.01).High(2000).Decay(0.01) * 0.6).Room(seconds: 1, wet: 0.12, brightness: 0.5)),

        new("chainsaw", Kind.Blade, Takes: 5, t => // a third of a second with soft ends, so that the next shot continues it
        {
            const double seconds = 0.45;
            double hz = t.Vary(140, 0.03);
            var strokes = t.Ticks(seconds, [hz, hz * 1.05, hz], jitter: 0.06);
            var bursts = new Curve([.. Enumerable.Range(0, (int)(seconds * hz * 4)).Select(i => new[] { 1, 0.5, 0.15, 0.1 }[i % 4] * t.Between(0.75, 1))]);
            // pipe, casing and chain. The noise comes in strokes, since steady noise would be a hiss
            return (strokes.Band(hz * 2, 1).Level() * 0.4 + strokes.Band(520, 1).Level() * 0.9 + strokes.Band(1250, 1.1).Level() * 0.9
                + (t.Noise(seconds).Band(1700, 0.5).Level() + t.Noise(seconds).Band(3400, 0.7).Level() * 0.6).Shape(bursts) * 1.3).Drive(2.5).Shape([0.3, 1, 1, 1, 0.3]);
        }),

        new("flame", Kind.Spell, Takes: 5, t => // soft ends, so that the next shot continues the fire
            t.Pink(0.6).Low([t.Vary(1500), t.Vary(3600), 1300]).High(110).Shape([0.55, 1, 0.9, 0.5, 0]).Level() + Magic.Crackle(t, 0.55, 40).Shape([0.3, 1, 0.7, 0.2]) * 1.3),

        new("rope", Kind.Blade, Takes: 7, t => // a rope that swings round and cracks
            Hits.Swing(t, pitch: 0.85, seconds: 0.39) + (t.Noise(0.01).High(1500).Decay(0.01) * 0.26 + t.Noise(0.08).Band(1310, 0.5).Decay(0.07).Level()).At(0.07) * 0.12),

        new("besom", Kind.Blade, Takes: 4, t => // one sweep through leaves
            t.Crush(seconds: 0.5, perSecond: 60, sparse: 0.8).Band([t.Vary(420), t.Vary(1900), 1100], 1.1).Shape([0.4, 1, 0.8, 0.3, 0.08, 0]).Level()
                + t.Ticks(0.4, [600, 2360, 400], jitter: 0.9).Band(t.Vary(4300), 0.7).Shape([0, 1, 0.6, 0.15, 0]).Level() * 0.6),

        new("hymnal", Kind.Spell, Takes: 7, t => // the last two chords of a hymn, by a choir
        {
            const double hz = 174.6; // always in the same key, since quick shots overlap
            Wave Chord(double[] steps, double seconds, string mouth) => Beasts.Row(10, i => // men, women and a harmonium
                Audience.Sung(t, hz * steps[i % steps.Length] * (i < 5 ? 1 : 2), seconds, mouth, i < 5 ? 0.95 : 1.15).At(t.Between(0, 0.05)) * t.Between(0.6, 1)).Level()
                + Household.Pipes(t, seconds, [hz * steps[0] / 2, .. steps.Select(it => hz * it)]).Level() * 0.35;
            return (Chord([1, 4 / 3.0, 5 / 3.0], 0.26, "aa") + Chord([1, 1.25, 1.5], 0.75, "mee").At(0.24) * 1.2).Room(seconds: 1.2, wet: 0.28, brightness: 0.5).Hold(1.2, 0.4);
        }),

        new("great_shot", Kind.Blast, Takes: 3, t => // a coil that charges, its discharge, and torn air
            Guns.Shot(t, 1.3, 1.8, chest: 1.6) + t.Noise(0.9).Band([t.Vary(3000), 900, 260], 0.7).Shape([1, 0.6, 0.4, 0.2, 0]).Level() * 0.55 + Breaking.Boom(t, 1, hz: 70) * 1.3),

        new("heavy_swing", Kind.Blade, Takes: 6, t => // slow, as of a heavy iron
            Hits.Swing(t, pitch: 0.6, seconds: 0.42) + t.Sine(0.2, [t.Vary(95), 50]).Decay(0.2, attack: 0.01) * 0.2),

        new("throw", Kind.Blade, Takes: 3, t => // a sleeve, then the thing that flies off
            Hits.Swing(t, pitch: 0.7, seconds: 0.28)),

        new("clank", Kind.Thing, Takes: 5, t => // something small and heavy falls, and bounces once
        {
            double iron = t.Vary(900, 0.2), bounce = t.Between(0.11, 0.18);
            Wave Land(double strength) =>
                (Struck.Sheet(t, t.Vary(iron, 0.03), ring: 0.11, dense: 0.37, dull: 0.15, hard: 0.92) + t.Noise(0.02).Band(2600, 0.5).Decay(0.02) * 1.6
                    + t.Strike(Body.Stone, t.Vary(340), ring: 0.05, hard: 0.6) * 0.8) * strength;
            return Land(1) + Land(0.5).At(bounce) + Land(0.25).At(bounce * t.Between(1.6, 1.8));
        }),

        new("fuse", Kind.Crawl, Takes: 2, t => // a burning string that spits
            t.Noise(2.2).High(t.Vary(3600)).Shape(t.Drift(0.5, 40)) * 0.4 + t.Noise(2.2).Band(1500, 0.6).Shape(t.Drift(0.5, 60)).Level() * 0.12 + Magic.Crackle(t, 2, 90) * 0.8,
            Loop: 2),

        new("mine_set", Kind.Thing, Takes: 3, t => // set down, wound up, and latched
            (t.Strike(Body.Plate, t.Vary(260), ring: 0.12, hard: 0.5) + t.Noise(0.08).Low(500).Decay(0.08, attack: 0.004).Level()) * 0.7
                + Beasts.Row(5, i => Guns.Latch(t, 1300 + 60 * i).At(0.17 + 0.045 * i * t.Between(0.93, 1.07)) * 0.4) + Guns.Latch(t, hz: 900).At(0.46)),

        .. Blasts(),
    ];

    /// <summary>Returns the bursts of bombs, by what is in them.</summary>
    static Effect[] Blasts()
    {
        static Wave Burst(Take t) =>
            t.Noise(0.05).Decay(0.05) + t.Noise(0.4).Low([t.Vary(3600, 0.25), 800, 300]).Bell(t.Vary(240, 0.2), 7).Drive(2.5).Decay(t.Vary(0.3, 0.25))
                + Breaking.Boom(t, seconds: 0.8, t.Vary(70, 0.2));

        return
        [
            new("blast_fire", Kind.Blast, Takes: 4, t => // a bottle breaks, then the fire takes the air
                t.Scatter(seconds: 0.2, [t.Between(60, 180), 30], () => t.Strike(Body.Glass, t.Between(1800, 6000), ring: 0.1, hard: 0.9) * t.Between(0.05, 0.3)) * 0.6
                    + Breaking.Boom(t, seconds: 1.4, t.Vary(75, 0.15)) * t.Between(0.9, 1.2)
                + t.Pink(t.Vary(1.2, 0.2)).Low([500, t.Vary(5200, 0.25), t.Vary(1600, 0.3), 500]).High(70).Shape([0.5, 1, t.Between(0.25, 0.6), 0.15, 0]).Level() * 0.9
                + Magic.Crackle(t, 1.1, perSecond: 70).Shape([0, 0.6, 1, 0.3, 0]) * 0.5),

            new("blast_acid", Kind.Blast, Takes: 3,
                t => (t.Noise(0.05).Decay(0.05) * 0.36 + t.Noise(1.1).Low([t.Vary(1460, 0.25), 700, 400]).Drive(1).Decay(t.Vary(0.18, 0.3))
                    + t.Pink(1.1).Low(890).Level().Shape([1, 0.5, 0.25, 0]) * 1.2).Drive(1.6) + Breaking.Boom(t, seconds: 1.2, t.Vary(75, 0.2)) * 1.2
                + (t.Noise(1).Band(5000, 1).Shape([0.5, 1, 0.5, 0]).Level() * 0.5
                + t.Scatter(seconds: 0.8, [110, 30], () => t.Bubble(t.Between(500, 2200), t.Between(0.01, 0.04)) * t.Between(0.1, 0.5))).At(0.15) * 0.19),

            new("blast_gas", Kind.Blast, Takes: 3, t => // a burst of air, then the gas
                (t.Noise(0.05).Low(7000).Decay(0.05) * 2.6 + t.Noise(1.2).Low([t.Vary(1540, 0.25), 700, 400]).Drive(1.9).Decay(t.Vary(0.21, 0.3))
                    + t.Pink(1.2).Low(610).Level().Shape([1, 0.4, 0.15, 0]) * 0.6)
                    .Drive(1.6) + Breaking.Boom(t, seconds: 0.9, t.Vary(75, 0.2))
                + t.Pink(1.3).Band([1400, 2200, 700], 0.6).Shape([0.2, 1, 0.6, 0.2, 0]).Level().At(0.2) * 0.08),

            new("blast_ice", Kind.Blast, Takes: 3,
                t => Burst(t) * 0.8 + t.Scatter(0.6, [160, 60, 14], () => t.Strike(Body.Glass, t.Between(1300, 5200), t.Between(0.06, 0.3), hard: 0.9) * t.Between(0.05, 0.35))
                + t.Ticks(0.8, [180, 40, 10], jitter: 0.9).Resonate(Body.Glass, t.Vary(1700), 0.05).Level().At(0.08) * 0.35),

            new("blast_current", Kind.Blast, Takes: 3, t => // a discharge, then smaller sparks
                (Burst(t) * 0.8 + Magic.Crackle(t, 1.4, 50).Shape([0.3, 1, 0.7, 0.5, 0.2, 0]) + t.Pink(1.4).Low([2600, 5000, 1500]).Shape([1, 0.6, 0.6, 0.3, 0]).Level() * 0.2
                + t.Ticks(1.3, [t.Vary(120, 0.4), t.Vary(360, 0.4), t.Vary(90, 0.3), 200], jitter: 0.6).Band(t.Vary(1900, 0.2), 0.5).Drive(9).Shape(t.Drift(1, 30))
                    .Shape([1, 0.8, 0.7, 0.3, 0]).Level() * 0.4)
                    .Drive(1.5)),
        ];
    }
}
