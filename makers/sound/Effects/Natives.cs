using static Sound.Effects.Beasts;
using Sound.Synth;

namespace Sound.Effects;

/// <summary>Voices of the lands' own enemies: each is known by ear through a shut door.</summary>
public static class Natives
{
    public static readonly Effect[] All =
    [
        .. Kin("polyp", // wind
            hurt: t => Gust(t, 0.6, 0.9),
            die: t => Row(4, i => Gust(t, 0.6, 1.1 - 0.22 * i, whistle: 0.6).At(i * t.Vary(0.26)) * (1 - 0.2 * i)),
            rage: t => Row(3, i => Gust(t, 0.9, 0.7 + 0.25 * i).At(i * t.Vary(0.26)) * (0.6 + 0.2 * i)),
            idle: t =>
            {
                Curve path = [t.Vary(620), t.Vary(760), t.Vary(640)]; // without a clear tone, which would sound like a theremin
                return (t.Sine(1.7, path) * 0.12 + t.Pink(1.7).Band(path, 7).Shape(t.Drift(0.4, 18)).Level()).Shape([0, 1, 0]);
            }),

        .. Kin("elder", // many pipes, out of tune with each other
            hurt: t => Piping(t, 4, 0.07, 1.3),
            die: t => Piping(t, 12, 0.1, 1) + Whistle(t, 0.9, [t.Vary(1500), 700, 420]).Shape([0, 1, 0.5, 0]).At(0.5),
            rage: t => Piping(t, 9, 0.09, 1.5) + Piping(t, 7, 0.11, 0.75).At(0.08) * 0.8,
            idle: t => Piping(t, 3, 0.24, 0.9).At(0.2) * 0.8),

        .. Kin("migo", // a voice as from a wax cylinder, made by wings
            hurt: t => Wings(t, 0.3, [190, 260, 180], "ei").Shape([0.5, 1, 0.5, 0]),
            die: t => Wings(t, 1.1, [240, 190, 120, 70], "eaou").Shape([0.5, 1, 0.8, 0.3, 0]),
            rage: t => Row(4, i => Wings(t, 0.2, [t.Vary(170), t.Vary(210)], new[] { "ae", "oi", "ea", "uo" }[i]).Shape([0.2, 1, 0.7, 0]).At(i * 0.21)),
            idle: t => Row(3, i => Wings(t, 0.24, [t.Vary(120), t.Vary(140)], new[] { "ou", "ae", "eu" }[i]).Shape([0, 1, 0]).At(i * 0.3) * 0.8)),

        .. Kin("wyvern",
            hurt: t => Screech(t, 0.45, [1.45, 1.6, 1.2, 0.9]),
            die: t => Screech(t, 0.45, [1.45, 1.6, 1.2, 0.9]) + Screech(t, 0.5, [1.1, 1.3, 0.8]).At(t.Between(0.4, 0.5)) * 0.7
                + t.Pink(0.6).Mouth("au", size: 0.8).Shape([0, 1, 0]).Level().At(0.9) * 0.3,
            rage: t => Screech(t, 0.95, [0.8, 1.5, 1.9, 1.2]) + Outdoors.Flap(t, 0.3).At(0.5) * 0.5,
            idle: t => Row(2, i => // a low croak
            {
                double hz = t.Vary(430);
                return (t.Throat(0.3, [hz, hz * 1.2, hz * 0.85], rough: 0.5).Mouth("ea", size: 2).Bell(2300, 18, 0.8).Shape([0, 1, 0.9, 0]).Level()
                    + t.Noise(0.3).Band(2300, 0.9).Shape([0, 1, 0.8, 0]).Level() * 0.4).Drive(0.9).At(i * 0.55) * (1 - 0.3 * i);
            })),

        .. Kin("tree", // wood and a goat's bleat
            hurt: t => Splinter(t, 0.25) * 0.5 + Bleat(t, 0.4, 185),
            die: t => Splinter(t, 0.6) * 0.5 + Bleat(t, 1, 160) + (t.Noise(0.4).Low([1300, 300]).Decay(0.35).Level() + t.Strike(Body.Plank, t.Vary(86), ring: 0.25, 0.5)).At(1),
            rage: t => Bleat(t, 1, 175) + Splinter(t, 0.5).At(0.2) * 0.2,
            idle: t => (Splinter(t, 0.5) * 0.4 + t.Pink(0.9).Mouth("uo", size: 0.6).Shape([0, 1, 0]).Level().At(0.5) * 0.8)),

        .. Kin("spider", // bristles on bristles
            hurt: t => Bristle(t, 0.25, [182, 87]) + t.Noise(0.25).Band(t.Vary(5200), 1.4).Shape([0, 1, 0.3, 0]).Level() * 0.5,
            die: t => Bristle(t, 0.8, [190, 110, 40]) + t.Noise(0.9).Band([5800, 3000], 1.2).Shape([0, 1, 0.5, 0]).Level() * 0.7 + Hits.Squish(t, 0.2).At(0.6) * 0.5,
            rage: t => Row(3, i => Bristle(t, 0.2, [182, 87]).At(i * 0.24)) + t.Noise(0.7).Band([4200, 6400], 1.4).Shape([0, 0.7, 1, 0]).Level() * 0.6,
            idle: t => Row(2, i => (t.Ticks(0.4, [t.Vary(120), 240, 100], jitter: 0.85).Band(t.Vary(5200), 1).Shape([0.2, 1, 0.6, 0]).Level()
                + t.Noise(0.4).Band(5600, 1.2).Shape([0, 1, 0]).Level() * 0.12).At(i * 0.9))),

        .. Kin("mount", // half a horse
            hurt: t => Whinny(t, 0.75, [0.75, 1, 0.95, 0.85, 0.7]),
            die: t => Whinny(t, 1.2, [1, 0.95, 0.85, 0.7, 0.5]),
            rage: t => Whinny(t, 1.15, [0.75, 1, 0.95, 0.85, 0.7, 0.55]),
            idle: t => Whinny(t, 1.1, [0.75, 1, 0.95, 0.85, 0.7, 0.55]).Low(3500)),
    ];

