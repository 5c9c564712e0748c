using Sound.Synth;

namespace Sound.Effects;

/// <summary>How those move who do not walk. It goes round for as long as they come nearer.</summary>
public static class Crawlers
{
    public static readonly Effect[] All =
    [
        new("slime_crawl", Kind.Crawl, 2, t => Ooze(t, 4, 1), Loop: 4),
        new("shoggoth_crawl", Kind.Crawl, 2, t => Ooze(t, 6, 0.5), Loop: 6),

        new("dead_shuffle", Kind.Crawl, 3, t => Steps(t, 4, [0, 0.9, 2, 2.85], () => // one foot is put down, the other comes after it
            t.Pink(t.Between(0.4, 0.6)).Band([t.Vary(1300), t.Vary(700), 500], 0.8).Shape([0, 0.5, 1, 0.7, 0]).Level() * 0.7
            + (t.Strike(Body.Skin, t.Vary(130), 0.07, 0.2) + t.Noise(0.03).Band(900, 0.8).Decay(0.03)).At(0.5) * 0.7), Loop: 4),

        new("rat_patter", Kind.Crawl, 3, t => Steps(t, 2, [.. Enumerable.Range(0, 26).Where(i => i % 13 < 10).Select(i => i / 13.0)], () => // nails on boards, with places where it listens
            t.Strike(Body.Plank, t.Vary(1500, 0.2), 0.02, 0.85) * t.Between(0.4, 1) + t.Noise(0.006).High(3000).Decay(0.006) * 0.3), Loop: 2),
    ];

    static Wave Ooze(Take t, double seconds, double pitch) => Steps(t, seconds, [.. Enumerable.Range(0, 4).Select(i => i * seconds / 4)], () => Hits.Squish(t, 0.8 / pitch, pitch) * t.Between(0.6, 1))
        + t.Scatter(seconds - 0.1, 12, () => t.Bubble(t.Between(160, 620) * pitch, t.Between(0.05, 0.14) / pitch) * t.Between(0.1, 0.5));

    static Wave Steps(Take t, double seconds, double[] at, Func<Wave> one) => at.Aggregate(Wave.Silence(seconds), (all, when) => all + one().At(when + t.Between(0, 0.03)));
}
