using Feet = Sound.Effects.Steps;
using Sound.Synth;

namespace Sound.Effects;

/// <summary>Movements of those who do not walk, in a loop for as long as they come nearer.</summary>
public static class Crawlers
{
    public static readonly Effect[] All =
    [
        new("slime_crawl", Kind.Crawl, Takes: 2, t => Ooze(t, 4, 1), Loop: 4),
        new("shoggoth_crawl", Kind.Crawl, Takes: 2,
            t => Steps(t, seconds: 6, [.. Enumerable.Range(0, 15).Select(i => i * 0.4)], () => Hits.Squish(t, 0.6, 0.5) * t.Between(0.5, 1))
                + t.Scatter(seconds: 5.9, perSecond: 30, () => t.Bubble(t.Between(320, 1700), t.Between(0.015, 0.036)) * t.Between(0.2, 1)), Loop: 6),

        new("dead_shuffle", Kind.Crawl, Takes: 4, t => Steps(t, seconds: 4, [0, 0.9, 2, 2.9], () => // one foot is put down, the other is dragged after it
            Feet.Pace(t, toe: 0.15, Feet.Land(t, dull: 434, body: 547, gain: 5, soft: 0.008), Feet.Land(t, dull: 434, body: 547, gain: 5, soft: 0.01) * 0.3, roll: 0.1, grit: 0.1)
                + t.Pink(0.12).Low([260, 90]).Decay(0.1, attack: 0.004).Level() * 0.6
                + (t.Pink(0.5).Band([500, t.Vary(700, 0.2), 400], 0.5).Level() * 0.2 + t.Crush(seconds: 0.5, 60, 1.2).Band([1500, t.Vary(2200, 0.2), 1200], 0.5).Level() * 0.15)
                    .Shape([0, 0.6, 1, 0.7, 0.25, 0]).At(0.22)), Loop: 4),

        new("rat_patter", Kind.Crawl, Takes: 3, t => Steps(t, seconds: 2, [0, 1], () => Beasts.Row(7, i => // with a pause at the end
            (t.Noise(0.017).Band(t.Vary(5000, 0.3), 1).Decay(0.012).Level() + t.Strike(Body.Plank, t.Vary(400, 0.2), ring: 0.03, 0.7) * 0.35).At(i * 0.12 * t.Between(0.95, 1.05))
                * t.Between(0.2, 1))), Loop: 2),

        new("boots", Kind.Crawl, Takes: 5, t => Steps(t, seconds: 2.4, [.. Enumerable.Range(0, 6).Select(i => i * 0.4)], () => // iron under the heel
            Feet.Pace(t, toe: 0.12, Feet.Land(t, 800, 560, 10) + t.Strike(Body.Plank, t.Vary(230, 0.1), 0.06, 0.6) * 0.6, Feet.Land(t, 700, 560, 10) * 0.8, roll: 0.14, grit: 0.25)
                + t.Pink(0.1).Low([220, 80]).Decay(0.08, attack: 0.003).Level() * 0.5), Loop: 2.4),

        new("bone_walk", Kind.Crawl, Takes: 3, t => Steps(t, seconds: 2.4, [0, 0.57, 1.24, 1.79], () => // bare heels, and loose bones
            Feet.Pace(t, toe: 0.11, Feet.Land(t, 900, 620, 6) + t.Strike(Body.Plank, t.Vary(430, 0.2), 0.03, 0.85) * 0.5, Feet.Land(t, 900, 620, 6) * 0.5, roll: 0.1, grit: 0.3)
                + Strangers.Rattle(t, 0.2, 34, 1.3).At(0.05) * 0.3), Loop: 2.4),

        new("bare_feet", Kind.Crawl, Takes: 3, t => Steps(t, seconds: 2, [0, 0.31, 0.5, 0.86, 1.16, 1.5, 1.7], () => // quick and uneven
            Feet.Pace(t, toe: 0.09, Feet.Land(t, dull: 600, 480, 10, soft: 0.006) + t.Strike(Body.Skin, t.Vary(190, 0.12), 0.04, 0.35) * 0.2, Feet.Land(t, 500, 480, 10) * 0.5,
                roll: 0.1, grit: 0.2)), Loop: 2),

        new("swarm_flight", Kind.Crawl, Takes: 2,
            t => Steps(t, seconds: 3, [0, 0.5, 1, 1.5, 2, 2.5], () => Strangers.Buzz(t, 1, [t.Between(0.85, 1.1), t.Between(0.9, 1.2), 1]).Shape([0, 1, 0])), Loop: 3),

        new("swarm_bites", Kind.Crawl, Takes: 2, t => // the same swarm, where it has settled
            Steps(t, seconds: 3, [0, 0.5, 1, 1.5, 2, 2.5], () => Strangers.Buzz(t, 0.7, [t.Between(1.1, 1.3), t.Between(1.2, 1.5), 1.2]).Shape([0, 1, 0]) * 0.6
                + t.Scatter(seconds: 0.2, [160, 260, 60], () => t.Noise(0.006).Band(t.Between(900, 4000), 1.2).Decay(0.006).Level() * Math.Pow(t.Next(), 2))), Loop: 3),

        new("heavy_tread", Kind.Tread, Takes: 3,
            t => Steps(t, seconds: 3, [0, 0.75, 1.5, 2.25],
                () => t.Sine(0.22, [t.Vary(90), 42]).Decay(0.2, attack: 0.004) * 0.5 + t.Pink(0.16).Low([900, 250]).Decay(0.14).Level() * 0.6 + Tread(t, 62, 0.6)), Loop: 3),

        // many legs, none in step
        new("scuttle", Kind.Crawl, Takes: 4, t => Steps(t, seconds: 2, [.. Enumerable.Range(0, 16).Select(i => i * 0.124)], () =>
            (t.Noise(0.012).Band(t.Vary(4600, 0.3), 1.4).Decay(0.008).Level() + t.Strike(Body.Plank, t.Vary(430, 0.2), ring: 0.02, 0.7) * 0.09) * t.Between(0.2, 1)), Loop: 2),

        new("slither", Kind.Crawl, Takes: 2,
            t => Steps(t, 3, [0, 1, 2], () => t.Noise(t.Between(0.75, 0.95)).Band([t.Vary(1700), t.Vary(3000), 1500], 1).Shape([0, 0.5, 1, 0.6, 0]).Level() * t.Between(0.7, 1)),
            Loop: 3),

        new("star_drift", Kind.Crawl, Takes: 2, t => // slow, muffled wing beats
            Steps(t, 4, [.. Enumerable.Range(0, 10).Select(i => i * 0.4)], () => t.Pink(0.34).Band([300, t.Vary(820), 360], 1.8).Shape([0, 1, 0.4, 0]).Level() * t.Between(0.6, 1))
            + t.Scatter(seconds: 3.6, perSecond: 5, () => t.Strike(Body.Glass, t.Between(900, 2400), ring: 0.2, hard: 0.5) * t.Between(0.03, 0.12)), Loop: 4),
    ];

