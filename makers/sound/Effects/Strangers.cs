using Sound.Synth;

namespace Sound.Effects;

/// <summary>Cries of enemies without a human throat.</summary>
public static class Strangers
{
    public static readonly Effect[] All =
    [
        .. Kin("bone",
            hurt: t => Beasts.Row(5, i => Bone(t, t.Vary(250, 0.25), 0.12).At(i * 0.038 * t.Between(0.5, 1.5)) * (1 - 0.13 * i)).Room(seconds: 0.4, wet: 0.3),
            // bones that fall one by one
            die: t => (Beasts.Row(18, i => Bone(t, t.Vary(i < 12 ? 1100 : 560, 0.35), 0.024).At(Math.Pow(i / 18.0, 0.7) * 0.61 * t.Between(0.85, 1.1)) * t.Between(0.3, 1))
                + t.Noise(0.15).Low(700).Decay(0.12).Level().At(0.5) * 1.5).Room(seconds: 0.5, wet: 0.22), // the skull falls last
            rage: t => Beasts.Row(14,
                i => (Bone(t, t.Vary(180, 0.3), 0.16) + t.Noise(0.02).Band(1290, 0.5).Decay(0.015).Level() * 0.07).At(i * 0.047 * t.Between(0.7, 1.3)) * t.Between(0.5, 1))
                    .Room(seconds: 0.4, wet: 0.5)),

        .. Kin("sewn", // several voices at once, each for itself
            hurt: t => Several(t, 0.55, [1.2, 1.6, 1.3, 0.9], "aao", 0.03, bright: 7000).Shape([0.5, 1, 0.7, 0.3, 0]) + Thread(t, 0.16) * 0.25,
            die: t => Several(t, 1, [1.4, 1.2, 0.9, 0.5], "aou", 0.07).Shape([0.5, 1, 0.7, 0.35, 0]) + Thread(t, 0.5).At(0.3) * 0.7 // tearing seams
                + new[] { 0.62, 0.8, 0.95 }.Select((at, i) => Heroes.Thud(t, t.Between(90, 170)).At(at) * (0.8 - 0.15 * i)).Together(),
            rage: t => Several(t, 0.9, [0.8, 1.3, 1.6, 1.3], "oae", 0.06).Shape([0.2, 0.7, 1, 0.8, 0])),

        .. Kin("stone", // stone that grinds
            hurt: t => Slab(t, 330) + t.Crush(0.5, 90, 2.5).Band([1100, 1700, 600], 0.5).Shape([0.6, 1, 0.6, 0.2, 0]).Level().At(0.04) * 0.55, // a slab, and crumbs that fall off
            die: t => t.Crush(seconds: 0.7, perSecond: 90, sparse: 2.4).Band([t.Vary(900), 1500, 700], 0.4).Shape([0.4, 1, 0.7]).Level() * 0.6
                + t.Noise(0.5).Low([3000, 600, 250]).Bell(t.Vary(230), 6).Decay(0.45).At(0.35)
                + t.Scatter(seconds: 0.8, [60, 30, 6], () => t.Strike(Body.Stone, t.Between(300, 2600), ring: 0.05, hard: 0.8) * t.Between(0.1, 0.5)).At(0.35),
            rage: t => Beasts.Row(4, i => Slab(t, 270).At(i * t.Vary(0.36, 0.12)) * (1 - 0.07 * i)) // four slabs
                + t.Scatter(seconds: 1.4, [30, 60, 20], () => t.Strike(Body.Stone, t.Between(400, 2400), ring: 0.03, hard: 0.8) * t.Between(0.05, 0.35)) * 0.5),

        .. Kin("swarm", // many wings, slightly out of tune
            hurt: t => Wings(t, 0.45, [1, 1.35, 1]).Shape([0.4, 1, 0.6, 0]),
            die: t => Wings(t, 0.9, [1.3, 1.1, 0.8, 0.6]).Shape([0.7, 1, 0.5, 0.3, 0])
                + t.Scatter(seconds: 0.8, [25, 60, 10], () => t.Strike(Body.Plank, t.Between(1800, 3600), ring: 0.015, hard: 0.8) * t.Between(0.05, 0.3)).At(0.15),
            rage: t => Wings(t, 0.9, [0.8, 1.2, 1.6, 1.4]).Shape([0.1, 0.7, 1, 0.8, 0]) + t.Noise(0.9).Band(6000, 1).Shape([0, 0.7, 1, 0]).Level() * 0.2),

        .. Kin("bug", // wings and plates, without a breath
            hurt: t => Rasp(t, 0.45).Shape([0.3, 1, 0.6, 0]),
            die: t => Rasp(t, 0.95).Shape([0.3, 1, 0.6, 0.3, 0]),
            rage: t => Beasts.Row(6, i => Whir(t, 0.12, [t.Vary(317), 233], 3600, 1.7).Shape([0.2, 1, 0.8, 0]).At(i * 0.092))
                + t.Noise(0.65).Band(5500, 1).Shape([0, 1, 0.8, 0]).Level() * 0.5),

        .. Kin("goog", // a mouth that opens sideways
            hurt: t => Maw(t) * 0.6 + Lungs(t, 0.4, [1.3, 1.5, 0.9], "ou").Shape([0.3, 1, 0.4, 0]),
            die: t => Maw(t) * 0.4 + (Voices.Cry(t, 1.2, 150, [1.5, 1.8, 1.4, 1], "aoau", mouth: 0.7, 1, 1).Low(2200).Shape([0.2, 1, 0.8, 0.5, 0]).Drive(3)).Room(0.4, 0.3, 0.35)
                + (t.Sine(0.5, [80, 36]).Decay(0.45, attack: 0.004) + t.Pink(0.3).Low([900, 200]).Decay(0.3).Level()).At(1.15),
            rage: t =>
                (Maw(t) * 0.4 + Voices.Cry(t, 1.1, 150, [0.9, 1.5, 1.9, 1.4], "oaao", 0.68, 1, 0.9).Low(2600).Shape([0, 0.6, 1, 0.9, 0.4, 0]).Drive(3)).Room(0.4, wet: 0.3, 0.35)),

        .. Kin("zoog", // fluttering tongues, and answers
            hurt: t => Flutter(t, beats: 5, [1.5, 1.9, 1.2], apart: 0.03),
            die: t => Flutter(t, beats: 17, [1.9, 1.6, 1, 0.6], apart: 0.042),
            rage: t => Flutter(t, beats: 11, [0.9, 1.3, 1.7], apart: 0.034) + Flutter(t, beats: 8, [1.3, 1.9], apart: 0.03).At(0.42) * 0.7),

        .. Kin("ghost", // a voice as from a bottle, far away
            hurt: t => Wail(t, 0.45, [1.3, 1.7, 1.1]).Shape([0.3, 1, 0.4, 0]).Room(seconds: 1, wet: 0.5, brightness: 0.6),
            die: t => Wail(t, 1.4, [1.6, 1.3, 1, 0.6]).Shape([0.4, 1, 0.6, 0.2, 0]).Room(seconds: 1.6, wet: 0.6, brightness: 0.6),
            rage: t => Wail(t, 1, [0.8, 1.1, 1.9, 1.7]).Shape([0.1, 0.6, 1, 0]).Room(seconds: 1.2, wet: 0.5, brightness: 0.6)),
    ];

