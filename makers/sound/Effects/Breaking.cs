using Sound.Synth;

namespace Sound.Effects;

/// <summary>Sounds of things that are struck, and that break. Wood, stone and bottles are among the hits.</summary>
public static class Breaking
{
    public static readonly Effect[] All =
    [
        new("hit_glass", Kind.Hit, Takes: 5, t => // a bottle or a pane that does not break: a hard tick and a short ring
        {
            double pane = t.Vary(1750, 0.2);
            return t.Noise(0.006).High(2500).Decay(0.006) * 1.2 + Struck.Sheet(t, pane, t.Between(0.14, 0.24), dense: 0.42, dull: 0.25)
                + Struck.Sheet(t, pane * 1.45, ring: 0.1, dense: 0.42, dull: 0.3).At(0.006) * 0.5
                + t.Noise(0.05).Band(1200, 0.5).Decay(0.04).Level() * 0.25
                + t.Scatter(seconds: 0.12, [60, 10], () => t.Strike(Body.Glass, t.Between(3200, 6500), ring: 0.05, hard: 0.95) * t.Between(0.03, 0.15)).At(0.02);
        }),

        new("hit_metal", Kind.Hit, Takes: 5, t => // a lid, a pipe, an iron bed
            Struck.Sheet(t, t.Vary(1000, 0.15), ring: 0.37, 0.37, 0.05, 0.92) + t.Noise(0.02).Band(3670, 0.6).Decay(0.02) * 2 + t.Noise(0.08).Low(600).Decay(0.07).Level() * 0.1),

        new("hit_cloth", Kind.Hit, Takes: 5,
            t => (Thump(t, 0.12) * 0.4 + t.Pink(0.2).Band([t.Vary(1000), 450], 0.5).Shape([1, 0.6, 0.25, 0.1, 0]).Level()
                + t.Noise(0.09).Band(t.Vary(2200), 0.6).Decay(0.08).Level() * 0.3).Drive(2.2)),

        new("break_wood", Kind.Hit, Takes: 4, t => // a crack along the grain, then falling boards
            (t.Noise(0.03).Low(6000).Decay(0.03) + t.Crush(seconds: 0.3, perSecond: 140, sparse: 4).Band([1400, 500], 0.35).Shape([1, 0.7, 0.3, 0]).Level()
                + t.Strike(Body.Plank, t.Vary(210), ring: 0.09, hard: 0.85)).Drive(2)
            + t.Scatter(seconds: 0.5, [20, 8], () => t.Strike(Body.Plank, t.Between(170, 520), ring: 0.07, hard: 0.65) * t.Between(0.15, 0.6)).At(0.14) * 0.7),

        new("break_glass", Kind.Hit, Takes: 4, t => // the first crack, the falling sheet, and a last splinter
            t.Noise(0.02).High(1800).Decay(0.02) * 1.4 + Splinters(t, 0.8, [220, 110, 40, 10]) + Thump(t, 0.05) * 0.3),

        new("break_metal", Kind.Hit, Takes: 3, t =>
            Enumerable.Range(0, 8)
                .Aggregate(Wave.Silence(0),
                    (all, i) => all + (Struck.Sheet(t, t.Vary(1450, 0.4), ring: 0.34, dense: 0.37, dull: 0.05) + t.Noise(0.02).Band(2200, 0.6).Decay(0.02) * 2)
                        .At(i * 0.03 * t.Between(0.6, 1.4)) * (1 - 0.09 * i)) + t.Noise(0.3).Low(900).Decay(0.22).Level()),

        new("break_stone", Kind.Hit, Takes: 3, t =>
            (t.Strike(Body.Stone, t.Vary(330), ring: 0.07, hard: 0.85) + t.Noise(0.12).Low([3800, 900]).Decay(0.1).Level()).Drive(2.4)
            + t.Pink(0.4).Low([480, 140]).Drive(2).Decay(0.35, attack: 0.002).Level() * 0.9 + t.Crush(0.6, 80, sparse: 2.6).Band([1700, 700], 0.4).Decay(0.8).Level().At(0.02) * 0.8
            + t.Scatter(seconds: 0.6, [40, 25, 8], () => t.Strike(Body.Stone, t.Between(400, 2400), ring: 0.03, hard: 0.8) * t.Between(0.05, 0.35)).At(0.05)),

        new("break_cloth", Kind.Hit, Takes: 3, t => // a seam tears, and the filling runs out
        {
            double seam = t.Between(0.18, 0.36), cloth = t.Between(0.8, 1.25);
            return t.Ticks(seam, [170, t.Vary(420, 0.2), 300], jitter: 0.3).Band([t.Vary(1700) * cloth, 3400 * cloth, 2300 * cloth], 0.8).Shape([0.4, 1, 0.7, 0])
                .Level() + Thump(t, 0.1) * 0.6
                + t.Noise(0.55).Band([3600 * cloth, 2200], 0.7).Shape([0, 1, 0.6, 0.25, 0]).Level().At(seam * 0.5) * 0.3;
        }),

        new("bullet_wall", Kind.Impact, Takes: 8, t => // plaster, and sometimes a ricochet
            ((t.Noise(0.09).Band(t.Vary(3350), 0.5).Decay(0.09).Level() + t.Strike(Body.Stone, t.Vary(250), ring: 0.03, hard: 0.9) * 1.4).Drive(1.7)
                + t.Scatter(seconds: 0.25, [80, 10], () => t.Strike(Body.Stone, t.Between(1500, 4200), ring: 0.015, hard: 0.95) * t.Between(0.05, 0.3)).At(0.03) * 0.5)
            + (t.Next() < 0.3 ? Ricochet(t) : Wave.Silence(0))),

        new("bolt_wall", Kind.Impact, Takes: 5, t => // a spell goes out against a wall
            (t.Pink(0.22).Low([2600, 500]).Decay(0.2).Level() + t.Noise(0.05).Band(700, 0.5).Decay(0.05).Level()).Drive(2.5)
                + t.Noise(0.4).Band([3800, t.Vary(2300)], 0.5).Shape([1, 0.5, 0.2, 0]).Level() * 0.3 + Magic.Crackle(t, 0.35, perSecond: 60) * 0.4),

        new("bullet_flesh", Kind.Hit, Takes: 8, t => // cloth, then flesh, loud enough to tell the player that he has hit. Harder, it would sound like glass
            (t.Noise(0.06).Band(t.Vary(1600, 0.15), 1.1).Decay(0.05, attack: 0.001).Level() * 0.63 + t.Pink(0.27).Low([t.Vary(900, 0.15), 180]).Decay(0.27, 0.002).Level() * 0.8
            + t.Crush(0.18, 150, 1.6).Band([t.Vary(1300), 780], 0.5).Shape([1, 0.6, 0.2, 0]).Level().At(0.01) * 0.41 + Hits.Squish(t, 0.23).At(0.02) * 0.3).Bell(3600, -6, 0.5)),

        new("bullet_bone", Kind.Hit, Takes: 5, t =>
            (t.Noise(0.05).Band(t.Vary(500), 0.5).Decay(0.03).Level() + t.Strike(Body.Plank, t.Vary(286), 0.09, 0.85) + t.Strike(Body.Plank, t.Vary(486), 0.02, 0.9).At(0.03) * 0.5)
                .Drive(2.8)),

        new("bullet_slime", Kind.Hit, Takes: 8, t => Hits.Squish(t, 0.1) + t.Bubble(t.Between(260, 520), 0.09) * 0.7 + t.Noise(0.02).Low(1600).Decay(0.02) * 0.7),

        new("steam", Kind.Thing, Takes: 3, t =>
            t.Noise(0.9).Band([t.Vary(3000), t.Vary(5200), t.Vary(3800), 3000], 0.6).Shape([0.3, 1, 0.9, 0.7, 0.4, 0]).Level()
                + t.Noise(0.9).High(5000).Shape([0.2, 1, 0.7, 0.3, 0]).Level() * 0.3),
    ];