    static Wave Tread(Take t, double hz, double bright) =>
        t.Strike(Body.Plank, t.Vary(hz * 2.2, 0.1), ring: 0.1, hard: 0.75) + t.Sine(0.08, [t.Vary(hz * 1.3), hz * 0.8]).Decay(0.08, attack: 0.003) * 0.3
        + t.Noise(0.035).Band(t.Vary(1700 * bright), 0.8).Decay(0.03).At(t.Between(0.05, 0.08)) * 0.35;

    static Wave Ooze(Take t, double seconds, double pitch) =>
        Steps(t, seconds, [.. Enumerable.Range(0, 4).Select(i => i * seconds / 4)], () =>
            (t.Crush(seconds: 0.8, 150, 1.6).Band([700, t.Vary(1100), 500], 0.4).Shape([0, 1, 0.5, 0]).Level() * 0.7 + Hits.Squish(t, 0.3, pitch) * 0.3) * t.Between(0.6, 1))
        + t.Scatter(seconds - 0.1, perSecond: 12, () => t.Bubble(t.Between(320, 1700) * pitch, t.Between(0.012, 0.034) / pitch) * t.Between(0.2, 0.9));

    static Wave Steps(Take t, double seconds, double[] at, Func<Wave> one) => at.Aggregate(Wave.Silence(seconds), (all, when) => all + one().At(when + t.Between(0, 0.03)));
}
