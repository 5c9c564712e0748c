using Sound.Synth;

namespace Sound.Effects;

/// <summary>Weapons that are nobody else's. The ordinary ones are guns and blades.</summary>
public static class Arsenal
{
    public static readonly Effect[] All =
    [
        new("drum_gun", Kind.Shot, 6, t => // six in a second: each must be short, and each take has two
        {
            Wave One() => Guns.Shot(t, size: 0.62, echo: 0.5, chest: 0.35) + Guns.Latch(t, 1700).At(0.05) * 0.12;
            return One() + One().At(1 / 6.0) * 0.95;
        }), // six in a second: each must be short

        new("elephant_gun", Kind.Shot, 3, t => Guns.Shot(t, size: 2.3, echo: 2.2) + t.Sine(0.5, [t.Vary(85), 38]).Decay(0.4, 0.002) * 0.6),

        new("harpoon", Kind.Blade, 3, t => // a spring lets go, and the line runs after it
            Guns.Latch(t, 620) * 0.7 + t.Pluck(0.35, t.Vary(92), 0.9, 0.25).Level() * 0.8
                + t.Pink(0.5).Band([t.Vary(900), 2300, 1500], 1.2).Shape([0.3, 1, 0.6, 0]).Level().At(0.02) * 0.7
            + t.Ticks(0.45, [120, 60], 0.3).Band(2600, 1).Shape([0, 1, 0.5, 0]).Level().At(0.04) * 0.25),

        new("nail_gun", Kind.Shot, 3, t => // air, and eight nails at once
            (t.Noise(0.2).Band(t.Vary(500), 0.5).Decay(0.15).Level() + t.Noise(0.3).High(2970).Shape([0.4, 1, 0.3, 0]).Level().At(0.03) * 0.09
                + t.Pink(0.15).Low(470).Decay(0.1).Level() * 0.07).Drive(6)
            + Enumerable.Range(0, 8).Aggregate(Wave.Silence(0), (all, _) => all + Struck.Sheet(t, t.Between(1100, 2400), 0.05, 0.3, 0.1).At(t.Between(0, 0.03)) * 0.05)),

        new("rocket_launch", Kind.Shot, 3, t => // it makes up its mind, and goes
            t.Noise(0.05).Low(2600).Decay(0.05) + t.Noise(1.1).Low([900, t.Vary(4200), 2600, 900]).Bell(t.Vary(380), 6).Shape([0.5, 1, 0.55, 0.2, 0]).Level() * 0.8
                + Magic.Crackle(t, 0.8, 60).Shape([0.3, 1, 0.3, 0]) * 0.35),

        new("tuning_fork", Kind.Shot, 3, t => // an A, and whoever is in its way
            (t.Strike(Body.Bar, 440, 1.1, 0.95) + t.Strike(Body.Bar, 880, 0.6, 0.95) * 0.5 + t.Strike(Body.Plate, 2760, 0.18, 0.95) * 0.35).Level() * 0.7
                + t.Noise(0.04).Band(1900, 0.5).Decay(0.04) * 1.5 + t.Sine(0.2, [220, 110]).Decay(0.15, 0.002) * 0.5),

        new("chainsaw", Kind.Spell, 5, t => // a third of a second out of the middle of it, and soft ends: the next one takes it up
        {
            const double seconds = 0.45;
            double hz = t.Vary(105, 0.03);
            var strokes = t.Ticks(seconds, [hz, hz * 1.05, hz], 0.14);
            // one stroke is heard three times over, in the pipe, in the sheet around it and in the chain; a single band is a rude noise
            return (strokes.Band(420, 1.2).Level() * 0.6 + strokes.Band(1150, 1.5).Level() + strokes.Band(2600, 1.2).Level() * 0.8 + t.Noise(seconds).Band(3600, 0.5).Level() * 0.5)
                .Drive(2.5).Shape([0.3, 1, 1, 1, 0.3]) + t.Noise(seconds).Band(5200, 0.6).Shape(t.Drift(0.5, 48)).Level() * 0.35;
        }),

        new("flame", Kind.Spell, 5, t => // a tongue of a long fire: its ends are soft, so that the next one takes it up
            t.Pink(0.6).Low([t.Vary(1500), t.Vary(3600), 1300]).High(160).Shape([0.55, 1, 0.9, 0.5, 0]).Level() + Magic.Crackle(t, 0.55, 55).Shape([0, 1, 0.6, 0]) * 0.35),

        new("rope", Kind.Blade, 4, t => // it goes round, and cracks
            Hits.Swing(t, 0.85, 0.39) + (t.Noise(0.01).High(1500).Decay(0.01) * 0.26 + t.Noise(0.08).Band(1310, 0.5).Decay(0.07).Level()).At(0.07) * 0.12),

        new("besom", Kind.Blade, 4, t => // one sweep, and the leaves with it
            t.Pink(0.49).Band([t.Vary(505), t.Vary(2790), 1900], 1.5).Shape([0.3, 0.9, 1, 0.4, 0]).Level()
                + t.Ticks(0.4, [600, 2360, 400], 0.9).Band(t.Vary(5080), 0.7).Shape([0, 1, 0.7, 0]).Level() * 0.75),

        new("hymnal", Kind.Spell, 4, t => // one bar, by people who are not here
        {
            double hz = new[] { 196, 220, 233 }[(int)(t.Next() * 3)];
            return Beasts.Row(11,
                i => Audience.Sung(t, hz * new[] { 1, 1.5, 2, 1, 1.25, 2 }[i % 6], 0.95, new[] { "aao", "oao", "aeo" }[i % 3], i % 2 == 0 ? 0.75 : 0.89)
                    .At(t.Between(0, 0.12)) * t.Between(0.6, 1)).Room(2.1, 0.4, 0.5);
        }),

        new("great_shot", Kind.Blast, 3, t => // everything that the rifle has, and the light goes with it
            Guns.Shot(t, 1.05, 1.8) + t.Noise(1).Low([t.Vary(7000), 700, 300]).Decay(0.7).Level() * 0.08),

        new("heavy_swing", Kind.Blade, 6, t => // iron takes its time
            Hits.Swing(t, 0.6, 0.42) + t.Sine(0.2, [t.Vary(95), 50]).Decay(0.2, 0.01) * 0.2),

        new("throw", Kind.Blade, 3, t => // a sleeve, and then it is on its way
            Hits.Swing(t, 0.7, 0.28)),

        new("clank", Kind.Thing, 5, t => // something small and heavy comes down, and once more
        {
            Wave Land(double strength) => t.Strike(Body.Plate, t.Vary(980, 0.15), 0.09, 0.8) * 0.6 * strength + t.Strike(Body.Stone, t.Vary(340), 0.05, 0.6) * strength;
            return Land(1) + Land(0.5).At(t.Between(0.12, 0.17)) + Land(0.25).At(t.Between(0.24, 0.3));
        }),

        new("fuse", Kind.Crawl, 2, t => t.Noise(2.2).High(t.Vary(4200)).Shape([0.8, 1, 0.7, 1, 0.9]) * 0.4 + Magic.Crackle(t, 2, 90) * 0.8, Loop: 2),

        new("mine_set", Kind.Thing, 3, t => // set down with care, and told to wait
            t.Strike(Body.Plate, t.Vary(260), 0.12, 0.5) * 0.7 + t.Strike(Body.Skin, t.Vary(130), 0.07, 0.3) * 0.7 + Guns.Latch(t, 1500).At(0.16) * 0.8
                + Guns.Latch(t, 2300).At(0.3) * 0.35),

        .. Blasts(),
    ];

