using Sound.Synth;

namespace Sound.Effects;

/// <summary>How each race of enemies cries out when it is hurt, dies and rages.</summary>
public static class Voices
{
    public static readonly Effect[] All =
    [
        .. Of("man", hz: 150, mouth: 1, rough: 0.35, hurt: "ao", die: "aou", rage: "oae"),
        .. Of("woman", hz: 265, mouth: 1.2, rough: 0.25, hurt: "ae", die: "aeu", rage: "eae"),
        .. Of("dead", hz: 78, mouth: 0.85, rough: 0.9, hurt: "uo", die: "uoau", rage: "uao", breath: 0.5),
        .. Of("beast", hz: 230, mouth: 1.2, rough: 0.7, hurt: "ia", die: "aiu", rage: "aea", breath: 0.2),
        .. Of("hulk", hz: 52, mouth: 0.6, rough: 0.7, hurt: "ou", die: "aou", rage: "oao", breath: 0.3),
        .. Of("bug", hz: 620, mouth: 1.7, rough: 0.9, hurt: "ie", die: "eiu", rage: "iei", breath: 0.4),
        .. Of("star", hz: 96, mouth: 0.7, rough: 0.5, hurt: "iu", die: "uiou", rage: "uiu", second: 1.49),
        .. Wet("slime"),
        Hum("man", hz: 118, mouth: 1, rough: 0.12),
        Hum("woman", hz: 205, mouth: 1.2, rough: 0.08),
        Hum("beast", hz: 84, mouth: 0.85, rough: 0.7),
        .. Hissing("snake"),
    ];

    /// <param name="breath">noise through the same mouth</param>
    /// <param name="second">another throat, so many times as high</param>
    static Effect[] Of(string name, double hz, double mouth, double rough, string hurt, string die, string rage, double breath = 0.12, double second = 0)
    {
        Wave Cry(Take t, double seconds, double[] pitch, string vowels, double[] shape)
        {
            var voice = t.Throat(seconds, [.. pitch.Select(it => t.Vary(hz * it))], rough).Mouth(vowels, mouth).Level();
            if (second > 0) voice += t.Throat(seconds, [.. pitch.Reverse().Select(it => t.Vary(hz * second * it))], rough).Mouth(vowels, mouth).Level() * 0.6;
            return (voice + t.Pink(seconds).Mouth(vowels, mouth).Level() * breath).Shape([.. shape]).Drive(1.6);
        }

        return
        [
            new($"{name}_hurt", Kind.Creature, 5, t => Cry(t, 0.26, [1.5, 1.2, 0.8], hurt, [0, 1, 0.6, 0])),
            new($"{name}_die", Kind.Creature, 4, t => Cry(t, 0.9, [1.6, 1.3, 0.9, 0.5], die, [0, 1, 0.7, 0.4, 0])),
            new($"{name}_rage", Kind.Creature, 3, t => Cry(t, 0.8, [0.9, 1.4, 1.7, 1.3], rage, [0, 0.6, 1, 0.9, 0])),
        ];
    }

    /// <summary>A hero has noticed something: hm. Or hm? Or mhm.</summary>
    static Effect Hum(string name, double hz, double mouth, double rough) => new($"{name}_hum", Kind.Madness, 7, t =>
    {
        double[][] tunes = [[1.05, 1, 0.8], [0.9, 0.95, 1.3], [1.15, 1.05, 0.9], [1, 0.85, 0.82]];
        Wave Voice(double seconds, double[] tune) =>
            (t.Throat(seconds, [.. tune.Select(it => t.Vary(hz * it, 0.03))], rough).Mouth("uo", mouth).Low(2600).Bell(1050, 9, 0.8).Level() + t.Pink(seconds).Low(500).Level() * 0.06).Shape([0, 0.8, 1, 0.7, 0]);
        int tune = (int)(t.Next() * 5);
        return tune < 4 ? Voice(t.Between(0.24, 0.36), tunes[tune]) : Voice(0.13, [1, 0.95]) + Voice(0.22, [1.2, 1]).At(0.17);
    });

    static Effect[] Wet(string name)
    {
        static Wave Gurgle(Take t, double seconds, int bubbles) => Hits.Squish(t, Math.Min(0.35, seconds))
            + t.Scatter(seconds, bubbles, () => t.Bubble(t.Between(120, 560), t.Between(0.05, 0.14)) * t.Between(0.2, 0.7));

        return
        [
            new($"{name}_hurt", Kind.Creature, 5, t => Gurgle(t, 0.25, 25)),
            new($"{name}_die", Kind.Creature, 4, t => Gurgle(t, 0.9, 40) + Hits.Squish(t, 0.3).At(0.5) * 0.7),
            new($"{name}_rage", Kind.Creature, 3, t => Gurgle(t, 0.7, 60)),
        ];
    }

    static Effect[] Hissing(string name)
    {
        static Wave Hiss(Take t, double seconds, double[] shape) =>
            t.Noise(seconds).Band(t.Vary(4200), 1.5).Shape([.. shape]).Level() + t.Throat(seconds, [t.Vary(90), 70], 1).Mouth("ia", 1.1).Shape([.. shape]).Level() * 0.5;

        return
        [
            new($"{name}_hurt", Kind.Creature, 5, t => Hiss(t, 0.25, [0, 1, 0.3, 0])),
            new($"{name}_die", Kind.Creature, 4, t => Hiss(t, 1, [0, 1, 0.6, 0.3, 0.1, 0])),
            new($"{name}_rage", Kind.Creature, 3, t => Hiss(t, 0.8, [0, 0.4, 1, 1, 0])),
        ];
    }
}