    static Effect[] Kin(string name, Func<Take, Wave> hurt, Func<Take, Wave> die, Func<Take, Wave> rage, Func<Take, Wave> idle) =>
    [
        new(name + "_hurt", Kind.Creature, Takes: 5, hurt), new(name + "_die", Kind.Creature, Takes: 4, die), new(name + "_rage", Kind.Creature, Takes: 3, rage),
        new(name + "_idle", Kind.Crawl, Takes: 2, t => Wave.Silence(4) + idle(t).At(t.Between(0.08, 0.2)) + idle(t).At(t.Between(2.08, 2.2)), Loop: 4),
    ];

    /// <summary>Blows air round, and through a crack in a wall.</summary>
    static Wave Gust(Take t, double seconds, double pitch, double whistle = 0.4) => Hits.Swing(t, t.Vary(pitch), seconds)
        + t.Pink(seconds).Band([t.Vary(930 * pitch), t.Vary(670 * pitch), 600 * pitch], 14).Shape([0.5, 1, 0.5, 0]).Level() * whistle;

    static Wave Piping(Take t, int notes, double apart, double pitch) => Row(notes, i =>
    {
        double hz = new[] { 740, 880, 1047, 1319, 1568, 1865 }[(int)(t.Next() * 6)] * pitch;
        return Whistle(t, apart * 1.3, [hz * t.Between(0.85, 1), hz, hz * t.Between(0.95, 1.2)]).At(i * apart * t.Between(0.85, 1.15)) * t.Between(0.5, 1);
    }).Room(seconds: 0.8, wet: 0.15, brightness: 0.5);