    /// <summary>Bombs that do not burn: what was in them decides.</summary>
    static Effect[] Blasts()
    {
        static Wave Burst(Take t) =>
            t.Noise(0.05).Decay(0.05) + t.Noise(0.4).Low([3600, 800, 300]).Bell(t.Vary(240), 7).Drive(2.5).Decay(0.3) + t.Sine(0.35, [t.Vary(110), 45]).Decay(0.3, 0.002) * 0.6;

        return
        [
            new("blast_fire", Kind.Blast, 4, t => // a bottle, then all the air in the room
                t.Scatter(0.2, [120, 30], () => t.Strike(Body.Glass, t.Between(1800, 6000), 0.1, 0.9) * t.Between(0.05, 0.3)) * 0.6
                + t.Pink(1.2).Low([500, t.Vary(5200), 1600, 500]).High(70).Shape([0.5, 1, 0.45, 0.2, 0]).Level() + t.Sine(0.5, [t.Vary(80), 38]).Decay(0.4, 0.01) * 0.6
                + Magic.Crackle(t, 1.1, 70).Shape([0, 0.6, 1, 0.3, 0]) * 0.5),

            new("blast_acid", Kind.Blast, 3,
                t => (t.Noise(0.05).Decay(0.05) * 0.36 + t.Noise(1.1).Low([t.Vary(1460), 700, 400]).Drive(1).Decay(0.18)
                    + t.Pink(1.1).Low(890).Level().Shape([1, 0.5, 0.25, 0]) * 1.44).Drive(1.6)
                + (t.Noise(1).Band(5000, 1).Shape([0.5, 1, 0.5, 0]).Level() * 0.5
                + t.Scatter(0.8, [110, 30], () => t.Bubble(t.Between(500, 2200), t.Between(0.01, 0.04)) * t.Between(0.1, 0.5))).At(0.15) * 0.19),

            new("blast_gas", Kind.Blast, 3, t => // the air goes first, and what was in the bottle after it
                (t.Noise(0.05).Decay(0.05) * 2.6 + t.Noise(1.2).Low([t.Vary(1540), 700, 400]).Drive(1.9).Decay(0.21) + t.Pink(1.2).Low(610).Level().Shape([1, 0.5, 0.25, 0]) * 0.82)
                    .Drive(1.6)
                + t.Pink(1.3).Band([1400, 2200, 700], 0.6).Shape([0.2, 1, 0.6, 0.2, 0]).Level().At(0.2) * 0.05),

            new("blast_ice", Kind.Blast, 3,
                t => Burst(t) * 0.8 + t.Scatter(0.6, [160, 60, 14], () => t.Strike(Body.Glass, t.Between(1300, 5200), t.Between(0.06, 0.3), 0.9) * t.Between(0.05, 0.35))
                + t.Ticks(0.8, [180, 40, 10], 0.9).Resonate(Body.Glass, t.Vary(1700), 0.05).Level().At(0.08) * 0.35),

            new("blast_current", Kind.Blast, 3,
                t => (Burst(t) + t.Ticks(0.7, [t.Vary(120), t.Vary(360), 90, 200], 0.6).Band(t.Vary(1700), 0.5).Drive(9).Shape([1, 0.6, 0.8, 0.3, 0]).Level() * 0.6
                + t.Scatter(0.7, [24, 9], () => t.Noise(0.02).High(1800).Decay(0.02) * t.Between(0.2, 0.6)).At(0.05)).Drive(2)),
        ];
    }
}
