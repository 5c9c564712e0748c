using static Sound.Effects.Beasts;
using Sound.Synth;

namespace Sound.Effects;

/// <summary>Sounds of people who are not fought: an audience, voices behind walls, guests.</summary>
public static class Audience
{
    public static readonly Effect[] All =
    [
        new("applause", Kind.Thing, Takes: 4,
            t => t.Scatter(t.Between(1.5, 2.2), [90, 500, 700, 400, 60], () => t.Noise(0.06).Band(t.Between(1210, 2420), 3).Decay(0.055, 0.001).Level() * t.Between(0.15, 1))
                .Room(seconds: 0.5, wet: 0.04, brightness: 0.45)),
        new("cough", Kind.Thing, Takes: 7,
            t => Row((int)t.Between(1.3, 3.4), i => Cough(t, t.Between(110, 230)).At(i * t.Between(0.3, 0.4)) * (1 - 0.22 * i)).Room(seconds: 1.3, wet: 0.2, brightness: 0.4)),
        new("audience_laugh", Kind.Thing, Takes: 4, t => Row(7, _ => Laugh(t, t.Between(130, 365)).At(t.Between(0, 0.55)) * t.Between(0.3, 1)).Room(seconds: 1.2, wet: 0.16, 0.4)),
        // four hundred people breathe in
        new("held_breath", Kind.Thing, Takes: 3,
            t => Row(14, _ => t.Noise(t.Between(0.4, 0.6)).Mouth("oa", t.Between(0.9, 1.25)).Shape([0, 0.3, 1, 0.2, 0]).Level().At(t.Between(0, 0.14)) * t.Between(0.4, 1))
                .Room(seconds: 1.2, wet: 0.2, brightness: 0.5)),
        new("breath_in", Kind.Thing, Takes: 3, t => t.Pink(1.6).Mouth("uoa", size: 0.6).Shape([0, 0.2, 0.7, 1, 0]).Level().Room(seconds: 1.8, wet: 0.4, brightness: 0.4)),
        new("shush", Kind.Thing, Takes: 4, t => t.Noise(t.Between(0.5, 0.8)).Band([t.Vary(2600), t.Vary(3500), 3000], 0.9).Shape([0, 0.9, 1, 0.7, 0]).Level().Room(1, 0.12, 0.5)),
        new("tea_call", Kind.Creature, Takes: 3, t => // the word "tea", called from the next room
            (t.Noise(0.05).High(3000).Shape([1, 0.6, 0]) * 0.6 + Vowel(t, 0.75, [330, 440, 415, 370], "iiii", 1.2).Shape([0.4, 1, 0.9, 0.5, 0]).At(0.04)).Room(0.9, wet: 0.3, 0.4)),
        new("hum_boy", Kind.Thing, Takes: 1, t => // a boy hums four bars, and some notes of the third are wrong
            Tune(beat: 0.34, [392, 440, 494, 392, 523, 494, 440, 0, 392, 440, 466, 415, 392, 0], (hz, seconds) =>
                (t.Throat(seconds, t.Vibrato(hz, seconds, 16, 5), 0.012).Mouth("mu", 0.76).Low(1570).Level() + t.Pink(seconds).Mouth("mu", 0.76).Level() * 0.04).Ends(0.05, 0.07))
                .Room(seconds: 0.6, wet: 0.36, brightness: 0.4)),
        new("carol", Kind.Thing, Takes: 2, t => // six voices, each slightly out of tune
            Row(6, singer => Tune(beat: 0.45, [349, 392, 440, 349, 466, 440, 392, 440], (hz, seconds) =>
                Sung(t, hz * (singer < 3 ? 0.5 : 1), seconds, new[] { "iaao", "eaaa", "uooa" }[singer % 3], singer < 3 ? 1.02 : 1.18)).At(t.Between(0, 0.08)) * t.Between(0.6, 1))
                .Room(seconds: 0.9, wet: 0.2, brightness: 0.5)),
        new("grace", Kind.Thing, Takes: 2, t => // a prayer before a meal: one voice, then all say amen
            (Speech.Say(t, "for wot wi risif", Sinking(t), 1.1, 0.85)
                + Row(6, i => Speech.Say(t, "amen", Sinking(t), t.Between(1, 1.15), 1.2).At(i == 0 ? 0 : t.Between(0, 0.1)) * (i == 0 ? 0.5 : t.Between(0.14, 0.35)))
                    .At(1.15)).Room(seconds: 0.9, wet: 0.08, brightness: 0.35)),
        new("knees", Kind.Impact, Takes: 4, t => // somebody kneels down, and the joints crack
            Row(3, i => (t.Noise(0.012).Band(t.Vary(1000), 0.5).Decay(0.011).Level() + t.Strike(Body.Plank, t.Vary(1000, 0.2), ring: 0.02, hard: 0.95) * 0.7)
                .At(i * t.Between(0.1, 0.24)) * t.Between(0.5, 1)).Drive(3)
            + t.Pink(0.5).Band([600, 1500, 700], 0.8).Shape([0, 1, 0.4, 0]).Level().At(0.1) * 0.02),
        // the prompter speaks in an undertone, since a whisper would not be understood in a fight
        new("cue_left", Kind.Spell, Takes: 2, t => Cue(t, "left")),
        new("cue_middle", Kind.Spell, Takes: 2, t => Cue(t, "midl")),
        new("cue_right", Kind.Spell, Takes: 2, t => Cue(t, "rait")),
    ];

