using Sound.Synth;

namespace Sound.Effects;

/// <summary>Those who harm nobody: in yards, on ice, in ponds, on a perch.</summary>
public static class Beasts
{
    public static readonly Effect[] All =
    [
        new("geese", Kind.Creature, 3, t => Row(5, i => Honk(t, t.Vary(470, 0.12), t.Between(0.16, 0.26)).At(i * t.Between(0.17, 0.26)) * t.Between(0.5, 1)).Room(0.8, 0.1, 0.5)),

        new("duck", Kind.Creature, 3, t => Row((int)t.Between(2, 5), i => // it was dreamt
            (t.Throat(0.17, [t.Vary(250), t.Vary(280), 200], 0.55).Mouth("ea", 1.75).Bell(1900, 9, 0.8).Shape([0.2, 1, 0.8, 0]).Level().Drive(2.4)).At(i * t.Between(0.2, 0.25)) * (1 - 0.14 * i))),

        new("ewe", Kind.Creature, 4, t => // she has never been contradicted
        {
            double seconds = t.Between(0.8, 1.1);
            return t.Throat(seconds, [t.Vary(290), t.Vary(330), 300, 260], 0.3).Mouth("eae", 1.12).Shape(new Curve([.. Enumerable.Range(0, (int)(seconds * 17)).Select(i => i % 2 == 0 ? 1 : t.Between(0.25, 0.5))])).Shape([0, 1, 0.9, 0.6, 0]).Level().Drive(2.2).Room(0.6, 0.08, 0.4);
        }),

        new("dog", Kind.Creature, 4, t => Row((int)t.Between(2, 5), i => Bark(t, t.Vary(490), 0.091).At(i * t.Between(0.3, 0.42)))),

        new("penguin", Kind.Creature, 4, t => // a donkey in a tail coat
            Row(4, i => t.Throat(0.2, [t.Vary(260), t.Vary(390), 300], 0.65).Mouth("oea", 1.35).Shape([0, 1, 0.7, 0]).Level().Drive(2).At(i * 0.23) * (0.5 + 0.15 * i)).Room(0.9, 0.12, 0.6)),

        new("camel", Kind.Creature, 3, t => (Voices.Cry(t, 1.3, 78, [0.9, 1.4, 1.2, 0.8], "ouoa", 0.72, 0.9, 0.5).Shape([0, 0.6, 1, 0.7, 0]).Shape(t.Drift(0.5, 40)) + t.Pink(0.5).Mouth("eu", 0.9).Shape([0, 1, 0]).Level().At(1.1) * 0.4).Low(2400)),

        new("parrot", Kind.Creature, 4, t => // the four-ten is a little late
            Row(2, i => t.Throat(0.3, [t.Vary(780), t.Vary(1150), 640], 0.6).Mouth("iea", 1.7).Bell(3000, 9, 0.7).Shape([0, 1, 0.8, 0]).Level().Drive(3).At(i * t.Between(0.34, 0.42)) * (1 - 0.3 * i))
            + t.Throat(0.2, [t.Vary(520), 700, 480], 0.3).Mouth("ao", 1.6).Shape([0, 1, 0]).Level().At(0.85) * 0.5),

        new("blackbird", Kind.Thing, 4, t => // from the top of the highest tree, to nobody
        {
            double at = 0;
            return Row(7, i =>
            {
                double hz = new[] { 1760, 1976, 2093, 2349, 2637 }[(int)(t.Next() * 5)], length = t.Between(0.12, 0.32);
                var note = Whistle(t, length, [hz * t.Between(0.9, 1), hz, hz * t.Between(0.96, 1.08)]).At(at);
                at += length + t.Between(0.02, 0.09);
                return note;
            }) + Row(9, i => Whistle(t, 0.035, [t.Between(4200, 6800), t.Between(3500, 6000)]).At(at + i * 0.045) * 0.4);
        }),

        new("sniff", Kind.Creature, 4, t => Row(3, i => t.Noise(t.Between(0.1, 0.2)).Band([t.Vary(900), t.Vary(2100), 1500], 0.9).Shape([0, 0.5, 1, 0]).Level().At(i * t.Between(0.24, 0.32)) * (0.6 + 0.2 * i)) + t.Pink(0.5).Mouth("au", 0.62).Shape([0, 1, 0.4, 0]).Level().At(1) * 0.8), // a head as large as a door
    ];

    internal static Wave Row(int count, Func<int, Wave> one) => Enumerable.Range(0, count).Select(one).Aggregate((a, b) => a + b);

    internal static Wave Honk(Take t, double hz, double seconds) =>
        t.Throat(seconds, [hz * 0.8, hz * 1.12, hz], 0.35).Mouth("ae", 1.5).Bell(1300, 10, 0.8).Shape([0, 1, 0.9, 0]).Level().Drive(2.6);

    internal static Wave Bark(Take t, double hz, double seconds) =>
        (t.Throat(seconds, [hz, hz * 1.72, hz * 0.7], 0.54).Mouth("oau", 1.6).Bell(862, 15, 0.7).Shape([0.1, 1, 0.6, 0]).Level() + t.Noise(seconds).Mouth("ao", 1.6).Shape([0.3, 1, 0.2, 0]).Level() * 0.08).Drive(3.5).Room(0.5, 0.06, 0.4);

    /// <summary>A whistled note: nearly a sine, and a little breath.</summary>
    internal static Wave Whistle(Take t, double seconds, Curve hz) =>
        (t.Sine(seconds, hz) + t.Sine(seconds, hz.Times(2)) * 0.08 + t.Noise(seconds).Band(hz, 14) * 0.25).Shape([0, 1, 0.9, 0]);
}