    static Effect[] Kin(string name, Func<Take, Wave> hurt, Func<Take, Wave> die, Func<Take, Wave> rage) =>
        [new(name + "_hurt", Kind.Creature, Takes: 5, hurt), new(name + "_die", Kind.Creature, Takes: 4, die), new(name + "_rage", Kind.Creature, Takes: 3, rage)];

    static Wave Bone(Take t, double hz, double ring) => t.Strike(Body.Plank, hz, ring, hard: 0.85);

    internal static Wave Rattle(Take t, double seconds, double perSecond, double pitch) =>
        t.Scatter(seconds, perSecond, () => Bone(t, t.Between(250, 700) * pitch, 0.08) * t.Between(0.3, 1)).Room(seconds: 0.4, wet: 0.2);

    /// <summary>Lets several voices sound at once.</summary>
    internal static Wave Several(Take t, double seconds, double[] pitch, string vowels, double apart, double bright = 2800) =>
        Beasts.Row(3, i => Voices.Cry(t, seconds * 0.75, 203 * (1 + 0.83 * i), pitch, vowels, 1.27, 0.45, 1.3).At(i * t.Vary(apart, 0.3)) * (1 - 0.2 * i)).Low(bright).Drive(1.2);

    /// <summary>Sews a seam, stitch by stitch.</summary>
    static Wave Thread(Take t, double seconds) => t.Ticks(seconds, [t.Vary(60), t.Vary(190), 90], jitter: 0.4).Band([t.Vary(1500), 2900, 1900], 0.9).Level();

