using Sound.Synth;

namespace Sound.Effects;

/// <summary>Cries of hurt, death and rage, of all who have a throat.</summary>
public static class Voices
{
    public static readonly Effect[] All =
    [
        .. Of("man", hz: 228, mouth: 1.1, rough: 1, hurt: "ao", die: "aou", rage: "oae", breath: 0.8, pressed: true), // cries lie an octave above speech
        .. Of("woman", hz: 400, mouth: 1.24, rough: 0.2, hurt: "ea", die: "aeu", rage: "aea", breath: 0.9),
        .. Of("cassilda", hz: 345, mouth: 1.16, rough: 0.08, hurt: "ao", die: "oaou", rage: "uaoa", breath: 0.5, sings: true),
        .. Of("dead", hz: 102, mouth: 1.08, rough: 1, hurt: "uo", die: "aou", rage: "uao", breath: 0.96, pressed: true),
        .. Of("hulk", hz: 112, mouth: 0.75, rough: 1, hurt: "uo", die: "eoau", rage: "oao", breath: 0.44, pressed: true),
        .. Of("rat", hz: 1750, mouth: 2.4, rough: 0.12, hurt: "ie", die: "eie", breath: 0.2, pace: 0.5, calls: true, fury: Squeals),
        .. Of("ape", hz: 300, mouth: 1, rough: 0.8, hurt: "ua", die: "uao", rage: "uaua", breath: 0.5, calls: true),
        .. Of("star", hz: 96, mouth: 0.7, rough: 0.5, hurt: "iu", die: "uiou", rage: "uiu", second: 1.49),
        Words("man", hz: 128, mouth: 1),
        Words("woman", hz: 208, mouth: 1.17),
        .. Wet("slime"),
        .. Hissing("snake"),
        .. Hero("detective", hz: 116, mouth: 1, rough: 0.2, hurt: "ao", die: "aou"),
        .. Hero("professor", hz: 98, mouth: 0.96, rough: 0.35, hurt: "oe", die: "eou"),
        .. Hero("witch", hz: 224, mouth: 1.18, rough: 0.12, hurt: "ae", die: "aeu"),
        .. Hero("thief", hz: 262, mouth: 1.24, rough: 0.18, hurt: "ea", die: "eau"),
        .. Hero("ghoul", hz: 84, mouth: 0.85, rough: 0.75, hurt: "au", die: "auou"),
    ];

    /// <summary>Returns the cries of a creature: hurt, dying and enraged.</summary>
    /// <param name="breath">how loud the breath is that goes through the same mouth</param>
    /// <param name="second">how many times as high its second throat is; 0 if it has none</param>
    /// <param name="pace">below 1 for small, quick creatures</param>
    /// <param name="calls">dies in three short cries, not in a long one</param>
    /// <param name="fury">in place of a cry of rage</param>
    /// <param name="sings">a trained voice: every cry has a tremor</param>
    /// <param name="pressed">from a wide open throat: dark, torn and loud</param>
    static Effect[] Of(string name, double hz, double mouth, double rough, string hurt, string die, string rage = "", double breath = 0.12, double second = 0,
        double pace = 1, bool calls = false, bool pressed = false, bool sings = false, Func<Take, Wave>? fury = null)
    {
        Wave One(Take t, double seconds, double[] pitch, string vowels, double[] shape)
        {
            if (sings) pitch = [.. Enumerable.Range(0, (int)(seconds * 26)).Select(i => new Curve(pitch).At(i / (seconds * 26)) * (i % 4 < 2 ? 1.035 : 0.965))];
            var voice = Cry(t, seconds * pace, hz, pitch, vowels, mouth, rough, breath);
            if (second > 0) voice += Cry(t, seconds * pace, hz * second, [.. pitch.Reverse()], vowels, mouth, rough, breath: 0) * 0.6;
            return pressed ? voice.Low(1700).Shape([.. shape]).Drive(3.2).Room(seconds: 0.4, wet: 0.4, brightness: 0.35) : voice.Shape([.. shape]).Drive(1.6).Room(0.4, 0.14, 0.35);
        }

        return
        [
            new($"{name}_hurt", Kind.Creature, 5, t => One(t, pressed ? 0.42 : 0.28, [1.25, 1.5, 1.1, 0.8], hurt, [0.7, 1, 0.6, 0.2, 0])),
            new($"{name}_die", Kind.Creature, 4, t => calls
                ? Beasts.Row(3, i => One(t, 0.28, [1.25, 1.5, 1.3, 1.2], hurt, [0.7, 1, 0.6, 0.2, 0]).At(i * t.Vary(0.26)) * (1 - 0.25 * i))
                : One(t, 1, [1.4, 1.6, 1.2, 0.9, 0.5], die, [0.3, 1, 0.8, 0.55, 0.25, 0])),
            new($"{name}_rage", Kind.Creature, 3, fury ?? (t => One(t, 0.85, [0.9, 1.4, 1.7, 1.3], rage, [0, 0.6, 1, 0.9, 0.4, 0]))),
        ];
    }

