using Sound.Synth;

namespace Sound.Effects;

/// <summary>Sounds of harmless animals.</summary>
public static class Beasts
{
    public static readonly Effect[] All =
    [
        new("geese", Kind.Creature, Takes: 3, t => Row(5, i => Honk(t, t.Vary(750), 0.13).At(i * t.Between(0.34, 0.44)) * t.Between(0.6, 1)).Room(seconds: 0.6, wet: 0.08, 0.5)),

        new("duck", Kind.Creature, Takes: 3, t => Row((int)t.Between(3, 6), i =>
            Quack(t, 208, 0.164, 2.8, 1840).At(i * t.Vary(0.34)) * (1 - 0.12 * i))),

        new("ewe", Kind.Creature, Takes: 4, t => // a bleat that shakes sixteen times
        {
            const int shakes = 16;
            double hz = t.Vary(365);
            return t.Throat(t.Vary(0.75), new Curve([.. Enumerable.Range(0, shakes).Select(i => hz * (i % 2 == 0 ? 1 : 0.87))]), rough: 0.06).Mouth("eae", 1.06).Bell(2900, 7, 0.8)
                .Shape(new Curve([.. Enumerable.Range(0, shakes).Select(i => i % 2 == 0 ? 1 : 0.35)])).Shape([0, 1, 0.9, 0.6, 0]).Level().Drive(0.7).Room(seconds: 0.5, 0.06, 0.4);
        }),

        new("dog", Kind.Creature, Takes: 4, t => Row((int)t.Between(2, 5), i => Bark(t, t.Vary(490), 0.091).At(i * t.Between(0.3, 0.42)))),

        new("penguin", Kind.Creature, Takes: 4, t =>
            Row(3, i => Bray(t, 560).At(i * t.Vary(0.42)) * (1 - 0.1 * i)).Room(seconds: 0.6, wet: 0.08, brightness: 0.5)),

        new("camel", Kind.Creature, Takes: 3,
            t => (Voices.Cry(t, 0.9, 150, [0.9, t.Between(1, 1.3), 1.2, 0.8], "ouoa", 0.55, 1, 0.74).Low(4300).Shape([0, 0.6, 1, 0.7, 0]).Shape(t.Drift(0.74, 21)).Drive(1.5))),

        new("parrot", Kind.Creature, Takes: 4, t => Row(3, i => Squawk(t, 1760).At(i * 0.24) * (1 - 0.2 * i))), // three squawks, in the rhythm of an announcement

        new("blackbird", Kind.Thing, Takes: 4, t =>
        {
            double at = 0;
            return Row(9, i => // each note slides by a third or more: steady notes would sound like a man who whistles
            {
                double hz = new[] { 1760, 1976, 2349, 2793, 3136 }[(int)(t.Next() * 5)], length = t.Between(0.06, 0.16);
                var note = Whistle(t, length, [hz * t.Between(0.7, 1.3), hz, hz * t.Between(0.75, 1.3)]).At(at);
                at += length + t.Between(0.01, 0.05);
                return note;
            }) + Row(12, i => Whistle(t, 0.03, [t.Between(4200, 7800), t.Between(3000, 6000)]).At(at + i * 0.04) * 0.6);
        }),

        // low, as of a very large head
        new("sniff", Kind.Creature, Takes: 4,
            t => Row(4, i => ((t.Noise(0.3).Mouth("ie", size: 0.9).Level() + t.Noise(0.3).Band([540, t.Vary(900), 1080], 0.55).Level()).Shape([0, 0.4, 1, 0.9, 0]).Level()
                + t.Pink(0.2).Mouth("uo", size: 0.7).Shape([0, 1, 0]).Level().At(0.3) * 0.15).At(i * t.Vary(0.7)) * (0.7 + 0.1 * i))),
    ];

    /// <summary>Adds up several sounds, which are made by their numbers from 0 on and may each start later.</summary>
    internal static Wave Row(int count, Func<int, Wave> one) => Enumerable.Range(0, count).Select(one).Together();

    internal static Wave Squawk(Take t, double hz) =>
        (t.Throat(0.22, [t.Vary(hz), t.Vary(hz * 1.62), hz], rough: 0.57).Mouth("iea", size: 1.62).Bell(2420, 19, 0.7).Shape([0, 1, 0.8, 0]).Level()
            + t.Noise(0.25).Band(2420, 1).Shape([0, 1, 0.6, 0]).Level() * 0.07).Drive(3.2).Low(6500);

    internal static Wave Honk(Take t, double hz, double seconds) =>
        t.Throat(seconds, [hz * 0.85, hz, hz], rough: 0.19).Mouth("ae", size: 2.2).Bell(1420, 8, 0.8).Shape([0, 1, 0.9, 0]).Level().Drive(6);

    internal static Wave Quack(Take t, double hz, double seconds, double beak, double bright) =>
        t.Throat(seconds, [t.Vary(hz), t.Vary(hz * 1.1), hz * 0.85], rough: 0.3).Mouth("ea", beak).Bell(bright, 18, 0.8).Shape([0.2, 1, 0.9, 0]).Level().Drive(4);

    /// <summary>Brays like a penguin, which has two voices and shuts its beak on them four times.</summary>
    static Wave Bray(Take t, double hz)
    {
        Wave Voice(double hz, double size) => t.Throat(0.3, [hz * 0.9, hz, hz * 0.97, hz * 0.88], rough: 0.3).Mouth("ea", size).Level();
        hz = t.Vary(hz);
        return (Voice(hz, 2.1) + Voice(hz + 86, 2.25) * 0.9).Shape(new([.. Enumerable.Repeat(new[] { 0.1, 1, 1, 0.6 }, 4).SelectMany(it => it)])).Shape([0, 0.8, 1, 0.8, 0]).Level()
            .Drive(4).Bell(1700, 16, 0.8);
    }

    internal static Wave Bark(Take t, double hz, double seconds) =>
        (t.Throat(seconds, [hz, hz * 1.72, hz * 0.7], rough: 0.54).Mouth("oau", size: 1.6).Bell(862, 15, 0.7).Shape([0.1, 1, 0.6, 0]).Level()
            + t.Noise(seconds).Mouth("ao", size: 1.6).Shape([0.3, 1, 0.2, 0]).Level() * 0.08).Drive(3.5).Room(seconds: 0.5, wet: 0.06, brightness: 0.4);

    /// <summary>Whistles a note: nearly a sine, and a little breath.</summary>
    internal static Wave Whistle(Take t, double seconds, Curve hz) =>
        (t.Sine(seconds, hz) + t.Sine(seconds, hz.Times(factor: 2)) * 0.08 + t.Noise(seconds).Band(hz, 14) * 0.25).Shape([0, 1, 0.9, 0]);
}
