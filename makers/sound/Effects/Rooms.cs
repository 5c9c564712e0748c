using Sound.Synth;

namespace Sound.Effects;

/// <summary>Sounds of rooms: things that are found, and traps.</summary>
public static class Rooms
{
    public static readonly Effect[] All =
    [
        new("pick_up", Kind.Thing, Takes: 8, t => // fingers, then cloth
        {
            double seconds = t.Between(0.28, 0.46), cloth = t.Between(0.75, 1.25), lands = t.Between(0.07, 0.16);
            return t.Pink(seconds).Band([t.Vary(2650) * cloth, t.Vary(2320) * cloth, t.Vary(600)], 1.6).Shape([0, 0.7, 1, t.Between(0.2, 0.6), 0.7, 0]).Level()
                + t.Ticks(0.25, t.Vary(580, 0.4), jitter: 1).Band(t.Vary(1470, 0.3), 0.7).Shape([0, 1, 0.5, 0]).Level() * 0.08
                + t.Noise(0.06).Low(t.Vary(550, 0.3)).Decay(0.06).Level().At(lands) * 1.3;
        }),

        new("door_shut", Kind.Thing, Takes: 4, t => // a heavy door, its frame, and a bolt
            ((t.Strike(Body.Plank, t.Vary(96), 0.3, 0.5) + t.Pink(0.16).Low([t.Vary(1400), 260]).Decay(0.15).Level() * 0.9 + t.Noise(0.02).Low(2600).Decay(0.02) * 0.7).Drive(1.8)
            + t.Strike(Body.Plank, t.Vary(250), ring: 0.12, 0.7).At(0.014) * 0.5 + t.Ticks(0.12, [90, 30], 0.6).Resonate(Body.Plate, t.Vary(880), 0.04).Level().At(0.03) * 0.15
            + Guns.Latch(t, t.Vary(620)).At(0.13) * 0.5).Room(seconds: 0.9, wet: 0.3, brightness: 0.35)),

        new("needles", Kind.Hit, Takes: 3, t => // a plate gives way; after a pause twelve needles come up nearly at once
            Guns.Latch(t, hz: 1100) * 0.4 + (Beasts.Row(12, _ => Struck.Sheet(t, t.Between(2300, 4600), t.Between(0.1, 0.25), dense: 0.28, 0.05).At(t.Between(0, 0.07)) * 0.35)
                + t.Noise(0.1).High(3000).Decay(0.08).Level() * 0.5).At(0.375)),

        new("stone_fall", Kind.Blast, Takes: 3, t => // a boulder that lands on flagstones and rocks
            (t.Strike(Body.Stone, t.Vary(210), ring: 0.12, hard: 0.6) * 0.5 + t.Noise(0.4).Low([3200, 700, 300]).Bell(t.Vary(260), 6).Decay(0.28) * 1.3).Drive(3)
                + Breaking.Boom(t, seconds: 0.9, hz: 62) * 0.8
            + (t.Strike(Body.Stone, t.Vary(290), ring: 0.08, hard: 0.7) + t.Noise(0.15).Low([1800, 400]).Decay(0.12).Level()).At(t.Between(0.2, 0.3)) * 0.4
            + t.Scatter(seconds: 0.8, [90, 30, 6], () => t.Strike(Body.Stone, t.Between(900, 3600), ring: 0.03, hard: 0.85) * t.Between(0.02, 0.16)).At(0.05)
            + t.Crush(seconds: 0.7, perSecond: 90, sparse: 1.6).Band([1800, 700], 0.6).Shape([0.4, 0.5, 0.15, 0]).Level() * 0.25),

        new("rise", Kind.Thing, Takes: 4, t => // slabs are pushed up from below
            t.Crush(seconds: 0.6, perSecond: 200, sparse: 4).Band([1260, t.Vary(1800), 1440], 0.6).Shape([0.3, 1, 0.9, 0.2]).Level()
            + t.Ticks(0.6, [60, t.Vary(240), 130], jitter: 0.6).Resonate(Body.Stone, t.Vary(300), 0.03).Level() * 0.3
            + t.Noise(0.2).Low([900, 250]).Decay(0.16).Level().At(0.55) * 0.5),

        new("altar", Kind.Spell, Takes: 3, t => // a low breath in
            (t.Pink(1.5).Mouth("ouao", size: 1.4).Shape([0, 0.15, 0.5, 1, 0]).Shape(t.Drift(0.8, 15)).Level()
            + Beasts.Row(3, i => t.Throat(1.5, [t.Vary(140 * (1 + 0.26 * i)), 140 * (1.06 + 0.26 * i)], rough: 0.05).Mouth("ouo", 1).Shape([0, 0.2, 0.6, 1, 0]).Level()) * 0.85
            + Bells.Ring(t, 278, ring: 1.6, hard: 0.3).At(1.25)).Room(seconds: 1.4, wet: 0.35, brightness: 0.4)),

        new("stall", Kind.Thing, Takes: 2, t => // things laid out on a tin tray
            Enumerable.Range(0, 9)
                .Aggregate(Wave.Silence(0),
                    (all, i) => all + (Struck.Sheet(t, t.Vary(2080, 0.4), ring: 0.13, dense: 0.11, dull: 0.22) + t.Noise(0.005).High(2000).Decay(0.005) * 0.05)
                        .At(i * 0.076 * t.Between(0.5, 1.5)) * t.Between(0.3, 1))),

        new("crow", Kind.Creature, Takes: 3, t => // two or three caws
        {
            double bird = t.Between(660, 780), pause = t.Between(0.38, 0.6), seconds = t.Between(0.24, 0.36);
            return Enumerable.Range(0, (int)t.Between(2, 5)).Aggregate(Wave.Silence(0), (all, i) =>
            {
                double hz = t.Vary(bird, 0.04);
                return all + (t.Throat(seconds, [hz, hz * t.Between(1.1, 1.3), hz * 0.85], rough: 0.36).Mouth("ea", size: 2.3).Bell(2980, 18, 0.8).Shape([0.1, 1, 0.9, 0]).Level()
                    + t.Noise(seconds).Band(2980, 0.9).Shape([0.1, 1, 0.8, 0]).Level() * 0.27).Drive(0.9).At(i * t.Vary(pause, 0.04)) * (1 - 0.12 * i);
            });
        }),

        new("gull_cry", Kind.Impact, Takes: 6, t => // several cries, each lower than the last
        {
            double bird = t.Between(1250, 1700), seconds = t.Between(0.09, 0.15), pause = t.Between(0.22, 0.36);
            return Beasts.Row((int)t.Between(2, 6), i =>
            {
                double hz = t.Vary(bird * (1 - 0.05 * i), 0.03);
                return (t.Throat(seconds, [hz * 0.75, hz * 1.27, hz * 1.1, hz * 0.7], rough: 0.03).Mouth("iea", size: 2.2).Bell(4980, 12, 0.7).Shape([0, 1, 0.9, 0.5, 0]).Level()
                    + t.Noise(seconds).Band(4980, 0.9).Shape([0, 1, 0.6, 0]).Level() * 0.55).Drive(0.8).At(i * t.Vary(pause, 0.05)) * (1 - 0.12 * i);
            }).Room(seconds: 0.8, wet: 0.4, brightness: 0.6);
        }),

        new("gull_flap", Kind.Thing, Takes: 3, t => // gulls that cry and fly up
        {
            double beat = t.Between(0.085, 0.14);
            return Beasts.Row((int)t.Between(1, 4), i => Beasts.Squawk(t, t.Vary(1900, 0.12)).At(i * t.Vary(0.27)) * (1 - 0.2 * i))
                + Beasts.Row((int)t.Between(5, 10),
                    i => t.Pink(0.09).Band([t.Vary(500), t.Vary(1700, 0.2), 600], 0.9).Shape([0, 1, 0.2, 0]).Level().At(0.05 + i * beat) * (0.45 - 0.045 * i));
        }),

        new("cat_mew", Kind.Thing, Takes: 5, t =>
        {
            double hz = t.Vary(900, 0.04), seconds = t.Vary(0.8, 0.15);
            var voice = t.Throat(seconds, [hz * 0.85, hz * 1.15, hz * 1.1, hz * 0.75], 0.04).Level().Drive(3).Mouth("miaau", 1.5).Bell(3100, 10, 0.7).Level(); // through the nose
            return (voice + t.Noise(seconds).Mouth("miaau", size: 1.5).Level() * 0.07).Shape([0, 0.5, 1, 0.7, 0.3, 0]).Level();
        }),

        new("cat_paws", Kind.Crawl, Takes: 4, t => t.Strike(Body.Plank, t.Vary(210, 0.1), 0.03, 0.4) * 0.7 + t.Pink(0.04).Band(t.Vary(900), 0.8).Shape([0, 1, 0]).Level() * 0.4),
        new("trot", Kind.Thing, Takes: 2, t => Beasts.Row(9, i => // claws, a moment after each paw
            (t.Pink(0.07).Low([800, 250]).Decay(0.06, attack: 0.004).Level() + t.Strike(Body.Plank, t.Vary(440, 0.15), ring: 0.04, hard: 0.5) * 0.2
                + t.Scatter(seconds: 0.02, perSecond: 150, () => t.Noise(0.01).Band(t.Vary(3200, 0.3), 0.8).Decay(0.008).Level()).At(0.015) * 0.4)
                .At((i + i % 2 * 0.17) * 0.15 * t.Between(0.97, 1.03)) * t.Between(0.6, 1)).Room(seconds: 0.4, wet: 0.1, brightness: 0.4)),

        Touched("touch_wood", t =>
        {
            Wave Knuckle(double hz) => t.Strike(Body.Plank, hz, ring: 0.07, hard: 0.75) + t.Noise(0.02).Band(t.Vary(1500), 0.5).Decay(0.016).Level() * 0.6;
            double board = t.Vary(330, 0.2);
            return Knuckle(board) + Knuckle(board * 1.06).At(t.Between(0.11, 0.18)) * t.Between(0.5, 0.9);
        }),
        Touched("touch_metal", t => Struck.Sheet(t, t.Vary(620, 0.2), ring: 0.3, dense: 0.35, dull: 0.45, hard: 0.7) + t.Noise(0.02).Band(1600, 0.5).Decay(0.02) * 0.5
            + Struck.Sheet(t, t.Vary(700, 0.2), ring: 0.2, dense: 0.35, dull: 0.6, hard: 0.6).At(t.Between(0.1, 0.15)) * 0.5),
        Touched("touch_glass", t =>
        {
            Wave Nail(double hz, double ring) => Struck.Sheet(t, hz, ring, dense: 0.42, dull: 0.3, hard: 0.85) + t.Noise(0.004).High(2500).Decay(0.004) * 0.6;
            double pane = t.Vary(1700, 0.2);
            return Nail(pane, 0.22) + Nail(pane * 1.04, 0.14).At(t.Between(0.1, 0.18)) * t.Between(0.35, 0.7);
        }),
        Touched("touch_cloth",
            t => t.Pink(t.Vary(0.3, 0.25)).Band([t.Vary(900, 0.3), t.Vary(2100, 0.3), 800], 0.9).Shape([0, 1, t.Between(0.2, 0.7), t.Between(0.3, 0.9), 0]).Level()),

        new("creak", Kind.Impact, Takes: 3, t => // a rocking chair on boards
            ((Things.Creak(t, t.Vary(0.3, 0.2), [t.Vary(108, 0.3), t.Vary(260, 0.2), t.Vary(349, 0.2)]) + Things.Creak(t, t.Vary(0.4, 0.2), [t.Vary(210, 0.3), 90]).At(0.85) * 0.6)
                + (Tread(t) + Tread(t).At(0.85) * 0.7) * 0.8).Room(seconds: 0.53, wet: 0.4, brightness: 0.4)),

        new("billiard", Kind.Impact, Takes: 3, t => // balls, then the cushion
            (t.Strike(Body.Stone, t.Vary(2100, 0.06), 0.03, 0.9) + t.Strike(Body.Stone, t.Vary(900, 0.06), 0.02, 0.8) * 0.5 + t.Noise(0.012).Low(4500).Decay(0.01) * 0.9).Level()
                + (t.Strike(Body.Plank, t.Vary(190), ring: 0.08, hard: 0.4) + t.Noise(0.05).Low(700).Decay(0.05)).Level().At(t.Between(0.35, 0.5)) * 0.25),

        new("lever", Kind.Thing, Takes: 2, t => // a long iron lever falls into its notch, and a machine starts
            (Beasts.Row(6, i => (Struck.Sheet(t, t.Vary(950, 0.15), ring: 0.027, dense: 0.45, dull: 0.03) + t.Noise(0.008).Band(3420, 0.6).Decay(0.008) * 0.2).At(0.04 * i)) * 0.7
            + (Struck.Sheet(t, 1065, ring: 0.6, dense: 0.45, dull: 0.02) + t.Noise(0.12).Low([1800, 400]).Decay(0.1).Level() * 2).At(0.26) * 2).Room(seconds: 0.8, wet: 0.15, 0.4)),

        new("passage", Kind.Thing, Takes: 3, t =>
            (t.Strike(Body.Glass, t.Vary(620, 0.02), ring: 2.2, hard: 0.35) * 0.5 + t.Strike(Body.Glass, t.Vary(930, 0.02), ring: 2, hard: 0.3).At(0.12) * 0.4
            + t.Pink(1.2).Band([300, t.Vary(1500), 3200], 1.5).Shape([0, 0.3, 1, 0.1, 0]).Level() + t.Sine(0.5, [140, 48]).Decay(0.4, 0.01).At(0.72) * 0.6).Room(2, wet: 0.5, 0.7)),

        new("candle", Kind.Thing, Takes: 3, t => // a wick that catches fire and flutters
            t.Noise(0.03).Band(t.Vary(2800), 0.8).Decay(0.025) * 0.7
                + t.Pink(0.4).Band([t.Vary(900), 420], 0.8).Shape(t.Drift(0.5, 12)).Shape([0, 1, 0.3, 0]).Level().At(0.03) * 0.6
                + t.Pink(0.5).Low([260, 130]).Shape(t.Drift(0.6, 14)).Shape([0, 1, 0.4, 0]).Level().At(0.03) * 0.4
                + t.Noise(0.5).High(2500).Shape(t.Drift(0.6, 22)).Shape([0.3, 1, 0.4, 0]).Level().At(0.02) * 0.45 + Magic.Crackle(t, 0.5, perSecond: 60) * 0.8),
    ];

    /// <summary>Moves a weight over old boards, which give way in many small knocks.</summary>
    static Wave Tread(Take t) => t.Pink(0.45).Low([160, t.Vary(420), 160]).Shape([0, 1, 0.7, 0]).Level() * 0.5
        + t.Scatter(seconds: 0.3, perSecond: 14, () => t.Strike(Body.Plank, t.Between(130, 320), ring: 0.06, hard: 0.4) * t.Between(0.2, 0.9)) * 0.7;

    /// <summary>Makes the sound of a thing that somebody touches.</summary>
    static Effect Touched(string name, Func<Take, Wave> play) => new(name, Kind.Impact, 4, play);
}