    /// <summary>Squeals like a rat: five times, and never the same.</summary>
    static Wave Squeals(Take t) =>
        Beasts.Row(5, i => (t.Throat(0.16, [t.Vary(1950, 0.2), t.Vary(2930, 0.2), 1950], 0.39).Mouth("iei", 2.32).Level() + t.Noise(0.16).Band(t.Vary(3900), 1.5).Level() * 0.23)
        .Shape([0.2, 1, 0.8, 0]).At(i * t.Vary(0.17, 0.1)) * t.Between(0.6, 1)).Drive(1.6);

    /// <summary>Cries for a hero: the blow is felt before the voice, so that it is never taken for somebody else's.</summary>
    static Effect[] Hero(string name, double hz, double mouth, double rough, string hurt, string die) =>
    [
        new($"{name}_hurt", Kind.Creature, 6, t => Hits.Blow(t) * 0.3 // mostly breath, or it would sound like speech
            + Cry(t, t.Between(0.26, 0.36), hz * 1.38, [1.2, t.Between(1.4, 1.7), 1.1, 0.8], hurt, mouth, rough, breath: 1.3).Low(4300).Shape([0.4, 1, 0.6, 0.25, 0]).Drive(2.2)
                .Room(seconds: 0.4, wet: 0.25, brightness: 0.35).At(0.025)),
        new($"{name}_die", Kind.Creature, 3, t => // the cry, a last breath, then the fall
            Hits.Blow(t) * 0.3
                + Cry(t, 0.88, hz * 1.15, [1.3, 1.6, 1.2, 0.8, 0.55], die, mouth * 1.1, 0.15 + 0.6 * rough, breath: 0.75).Low(2600 * mouth).Shape([0.3, 1, 0.9, 0.3, 0.6, 0.25, 0])
                .Drive(2.4).Room(seconds: 0.4, wet: 0.25, brightness: 0.35).At(0.03)
            + (Heroes.Thud(t, t.Vary(95)) * 0.67 + Heroes.Thud(t, t.Vary(140)).At(t.Between(0.13, 0.18)) * 0.4).At(0.9)),
        Hum(name, hz + 25, 0.55 + mouth * 0.5, 0.06 + rough * 0.12),
    ];

    /// <summary>Cries: a throat that is pressed, its false cords an octave below where it is rough, and the air that it cannot hold.</summary>
    internal static Wave Cry(Take t, double seconds, double hz, double[] pitch, string vowels, double mouth, double rough, double breath)
    {
        double own = t.Vary(1, 0.09), size = t.Vary(mouth, 0.04);
        Curve path = new([.. pitch.Select(it => t.Vary(hz * own * it, 0.05))]);
        var voice = t.Throat(seconds, path, rough).Mouth(vowels, size).Level();
        if (rough > 0.3) voice += t.Throat(seconds, path.Times(factor: 0.5), rough: 1).Mouth(vowels, size * 0.92).Level() * (rough * 0.45);
        return voice.Bell(2500 * size, 10, 0.5) + t.Pink(seconds).Mouth(vowels, size).Shape([1, 0.5, 0.7, 1]).Level() * breath;
    }

    /// <summary>Roars: a large throat staggers fifty times in a second and has to climb to twice its pitch. One that stays low would sound like an engine.</summary>
    internal static Wave Roar(Take t, double seconds, double[] pitch, string vowels, double hz = 171) =>
        Cry(t, seconds, hz, pitch, vowels, mouth: 0.6, rough: 0.88, breath: 0).Shape(t.Drift(0.57, 3 + (int)(55 * seconds))).Drive(0.9).Level();