    static Wave Wings(Take t, double seconds, double[] hz, string vowels)
    {
        Curve path = new([.. hz.Select(it => t.Vary(it))]);
        return (t.Ticks(seconds, path, jitter: 0.05).Mouth(vowels, size: 1.1).Level() + t.Saw(seconds, path.Times(factor: 1.01)).Mouth(vowels, size: 1.25).Level() * 0.7
            + t.Noise(seconds).Band(5200, 1).Shape(t.Drift(0.6, 3 + (int)(seconds * 30))).Level() * 0.15).Drive(1.8);
    }

    /// <summary>Screeches: a throat as long as an arm, and the chest and the air behind it. Without these it would sound like a small bird.</summary>
    static Wave Screech(Take t, double seconds, double[] pitch) =>
        ((t.Throat(seconds, [.. pitch.Select(it => t.Vary(it * 540))], rough: 0.42).Mouth("iea", size: 1.33).Bell(1810, 14, 0.7).Shape([0.4, 1, 0.9, 0.6, 0]).Level()
            + (t.Noise(seconds).Mouth("aoa", size: 0.9).Level() * 0.2 + t.Noise(seconds).Band(1810, 0.5).Level() * 0.22).Shape([0.6, 1, 0.6, 0.3, 0])).Drive(1.3)
            + t.Pink(seconds).Band(130, 0.5).Shape([0.3, 1, 0.5, 0]).Level() * 0.2).Room(seconds: 0.6, wet: 0.1, brightness: 0.5);

    static Wave Splinter(Take t, double seconds) =>
        t.Ticks(seconds, [t.Vary(300), t.Vary(120), 220, 40], jitter: 0.9).Resonate(Body.Plank, t.Vary(900), 0.015).Shape([1, 0.6, 0.7, 0]).High(400).Level();

    static Wave Bleat(Take t, double seconds, double hz)
    {
        int shakes = 3 + (int)(seconds * 18);
        return t.Throat(seconds, new Curve([.. Enumerable.Range(0, shakes).Select(i => t.Vary(hz, 0.03) * (i % 2 == 0 ? 1 : 0.94))]), 0.8).Mouth("eaoe", 0.96).Bell(3070, 14, 0.8)
            .Shape(new Curve([.. Enumerable.Range(0, shakes).Select(i => i % 2 == 0 ? 1 : 0.05)])).Shape([0.1, 1, 0.9, 0.5, 0]).Level().Drive(1.25);
    }

    static Wave Bristle(Take t, double seconds, double[] beats) =>
        t.Ticks(seconds, [.. beats.Select(it => t.Vary(it))], jitter: 0.08).Band(t.Vary(4350), 4.5).Shape([0.4, 1, 0.6, 0]).Level();

    /// <summary>Whinnies: two voices an octave apart that shake ten times in a second, and the chest last. With one voice it would sound like somebody who weeps.</summary>
    static Wave Whinny(Take t, double seconds, double[] pitch)
    {
        int points = (int)(seconds * 38);
        double own = t.Vary(880, 0.05);
        Curve tune = new(pitch), path = new([.. Enumerable.Range(0, points).Select(i => own * tune.At((double)i / points) * (1 + 0.085 * Math.Sin(i * Math.PI / 2)))]);
        return (t.Throat(seconds, path, rough: 0.45).Mouth("ieo", size: 0.88).Bell(1700, 12, 0.7).Level() + t.Sine(seconds, path.Times(factor: 2.03)) * 0.4
            + t.Noise(seconds).Mouth("ieo", size: 0.88).Level() * 0.1)
                .Shape(new([.. Enumerable.Range(0, points).Select(i => 0.57 + 0.43 * Math.Sin(i * Math.PI / 2 + 0.5))])).Shape([0.2, 1, 1, 0.8, 0.6, 0]).Level().Room(0.6, 0.1, 0.4)
            + t.Throat(0.4, [t.Vary(75), 55], rough: 1).Mouth("ou", size: 0.8).Shape([0, 1, 0.5, 0]).Level().At(seconds * 0.7) * 0.4;
    }
}