    /// <summary>Lets two blocks meet: a crack, the weight behind it, and what crumbles.</summary>
    static Wave Slab(Take t, double hz) =>
        (t.Strike(Body.Stone, t.Vary(hz, 0.2), ring: 0.07, hard: 0.85) + t.Noise(0.12).Low([3800, 900]).Decay(0.1).Level()).Drive(2.4)
            + t.Pink(0.4).Low([480, 140]).Drive(2).Decay(0.35, attack: 0.002).Level() * 0.5 + t.Crush(0.3, 80, 2.6).Band([1700, 700], 0.4).Decay(0.4).Level().At(0.02) * 0.7;

    /// <summary>Rasps with wing cases that are drawn over one another, tooth by tooth; each stroke comes a little later than it should.</summary>
    static Wave Rasp(Take t, double seconds)
    {
        double hz = t.Vary(4500);
        return Beasts.Row((int)(seconds * 14),
            i => t.Ticks(0.057, [t.Vary(280), t.Vary(215)], 0.12).Band(t.Vary(hz, 0.03), 2.5).Shape([0.3, 1, 0.6, 0]).Level().At(i * 0.071 * (1 + i * 0.02)) * t.Between(0.5, 1))
            + t.Noise(seconds).Band(hz, 0.7).Shape(t.Drift(0.7, 3 + (int)(seconds * 14))).Level() * 0.07;
    }

    static Wave Whir(Take t, double seconds, Curve beats, double hz, double q) => t.Ticks(seconds, beats, jitter: 0.04).Band(t.Vary(hz), q).Level();

    /// <summary>Beats the wings of five of a swarm, each at its own pace: at one pace, it would sound like a rude noise.</summary>
    static Wave Wings(Take t, double seconds, double[] pitch) => Beasts.Row(5, i =>
    {
        double hz = t.Between(150, 260);
        return Whir(t, seconds, [.. pitch.Select(it => t.Vary(hz * it, 0.08))], t.Between(2600, 5200), t.Between(1, 1.5)).Shape(t.Drift(0.6, 3 + (int)(seconds * 10)))
            .Level() * t.Between(0.4, 1);
    });

    internal static Wave Buzz(Take t, double seconds, double[] pitch)
    {
        var all = Wave.Silence(0);
        for (int i = 0; i < 6; i++)
        {
            double hz = 203 * t.Between(0.89, 1.19);
            all += t.Saw(seconds, [.. pitch.Select(it => t.Vary(hz * it, 0.14))]).Shape(t.Drift(0.87, 3 + (int)(seconds * 10)));
        }
        // wings: a hum that wavers, and air far above it
        return all.Band(t.Vary(780), 0.6).Level() + t.Noise(seconds).Band(t.Vary(6400), 1).Shape(t.Drift(0.6, 3 + (int)(seconds * 20))).Level() * 0.43;
    }

    static Wave Maw(Take t) => Hits.Squish(t, 0.16, 0.7) + t.Strike(Body.Plank, t.Vary(240), ring: 0.06, hard: 0.6) * 0.5;

    internal static Wave Lungs(Take t, double seconds, double[] pitch, string mouth) => Voices.Roar(t, seconds, pitch, mouth);

    internal static Wave Flutter(Take t, int beats, Curve pitch, double apart) => Beasts.Row(beats, i =>
    {
        double hz = 2100 * pitch.At((double)i / beats);
        return t.Throat(0.039, [t.Vary(hz), t.Vary(hz * 1.38)], rough: 0.015).Mouth("ie", size: 1.2).Bell(2140, 10, 0.7).Shape([0, 1, 0.5, 0]).Level()
            .At(i * t.Vary(apart, 0.1)) * t.Between(0.6, 1);
    }).Drive(3.6);

    /// <summary>Wails: half of it is breath and the voice trembles. A steady tone would sound like a siren, and tuned noise like a car that passes.</summary>
    internal static Wave Wail(Take t, double seconds, double[] pitch, double breath = 0.5)
    {
        double own = t.Vary(370, 0.05), start = t.Between(0, 6);
        Curve tune = new(pitch),
            path = new([.. Enumerable.Range(0, (int)(seconds * 60)).Select(i => own * tune.At(i / (seconds * 60)) * (1 + 0.035 * Math.Sin(start + i * 0.53)))]);
        return t.Throat(seconds, path, rough: 0.05).Mouth("uou", size: 1.2).Level() * 0.75 + t.Pink(seconds).Mouth("uou", size: 1.2).Level() * breath
            + t.Pink(seconds).Band(path.Times(factor: 2), 9).Level() * (0.6 - breath * 0.5);
    }
}