    /// <summary>Hums a hero's answer to what he has noticed: hm, oh or aha.</summary>
    static Effect Hum(string name, double hz, double mouth, double rough) => new($"{name}_hum", Kind.Thing, 7, t =>
    {
        double[][] tunes = [[1.05, 1, 0.8], [0.9, 0.95, 1.3], [1.15, 1.05, 0.9], [1, 0.85, 0.82]];
        string said = new[] { "mu", "mu", "ou", "ao", "am", "oum" }[(int)(t.Next() * 6)];
        double seconds = t.Between(0.32, 0.5);
        var voice = t.Throat(seconds, [.. tunes[(int)(t.Next() * 4)].Select(it => t.Vary(hz * it, 0.03))], rough).Mouth(said, mouth).High(300).Bell(2600 * mouth, 5, 0.5);
        // a small tremor
        return (said == "mu" ? voice.Low(2600).Bell(1050, 9, 0.8) : voice).Level().Shape(t.Drift(0.3, (int)(seconds * 28))).Shape([0, 0.8, 1, 0.7, 0.3, 0]).At(0.04)
            + t.Noise(seconds + 0.08).Mouth(said, mouth).High(300).Shape([0, 1, 0.5, 0.4, 0.5, 0]).Level() * 0.06;
    });

    /// <summary>Says a few words of no language, as one hears them from the other end of a room.</summary>
    static Effect Words(string name, double hz, double mouth) => new($"{name}_hum", Kind.Thing, 8, t =>
        Speech.Say(t, Speech.Babble(t, (int)t.Between(3, 6)), [t.Vary(hz * 1.1), t.Vary(hz * 1.15, 0.1), hz, t.Vary(hz * 0.85)], t.Vary(mouth, 0.03), 1, 0.3)
            .Bell(2400 * mouth, 8, 0.5).Low(4500).Room(seconds: 0.5, wet: 0.2, brightness: 0.35));

    static Effect[] Wet(string name)
    {
        // short bubbles and squishes only: long ones would sound like an instrument
        static Wave Spill(Take t, double seconds, int bubbles, double grit = 0.7) =>
            t.Crush(seconds, perSecond: 150, sparse: 1.6).Band([900, t.Vary(1300), 600], 0.4).Shape([0.7, 1, 0.5, 0]).Level() * grit
                + t.Pink(seconds).Low([600, 220]).Shape([1, 0.6, 0.3, 0]).Level() * 0.5
            + t.Scatter(seconds, bubbles, () => t.Bubble(t.Between(430, 2100), t.Between(0.008, 0.026)) * t.Between(0.2, 1)) + Hits.Squish(t, 0.3) * 0.4;

        return
        [
            new($"{name}_hurt", Kind.Creature, 5, t => Spill(t, 0.4, 90, grit: 0.4)),
            new($"{name}_die", Kind.Creature, 4, t => Spill(t, 0.5, 40) + Spill(t, 0.6, 24).At(0.45) * 0.7),
            new($"{name}_rage", Kind.Creature, 5, t => Spill(t, 0.7, 96)),
        ];
    }

    static Effect[] Hissing(string name)
    {
        static Wave Hiss(Take t, double seconds, double[] shape) =>
            t.Noise(seconds).High(3500).Band(t.Vary(6300), 0.6).Shape(t.Drift(0.2, 3 + (int)(30 * seconds))).Shape([.. shape]).Level()
                + t.Throat(seconds, [t.Vary(90), 70], rough: 1).Mouth("ia", size: 1.1).Shape([.. shape]).Level() * 0.04;

        return
        [
            new($"{name}_hurt", Kind.Creature, 5, t => Hiss(t, 0.5, [0.1, 1, 0.8, 0.7, 0.6, 0.25, 0])),
            new($"{name}_die", Kind.Creature, 4, t => Hiss(t, 1, [0.1, 1, 0.8, 0.6, 0.4, 0.2, 0])),
            new($"{name}_rage", Kind.Creature, 3, t => Hiss(t, 0.8, [0.1, 0.8, 1, 0.9, 0.6, 0])),
        ];
    }
}