    /// <summary>Breaks something into splinters. Half of each is noise, and none rings for long: with tones alone it is a toy.</summary>
    internal static Wave Splinters(Take t, double seconds, Curve perSecond) => t.Scatter(seconds, perSecond, () =>
        (t.Noise(0.02).Band(t.Between(3000, 9000), 3).Decay(0.02).Level() + t.Strike(Body.Glass, t.Between(2300, 7500), t.Between(0.03, 0.12), hard: 0.95) * 0.6)
            * Math.Pow(t.Between(0.25, 0.8), 2)).At(0.008);

    /// <summary>Pushes air away and lets it come back: felt a moment after the blow, and it rolls on unevenly. A small loudspeaker leaves it out.</summary>
    internal static Wave Boom(Take t, double seconds, double hz) =>
        t.Pink(seconds).Low([hz * 2.5, hz]).Low([hz * 2.5, hz]).Shape(t.Drift(0.5, 3 + (int)(seconds * 16))).Decay(seconds, attack: 0.02).Level();

    static Wave Thump(Take t, double seconds) => t.Pink(seconds).Low([t.Vary(700), 220]).Decay(seconds).Level() + t.Sine(seconds, [t.Vary(140), 70]).Decay(seconds, 0.002) * 0.7;

    /// <summary>Sends a shot off a wall: noise through a narrow gap that falls, and turns over itself.</summary>
    static Wave Ricochet(Take t)
    {
        double hz = t.Between(2300, 3700);
        return t.Noise(0.42).Band([hz, hz * 0.82, hz * 0.55], 26).Shape([0.6, 1, 0.5, 0.15, 0]).Level().At(0.012) * 0.4;
    }
}
