using Sound.Synth;

namespace Sound.Effects;

/// <summary>Breaths of enemies that have seen nobody yet. They may be interrupted every two seconds, so it is quiet there.</summary>
public static class Breaths
{
    public static readonly Effect[] All =
    [
        Idle("man", t => Breath(t, 0.7, "oa", size: 1) * 0.8 + Breath(t, 0.8, "ou", size: 0.9).At(0.85)), // in through the mouth, as after running
        // a rattling throat
        Idle("dead", t => ((t.Throat(1, [t.Vary(112), t.Vary(172), 90], rough: 0.9).Mouth("uou", size: 0.78).Level() + t.Pink(1).Mouth("uo", size: 1.24).Level() * 2).Low(2200)
            .Shape([0, 0.6, 1, 0.5, 0]).Drive(2)).Room(seconds: 0.4, wet: 0.14, brightness: 0.35)),
        Idle("rat", t => Beasts.Row(5, i => Sniff(t).At(i * 0.09) * t.Between(0.6, 1)) + t.Pink(1).Mouth("eu", size: 1.34).Shape([0, 1, 0.6, 0]).Level()),
        Idle("ape", t => Breath(t, 0.5, "oa", size: 1.1) * 0.6 + t.Throat(0.3, [t.Vary(210), 260, 190], rough: 0.3).Mouth("ou", size: 1.1).Shape([0, 1, 0]).Level().At(0.7)
            + t.Throat(0.26, [t.Vary(230), 290, 210], rough: 0.3).Mouth("ou", size: 1.1).Shape([0, 1, 0]).Level().At(1.1) * 0.8),
        Idle("bone", t => Strangers.Rattle(t, 0.3, 16, 0.9) + Strangers.Rattle(t, 0.2, 14, 1.1).At(t.Between(0.9, 1.1)) * 0.6),
        // one breathes in while another breathes out
        Idle("sewn", t => Breath(t, 0.8, "oa", size: 0.9) * 0.8 + Breath(t, 0.7, "ou", size: 1.1).At(0.3) * 0.7 + Breath(t, 0.8, "uo", size: 1).At(0.9)),
        // stone that settles
        Idle("stone", t => t.Crush(1.3, 120, 4.3).Band([1330, t.Vary(1900), 1520], 1).Shape([0, 1, 0.6, 0]).Level() + t.Pink(1.3).Low(300).Shape([0, 1, 0.6, 0]).Level() * 0.3),
        Idle("swarm", t => Strangers.Buzz(t, 1.7, [0.8, 0.9, 0.8]).Shape([0, 0.8, 1, 0.8, 0])),
        Idle("goog", t => Heavy(t, 0.6)),
        Idle("zoog", t => Strangers.Flutter(t, beats: 4, [1.1, 1.3], apart: 0.05) + Strangers.Flutter(t, beats: 3, [1.3, 1], apart: 0.05).At(t.Between(0.7, 0.9)) * 0.6),
        Idle("ghost", t => Strangers.Wail(t, 1.6, [1.6, 1.3, 1, 0.7], breath: 0.6).Shape([0.1, 1, 0.7, 0.2, 0]).Room(seconds: 1.6, wet: 0.6, brightness: 0.6)),
        Idle("hulk", t => Heavy(t, 0.69)),
        Idle("bug", t => Beasts.Row(3, i => t.Ticks(0.5, [t.Vary(336), t.Vary(95)], jitter: 0.02).Band(t.Vary(5170), 6).Shape([0, 1, 0.7, 0]).Level().At(i * 0.6))),
        Idle("star", t => (t.Throat(1.6, [t.Vary(88), 96, 84], 0.15).Mouth("uiu", size: 0.7).Level() + t.Throat(1.6, [t.Vary(131), 127, 133], 0.15).Mouth("iui", 0.7).Level() * 0.5)
            .Shape([0, 0.7, 1, 0.6, 0])),
        Idle("snake",
            t => (t.Noise(1.3).Band([t.Vary(3600), t.Vary(4800), 3200], 1.4).Level() + t.Noise(1.3).Band(1200, 0.4).Level() * 0.3).Shape(t.Drift(0.35, 30))
                .Shape([0, 0.3, 1, 0.4, 0]).Level()),
        Idle("slime", t => t.Scatter(seconds: 1.4, perSecond: 9, () => t.Bubble(t.Between(260, 1100), t.Between(0.016, 0.045)) * t.Between(0.2, 0.7))),
    ];

    static Effect Idle(string name, Func<Take, Wave> once) =>
        new(name + "_idle", Kind.Crawl, Takes: 2, t => Wave.Silence(4) + once(t).At(t.Between(0.08, 0.2)) + once(t).At(t.Between(2.08, 2.2)), Loop: 4);

    static Wave Breath(Take t, double seconds, string mouth, double size) => t.Pink(seconds).Mouth(mouth, t.Vary(size)).Shape([0, 0.7, 1, 0.4, 0]).Level();
    static Wave Heavy(Take t, double size) =>
        (t.Throat(0.8, [t.Vary(150), t.Vary(236), 120], rough: 0.9).Mouth("uou", size).Level() + t.Pink(0.8).Mouth("uo", size: 1.2).Level() * 2).Low(700).High(466)
            .Shape([0, 0.6, 1, 0.5, 0]).Drive(4.7);
    static Wave Sniff(Take t) => t.Noise(0.18).Band([t.Vary(4300), t.Vary(1160)], 0.4).Shape([0, 1, 0.5, 0]).Level() * t.Between(0.6, 1);
}