    static Curve Sinking(Take t) => [t.Between(130, 190), t.Between(120, 160), t.Between(90, 110)];

    static Wave Cue(Take t, string word) => Speech.Say(t, word, [t.Vary(215), t.Vary(190), 170], 1.02, 1.4, 0.4).Room(seconds: 0.7, wet: 0.1, brightness: 0.6);

    /// <summary>Coughs: the chest lets go, air follows, and a rough voice comes last.</summary>
    internal static Wave Cough(Take t, double hz)
    {
        double length = t.Between(0.2, 0.3), size = t.Between(0.95, 1.12);
        return (t.Noise(0.08).Mouth("a", size).Decay(0.08, attack: 0.02).Level() // a faster attack would sound like a slap
            + t.Noise(length).Mouth("ae", size).Level().Shape([0.2, 1, 0.5, 0.3, 0.1, 0]).At(0.012) * 0.8
            + t.Throat(length, [hz * 2.08, hz * 2.47, hz * 1.69, hz * 1.3], 1).Mouth("ae", size).Level().Shape([0.1, 0.3, 1, 0.6, 0.2, 0]).At(0.012) * 0.6).Low(6000).Drive(2);
    }

    static Wave Laugh(Take t, double hz)
    {
        double size = t.Vary(1.12);
        return Row((int)t.Between(4, 9),
            i => (t.Throat(0.13, [hz * 1.3, hz], rough: 0.16).Mouth("ae", size).Level() + t.Noise(0.14).Mouth("a", size).Level() * 0.27).Shape([0.2, 1, 0.7, 0.1, 0])
            .At(i * t.Vary(0.16)) * (1 - 0.08 * i));
    }

    /// <summary>Sings a vowel, or calls it.</summary>
    internal static Wave Vowel(Take t, double seconds, double[] hz, string mouth, double size) =>
        (t.Throat(seconds, hz.Length == 1 ? t.Vibrato(t.Vary(hz[0], 0.006), seconds, cents: 18, t.Between(4.8, 5.8)) : new Curve(hz), rough: 0.03).Mouth(mouth, size).Level()
            + t.Pink(seconds).Mouth(mouth, size).Level() * 0.05).Ends(0.04, 0.06);

    /// <summary>Sings one voice of a choir: never quite on the note, with an audible breath.</summary>
    internal static Wave Sung(Take t, double hz, double seconds, string mouth, double size, double sway = 28) =>
        (t.Throat(seconds, t.Vibrato(t.Vary(hz, sway > 50 ? 0.003 : 0.03), seconds, sway, t.Between(4.8, 6.2)), rough: 0.11).Mouth(mouth, size).Bell(3060, 6, 0.8).Level()
            + t.Pink(seconds).Mouth(mouth, size).Level() * 0.13).Shape([0, 0.9, 1, 0.9, 0.6, 0]);

    internal static Wave Hummed(Take t, double hz, double seconds, double size) =>
        (t.Throat(seconds, t.Vibrato(hz, seconds, cents: 12, 5), rough: 0.04).Mouth("m", size).Low(1500).Level() + t.Pink(seconds).Low(700).Level() * 0.04).Ends(0.05, 0.07);

    /// <summary>Plays a tune of equal notes; 0 is a rest.</summary>
    internal static Wave Tune(double beat, double[] notes, Func<double, double, Wave> sung) =>
        notes.Select((hz, i) => hz == 0 ? Wave.Silence(0) : sung(hz, beat * 1.02).At(i * beat)).Together();
}
